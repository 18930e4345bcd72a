namespace Pao.Goos;

/// <summary>Ivy that has grown over something, or across the way. It rustles when goos push into it, and burns away.</summary>
public sealed class BlockingGrowthScript : Component
{
    const float Fading = 1.5f;

    public GameObject look = null!;
    public Collider2D solid = null!;
    public ParticleSystem leaves = null!;
    public Clip? disappearSound, collisionSound;

    public bool isActive { get; private set; } = true;

    public IEnumerator<Wait> EnteredFire()
    {
        if (!isActive) yield break;
        isActive = false;
        Sound.Play(disappearSound);
        leaves.Emit(20);
        look.FadeTo(0, Fading);
        yield return Wait.Seconds(Fading / 2);
        solid.IsTrigger = true;
        yield return Wait.Seconds(Fading / 2);
        look.IsActive = false;
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!isActive || other.GameObject.Tag != "Goo") return;
        leaves.Emit(5);
        Sound.Play(collisionSound);
        look.ShakeRotation(4, 0.4f);
    }
}
