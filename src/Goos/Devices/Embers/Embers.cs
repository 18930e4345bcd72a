/*
 * Lays a ring of embers on each distinct corner of a marked line and enters the line in the riddle
 * as a gate for bouncy. FireRing builds one ring: a trigger, its look and a circle of small
 * flames, which FireRingScript hides in Awake and shows briefly when a goo sets it off.
 */
namespace Pao.Goos;

public static class EmbersBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Embers that only bouncy gets across.</summary>
        /// <param name="mark">A line with a heap of them on each corner, at most 160 apart.</param>
        public void Embers(string mark)
        {
            level.Riddle.AddGate(mark, letsThrough: GooKind.Bouncy);
            level.Riddle.Extras.Add(mark);
            foreach ((int i, Vector2 place) in level.Plan.Line(mark).Distinct().Index()) level.FireRing($"{mark} {i}", place);
        }

        public FireRingScript FireRing(string name, Vector2 place)
        {
            const int count = 8;
            const float radius = 1.1f;
            GameObject ring = level.Scene.Add(name, level.Things), flames = level.Scene.Add("flames", ring);
            (ring.Position, ring.Layer) = (new Vector3(place, 0), GooLayers.Touchable);
            ring.Add(new CircleCollider2D { Radius = radius, IsTrigger = true });
            GameObject look = level.Look("embers", ring);
            look.LocalAngle = Chance.Float(-25, 25);
            level.Light(ring, 5);
            for (int i = 0; i < count; i++)
            {
                (float sin, float cos) = MathF.SinCos(MathF.Tau * i / count);
                // Eight flickers stand 45 degrees apart on the rim of the trigger: i = 2 gives cos
                // 0 and sin 1, so (0, 1.1).
                level.Look("flicker", flames).LocalPosition = new Vector3(cos, sin, 0) * radius;
            }
            level.Light(flames, 8);
            return ring.Add(new FireRingScript { flames = flames, look = look, puff = level.Sound("puff") });
        }
    }
}
