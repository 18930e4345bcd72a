namespace Pao.Goos.DarkForest;

/// <summary>Only steam puts out the great campfire for good. Let sticky take a light from it first, for the teapot's hearth.</summary>
sealed class Darkforest14 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.GreatFire("bonfire", "teapot", "hearth", "bellows", limit: 1);
        level.Light(level.Things.Find("bellows")!, 13);
    }
}
