namespace Pao.Racing;

/// <summary>Particles that come only at some speed.</summary>
public sealed class WorksWhileDriving : Component
{
    const float Slow = 1;

    Rigidbody2D? body;

    protected override void Start() => body = GameObject.GetInParents<Rigidbody2D>();

    protected override void Update() => Need<ParticleSystem>().IsEmitting = body != null && body.Velocity.Length() > Slow;
}
