namespace Pao.Rooms.Meadow;

/// <summary>Who digs, who sleeps under a mushroom, and who would like to be a cloud too.</summary>
static class Ground
{
    public static readonly Animation Sniff = new Animation("sniff")
        .Scale("mole-nose", (0, 1), (0.15f, 1.2f), (0.3f, 1), (0.45f, 1.2f), (0.6f, 1), (3.4f, 1))
        .Rotate("mole-flower", (0, 0), (1, 6), (2.2f, -5), (3.4f, 0))
        .Move("mole", Axis.X, (0, 0), (1.4f, 0), (1.7f, 0.04f), (2.6f, 0.04f), (3, 0))
        .Loop();

    public static readonly Animation Duck = new Animation("duck")
        .Sound(0, "mole").Sound(1.3f, "pop")
        .Scale("mole", Axis.Y, (0, 1), (0.18f, 0.05f, Ease.InBack), (1.3f, 0.05f), (1.5f, 1.18f, Ease.OutBack), (1.7f, 1))
        .Move("mole-hat", Axis.Y, (0, 0), (0.12f, 0.25f, Ease.OutQuad), (0.4f, -0.42f, Ease.InQuad), (1.3f, -0.42f),
            (1.5f, 0.5f, Ease.OutQuad), (1.8f, 0, Ease.InQuad))
        .Rotate("mole-hat", (0.12f, 0), (0.4f, -9), (0.8f, 7), (1.3f, 0), (1.5f, 18), (1.8f, 0))
        .Rotate("mole-flower", (0.4f, 0), (0.55f, 25), (0.75f, -18), (1, 8), (1.3f, 0));

    /// <summary>The mole comes up somewhere else, without his hat. How embarrassing.</summary>
    public static readonly Animation Travel = new Animation("travel")
        .Sound(0, "mole").Sound(0.35f, "digging").Sound(1.5f, "mole-oh").Sound(3.3f, "digging").Sound(4.5f, "pop")
        .Scale("mole", Axis.Y, (0, 1), (0.18f, 0.05f, Ease.InBack), (4.5f, 0.05f), (4.7f, 1.18f, Ease.OutBack), (4.9f, 1))
        .Move("mole-hat", Axis.Y, (0, 0), (0.12f, 0.25f, Ease.OutQuad), (0.4f, -0.42f, Ease.InQuad), (4.5f, -0.42f),
            (4.7f, 0.5f, Ease.OutQuad), (5, 0, Ease.InQuad))
        .Rotate("mole-hat", (0.12f, 0), (0.4f, -9), (4.5f, -9), (4.7f, 14), (5, 0))
        .Show("new-hill", (0, false), (1, true), (4.3f, false))
        .Scale("new-hill", (1, 0.2f), (1.3f, 1.08f), (1.45f, 1), (3.5f, 1), (4.3f, 0.1f, Ease.InBack))
        .Show("bald-mole", (0, false), (1.3f, true), (3.4f, false))
        .Scale("bald-mole", Axis.Y, (1.3f, 0.05f), (1.6f, 1.15f, Ease.OutBack), (1.8f, 1), (3.15f, 1), (3.4f, 0.05f, Ease.InBack))
        .Rotate("bald-mole", (1.8f, 0), (2, 8), (2.3f, 8), (2.5f, -8), (2.9f, -8), (3.1f, 0));

    /// <summary>Three who would sing, if it weren't for the hats.</summary>
    public static readonly Animation Sulk = new Animation("sulk")
        .Move("music-mole-1", Axis.Y, (0, 0), (0.6f, -0.22f), (1.1f, 0)).Move("music-mole-2", Axis.Y, (1.2f, 0), (1.8f, -0.22f), (2.3f, 0))
        .Move("music-mole-3", Axis.Y, (2.4f, 0), (3, -0.22f), (3.5f, 0))
        .Rotate("music-hat-1", (0.6f, 0), (0.85f, 9), (1.1f, 0)).Rotate("music-hat-2", (1.8f, 0), (2.05f, -9), (2.3f, 0))
        .Rotate("music-hat-3", (3, 0), (3.25f, 9), (3.5f, 0))
        .Lasts(4.2f).Loop();

    public static readonly Animation Chord = new Animation("chord")
        .Sound(0, "mole-chord")
        .Hum(1, 0).Hum(2, 0.18f).Hum(3, 0.36f)
        .Show("music-note", (0, false), (0.1f, true), (1.5f, false)).Move("music-note", Axis.Y, (0.1f, 0), (1.5f, 0.7f, Ease.OutQuad))
        .Rotate("music-note", (0.1f, -10), (0.6f, 12), (1.1f, -10), (1.5f, 8));

    /// <summary>A lid over a bed.</summary>
    public static readonly Animation Lift = new Animation("lift")
        .Sound(0, "mushroom").Sound(0.4f, "beetle").Sound(2.5f, "mushroom")
        .Rotate("cap-1", (0, 0), (0.3f, 48, Ease.OutBack), (2.3f, 46), (2.55f, 0, Ease.InQuad), (2.65f, 4), (2.75f, 0))
        .Move("cap-1", (0, 0, 0), (0.3f, -0.25f, 0.22f, Ease.OutBack), (2.3f, -0.25f, 0.22f), (2.55f, 0, 0, Ease.InQuad))
        .Show("beetle", (0, false), (0.1f, true), (2.5f, false))
        .Scale("beetle", Axis.Y, (0.1f, 0.4f), (0.45f, 1.15f, Ease.OutBack), (0.6f, 1), (2.2f, 1), (2.5f, 0.4f))
        .Rotate("beetle", (0.6f, 0), (0.75f, 8), (0.9f, -8), (1.05f, 8), (1.2f, 0))
        .Scale("cap-2", Axis.Y, (0, 1), (0.1f, 0.8f), (0.3f, 1.15f), (0.5f, 1));

    public static readonly Animation Chew = new Animation("chew")
        .Rotate("lamb-head", (0, 0), (0.2f, 3), (0.4f, 0), (0.6f, 3), (0.8f, 0), (2.4f, 0), (2.8f, 12), (4, 12), (4.4f, 0))
        .Loop();

    /// <summary>With a balloon it nearly works.</summary>
    public static readonly Animation Fly = new Animation("fly")
        .Sound(0, "lamb").Sound(2.2f, "lamb")
        .Move("", Axis.Y, (0, 0), (0.15f, -0.04f), (1.7f, 2.3f, Ease.InOutSine), (2.5f, 2.15f), (4.1f, 0, Ease.InOutSine))
        .Move("", Axis.X, (0.15f, 0), (1.2f, 0.3f), (2.2f, -0.3f), (3.2f, 0.25f), (4.1f, 0))
        .Move("lamb-shadow", Axis.Y, (0, 0), (0.15f, 0.04f), (1.7f, -2.3f, Ease.InOutSine), (2.5f, -2.15f), (4.1f, 0, Ease.InOutSine))
        .Scale("lamb-shadow", (0.15f, 1), (1.7f, 0.5f), (2.5f, 0.5f), (4.1f, 1))
        .Paddle(0.3f, 4).Squash("lamb-wool", 4.1f, 0.12f);

    /// <summary>Without one it doesn't.</summary>
    public static readonly Animation Fall = new Animation("fall")
        .Sound(0, "lamb").Sound(0.75f, "bump")
        .Move("", Axis.Y, (0, 0), (0.12f, -0.04f), (0.4f, 0.9f, Ease.OutQuad), (0.55f, 0.9f), (0.75f, 0, Ease.InQuad))
        .Move("lamb-shadow", Axis.Y, (0, 0), (0.12f, 0.04f), (0.4f, -0.9f, Ease.OutQuad), (0.55f, -0.9f), (0.75f, 0, Ease.InQuad))
        .Paddle(0.15f, 0.75f).Squash("lamb-wool", 0.75f, 0.25f)
        .Rotate("lamb-head", (0.75f, 0), (0.9f, 22), (1.8f, 20), (2.2f, 0));

    /// <summary>Each flower has its note.</summary>
    public static Animation Nod(int note) => new Animation("nod").Sound(0, $"poppy-{note}").Swing("", 20, 1.5f).Squash("", 0, 0.1f);

    public static readonly Animation Glow = new Animation("glow")
        .Drift("fireflies-1", 0.25f).Drift("fireflies-2", -0.25f)
        .Fade("fireflies-1", (0, 1), (1.5f, 0.15f), (3, 1), (4.5f, 0.3f), (6, 1))
        .Fade("fireflies-2", (0, 0.2f), (1.5f, 1), (3, 0.1f), (4.5f, 1), (6, 0.2f));

    static Animation Hum(this Animation animation, int mole, float from) => animation
        .Show($"music-mouth-{mole}", (0, false), (from, true), (1.4f, false))
        .Move($"music-hat-{mole}", Axis.Y, (from, 0), (from + 0.25f, 0.5f, Ease.OutQuad), (from + 0.5f, 0, Ease.InQuad))
        .Scale($"music-mole-{mole}", Axis.Y, (from, 1), (from + 0.12f, 1.12f), (1.3f, 1.05f), (1.5f, 1));

    static Animation Drift(this Animation animation, string swarm, float by) =>
        animation.Move(swarm, (0, 0, 0), (1.5f, by, 0.2f), (3, 0, 0.35f), (4.5f, -by, 0.15f), (6, 0, 0));

    static Animation Paddle(this Animation animation, float from, float to)
    {
        for (int leg = 1; leg <= 3; leg++)
        {
            var steps = new List<Key<float>> { (from, 0) };
            for (float time = from + 0.1f; time < to - 0.1f; time += 0.14f) steps.Add((time, (steps.Count + leg) % 2 == 0 ? 32 : -32));
            animation.Rotate($"lamb-leg-{leg}", [.. steps, (to, 0)]);
        }
        return animation;
    }
}
