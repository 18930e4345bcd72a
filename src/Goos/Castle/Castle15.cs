namespace Pao.Goos.Castle;

/// <summary>Roll the great crystal to the throne, light all lamps. The gates dance, and Grumlo's little rider floats off.</summary>
sealed class Castle15 : Level
{
    const int Moon = 2;
    const string Gates = "gates";

    static readonly string[] lamps = ["lamp-1", "lamp-2", "lamp-3"];

    public override void Build(LevelBuilder level)
    {
        GameObject[] lights = [.. lamps.Select(lamp => Lamp(level, lamp))];
        TriggerScript2[] buttons = [level.PlainButton("button-1", lights[0]), level.PlainButton("button-3", lights[2])];
        level.Rock("rock");
        string isMoon = level.PlainDial("dial", "button-2", lights[1], Moon);
        level.Riddle.When("button-1", null, (now, _) => now.Do(IsLit("lamp-1")));
        level.Riddle.When("button-3", null, (now, _) => now.Do(IsLit("lamp-3")));
        GameObject crystal = level.Stone("great-crystal", looks: level.Stage.Piece("jewel")), socket = level.Stage.Piece("socket");

        C21Part4MasterScript finale = Finale(level);
        finale.buttons = [.. buttons.Select(button => button.GameObject)];
        crystal.Need<StoneScript>().OnArrival.Add(finale, f => f.CrystalInPlace());
        crystal.Need<StoneScript>().OnArrival.Add(socket, s => s.IsActive = false);
        level.Scene.Add(new TriggerOnAllDisabled
        {
            triggerObjects = [.. lamps.Select(Dark).Select(level.Stage.Piece), socket],
            triggerTarget = finale.GameObject,
            commandName = nameof(C21Part4MasterScript.StartPart4),
        });
        level.Riddle.AddGate(Gates);
        level.Riddle.Open(Gates, now =>
            now.IsDone(StoneBuilding.StoneIsThere("great-crystal")) && now.IsDone(isMoon)
            && now.IsDone(IsLit("lamp-1")) && now.IsDone(IsLit("lamp-3")));
    }

    static GameObject Lamp(LevelBuilder level, string mark)
    {
        GameObject dark = level.Stage.Piece(Dark(mark)), lamp = level.Scene.Add(mark);
        lamp.Add(new EnablingScript { target = dark, disableOnActivation = true });
        level.Riddle.Sign(IsLit(mark), () => !dark.IsActive);
        return lamp;
    }

    static C21Part4MasterScript Finale(LevelBuilder level)
    {
        GrumloScript grumlo = level.Grumlo("grumlo");
        GameObject bubble = level.Stage.Piece("bubble");
        bubble.SetParent(level.Things);
        bubble.IsActive = false;

        BuildGoal(level);
        GameObject rider = grumlo.GameObject.FindAnywhere("FifthGoo")!;
        rider.Add<SpriteAlphaFadeScript>();
        GameObject[] gates = [Gate(level, "door-1"), Gate(level, "door-2")];
        Vector2 gap = level.Plan.Line("door-1")[^1];
        return grumlo.GameObject.Add(new C21Part4MasterScript
        {
            doorGearControllerLeft = gates[0],
            doorGearControllerRight = gates[1],
            throne = Throne(level),
            failsafeCollider = Failsafe(level, gap),
            stunArea = Steam(level, gap),
            rider = rider,
            bubble = bubble,
            crystalSound = level.Sound("crystal-there"),
            danceSound = level.Sound("doors-dance"),
            bubbleSound = level.Sound("bubble"),
        });
    }

    /// <summary>Ajar, so that one sees what lies behind.</summary>
    static GameObject Gate(LevelBuilder level, string mark)
    {
        const float ajar = 0.7f;
        CogControllerScript gate = level.DancingDoor(mark);
        gate.StandAjar(isOpen: false, gate.shut + Vector2.Normalize(gate.open - gate.shut) * ajar);
        return gate.GameObject;
    }

    static GameObject Failsafe(LevelBuilder level, Vector2 gap)
    {
        GameObject bar = level.Scene.Add("failsafe");
        (bar.Layer, bar.Position) = (GooLayers.Wall, new Vector3(gap, 0));
        bar.Add(new BoxCollider2D { Size = new Vector2(0.6f, 2) });
        return bar;
    }

    static GameObject Steam(LevelBuilder level, Vector2 gap)
    {
        GameObject steam = level.Scene.Add("steam", level.Things);
        (steam.Layer, steam.Position) = (GooLayers.Touchable, new Vector3(gap, 0));
        steam.Add(new CircleCollider2D { Radius = 0.9f, IsTrigger = true });
        steam.Add<StunScript>();
        ParticleSystem clouds = level.Crumbs(steam, "smoke");
        clouds.PlaysByItself = true;
        clouds.Rate = 6;
        clouds.Speed = (1, 3);
        clouds.Direction = (150, 210);
        return steam;
    }

    /// <summary>Whoever is first in the bath wins for all.</summary>
    static void BuildGoal(LevelBuilder level)
    {
        GameObject bath = level.Things.Find(LevelBuilder.Bath)!;
        GameObject trumpets = level.Scene.Add("trumpets", bath), first = level.Scene.Add("first", trumpets);
        bath.Need<GoalScript>().triggerLimit = 1;
        trumpets.Add(new AudioSource { Clip = level.Sound("fanfare") }); // the bath's own sound is the splash
        first.Layer = GooLayers.Touchable;
        first.Add(new CircleCollider2D { Radius = level.Plan.Reach(LevelBuilder.Bath), IsTrigger = true });
        first.Add(new BossGoalScript { foam = level.Crumbs(bath, "breath") });
    }

    static C21EndAnimationScript Throne(LevelBuilder level)
    {
        GameObject throne = level.Stage.GameObject;
        throne.Add(new AudioSource { Volume = 0.5f });
        throne.GetOrAdd<AnimationPlayer>().Add(
            new Animation(C21EndAnimationScript.Activation).At(0, nameof(C21EndAnimationScript.PlaySound), level.Sound("throne"))
                .Move("", Axis.X, (0, 0), (0.05f, 0.06f), (0.15f, -0.06f), (0.25f, 0.05f), (0.35f, -0.04f), (0.5f, 0)),
            new Animation(C21EndAnimationScript.On).At(0, nameof(C21EndAnimationScript.PlayLoopSound), level.Sound("gear-turns")))
            .PlaysByItself = false;
        return throne.Add(new C21EndAnimationScript
        {
            pumps = [Pump(level, 1), Pump(level, 2)],
            animationObject = [Jewels(level, 1), Jewels(level, 2)],
        });
    }

    /// <summary>Two groups that blink in turn.</summary>
    static GameObject Jewels(LevelBuilder level, int number)
    {
        GameObject jewels = level.Scene.Add($"Glow {number}", level.Stage.GameObject);
        level.Stage.Piece($"glow-{number}").SetParent(jewels);
        jewels.Add(new AnimationPlayer { PlaysByItself = false }).Add(new Animation(C21EndAnimationScript.Blink)
            .Show($"glow-{number}", (0, number == 1), (0.5f, number == 2), (1, number == 2)).Loop());
        return jewels;
    }

    static C21PumpRelayScript Pump(LevelBuilder level, int number) => level.Scene.Add(new C21PumpRelayScript
    {
        gearToStop = level.ShowGear($"gear-{number}"),
        steamToDeactivate = level.SteamMachine($"pump-{number}", barsTheWay: false),
    });

    static string Dark(string lamp) => lamp + "-dark";

    static string IsLit(string lamp) => lamp + " is lit";
}
