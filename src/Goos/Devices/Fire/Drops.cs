namespace Pao.Goos;

public static class DropsBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line that sticky can't pass with her candle burning.</param>
        public void Drops(string mark)
        {
            level.Riddle.AddGate(mark, letsThrough: GooKind.Bouncy);
            level.Riddle.Open(mark, now => !now.IsDone(CampfireBuilding.Candle));
            GameObject rain = level.Thing("drops", mark, isUpright: true);
            rain.Layer = GooLayers.Touchable;
            float length = level.Plan.Length(mark);
            rain.Add(new BoxCollider2D { Size = new Vector2(length, 1.4f), Offset = new Vector2(length / 2, 0), IsTrigger = true });
            level.Light(rain.Children[0], 5, new Color(150, 200, 230));
            rain.Add(new TurnOffFire { drops = level.Crumbs(rain, "drop") });
        }
    }
}
