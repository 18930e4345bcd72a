using Pao.Rooms.Props;

namespace Pao.Rooms.Bathroom;

/// <summary>What is not quite what it seems: a mat, a towel, a toilet, and the laundry.</summary>
static class Corners
{
    public static readonly Animation Ripple = new Animation("ripple")
        .Scale("mat-fins", (0, 1), (0.9f, 1.03f), (1.8f, 1)).Rotate("mat-tail", (0, 0), (0.6f, 7), (1.4f, -6), (1.8f, 0)).Loop();

    /// <summary>Who treads on me?</summary>
    public static readonly Animation Wake = new Animation("wake")
        .Sound(0, "mat-blub")
        .OpenEyes("mat-lids", "mat-eyes", 0, 2.4f)
        .Move("mat-eyes", Axis.X, (0.4f, 0), (0.5f, -0.06f), (1.1f, -0.06f), (1.25f, 0.06f), (1.9f, 0.06f), (2, 0))
        .Swap("mat-gape", "mat-mouth", 0.9f)
        .Scale("mat-gape", (0, 0.5f), (0.15f, 1.3f), (0.35f, 0.5f), (0.55f, 1.3f), (0.9f, 0.4f))
        .Squash("", 0, 0.1f);

    public static readonly Animation Flop = new Animation("flop")
        .Sound(0, "mat-flop").Sound(0.55f, "mat-flop").Sound(1.05f, "mat-flop")
        .OpenEyes("mat-lids", "mat-eyes", 0, 1.6f)
        .Move("", Axis.Y, (0, 0), (0.25f, 0.9f, Ease.OutQuad), (0.5f, 0, Ease.InQuad), (0.75f, 0.6f, Ease.OutQuad), (1, 0, Ease.InQuad),
            (1.15f, 0.15f), (1.3f, 0))
        .Rotate("", (0, 0), (0.25f, 9), (0.5f, 0), (0.75f, -8), (1, 0))
        .Rotate("mat-tail", (0, 0), (0.15f, 40), (0.3f, -40), (0.45f, 40), (0.6f, -40), (0.8f, 30), (1.2f, 0));

    public static readonly Animation Hiss = new Animation("hiss")
        .Sound(0.1f, "snake")
        .Show("snake-neck", (0, true), (2.9f, false))
        .Scale("snake-neck", (0, 0.1f), (0.35f, 1, Ease.OutBack), (2.6f, 1), (2.9f, 0.1f, Ease.InBack))
        .Rotate("snake-neck", (0.3f, 0), (0.7f, 10), (1.2f, -8), (1.7f, 9), (2.2f, -5), (2.6f, 0))
        .Scale("snake-tongue", Axis.X, (0, 0.1f), (0.5f, 0.1f), (0.6f, 1.2f), (0.7f, 0.3f), (0.8f, 1.2f), (0.95f, 0.1f), (1.7f, 0.1f),
            (1.8f, 1.2f), (1.9f, 0.3f), (2, 1.2f), (2.15f, 0.1f))
        .Squash("", 0, 0.04f);

    /// <summary>A submarine has surfaced.</summary>
    public static readonly Animation Surface = new Animation("surface")
        .Sound(0, "lid").Sound(0.45f, "periscope").Sound(3.3f, "flush").Sound(3.6f, "lid")
        .Swap("lid-open", "toilet-lid", 3.6f)
        .Scale("lid-open", Axis.Y, (0, 0.1f), (0.25f, 1, Ease.OutBack), (3.3f, 1), (3.6f, 0.1f, Ease.InQuad))
        .Show("periscope", (0, false), (0.4f, true), (3.3f, false))
        .Scale("periscope", Axis.Y, (0.4f, 0.1f), (0.8f, 1.05f, Ease.OutBack), (1, 1), (3, 1), (3.3f, 0.1f, Ease.InQuad))
        .Scale("periscope", Axis.X, (0.4f, 1), (1.3f, 1), (1.55f, -1), (2.3f, -1), (2.55f, 1))
        .Scale("periscope-eye", Axis.Y, (1, 1), (1.08f, 0.1f), (1.16f, 1), (1.9f, 1), (1.98f, 0.1f), (2.06f, 1));

    public static readonly Animation Empty = new Animation("empty")
        .Rotate("", (0, 0), (0.1f, 1.5f), (0.25f, -1.5f), (0.4f, 1.5f), (0.55f, -1), (0.8f, 0))
        .Move("cistern-fish", (0, 0, 0), (0.3f, -0.5f, 0.2f), (0.8f, -0.5f, -0.4f), (1.2f, 0.4f, -0.5f), (1.7f, 0.4f, 0.1f), (2.3f, 0, 0))
        .Rotate("cistern-fish", (0, 0), (0.3f, -20), (0.8f, 90), (1.2f, 180), (1.7f, 270), (2.3f, 360));

    public static readonly Animation Peek = new Animation("peek")
        .Move("puppet", Axis.Y, (0, 0), (2.6f, 0), (2.8f, 0.3f), (4, 0.3f), (4.3f, 0), (6, 0)).Loop();

    public static readonly Animation Rustle = new Animation("rustle").Sound(0, "mouse")
        .Move("hole-eyes", Axis.Y, (0, 0), (0.12f, 0.12f), (0.3f, 0), (0.42f, 0.12f), (0.6f, 0)).Squash("hole-hands", 0, 0.1f);

    public static readonly Animation Flutter = new Animation("flutter").Sound(0, "towel").Swing("pair-1", 14, 1.4f)
        .Swing("pair-2", -12, 1.6f);

    /// <summary>A sock that has lost its partner, and has a lot to say about it.</summary>
    public static readonly Animation Lament = new Animation("lament")
        .Sound(0.15f, "sock")
        .Move("puppet", Axis.Y, (0, 0), (0.25f, 1.1f, Ease.OutBack), (2, 1.1f), (2.3f, 0, Ease.InBack))
        .Rotate("puppet", (0.25f, 0), (0.5f, 8), (0.9f, -7), (1.3f, 8), (1.7f, -5), (2, 0))
        .Rotate("sock-jaw", (0.2f, 0), (0.3f, -24), (0.42f, 0), (0.55f, -28), (0.68f, 0), (0.8f, -24), (0.95f, 0), (1.1f, -34), (1.5f, -20),
            (1.7f, 0));

    public static readonly Animation Clack = new Animation("clack")
        .Rotate("claw", (0, 0), (2.2f, 0), (2.35f, 14), (2.5f, 0), (2.65f, 14), (2.8f, 0), (5, 0))
        .Move("clerk-eyes", Axis.X, (0, 0), (3.2f, 0), (3.4f, 0.06f), (4.4f, 0.06f), (4.6f, 0), (5, 0)).Loop();

    public static readonly Animation Serve = new Animation("serve")
        .Sound(0, "desk-bell")
        .Scale("clerk", Axis.Y, (0, 1), (0.2f, 1.22f, Ease.OutBack), (1.5f, 1.22f), (1.8f, 1))
        .Rotate("claw", (0, 0), (0.15f, 30), (0.3f, -10), (0.45f, 30), (0.6f, -10), (0.75f, 30), (1.2f, 0));

    /// <summary>Off for the next load, and back.</summary>
    public static readonly Animation Drive = new Animation("drive")
        .At(0, nameof(TractorSoundHandler.PlayTractorSound)).At(4.7f, nameof(TractorSoundHandler.StopTractorSound))
        .Scale("", Axis.X, (0, 1), (0.3f, 1), (0.5f, -1), (2.4f, -1), (2.6f, 1))
        .Chug(-3.2f, 0.4f, 0.9f, 1.4f, 1.9f).Chug(3.2f, 2.6f, 3.1f, 3.6f)
        .Move("tractor-body", Axis.Y, Shaking())
        .Move("potato", Axis.Y, (0.6f, 0), (0.8f, 0.2f), (1, 0), (1.6f, 0.25f), (1.8f, 0), (2.9f, 0.25f), (3.1f, 0), (3.7f, 0.2f),
            (3.9f, 0))
        .Smoke(0.1f).Smoke(1.2f).Smoke(2.7f).Smoke(3.7f);

    /// <summary>Aunt Pig turns her back on whoever stares.</summary>
    public static readonly Animation Dangle = new Animation("dangle").Sound(0, "oink").Swing("", 5, 1.4f);

    public static readonly Animation Cloud = new Animation("cloud")
        .Move("", Axis.X, (0, 0), (16, 3.6f, Ease.Linear), (16.01f, -2.6f), (27, 0, Ease.Linear));

    public static readonly Animation Snowfall = new Animation("snowfall").Move("", Axis.Y, (0, 0.4f), (3, -0.6f, Ease.Linear))
        .Fade("", (0, 0), (0.5f, 1), (2.5f, 1), (3, 0));

    static Animation OpenEyes(this Animation animation, string shut, string open, float from, float to) =>
        animation.Show(shut, (0, from > 0), (from, false), (to, true)).Show(open, (0, from <= 0), (from, true), (to, false));

    static Key<float>[] Shaking() => [.. Enumerable.Range(0, 48).Select(i => new Key<float>(0.1f * i, i % 2 * 0.04f)), new(4.8f, 0)];

    static Animation Chug(this Animation animation, float speed, params float[] times)
    {
        foreach (float time in times) animation.At(time, nameof(RollingToy.Chug), speed);
        return animation;
    }

    static Animation Smoke(this Animation animation, float time) => animation
        .Show("smoke", (time, true), (time + 0.8f, false)).Move("smoke", Axis.Y, (time, 0), (time + 0.8f, 0.7f))
        .Scale("smoke", (time, 0.3f), (time + 0.8f, 1.7f));
}
