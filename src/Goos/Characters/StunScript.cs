namespace Pao.Goos;

/// <summary>A place that makes goos dizzy.</summary>
public sealed class StunScript : Component
{
    public bool stunBouncy = true, stunGooey = true, stunSticky = true, stunSturdy = true;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag is not ("Goo" or "Grumlo")) return;
        bool isMeant = other.GameObject.Name switch
        {
            GooKind.Bouncy => stunBouncy,
            GooKind.Gooey => stunGooey,
            GooKind.Sticky => stunSticky,
            GooKind.Sturdy => stunSturdy,
            _ => false,
        };
        if (isMeant) other.GameObject.Send(Messages.Stun, (Position - other.GameObject.Position).ToVector2());
        else if (other.GameObject.Name == "Grumlo") other.GameObject.Send(Messages.SteamHit, required: false);
        else return;
        if (Get<AudioSource>() is { Clip: { } clip } source) source.PlayOneShot(clip);
    }
}
