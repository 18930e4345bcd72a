namespace Pao.Goos;

/// <summary>Too deep for goos, until a stone lies in it and they can step on its head. Only the bouncy one flies over.</summary>
public sealed class DitchScript : Component
{
    /// <summary>Where the stone will lie. Null can't be filled.</summary>
    public Collider2D? solid;

    public GameObject? fillSprites;
    public ParticleSystem fillEffect = null!;
    public Clip? fillSound;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Boulder" && solid is { IsTrigger: false }) FillTheDitch(other.GameObject);
        if (other.GameObject.Tag != "Goo" || other.GameObject.Name == GooKind.Bouncy) return;
        other.GameObject.Send(Messages.PlaySound, "Web", required: false);
        other.GameObject.Send(Messages.PlayAnimation, "spider", required: false);
    }

    void FillTheDitch(GameObject boulder)
    {
        solid!.IsTrigger = true;
        boulder.IsActive = false;
        fillSprites!.IsActive = true;
        fillSprites.PunchScale(0.15f, 0.6f);
        fillEffect.Emit(14);
        Sound.Play(fillSound);
    }
}
