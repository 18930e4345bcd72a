namespace Pao.Goos;

public static class JumpMatBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle as large as the mat.</param>
        /// <param name="runUp">From how far off it sees him come.</param>
        public JumpBoyncy JumpMat(string mark, float runUp = 4.5f)
        {
            GameObject mat = level.Thing("mat", mark), track = level.Scene.Add(mark + " run-up", mat);
            level.Area(mat);
            track.Layer = GooLayers.Touchable;
            track.Add(new CircleCollider2D { Radius = runUp, IsTrigger = true });
            var sensor = track.Add<RunBoyncy>();
            ParticleSystem puff = level.Crumbs(level.Scene.Add("poof", level.Things), "breath");
            var script = mat.Add(new JumpBoyncy
            {
                runBouncy = sensor,
                jumpPoof = puff,
                look = mat.Children[0],
                boing = level.Sound("spring"),
            });
            mat.Add<ShooBouncy>();
            return script;
        }
    }
}
