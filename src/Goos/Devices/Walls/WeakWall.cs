namespace Pao.Goos;

public static class WeakWallBuilding
{
    const int FramesToCrumble = 40;

    extension(LevelBuilder level)
    {
        /// <param name="mark">A line that it bars.</param>
        /// <param name="kind">Looks like this thing of the world; it has the parts "-whole" and "-rubble".</param>
        public WallBreakerScript2 WeakWall(string mark, string kind = "castle")
        {
            GameObject wall = level.Thing(kind, mark, isUpright: true), middle = level.Scene.Add("middle", wall);
            (middle.Tag, middle.LocalPosition) = ("Explosive", new Vector3(level.Plan.Length(mark) / 2, 0, 0));
            wall.FindAnywhere(kind + "-whole")!.Add<RandomAlphaFadeEffect>(f => f.iterations = FramesToCrumble);
            return middle.Add<WallBreakerScript2>(w =>
            {
                w.breakableWallStage1 = wall.FindAnywhere(kind + "-whole")!;
                w.breakableWallStage3 = wall.FindAnywhere(kind + "-rubble")!;
                (w.target, w.crumbs, w.explosionSound) = (level.Bar(wall), level.Crumbs(wall, "crumb"), level.Sound("crumble"));
            });
        }
    }
}
