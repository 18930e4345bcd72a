namespace Pao.Goos;

public static class BarrelRowBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>
        /// Sturdy bumps the first. It pops the last, and that the wall, if the one between them was rolled along its groove.
        /// </summary>
        /// <param name="groove">A line from where the barrel lies to its place in the row.</param>
        public void BarrelRow(string first, string groove, string last, WallBreakerScript2 breaks)
        {
            const float bump = 1.9f, reach = 5.4f, radius = 0.93f;
            string wall = breaks.GameObject.Parent!.Name, broken = wall + " broken", isClosed = StoneBuilding.StoneIsThere(groove);
            string side = level.Plan.AddSpot(first + " side", level.Plan.Spot(first) - new Vector2(bump, 0));
            level.Riddle.AddSpot(level.Plan.AddSpot(first + " run-up", level.Plan.Spot(first) - new Vector2(2 * bump, 0)));
            level.Riddle.When(side, GooKind.Sturdy, (now, _) => now.IsDone(isClosed) ? now.Do(broken) : now);
            level.Riddle.Open(wall, now => now.IsDone(broken));
            level.Riddle.Sign(broken, () => breaks.IsBroken);

            foreach (GameObject barrel in (GameObject[])[level.Thing("barrel", first), level.RollingBarrel(groove),
                level.Thing("barrel", last)])
            {
                BarrelScript fizz = level.Fizz(barrel, radius, bump);
                (fizz.aim, fizz.blastRadius) = (breaks, reach);
            }
        }

        GameObject RollingBarrel(string groove)
        {
            GameObject look = level.Look("barrel", level.Things);
            look.Position = new Vector3(level.Plan.Line(groove)[0], 0);
            GameObject stone = level.Stone(groove, looks: look), barrel = level.Scene.Add("barrel", stone);
            look.SetParent(barrel);
            stone.Need<CircleCollider2D>().IsTrigger = true; // the barrel is solid, until it pops
            return barrel;
        }
    }
}
