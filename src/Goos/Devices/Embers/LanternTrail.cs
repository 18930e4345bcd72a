namespace Pao.Goos;

public static class LanternTrailBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A row of lanterns. Light the first one, and the fire runs to the last. Returns the first.</summary>
        /// <param name="mark">A line with a lantern on each corner.</param>
        /// <param name="tells">Hears once that the last one burns.</param>
        /// <param name="isForSticky">She lights the first one with her flame; otherwise only signals do.</param>
        public FlameScript2 LanternTrail(string mark, GameObject tells, bool isForSticky = false)
        {
            Vector2[] places = level.Plan.Line(mark);
            FlameScript2 first = null!;
            for (int i = places.Length; i >= 1; i--)
            {
                GameObject after = tells, fuse = level.Scene.Add($"{mark} fuse {i}");
                fuse.Add(new FuseScript { next = after });
                first = level.PlainLantern(level.Plan.AddSpot(LanternOf(mark, i), places[i - 1]), fuse);
                first.GameObject.Find(IgniterScript2.Point)!.IsActive = isForSticky && i == 1;
                tells = first.GameObject;
            }
            return first;
        }
    }

    /// <summary>The spot of one of its lanterns, from 1.</summary>
    public static string LanternOf(string trail, int number) => $"{trail} {number}";
}
