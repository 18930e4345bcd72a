namespace Pao.Goos.Tower;

/// <summary>One press turns the round corridor by a quarter, and its doorways lead somewhere else.</summary>
sealed class Coastcastle01 : Level
{
    const float Right = 0, Left = 180;

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Revolver("corridor", 90, 270).TurnedBy(level, "button", Right, Left); // on the right lies the crystal
    }
}
