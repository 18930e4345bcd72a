namespace Pao.Goos;

public static class StampingPlateBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle, drawn by the level.</param>
        /// <param name="groove">The mark of the stone that it shakes loose.</param>
        public void StampingPlate(string mark, string groove, GameObject stone)
        {
            level.Riddle.When(mark, GooKind.Sturdy, (now, _) => now.Do(StoneBuilding.StoneIsThere(groove)));
            GameObject plate = level.Thing("plate", mark);
            level.Area(plate);
            Vector2[] line = level.Plan.Line(groove);
            plate.Add(new KinematicToggleScript
            {
                target = stone.Need<Rigidbody2D>(),
                downhill = Vector2.Normalize(line[^1] - line[0]),
                look = plate.Children[0],
                stamp = level.Sound("stamp"),
            });
        }
    }
}
