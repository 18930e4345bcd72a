namespace Pao.Rooms.Attic;

/// <summary>Guests for dinner, single socks, and the one who knows where the others are.</summary>
static class Wardrobe
{
    public const int Socks = 6;

    const int SockWithAMouse = 3;

    public static readonly Animation Flutter = new Animation("flutter")
        .Wings(0).Wings(1.9f)
        .Move("moth-1", Axis.Y, (0, 0), (1.4f, 0.07f), (3, 0)).Move("moth-2", Axis.Y, (0, 0), (1.8f, 0.06f), (3, 0))
        .Loop();

    /// <summary>When the plate is empty, they knit another helping.</summary>
    public static readonly Animation Dine = new Animation("dine")
        .Sound(0, "moths-dine").Sound(2.4f, "moths-knit")
        .Wings(0).Wings(0.5f).Wings(1.1f).Wings(2.4f).Wings(2.9f)
        .Move("moth-1", (0, 0, 0), (0.25f, 0.75f, -0.85f), (1.9f, 0.75f, -0.85f), (2.3f, 0.5f, -1.5f), (3.3f, 0.6f, -1.5f), (3.8f, 0, 0))
        .Move("moth-2", (0, 0, 0), (0.35f, -0.5f, -1.9f), (1.9f, -0.5f, -1.9f), (2.3f, -0.2f, -1), (3.3f, -0.3f, -1), (3.8f, 0, 0))
        .Hole("hole-2", 0.45f, 3.1f).Hole("hole-3", 0.9f, 2.7f)
        .Show("yarn", (0, false), (0.6f, true), (3, false)).Scale("yarn", Axis.Y, (0.6f, 0.05f), (1.5f, 1), (2.4f, 1), (3, 0.05f))
        .Scale("jumper", Axis.Y, (0.4f, 1), (1.7f, 0.86f), (2.5f, 0.86f), (3.2f, 1.05f), (3.5f, 1));

    public static Animation Dangle(int sock) => new Animation("dangle")
        .Rotate("", (0, 0), (0.9f + 0.1f * sock, 2), (2.4f + 0.13f * sock, -2), (3.2f + 0.2f * sock, 0)).Loop();

    public static Animation Kick(int sock)
    {
        Animation kick = new Animation("kick").Sound(0, $"sock-{sock}").Swing("", 34, 1.8f)
            .Scale("", Axis.Y, (0, 1), (0.12f, 1.16f), (0.3f, 0.94f), (0.5f, 1));
        return sock != SockWithAMouse ? kick : kick
            .Sound(0.3f, "toe")
            .Show("toe", (0, false), (0.25f, true), (2.2f, false))
            .Scale("toe", (0.25f, 0.1f), (0.45f, 1.2f, Ease.OutBack), (2, 1), (2.2f, 0.1f));
    }

    public static readonly Animation Wash = new Animation("wash").Rotate("washing", (0, 0), (7, -360, Ease.Linear)).Loop();

    public static readonly Animation Spin = new Animation("spin")
        .Sound(0, "washing")
        .Rotate("washing", (0, 0), (2.2f, -1800, Ease.InOutQuad))
        .Rotate("", (0, 0), (0.3f, 1), (0.45f, -1), (0.6f, 1.5f), (0.75f, -1.5f), (0.9f, 2), (1.05f, -2), (1.2f, 2), (1.35f, -2), (1.5f, 2), (1.65f, -1.5f), (1.8f, 1), (2, 0))
        .Move("", Axis.Y, (0.9f, 0), (1, 0.08f), (1.1f, 0), (1.25f, 0.08f), (1.35f, 0), (1.5f, 0.06f), (1.6f, 0));

    /// <summary>Not that one again.</summary>
    public static readonly Animation Spit = new Animation("spit")
        .Sound(0, "machine-gulps").Sound(0.5f, "pop").Sound(1.65f, "machine-slurps")
        .Scale("drum", (0, 1), (0.4f, 1.07f), (0.5f, 0.95f), (0.75f, 1))
        .Scale("sock-pipe", Axis.X, (0, 1), (0.3f, 1.15f), (0.5f, 0.9f), (0.7f, 1), (1.6f, 1), (1.75f, 1.2f), (2, 1))
        .Show("spat-sock", (0, false), (0.5f, true), (1.75f, false))
        .Move("spat-sock", Axis.Y, (0.5f, -0.4f), (1.05f, 1.7f, Ease.OutQuad), (1.7f, -0.3f, Ease.InQuad))
        .Rotate("spat-sock", (0.5f, 0), (1.7f, 360, Ease.Linear))
        .Scale("spat-sock", (0.5f, 0.5f), (0.7f, 1.2f), (1.5f, 1.1f), (1.75f, 0.5f));

    public static readonly Animation Open = new Animation("open")
        .Sound(0, "drawer").Sound(0.35f, "yellow-sock").Sound(2.5f, "drawer")
        .Move("drawer-top", Axis.Y, (0, 0), (0.2f, -0.14f, Ease.OutBack), (2.5f, -0.14f), (2.7f, 0)).Scale("drawer-top", (0, 1), (0.2f, 1.12f, Ease.OutBack), (2.5f, 1.12f), (2.7f, 1))
        .Show("yellow-sock", (0, false), (0.2f, true), (2.5f, false))
        .Scale("yellow-sock", Axis.Y, (0.2f, 0.1f), (0.5f, 1.2f, Ease.OutBack), (0.7f, 1), (2.2f, 1), (2.5f, 0.1f, Ease.InBack))
        .Rotate("yellow-sock", (0.7f, 0), (0.95f, 12), (1.25f, -12), (1.55f, 12), (1.9f, 0));

    static Animation Wings(this Animation animation, float time)
    {
        foreach (string wings in (string[])["moth-wings-1", "moth-wings-2"])
            animation.Scale(wings, Axis.X, (time, 1), (time + 0.07f, 0.4f), (time + 0.14f, 1), (time + 0.21f, 0.4f), (time + 0.28f, 1), (time + 0.35f, 0.4f), (time + 0.42f, 1));
        return animation;
    }

    static Animation Hole(this Animation animation, string hole, float eaten, float mended) => animation
        .Show(hole, (0, false), (eaten, true), (mended, false))
        .Scale(hole, (eaten, 0.2f), (eaten + 0.2f, 0.5f), (eaten + 0.4f, 0.5f), (eaten + 0.5f, 0.8f), (eaten + 0.7f, 0.8f), (eaten + 0.8f, 1.1f), (mended - 0.4f, 1.1f), (mended, 0.1f));
}
