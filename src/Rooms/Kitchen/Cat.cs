namespace Pao.Rooms.Kitchen;

/// <summary>The kitchen's cat sleeps and blows a bubble with every breath. A finger bursts it.</summary>
static class Cat
{
    public static readonly Animation Sleep = new Animation("sleep")
        .Scale("cat-body", Axis.Y, (0, 1), (1.7f, 1.06f), (3.6f, 1))
        .Move("cat-head", Axis.Y, (0, 0), (1.8f, 0.035f), (3.6f, 0))
        .Rotate("cat-tail", (0, 0), (1, 9), (2, 0), (2.6f, -4), (3.6f, 0))
        .Scale("cat-bubble", (0, 1), (1.9f, 0.35f), (3.6f, 1))
        .Loop();

    public static readonly Animation Wake = new Animation("wake")
        .Sound(0, "pop").Sound(1.45f, "cat-meow")
        .Show("cat-bubble", (0, false))
        .Scale("cat-bubble", (0, 0.05f))
        // Who was that?
        .Swap("cat-eyes", "cat-eyes-shut", 1.35f, 2.5f, 2.9f)
        .Move("cat-eyes", Axis.X, (0.3f, 0), (0.4f, -0.05f), (0.75f, -0.05f), (0.85f, 0.05f), (1.2f, 0.05f))
        .Move("cat-head", (0, 0, 0), (0.08f, 0, 0.16f, Ease.OutBack), (1.3f, 0, 0.12f), (1.7f, -0.06f, 0.3f), (2.5f, -0.06f, 0.3f),
            (3.3f, 0, 0, Ease.InOutQuad))
        .Rotate("cat-head", (0, 0), (1.3f, 0), (1.75f, 13), (2.4f, 13), (2.8f, 0), (3.1f, -4), (3.5f, 0))
        // The great yawn.
        .Swap("cat-mouth", "cat-yawn", 1.4f, 2.45f)
        .Scale("cat-yawn", (1.4f, 0.2f), (1.75f, 1.25f, Ease.OutBack), (2.25f, 1.2f), (2.45f, 0.3f))
        .Scale("cat-body", Axis.Y, (0, 1), (0.08f, 1.12f), (0.3f, 1.03f), (1.3f, 1), (1.8f, 1.35f), (2.4f, 1.32f), (2.9f, 0.94f), (3.5f, 1))
        .Rotate("cat-tail", (0, 0), (0.1f, 70, Ease.OutBack), (0.5f, 40), (1.3f, 30), (1.8f, 95), (2.4f, 85), (3.2f, -6), (3.6f, 0));

    public static readonly Animation Purr = new Animation("purr")
        .Sound(0, "cat-purr")
        .Show("cat-bubble", (0, false))
        .Scale("cat-bubble", (0, 0.05f))
        .Rotate("cat-head", (0, 0), (0.25f, 10), (0.65f, -8), (1.05f, 9), (1.4f, 0))
        .Move("cat-head", (0, 0, 0), (0.25f, -0.1f, 0.1f), (0.65f, 0.12f, 0.1f), (1.05f, -0.08f, 0.08f), (1.5f, 0, 0))
        .Scale("cat-body", Axis.Y, (0, 1), (0.2f, 1.1f), (1.1f, 1.08f), (1.5f, 1))
        .Rotate("cat-tail", (0, 0), (0.25f, 60), (0.6f, 30), (0.95f, 60), (1.5f, 0));
}
