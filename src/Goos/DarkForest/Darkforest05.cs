namespace Pao.Goos.DarkForest;

/// <summary>Roots have tied up the button. Singe them first, then lie down.</summary>
sealed class Darkforest05 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Campfire("fire");
        level.TiedButton("button", opens: level.Door("bats", staysOpen: true));
        level.Light(level.Things.Find("button")!, 9);
    }
}
