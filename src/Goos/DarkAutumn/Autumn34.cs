namespace Pao.Goos.DarkAutumn;

/// <summary>Hot air carries you from room to room. Each damper turns both draughts round.</summary>
sealed class Autumn34 : Level
{
    const float Width = 4;
    const string Turned = "draughts turned";

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        GameObject inwards = level.Conveyor("draught-1", Width, now => now.IsDone(Turned), isGale: true);
        GameObject onwards = level.Conveyor("draught-2", Width, now => !now.IsDone(Turned), isGale: true);
        onwards.Need<ConveyorScript>().isReverse = false;
        foreach (GameObject draught in new[] { inwards, onwards }) level.Light(draught, 11);
        level.TurnForGood(Turned, ["damper-1", "damper-2"], inwards, onwards);
        level.Riddle.AddSpot("rest");
        level.Rock("loaf", "loaf");
        level.Riddle.Extras.Add("loaf");
    }
}
