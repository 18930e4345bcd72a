namespace Pao.Goos;

public static class RevolvingDoorBuilding
{
    /// <summary>How far from its middle a goo stands that is about to step in, or lets others go first.</summary>
    const float Before = 1.35f, Aside = 1.9f;

    extension(LevelBuilder level)
    {
        /// <summary>A round piece of the level's drawing with two doorways. Who steps in at one side gets out at the next.</summary>
        /// <param name="mark">A circle along the middle of its wall.</param>
        /// <param name="from">Where everybody comes from, in degrees from the right. The bath lies opposite.</param>
        /// <param name="landing">A spot beside its third and fourth side.</param>
        public RevolvingDoorScript RevolvingDoor(string mark, float from, string landing)
        {
            GameObject wall = level.RoundWall(mark, [from, from + 180]), step = level.Scene.Add(mark + " step", level.Things);
            (step.Position, step.Layer) = (wall.Position, GooLayers.Touchable);
            step.Add(new CircleCollider2D { Radius = 0.5f, IsTrigger = true });
            GameObject inner = level.Scene.Add(mark + " room", level.Things);
            (inner.Position, inner.Layer) = (wall.Position, GooLayers.Touchable);
            var room = inner.Add(new CircleCollider2D { Radius = level.Plan.Reach(mark) + 0.35f, IsTrigger = true });
            foreach (GooKind kind in GooKind.All)
                step.Add(new MessageScript { targetObject = wall, message = WayOf(kind), requiredNameOnTriggerEnter = kind.Name });

            string inside = mark + " inside", before = mark + " before", entrance = mark + " entrance", exit = mark + " exit",
                isTurned = mark + " is turned";
            Vector2 at = level.Plan.Spot(mark);
            float radius = level.Plan.Reach(mark);
            var door = wall.Add(new RevolvingDoorScript
            {
                room = room,
                // A little towards the bath, where somebody leans who wants to go there.
                doorsteps = [Outside(from - 100, Before), Outside(from + 100, Before)],
                turnSound = level.Sound("hatch"),
            });
            level.Plan.AddSpot(inside, at, radius - 1);
            level.Plan.AddSpot(before, Outside(from, Before), 0.8f);
            // For whoever has found it shut, to step back to.
            level.Riddle.AddSpot(level.Plan.AddSpot(mark + " aside", Outside(from, Aside), 0.8f));
            level.Plan.AddOutline(entrance, Side(from));
            level.Plan.AddOutline(exit, Side(from + 180));
            level.Riddle.AddGate(entrance);
            level.Riddle.Extras.Add(exit); // one of two sides that turn together
            level.Riddle.Open(exit, now => !now.IsDone(isTurned));
            level.Riddle.When(inside, null, (now, _) => Turn(now));
            level.Riddle.When(before, null, (now, goo) => now.IsDone(isTurned) ? now : Turn(now.Move(goo, inside)));
            // Whoever comes there from the bath has been caught by the door on the way.
            level.Riddle.When(landing, null, (now, goo) => now.IsDone(isTurned) ? now : Turn(now.Move(goo, inside)));
            level.Riddle.Stroke(before, at);
            level.Riddle.Sign(isTurned, () => door.curr % 180 != 0);
            return door;

            Vector2 Outside(float side, float far) => at + RevolverBuilding.Arc(radius * far, side, side + 1)[0];

            // The two heavy ones push the other way. Where one gets out is the same.
            static string WayOf(GooKind kind) => kind.Name is GooKind.Sturdy or GooKind.Sticky
                ? nameof(RevolvingDoorScript.RotateCounterClockwise)
                : nameof(RevolvingDoorScript.RotateClockwise);

            Situation Turn(Situation now) =>
                now.IsPressed(inside, 2) ? now : now.IsDone(isTurned) ? now.Undo(isTurned) : now.Do(isTurned);

            Vector2[] Side(float towards) => [.. RevolverBuilding.Arc(radius, towards - 45, towards + 45).Select(p => p + at)];
        }
    }
}
