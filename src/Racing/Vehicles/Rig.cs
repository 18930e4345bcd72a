namespace Pao.Racing;

/// <summary>One wheel: where its axle is on the vehicle, and how large and heavy it is.</summary>
public readonly record struct Wheel(float X, float Y, float Radius, float Mass, bool IsDriven = true);

/// <summary>
/// A vehicle: how it drives, and what it is in the garage. All in world units, measured from its middle. Driven and found good: change
/// with a test drive only.
/// </summary>
public sealed record Rig(string Name, float Mass, Vector2 Hull, Vector2 HullAt, Wheel Back, Wheel Front)
{
    public required float Power { get; init; }

    public required float Acceleration { get; init; }

    /// <summary>How much stronger it is while it hardly moves: with one driven wheel it would stay in dips for ever.</summary>
    public float Effort { get; init; } = 1;

    public required float Jump { get; init; }

    public float JumpPause { get; init; } = 1;

    /// <summary>How strongly a pedal turns it in the air.</summary>
    public required float Tilt { get; init; }

    public required float WheelBreaksAt { get; init; }

    /// <summary>Where the axle goes through the wheels. Off the middle they hop.</summary>
    public Vector2 Axle { get; init; }

    /// <summary>How often the springs swing in a second, and how soon they rest.</summary>
    public (float Frequency, float Damping) Springs { get; init; } = (4, 0.8f);

    /// <summary>How much better its parts hold: a bed shakes all the time.</summary>
    public float Toughness { get; init; } = 1;

    /// <summary>Where decorations sit: nose, roof, tail, and behind it.</summary>
    public required Vector2[] Places { get; init; }

    /// <summary>How many candies open it.</summary>
    public required int Candies { get; init; }

    /// <summary>What comes out of its exhaust: a piece of "Vehicles/bits.svg".</summary>
    public string Exhaust { get; init; } = "puff";

    /// <summary>Whether the engine whistles at full power: the sound "NAME-whistle".</summary>
    public bool Whistles { get; init; }

    /// <summary>How fast what spins in it turns, as a share of the engine's speed.</summary>
    public float Spin { get; init; } = 0.5f;

    /// <summary>The x of what the camera follows: a long one is seen whole.</summary>
    public float Middle { get; init; }

    /// <summary>How far that is from the middle of the garage's stand, so that a long one pushes nobody off the stage.</summary>
    public Vector2 StandsAside { get; init; }

    /// <summary>On those stands: a long one would reach beyond them.</summary>
    public float StandingSize { get; init; } = 1;

    public static IReadOnlyList<Rig> All { get; } =
    [
        new("bathtub", 480, new(3.2f, 1.2f), new(0, 0.5f), new(-1.15f, -0.45f, 0.55f, 90), new(1.15f, -0.45f, 0.55f, 90))
            { Power = 780, Acceleration = 24, Jump = 2000, Tilt = 1900, WheelBreaksAt = 42_000,
              Exhaust = "bubble", Candies = 0, Places = [new(1.65f, 1.7f), new(-0.05f, 2.6f), new(-1.72f, 1.18f)] },
        new("slipper", 260, new(2.8f, 0.7f), new(0, 0.2f), new(-1, -0.35f, 0.5f, 70), new(1, -0.35f, 0.5f, 70))
            { Power = 920, Acceleration = 30, Jump = 1350, JumpPause = 0.6f, Tilt = 720, WheelBreaksAt = 55_000, Axle = new(0, 0.1f),
              Exhaust = "feather", Candies = 0, Places = [new(1.45f, 0.97f), new(0.95f, 2.3f), new(-1.58f, 0.74f)] },
        new("bed", 420, new(3.6f, 0.8f), new(0, 0.4f), new(-1.35f, -0.45f, 0.55f, 90), new(1.35f, -0.45f, 0.55f, 90))
            { Power = 890, Acceleration = 26, Jump = 1900, Tilt = 1900, WheelBreaksAt = 36_000, Springs = (2.2f, 0.35f), Toughness = 2,
              Exhaust = "star", Candies = 160, Whistles = true, Places = [new(2.25f, 1.25f), new(1.5f, 1.7f), new(-1.77f, 2.27f)] },
        new("loaf", 320, new(2.2f, 1.1f), new(0, 0.45f), new(-0.7f, -0.35f, 0.5f, 80), new(0.75f, -0.35f, 0.5f, 80))
            { Power = 960, Acceleration = 30, Jump = 1300, Tilt = 650, WheelBreaksAt = 60_000,
              Exhaust = "crumb", Candies = 280, Middle = -1, StandsAside = new(0.6f, 0), StandingSize = 0.76f,
              Places = [new(1.05f, 0.78f), new(0.45f, 1.1f), new(-2.42f, 1.05f), new(-5.35f, 1.05f)] },
        new("spectacles", 200, new(2.4f, 0.4f), new(0, 0.55f), new(-1.15f, 0, 0.85f, 50), new(1.15f, 0, 0.85f, 50, IsDriven: false))
            { Power = 640, Effort = 2, Acceleration = 22, Jump = 850, Tilt = 400, WheelBreaksAt = 28_000,
              Exhaust = "note", Candies = 485, Spin = 0.2f, Places = [new(1.5f, 0.76f), new(1.06f, 1.8f), new(-1.62f, 0.74f)] },
        new("high-chair", 300, new(1.8f, 1.6f), new(-0.1f, 0.8f), new(-1.1f, -0.4f, 0.5f, 90), new(1.1f, -0.4f, 0.5f, 90))
            { Power = 960, Acceleration = 28, Jump = 1200, Tilt = 580, WheelBreaksAt = 38_000,
              Candies = 790, Places = [new(1.3f, 1.2f), new(-0.72f, 3.2f), new(-0.95f, 1)] },
        new("washing-machine", 600, new(2.3f, 1.9f), new(0, 0.7f), new(-1.1f, -0.45f, 0.6f, 130), new(1.1f, -0.45f, 0.6f, 130))
            { Power = 980, Acceleration = 20, Jump = 2400, Tilt = 1800, WheelBreaksAt = 62_000,
              Exhaust = "bubble", Candies = 1450, Places = [new(1.12f, 1.66f), new(-0.95f, 1.66f), new(-1.5f, 0.6f)] },
    ];
}
