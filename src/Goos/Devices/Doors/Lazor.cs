namespace Pao.Goos;

public static class LazorBuilding
{
    static readonly Color glow = new(246, 184, 75, 150), core = new(245, 142, 108, 200);

    extension(LazorScript lazor)
    {
        /// <summary>Each press of this button puts it to bed or wakes it. Until then nobody gets along the line that it bars.</summary>
        public TriggerScript2 TurnedBy(LevelBuilder level, string button, string bars)
        {
            string asleep = lazor.GameObject.Name + " asleep";
            TriggerScript2 trigger = level.PlainButton(button, lazor.GameObject);
            level.Riddle.When(button, null, (now, _) => now.IsDone(asleep) ? now.Undo(asleep) : now.Do(asleep));
            level.SpotBeside(button);
            level.Riddle.Sign(asleep, () => !lazor.isActive);
            level.Riddle.Open(bars, now => now.IsDone(asleep));
            return trigger;
        }
    }

    extension(LevelBuilder level)
    {
        /// <param name="mark">Its mirrors wander along the corners of the lines "mark-1" and "mark-2", which have as many.</param>
        public LazorScript Lazor(string mark, float speed = 2, bool isCircular = false)
        {
            GameObject all = level.Scene.Add(mark, level.Things), beam = level.Scene.Add("beam", all);
            beam.Layer = GooLayers.Touchable;
            var box = beam.Add(new BoxCollider2D { IsTrigger = true });
            beam.Add<DazzlingLight>();
            return all.Add(new LazorScript
            {
                externalWaypoints = level.Waypoints(mark),
                speed = speed,
                circularPath = isCircular,
                source1 = Mirror("mirror 1"),
                source2 = Mirror("mirror 2"),
                beam = beam,
                box = box,
                lines = [Ray("glow", glow, 1.2f), Ray("core", core, 0.45f)],
                onSound = level.Sound("beam-on"),
                offSound = level.Sound("beam-off"),
            });

            GameObject Mirror(string name)
            {
                GameObject mirror = level.Scene.Add(name, all);
                level.Look("mirror", mirror);
                return mirror;
            }

            LineRenderer Ray(string name, Color color, float width) => level.Scene.Add(name, beam).Add(new LineRenderer
            {
                Color = color,
                Width = width,
                Points = { Vector3.Zero, Vector3.Zero },
            });
        }

        GameObject Waypoints(string mark)
        {
            GameObject all = level.Scene.Add(mark + " waypoints", level.Things);
            Vector2[] first = level.Plan.Line(mark + "-1"), second = level.Plan.Line(mark + "-2");
            for (int i = 0; i < first.Length; i++)
            {
                GameObject place = level.Scene.Add($"Waypoint{i + 1}", all);
                level.Scene.Add("WP1", place).Position = new Vector3(first[i], 0);
                level.Scene.Add("WP2", place).Position = new Vector3(second[i], 0);
            }
            return all;
        }
    }
}
