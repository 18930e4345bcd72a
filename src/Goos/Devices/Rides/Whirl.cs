namespace Pao.Goos;

public static class WhirlBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle as wide as it pulls.</param>
        /// <param name="behind">A line that nobody can pass while it turns.</param>
        public GravitywellScript Whirl(string mark, string behind)
        {
            string stopped = mark + " stopped", middle = level.Plan.AddSpot(mark + " plug", level.Plan.Spot(mark), 1.4f);
            level.Riddle.When(middle, null, (now, _) => now.Do(stopped));
            level.Riddle.Open(behind, now => now.IsDone(stopped));
            GameObject whirl = level.Thing("whirl", mark);
            level.Area(whirl);
            var script = whirl.Add(new GravitywellScript
            {
                forceMultiplier = 420,
                look = whirl.Children[0],
                plug = level.Look("plug", whirl),
                gurgle = level.Sound("gurgle"),
            });
            level.Riddle.Sign(stopped, () => script.HasStopped);
            return script;
        }
    }
}
