namespace Pao.Games.PresentRunner;

/// <summary>Something stretched across the way that tears when the runner comes through. It is whole again when it is used again.</summary>
public sealed class SpiderNet : Component
{
    /// <summary>What is left hanging.</summary>
    public required GameObject hingeString;

    SpriteRenderer Renderer => field ??= Need<SpriteRenderer>();
    BoxCollider2D BoxCollider => field ??= Need<BoxCollider2D>();

    protected override void OnEnable() => Renderer.Enabled = BoxCollider.Enabled = true;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Player") return;
        GameObject rest = hingeString.Copy(at: Position);
        rest.Rotation = GameObject.Rotation;
        rest.IsActive = true;
        Renderer.Enabled = BoxCollider.Enabled = false;
    }
}

/// <summary>Flies off to the upper right, and is gone after a while with all that it belongs to.</summary>
public sealed class SpiderWeb : Component
{
    const float Lifetime = 5;

    static readonly Vector3 speed = new(5, 10, 0);

    protected override void Awake() => GameObject.Parent!.Destroy(Lifetime);

    protected override void Update() => Position += speed * Time.Delta;
}
