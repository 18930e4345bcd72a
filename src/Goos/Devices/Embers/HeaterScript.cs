namespace Pao.Goos;

/// <summary>Gets redder while a flame touches it, and cools down without. At its hottest it goes off, once.</summary>
public sealed class HeaterScript : Component
{
    /// <summary>The red-hot look, which shows as much as it is hot.</summary>
    public required SpriteRenderer sprite;

    /// <summary>A hot thing that only glows needn't go off.</summary>
    public bool explodeOnThreshold = true, isActive = true;

    /// <summary>What goes off; else what it hangs on.</summary>
    public GameObject? targetObject;

    public required Clip rattle;

    float alpha;
    double lastRattle;
    bool isHeated;

    public bool HasExploded { get; private set; }

    protected override void Awake()
    {
        if (targetObject == null) targetObject = GameObject.Parent;
    }

    protected override void OnTriggerStay2D(Collider2D other) => isHeated |=
        other.GameObject.Get<FlameScript2>() is { isLit: true } || other.GameObject.Get<KindledFlame>() is { isLit: true };

    protected override void FixedUpdate()
    {
        if (!isActive) return;
        alpha = Math.Clamp(alpha + (isHeated ? heatupSpeed : -cooldownSpeed) * Time.FixedStep, 0, 255);
        sprite.Color = Color.White with { A = (byte)alpha };
        if (isHeated) Rattle();
        isHeated = false;
        if (!explodeOnThreshold || alpha < explosionThreshold) return;
        (isActive, HasExploded) = (false, true);
        targetObject.Send(Messages.Explode);
    }

    /// <summary>The hotter, the faster.</summary>
    void Rattle()
    {
        if (Time.Now < lastRattle + 0.9f - 0.7f * alpha / 255) return;
        lastRattle = Time.Now;
        Sound.Play(rattle);
        GameObject.PunchScale(0.05f + 0.15f * alpha / 255, 0.2f);
    }

    // No scene sets these.

    /// <summary>Of the heat, which ends at 255.</summary>
    public float heatupSpeed = 120, cooldownSpeed = 10, explosionThreshold = 230;
}

/// <summary>Its lid flies off, its wall falls, and it rains popcorn.</summary>
public sealed class PopcornPot : Component
{
    public required GameObject shut, open;
    public required ParticleSystem fountain, rain;
    public required WallBreakerScript2 wall;
    public required Clip pops;

    public void Explode()
    {
        (shut.IsActive, open.IsActive) = (false, true);
        Sound.Play(pops);
        fountain.Emit(50);
        rain.Play();
        GameObject.PunchScale(0.5f, 0.8f);
        wall.Explode();
    }
}
