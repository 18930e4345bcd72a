/*
 * Builds a mushroom that bars a line, twice over: as a rule in the riddle and as a thing in the
 * scene. In the riddle, sticky at either side can do the "is off" deed, which opens the mark. In
 * play, MushroomScript on the feeler decides, and Sign ties the deed to its detached flag.
 */
namespace Pao.Goos;

public static class MushroomBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line that it bars.</param>
        public MushroomScript Mushroom(string mark)
        {
            string gone = mark + " is off";
            level.Riddle.Open(mark, now => now.IsDone(gone));
            string[] sides = level.Plan.AddSides(mark);
            for (int i = 0; i < sides.Length; i++)
            {
                level.Riddle.When(sides[i], GooKind.Sticky, (now, _) => now.Do(gone));
                Vector2 middle = level.Plan.Spot(mark);
                // The stroke ends 6 from the middle, out past the side she pulls from: with the
                // middle at (0, 0) and a side at (2, 0), it goes to (6, 0).
                level.Riddle.Stroke(sides[i], middle + 6 * Vector2.Normalize(level.Plan.Spot(sides[i]) - middle));
            }
            GameObject mushroom = level.Thing("mushroom", mark, isUpright: true);
            Collider2D solid = level.Bar(mushroom, 1.4f);
            GameObject feeler = level.Feeler(mushroom, 3);
            var script = feeler.Add(new MushroomScript
            {
                look = mushroom.Children[0],
                solid = solid,
                disappearPsys = level.Crumbs(mushroom, "spore"),
                shakeSound = level.Sound("stick"),
                detachSound = level.Sound("unstick"),
            });
            mushroom.Children[0].OnTap(script, m => m.Shake());
            level.Riddle.Sign(gone, () => script.detached);
            return script;
        }
    }
}
