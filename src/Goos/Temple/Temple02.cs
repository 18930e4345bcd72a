namespace Pao.Goos.Temple;

/// <summary>One press puts the beam to bed, the next one wakes it. Lie down once, and don't fidget.</summary>
sealed class Temple02 : Level
{
    public override void Build(LevelBuilder level) => level.Lazor("beam").TurnedBy(level, "button", bars: "way");
}
