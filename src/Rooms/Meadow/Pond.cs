namespace Pao.Rooms.Meadow;

/// <summary>A captain who knows what paper can be folded into, a fish with a snorkel, and reeds that somebody has tuned.</summary>
static class Pond
{
    public static readonly Animation Bob = new Animation("bob")
        .Move("", Axis.Y, (0, 0), (1.6f, 0.06f), (3.2f, 0))
        .Rotate("", (0, 0), (0.8f, 1.8f), (2.4f, -1.8f), (3.2f, 0))
        .Loop();

    public static readonly Animation Croak = new Animation("croak")
        .Sound(0, "frog")
        .Show("frog-throat", (0, false), (0.02f, true), (1, false))
        .Scale("frog-throat", (0.02f, 0.2f), (0.18f, 1.35f), (0.3f, 0.5f), (0.5f, 1.6f), (0.85f, 1.2f), (1, 0.2f))
        .Scale("frog-body", Axis.Y, (0, 1), (0.18f, 0.93f), (0.3f, 1.03f), (0.5f, 0.9f), (0.85f, 0.96f), (1.1f, 1))
        .Move("hat", Axis.Y, (0, 0), (0.18f, 0.28f, Ease.OutQuad), (0.32f, 0, Ease.InQuad), (0.55f, 0.5f, Ease.OutQuad),
            (0.85f, 0, Ease.InQuad))
        .Rotate("hat", (0.32f, 0), (0.55f, 20), (0.85f, 0))
        .Rotate("", (0, 0), (0.2f, 3), (0.5f, -4), (0.9f, 2), (1.2f, 0));

    /// <summary>The boat becomes his hat, and his hat the boat.</summary>
    public static readonly Animation Swap = new Animation("swap")
        .Sound(0, "frog-jumps").Sound(0.85f, "splash").Sound(3.3f, "frog-jumps").Sound(4.15f, "splash")
        .Show("frog-legs", (0, false), (0.08f, true), (0.88f, false), (3.38f, true), (4.13f, false))
        .Move("frog", Axis.Y, (0, 0), (0.12f, -0.08f), (0.5f, 1.9f, Ease.OutQuad), (0.9f, 0, Ease.InQuad), (3.3f, 0), (3.42f, -0.08f),
            (3.8f, 1.9f, Ease.OutQuad), (4.15f, 0, Ease.InQuad))
        .Rotate("hull", (0, 0), (0.15f, 0), (0.75f, 180), (3.45f, 180), (4.05f, 360))
        .Scale("hull", (0.15f, 1), (0.75f, 0.5f), (3.45f, 0.5f), (4.05f, 1))
        .Move("hull", Axis.Y, (0.1f, 0), (0.5f, 2.9f, Ease.OutQuad), (0.9f, 1.22f, Ease.InQuad), (3.4f, 1.22f), (3.7f, 2.2f, Ease.OutQuad),
            (4.1f, 0, Ease.InQuad))
        .Move("hull", Axis.X, (0.1f, 0), (0.5f, 1), (0.9f, 0), (3.4f, 0), (3.7f, 1), (4.1f, 0))
        .Rotate("hat", (0, 0), (0.15f, 0), (0.65f, -180), (3.45f, -180), (4.05f, -360))
        .Scale("hat", (0.15f, 1), (0.65f, 2.1f), (3.45f, 2.1f), (4.05f, 1))
        .Move("hat", Axis.Y, (0, 0), (0.15f, 0.4f), (0.65f, -1.32f, Ease.InQuad), (3.4f, -1.32f), (3.8f, 2.1f, Ease.OutQuad),
            (4.15f, 0, Ease.InQuad))
        .Move("hat", Axis.X, (0, 0), (0.3f, -1.3f), (0.65f, 0), (3.4f, 0), (3.75f, -1.3f), (4.1f, 0))
        .Rotate("", (0.85f, 0), (1, 4), (1.3f, -4), (1.6f, 3), (1.9f, -2), (2.2f, 0), (4.2f, 0), (4.35f, 3), (4.6f, -2), (4.8f, 0));

    public static readonly Animation Fish = new Animation("fish")
        .Sound(0, "plop").Sound(1.1f, "splash")
        .Ring("ring-1", 0.05f).Ring("ring-2", 1.1f)
        .Show("fish", (0, false), (0.15f, true), (1.12f, false))
        .Move("fish", Axis.X, (0.15f, 0), (1.12f, 1.25f, Ease.Linear))
        .Move("fish", Axis.Y, (0.15f, -0.2f), (0.62f, 1.7f, Ease.OutQuad), (1.12f, -0.3f, Ease.InQuad))
        .Rotate("fish", (0.15f, 65), (0.62f, 0), (1.12f, -65))
        .Scale("fish", (0.15f, 0.6f), (0.3f, 1), (1, 1), (1.12f, 0.5f));

    public static readonly Animation Hum = new Animation("hum")
        .Scale("dragonfly-wings", Axis.Y, (0, 1), (0.08f, 0.5f), (0.16f, 1), (0.24f, 0.5f), (0.32f, 1), (2.6f, 1))
        .Rotate("reed-1", (0, 0), (0.9f, 2), (2.6f, 0)).Rotate("reed-3", (0, 0), (1.3f, -2), (2.6f, 0))
        .Loop();

    public static readonly Animation Flute = new Animation("flute")
        .Sound(0, "reed-1").Sound(0.22f, "reed-2").Sound(0.44f, "reed-3").Sound(0.7f, "dragonfly")
        .Bend("reed-1", 0).Bend("reed-2", 0.22f).Bend("reed-3", 0.44f)
        .Flutter(0.2f)
        .Move("dragonfly", Axis.X, (0.2f, 0), (0.7f, -0.8f), (1.2f, -2.6f), (1.7f, -2), (2.3f, 0.2f), (2.8f, 0.3f), (3.3f, 0))
        .Move("dragonfly", Axis.Y, (0.2f, 0), (0.7f, 1), (1.2f, 0.4f), (1.7f, 1.5f), (2.3f, 1.3f), (2.8f, 0.5f), (3.3f, 0))
        .Rotate("dragonfly", (0.2f, 0), (0.7f, 20), (1.2f, -10), (1.7f, -30), (2.3f, 10), (3.3f, 0));

    static Animation Ring(this Animation animation, string ring, float time) => animation
        .Show(ring, (0, false), (time, true), (time + 0.9f, false))
        .Scale(ring, (time, 0.3f), (time + 0.9f, 1.5f, Ease.OutSine))
        .Fade(ring, (time, 1), (time + 0.9f, 0));

    static Animation Bend(this Animation animation, string reed, float time) => animation
        .Rotate(reed, (time, 0), (time + 0.12f, -14, Ease.OutBack), (time + 0.4f, 9), (time + 0.7f, -5), (time + 1, 2), (time + 1.3f, 0));

    static Animation Flutter(this Animation animation, float time)
    {
        var beats = new List<Key<float>> { (0, 1) };
        for (int beat = 0; beat < 36; beat++) beats.Add((time + beat * 0.085f, beat % 2 == 0 ? 1 : 0.25f));
        return animation.Scale("dragonfly-wings", Axis.Y, [.. beats, (time + 3.2f, 1)]);
    }
}
