namespace Pao.Games.MusicTiles;

/// <summary>The three who sing in the snow, in what one wears on that night.</summary>
static class Procession
{
    const float Size = 0.76f;

    /// <summary>For what the gown was drawn, seen from the body that it covers.</summary>
    static readonly Vector2 body = new(1.5f, 1.75f);

    /// <summary>Whatever they wear slides over their eyes.</summary>
    static readonly Animation oops = new Animation("oops")
        .Move("hat", Axis.Y, (0, 0), (0.12f, 0.3f), (0.35f, -1.25f, Ease.InQuad), (1.3f, -1.25f), (1.6f, 0.2f), (1.75f, 0))
        .Rotate("hat", (0, 0), (0.35f, 14), (0.7f, 9), (1.3f, 12), (1.6f, 0))
        .Rotate("head", (0.35f, 0), (0.55f, 9), (0.75f, -9), (0.95f, 9), (1.15f, -9), (1.35f, 0));

    static readonly Animation happy = new Animation("happy")
        .Rotate("arm-near", (0, 0), (0.25f, -150), (2.9f, -150), (3.3f, 0)).Rotate("arm-far", (0, 0), (0.25f, 150), (2.9f, 150), (3.3f, 0))
        .Move("figure", Axis.Y, (0.2f, 0), (0.5f, 1.3f, Ease.OutQuad), (0.8f, 0, Ease.InQuad), (1.1f, 1.3f, Ease.OutQuad),
            (1.4f, 0, Ease.InQuad), (1.7f, 1.8f, Ease.OutQuad), (2.1f, 0, Ease.InQuad), (2.4f, 1, Ease.OutQuad), (2.7f, 0, Ease.InQuad))
        .Rotate("hat", (0, 0), (0.5f, -10), (1.1f, 10), (1.7f, -10), (2.4f, 10), (2.9f, 0));

    public static List<DancerController> Line(SceneBuilder scene, Artwork yard) =>
    [
        Add(scene, yard, "rassel", 1, "cone", 0.8f),
        Add(scene, yard, "pytt", 2, "crown", 1.1f),
        Add(scene, yard, "eldur", 3, "cone", 0.8f),
    ];

    static DancerController Add(SceneBuilder scene, Artwork yard, string name, int place, string hat, float width)
    {
        GameObject spot = yard.Piece($"dancer-{place}");
        Character singer = scene.Friend(name, spot);
        singer.GameObject.LocalScale = new Vector3(Size, Size, 1);
        singer.Face(right: false);
        singer.Wear("hat", scene.Sprite("candles.svg", hat), width);
        singer.Wear("body", scene.Sprite("candles.svg", "gown"), body, "gown");
        Teach(singer.Need<Animator>());
        spot.AddSound(singer.voice["joy"]);
        return spot.Add<DancerController>();
    }

    static void Teach(Animator animator)
    {
        animator.Layer("procession");
        animator.State("sings");
        foreach ((string trigger, Animation act) in (ReadOnlySpan<(string, Animation)>)[("GoOops", oops), ("GoHappy", happy)])
        {
            animator.State(act.Name, act).To("sings").AtEnd().Fade(0.1f);
            animator.FromAnyTo(act.Name).When(trigger).Fade(0.05f);
        }
    }
}
