namespace Pao.Goos;

/// <summary>A net that holds everybody but the bouncy goo, who bursts it.</summary>
public sealed class WebScript : Component
{
    public GameObject look = null!;
    public Collider2D solid = null!;
    public ParticleSystem shreds = null!;
    public Clip? twang, hold;

    Vector3 size;

    public bool IsTorn => solid.IsTrigger;

    /// <summary>Also what a blast does.</summary>
    public void Explode()
    {
        if (IsTorn) return;
        solid.IsTrigger = true;
        Sound.Play(twang);
        shreds.Emit(16);
        look.ScaleTo(Axis.Y, 0.05f, 0.3f, Ease.InBack);
        look.FadeTo(0, 0.5f, Ease.InQuad);
    }

    /// <summary>Whole again.</summary>
    public void PlayCreationSound()
    {
        solid.IsTrigger = false;
        Sound.Play(hold);
        look.ScaleTo(size, 0.5f, Ease.OutElastic);
        look.FadeTo(1, 0.2f);
    }

    protected override void Awake() => size = look.LocalScale;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (IsTorn || other.GameObject.Tag != "Goo") return;
        if (other.GameObject.Name == GooKind.Bouncy)
        {
            other.GameObject.Send(Messages.PlaySound, "WallDestroyed");
            Explode();
            return;
        }
        Sound.Play(hold);
        look.PunchScale(new Vector3(0, 0.2f, 0), 0.6f);
        other.GameObject.Send(Messages.PlaySound, "Web");
        other.GameObject.Send(Messages.ReactToWeb, GameObject);
    }
}
