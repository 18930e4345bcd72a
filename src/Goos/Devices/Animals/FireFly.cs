namespace Pao.Goos;

public static class FireFlyBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A path of straight lines from where it begins to the bath.</param>
        public FireFlyScript FireFly(string mark)
        {
            GameObject fly = level.Scene.Add(mark, level.Things);
            GameObject look = level.Look("firefly", fly);
            level.Light(fly, 5);
            return fly.Add(new FireFlyScript
            {
                wayPoints = [.. level.Plan.Has(mark) ? level.Plan.Line(mark).Select(p => new Vector3(p, 0)) : []],
                look = look,
                hum = level.Sound("hum"),
            });
        }
    }
}
