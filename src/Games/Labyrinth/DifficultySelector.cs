namespace Pao.Games.Labyrinth;

public sealed class DifficultySelector : Component
{
    public enum Difficulty { Easy, Medium }

    public Difficulty difficulty = Difficulty.Medium;
}
