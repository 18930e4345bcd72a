namespace Pao.Goos;

public static class GearDoorBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A door that slides back over its hinge, by a gear that sits there.</summary>
        /// <param name="mark">A line from its hinge to its other end.</param>
        /// <param name="cog">The gear that drives it must be brought first: the mark of its groove, from where it lies to the axle.</param>
        /// <param name="turns">What else moves once that gear is in place.</param>
        public CogControllerScript GearDoor(string mark, string? cog = null, params GameObject[] turns) =>
            level.GearDoor(mark, isOpenAtFirst: false, cog, turns);

        public CogControllerScript GearDoor(string mark, bool isOpenAtFirst, string? cog = null, params GameObject[] turns)
        {
            CogControllerScript script = level.DancingDoor(mark, isOpenAtFirst, cog, turns);
            level.Riddle.Open(mark, now => now.IsDone(HasMoved(mark)) != isOpenAtFirst);
            level.Riddle.Sign(HasMoved(mark), () => script.IsOpen != isOpenAtFirst);
            return script;
        }

        /// <summary>The same, but what it is good for is said to the riddle by whoever asks for it.</summary>
        public CogControllerScript DancingDoor(string mark, bool isOpenAtFirst = false, string? cog = null, params GameObject[] turns)
        {
            Vector2[] line = level.Plan.Line(mark);
            Vector2 way = Vector2.Normalize(line[^1] - line[0]), open = line[0] - way * (level.Plan.Length(mark) - 0.3f);
            GameObject door = level.DoorThing(mark);
            level.Bar(door);
            BoxCollider2D doorway = level.Doorway(mark);

            if (isOpenAtFirst) door.Position = new Vector3(open, 0);

            GameObject machine = level.Scene.Add(mark + " machine", level.Things);
            level.Limit(machine, door, line[0], way);
            level.Limit(machine, door, open, -way);
            return machine.Add(new CogControllerScript
            {
                shut = line[0],
                open = open,
                IsOpen = isOpenAtFirst,
                gearPlaced = cog is null,
                effects = level.Dust(door, doorway.GameObject),
                gooColliders = level.Bumper(door),
                targetDoor = door.Add(new Rigidbody2D { Kind = BodyKind.Kinematic, IsSmooth = true }),
                doorway = doorway,
                targetGear = cog is null ? level.Gear(line[0] - way * 1.3f) : level.Cog(cog, machine, turns),
            });
        }

        /// <summary>Feels who stands in it. No gear door shuts on anybody.</summary>
        public BoxCollider2D Doorway(string mark)
        {
            Vector2[] line = level.Plan.Line(mark);
            Vector2 along = line[^1] - line[0];
            GameObject doorway = level.Scene.Add("doorway", level.Things);
            (doorway.Position, doorway.Layer) = (new Vector3(line[0], 0), GooLayers.Touchable);
            doorway.LocalAngle = MathHelper.ToDegrees(MathF.Atan2(along.Y, along.X));
            return doorway.Add(new BoxCollider2D
            {
                Size = new Vector2(along.Length(), 1),
                Offset = new Vector2(along.Length() / 2, 0),
                IsTrigger = true,
            });
        }

        /// <param name="needs">A deed without which nothing happens.</param>
        public void GearButton(string mark, CogControllerScript machine, string? needs = null)
        {
            string hasMoved = HasMoved(machine.targetDoor.GameObject.Name);
            level.PlainButton(mark, machine.GameObject).controlsGears = true;
            // Who wants to press it again must get off it first.
            level.Riddle.AddSpot(level.Plan.AddSpot(mark + " beside", level.Plan.Spot(mark) + new Vector2(2.6f, 0)));
            level.Riddle.When(mark, null, (now, _) =>
                now.IsPressed(mark, 2) || needs is not null && !now.IsDone(needs) ? now // somebody else holds it down already
                : now.IsDone(hasMoved) ? now.Undo(hasMoved) : now.Do(hasMoved));
        }

        /// <summary>For show, on the circle of its mark.</summary>
        public GameObject ShowGear(string mark, float speed = 70)
        {
            CogSigilScript gear = level.Gear(level.Plan.Spot(mark));
            gear.speed = speed;
            gear.aud.Volume = 0.1f; // some turn for ever
            gear.GameObject.Add(new SimpleGearActivation { start = level.Sound("wheel-on") });
            gear.GameObject.Children[0].OnTap(gear, g => g.GameObject.RotateBy(90, 0.5f, Ease.OutBack));
            return gear.GameObject;
        }

        /// <summary>A gear that only has to find its axle: then it switches these on.</summary>
        public void LooseCog(string mark, params GameObject[] turns) => level.Cog(mark, null, turns).speed = -70;

        /// <summary>It feels the door's stopper a little before the door is there.</summary>
        void Limit(GameObject machine, GameObject door, Vector2 place, Vector2 way)
        {
            const float size = 0.2f, early = 0.04f;
            if (door.Find("rail") is null)
            {
                GameObject stopper = level.Scene.Add(GearDoorLimitScript.Stopper, level.Scene.Add("rail", door));
                stopper.Layer = GooLayers.Touchable;
                stopper.Add(new CircleCollider2D { Radius = size / 2, IsTrigger = true });
            }
            GameObject limit = level.Scene.Add("DoorLimit", machine);
            (limit.Position, limit.Layer) = (new Vector3(place + way * (size - early), 0), GooLayers.Touchable);
            limit.Add(new CircleCollider2D { Radius = size / 2, IsTrigger = true });
            limit.Add(new GearDoorLimitScript
            {
                targetDoorObject = door,
                psys = level.Crumbs(limit, "crumb"),
                clank = level.Sound("gear-end"),
            });
        }

        GearDoorEffectScript Dust(GameObject door, GameObject doorway)
        {
            ParticleSystem dust = level.Crumbs(doorway, "crumb");
            (dust.Rate, dust.Area) = (9, new Vector2(level.Plan.Length(door.Name), 0.6f));
            return door.Add(new GearDoorEffectScript { dustPsys = dust, thud = level.Sound("stone") });
        }

        GameObject Bumper(GameObject door)
        {
            GameObject bumper = level.Scene.Add("GooColliders", door);
            bumper.Layer = GooLayers.InTheWalls;
            float length = level.Plan.Length(door.Name);
            bumper.Add(new BoxCollider2D { Size = new Vector2(length, 0.7f), Offset = new Vector2(length / 2, 0) });
            return bumper;
        }

        CogSigilScript Gear(Vector2 place)
        {
            GameObject gear = level.Scene.Add("gear", level.Things);
            gear.Position = new Vector3(place, 0);
            level.Look("gear", gear);
            return level.Sigil(gear);
        }

        CogSigilScript Cog(string mark, GameObject? machine, GameObject[] turns)
        {
            GameObject axle = level.Scene.Add("axle", level.Things), look = level.Look("cog", level.Things);
            axle.Position = new Vector3(level.Plan.Line(mark)[^1], 0);
            level.Look("axle", axle);
            look.Position = new Vector3(level.Plan.Line(mark)[0], 0);
            GameObject shield = level.Scene.Add("Shield", level.Things);
            (shield.Position, shield.Layer) = (axle.Position, GooLayers.InTheWalls);
            shield.Add(new CircleCollider2D { Radius = 0.5f });
            GameObject stone = level.Stone(mark, looks: look);
            var placement = stone.Add(new CogPlacementScript
            {
                cogController = machine,
                markerShadow = axle,
                secondaryGears = [.. turns],
                shield = shield,
                particleObject = level.Crumbs(stone, "crumb"), // the axle is gone by then
                placementSound = level.Sound("fits"),
            });
            look.OnTap(placement, p => p.Jump());
            level.Riddle.Sign(StoneBuilding.StoneIsThere(mark), () => placement.HasBeenPlaced);
            return level.Sigil(look);
        }

        CogSigilScript Sigil(GameObject gear)
        {
            var hum = gear.Add(new AudioSource { Clip = level.Sound("gear-turns"), Loop = true, Volume = 0.6f });
            ParticleSystem smoke = level.Crumbs(gear, "smoke");
            (smoke.Rate, smoke.Speed) = (2, (1, 2));
            smoke.GameObject.LocalPosition = Vector3.Zero; // also if it is named as its groove
            (gear.FindAnywhere("gear-off") ?? gear.FindAnywhere("cog-face"))?.Add<UprightScript>();
            return gear.Add(new CogSigilScript
            {
                aud = hum,
                psys = smoke,
                machineOn = gear.FindAnywhere("gear-on"),
                machineOff = gear.FindAnywhere("gear-off"),
            });
        }
    }

    /// <summary>It is not where it was at first.</summary>
    static string HasMoved(string door) => door + " has moved";
}
