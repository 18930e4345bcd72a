namespace Pao.Goos;

public static class StoneBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">The groove: a line from where it lies to where it belongs.</param>
        /// <param name="blockedBy">A gate that lies across the groove.</param>
        /// <param name="looks">What rolls there, if it isn't the world's stone: a piece of the level's drawing.</param>
        /// <param name="radius">Larger than a stone usually is.</param>
        public GameObject Stone(string mark, string? blockedBy = null, GameObject? looks = null, float radius = 0.95f)
        {
            Vector2[] groove = level.Plan.Line(mark);
            Vector2 way = Vector2.Normalize(groove[^1] - groove[0]);
            string behind = level.Plan.AddSpot(mark + " push", groove[0] - way * (radius + 1.35f), 0.8f);
            level.Riddle.When(behind, null, (now, _) => blockedBy is null || now.IsOpen(blockedBy) ? now.Do(StoneIsThere(mark)) : now);
            level.Riddle.Stroke(behind, groove[^1] - way * (radius + 0.25f));
            return level.StoneInGroove(mark, looks, radius);
        }

        /// <summary>How it gets to the end is said to the riddle by whoever asks for it.</summary>
        internal GameObject StoneInGroove(string mark, GameObject? looks = null, float radius = 0.95f)
        {
            level.Thing("groove", mark).SiblingIndex = 0; // under everything else
            GameObject stone = level.Slider(mark, "stone", drag: 5, radius);
            stone.Tag = "Boulder";
            GameObject look = looks ?? level.Look("stone", stone);
            look.SetParent(stone);
            var script = stone.Add(new StoneScript
            {
                look = look,
                end = level.Plan.Line(mark)[^1],
                endSound = level.Sound("stone"),
                radius = radius,
            });
            ParticleSystem stirred = level.Litter(stone);
            (stirred.Rate, stirred.Speed, stirred.Size) = (4, (1, 3), (0.2f, 0.45f));
            var rumble = stone.Add(new AudioLoopFadeScript { loopClip = level.Sound("stone-rolls"), pSys = [stirred] });
            script.OnArrival.Add(rumble, r => r.Disable());
            level.Riddle.Sign(StoneIsThere(mark), () => script.HasArrived || !stone.IsActive); // a ditch swallows it
            return stone;
        }

        /// <summary>Something round that goos push along a line, and that can't leave it.</summary>
        internal GameObject Slider(string mark, string name, float drag, float radius)
        {
            Vector2[] line = level.Plan.Line(mark);
            Vector2 way = line[^1] - line[0];
            GameObject slider = level.Scene.Add($"{mark} {name}", level.Things);
            (slider.Layer, slider.Position) = (GooLayers.Boulder, new Vector3(line[0], 0));
            slider.Add(new Rigidbody2D
            {
                Mass = 2,
                Drag = drag,
                Freeze = Freeze2D.Rotation,
                IsSmooth = true,
            });
            slider.Add(new CircleCollider2D { Radius = radius, Material = new PhysicsMaterial2D(0) });
            slider.Add(new SliderJoint2D
            {
                Angle = MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X)),
                Limits = (-level.Plan.Length(mark), 0),
            });
            return slider;
        }
    }

    /// <summary>What the riddle calls it when a stone has come to its groove's end.</summary>
    public static string StoneIsThere(string mark) => mark + " is there";
}
