/*
 * Builds ivy that bars a line until fire burns it: Ivy gives the riddle its rule, then sets up
 * bar, light and feeler, and Growth puts the reacting script on the feeler.
 */
namespace Pao.Goos;

public static class IvyBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line that it bars until sticky comes with fire.</param>
        public void Ivy(string mark)
        {
            const float width = 2.2f;
            string burnt = mark + " burnt";
            level.Riddle.OpenFromSides(mark, burnt, GooKind.Sticky, (now, _) => now.IsDone(CampfireBuilding.Candle));

            GameObject ivy = level.Thing("ivy", mark, isUpright: true);
            Collider2D solid = level.Bar(ivy, 1.2f);
            level.Light(ivy.Children[0], 6);
            GameObject feeler = level.Feeler(ivy, width);
            level.AddPoint(feeler, new Vector2(level.Plan.Length(mark), width));
            // The script goes on the feeler, which also gets the point, because IgniterScript2
            // sends its fire messages to a point's parent.
            BlockingGrowthScript growth = level.Growth(feeler, ivy, solid);
            // Ties the riddle's burnt fact to the game: it holds once the script is no longer
            // active.
            level.Riddle.Sign(burnt, () => !growth.isActive);
        }

        /// <param name="feeler">Notices goos and fire.</param>
        internal BlockingGrowthScript Growth(GameObject feeler, GameObject ivy, Collider2D? solid) => feeler.Add(new BlockingGrowthScript
        {
            look = ivy.Children[0],
            solid = solid,
            leaves = level.Crumbs(ivy, "crumb"),
            disappearSound = level.Sound("crackle"),
            collisionSound = level.Sound("bush"),
        });
    }
}
