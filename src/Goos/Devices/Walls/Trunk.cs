namespace Pao.Goos;

public static class TrunkBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line that it bars.</param>
        /// <param name="from">A circle far enough away.</param>
        public void Trunk(string mark, string from)
        {
            string broken = mark + " broken";
            Vector2 start = level.Plan.Spot(from), middle = level.Plan.Spot(mark);
            level.Riddle.Open(mark, now => now.IsDone(broken));
            level.Riddle.When(from, GooKind.Sturdy, (now, _) => now.Do(broken));
            level.Riddle.Stroke(from, middle + Vector2.Normalize(middle - start) * 3, isBrisk: true);

            WallBreakerScript2 wall = level.WeakWall(mark, "trunk");
            level.Riddle.Sign(broken, () => wall.IsBroken);
            GameObject feeler = wall.GameObject;
            feeler.Layer = GooLayers.Touchable;
            feeler.Add(new BoxCollider2D { Size = new Vector2(level.Plan.Length(mark), 2.6f), IsTrigger = true });
            feeler.Add(new RunUpScript { wall = wall, bonk = level.Sound("bonk") });
        }
    }
}
