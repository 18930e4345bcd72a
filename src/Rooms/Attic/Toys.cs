namespace Pao.Rooms.Attic;

/// <summary>A horse put out to grass, somebodies in a trunk, and a vacuum cleaner that is afraid of dust.</summary>
static class Toys
{
    public static readonly Animation Breeze = new Animation("breeze")
        .Rotate("horse-mane", (0, 0), (1.5f, 4), (3, 0)).Rotate("horse-tail", (0, 0), (1.2f, 7), (3, 0))
        .Rotate("horse-daisy", (0, 0), (1.7f, -9), (3, 0))
        .Loop();

    public static readonly Animation Gallop = new Animation("gallop")
        .Sound(0, "neigh").Sound(0.55f, "gallop")
        .Rotate("", (0, 0), (0.35f, 13), (0.8f, -11), (1.25f, 12), (1.7f, -10), (2.15f, 8), (2.6f, -5), (3, 2), (3.3f, 0))
        .Rotate("horse-head", (0, 0), (0.35f, 10), (0.8f, -8), (1.25f, 9), (1.7f, -8), (2.15f, 5), (2.8f, 0))
        .Rotate("horse-mane", (0, 0), (0.4f, 14), (0.85f, -6), (1.3f, 14), (1.75f, -6), (2.3f, 8), (3, 0))
        .Rotate("horse-tail", (0, 0), (0.35f, -35), (0.8f, 5), (1.25f, -35), (1.7f, 5), (2.2f, -20), (2.9f, 0));

    /// <summary>What grows on him is also his lunch. Something better grows after it.</summary>
    public static readonly Animation Graze = new Animation("graze")
        .Sound(0, "munch").Sound(1.9f, "pop")
        .Rotate("horse-head", (0, 0), (0.3f, 16, Ease.OutBack), (0.5f, 10), (0.7f, 16), (0.9f, 10), (1.1f, 16), (1.5f, 0))
        .Scale("horse-daisy", (0, 1), (0.3f, 0.05f, Ease.InBack), (1.9f, 0.05f), (2.25f, 1.9f, Ease.OutBack), (3.6f, 1.8f), (4, 1))
        .Rotate("horse-daisy", (1.9f, -60), (2.3f, 10), (2.6f, 0))
        .Rotate("horse-tail", (0.3f, 0), (0.5f, 20), (0.7f, -20), (0.9f, 20), (1.2f, 0));

    public static readonly Animation Peep = new Animation("peep")
        .Sound(0, "trunk-opens").Sound(0.6f, "who-is-it").Sound(2.75f, "trunk-shuts")
        .Lid(0.95f, 2.5f)
        .Blink(1, 0.9f).Blink(2, 1.3f).Blink(3, 1.1f).Blink(4, 1.7f)
        .Move("watcher-2", Axis.X, (0.5f, 0), (0.8f, -0.12f), (1.3f, -0.12f), (1.6f, 0.12f), (2.2f, 0.12f), (2.5f, 0));

    public static readonly Animation Whisper = new Animation("whisper")
        .Sound(0, "trunk-opens").Sound(0.4f, "whispers").Sound(2.75f, "trunk-shuts")
        .Lid(0.6f, 2.5f)
        .Hop(1, 0.5f).Hop(3, 0.75f).Hop(4, 1).Hop(2, 1.3f).Hop(1, 1.6f).Hop(3, 1.85f);

    public static readonly Animation Snore = new Animation("snore")
        .Scale("sucker-body", Axis.Y, (0, 1), (1.7f, 1.05f), (3.5f, 1)).Rotate("sucker-ear", (0, 0), (1.7f, 5), (3.5f, 0))
        .Loop();

    public static readonly Animation Sneeze = new Animation("sneeze")
        .Sound(0, "sucker-sniffs").Sound(0.85f, "sucker-sneezes").Sound(1.5f, "dust-mice").Sound(2.2f, "sucker-flees")
        .Rotate("sucker-hose", (0, 0), (0.3f, 7), (0.45f, 2), (0.6f, 9), (0.8f, 14), (0.9f, -14), (1.2f, 0))
        .Scale("sucker-body", (0, 1), (0.8f, 1.14f), (0.92f, 0.92f), (1.1f, 1.03f), (1.3f, 1))
        .Swap("sucker-awake", "sucker-asleep", 4.6f)
        .Rotate("sucker-ear", (0.8f, 0), (0.9f, 50), (1.3f, 0), (2.1f, 40, Ease.OutBack), (3.8f, 30), (4.4f, 0))
        .Move("sucker-body", Axis.X, (2.2f, 0), (2.5f, 0.25f, Ease.OutQuad), (3.9f, 0.25f), (4.5f, 0))
        .Rotate("sucker-body", (2.2f, 0), (2.3f, -3), (2.4f, 3), (2.5f, -3), (2.6f, 3), (2.8f, 0))
        .Scurry(1, 0.9f).Scurry(2, 1.05f).Scurry(3, 1.2f);

    static Animation Lid(this Animation animation, float up, float shuts) => animation
        .Move("trunk-lid", Axis.Y, (0, 0), (0.35f, up, Ease.OutBack), (shuts, up), (shuts + 0.25f, 0, Ease.InQuad), (shuts + 0.33f, 0.05f),
            (shuts + 0.4f, 0))
        .Rotate("trunk-lid", (0, 0), (0.35f, -4), (shuts, -3), (shuts + 0.25f, 0))
        .Squash("trunk-box", shuts + 0.25f, 0.06f);

    static Animation Blink(this Animation animation, int watcher, float time) => animation
        .Scale($"watcher-{watcher}", Axis.Y, (time, 1), (time + 0.07f, 0.1f), (time + 0.15f, 1), (time + 0.5f, 1), (time + 0.57f, 0.1f),
            (time + 0.65f, 1));

    static Animation Hop(this Animation animation, int watcher, float time) => animation
        .Hop($"watcher-{watcher}", time, time + 0.24f, 0.18f);

    static Animation Scurry(this Animation animation, int mouse, float time)
    {
        string name = $"dust-{mouse}";
        var steps = new List<Key<float>>();
        for (float step = time; step < time + 3; step += 0.2f) steps.AddRange([(step, 0), (step + 0.1f, 0.09f)]);
        return animation
            .Show(name, (0, false), (time, true), (time + 3.2f, false))
            .Scale(name, (time, 0.2f), (time + 0.2f, 1.15f, Ease.OutBack), (time + 0.35f, 1), (time + 3, 1), (time + 3.2f, 0.1f))
            .Move(name, Axis.X, (time, 0.9f), (time + 0.35f, 0, Ease.OutQuad), (time + 1.1f, 0), (time + 3.2f, 1.3f, Ease.Linear))
            .Move(name, Axis.Y, [.. steps]);
    }
}
