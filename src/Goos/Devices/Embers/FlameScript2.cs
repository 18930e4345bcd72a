namespace Pao.Goos;

/// <summary>
/// A flame that catches fire when it is told to, and can tell whatever it hangs on that it burns. The gooey goo puts it out; once he has
/// left it smoulders for a while, and wakes.
/// </summary>
/// <remarks>Lit by <see cref="IgniterScript"/> and its kin, not by those of <see cref="FlameScript3"/>.</remarks>
public sealed class FlameScript2 : Component
{
    const int Steps = 4;
    const float Shrinking = 1.2f;

    public bool isLitByDefault = true, canBeExtinguished = true;

    /// <summary>The sticky goo carries it. It gets smaller in steps.</summary>
    public bool onSticky;

    /// <summary>Its parent hears when it catches fire.</summary>
    public bool activateParentOnActivation;

    /// <summary>Nothing is left of what has burnt, and the way is free.</summary>
    public bool isDestroyedAfterBurntime;

    /// <summary>
    /// How long it burns once no other fire touches it; 0 is for ever. A thing with the tag "Bush" burns no longer anyway.
    /// </summary>
    public float burnTime;

    /// <summary>After so long it lights again by itself; 0 is never.</summary>
    public float smoulderTime = 8;

    /// <summary>What only the burning flame is, and what only the other one.</summary>
    public required GameObject flame;

    public GameObject? smoulder;

    /// <summary>What it burns away.</summary>
    public GameObject? whole;

    /// <summary>What bars the way while it burns, or until it is gone.</summary>
    public Collider2D? impediment;

    /// <summary>Hands the fire on.</summary>
    public Collider2D? igniter;

    public required ParticleSystem smokeEffect;
    public Clip? lightingSound, extinguishSound;

    Routine? burnTimer, smouldering;
    Vector3 size;
    int guests;
    bool wasLitBefore, smoulderOut;

    public bool isLit { get; private set; }

    public bool IsBurnt { get; private set; }

    public void Activate()
    {
        LightOn();
        if (activateParentOnActivation) GameObject.Parent.Send(Messages.Activate);
    }

    /// <summary>Another fire touches it now.</summary>
    public void StartBurntimer()
    {
        if (!isLit || burnTime <= 0 || isDestroyedAfterBurntime && burnTimer is { IsDone: false }) return;
        burnTimer?.Stop();
        flame.LocalScale = size;
        burnTimer = StartRoutine(BurnTimer());
    }

    public void LightOff()
    {
        if (!isLit) return;
        burnTimer?.Stop();
        Show(false);
        smokeEffect.Emit(9);
        Sound.Play(extinguishSound);
        if (onSticky) GameObject.Parent.Send(Messages.PlaySound, "StickyFireOut");
    }

    protected override void Awake()
    {
        size = flame.LocalScale;
        Show(isLitByDefault);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!canBeExtinguished || other.GameObject.Tag != "Goo") return;
        guests++;
        if (other.GameObject.Name != GooKind.Gooey) return;
        wasLitBefore |= isLit || smouldering is { IsDone: false };
        smouldering?.Stop();
        if (!isLit) return;
        other.GameObject.PutFireOut();
        LightOff();
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (!canBeExtinguished || other.GameObject.Tag != "Goo") return;
        guests--;
        if (guests == 0 && smoulderOut) LightOn();
        if (other.GameObject.Name != GooKind.Gooey || !wasLitBefore || smoulderTime <= 0) return;
        wasLitBefore = false;
        smouldering = StartRoutine(Smoulder());
    }

    void LightOn()
    {
        if (isLit || IsBurnt || guests > 0) return; // no fire wakes under somebody's bottom
        Show(true);
        if (GameObject.Tag == "Bush") StartBurntimer();
        Sound.Play(lightingSound);
        if (onSticky) GameObject.Parent.Send(Messages.PlaySound, "StickyIgnite");
    }

    IEnumerator<Wait> Smoulder()
    {
        yield return Wait.Seconds(smoulderTime);
        smoulderOut = true;
        LightOn();
    }

    IEnumerator<Wait> BurnTimer()
    {
        for (int step = 0; step < Steps; step++)
        {
            yield return Wait.Seconds(burnTime / Steps);
            if (onSticky) flame.LocalScale /= Shrinking;
        }
        IsBurnt = isDestroyedAfterBurntime;
        LightOff();
        if (IsBurnt) whole?.ScaleTo(0, 0.6f, Ease.InBack);
    }

    void Show(bool isLit)
    {
        this.isLit = flame.IsActive = isLit;
        flame.LocalScale = size;
        smoulderOut = false;
        if (smoulder is not null) smoulder.IsActive = !isLit;
        if (impediment is not null) impediment.IsTrigger = !useImpediment || (isDestroyedAfterBurntime ? IsBurnt : !isLit);
        if (igniter is not null) igniter.Enabled = isLit;
    }

    // No scene sets this.

    /// <summary>Otherwise nothing ever bars the way.</summary>
    public bool useImpediment = true;
}
