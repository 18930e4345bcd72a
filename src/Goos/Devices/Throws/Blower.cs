namespace Pao.Goos;

public static class BlowerBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle as large as its wind reaches. Its picture has the parts "calm" and "blowing".</param>
        /// <param name="sound">Of each puff.</param>
        /// <param name="exceptSturdy">She stands fast.</param>
        /// <param name="pause">Seconds in which one can pass.</param>
        public BlowerScript Blower(
            string mark, string sound, bool exceptSturdy = false, float strength = 75, float blows = 2.2f, float pause = 2.5f)
        {
            GameObject blower = level.Thing("blower", mark);
            GameObject wind = level.Scene.Add("wind", blower);
            wind.Layer = GooLayers.Touchable;
            wind.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (level.Plan.Reach(mark), true));
            wind.Add<SelectiveRepulsionScript>(r =>
                (r.justAffectGoos, r.affectSturdy, r.forceMultiplier) = (true, !exceptSturdy, strength));
            // On its own object: what it tells the blower would stop it, too.
            var timer = level.Scene.Add(mark + " clock").Add<TimerScript>(t =>
            {
                t.target = blower;
                (t.delayActivationBySeconds, t.delayDeactivationBySeconds, t.delayReactivationBySeconds) = (pause / 2, blows, pause / 2);
            });
            return blower.Add<BlowerScript>(b =>
            {
                b.wind = wind;
                b.timer = timer;
                b.puff = level.Sound(sound);
                b.breath = level.Crumbs(blower, "breath");
                (b.calm, b.blowing) = (blower.FindAnywhere("calm")!, blower.FindAnywhere("blowing")!);
            });
        }
    }
}
