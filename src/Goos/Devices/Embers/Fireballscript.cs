namespace Pao.Goos;

/// <summary>A spark that goes out on the gooey goo, with a hiss, or by itself after a while.</summary>
public sealed class Fireballscript : Component
{
    const float Lifetime = 5;

    /// <summary>0 is as long as it lives.</summary>
    public float burnTime;

    /// <summary>A steady wind drives it this way, with this force.</summary>
    public bool firemove;

    public Vector3 pos;
    public float forceMultiplayer = 1;
    public required Clip extinguishSound;

    public bool isLit { get; private set; } = true;

    /// <summary>It burns already.</summary>
    public void Activate()
    {
    }

    public void LightOff() => GoOut(extinguishSound);

    public void ObjectToIgnite(GameObject thing) => thing.Send(Messages.Activate);

    protected override void Start()
    {
        if (!isLitByDefault) GoOut(null);
        if (burnTime > 0) CallLater(nameof(BurnOut), burnTime);
        GameObject.Destroy(Lifetime);
    }

    protected override void FixedUpdate()
    {
        if (firemove && pos != Vector3.Zero) Need<Rigidbody2D>().AddForce(Vector2.Normalize(pos.ToVector2()) * forceMultiplayer);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!isLit || other.GameObject.Name != GooKind.Gooey) return;
        other.GameObject.PutFireOut();
        LightOff();
    }

    void BurnOut() => GoOut(isDestroyedAfterBurntime ? null : extinguishSound);

    void GoOut(Clip? sound)
    {
        if (!isLit) return;
        isLit = false;
        Sound.Play(sound);
        GameObject.Destroy();
    }

    // No scene sets these.
    public bool isLitByDefault = true;

    /// <summary>Gone without a hiss when its time is over.</summary>
    public bool isDestroyedAfterBurntime;
}
