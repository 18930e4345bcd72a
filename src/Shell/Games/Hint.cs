namespace Pao.Shell.Games;

/// <summary>
/// A move that a child could make now. The hand shows it, and <see cref="PlayingChild"/> makes it.
/// <code>
/// new Hint(bell)                                   // tap it, wherever it flies
/// new Hint(horn) { Rest = 2 }                      // press and hold
/// new Hint(piece, gap)                             // drag it there
/// new Hint(snail, end) { Along = strokeOfLetter }  // trace a line with it
/// </code>
/// </summary>
public readonly record struct Hint(GameObject What, GameObject? To = null)
{
    /// <summary>Places in the game's world that the finger passes between the two, close enough for straight lines.</summary>
    public IReadOnlyList<Vector3> Along { get; init; } = [];

    /// <summary>Seconds that the finger stays before it lets go.</summary>
    public float Rest { get; init; }

    /// <summary>The arm reaches in from the left, where it hides less than from the right.</summary>
    public bool IsFromLeft { get; init; }

    /// <summary>What the game asks a child to find out: the hand keeps it to itself.</summary>
    public bool IsAnswer { get; init; }

    /// <summary>As a report names it.</summary>
    public override string ToString() =>
        $"{What}{(To is null ? "" : $" to {To}")}{(Along.Count > 0 ? $" along {Along.Count} places" : "")}";

    internal bool IsTap => To is null && Along.Count == 0 && Rest == 0;
}
