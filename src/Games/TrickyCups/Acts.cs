namespace Pao.Games.TrickyCups;

/// <summary>What the octopus does with all its arms.</summary>
static class Acts
{
    public static readonly Animation Breathe = new Animation("breathe")
        .Scale("", Axis.Y, (0, 1), (1.4f, 1.015f), (2.8f, 1)).Loop();

    public static readonly Animation Giggle = new Animation("giggle")
        .Sound(0, "octopus").Squash("", 0, 0.06f).Squash("", 0.35f, 0.05f)
        .Rotate("", (0, 0), (0.2f, 2), (0.45f, -2), (0.7f, 1), (0.9f, 0));

    public static readonly Animation Lick = new Animation("lick")
        .Sound(0.35f, "lick")
        .Move("", (0, 0, 0), (0.35f, 2.9f, -1.7f), (1, 2.9f, -1.7f), (1.4f, 0, 0))
        .Rotate("", (0, 0), (0.35f, -35), (0.6f, -20), (0.8f, -38), (1, -30), (1.4f, 0));

    public static readonly Animation Sip = new Animation("sip")
        .Sound(0.3f, "sip")
        .Move("", (0, 0, 0), (0.35f, -2.9f, -1), (1.2f, -2.9f, -0.9f), (1.6f, 0, 0))
        .Rotate("", (0, 0), (0.35f, 10), (0.7f, 42), (1.1f, 42), (1.6f, 0));

    public static readonly Animation Tap = new Animation("tap")
        .Sound(0, "rim-shot").Strike("stick-1", 0, 26).Strike("stick-2", 0.16f, -26).Squash("drum-skin", 0.1f, 0.15f);

    public static readonly Animation Roll = new Animation("roll")
        .Strike("stick-1", 0, 16).Strike("stick-2", 0.06f, -16)
        .Scale("drum-skin", Axis.Y, (0, 1), (0.06f, 0.94f), (0.12f, 1)).Lasts(0.16f).Loop();

    public static readonly Animation Shake = new Animation("shake")
        .Rotate("", (0, 0), (0.1f, 5), (0.25f, -5), (0.4f, 3), (0.5f, 0));

    public static readonly Animation Bounce = new Animation("bounce")
        .Hop("", 0, 0.36f, 0.6f).Hop("", 0.36f, 0.64f, 0.25f)
        .Rotate("", (0, 0), (0.64f, 360));

    public static readonly Animation HatHops = new Animation("hat-hops")
        .Hop("hat", 0, 0.32f, 0.4f).Rotate("hat", (0, 0), (0.15f, 7), (0.32f, 0));

    public static readonly Animation HatWobbles = new Animation("hat-wobbles")
        .Move("hat", Axis.Y, (0, 0), (0.12f, 0.22f, Ease.OutQuad), (0.26f, 0, Ease.InQuad), (0.4f, 0.3f, Ease.OutQuad),
            (0.56f, 0, Ease.InQuad), (1.3f, 0))
        .Rotate("hat", (0, 0), (0.12f, 6), (0.26f, 0), (0.4f, 11), (0.56f, 0), (1.3f, 0)).Loop();

    /// <summary>The hat is taken off, and stays off.</summary>
    public static readonly Animation HatOff = new Animation("hat-off")
        .Show("hat-ball", (0, true))
        .Move("hat", (0, 0, 0), (0.35f, -1.55f, -0.85f, Ease.OutBack)).Rotate("hat", (0, 0), (0.35f, 44, Ease.OutBack))
        .Hop("hat-ball", 0.2f, 0.7f, 0.45f).Hop("hat-ball", 0.7f, 1, 0.25f);

    static Animation Strike(this Animation animation, string stick, float time, float degrees) =>
        animation.Rotate(stick, (time, 0), (time + 0.04f, degrees), (time + 0.1f, 0));
}
