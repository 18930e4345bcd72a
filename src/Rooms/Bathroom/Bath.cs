namespace Pao.Rooms.Bathroom;

/// <summary>Who blows bubbles through the snorkel? Somebody with enough arms to wash a whole train.</summary>
static class Bath
{
    public static readonly Animation Scrub = new Animation("scrub")
        .Sound(0, "splash").Sound(0.35f, "scrub").Sound(1.25f, "scrub").Sound(2.45f, "splash")
        .Rise(0.35f, 2.4f)
        .Rotate("arm-1", (0.2f, 30), (0.45f, -14), (0.65f, 16), (0.85f, -14), (1.05f, 16), (1.25f, -14), (1.45f, 16), (1.65f, -14),
            (1.85f, 16), (2.1f, -14), (2.5f, 30))
        .Rotate("arm-2", (0.2f, -30), (0.5f, 12), (0.7f, -18), (0.9f, 12), (1.1f, -18), (1.3f, 12), (1.5f, -18), (1.7f, 12), (1.9f, -18),
            (2.1f, 12), (2.5f, -30))
        .Rotate("octopus-head", (0.3f, 0), (0.6f, 5), (1, -5), (1.4f, 5), (1.8f, -5), (2.2f, 0));

    /// <summary>Caught: the one who washes wants to know who it was.</summary>
    public static readonly Animation Stare = new Animation("stare")
        .Sound(0, "splash").Sound(0.5f, "octopus").Sound(2.25f, "splash")
        .Rise(0.3f, 2.2f)
        .Rotate("arm-1", (0, 20), (0.4f, 40, Ease.OutBack), (1.9f, 36), (2.2f, 20))
        .Rotate("arm-2", (0, -20), (0.4f, -40, Ease.OutBack), (1.9f, -36), (2.2f, -20))
        .Scale("octopus-eyes", (0.4f, 1), (0.55f, 1.5f, Ease.OutBack), (1.8f, 1.4f), (2, 1))
        .Move("octopus-eyes", Axis.X, (0.6f, 0), (0.8f, -0.08f), (1.15f, -0.08f), (1.3f, 0.08f), (1.7f, 0.08f), (1.85f, 0))
        .Scale("octopus-mouth", (0.4f, 1), (0.55f, 0.4f), (1.8f, 0.4f), (2, 1));

    /// <summary>The snorkel breathes, and the foam sheds a bubble now and then.</summary>
    public static readonly Animation Fizz = new Animation("fizz")
        .Bubble("bubble-1", 0.3f, 0.25f, 2.4f).Bubble("bubble-2", 0.9f, -0.2f, 1.7f).Bubble("bubble-3", 3, -0.5f, 2.6f)
        .Bubble("bubble-4", 4.4f, 0.3f, 3).Bubble("bubble-1", 6, -0.2f, 2).Bubble("bubble-5", 6.8f, 0.5f, 3.2f).Lasts(9);

    public static readonly Animation Foam = new Animation("foam")
        .Scale("", Axis.Y, (0, 1), (1.6f, 1.025f), (3.2f, 1)).Scale("", Axis.X, (0, 1), (1.9f, 1.012f), (3.2f, 1));

    public static readonly Animation Valve = new Animation("valve").Sound(0, "valve")
        .Rotate("", (0, 0), (0.6f, 180, Ease.OutBack), (2.6f, 180), (3, 0, Ease.InOutQuad));

    public static readonly Animation Gurgle = new Animation("gurgle").Sound(0, "gurgle")
        .Scale("", Axis.Y, (0, 1), (0.15f, 1.1f), (0.3f, 0.94f), (0.45f, 1.08f), (0.6f, 0.96f), (0.8f, 1))
        .Rotate("", (0, 0), (0.2f, 3), (0.4f, -3), (0.6f, 2), (0.8f, 0));

    static Animation Rise(this Animation animation, float up, float down) => animation
        .Move("octopus", Axis.Y, (0, 0), (up, 1.75f, Ease.OutBack), (down, 1.75f), (down + 0.3f, 0, Ease.InBack))
        .Show("arm-1", (0, true), (down + 0.3f, false)).Show("arm-2", (0, true), (down + 0.3f, false));

    static Animation Bubble(this Animation animation, string bubble, float start, float aside, float height)
    {
        float end = start + 0.6f + height * 0.4f;
        return animation
            .Show(bubble, (start - 0.1f, false), (start, true), (end, false))
            .Move(bubble, Axis.Y, (start, 0), (end, height, Ease.OutSine))
            .Move(bubble, Axis.X, (start, 0), (start + 0.5f, aside), (end, aside * 0.5f))
            .Scale(bubble, (start, 0.1f), (start + 0.4f, 1, Ease.OutBack), (end - 0.1f, 1.1f), (end, 1.6f));
    }
}
