namespace Pao.Goos.Tower;

/// <summary>Thick fog. Each button you find rings the next bell on the way. Listen, and go there.</summary>
sealed class Coastcastle10 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Bells(3, level.Door("door", staysOpen: true));
        foreach (string mark in level.Plan.Marks.Where(m => m.StartsWith("fog-", StringComparison.Ordinal)).ToArray()) level.Fog(mark);
    }
}
