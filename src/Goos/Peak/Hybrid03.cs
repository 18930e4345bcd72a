namespace Pao.Goos.Peak;

/// <summary>
/// The long seal slides over the spider's hole: she takes a nap, and her net comes down. But then it lies in the way, too.
/// </summary>
sealed class Hybrid03 : Level
{
    const string Nap = "spider naps";

    public override void Build(LevelBuilder level)
    {
        SpiderScript spider = level.Spider("net", level.Plan.Spot("hole"), shut: Nap);
        CogControllerScript seal = level.GearDoor("seal", isOpenAtFirst: true);
        seal.OnArrival.Add(spider.spiderNestScript, n => n.Shut());
        seal.OnArrival.Add(spider.spiderWeb, n => n.Explode());
        level.GearButton("button-1", seal);
        level.Riddle.When("button-1", null, (now, _) => now.Do(Nap));
        level.Riddle.Open("net", now => now.IsDone(Nap));
        level.Riddle.Sign(Nap, () => !spider.spiderNestScript.isActive);
        // Else the seal hides two of the friends.
        level.Stage.Piece("rope-1").PutAt(1);
    }
}
