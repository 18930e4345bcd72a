namespace Pao.Goos.Autumn;

/// <summary>Only a real run-up breaks this trunk. First sticky pulls the mushroom out of the lane.</summary>
sealed class Autumn07 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Mushroom("mushroom");
        level.Trunk("trunk", from: "run");
        level.Trunk("pantry", from: "run-back");
        level.Riddle.Extras.Add("pantry"); // the crystal's
    }
}
