namespace Pao.Goos.DarkForest;

/// <summary>Roots jam the revolving door; it only rattles. Sturdy naps on its button; the other one singes them.</summary>
sealed class Darkforest11 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Campfire("fire");
        level.RootDoor("wheel", button: "button");
        level.DryTuft("tuft");
        level.Light(level.Things.Find("wheel")!, 15);
    }
}
