namespace Pao.Rooms.Kitchen;

/// <summary>Where snowmen spend the summer.</summary>
static class Fridge
{
    public static readonly Animation Open = new Animation("open")
        .Door("fridge-door", Axis.X, opens: 0, closes: 6).Tremble(6.5f)
        .Sound(0, "fridge-open").Sound(0.95f, "fridge-hum").Sound(6.4f, "fridge-close")
        .Scale("snowman", Axis.Y, (0.2f, 1), (0.42f, 0.86f), (0.62f, 1.14f), (0.8f, 0.97f), (0.95f, 1), (2.9f, 1), (3.1f, 0.95f), (3.3f, 1))
        .Rotate("snowman-head", (0.4f, 0), (0.7f, 9), (1.6f, 9), (2, -7), (3, -7), (3.4f, 0))
        .Rotate("snowman-arm", (0.7f, 0), (0.9f, 32), (1.1f, 4), (1.3f, 32), (1.5f, 4), (1.7f, 32), (1.9f, 4), (2.1f, 32), (2.5f, 0));

    /// <summary>The snowman in the fridge jumps for joy, and his nose stays behind for a moment.</summary>
    public static readonly Animation Dance = new Animation("dance")
        .Door("fridge-door", Axis.X, opens: null, closes: 3.2f).Tremble(3.7f)
        .Sound(0, "fridge-hum").Sound(0.85f, "pop").Sound(1.5f, "pop").Sound(3.6f, "fridge-close")
        .Scale("snowman", Axis.Y, (0, 1), (0.12f, 0.78f), (0.3f, 1.16f), (0.55f, 1), (0.65f, 0.82f), (0.85f, 1.05f), (1, 1))
        .Hop("snowman", 0.12f, 0.6f, 0.3f)
        .Rotate("snowman", (0.12f, 0), (0.3f, 10), (0.6f, -6), (0.8f, 0))
        .Rotate("snowman-arm", (0, 0), (0.3f, 60), (0.7f, -10), (1.1f, 45), (1.5f, 0))
        .Move("snowman-nose", (0.6f, 0, 0), (0.95f, 0.2f, -0.95f, Ease.InQuad), (1.25f, 0.2f, -0.95f), (1.5f, 0, 0, Ease.OutBack))
        .Rotate("snowman-nose", (0.6f, 0), (0.95f, -200), (1.25f, -200), (1.5f, 0));

    public static readonly Animation Close = new Animation("close")
        .Door("fridge-door", Axis.X, opens: null, closes: 0).Tremble(0.5f)
        .Sound(0, "curtain-swish").Sound(0.4f, "fridge-close");

    /// <summary>The door has fallen shut.</summary>
    static Animation Tremble(this Animation animation, float time) =>
        animation.Rotate("", (time, 0), (time + 0.06f, -1.2f), (time + 0.16f, 0.7f), (time + 0.28f, 0));
}
