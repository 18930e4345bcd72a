namespace Pao.Goos.DarkAutumn;

/// <summary>Hot air carries you from room to room. Each damper turns both draughts round.</summary>
sealed class Autumn34 : Level
{
    const float Width = 4;
    const string Turned = "draughts turned";

    public override void Build(LevelBuilder level)
    {
        GameObject inwards = level.Conveyor("draught-1", Width, now => now.IsDone(Turned));
        GameObject onwards = level.Conveyor("draught-2", Width, now => !now.IsDone(Turned));
        ConveyorScript first = inwards.Need<ConveyorScript>(), second = onwards.Need<ConveyorScript>();
        second.isReverse = false;
        foreach (ConveyorScript draught in new[] { first, second })
        {
            level.Light(draught.GameObject, 11);
            draught.isGale = true;
        }
        level.TurnForGood(Turned, ["damper-1", "damper-2"], inwards, onwards);
        level.Riddle.AddSpot("rest");
        level.Rock("loaf", "loaf");
        level.Riddle.Extras.Add("loaf");
    }
}
