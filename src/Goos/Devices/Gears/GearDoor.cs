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
            GameObject door = level.Thing("door", mark);
            level.Bar(door);
            GameObject doorway = level.Scene.Add("doorway", level.Things);
            (doorway.Position, doorway.LocalAngle, doorway.Layer) = (door.Position, door.LocalAngle, GooLayers.Touchable);

            if (isOpenAtFirst) door.Position = new Vector3(open, 0);

            GameObject machine = level.Scene.Add(mark + " machine", level.Things);
            return machine.Add<CogControllerScript>(c =>
            {
                (c.shut, c.open, c.IsOpen, c.gearPlaced) = (line[0], open, isOpenAtFirst, cog is null);
                c.targetDoor = door.Add<Rigidbody2D>(b => (b.Kind, b.IsSmooth) = (BodyKind.Kinematic, true));
                c.doorway = doorway.Add<BoxCollider2D>(b => (b.Size, b.Offset, b.IsTrigger) =
                    (new Vector2(level.Plan.Length(mark), 1), new Vector2(level.Plan.Length(mark) / 2, 0), true));
                (c.dust, c.endSound) = (level.Crumbs(doorway, "crumb"), level.Sound("gear-end"));
                c.targetGear = cog is null ? level.Gear(line[0] - way * 1.3f) : level.Cog(cog, machine, turns);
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
            gear.GameObject.Add<SimpleGearActivation>();
            gear.GameObject.Children[0].OnTap(gear, g => g.GameObject.RotateBy(90, 0.5f, Ease.OutBack));
            return gear.GameObject;
        }

        /// <summary>A gear that only has to find its axle: then it switches these on.</summary>
        public void LooseCog(string mark, params GameObject[] turns) => level.Cog(mark, null, turns).speed = -70;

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
            level.Stone(mark, looks: look).Add<CogPlacementScript>(p =>
                (p.cogController, p.markerShadow, p.secondaryGears) = (machine, axle, [.. turns]));
            return level.Sigil(look);
        }

        CogSigilScript Sigil(GameObject gear)
        {
            var hum = gear.Add<AudioSource>(a => (a.Clip, a.Loop, a.Volume) = (level.Sound("gear-turns"), true, 0.6f));
            return gear.Add<CogSigilScript>(s => s.hum = hum);
        }
    }

    /// <summary>It is not where it was at first.</summary>
    static string HasMoved(string door) => door + " has moved";
}
