namespace Pao.Goos;

public static class RootsBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="on">What they hold.</param>
        /// <param name="radius">How far fire may be off.</param>
        internal FlameRoots Roots(GameObject on, float radius)
        {
            GameObject roots = level.Scene.Add("roots", on);
            GameObject look = level.Look("roots", roots);
            level.AddPoint(roots, new Vector2(2 * radius, 2 * radius));
            return roots.Add(new FlameRoots { look = look, crackle = level.Sound("crackle") });
        }
    }
}
