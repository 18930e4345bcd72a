namespace Pao.Games.JuiceBar;

public sealed class JuiceFruit : JuiceBarDragable
{
    public JuiceBarController.colors color;
    public bool used;

    /// <summary>It has been refused since it was let go. Once is enough.</summary>
    bool isRefused;

    public override void On_DragEnd(Gesture gesture)
    {
        isRefused = false;
        base.On_DragEnd(gesture);
    }

    protected override void OnTriggerStay2D(Collider2D other)
    {
        base.OnTriggerStay2D(other);
        JuiceMachine machine = JuiceMachine.instance!;
        if (dragging || used || other.Name != machine.Name) return;
        if (machine.isFull)
        {
            if (!isRefused) machine.AssignColor(color);
            isRefused = true;
        }
        else if (!machine.squeezing)
        {
            used = true;
            machine.AssignColor(color);
            DestroyMe();
        }
    }
}
