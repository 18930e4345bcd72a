namespace Pao.Rooms.Attic;

/// <summary>Guests for dinner.</summary>
static class Wardrobe
{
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

    static Animation Wings(this Animation animation, float time)
    {
        foreach (string wings in (string[])["moth-wings-1", "moth-wings-2"])
            animation.Scale(wings, Axis.X, (time, 1), (time + 0.07f, 0.4f), (time + 0.14f, 1), (time + 0.21f, 0.4f), (time + 0.28f, 1),
                (time + 0.35f, 0.4f), (time + 0.42f, 1));
        return animation;
    }

    static Animation Hole(this Animation animation, string hole, float eaten, float mended) => animation
        .Show(hole, (0, false), (eaten, true), (mended, false))
        .Scale(hole, (eaten, 0.2f), (eaten + 0.2f, 0.5f), (eaten + 0.4f, 0.5f), (eaten + 0.5f, 0.8f), (eaten + 0.7f, 0.8f),
            (eaten + 0.8f, 1.1f), (mended - 0.4f, 1.1f), (mended, 0.1f));
}
