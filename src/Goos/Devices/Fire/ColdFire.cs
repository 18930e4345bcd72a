namespace Pao.Goos;

public static class ColdFireBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A campfire that waits for sticky's candle. Then it burns for good, and warms the candle up again.</summary>
        /// <param name="mark">A circle.</param>
        /// <param name="after">Another cold fire on the way here: the candle burns too short to do without it.</param>
        public void ColdFire(string mark, string? after = null)
        {
            string burns = Burns(mark);
            level.Riddle.When(mark, GooKind.Sticky, (now, _) =>
                now.IsDone(burns) ? now.Do(CampfireBuilding.Candle)
                : now.IsDone(CampfireBuilding.Candle) && (after is null || now.IsDone(Burns(after))) ? now.Do(burns)
                : now);
            GameObject fire = level.Thing("coldfire", mark);
            level.Light(fire, 4.5f);
            var script = new FlameScript3 { isLitOnStart = false, canBeExtinguished = false };
            level.AddFlame(fire, level.Look("campfire", fire), script);
            level.Riddle.Sign(burns, () => script.isLit);
        }
    }

    /// <summary>What the riddle calls it when a cold fire has been lit.</summary>
    public static string Burns(string mark) => mark + " burns";
}
