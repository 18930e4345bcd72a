namespace Pao.Rooms.Snowfield;

/// <summary>Everybody may eat of it, and somebody has eaten too much.</summary>
static class GingerbreadTree
{
    const string Rest = "rest";

    static readonly (float X, float Y)[] places = [(0, 0), (-0.68f, -1.34f), (0.5f, -1.34f)];

    static readonly Animation twinkle = new Animation(Rest).Scale("star", (0, 1), (0.7f, 1.1f), (1.4f, 1)).Lasts(2.2f).Loop();

    public static void Add(SceneBuilder scene, Artwork room)
    {
        Clip? crunch = scene.Sound("crunch"), burp = scene.Sound("burp"), pop = scene.Sound("biscuit-pop"),
            grow = scene.Sound("tree-grows");
        var tree = room.Piece("gingerbread").Add<GingerbreadTreeEating>(t =>
        {
            Animator animator = t.Need<Animator>();
            animator.State(Rest, twinkle);
            for (int i = 0; i < GingerbreadTreeEating.Biscuits; i++) animator.State($"{i}", Eat(i, crunch, burp));
            animator.State("Tree_Spawn_0", Bake(pop)).To(Rest);
            animator.State("Tree_Spawn_1", Grow(grow, pop)).To(Rest);
        });
        tree.GameObject.OnTap(tree, t => t.EatGingerBread());
    }

    static Animation Eat(int index, Clip? crunch, Clip? burp)
    {
        string biscuit = $"biscuit-{index + 1}";
        (float x, float y) = places[index];
        Animation eat = new Animation(biscuit).Play(0, crunch).Play(0.3f, crunch).Play(0.6f, crunch)
            .Rotate("dough", (0, 0), (0.1f, 1.5f), (0.3f, -1.5f), (0.5f, 1.5f), (0.7f, -1), (0.9f, 0)).Scale("", (0, 1))
            .Show("crumbs", (0, true), (1.2f, false)).Move("crumbs", (0, x, y), (1.2f, x, y - 3.3f, Ease.InQuad))
            .Fade("crumbs", (0, 1), (0.8f, 1), (1.2f, 0));
        for (int i = 0; i < places.Length; i++)
        {
            string other = $"biscuit-{i + 1}";
            if (i != index) eat.Show(other, (0, i > index)).Scale(other, (0, 1)).Rotate(other, (0, 0));
        }
        eat.Show(biscuit, (0, true), (0.62f, false))
            .Scale(biscuit, (0, 1), (0.05f, 0.78f), (0.28f, 0.78f), (0.33f, 0.5f), (0.58f, 0.5f), (0.62f, 0.2f))
            .Rotate(biscuit, (0, 0), (0.1f, 14), (0.35f, -14), (0.6f, 10));
        return index < places.Length - 1 ? eat.Show("mouse", (0, false)) : eat.Play(1.5f, burp)
            .Show("mouse", (0, false), (0.9f, true), (2.7f, false))
            .Move("mouse", Axis.X, (0.9f, 0), (1.3f, -0.95f, Ease.OutBack), (2.3f, -0.95f), (2.7f, 0))
            .Scale("mouse", (1.4f, 1), (1.5f, 1.3f), (1.9f, 0.95f), (2.1f, 1)).At(2.8f, nameof(GingerbreadTreeEating.PlayRandomTreeSpawn));
    }

    static Animation Bake(Clip? pop)
    {
        var bake = new Animation("bake");
        for (int i = 0; i < places.Length; i++) bake.Appear(i, 0.3f * i, pop);
        return bake.Lasts(1.4f);
    }

    /// <summary>The tree goes into the ground, and comes up fresh from the oven.</summary>
    static Animation Grow(Clip? grow, Clip? pop)
    {
        Animation whole = new Animation("grow").Play(0, grow)
            .Scale("", Axis.Y, (0, 1), (0.5f, 0.04f, Ease.InBack), (0.7f, 0.04f), (1.5f, 1.1f, Ease.OutQuad), (1.7f, 0.96f), (1.9f, 1))
            .Scale("", Axis.X, (0, 1), (0.5f, 0.5f), (0.7f, 0.5f), (1.5f, 0.95f), (1.7f, 1.03f), (1.9f, 1));
        for (int i = 0; i < places.Length; i++) whole.Appear(i, 1.5f + 0.2f * i, pop);
        return whole.Lasts(2.6f);
    }

    static void Appear(this Animation animation, int index, float time, Clip? pop)
    {
        string biscuit = $"biscuit-{index + 1}";
        animation.Play(time, pop).Show(biscuit, (0, false), (time, true)).Rotate(biscuit, (0, 0))
            .Scale(biscuit, (time, 0.1f), (time + 0.2f, 1.25f, Ease.OutQuad), (time + 0.35f, 0.95f), (time + 0.45f, 1));
    }

    static Animation Play(this Animation animation, float time, Clip? clip) =>
        animation.At(time, nameof(GingerbreadTreeEating.PlayAudioClip), clip);
}
