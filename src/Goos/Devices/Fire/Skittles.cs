/*
 * Builds a way barred by nine skittles, which fall to a stone once sticky has burnt the roots that
 * hold it. Skittles first gives the riddle its rules, then places the skittles behind one shared
 * collider, the roots and the stone. DoNotMoveRock is handed all of these, and its HasBowled tells
 * the riddle that the skittles are down.
 */
namespace Pao.Goos;

public static class SkittlesBuilding
{
    const int Rows = 3;

    extension(LevelBuilder level)
    {
        /// <param name="skittles">A line beside the nine, across the way that they bar.</param>
        /// <param name="roots">A circle: here sticky can singe them.</param>
        /// <param name="groove">A line from where the stone hangs to where it comes to rest. The skittles stand on its middle.</param>
        public void Skittles(string skittles, string roots, string groove)
        {
            string down = skittles + " are down";
            level.Riddle.Open(skittles, now => now.IsDone(down));
            // Until the candle is done the state comes back unchanged, so sticky gains nothing at
            // the roots.
            level.Riddle.When(roots, GooKind.Sticky, (now, _) => now.IsDone(CampfireBuilding.Candle) ? now.Do(down) : now);

            GameObject bar = level.Scene.Add(skittles, level.Things);
            bar.Position = new Vector3(level.Plan.Spot(groove), 0);
            // The extra 0.3 leaves a margin: a gap of 3.3 gives a step of 1, so the rows stand at
            // 1, 0 and -1, inside the collider's height.
            float gap = level.Plan.Length(skittles), step = gap / (Rows + 0.3f);
            bar.Layer = GooLayers.Wall;
            var solid = bar.Add(new BoxCollider2D { Size = new Vector2(gap * 0.8f, gap) });
            // Counts row by row from the top left: i = 0 stands at column -1, row 1; i = 5 at 1,
            // 0; i = 8 at 1, -1.
            GameObject[] nine = [.. Enumerable.Range(0, Rows * Rows).Select(i => Stand(i % Rows - 1, 1 - i / Rows))];

            GameObject held = level.Scene.Add(roots, level.Things);
            held.Position = new Vector3(level.Plan.Spot(roots), 0);
            Vector2[] way = level.Plan.Line(groove);
            GameObject stone = level.Scene.Add(groove, level.Things);
            (stone.Position, stone.Layer) = (new Vector3(way[0], 0), GooLayers.Wall);
            stone.Add(new CircleCollider2D { Radius = 0.95f });
            GameObject look = level.Look("stone", stone), knot = level.Look("roots", stone);
            knot.LocalScale *= 0.75f;
            level.Light(stone, 5);
            level.Light(bar, 7);
            level.Light(held, 4);
            var rock = stone.Add(new DoNotMoveRock
            {
                rootsOnButton = level.Roots(held, 1.4f),
                look = look,
                knot = knot,
                end = way[^1],
                skittles = nine,
                solid = solid,
                rollSound = level.Sound("stone"),
                hitSound = level.Sound("fits"),
                yawn = level.Sound("hare"),
            });
            level.Riddle.Sign(down, () => rock.HasBowled);

            GameObject Stand(int column, int row)
            {
                GameObject skittle = level.Scene.Add("skittle", bar);
                skittle.LocalPosition = new Vector3(column * step * 0.8f, row * step, 0);
                level.Look("skittle", skittle);
                return skittle;
            }
        }
    }
}
