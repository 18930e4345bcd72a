namespace Pao.Games.ConnectTheDots;

/// <summary>What the animals of the stars can do.</summary>
static class Jokes
{
    /// <summary>Blows itself up, and whizzes about like any balloon.</summary>
    public static readonly Animation Puff = new Animation("puff").Sound(0, "fish-puffs")
        .Scale("", Axis.Y, (0, 1), (0.3f, 1.2f), (0.5f, 1.15f), (0.9f, 1.5f), (1.1f, 1.45f), (1.5f, 1.8f), (1.9f, 1.8f), (3, 0.7f),
            (3.3f, 1.1f), (3.5f, 1))
        .Move("", (0, 0, 0), (1.9f, 0, 0), (2.15f, -2.4f, 1), (2.4f, 1.8f, 1.6f), (2.65f, 2.2f, -1.2f), (2.9f, -1.6f, -0.8f), (3.2f, 0, 0))
        .Rotate("", (0, 0), (1.9f, 0), (2.15f, 40), (2.4f, 160), (2.65f, 250), (2.9f, 330), (3.2f, 360), (3.5f, 360))
        .Move("bubbles", Axis.Y, (0, 0), (1.5f, 2.5f, Ease.InQuad), (3.4f, 2.5f), (3.5f, 0));

    /// <summary>The shell has an engine.</summary>
    public static readonly Animation Race = new Animation("race").Sound(0, "snail-races")
        .Show("fire", (0, false), (0.9f, true), (2.9f, false))
        .Scale("fire", Axis.X, (0.9f, 0.3f), (1.1f, 1.3f), (1.3f, 0.8f), (1.5f, 1.4f), (1.7f, 0.9f), (1.9f, 1.4f), (2.9f, 0.4f))
        .Move("", Axis.X, (0, 0), (0.4f, 0.6f), (0.9f, 0.8f), (1.5f, -18, Ease.InQuad), (1.7f, -18), (1.71f, 18, Ease.Linear),
            (2.9f, 0, Ease.OutCubic))
        .Rotate("", (0, 0), (0.5f, 4), (0.9f, 5), (1.1f, -8), (2.6f, -6), (2.95f, 7), (3.3f, 0))
        .Rotate("horns", (0, 0), (0.9f, 0), (1.2f, -40), (2.7f, -40), (3, 25), (3.3f, 0))
        .Show("eyes", (0, true), (0.9f, false), (3.3f, true));

    /// <summary>Opens its beak, and an elephant comes out.</summary>
    public static readonly Animation Trumpet = new Animation("trumpet").Sound(0.4f, "trumpets")
        .Rotate("", (0, 0), (0.35f, 6), (0.55f, -16, Ease.OutBack), (1.5f, -14), (1.8f, 0))
        .Scale("", Axis.Y, (0, 1), (0.35f, 0.88f), (0.6f, 1.1f), (1.4f, 1.08f), (1.8f, 1))
        .Rotate("wing", (0, 0), (0.4f, 0), (0.6f, 45), (0.8f, 5), (1, 45), (1.2f, 5), (1.4f, 45), (1.7f, 0))
        .Scale("eyes", (0, 1), (1.8f, 1), (1.95f, 1.7f), (2.9f, 1.7f), (3.1f, 1));

    /// <summary>Its tail has plans of its own.</summary>
    public static readonly Animation Tickle = new Animation("tickle").Sound(0.9f, "cat-laughs")
        .Rotate("tail", (0, 0), (0.4f, -10), (0.8f, 58, Ease.OutBack), (1, 46), (1.2f, 60), (1.4f, 46), (1.6f, 60), (1.8f, 46), (2.4f, 0))
        .Move("eyes", Axis.X, (0, 0), (0.5f, 0.08f), (0.9f, 0.1f), (2.2f, 0.1f), (2.5f, 0))
        .Rotate("", (0, 0), (0.9f, 0), (1, 4), (1.15f, -4), (1.3f, 4), (1.45f, -4), (1.6f, 4), (1.75f, -4), (2, 0))
        .Squash("", 0.9f, 0.1f);

    /// <summary>Somebody was taking a bath up there.</summary>
    public static readonly Animation Shower = new Animation("shower").Sound(0, "whale-blows")
        .Move("", Axis.Y, (0, 0), (0.5f, -1.3f), (3, -1.3f), (3.4f, 0))
        .Scale("", Axis.Y, (0, 1), (0.5f, 0.86f), (0.7f, 1.08f), (0.9f, 1), (3, 1))
        .Show("spout", (0, false), (0.6f, true), (3, false))
        .Scale("spout", Axis.Y, (0.6f, 0.05f), (0.9f, 1.25f, Ease.OutBack), (1.3f, 0.9f), (1.7f, 1.2f), (2.1f, 0.9f), (2.5f, 1.15f),
            (3, 0.05f, Ease.InQuad))
        .Rotate("bath-duck", (0.6f, 0), (0.9f, 14), (1.3f, -14), (1.7f, 14), (2.1f, -14), (2.5f, 10), (3, 0))
        .Rotate("fin", (0, 0), (0.6f, 25), (1.1f, -15), (1.6f, 25), (2.1f, -15), (2.6f, 15), (3, 0));

    /// <summary>The teeth go for a walk.</summary>
    public static readonly Animation Clatter = new Animation("clatter").Sound(0.2f, "teeth")
        .Rotate("", (0, 0), (0.15f, 3), (0.3f, -3), (0.5f, 0))
        .Move("teeth", (0, 0, 0), (0.3f, 0, 0), (0.6f, -1.9f, 0.3f), (0.8f, -1.7f, -0.3f), (1, -1.5f, 0.5f), (1.2f, -1.2f, -0.9f),
            (1.4f, -0.6f, -1.6f), (1.6f, 0.2f, -2.4f), (1.8f, 1, -2), (2, 1.8f, -2.5f), (2.2f, 1.2f, -2), (2.5f, -0.8f, -1.9f),
            (2.8f, -1.9f, 0.2f), (3.1f, 0, 0))
        .Scale("teeth", Axis.Y, (0.3f, 1), (0.5f, 1.5f), (0.6f, 0.7f), (0.7f, 1.5f), (0.8f, 0.7f), (0.9f, 1.5f), (1, 0.7f), (1.1f, 1.5f),
            (1.2f, 0.7f), (1.3f, 1.5f), (1.4f, 0.7f), (1.5f, 1.5f), (1.6f, 0.7f), (1.7f, 1.5f), (1.8f, 0.7f), (1.9f, 1.5f), (2, 0.7f),
            (2.3f, 1.4f), (2.5f, 0.7f), (3, 1))
        .Move("eyes", (0, 0, 0), (0.6f, -0.08f, 0), (1.6f, -0.04f, -0.08f), (2, 0.08f, -0.08f), (2.8f, -0.08f, 0), (3.2f, 0, 0));

    /// <summary>Takes a deep breath for it, and is very ashamed afterwards.</summary>
    public static readonly Animation Quack = new Animation("quack").Sound(1, "quacks")
        .Rotate("", (0, 0), (0.8f, -8), (1, 5, Ease.OutBack), (1.3f, 0), (1.45f, 5), (1.7f, 0))
        .Scale("", Axis.Y, (0, 1), (0.8f, 1.1f), (1, 0.94f), (1.3f, 1), (3.2f, 1))
        .Rotate("ear", (0, 0), (0.8f, 12), (1, -12), (1.7f, 0), (3.2f, 0))
        .Move("ear", Axis.X, (0, 0), (1.8f, 0), (2.1f, -1.7f, Ease.OutBack), (2.9f, -1.7f), (3.2f, 0))
        .Swing("tail", 25);

    /// <summary>High, higher, and then like an accordion.</summary>
    public static readonly Animation Fold = new Animation("fold").Sound(0, "giraffe-folds")
        .Scale("", Axis.Y, (0, 1), (0.2f, 0.95f), (1.1f, 1.3f, Ease.OutQuad), (1.4f, 1.3f), (1.8f, 0.4f, Ease.OutBounce), (2.4f, 0.4f),
            (2.7f, 1.12f), (2.9f, 0.95f), (3.1f, 1))
        .Scale("", Axis.X, (0, 1), (1.1f, 0.88f), (1.4f, 0.88f), (1.8f, 1.25f), (2.4f, 1.25f), (2.7f, 0.96f), (3.1f, 1))
        .Swing("tail", 30, 3);
}
