namespace Pao.Games.MatchThree;

/// <summary>Who else is about on market day.</summary>
static class Square
{
    public static readonly Animation Drift = new Animation("drift").Move("", Axis.X, (0, 0), (9, 0.5f), (18, 0));

    public static readonly Animation Flutter = new Animation("flutter").Rotate("", (0, 0), (1.4f, 2), (3, -2), (4.2f, 0));

    public static readonly Animation Jingle = new Animation("jingle")
        .Sound(0, "flags").Swing("", 9, 1.3f);

    public static readonly Animation Drip = new Animation("drip")
        .Sound(0.3f, "drip")
        .Squash("", 0, 0.2f)
        .Show("drops", (0, false), (0.2f, true), (0.9f, false))
        .Move("drops", Axis.Y, (0.2f, 0.3f), (0.9f, -2.2f, Ease.InQuad))
        .Scale("drops", (0.2f, 0.4f), (0.4f, 1));

    /// <summary>Sleeps late, and grumbles about it.</summary>
    public static readonly Animation Grumble = new Animation("grumble")
        .Sound(0, "frog")
        .Scale("frog", Axis.Y, (0, 1), (0.12f, 0.8f), (0.32f, 1.3f, Ease.OutBack), (1.1f, 1.25f), (1.5f, 1))
        .Move("frog-eyes", Axis.Y, (0, 0), (0.12f, -0.08f), (0.32f, 0.15f, Ease.OutBack), (1.1f, 0.12f), (1.5f, 0))
        .Scale("frog-eyes", Axis.Y, (0.12f, 0.5f), (0.3f, 1.5f), (1.1f, 1.4f), (1.5f, 1))
        .Rotate("frog", (0.32f, 0), (0.46f, 7), (0.62f, -7), (0.78f, 7), (0.94f, -5), (1.1f, 0));

    /// <summary>Lives under the counter, where crumbs fall.</summary>
    public static readonly Animation Peep = new Animation("peep")
        .Sound(0.1f, "mouse")
        .Show("mouse", (0, true), (2.2f, false))
        .Scale("mouse", Axis.Y, (0, 0.1f), (0.3f, 1.15f, Ease.OutBack), (0.5f, 1), (1.9f, 1), (2.2f, 0.1f, Ease.InQuad))
        .Rotate("mouse", (0.5f, 0), (0.7f, 10), (1.1f, 10), (1.3f, -10), (1.7f, -10), (1.9f, 0));

    public static void Bring(Artwork stall)
    {
        stall.Piece("drops").Parent = stall.Piece("cloud");
        stall.Piece("drops").IsActive = false;
        stall.Prop("cloud", Drift.Loop(), Drip);
        stall.Prop("bunting", Flutter.Loop(), Jingle);
        stall.Prop("neighbour", null, Grumble);
        stall.Prop("hole", null, Peep);
        stall.Piece("frog-eyes").Add<Blinking>();
    }
}
