namespace Pao.Rooms.Attic;

/// <summary>The sea in a bottle, the winter in a glass, the world on a chest of drawers, and a lampshade that can swim.</summary>
static class Things
{
    public static readonly Animation Drift = new Animation("drift").Move("", Axis.X, (0, 0), (14, 1.5f), (28, 0)).Loop();

    public static readonly Animation Clatter = new Animation("clatter")
        .Sound(0, "stork")
        .Rotate("stork-head", (0, 0), (0.2f, 50, Ease.OutBack), (1.3f, 55), (1.7f, 0))
        .Rotate("stork-jaw", (0.15f, 0), (0.2f, -18), (0.26f, 0), (0.32f, -18), (0.38f, 0), (0.44f, -18), (0.5f, 0), (0.56f, -18),
            (0.62f, 0), (0.68f, -18), (0.74f, 0), (0.8f, -18), (0.86f, 0), (0.92f, -18), (0.98f, 0), (1.04f, -18), (1.1f, 0));

    public static readonly Animation Turn = new Animation("turn")
        .Sound(0, "globe-turns")
        .Rotate("globe-map", (0, 0), (1.8f, -720, Ease.OutQuad))
        .Rotate("", (0, 0), (0.2f, 5), (0.5f, -4), (0.8f, 3), (1.2f, 0));

    /// <summary>Somebody has kept it wet.</summary>
    public static readonly Animation Whale = new Animation("whale")
        .Sound(0, "globe-turns").Sound(0.35f, "globe-whale")
        .Rotate("globe-map", (0, 0), (2.8f, -360, Ease.InOutQuad))
        .Show("globe-whale", (0, false), (0.2f, true), (2.8f, false))
        .Scale("globe-whale", Axis.Y, (0.2f, 0.1f), (0.5f, 1.15f, Ease.OutBack), (0.7f, 1), (2.5f, 1), (2.8f, 0.1f))
        .Rotate("globe-whale", (0.6f, -8), (1.2f, 6), (1.8f, -6), (2.5f, 0));

    public static readonly Animation Sail = new Animation("sail").Rotate("bottle-ship", (0, 0), (1, 5), (3, -5), (4, 0)).Loop();

    public static readonly Animation Storm = new Animation("storm")
        .Sound(0, "bottle-storm")
        .Rotate("bottle-ship", (0, 0), (0.25f, 26), (0.6f, -28), (0.95f, 26), (1.3f, -22), (1.65f, 14), (2, -8), (2.3f, 0))
        .Move("bottle-ship", Axis.Y, (0, 0), (0.25f, 0.06f), (0.6f, -0.02f), (0.95f, 0.07f), (1.3f, -0.02f), (1.65f, 0.04f), (2.1f, 0))
        .Rotate("", (0, 0), (0.25f, 4), (0.6f, -4), (0.95f, 3), (1.3f, -2), (1.8f, 0));

    /// <summary>In the snow globe it snows, and somebody has to clear the path.</summary>
    public static readonly Animation Snow = new Animation("snow")
        .Sound(0, "winter-glass").Sound(1.6f, "shovel")
        .Rotate("", (0, 0), (0.1f, 11), (0.25f, -11), (0.4f, 9), (0.55f, -7), (0.75f, 0))
        .Rotate("globe-snow", (0, 0), (3.8f, 300, Ease.OutQuad)).Scale("globe-snow", (0, 1), (0.3f, 0.8f), (1, 1.05f), (3.8f, 1))
        .Scale("tiny-door", Axis.X, (1, 1), (1.2f, 0.2f), (3.5f, 0.2f), (3.7f, 1))
        .Show("shoveller", (0, false), (1.2f, true), (3.5f, false))
        .Scale("shoveller", (1.2f, 0.3f), (1.5f, 1.1f, Ease.OutBack), (3.3f, 1), (3.5f, 0.3f))
        .Rotate("shoveller", (1.6f, 0), (1.8f, -18), (2, 10), (2.2f, -18), (2.4f, 10), (2.6f, -18), (2.8f, 10), (3.1f, 0));

    public static readonly Animation Swim = new Animation("swim")
        .Pulse(0, 1.6f, 0.05f).Pulse(1.6f, 1.6f, 0.05f)
        .Move("", Axis.Y, (0, 0), (0.8f, 0.14f), (1.6f, 0.06f), (2.4f, 0.16f), (3.2f, 0))
        .Loop();

    public static readonly Animation Dart = new Animation("dart")
        .Sound(0, "jelly")
        .Pulse(0, 0.45f, 0.2f).Pulse(0.45f, 0.45f, 0.2f).Pulse(0.9f, 0.5f, 0.12f)
        .Move("", (0, 0, 0), (0.45f, -0.25f, 0.35f), (0.9f, 0.25f, 0.45f), (1.5f, 0.1f, 0.2f), (2.2f, 0, 0))
        .Rotate("", (0, 0), (0.4f, 12), (0.9f, -12), (1.5f, 4), (2.2f, 0));

    public static Animation FlyPast(string who, float lean) => new Animation(who)
        .Show(who, (0, true), (7, false))
        .Move(who, Axis.X, (0, -2.4f), (2.8f, -0.3f, Ease.InOutSine), (4, 0.3f, Ease.Linear), (7, 2.6f, Ease.InOutSine))
        .Move(who, Axis.Y, (0, -0.3f), (1.5f, 0.3f), (3, 0), (4.5f, 0.35f), (7, 0.2f))
        .Rotate(who, (0, lean), (1.5f, -lean), (3, lean), (4.5f, -lean), (7, lean));

    static Animation Pulse(this Animation animation, float time, float seconds, float by) => animation
        .Scale("jelly-shade", Axis.X, (time, 1), (time + 0.4f * seconds, 1 - by), (time + seconds, 1))
        .Scale("jelly-shade", Axis.Y, (time, 1), (time + 0.4f * seconds, 1 + by), (time + seconds, 1))
        .Scale("jelly-arms", Axis.Y, (time, 1), (time + 0.5f * seconds, 1 + 1.4f * by), (time + seconds, 1))
        .Scale("jelly-arms", Axis.X, (time, 1), (time + 0.5f * seconds, 1 - 2 * by), (time + seconds, 1));
}
