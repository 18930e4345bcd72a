namespace Pao.Goos;

public static class SharedLeverBuilding
{
    /// <summary>From an oar's middle to its grips, and from a grip to the goo that shoves it.</summary>
    const float Grip = 150 / LevelPlan.Unit, Behind = 2.1f;

    extension(LevelBuilder level)
    {
        /// <summary>
        /// An oar through a wall, with a grip on both sides. Shoved away from one side it opens that side's door, and shuts the other's.
        /// </summary>
        /// <param name="mark">Its slot, downwards across the wall. It begins in the middle.</param>
        public void SharedLever(string mark, GameObject upperDoor, GameObject lowerDoor)
        {
            Vector2[] slot = level.Plan.Line(mark);
            Vector2 middle = level.Plan.Spot(mark);
            float half = level.Plan.Length(mark) / 2;
            GameObject oar = level.Scene.Add(mark, level.Things);
            (oar.Layer, oar.Position) = (GooLayers.Boulder, new Vector3(middle, 0));
            level.Look("oar", oar);
            oar.Add(new Rigidbody2D
            {
                Mass = 2,
                Drag = 8,
                Freeze = Freeze2D.Rotation,
                IsSmooth = true,
            });
            foreach (float side in new[] { Grip, -Grip })
                oar.Add(new CircleCollider2D { Radius = 0.9f, Offset = new Vector2(0, side), Material = new PhysicsMaterial2D(0) });
            oar.Add(new SliderJoint2D { Angle = 90, Limits = (-half, half) });
            Switch(slot[0], slot[^1], upperDoor);
            Switch(slot[^1], slot[0], lowerDoor);

            void Switch(Vector2 from, Vector2 to, GameObject door)
            {
                var script = oar.Add(new PullSwitchScript
                {
                    targets = [door],
                    start = from,
                    end = to,
                    sound = level.Sound("lever"),
                });
                string isOpen = IsOpen(door), push = door.Name + " push";
                Vector2 way = Vector2.Normalize(to - from);
                level.Plan.AddSpot(push, from - way * (Grip + Behind), 0.8f);
                level.Riddle.AddSpot(level.Plan.AddSpot(door.Name + " aside", level.Plan.Spot(push) + new Vector2(2.6f, 0)));
                level.Riddle.Open(door.Name, now => now.IsDone(isOpen));
                level.Riddle.When(push, null, (now, _) => now.Undo(IsOpen(door == upperDoor ? lowerDoor : upperDoor)).Do(isOpen));
                level.Riddle.Stroke(push, to - way * (Grip + 1.2f));
                level.Riddle.Sign(isOpen, () => script.isActivated);
            }

            static string IsOpen(GameObject door) => door.Name + " is open";
        }
    }
}
