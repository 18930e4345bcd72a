namespace Pao.Goos.DarkAutumn;

/// <summary>Warm the popcorn pot until it glows: pop! The wall is gone, and it rains popcorn.</summary>
sealed class Autumn21 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Hearth("hearth");
        level.PopcornPot("pot", breaks: level.WeakWall("crispbread", "crispbread"));
        level.Lantern("lantern", opens: level.Door("pantry", staysOpen: true));
        level.Riddle.Extras.Add("pantry");
    }
}
