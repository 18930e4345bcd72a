namespace Pao.Rooms.Attic;

/// <summary>A coat that likes to be photographed, and a machine with a heart for pictures.</summary>
static class Photos
{
    public static readonly Animation Pose = new Animation("pose")
        .Sound(0, "curtain").Sound(1, "camera").Sound(2.1f, "curtain").Sound(2.5f, "strip")
        .Scale("booth-curtain", Axis.X, (0, 1), (0.3f, 0.22f, Ease.OutBack), (2.1f, 0.22f), (2.45f, 1, Ease.OutBack))
        .Rotate("poser-arm", (0.2f, 0), (0.6f, -172, Ease.OutBack), (0.75f, -155), (0.9f, -172), (1.6f, -168), (2, 0))
        .Rotate("poser-hat", (0.3f, 0), (0.6f, -14), (1.5f, -14), (1.8f, 0))
        .Rotate("poser", (0.3f, 0), (0.6f, 3), (1.6f, 3), (1.9f, 0))
        .Show("booth-flash", (0, false), (1, true), (1.5f, false))
        .Fade("booth-flash", (1, 0.2f), (1.06f, 1), (1.5f, 0))
        .Scale("booth-flash", (1, 0.4f), (1.1f, 1.3f), (1.5f, 1.5f))
        .Show("booth-strip", (0, false), (2.5f, true), (5.2f, false))
        .Scale("booth-strip", Axis.Y, (2.5f, 0.05f), (2.8f, 0.35f), (2.95f, 0.35f), (3.25f, 0.7f), (3.4f, 0.7f), (3.7f, 1), (4.9f, 1),
            (5.2f, 0.05f, Ease.InQuad));

    /// <summary>In there one can be as silly as one likes.</summary>
    public static readonly Animation Dance = new Animation("dance")
        .Sound(0, "tap-dance")
        .Move("booth-boots", Axis.Y, (0, 0), (0.1f, 0.16f), (0.2f, 0), (0.3f, 0.16f), (0.4f, 0), (0.6f, 0.22f), (0.75f, 0), (0.85f, 0.16f),
            (0.95f, 0), (1.1f, 0.28f), (1.3f, 0))
        .Scale("booth-boots", Axis.X, (0.5f, 1), (0.6f, -1), (1, -1), (1.1f, 1))
        .Move("poser", Axis.Y, (0, 0), (0.1f, 0.12f), (0.2f, 0), (0.3f, 0.12f), (0.4f, 0), (0.6f, 0.2f), (0.75f, 0), (1.1f, 0.25f),
            (1.3f, 0))
        .Rotate("booth-curtain", (0, 0), (0.15f, 2), (0.35f, -2), (0.6f, 3), (0.85f, -2), (1.1f, 3), (1.4f, 0))
        .Squash("booth-sign", 1.3f, 0.12f);

    public static readonly Animation Beat = new Animation("beat")
        .Scale("heart", (0, 1), (0.1f, 1.05f), (0.25f, 1), (0.35f, 1.04f), (0.55f, 1), (1.4f, 1))
        .Loop();

    public static readonly Animation Chew = new Animation("chew")
        .Sound(0, "heart-chews")
        .Scale("machine-mouth", Axis.Y, (0, 1), (0.12f, 1.5f, Ease.OutBack), (0.3f, 0.3f), (0.5f, 1), (0.65f, 0.3f), (0.85f, 1), (1, 0.3f),
            (1.2f, 1))
        .Move("machine-pupils", Axis.Y, (0, 0), (0.15f, -0.08f), (1.1f, -0.08f), (1.3f, 0))
        .Scale("heart", (0.9f, 1), (1.1f, 1.3f, Ease.OutBack), (1.3f, 1), (1.45f, 1.2f), (1.7f, 1))
        .Squash("heart-body", 1.05f, 0.1f);

    public static readonly Animation Burp = new Animation("burp")
        .Sound(0, "machine-gulps").Sound(0.5f, "heart-burps")
        .Scale("heart-body", Axis.X, (0, 1), (0.45f, 1.1f), (0.55f, 0.95f), (0.8f, 1))
        .Scale("machine-mouth", (0, 1), (0.45f, 0.6f), (0.55f, 1.35f, Ease.OutBack), (1.1f, 1.25f), (1.4f, 1))
        .Move("machine-eyes", Axis.Y, (0.45f, 0), (0.55f, 0.22f, Ease.OutBack), (0.9f, 0))
        .Show("heart-steam", (0, false), (0.5f, true), (1.9f, false))
        .Scale("heart-steam", (0.5f, 0.2f), (0.8f, 1.1f), (1.9f, 1.5f))
        .Move("heart-steam", Axis.Y, (0.5f, 0), (1.9f, 0.5f)).Fade("heart-steam", (0.5f, 1), (1.2f, 0.9f), (1.9f, 0));
}
