namespace Pao.Goos.Beach;

/// <summary>The spider crab mends her net behind bouncy. Roll a coconut on her hole: she goes to bed, and the net comes down.</summary>
sealed class Beach07 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        WebScript net = level.Spider("net", "groove").spiderWeb;
        level.Things.Find("groove stone")!.Need<StoneScript>().OnArrival.Add(net, n => n.Explode());
        level.Riddle.Open("net", now => now.IsDone(StoneBuilding.StoneIsThere("groove")));
    }
}
