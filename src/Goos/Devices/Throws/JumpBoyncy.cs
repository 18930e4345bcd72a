namespace Pao.Goos;

/// <summary>A springy mat: it throws the bouncy goo on the way he was going, as long as he comes running.</summary>
public sealed class JumpBoyncy : Component
{
    /// <summary>In units a second.</summary>
    public float jumpPower = 16;

    /// <summary>His size while he is on it.</summary>
    public float newScale = 1.2f;

    public required RunBoyncy runBouncy;
    public required ParticleSystem jumpPoof;
    public required GameObject look;
    public required Clip boing;

    bool _hasCollided;

    /// <summary>Where it throws him.</summary>
    public Vector3 Dir { get; private set; }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (_hasCollided || other.GameObject.Name != GooKind.Bouncy || other.Body is not { } body) return;
        _hasCollided = true;
        GameObject bouncy = other.GameObject;
        bouncy.Send(Messages.LoseTouch);
        Vector3 way = bouncy.Position - runBouncy.startPosition;
        Dir = way == Vector3.Zero ? way : Vector3.Normalize(way);
        body.Velocity += Dir.ToVector2() * jumpPower;
        Sound.Play(boing);
        look.PunchScale(-0.2f, 0.6f);
        Swell(bouncy, newScale);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other.GameObject.Name != GooKind.Bouncy) return;
        _hasCollided = false;
        Swell(other.GameObject, 1);
    }

    void Swell(GameObject bouncy, float size)
    {
        jumpPoof.GameObject.Position = bouncy.Position;
        jumpPoof.Emit(6);
        if (bouncy.GetInChildren<GooSkin>() is { } skin) skin.Size = size;
    }
}

/// <summary>Remembers from where he came running.</summary>
public sealed class RunBoyncy : Component
{
    public Vector3 startPosition;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Name == GooKind.Bouncy) startPosition = other.GameObject.Position;
    }
}

/// <summary>Whoever lingers on the mat is pushed on.</summary>
[Requires(typeof(JumpBoyncy))]
public sealed class ShooBouncy : Component
{
    const float Patience = 0.2f;

    double? _startTime;

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (other.GameObject.Name != GooKind.Bouncy) return;
        _startTime ??= Time.Now;
        if (Time.Now <= _startTime + Patience) return;
        var jumpBouncy = Need<JumpBoyncy>();
        other.Body?.AddForce(jumpBouncy.Dir.ToVector2() * (jumpBouncy.jumpPower * forceModifier));
    }

    protected override void OnTriggerExit2D(Collider2D other) => _startTime = null;

    // No scene sets this.
    public float forceModifier = 4;
}
