namespace Pao.Goos;

/// <summary>A plate for the heavy. While the sturdy goo stands on it, a stone is loose and rolls along its groove.</summary>
public sealed class KinematicToggleScript : Component
{
    const float Pull = 60;

    public StoneScript target = null!;
    public Vector2 downhill;
    public GameObject look = null!;
    public Clip? stamp;

    bool isLoose;

    protected override void Start() => Hold(BodyKind.Static);

    protected override void FixedUpdate()
    {
        if (isLoose && !target.HasArrived) target.Need<Rigidbody2D>().AddForce(downhill * Pull);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo") return;
        Sound.Play(stamp);
        bool isHeavy = other.GameObject.Name == "SturdyGoo";
        look.PunchScale(isHeavy ? -0.2f : -0.05f, 0.5f);
        if (!isHeavy) return;
        isLoose = true;
        Hold(BodyKind.Dynamic);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other.GameObject.Name != "SturdyGoo") return;
        isLoose = false;
        Hold(BodyKind.Static);
    }

    /// <summary>Once there, it stays for good.</summary>
    void Hold(BodyKind kind)
    {
        if (target.HasArrived) return;
        var body = target.Need<Rigidbody2D>();
        body.Velocity = Vector2.Zero;
        body.Kind = kind;
    }
}

public static class StampingBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle, drawn by the level.</param>
        /// <param name="groove">The mark of the stone that it shakes loose.</param>
        public void StampingPlate(string mark, string groove, GameObject stone)
        {
            level.Riddle.When(mark, "SturdyGoo", (now, _) => now.Do(StoneBuilding.StoneIsThere(groove)));
            GameObject plate = level.Thing("plate", mark);
            level.Area(plate);
            Vector2[] line = level.Plan.Line(groove);
            plate.Add<KinematicToggleScript>(k => (k.target, k.downhill, k.look, k.stamp) =
                (stone.Need<StoneScript>(), Vector2.Normalize(line[^1] - line[0]), plate.Children[0], level.Sound("stamp")));
        }
    }
}
