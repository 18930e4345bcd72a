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
            var bristles = broom.Add<BoxCollider2D>(c => (c.Size, c.IsTrigger) = (new Vector2(1.2f, 2.6f), true));
            level.Scene.Add(mark + " clock", broom).Add<TimerScript>(t =>
            {
                t.target = broom;
                (t.delayActivationBySeconds, t.delayDeactivationBySeconds, t.delayReactivationBySeconds) = (pause, 1, pause);
            });
            return broom.Add<SweeperScript>(s =>
            {
                s.start = lane[0];
                s.end = lane[^1];
                s.bristles = bristles;
                s.swish = level.Sound("broom");
            });
        }
    }
}
