namespace Pao.Goos.Castle;

/// <summary>Each organ button wakes one voice. When all four sing, the door dances open.</summary>
sealed class Castle07 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        GameObject door = level.Door("door", staysOpen: true, limit: 4);
        for (int i = 1; i <= 4; i++)
        {
            TriggerScript2 button = level.PlainButton($"button-{i}", level.Singer($"singer-{i}", $"voice-{i}"));
            button.targets.Add(door);
            if (i == 4) level.Pantry("pantry", button);
        }
        level.Riddle.Open("door", now => Enumerable.Range(1, 4).All(i => now.IsPressed($"button-{i}")));
    }
}
