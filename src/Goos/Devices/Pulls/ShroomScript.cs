namespace Pao.Goos;

/// <summary>Clings to the sticky goo, stone and all. Taken far enough from home it likes it there, and stays.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class ShroomScript : StickyTetherScript
{
    /// <summary>From its home.</summary>
    public float settleDistance = 6;

    public GameObject asleep = null!, awake = null!;
    public Clip? settleSound;

    Vector3 originalposition;

    public bool HasSettled { get; private set; }

    protected override void Start() => originalposition = Position;

    protected override void Update()
    {
        base.Update();
        if (!IsHeld || Vector3.Distance(Position, originalposition) < settleDistance) return;
        HasSettled = true;
        DisableTether();
        Need<Collider2D>().IsTrigger = true; // it ducks, and is in nobody's way
        Sound.Play(settleSound);
    }

    protected override void Stick(Collider2D goo)
    {
        base.Stick(goo);
        Follow(IsHeld);
    }

    protected override void Unstick()
    {
        base.Unstick();
        Follow(false);
    }

    /// <summary>Loose, nobody can shove it.</summary>
    void Follow(bool follows)
    {
        var body = Need<Rigidbody2D>();
        body.Kind = follows ? BodyKind.Dynamic : BodyKind.Kinematic;
        if (!follows) body.Velocity = Vector2.Zero;
        (asleep.IsActive, awake.IsActive) = (!follows, follows);
        GameObject.PunchScale(0.15f, 0.6f);
    }
}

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
                (b.Kind, b.Mass, b.Drag, b.Freeze, b.IsSmooth) = (BodyKind.Kinematic, 2, 5, Freeze2D.Rotation, true));
            stone.Add<CircleCollider2D>(c => (c.Radius, c.Material) = (1.1f, new PhysicsMaterial2D(0)));
            feeler.Layer = GooLayers.Touchable;
            feeler.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (2, true));
            stone.Add<SpringJoint2D>(s => (s.Frequency, s.Damping) = (4, 0.8f));
            var anemone = stone.Add<ShroomScript>(s =>
            {
                (s.breakDistance, s.setParentKinematic) = (4.5f, false);
                (s.asleep, s.awake) = (look.FindAnywhere("anemone-shut")!, look.FindAnywhere("anemone-open")!);
                (s.stickSound, s.unstickSound, s.nudgeSound, s.settleSound) =
                    (level.Sound("stick"), level.Sound("unstick"), level.Sound("squelch"), level.Sound("anemone"));
            });
            if (doorway is null) return anemone;

            string pull = mark + " pull", isAway = mark + " is away";
            Vector2 way = Vector2.Normalize(walk[^1] - walk[0]);
            level.Plan.AddSpot(pull, walk[0] + way * 2.3f, 0.8f);
            level.Riddle.When(pull, "StickyGoo", (now, _) => now.Do(isAway));
            level.Riddle.Stroke(pull, walk[^1]);
            level.Riddle.Sign(isAway, () => anemone.HasSettled);
            level.Riddle.Open(doorway, now => now.IsDone(isAway));
            return anemone;
        }
    }
}
