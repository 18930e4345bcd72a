namespace Pao.Goos.Castle;

/// <summary>The carpet rolls the wrong way, for the sake of one sock. Shove the lever over, and it carries you to the bath.</summary>
sealed class Castle04 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        GameObject carpet = level.Conveyor("carpet", width: 4.1f,
            isTurned: now => now.IsDone(LeverBuilding.IsOver("lever")), rider: level.Stage.Piece("sock"));
        level.Lever("lever", carpet, level.ShowGear("gear-1"), level.ShowGear("gear-2", -70));
    }
}
