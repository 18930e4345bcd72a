namespace Pao.Goos;

public static class WatcherBuilding
{
    /// <summary>How far pupils roll, in units of the drawing.</summary>
    const float Roll = 0.13f;

    extension(LevelBuilder level)
    {
        /// <summary>
        /// Somebody of the world's "watcher" whose eyes follow a goo wherever it goes, or else never leave a mark of the plan.
        /// </summary>
        public void Watcher(string mark, string target)
        {
            GameObject watcher = level.Thing("watcher", mark), look = watcher.Children[0];
            level.Area(watcher);
            var shaken = watcher.Add(new BushShakeScript { rustle = level.Sound("cat") });
            look.OnTap(shaken, s => s.GameObject.SendMessage("Touch"));
            EyeScript[] eyes = [.. ((string[])["watcher-left", "watcher-right"]).Select(pupil =>
                watcher.Add(new EyeScript { pupil = watcher.FindAnywhere(pupil)!, pupilMoveRange = Roll }))];
            level.WhenGoosAreThere(goos =>
            {
                GameObject? seen = Array.Find(goos, goo => goo.Name == target);
                if (seen is null)
                {
                    seen = level.Scene.Add("seen by " + mark);
                    seen.Position = new Vector3(level.Plan.Spot(target), 0);
                }
                foreach (EyeScript eye in eyes) eye.target = seen;
            });
        }
    }
}
