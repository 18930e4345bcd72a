namespace Pao.Goos;

public static class BuoyCurtainBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line across a doorway that is wide enough for two.</param>
        public BuoyCurtainScript BuoyCurtain(string mark)
        {
            const float feel = 2, apart = 1.35f, besideWall = 2.1f;
            Vector2[] line = level.Plan.Line(mark);
            float length = level.Plan.Length(mark);
            string lean = level.Plan.AddSpot(mark + " lean", Vector2.Lerp(line[0], line[^1], besideWall / length), 1);
            level.Riddle.AddSpot(lean);
            level.Riddle.AddGate(mark, letsThrough: GooKind.Sturdy);
            level.Riddle.Open(mark, now => now.Has(lean, GooKind.Sturdy));

            GameObject curtain = level.Scene.Add(mark, level.Things), feeler = level.Scene.Add("feeler", curtain);
            curtain.Position = new Vector3(line[0], 0);
            curtain.LocalAngle = MathHelper.ToDegrees(MathF.Atan2(line[^1].Y - line[0].Y, line[^1].X - line[0].X));
            Collider2D solid = level.Bar(curtain, 0.6f);
            feeler.Layer = GooLayers.Touchable;
            feeler.Add<BoxCollider2D>(c => (c.Size, c.Offset, c.IsTrigger) = (new Vector2(length, feel), new Vector2(length / 2, 0), true));
            var script = feeler.Add<BuoyCurtainScript>(b =>
                (b.solid, b.bump, b.part) = (solid, level.Sound("buoy"), level.Sound("buoys-part")));

            GameObject rope = level.Scene.Add("rope", level.Things);
            rope.Add<LineRenderer>(l => (l.Width, l.Color) = (0.16f, new Color(247, 231, 201)));
            int count = (int)(length / apart);
            GameObject[] buoys = [.. Enumerable.Range(0, count).Select(i => Buoy(Vector2.Lerp(line[0], line[^1], (i + 0.5f) / count)))];
            rope.Add<LineRendererScript>(l => l.points = [End(line[0]), .. buoys, End(line[^1])]);
            return script;

            GameObject End(Vector2 place)
            {
                GameObject end = level.Scene.Add("end", level.Things);
                end.Position = new Vector3(place, 0);
                return end;
            }

            GameObject Buoy(Vector2 place)
            {
                GameObject buoy = level.Scene.Add("buoy", level.Things);
                (buoy.Layer, buoy.Position) = (GooLayers.Touchable, new Vector3(place, 0));
                buoy.Add<Rigidbody2D>(b =>
                {
                    b.Mass = 0.3f;
                    b.Drag = 1.2f;
                    b.Freeze = Freeze2D.Rotation;
                    b.IsSmooth = true;
                });
                buoy.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (0.75f, true));
                buoy.Add<SpringJoint2D>(s => (s.Frequency, s.Damping) = (1.1f, 0.1f));
                buoy.Add<SpringCenterScript>();
                GameObject look = level.Look("buoy", buoy);
                buoy.Add<BouncerScript>(b => b.look = look);
                return buoy;
            }
        }
    }
}
