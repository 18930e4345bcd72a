namespace Pao.Racing;

/// <summary>Dust and a thud where its body hits something hard.</summary>
public class EffectOnCollision : ScreenPart
{
    const float Pause = 0.25f;

    public bool disableEffects;

    /// <summary>What flies up from the ground is the race's own: crumbs from toast, feathers from pillows.</summary>
    public bool useSceneEffect;

    public GameObject? collisionEffectPrefab;

    /// <summary>On the ground, unless that has one of its own.</summary>
    public GameObject? collisionEffectScenePrefab;

    /// <summary>Softer hits make none.</summary>
    public float effectMinimumForce = 5;

    double next;

    protected override void Start()
    {
        if (useSceneEffect && Race is { } race) collisionEffectScenePrefab = race.collisionEffectPrefab;
    }

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        // What comes along the ground does not hit it.
        float speed = MathF.Abs(Vector2.Dot(collision.RelativeVelocity, collision.Normal));
        if (disableEffects || speed <= effectMinimumForce || Time.Now < next) return;
        next = Time.Now + Pause;
        GameObject? effect = FindEffect(collision.Other);
        foreach (Vector2 point in collision.Points) ShowEffect(effect, new Vector3(point, 0));
        Answer();
    }

    protected virtual GameObject? FindEffect(Collider2D other) => !Ground.Is(other) ? collisionEffectPrefab
        : other.GameObject.Get<EffectOnCollisionOverrideEffect>()?.collisionEffect ?? collisionEffectScenePrefab ?? collisionEffectPrefab;

    /// <summary>Once for each hit that was hard enough.</summary>
    protected virtual void Answer() { }
}

/// <summary>Always the same, whatever it hits.</summary>
public class EffectOnAnyCollision : EffectOnCollision
{
    protected override GameObject? FindEffect(Collider2D other) => collisionEffectPrefab;
}

/// <summary>A bubble over a vehicle, which trembles at each bump.</summary>
public sealed class VehicleBubbleBehaviour : EffectOnAnyCollision
{
    public string collisionAnimationTrigger = "Hit";

    Animator? myAnim;

    protected override void Start() => myAnim = GameObject.GetInChildren<Animator>();

    protected override void Answer() => myAnim?.Trigger(collisionAnimationTrigger);
}
