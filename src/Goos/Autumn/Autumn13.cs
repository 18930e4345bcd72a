namespace Pao.Goos.Autumn;

/// <summary>Five conkers hang in a row. Nudge the first, and only the last one swings, onto the button.</summary>
sealed class Autumn13 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        GameObject geese = level.Door("geese", staysOpen: true);
        level.PlainButton("button-1", geese);
        string swung = level.Conkers("conkers");
        level.Riddle.Open("geese", now => now.IsDone(swung));
    }
}
