namespace Pao.Goos;

/// <summary>Sets fire to whatever it touches: to the parent of each "IgnitionPoint".</summary>
public class StandaloneIgniterScript : Component
{
    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Name == IgniterScript2.Point && other.GameObject.Parent is { } owner && owner != GameObject.Parent)
            Ignite(owner);
    }

    protected virtual void Ignite(GameObject owner) => owner.Send(Messages.Activate);
}

/// <summary>Also keeps burning what it touches: a flame burns down only once it is alone.</summary>
public sealed class IgniterScript : StandaloneIgniterScript
{
    readonly List<GameObject> touched = [];

    protected override void Ignite(GameObject owner)
    {
        base.Ignite(owner);
        touched.Add(owner);
        owner.Send(Messages.StartBurntimer, required: false);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other.GameObject.Name == IgniterScript2.Point) touched.Remove(other.GameObject.Parent!);
    }

    protected override void Start() => CallRepeatedly(nameof(Feed), loopWaitTime, loopWaitTime);

    void Feed()
    {
        foreach (GameObject owner in touched.ToArray()) owner.Send(Messages.StartBurntimer, required: false);
    }

    // No scene sets this.

    /// <summary>Seconds after which it feeds them again.</summary>
    public float loopWaitTime = 0.8f;
}
