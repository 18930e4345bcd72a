namespace Pao.Games.Labyrinth;

/// <summary>What a round begins with: an easy one has no holes.</summary>
public sealed class DifficultySelector : Component
{
    public enum Difficulty { Easy, Medium }

    public Difficulty difficulty = Difficulty.Medium;
}
