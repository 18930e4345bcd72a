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
            feeler.Add(new BoxCollider2D { Size = new Vector2(length, feel), Offset = new Vector2(length / 2, 0), IsTrigger = true });
            var script = feeler.Add(new BuoyCurtainScript { solid = solid, bump = level.Sound("buoy"), part = level.Sound("buoys-part") });

            GameObject rope = level.Scene.Add("rope", level.Things);
            rope.Add(new LineRenderer { Width = 0.16f, Color = new Color(247, 231, 201) });
            int count = (int)(length / apart);
            GameObject[] buoys = [.. Enumerable.Range(0, count).Select(i => Buoy(Vector2.Lerp(line[0], line[^1], (i + 0.5f) / count)))];
            rope.Add(new LineRendererScript { points = [End(line[0]), .. buoys, End(line[^1])] });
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
                buoy.Add(new Rigidbody2D
                {
                    Mass = 0.3f,
                    Drag = 1.2f,
                    Freeze = Freeze2D.Rotation,
                    IsSmooth = true,
                });
                buoy.Add(new CircleCollider2D { Radius = 0.75f, IsTrigger = true });
                buoy.Add(new SpringJoint2D { Frequency = 1.1f, Damping = 0.1f });
                buoy.Add<SpringCenterScript>();
                GameObject look = level.Look("buoy", buoy);
                buoy.Add(new BouncerScript { look = look });
                return buoy;
            }
        }
    }
}
