namespace Pao.Rooms.Snowfield;

/// <summary>A fir in a coat of snow, a bullfinch on its sheaf, and a rose that flowers in winter, for a reason.</summary>
static class Woods
{
    static readonly Animation fall = new Animation("fall")
        .At(0.12f, nameof(TreeController.snowShower)).Sound(0.45f, "flump").Sound(0.8f, "owl")
        .Rotate("tree-needles", (0, 0), (0.1f, 3), (0.2f, -3), (0.3f, 2), (0.4f, 0))
        .Move("tree-snow", Axis.Y, (0, 0), (0.15f, 0.1f), (0.5f, -4, Ease.InQuad)).Scale("tree-snow", Axis.Y, (0.15f, 1), (0.5f, 0.3f))
        .Show("tree-snow", (0, true), (0.5f, false))
        .Show("tree-heap", (0, false), (0.45f, true)).Scale("tree-heap", Axis.Y, (0.45f, 0.1f), (0.65f, 1.2f), (0.85f, 1))
        .Show("tree-friend", (0, false), (0.5f, true)).Scale("tree-friend", (0.5f, 0.6f), (0.75f, 1.1f), (0.9f, 1)).Lasts(1.4f);

    /// <summary>The snow was the owl's blanket: without it she shivers.</summary>
    static readonly Animation shiver = new Animation("shiver")
        .Swap("tree-snow", "tree-heap", 0).Show("tree-friend", (0, true))
        .Move("tree-friend", Axis.X, (0, 0), (0.05f, 0.035f), (0.1f, 0), (0.15f, 0.035f), (0.2f, 0), (0.25f, 0.035f), (0.3f, 0), (1.2f, 0))
        .Loop();

    static readonly Animation cover = new Animation("cover").Sound(0, "snow-up").Sound(0.7f, "owl-thanks")
        .Show("tree-heap", (0, true), (0.25f, false)).Scale("tree-heap", Axis.Y, (0, 1), (0.25f, 0.1f))
        .Show("tree-snow", (0, false), (0.15f, true))
        .Move("tree-snow", Axis.Y, (0.15f, -4), (0.6f, 0.3f, Ease.OutQuad), (0.8f, 0, Ease.InQuad))
        .Scale("tree-snow", Axis.Y, (0.15f, 0.3f), (0.6f, 1.06f), (0.8f, 1)).Show("tree-friend", (0, true), (0.6f, false))
        .Squash("tree-needles", 0.8f, 0.05f);

    static readonly Animation sit = new Animation("sit")
        .Rotate("bird-tail", (0, 0), (0.1f, 18), (0.2f, 0), (0.35f, 14), (0.45f, 0), (2.6f, 0)).Squash("bird-body", 1.4f, 0.05f).Loop();

    /// <summary>The colder, the rounder.</summary>
    static readonly Animation puff = new Animation("puff").Sound(1.75f, "bird-pff")
        .Scale("bird-body", (0, 1), (0.4f, 1.3f), (0.5f, 1.25f), (0.9f, 1.5f), (1, 1.45f), (1.5f, 1.7f), (1.7f, 1.75f),
            (1.85f, 0.7f, Ease.InQuad), (2.1f, 1.08f), (2.3f, 1))
        .Rotate("bird-body", (1, 0), (1.2f, 4), (1.4f, -4), (1.6f, 4), (1.7f, 0));

    static readonly Animation loop = new Animation("loop").Sound(2.1f, "bird-pff")
        .Move("", (0, 0, 0), (0.1f, 0, -0.1f), (0.5f, 1.2f, 0.8f), (0.9f, 0.9f, 2.1f), (1.3f, -1, 2), (1.7f, -1.1f, 0.5f), (2.1f, 0, 0))
        .Rotate("", (0.1f, 0), (0.5f, 40), (0.9f, 140), (1.3f, 230), (1.7f, 320), (2.1f, 360)).Squash("bird-body", 2.1f, 0.2f);

    static readonly Animation opening = Petals("opening", 0, 1)
        .Move("bee", Axis.Y, (0.2f, 0), (0.6f, 0.3f, Ease.OutBack)), closing = Petals("closing", 1, 0)
        .Move("bee", Axis.Y, (0, 0.3f), (0.3f, 0));

    static readonly Animation asleep = new Animation("asleep").Scale("bee", Axis.Y, (0, 1), (1.2f, 1.06f), (2.4f, 1)).Loop();

    static readonly Animation awake = Petals("awake", 1, 1)
        .Move("bee", Axis.Y, (0, 0.3f), (0.4f, 0.38f), (0.8f, 0.3f)).Rotate("bee", (0, 0), (0.2f, 7), (0.6f, -7), (0.8f, 0)).Loop();

    public static void Add(SceneBuilder scene, Artwork room)
    {
        AddTree(scene, room, room.Piece("tree"));
        AddBird(scene, room.Piece("bird"));
        AddFlower(scene, room.Piece("flower"));
        room.Prop("sheaf", null, new Animation("sway").Sound(0, "straw").Swing("", 7, 1.4f));
    }

    static void AddTree(SceneBuilder scene, Artwork room, GameObject tree)
    {
        tree.Add<Animator>(a =>
        {
            a.State("Snowy").To("Falls").When("ClickTree");
            a.State("Falls", fall).To("Bare");
            a.State("Bare", shiver).To("Covers").When("ClickTree");
            a.State("Covers", cover).To("Snowy");
        });
        var controller = tree.Add(new TreeController { tree = tree, snow = SnowDust.Shower(scene, room, tree, room.Place(230, 400)) });
        tree.Need<AudioSource>().Clip = scene.Sound("tree-shake");
        tree.Add<Noises>();
        tree.OnTap(controller, t => t.clickTree());
    }

    static void AddBird(SceneBuilder scene, GameObject bird)
    {
        bird.Add<Animator>(a =>
        {
            a.State("Sits", sit).To("Puffs").When("clickBird").Fade(0.1f);
            a.State("Puffs", puff).To("Sits again");
            a.State("Sits again", sit).To("Flies").When("clickBird").Fade(0.1f);
            a.State("Flies", loop).To("Sits");
        });
        bird.Add<Noises>();
        bird.OnTap(bird.Add(new BirdController { bird = bird, birdSound = scene.AddSource(bird, "bird") }), b => b.clickBird());
    }

    static void AddFlower(SceneBuilder scene, GameObject flower)
    {
        flower.Add<Animator>(a =>
        {
            a.State("flower_closed", asleep).To("flower_opening").When("OnFlowerClick");
            AnimatorState opens = a.State("flower_opening", opening), closes = a.State("flower_closing", closing);
            opens.To("flower_closing").When("OnFlowerClick").Fade(0.15f);
            opens.To("flower_open");
            a.State("flower_open", awake).To("flower_closing").When("OnFlowerClick").Fade(0.1f);
            closes.To("flower_opening").When("OnFlowerClick").Fade(0.15f);
            closes.To("flower_closed");
        });
        flower.OnTap(flower.Add(new FlowerController
        {
            flower = flower,
            soundOpen = scene.AddSource(flower, "flower-opens"),
            soundClose = scene.AddSource(flower, "flower-closes"),
        }), f => f.ClickFlower());
    }

    static Animation Petals(string name, float from, float to) => new Animation(name)
        .Rotate("petal-1", (0, 62 * from), (0.5f, 62 * to, Ease.OutBack)).Rotate("petal-3", (0, -62 * from), (0.5f, -62 * to, Ease.OutBack))
        .Scale("petal-2", Axis.Y, (0, 1 - 0.55f * from), (0.5f, 1 - 0.55f * to)).Lasts(0.8f);
}
