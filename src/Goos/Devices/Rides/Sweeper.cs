namespace Pao.Goos;

public static class SweeperBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">Its lane: a line to the right, from where it rests to where it turns.</param>
        /// <param name="pause">Seconds between two rounds.</param>
        public SweeperScript Sweeper(string mark, float pause = 2.5f)
        {
            Vector2[] lane = level.Plan.Line(mark);
            GameObject broom = level.Scene.Add(mark, level.Things);
            (broom.Position, broom.Layer) = (new Vector3(lane[0], 0), GooLayers.Touchable);
            level.Look("broom", broom);
            var bristles = broom.Add(new BoxCollider2D { Size = new Vector2(1.2f, 2.6f), IsTrigger = true });
            level.Scene.Add(mark + " clock", broom).Add(new TimerScript
            {
                target = broom,
                delayActivationBySeconds = pause,
                delayDeactivationBySeconds = 1,
                delayReactivationBySeconds = pause,
            });
            return broom.Add(new SweeperScript
            {
                start = lane[0],
                end = lane[^1],
                bristles = bristles,
                swish = level.Sound("broom"),
            });
        }
    }
}
