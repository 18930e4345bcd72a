namespace Pao.Games.Gears;

/// <summary>A peg on the board, with the number of teeth of the wheel that belongs there; 0 is one that leads astray.</summary>
public readonly record struct Peg(float X, float Y, int Teeth);

/// <summary>One machine: what it does, where it is driven, and what lies about.</summary>
/// <param name="Loose">The teeth of the wheels on the rug.</param>
/// <param name="IsOneWay">The machine's wheel only turns counter-clockwise, against the driver.</param>
/// <param name="HasPegs">Without them, wheels stay wherever their teeth meet others; the places given only serve as a hint.</param>
public sealed record Level(string Machine, Vector2 Driver, Peg[] Pegs, int[] Loose, bool IsOneWay = false, bool HasPegs = true)
{
    public static readonly Vector2 Goal = new(4.1f, 0.4f);

    public static readonly Level[] All =
    [
        new("hat", new(-0.7f, 0.4f), [new(1.7f, 0.4f, 12)], [12]),
        new("hippo", new(-2.52f, 1), [new(-0.15f, 0.59f, 12), new(2.02f, 1.6f, 12)], [12, 12]),
        new("bigwheel", new(-1.36f, 0.64f), [new(1.4f, 1.12f, 16)], [8, 16]),
        new("croc", new(-2.43f, 0.31f), [new(0.2f, 1.27f, 16), new(2.57f, 1.69f, 8)], [8, 12, 16]),
        new("pancake", new(-0.7f, 0.4f), [new(1.7f, 1.84f, 16)], [16], HasPegs: false),
        new("sheep", new(-2.57f, 0.59f), [new(-0.6f, 1.97f, 12), new(1.28f, 2.66f, 8), new(3.28f, 2.66f, 12)], [12, 8, 12]),
        new("sun", new(-0.7f, 0.4f), [new(0.9f, -0.8f, 8), new(2.5f, -0.8f, 8), new(1.7f, 1.84f, 0)], [16, 8, 8], IsOneWay: true),
        new("tub", new(-3.27f, -0.27f), [new(-1.66f, 2.02f, 16), new(1.13f, 1.78f, 12), new(2.13f, 0.05f, 8)], [8, 16, 12]),
    ];
}
