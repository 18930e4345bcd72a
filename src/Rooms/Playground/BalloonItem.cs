namespace Pao.Rooms.Playground;

/// <summary>Pops under a finger or a toy. What is left of it falls, and is gone when it lands.</summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(AudioSource)), Requires(typeof(TouchButton))]
public sealed class BalloonItem : Component
{
    public Sprite? poppedBalloon;

    public bool IsPopped { get; private set; }

    public void PopBalloon()
    {
        if (IsPopped) return;
        IsPopped = true;
        Need<SpriteRenderer>().Sprite = poppedBalloon;
        Rigidbody2D body = Need<Rigidbody2D>();
        (body.Freeze, body.GravityScale, body.Drag) = (Freeze2D.None, 1, 1);
        Need<AudioSource>().Play();
        Need<TouchButton>().Interactable = false;
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (IsPopped && other.GameObject.Name == "TrampolineSlot") GameObject.Destroy();
    }

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        // Scraps leave the balloon whole that comes up beside them.
        if (collision.Other.GameObject.Get<BalloonItem>() != null) return;
        if (IsPopped) GameObject.Destroy();
        else PopBalloon();
    }
}
