namespace Pao.Rooms.Sandbox;

/// <summary>Baked sand. It falls and stacks, and crumbles under a finger or another block that comes too fast.</summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(AudioSource))]
public sealed class Sandbox_Block : Component, IPointerClick
{
    const float HardestImpact = 3.5f, Crumbling = 4, Life = 3;

    /// <summary>Seconds between two taps that belong together: small children tap twice and more.</summary>
    const float Hurry = 0.8f;

    /// <summary>Hidden ones, to be copied.</summary>
    public required GameObject birthParticlePrefab, deathParticlePrefab;

    public required SimpleAudio birthSound, deathSound;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public bool IsCollapsing { get; private set; }

    /// <summary>The first tap is the one that made it. Those of an earlier visit have had none.</summary>
    public double TappedAt { get; set; } = double.NegativeInfinity;

    public void OnClick() => CollapseBlock();

    public void CollapseBlock()
    {
        if (IsCollapsing) return;
        IsCollapsing = true;
        Audio.Play(deathSound);
        this.ScaleTo(new Vector3(0, 0, 1), Crumbling);
        Puff(deathParticlePrefab, 0.5f).Add(new FollowTarget { target = GameObject });
        GameObject.Destroy(Life);
    }

    void IPointerClick.OnPointerClick(Gesture gesture)
    {
        if (gesture.Repeats) return;
        bool belongsToLast = Time.Now - TappedAt < Hurry;
        TappedAt = Time.Now;
        if (IsCollapsing)
        {
            // Hardly more than sand is left; but who taps on in a hurry wants it gone.
            if (!belongsToLast) GameObject.GetInParents<Sandbox_Controller>()!.OnPointerClick(gesture);
        }
        else if (belongsToLast) Pat();
        else OnClick();
    }

    void Pat()
    {
        Audio.Play(birthSound);
        Puff(birthParticlePrefab, 0);
    }

    protected override void Awake() => Audio.Play(birthSound);

    /// <summary>By now it stands where it was put.</summary>
    protected override void Start() => Puff(birthParticlePrefab, 0);

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        // The ground is no hammer.
        if (collision.OtherBody is not { } other) return;
        float impact = Vector2.Dot(collision.Normal, collision.RelativeVelocity) * Body.Mass * other.Mass;
        if (impact >= HardestImpact) CollapseBlock();
    }

    protected override void OnDestroy() => Sandbox_Controller.blocksInScene.RemoveAll(b => ReferenceEquals(b.blockData, this));

    GameObject Puff(GameObject prefab, float longer)
    {
        GameObject puff = prefab.Copy(prefab.Parent, Position);
        puff.IsActive = true;
        puff.Destroy(puff.Need<ParticleSystem>().Lifetime.Max + longer);
        return puff;
    }
}
