namespace Pao.Goos.Tower;

/// <summary>Tap the lighthouse: bridges of light and bridges of shadow take turns.</summary>
sealed class Coastcastle05 : Level
{
    public override void Build(LevelBuilder level)
    {
        SetActiveOnMouseScript lamp = level.Lighthouse("lamp");
        lamp.targetObjects.Add(level.Stage.Piece("beam"));
        lamp.Bridge(level, "bridge-1", ofLight: true);
        lamp.Bridge(level, "bridge-2", ofLight: false);
        lamp.Bridge(level, "bridge-3", ofLight: true, leadsToBath: false);
        level.Riddle.AddSpot("deck");
    }
}
