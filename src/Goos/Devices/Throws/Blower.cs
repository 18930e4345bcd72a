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
            wind.Add(new CircleCollider2D { Radius = level.Plan.Reach(mark), IsTrigger = true });
            wind.Add(new SelectiveRepulsionScript { justAffectGoos = true, affectSturdy = !exceptSturdy, forceMultiplier = strength });
            // On its own object: what it tells the blower would stop it, too.
            var timer = level.Scene.Add(mark + " clock").Add(new TimerScript
            {
                target = blower,
                delayActivationBySeconds = pause / 2,
                delayDeactivationBySeconds = blows,
                delayReactivationBySeconds = pause / 2,
            });
            return blower.Add(new BlowerScript
            {
                wind = wind,
                timer = timer,
                puff = level.Sound(sound),
                breath = level.Crumbs(blower, "breath"),
                calm = blower.FindAnywhere("calm")!,
                blowing = blower.FindAnywhere("blowing")!,
            });
        }
    }
}
