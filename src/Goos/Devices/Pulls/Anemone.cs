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
            stone.Add(new Rigidbody2D
            {
                Kind = BodyKind.Kinematic,
                Mass = 2,
                Drag = 5,
                Freeze = Freeze2D.Rotation,
                IsSmooth = true,
            });
            stone.Add(new CircleCollider2D { Radius = 1.1f, Material = new PhysicsMaterial2D(0) });
            feeler.Layer = GooLayers.Touchable;
            feeler.Add(new CircleCollider2D { Radius = 2, IsTrigger = true });
            stone.Add(new SpringJoint2D { Frequency = 4, Damping = 0.8f });
            var anemone = stone.Add(new ShroomScript
            {
                breakDistance = 4.5f,
                setParentKinematic = false,
                asleep = look.FindAnywhere("anemone-shut")!,
                awake = look.FindAnywhere("anemone-open")!,
                stickSound = level.Sound("stick"),
                unstickSound = level.Sound("unstick"),
                nudgeSound = level.Sound("squelch"),
                settleSound = level.Sound("anemone"),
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
