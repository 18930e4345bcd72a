namespace Pao.Goos;

/// <summary>A place that knocks goos out of the child's hand, and pushes them up its own way.</summary>
public sealed class RemoveTouchOnEnterScript : Component
{
    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Goo")
            other.GameObject.Send(Messages.Nudge, Vector3.TransformNormal(Vector3.Up, GameObject.WorldMatrix));
    }
}
