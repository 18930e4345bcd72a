namespace Pao.Goos;

/// <summary>A barrel of fizz. Bumped by the sturdy goo it counts its seconds; then everything near it flies.</summary>
public sealed class BarrelScript : Component
{
    const float CrumbsSeconds = 2;

    /// <summary>Longer than a whole row needs to pop.</summary>
    const float Pause = 6;

    public required GameObject look, fizzing, blast;
    public required Collider2D solid;
    public required ParticleSystem bubbles;
    public required Clip fizz, explosionSound;

    /// <summary>Seconds that it fizzes.</summary>
    public int leakTime = 3;

    public float blastRadius = 4;

    /// <summary>Other things that can burst begin to fizz; otherwise they burst at once.</summary>
    public bool leakOnImpact = true;

    /// <summary>What it leaves behind, to be copied: a fire, and its staves for a while.</summary>
    public GameObject? fireObject, debrisObject;

    /// <summary>As long as this one stands, a new barrel comes for each that has popped.</summary>
    public WallBreakerScript2? aim;

    bool isLeaking;
    GameObject? fire;

    /// <summary>What it has left behind burns.</summary>
    public bool IsOnFire => fire != null && fire.Get<KindledFlame>() is { isLit: true };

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
        if (fire != null) fire.Destroy();
        (isLeaking, HasExploded, GameObject.IsActive) = (false, false, true);
        look.IsActive = true;
        solid.IsTrigger = false;
        fizzing.IsActive = false;
        blast.IsActive = false;
    }

    public void Explode()
    {
        if (HasExploded) return;
        (isLeaking, HasExploded) = (true, true);
        Sound.Play(explosionSound);
        bubbles.Emit(40);
        blast.Need<RepulsionScript>().forceMultiplier = repulsionForce;
        (look.IsActive, solid.IsTrigger, blast.IsActive) = (false, true, true);
        CallLater(nameof(Calm), repulsionLifetime);
        CallLater(nameof(Vanish), CrumbsSeconds);
        if (generateFire) fire = Leave(fireObject);
        CheckOtherExplosions();
        Leave(debrisObject)?.Destroy(debrisLifetime);
    }

    /// <summary>Other barrels, weak walls and nets.</summary>
    public void CheckOtherExplosions()
    {
        foreach (GameObject thing in World.Scenes.FindAllTagged("Explosive"))
            if (thing != GameObject && Reaches(thing.Position)) thing.Send(leakOnImpact ? Messages.Leak : Messages.Explode);
    }

    protected override void Awake() => blast.IsActive = false;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Name == GooKind.Sturdy) Leak();
    }

    IEnumerator<Wait> CountDown()
    {
        for (int second = 1; second <= leakTime && !HasExploded; second++)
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

    GameObject? Leave(GameObject? template)
    {
        if (template == null) return null;
        GameObject copy = template.Copy(GameObject.Parent, Position);
        copy.IsActive = true;
        return copy;
    }

    public bool Reaches(Vector3 place) => Vector3.Distance(place, Position) < blastRadius;

    // No scene sets these.

    /// <summary>How hard and how long it pushes everybody away.</summary>
    public float repulsionForce = 600, repulsionLifetime = 0.1f;

    /// <summary>How long its staves lie about.</summary>
    public float debrisLifetime = 2;

    public bool generateFire = true;
}

/// <summary>There is always another one, once the fire is out.</summary>
public sealed class Refilling : Component
{
    public required BarrelScript pot;

    protected override void Update()
    {
        if (pot.HasExploded && !pot.GameObject.IsActive && !pot.IsOnFire) pot.Refill();
    }
}
