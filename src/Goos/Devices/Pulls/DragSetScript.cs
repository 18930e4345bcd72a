namespace Pao.Goos;

/// <summary>So sticky on the floor that everybody only creeps through it.</summary>
public sealed class DragSetScript : Component
{
    public float dragToSet = 15;
    public required Clip squelch;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo") return;
        other.GameObject.Send(Messages.SetDrag, dragToSet);
        Sound.Play(squelch);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Goo") other.GameObject.Send(Messages.SetOriginalDrag);
    }
}
