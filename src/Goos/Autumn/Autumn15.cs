namespace Pao.Goos.Autumn;

/// <summary>A pumpkin as big as a house. Clear ditch, log, leaves and mushroom, let it roll: it's the bath!</summary>
sealed class Autumn15 : Level
{
    public override void Build(LevelBuilder level)
    {
        DitchScript ditch = level.Ditch("ditch", stone: "stone");
        level.Stone("stone");
        level.Riddle.Extras.UnionWith(["ditch before", "ditch after"]); // the pumpkin needs its middle filled anyway
        BreakableWallScript log = level.Rock("log", "log");
        WebScript drift = level.Web("drift");
        MushroomScript mushroom = level.Mushroom("mushroom");

        GameObject bath = level.Things.Find(LevelBuilder.Bath)!;
        bath.Need<Collider2D>().Enabled = bath.Children[0].IsActive = false;
        GameObject giant = level.Thing("giant", "giant");
        giant.Layer = GooLayers.Wall;
        giant.HideWhatLiesBelow();
        var pumpkin = giant.Add(new GiantPumpkin
        {
            lane = level.Plan.Line("lane"),
            look = giant.Children[0],
            bath = bath,
            lid = level.Stage.Piece("lid"),
            evening = level.Stage.Piece("evening"),
            crumbs = level.Crumbs(giant, "crumb"),
            solid = giant.Add(new CircleCollider2D { Radius = level.Plan.Reach("giant") }),
            obstacles =
            [
                (level.Plan.Line("stone")[^1], () => ditch.solid!.IsTrigger), (level.Plan.Spot("log"), () => log.IsBroken),
                (level.Plan.Spot("drift"), () => drift.IsTorn), (level.Plan.Spot("mushroom"), () => mushroom.detached),
            ],
            rumble = level.Sound("rumble"),
            bonk = level.Sound("bonk"),
            burst = level.Sound("crumble"),
            cheer = level.Sound("fits"),
        });
        giant.Children[0].OnTap(pumpkin, p => p.TryAgain());

        string[] lane = ["ditch over", "log", "drift", "mushroom"];
        level.Riddle.IsSolved = now => lane.All(now.IsOpen) && now.IsPressed(LevelBuilder.Bath, GooKind.All.Length);
    }
}
