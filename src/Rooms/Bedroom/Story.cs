namespace Pao.Rooms.Bedroom;

/// <summary>The bed is a book. Somebody sleeps in every good story, and some stories breathe fire.</summary>
static class Story
{
    const float Flat = 0.02f;

    public static readonly Animation Open = new Animation("open")
        .Book(opens: true, closes: 6.5f)
        .Sound(0, "page-turn").Sound(0.35f, "castle-unfolds").Sound(1.7f, "dragon-snore").Sound(4.1f, "dragon-snore")
        .Scale("dragon-body", Axis.Y, (1.5f, 1), (2.3f, 1.12f), (3.6f, 1), (4.7f, 1.12f), (6, 1))
        .Move("dragon-head", Axis.Y, (1.5f, 0), (2.3f, 0.06f), (3.6f, 0), (4.7f, 0.06f), (6, 0));

    public static readonly Animation Wake = new Animation("wake")
        .Book(opens: false, closes: 4.5f)
        .Sound(0.1f, "dragon-fire")
        .Swap("dragon-awake", "dragon-asleep", 2.6f)
        .Rotate("dragon-head", (0, 0), (0.3f, 16, Ease.OutBack), (0.5f, -8), (1.5f, -6), (1.9f, 0), (2.6f, -5), (3, 0))
        .Show("dragon-fire", (0, false), (0.45f, true), (1.5f, false))
        .Scale("dragon-fire", (0.45f, 0.1f), (0.65f, 1.3f, Ease.OutBack), (0.8f, 0.95f), (0.95f, 1.25f), (1.1f, 0.9f), (1.25f, 1.2f),
            (1.5f, 0.1f))
        .Scale("dragon-body", Axis.Y, (0, 1), (0.35f, 1.14f), (0.5f, 0.94f), (1.5f, 0.96f), (1.9f, 1))
        .Rotate("dragon-tail", (0, 0), (0.3f, 20), (0.6f, -15), (1, 12), (1.5f, 0))
        .Rotate("story-castle", (0.45f, 0), (0.55f, -2), (0.7f, 2), (0.85f, -2), (1, 2), (1.2f, 0));

    public static readonly Animation Shut = new Animation("shut").Book(opens: false, closes: 0);

    /// <summary>The moon on the other book sings everybody to sleep.</summary>
    public static readonly Animation Moonrise = new Animation("moonrise")
        .Sound(0, "moon-song")
        .Swap("moon-thin", "moon-full", 0.1f, 3.1f).Show("moon-glow", (0, false), (0.1f, true), (3.1f, false))
        .Scale("moon-full", Axis.X, (0.1f, 0.3f), (0.4f, 1, Ease.OutBack), (2.8f, 1), (3.1f, 0.3f))
        .Fade("moon-glow", (0.1f, 0), (0.6f, 1), (2.6f, 1), (3.1f, 0))
        .Move("moon", Axis.Y, (0, 0), (0.7f, 1.75f, Ease.OutBack), (2.5f, 1.75f), (3.1f, 0, Ease.InOutQuad))
        .Rotate("moon", (0.7f, 0), (1.1f, 12), (1.6f, -12), (2.1f, 12), (2.5f, 0))
        .Scale("moon-song", (0.1f, 0.4f), (0.7f, 1.4f), (1, 0.6f), (1.2f, 1.4f), (1.6f, 0.6f), (1.7f, 1.5f), (2.4f, 0.4f));

    /// <summary>The cover goes up, and paper stands up from the fold that it lies in; at the end it all folds together again.</summary>
    static Animation Book(this Animation animation, bool opens, float closes)
    {
        Key<float>[] up = opens ? [(0, 1), (0.08f, 1.06f), (0.25f, Flat, Ease.InSine)] : [(0, Flat)];
        return animation
            .Scale("blanket", Axis.Y,
                [.. up, (closes + 0.3f, Flat), (closes + 0.6f, 1, Ease.InQuad), (closes + 0.7f, 0.93f), (closes + 0.8f, 1)])
            .Show("blanket", (0, opens), (opens ? 0.25f : 0, false), (closes + 0.3f, true))
            .Paper("story-page", opens ? 0.2f : null, closes + 0.1f)
            .Paper("story-castle", opens ? 0.4f : null, closes + 0.05f)
            .Paper("dragon", opens ? 0.6f : null, closes)
            .Sound(closes, "page-turn").Sound(closes + 0.6f, "book-shut");
    }

    static Animation Paper(this Animation animation, string layer, float? opens, float closes)
    {
        Key<float>[] up = opens is { } time ? [(time, Flat), (time + 0.4f, 1, Ease.OutBack)] : [(0, 1)];
        return animation
            .Scale(layer, Axis.Y, [.. up, (closes, 1), (closes + 0.25f, Flat, Ease.InSine)])
            .Show(layer, (0, opens is null), (opens ?? 0, true), (closes + 0.25f, false));
    }
}
