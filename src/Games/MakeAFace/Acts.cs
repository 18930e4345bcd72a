namespace Pao.Games.MakeAFace;

static class Acts
{
    public static readonly Animation Sweep = new Animation("sweep").Sound(0, "sweep")
        .Rotate("", (0, 0), (0.2f, 12), (0.45f, -48, Ease.OutQuad), (0.7f, -20), (0.9f, -48), (1.3f, 0))
        .Move("", Axis.X, (0, 0), (0.45f, 0.9f), (0.9f, 0.9f), (1.3f, 0));

    /// <summary>Somebody in the cottage isn't asleep after all.</summary>
    public static readonly Animation Peep = new Animation("peep").Sound(0, "giggle")
        .Show("windows", (0, false), (0.25f, true), (0.5f, false), (0.75f, true));

    public static readonly Animation Shiver = new Animation("shiver").Sound(0, "carve-1").Swing("", 4, 1);

    public static readonly Animation Bob = new Animation("bob")
        .Move("", Axis.Y, (0, 0), (0.26f, 0.1f), (0.52f, 0), (0.78f, 0.1f), (1.04f, 0))
        .Rotate("", (0, 0), (0.26f, 3), (0.52f, 0), (0.78f, -3), (1.04f, 0)).Loop();

    public static readonly Animation Jump = new Animation("jump").Sound(0, "guest").Squash("", 0, 0.2f)
        .Hop("", 0.1f, 0.5f, 0.8f);
}
