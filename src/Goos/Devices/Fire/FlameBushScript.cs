namespace Pao.Goos;

/// <summary>Dry: catches fire, hands it on, and is gone.</summary>
public sealed class FlameBushScript : Component
{
    public float lightDelay = 0.4f, burnTime = 1.6f;
    public GameObject look = null!, flames = null!;
    public Collider2D solid = null!;
    public IgniterScript2 igniter = null!;
    public Clip? crackle;

    bool hasCaught;

    public bool IsBurnt => solid.IsTrigger;

    public IEnumerator<Wait> EnteredFire()
    {
        if (hasCaught) yield break;
        hasCaught = true;
        yield return Wait.Seconds(lightDelay);
        flames.IsActive = true;
        igniter.EnableIgniter();
        Sound.Play(crackle);
        look.ShakeRotation(6, burnTime);
        yield return Wait.Seconds(burnTime);
        igniter.DisableIgniter();
        solid.IsTrigger = true;
        foreach (SpriteRenderer part in GameObject.GetAllInChildren<SpriteRenderer>()) part.GameObject.FadeTo(0, 0.7f);
        yield return Wait.Seconds(0.7f);
        look.IsActive = flames.IsActive = false;
    }
}
