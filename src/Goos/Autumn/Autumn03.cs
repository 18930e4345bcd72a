namespace Pao.Goos.Autumn;

/// <summary>Two greedy mushrooms tug at the same apple. Loosen one, and the other tumbles off with it.</summary>
sealed class Autumn03 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        GameObject pantry = level.Door("pantry", staysOpen: true);
        level.Riddle.Extras.Add("pantry"); // the crystal's
        level.Tug("tug", ("button-1", pantry), ("button-2", level.Door("geese", staysOpen: true)));
    }
}
