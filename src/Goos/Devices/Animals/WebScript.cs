namespace Pao.Goos;

/// <summary>A net that holds everybody but the bouncy goo, who bursts it.</summary>
public sealed class WebScript : Component
{
    public required GameObject look;
    public required Collider2D solid;
    public required ParticleSystem explosionPsys;
    public required Clip explosionSound, webRestoreSound;

    /// <summary>Where a spider can mend it: there only while it is torn.</summary>
    public GameObject? webRestoreObject;

    Vector3 size;

    public bool IsTorn => solid.IsTrigger;

    /// <summary>What a blast does, too.</summary>
    public void Explode()
    {
        if (IsTorn) return;
        solid.IsTrigger = true;
        Sound.Play(explosionSound);
        explosionPsys.Emit(16);
        look.ScaleTo(Axis.Y, 0.05f, 0.3f, Ease.InBack);
        look.FadeTo(0, 0.5f, Ease.InQuad);
        if (webRestoreObject is not null) webRestoreObject.IsActive = true;
    }

    public void Leak() => Explode();

    /// <summary>Whole again.</summary>
    public void PlayCreationSound()
    {
        solid.IsTrigger = false;
        Sound.Play(webRestoreSound);
        look.ScaleTo(size, 0.5f, Ease.OutElastic);
        look.FadeTo(1, 0.2f);
    }

    protected override void Awake() => size = look.LocalScale;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (IsTorn || other.GameObject.Name != GooKind.Bouncy) return;
        other.GameObject.Send(Messages.PlaySound, "WallDestroyed");
        Explode();
    }
}

/// <summary>Sticky threads: whoever touches them makes a face.</summary>
[Requires(typeof(AudioSource))]
public sealed class WebHitIndicationScript : Component
{
    public required WebScript web;
    public required ParticleSystem pSys;

    /// <summary>One of them sounds, by chance.</summary>
    public required Clip[] audClips;

    double lastTime = double.MinValue;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject goo = other.GameObject;
        if (goo.Tag != "Goo" || Time.Now < lastTime + cooldownTime) return;
        if (goo.Name == GooKind.Bouncy) pSys.Emit(emissionCount);
        if (web.IsTorn) return;
        lastTime = Time.Now;
        var aud = Need<AudioSource>();
        if (!aud.IsPlaying)
        {
            aud.Clip = Chance.Pick(audClips);
            aud.Play();
        }
        web.look.PunchScale(new Vector3(0, 0.2f, 0), 0.6f);
        goo.Send(Messages.PlaySound, "Web", required: false);
        goo.Send(Messages.ReactToWeb, GameObject, required: false);
    }

    // No scene sets these.
    public int emissionCount = 6;

    /// <summary>Seconds in which they don't answer again.</summary>
    public float cooldownTime = 0.4f;
}
