namespace Pao.Goos.DarkForest;

/// <summary>Roots jam the revolving door; it only rattles. One holds the button while the other singes them.</summary>
sealed class Darkforest11 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Campfire("fire");
        level.RootDoor("wheel", button: "button");
        level.DryTuft("tuft");
    }
}
