namespace Pao.Goos;

/// <summary>
/// A small flame with a face. It lights its neighbours; the gooey goo puts it out by sitting down on it; it yawns for a while, and wakes.
/// </summary>
public sealed class FlameScript3 : Component
{
    /// <summary>Seconds between two looks at the clock.</summary>
    const float Tick = 0.5f;

    public bool isLitOnStart = true, canBeExtinguished = true;

    /// <summary>How long it burns once no other fire touches it; 0 is for ever.</summary>
    public float burnTime;

    /// <summary>After so long it lights again by itself; 0 is never.</summary>
    public float smoulderTime = 8;

    public float reignitionCooldown = 1.5f;

    /// <summary>What only the burning flame is: its picture, its light, and what bars the way.</summary>
    public GameObject burning = null!;

    public GameObject? smouldering;
    public Collider2D? solid;
    public IgniterScript2 igniter = null!;
    public ParticleSystem smoke = null!;
    public Clip? lightingSound, extinguishSound;

    int fireContacts;
    bool isDrenched;
    double outSince, alone;

    public bool isLit { get; private set; }

    public void EnteredFire()
    {
        fireContacts++;
        CancelCalls(nameof(BurnTimer));
        LightOn();
    }

    public void LeftFire()
    {
        fireContacts--;
        if (burnTime <= 0 || fireContacts != 0) return;
        alone = Time.Now;
        CallRepeatedly(nameof(BurnTimer), Tick, Tick);
    }

    public void LightOff()
    {
        if (!isLit || !canBeExtinguished) return;
        Burn(false);
        igniter.DisableIgniter();
        smoke.Emit(9);
        Sound.Play(extinguishSound);
        outSince = Time.Now;
        CallLater(nameof(Cooldown), reignitionCooldown);
        if (smoulderTime > 0) CallRepeatedly(nameof(SmoulderTimer), Tick, Tick);
    }

    /// <summary>Out for good: what is wet through doesn't burn again.</summary>
    public void TurnLightFullyOff()
    {
        (isDrenched, canBeExtinguished, smoulderTime) = (true, true, 0);
        LightOff();
    }

    protected override void Start()
    {
        Burn(false);
        if (isLitOnStart) LightOn();
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!isLit || other.GameObject.Tag != "Goo") return;
        if (other.GameObject.Name == GooKind.Gooey)
        {
            other.GameObject.Send(Messages.PlaySound, "PutFireOut");
            LightOff();
        }
        else if (solid is not null && other.GameObject.Name != GooKind.Sticky)
            other.GameObject.Send(Messages.Stun, (Position - other.GameObject.Position).ToVector2());
    }

    void LightOn()
    {
        if (isLit || isDrenched) return;
        CancelCalls(nameof(SmoulderTimer));
        Burn(true);
        igniter.EnableIgniter();
        if (Time.Now > 0.5f) Sound.Play(lightingSound);
    }

    void Burn(bool isLit)
    {
        this.isLit = burning.IsActive = isLit;
        if (smouldering is not null) smouldering.IsActive = !isLit;
        if (solid is not null) solid.IsTrigger = !isLit;
    }

    void Cooldown()
    {
        if (fireContacts > 0) LightOn();
    }

    void SmoulderTimer()
    {
        if (Time.Now - outSince > smoulderTime) LightOn();
    }

    void BurnTimer()
    {
        if (Time.Now - alone <= burnTime) return;
        CancelCalls(nameof(BurnTimer));
        LightOff();
    }
}
