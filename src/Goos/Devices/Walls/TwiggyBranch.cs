namespace Pao.Goos;

public static class TwiggyBranchBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A branch that sturdy snaps. Its twigs stick out on both sides until then.</summary>
        /// <param name="mark">A line that it bars.</param>
        public void TwiggyBranch(string mark)
        {
            const float reach = 1;
            DestroyBranch branch = level.Rock<DestroyBranch>(mark, "branch");
            GameObject twigs = branch.walls = level.Scene.Add("twigs", branch.GameObject.Parent);
            float length = level.Plan.Length(mark);
            foreach ((float at, float angle) in new[] { (0.16f, 80f), (0.2f, -100), (0.86f, 100), (0.9f, -75) })
            {
                GameObject twig = level.Scene.Add("twig", twigs);
                (twig.Layer, twig.LocalPosition, twig.LocalAngle) = (GooLayers.Wall, new Vector3(at * length, 0, 0), angle);
                twig.Add(new BoxCollider2D { Size = new Vector2(reach, 0.3f), Offset = new Vector2(reach / 2, 0) });
                level.Look("twig", twig);
            }
        }
    }
}
