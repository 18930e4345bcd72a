namespace Pao.Goos;

public static class AnemoneBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>An anemone on its stone, in the way.</summary>
        /// <param name="mark">A line from its home along the walk that a child takes it for.</param>
        /// <param name="doorway">A line that it bars at home; null is one that the riddle needn't know.</param>
        public ShroomScript Anemone(string mark, string? doorway = null)
        {
            Vector2[] walk = level.Plan.Line(mark);
            GameObject stone = level.Scene.Add(mark, level.Things);
            (stone.Tag, stone.Layer, stone.Position) = ("Boulder", GooLayers.Boulder, new Vector3(walk[0], 0));
            GameObject look = level.Look("anemone", stone), feeler = level.Scene.Add("feeler", stone);
            stone.Add<Rigidbody2D>(b =>
            {
                b.Kind = BodyKind.Kinematic;
                b.Mass = 2;
                b.Drag = 5;
                b.Freeze = Freeze2D.Rotation;
                b.IsSmooth = true;
            });
            stone.Add<CircleCollider2D>(c => (c.Radius, c.Material) = (1.1f, new PhysicsMaterial2D(0)));
            feeler.Layer = GooLayers.Touchable;
            feeler.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (2, true));
            stone.Add<SpringJoint2D>(s => (s.Frequency, s.Damping) = (4, 0.8f));
            var anemone = stone.Add<ShroomScript>(s =>
            {
                (s.breakDistance, s.setParentKinematic) = (4.5f, false);
                (s.asleep, s.awake) = (look.FindAnywhere("anemone-shut")!, look.FindAnywhere("anemone-open")!);
                s.stickSound = level.Sound("stick");
                s.unstickSound = level.Sound("unstick");
                s.nudgeSound = level.Sound("squelch");
                s.settleSound = level.Sound("anemone");
            });
            if (doorway is null) return anemone;

            string pull = mark + " pull", isAway = mark + " is away";
            Vector2 way = Vector2.Normalize(walk[^1] - walk[0]);
            level.Plan.AddSpot(pull, walk[0] + way * 2.3f, 0.8f);
            level.Riddle.When(pull, GooKind.Sticky, (now, _) => now.Do(isAway));
            level.Riddle.Stroke(pull, walk[^1]);
            level.Riddle.Sign(isAway, () => anemone.HasSettled);
            level.Riddle.Open(doorway, now => now.IsDone(isAway));
            return anemone;
        }
    }
}
