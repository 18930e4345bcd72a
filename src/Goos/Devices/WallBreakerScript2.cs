namespace Pao.Goos;

/// <summary>A wall that no goo can break, but a blast can.</summary>
public sealed class WallBreakerScript2 : Component
{
    public GameObject whole = null!, rubble = null!;
    public Collider2D target = null!;
    public ParticleSystem crumbs = null!;
    public Clip? explosionSound;

    public bool IsBroken { get; private set; }

    public void Explode()
    {
        if (IsBroken) return;
        IsBroken = true;
        target.IsTrigger = true;
        Sound.Play(explosionSound);
        ShakeParentScript.ShakeAll();
        crumbs.Emit(30);
        (whole.IsActive, rubble.IsActive) = (false, true);
    }
}
