namespace Pao.Goos;

public static class RootDoorBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A revolving door that turns once sticky singes its roots while somebody lies on its button.</summary>
        /// <param name="mark">A circle in the middle of an upright doorway, nearly as large.</param>
        /// <param name="heldBy">Whom a thinking child puts on the button; null is anybody.</param>
        public FreeTurningRevolverRoots RootDoor(string mark, string button, string? heldBy = null)
        {
            string doorway = mark + " doorway", free = mark + " is free";
            Vector2 middle = level.Plan.Spot(mark), up = new(0, level.Plan.Reach(mark));
            level.Plan.AddLine(doorway, middle - up, middle + up);
            level.Riddle.OpenFromSides(doorway, free, GooKind.Sticky, (now, _) =>
                now.IsDone(CampfireBuilding.Candle) && now.Has(button, heldBy));

            var door = level.PaddleWheel<FreeTurningRevolverRoots>(mark, 90, 270);
            level.Rooted(door);
            level.RootDoorButton(button, door, door.GameObject);
            level.Riddle.Sign(free, () => door.IsFree);
            return door;
        }

        internal void Rooted(FreeTurningRevolverRoots door)
        {
            GameObject roots = level.Scene.Add("roots", door.GameObject);
            level.AddPoint(roots, new Vector2(3, 3));
            level.Light(door.GameObject, 6);
            (door.strength, door.rattleSound) = (12, level.Sound("rattle"));
            door.paddles = [.. door.GameObject.Children.Where(part => part.Name == "paddle").Select(paddle => paddle.Children[0])];
            door.roots = roots.Add(new FlameRootsRevolvingDoor
            {
                revolvingDoor = door,
                look = level.Look("roots", roots),
                crackle = level.Sound("crackle"),
            });
        }

        /// <param name="target">What it switches once there are no roots.</param>
        internal void RootDoorButton(string mark, FreeTurningRevolverRoots door, GameObject target)
        {
            door.roots.buttons.Add(level.PlainButton(mark, target, new RootDoorButton { rootsOnButton = door.roots, revolveri = door }));
        }
    }
}
