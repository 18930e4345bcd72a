namespace Pao.Goos;

public static class FunnelBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>It lies over the goos.</summary>
        /// <param name="mark">A line through a gap of 70 in the level's walls; the level draws it.</param>
        public FunnelScript Funnel(string mark)
        {
            GameObject funnel = level.Thing("funnel", mark);
            Vector2[] line = level.Plan.Line(mark);
            GameObject middle = level.Scene.Add(mark + " middle", level.Things);
            (middle.Position, middle.Layer) = (new Vector3((line[0] + line[^1]) / 2, 0), GooLayers.Touchable);
            middle.LocalAngle = MathHelper.ToDegrees(MathF.Atan2(line[^1].Y - line[0].Y, line[^1].X - line[0].X));
            middle.Add(new BoxCollider2D { Size = new Vector2(level.Plan.Length(mark), 1.2f), IsTrigger = true });
            level.WhenGoosAreThere(_ => funnel.SetParent(level.Scene.Add("over the goos")));
            GameObject flap = level.Scene.Add("flap", middle);
            flap.Layer = GooLayers.Wall;
            return middle.Add(new FunnelScript
            {
                secondCollider = flap.Add(new BoxCollider2D { Size = new Vector2(0.2f, 1.2f) }),
                look = funnel.Children[0],
                pSys = level.Crumbs(middle, "breath"),
                plop = level.Sound("plop"),
                clink = level.Sound("clink"),
            });
        }
    }
}
