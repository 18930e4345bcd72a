namespace Pao.Goos;

public static class DitchBuilding
{
    /// <summary>Of the ditch, and of the way over the stone.</summary>
    const float Width = 2.2f, WayOver = 3.2f;

    extension(LevelBuilder level)
    {
        /// <param name="mark">A line all along it.</param>
        /// <param name="stone">The mark of the stone that can fill it, if any: its groove ends in the ditch.</param>
        public DitchScript Ditch(string mark, string? stone = null)
        {
            GameObject ditch = level.Thing("ditch", mark);
            float length = level.Plan.Length(mark);
            ditch.Layer = GooLayers.Touchable;
            ditch.Add(new BoxCollider2D
            {
                Size = new Vector2(length, Width + 0.6f),
                Offset = new Vector2(length / 2, 0),
                IsTrigger = true,
            });
            var script = ditch.Add(new DitchScript { fillEffect = level.Crumbs(ditch, "crumb"), fillSound = level.Sound("fill") });
            if (stone is null) Shut(mark, 0, length);
            else
            {
                Vector2 place = level.Plan.Line(stone)[^1];
                float at = Vector2.Distance(place, level.Plan.Line(mark)[0]);
                Shut(mark + " before", 0, at - WayOver / 2);
                Shut(mark + " after", at + WayOver / 2, length);
                script.solid = Shut(mark + " over", at - WayOver / 2, at + WayOver / 2);
                level.Riddle.Open(mark + " over", now => now.IsDone(StoneBuilding.StoneIsThere(stone)));
                script.fillSprites = level.Look("filling", level.Things);
                (script.fillSprites.Position, script.fillSprites.IsActive) = (new Vector3(place, 0), false);
                script.fillEffect.GameObject.Position = script.fillSprites.Position;
            }
            return script;

            Collider2D Shut(string part, float from, float to)
            {
                Vector2 start = level.Plan.Line(mark)[0], way = Vector2.Normalize(level.Plan.Line(mark)[^1] - start);
                level.Plan.AddLine(part, start + way * from, start + way * to);
                level.Riddle.AddGate(part);
                GameObject bar = level.Scene.Add(part, ditch);
                bar.LocalPosition = new Vector3(from, 0, 0);
                return level.Bar(bar, Width);
            }
        }
    }
}
