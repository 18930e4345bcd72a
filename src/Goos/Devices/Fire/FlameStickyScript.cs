namespace Pao.Goos;

/// <summary>The flame that the sticky goo carries. Away from every fire it gets smaller in steps, and is gone.</summary>
public sealed class FlameStickyScript : Component
{
    const int Steps = 4;
    const float Shrinking = 1.2f;

    /// <summary>How long it lasts once no other fire touches it.</summary>
    public float burnTime = 20;

    public float reignitionCooldown = 1.5f;
    public GameObject flame = null!;
    public IgniterScript2 igniter = null!;
    public ParticleSystem smoke = null!;
    public Clip? lightingSound, extinguishSound;

    int fireContacts, step;
    Vector3 size;

    public bool isLit { get; private set; }

    public void EnteredFire()
    {
        fireContacts++;
        CancelCalls(nameof(BurnDown));
        flame.LocalScale = size;
        LightOn();
    }

    public void LeftFire()
    {
        fireContacts--;
        if (fireContacts != 0 || !isLit) return;
        step = 0;
        CallRepeatedly(nameof(BurnDown), burnTime / Steps, burnTime / Steps);
    }

    public void LightOff()
    {
        if (!isLit) return;
        isLit = flame.IsActive = false;
        CancelCalls(nameof(BurnDown));
        igniter.DisableIgniter();
        smoke.Emit(9);
        Sound.Play(extinguishSound);
        GameObject.Parent.Send(Messages.PlaySound, "StickyFireOut");
        CallLater(nameof(Cooldown), reignitionCooldown);
    }

    protected override void Awake()
    {
        size = flame.LocalScale;
        flame.IsActive = false;
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!isLit || other.GameObject.Name != GooKind.Gooey) return;
        other.GameObject.Send(Messages.PlaySound, "PutFireOut");
        LightOff();
    }

    void LightOn()
    {
        if (isLit) return;
        isLit = flame.IsActive = true;
        igniter.EnableIgniter();
        Sound.Play(lightingSound);
        GameObject.Parent.Send(Messages.PlaySound, "StickyIgnite");
    }

    void BurnDown()
    {
        step++;
        if (step == Steps) LightOff();
        else flame.LocalScale /= Shrinking;
    }

    void Cooldown()
    {
        if (fireContacts > 0) LightOn();
    }
}
