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
            wall.FindAnywhere(kind + "-whole")!.Add(new RandomAlphaFadeEffect { iterations = FramesToCrumble });
            return middle.Add(new WallBreakerScript2
            {
                breakableWallStage1 = wall.FindAnywhere(kind + "-whole")!,
                breakableWallStage3 = wall.FindAnywhere(kind + "-rubble")!,
                target = level.Bar(wall),
                crumbs = level.Crumbs(wall, "crumb"),
                explosionSound = level.Sound("crumble"),
            });
        }
    }
}
