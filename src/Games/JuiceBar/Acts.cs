namespace Pao.Games.JuiceBar;

static class Acts
{
    public static readonly Animation Swallow = new Animation("swallow")
        .Sound(0.05f, "snap")
        .Rotate("pelican-head", (0, 0), (0.12f, 22), (0.3f, -8), (0.45f, 4), (0.6f, 0))
        .Scale("pelican-pouch", Axis.Y, (0, 1), (0.2f, 1.25f), (0.5f, 0.9f), (0.8f, 1))
        .Squash("", 0.3f, 0.05f);

    public static readonly Animation Hop = new Animation("hop").Sound(0, "hop")
        .Hop("", 0, 0.4f, 0.5f).Squash("", 0.4f, 0.15f);

    /// <summary>Last night's rain runs off.</summary>
    public static readonly Animation Shake = new Animation("shake").Sound(0, "drops").Sound(0.25f, "drops").Squash("", 0, 0.15f);

    /// <summary>Nobody sits there yet, or somebody is rocked.</summary>
    public static readonly Animation Rock = new Animation("rock").Sound(0, "hop").Swing("", 5, 0.9f);

    public static readonly Animation Breathe = new Animation("breathe")
        .Rotate("trunk", (0, 0), (0.5f, 2), (1, 0), (1.5f, -2), (2, 0)).Loop();

    /// <summary>Everything shakes, and the eyes are shut tight.</summary>
    public static readonly Animation Squeeze = new Animation("squeeze")
        .Swap("eyes", "eyes-tight", 0)
        .Rotate("head", (0, 0), (0.06f, 1.5f), (0.19f, -1.5f), (0.25f, 0))
        .Scale("head", Axis.Y, (0, 1), (0.125f, 0.97f), (0.25f, 1))
        .Rotate("ears", (0, 0), (0.06f, 3), (0.19f, -3), (0.25f, 0))
        .Scale("trunk", Axis.X, (0, 1), (0.125f, 1.12f), (0.25f, 1)).Loop();

    public static readonly Animation Pour = new Animation("pour")
        .Show("stream", (0, true), (0.8f, false))
        .Scale("trunk", Axis.X, (0, 1.15f), (0.8f, 1.1f), (1, 1));

    public static readonly Animation Toot = new Animation("toot")
        .Sound(0.1f, "toot")
        .Rotate("trunk", (0, 0), (0.2f, 55, Ease.OutBack), (0.8f, 50), (1.1f, 0))
        .Rotate("ears", (0, 0), (0.2f, 4), (0.4f, -4), (0.6f, 4), (0.8f, 0))
        .Rotate("head", (0, 0), (0.2f, -4), (0.8f, -4), (1.1f, 0));

    /// <summary>No more room in these cheeks.</summary>
    public static readonly Animation Refuse = new Animation("refuse")
        .Rotate("head", (0, 0), (0.1f, 6), (0.3f, -6), (0.5f, 5), (0.7f, 0))
        .Rotate("trunk", (0, 0), (0.15f, 20), (0.4f, -14), (0.7f, 0));
}
