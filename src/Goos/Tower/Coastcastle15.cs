namespace Pao.Goos.Tower;

/// <summary>Ships honk in the fog. Roll the light up by wheel, belt, door and crane, and the beam sweeps out.</summary>
sealed class Coastcastle15 : Level
{
    const int Fleets = 6;

    static readonly string[] jobs = ["wheel-button", "belt-button", "hatch-button"];

    public override void Build(LevelBuilder level)
    {
        GameObject door = level.Door("door", staysOpen: true), hatch = level.Door("hatch", staysOpen: true, leadsToBath: false);
        BuoyCurtainScript buoys = level.BuoyCurtain("buoys");
        level.Riddle.Extras.Add("buoys"); // it cares about who comes
        level.Riddle.Open("buoys", now => now.IsDone(Done(jobs[0]))); // whoever has slipped in with sturdy gets out by himself
        FreeTurningRevolverScript wheel = level.PaddleWheel("wheel", 45, 135, 225, 315);
        level.TurningButton(jobs[0], wheel, isClockwise: false).targets.Add(buoys.GameObject);
        ConveyorScript2 belt = level.Belt("belt", width: 1);
        belt.GameObject.Find("ribs")!.LocalScale = new Vector3(1, 0.55f, 1); // it lies on the rail
        belt.isHaltedByDefault = belt.isOneUseOnly = true;
        level.PlainButton(jobs[1], belt.GameObject);
        level.PlainButton(jobs[2], hatch);
        GameObject hook = level.TowedStone("hook", level.Stage.Piece("hook-toy"));
        hook.Need<StoneScript>().OnArrival.Add(hook.Need<CircleCollider2D>(), c => c.IsTrigger = true);
        Rope(level, hook);

        Beacon beacon = Lamp(level, door);
        WanderingLight light = Light(level, beacon, () => wheel.IsMachineOn, () => !belt.isHalted,
            () => hatch.Need<BoxCollider2D>().IsTrigger, () => hook.Need<StoneScript>().HasArrived);
        level.Riddle.Sign(Done(jobs[0]), () => light.HasPassed(0));
        level.Riddle.Sign(Done(jobs[1]), () => !belt.isHalted);
        level.Riddle.Sign(Done(jobs[2]), () => hatch.Need<BoxCollider2D>().IsTrigger);
        foreach (string job in jobs) level.Riddle.When(job, null, (now, _) => now.Do(Done(job)));
        level.Riddle.Open("door", now => now.IsDone(StoneBuilding.StoneIsThere("hook")) && jobs.All(job => now.IsDone(Done(job))));
    }

    /// <summary>It waits before the four stations in turn.</summary>
    static WanderingLight Light(LevelBuilder level, Beacon beacon, params Func<bool>[] stations)
    {
        GameObject thing = level.Scene.Add("light", level.Things);
        thing.Position = new Vector3(level.Plan.Line("lane")[0], 0);
        GameObject look = level.Stage.Piece("light-toy");
        look.SetParent(thing);
        var light = thing.Add(new WanderingLight
        {
            arm = level.Stage.Piece("arm"),
            lane = level.Plan.Line("lane"),
            look = look,
            giggle = level.Sound("flower"),
            roll = level.Sound("lamp"),
        }, l => l.stations = [.. stations.Select((isFree, i) => (CornerAt(l.lane, level.Plan.Spot($"station-{i + 1}")) + 1, isFree))]);
        look.OnTap(light, l => l.Giggle());
        light.OnArrival.Add(beacon, b => b.Shine());
        light.OnArrival.Add(thing, t => t.IsActive = false);
        return light;
    }

    static int CornerAt(Vector2[] lane, Vector2 place) =>
        Enumerable.Range(0, lane.Length).MinBy(corner => Vector2.Distance(lane[corner], place));

    static Beacon Lamp(LevelBuilder level, GameObject door)
    {
        GameObject snail = level.Look("snail", level.Things);
        snail.Position = new Vector3(level.Plan.Line("snails-way")[0], 0);
        GameObject fog = level.Stage.Piece("fog-banks"), beam = level.Stage.Piece("beam");
        beam.LocalScale *= 1.3f;
        (fog.Need<SpriteRenderer>().SortingOrder, beam.Need<SpriteRenderer>().SortingOrder) = (2, 1);
        return level.Scene.Add(new Beacon
        {
            beam = beam,
            fog = fog,
            dusk = level.Stage.Piece("dusk"),
            door = door,
            snail = snail,
            dark = level.Stage.Piece("lamp-off"),
            lit = level.Stage.Piece("lamp-on"),
            ships = [.. Enumerable.Range(1, Fleets).Select(i => level.Stage.Piece($"fleet-{i}"))],
            snailsHome = level.Plan.Line("snails-way")[^1],
            chime = level.Sound("fits"),
            horn = level.Sound("horn"),
        });
    }

    /// <summary>From the hook to the crane that it works.</summary>
    static void Rope(LevelBuilder level, GameObject hook)
    {
        GameObject rope = level.Scene.Add("rope", level.Things), crane = level.Scene.Add("crane", level.Things);
        rope.SiblingIndex = 0;
        crane.Position = new Vector3(level.Plan.Spot("crane"), 0);
        rope.Add(new LineRenderer { Width = 0.16f, Color = new Color(228, 203, 162) });
        rope.Add(new LineRendererScript { points = [hook, crane] });
    }

    static string Done(string job) => job + " is done";
}
