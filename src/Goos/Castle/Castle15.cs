namespace Pao.Goos.Castle;

/// <summary>Roll the great crystal to the throne, light all lamps. The doors dance, and Grumlo's little rider floats off.</summary>
sealed class Castle15 : Level
{
    const int Moon = 3;
    const string Gates = "gates";

    static readonly string[] lamps = ["lamp-1", "lamp-2", "lamp-3"];

    static readonly Animation jewels = new Animation("jewels")
        .Swap("glow-1", "glow-2", 0.5f, 1).Loop();

    public override void Build(LevelBuilder level)
    {
        GameObject[] lights = [.. lamps.Select(lamp => Lamp(level, lamp))];
        level.PlainButton("button-1", lights[0]);
        level.PlainButton("button-3", lights[2]);
        level.Rock("rock");
        string isMoon = level.PlainDial("dial", "button-2", lights[1], Moon);
        level.Riddle.When("button-1", null, (now, _) => now.Do(IsLit("lamp-1")));
        level.Riddle.When("button-3", null, (now, _) => now.Do(IsLit("lamp-3")));
        GameObject crystal = level.Stone("great-crystal", looks: level.Stage.Piece("jewel")), socket = level.Stage.Piece("socket");

        C21Part4MasterScript finale = Finale(level);
        crystal.Need<StoneScript>().OnArrival.Add(finale, f => f.CrystalInPlace());
        crystal.Need<StoneScript>().OnArrival.Add(socket, s => s.IsActive = false);
        level.Scene.Add<TriggerOnAllDisabled>(t =>
        {
            t.triggerObjects = [.. lamps.Select(Dark).Select(level.Stage.Piece), socket];
            (t.triggerTarget, t.commandName) = (finale.GameObject, nameof(C21Part4MasterScript.AllLightsLit));
        });
        level.Riddle.AddGate(Gates);
        level.Riddle.Open(Gates, now =>
            now.IsDone(StoneBuilding.StoneIsThere("great-crystal")) && now.IsDone(isMoon)
            && now.IsDone(IsLit("lamp-1")) && now.IsDone(IsLit("lamp-3")));
    }

    static GameObject Lamp(LevelBuilder level, string mark)
    {
        GameObject dark = level.Stage.Piece(Dark(mark)), lamp = level.Scene.Add(mark);
        lamp.Add<EnablingScript>(e => (e.target, e.disableOnActivation) = (dark, true));
        level.Riddle.Sign(IsLit(mark), () => !dark.IsActive);
        return lamp;
    }

    static C21Part4MasterScript Finale(LevelBuilder level)
    {
        GrumloScript grumlo = level.Grumlo("grumlo");
        GameObject bubble = level.Stage.Piece("bubble");
        bubble.SetParent(level.Things);
        bubble.IsActive = false;

        GameObject throne = level.Stage.GameObject;
        throne.GetOrAdd<AnimationPlayer>().Add(jewels).PlaysByItself = false;
        var wakes = throne.Add<C21EndAnimationScript>(e =>
            (e.pumps, e.glowSound) = ([Pump(level, 1), Pump(level, 2)], level.Sound("throne")));

        GameObject bath = level.Things.Find(LevelBuilder.Bath)!;
        bath.Add<BossGoalScript>(b =>
            (b.goal, b.foam, b.fanfare) = (bath.Need<GoalScript>(), level.Crumbs(bath, "breath"), level.Sound("fanfare")));
        return level.Scene.Add<C21Part4MasterScript>(m =>
        {
            (m.doors, m.throne, m.grumlo) = ([level.DancingDoor("door-1"), level.DancingDoor("door-2")], wakes, grumlo);
            (m.rider, m.bubble) = (grumlo.GameObject.FindAnywhere("FifthGoo")!, bubble);
            (m.crystalSound, m.danceSound, m.bubbleSound) =
                (level.Sound("crystal-there"), level.Sound("doors-dance"), level.Sound("bubble"));
        });
    }

    static C21PumpRelayScript Pump(LevelBuilder level, int number) => level.Scene.Add<C21PumpRelayScript>(p =>
    {
        p.gearToStop = level.ShowGear($"gear-{number}").Need<CogSigilScript>();
        p.steamToDeactivate = level.SteamMachine($"pump-{number}", barsTheWay: false);
    });

    static string Dark(string lamp) => lamp + "-dark";

    static string IsLit(string lamp) => lamp + " is lit";
}
