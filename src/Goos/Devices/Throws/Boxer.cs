namespace Pao.Goos;

public static class BoxerBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line from the boxer to where its glove turns.</param>
        public PunchScript Boxer(string mark)
        {
            const float rest = 2.5f;
            Vector2[] line = level.Plan.Line(mark);
            Vector2 way = line[^1] - line[0];
            GameObject boxer = level.Scene.Add(mark, level.Things);
            boxer.Position = new Vector3(line[0], 0);
            boxer.LocalAngle = MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X)) - 90;
            GameObject spring = level.Scene.Add("spring", boxer), hand = level.Scene.Add("hand", boxer);
            level.Look("boxer-spring", spring);
            level.Look("boxer-glove", hand);
            (hand.LocalPosition, hand.Layer) = (new Vector3(0, rest, 0), GooLayers.Touchable);
            GameObject look = level.Look("boxer", boxer);
            look.LocalAngle = -boxer.LocalAngle; // upright, whichever way it punches
            return boxer.Add(new PunchScript
            {
                Hand = hand,
                spring = spring,
                reach = level.Plan.Length(mark),
                boing = level.Sound("boing"),
                calm = look.FindAnywhere("boxer-calm")!,
                punching = look.FindAnywhere("boxer-punching")!,
                glove = hand.Add(new BoxCollider2D { Size = new Vector2(2.6f, 2.2f), IsTrigger = true }),
            });
        }
    }
}
