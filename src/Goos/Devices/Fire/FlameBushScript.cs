namespace Pao.Goos;

/// <summary>Dry: catches fire, hands it on, and is gone.</summary>
public sealed class FlameBushScript : Component
{
    const float Fading = 0.7f, SmokeSeconds = 4;

    public required GameObject look, flameObject;

    /// <summary>Throws back who touches the flames.</summary>
    public required GameObject stunObject;

    public required Collider2D solid;
    public required IgniterScript2 igniterScript;
    public required ParticleSystem smokePsys;
    public required Clip lightingSound, extinguishSound;

    bool hasCaught;

    public bool IsBurnt => solid.IsTrigger;

    public IEnumerator<Wait> EnteredFire()
    {
        if (hasCaught) yield break;
        hasCaught = true;
        yield return Wait.Seconds(lightDelay);
        Burn(true);
        igniterScript.EnableIgniter();
        Sound.Play(lightingSound);
        look.ShakeRotation(6, burnTime);
        yield return Wait.Seconds(burnTime);
        LightOff();
    }

    /// <summary>What has begun to burn is gone, however soon it is put out.</summary>
    public void LightOff()
    {
        if (!flameObject.IsActive || IsBurnt) return;
        igniterScript.DisableIgniter();
        solid.IsTrigger = true;
        Sound.Play(extinguishSound);
        stunObject.IsActive = false;
        LeaveSmoke(smokePsys);
        foreach (SpriteRenderer part in look.GetAllInChildren<SpriteRenderer>().Concat(flameObject.GetAllInChildren<SpriteRenderer>()))
            part.GameObject.FadeTo(0, Fading);
        CallLater(nameof(Vanish), Fading);
    }

    protected override void Awake() => Burn(false);

    void Burn(bool isLit)
    {
        flameObject.IsActive = isLit;
        stunObject.IsActive = isLit;
    }

    void LeaveSmoke(ParticleSystem smoke)
    {
        smoke.GameObject.SetParent(GameObject.Root);
        smoke.Emit(9);
        smoke.GameObject.Destroy(SmokeSeconds);
    }

    void Vanish() => look.IsActive = flameObject.IsActive = false;

    // No scene sets these.
    public float lightDelay = 0.4f, burnTime = 1.6f;
}
