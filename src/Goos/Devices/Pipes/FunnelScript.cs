namespace Pao.Goos;

/// <summary>A narrow neck that only the gooey goo slips through: it holds him for a moment, and lets him go with a plop.</summary>
public sealed class FunnelScript : Component
{
    /// <summary>A flap in the neck that opens for him alone.</summary>
    public required Collider2D secondCollider;

    public required GameObject look;
    public required ParticleSystem pSys;
    public required Clip plop, clink;

    float enteredFrom;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo") return;
        if (other.GameObject.Name == GooKind.Gooey)
        {
            enteredFrom = SideOf(other);
            secondCollider.IsTrigger = true;
            return;
        }
        Sound.Play(clink);
        look.ShakeRotation(3, 0.4f);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other.GameObject.Name != GooKind.Gooey) return;
        secondCollider.IsTrigger = false;
        if (SideOf(other) == enteredFrom) return;
        other.GameObject.Send(Messages.GooeyEnterFunnel, pauseTime);
        look.PunchScale(0.14f, pauseTime);
        CallLater(nameof(Plop), pauseTime);
    }

    void Plop()
    {
        Sound.Play(plop);
        pSys.Emit(10);
    }

    float SideOf(Collider2D goo) => MathF.Sign(Vector3.Dot(goo.GameObject.Position - Position, GameObject.WorldMatrix.Right));

    // No scene sets this.

    /// <summary>How long it holds him.</summary>
    public float pauseTime = 0.3f;
}
