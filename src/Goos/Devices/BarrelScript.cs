namespace Pao.Goos;

/// <summary>A barrel of fizz. Bumped by the sturdy goo it counts to three; then everything near it flies.</summary>
public sealed class BarrelScript : Component
{
    const int Count = 3;
    const float BlastSeconds = 0.1f, CrumbsSeconds = 2;

    /// <summary>Longer than a whole row needs to pop.</summary>
    const float Pause = 6;

    public GameObject look = null!, fizzing = null!, blast = null!;
    public Collider2D solid = null!;
    public ParticleSystem bubbles = null!;
    public Clip? fizz, explosionSound;
    public float blastRadius = 4;

    /// <summary>As long as this one stands, a new barrel comes for each that has popped.</summary>
    public WallBreakerScript2? aim;

    bool isLeaking;

    public bool HasExploded { get; private set; }

    public void Leak()
    {
        if (isLeaking) return;
        isLeaking = true;
        fizzing.IsActive = true;
        StartRoutine(CountDown());
    }

    /// <summary>A new one takes its place.</summary>
    public void Refill()
    {
        StopAllRoutines();
        CancelCalls();
        (isLeaking, HasExploded, GameObject.IsActive) = (false, false, true);
        (look.IsActive, solid.IsTrigger, fizzing.IsActive, blast.IsActive) = (true, false, false, false);
    }

    public void Explode()
    {
        if (HasExploded) return;
        (isLeaking, HasExploded) = (true, true);
        Sound.Play(explosionSound);
        bubbles.Emit(40);
        (look.IsActive, solid.IsTrigger, blast.IsActive) = (false, true, true);
        CallLater(nameof(Calm), BlastSeconds);
        CallLater(nameof(Vanish), CrumbsSeconds);
        CheckOtherExplosions();
    }

    protected override void Awake() => blast.IsActive = false;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Name == "SturdyGoo") Leak();
    }

    IEnumerator<Wait> CountDown()
    {
        for (int second = 1; second <= Count && !HasExploded; second++)
        {
            Sound.Play(fizz);
            bubbles.Emit(4 * second);
            look.PunchScale(0.1f * second, 0.7f);
            yield return Wait.Seconds(1);
        }
        Explode();
    }

    void Calm() => blast.IsActive = false;

    void Vanish()
    {
        GameObject.IsActive = false;
        if (aim is { IsBroken: false }) CallLater(nameof(ComeBack), Pause);
    }

    void ComeBack()
    {
        if (aim is { IsBroken: true }) return;
        Refill();
        look.ScaleFrom(0, 0.5f, Ease.OutBack);
    }

    /// <summary>Other barrels begin to fizz, and weak walls fall.</summary>
    void CheckOtherExplosions()
    {
        foreach (BarrelScript barrel in World.Scenes.FindAll<BarrelScript>())
            if (Reaches(barrel.Position)) barrel.Leak();
        foreach (WallBreakerScript2 wall in World.Scenes.FindAll<WallBreakerScript2>())
            if (Reaches(wall.Position)) wall.Explode();
    }

    public bool Reaches(Vector3 place) => Vector3.Distance(place, Position) < blastRadius;
}

public static class BarrelBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle as large as the barrel.</param>
        /// <param name="breaks">Made with WeakWall, within four units.</param>
        /// <param name="needs">A deed without which it isn't there.</param>
        public BarrelScript Barrel(string mark, WallBreakerScript2 breaks, string? needs = null)
        {
            const float bump = 1.9f;
            string popped = mark + " popped", wall = breaks.GameObject.Parent!.Name;
            string side = level.Plan.AddSpot(mark + " side", level.Plan.Spot(mark) - new Vector2(bump, 0));
            level.Riddle.When(side, "SturdyGoo", (now, _) => needs is null || now.IsDone(needs) ? now.Do(popped) : now);
            level.Riddle.Open(wall, now => now.IsDone(popped));

            BarrelScript script = level.Fizz(level.Thing("barrel", mark), level.Plan.Reach(mark), bump);
            level.Riddle.Sign(popped, () => script.HasExploded);
            return script;
        }

        /// <summary>Makes a barrel of something that looks like one.</summary>
        /// <param name="bump">How near the sturdy goo must come.</param>
        internal BarrelScript Fizz(GameObject barrel, float radius, float bump)
        {
            barrel.Layer = GooLayers.Touchable;
            barrel.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (bump, true));
            GameObject body = level.Scene.Add("body", barrel), blast = level.Scene.Add("blast", barrel);
            body.Layer = GooLayers.Wall;
            var solid = body.Add<CircleCollider2D>(c => c.Radius = radius);
            var script = barrel.Add<BarrelScript>(b =>
            {
                (b.look, b.fizzing, b.solid, b.blast) = (barrel.Children[0], barrel.FindAnywhere("barrel-fizzing")!, solid, blast);
                (b.bubbles, b.fizz, b.explosionSound) = (level.Crumbs(barrel, "breath"), level.Sound("fizz"), level.Sound("pop"));
            });
            blast.Layer = GooLayers.Touchable;
            blast.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (script.blastRadius, true));
            blast.Add<RepulsionScript>(r => (r.forceMultiplier, r.justAffectGoos) = (600, false));
            return script;
        }
    }
}
