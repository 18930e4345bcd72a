namespace Pao.Rooms.Garden;

/// <summary>The hedges behind the garden are a sea, and there is traffic on it.</summary>
static class Sea
{
    /// <summary>Waves are drawn as wide as the room, so they are stretched to have room for their swell.</summary>
    public static readonly Animation FarWaves = new Animation("far-waves")
        .Scale("", Axis.X, (0, 1.04f), (9, 1.04f))
        .Move("", (0, -0.2f, 0), (2.2f, 0, -0.05f), (4.5f, 0.2f, 0), (6.8f, 0, 0.05f), (9, -0.2f, 0));

    public static readonly Animation Waves = new Animation("waves")
        .Scale("", Axis.X, (0, 1.05f), (7, 1.05f))
        .Move("", (0, 0.3f, 0), (1.7f, 0, 0.07f), (3.5f, -0.3f, 0), (5.2f, 0, -0.07f), (7, 0.3f, 0));

    /// <summary>The lighthouse's beam turns: away from us, past the edge, and back.</summary>
    public static readonly Animation Beam = new Animation("beam")
        .Scale("", Axis.X, (0, 1), (2.5f, 0.05f, Ease.InSine), (3.5f, -0.2f), (4.5f, 0.05f), (7, 1, Ease.OutSine))
        .Fade("", (0, 1), (2.5f, 0.3f), (3.5f, 0.8f), (4.5f, 0.3f), (7, 1));

    public static readonly Animation Ride = new Animation("ride")
        .Rotate("", (0, 0), (1.8f, 4), (5.2f, -4), (7, 0))
        .Move("", Axis.Y, (0, 0), (1.7f, 0.1f), (5.2f, -0.06f), (7, 0))
        .Loop();

    /// <summary>Over the waves and far away, and back from the other side.</summary>
    public static readonly Animation Voyage = new Animation("voyage")
        .Sound(0, "ship-horn").Sound(5.4f, "ship-horn")
        .Rotate("", (0, 0), (0.3f, -7), (0.8f, 7), (1.4f, -7), (2, 7), (2.6f, 0), (5.6f, 0), (6, -8), (6.5f, 6), (7, 0))
        .Move("", Axis.Y, (0, 0), (0.4f, 0.25f), (0.9f, -0.1f), (1.5f, 0.25f), (2.1f, -0.2f), (2.7f, -3.2f, Ease.InQuad), (5, -3.2f),
            (5.7f, 0.2f, Ease.OutBack), (6.4f, -0.05f), (7, 0))
        .Move("", Axis.X, (0, 0), (2.4f, -3.6f, Ease.InSine), (2.7f, -4), (4, 1), (5, 1), (7, 0));

    /// <summary>The sun falls into the sea, which is much too cold.</summary>
    public static readonly Animation Sunset = new Animation("sunset")
        .Sound(0, "sun-fall").Sound(0.75f, "splash").Sound(1.7f, "sun-rise")
        .Move("", Axis.Y, (0, 0), (0.12f, 0.25f), (0.8f, -4.6f, Ease.InQuad), (1.7f, -4.6f), (2.6f, 0.35f, Ease.OutQuad), (3, 0))
        .Scale("", Axis.Y, (0, 1), (0.12f, 0.9f), (0.5f, 1.15f), (0.8f, 1), (2, 1.15f), (2.6f, 0.95f), (3, 1));

    public static readonly Animation Drift = new Animation("drift")
        .Move("", Axis.X, (0, 0), (14, 2.4f), (34, -2), (44, 0));

    public static readonly Animation Rain = new Animation("rain")
        .Sound(0.15f, "rain")
        .Scale("cloud-puff", Axis.X, (0, 1), (0.15f, 0.85f), (0.3f, 1.08f), (0.45f, 0.9f), (0.6f, 1.05f), (0.75f, 0.9f), (0.9f, 1.05f),
            (2, 0.92f), (2.4f, 1))
        .Scale("cloud-puff", Axis.Y, (0, 1), (0.15f, 1.1f), (0.3f, 0.9f), (0.45f, 1.08f), (0.6f, 0.92f), (0.75f, 1.08f), (0.9f, 0.95f),
            (2.4f, 1))
        .Show("drops", (0, false), (0.15f, true), (2, false))
        .Move("drops", Axis.Y, (0.15f, 0.5f), (0.5f, -0.6f, Ease.Linear), (0.51f, 0.3f), (0.9f, -0.6f, Ease.Linear), (0.91f, 0.3f),
            (1.3f, -0.6f, Ease.Linear), (1.31f, 0.3f), (2, -2.2f, Ease.InQuad))
        .Fade("drops", (0.15f, 0), (0.3f, 1), (1.6f, 1), (2, 0));
}
