namespace Pao.Goos;

/// <summary>A wall that falls to a blast, and to the goos that it was made for.</summary>
public sealed class WallBreakerScript2 : Component
{
    public GameObject breakableWallStage1 = null!, breakableWallStage3 = null!;

    /// <summary>Dented, if it has that.</summary>
    public GameObject? breakableWallStage2;

    public Collider2D target = null!;
    public ParticleSystem crumbs = null!;
    public Clip? explosionSound, firstHitSound;

    /// <summary>Whose touch breaks it; Grumlo stands for the fifth goo.</summary>
    public bool bouncyCanBreak, gooeyCanBreak, sturdyCanBreak, stickyCanBreak, grumloCanBreak;

    /// <summary>The first hit only dents it.</summary>
    public bool useTwoStages;

    /// <summary>The dent throws back whoever made it.</summary>
    public bool usePushback;

    /// <summary>Whoever is slower, in units a second, doesn't count.</summary>
    public float velocityThreshold;

    /// <summary>To be copied where it stands, as it breaks.</summary>
    public GameObject? explosionEffect;

    /// <summary>What falls is this net, and no wall: it tears, and a spider can mend it.</summary>
    public WebScript? targetWeb;

    GameObject? goo;
    bool isDented, isBroken;

    public bool IsBroken => targetWeb?.IsTorn ?? isBroken;

    /// <summary>A hit: of a blast, or of somebody who can break it.</summary>
    public void Explode()
    {
        if (IsBroken) return;
        if (targetWeb is not null) targetWeb.Explode();
        else if (useTwoStages && !isDented) Dent();
        else Break();
    }

    public void Leak() => Explode();

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (IsBroken || other.Body is not { } body || !CanBreak(other.GameObject.Name)) return;
        if (body.Velocity.Length() < velocityThreshold) return;
        other.GameObject.Send(Messages.PlaySound, "WallDestroyed");
        goo = usePushback ? other.GameObject : null;
        Explode();
    }

    bool CanBreak(string name) => name switch
    {
        GooKind.Bouncy => bouncyCanBreak,
        GooKind.Gooey => gooeyCanBreak,
        GooKind.Sturdy => sturdyCanBreak,
        GooKind.Sticky => stickyCanBreak,
        "FifthGoo" => grumloCanBreak,
        _ => false,
    };

    void Dent()
    {
        isDented = true;
        Sound.Play(firstHitSound);
        ShakeParentScript.ShakeAll();
        crumbs.Emit(8);
        if (breakableWallStage2 is null) return;
        (breakableWallStage1.IsActive, breakableWallStage2.IsActive) = (false, true);
        breakableWallStage2.PunchScale(0.15f, 0.5f);
        if (goo != null) goo.Send(Messages.NudgeRaw, Vector2.Normalize((goo.Position - Position).ToVector2()) * pushbackForce);
    }

    void Break()
    {
        isBroken = true;
        target.IsTrigger = true;
        Sound.Play(explosionSound);
        ShakeParentScript.ShakeAll();
        crumbs.Emit(30);
        if (explosionEffect is not null) explosionEffect.Copy(explosionEffect.Parent).IsActive = true;
        if (breakableWallStage1.Get<RandomAlphaFadeEffect>() is { } crumbles) crumbles.FadeOut();
        else breakableWallStage1.IsActive = false;
        if (breakableWallStage2 is not null) breakableWallStage2.IsActive = false;
        breakableWallStage3.IsActive = true;
    }

    // No scene sets this.
    public float pushbackForce = 900;
}
