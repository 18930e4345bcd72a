namespace Pao.Goos;

/// <summary>
/// The way to a chase's next screen. The first goo that comes takes all others along, wherever they are, and the door falls shut behind
/// them.
/// </summary>
public sealed class GoalTransitionScript : Component, ISignals
{
    const float GlideTime = 1.6f, Nearby = 5, Apart = 0.35f;

    public GameObject[] goos = [];
    public GameObject door = null!;
    public Vector2 doorway, target;

    /// <summary>The x of the next screen's middle.</summary>
    public float nextPart;

    int goosTransitioned;
    bool hasBeenTriggered;

    IEnumerable<Signal> ISignals.Signals => [new(door, Messages.Activate), new(door, Messages.Deactivate)];

    public void TransitionConfirmation() => goosTransitioned++;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (hasBeenTriggered || !GooKind.IsName(other.GameObject.Name)) return;
        hasBeenTriggered = true;
        StartRoutine(WalkOn());
    }

    IEnumerator<Wait> WalkOn()
    {
        door.Send(Messages.Activate);
        foreach ((int i, GameObject goo) in goos.Index()) goo.Need<MoveToScript>().MoveToConfirm(PlaceFor(i), GameObject);
        Camera.Main!.GameObject.MoveTo(Axis.X, nextPart, GlideTime, Ease.InOutSine);
        yield return Wait.Seconds(GlideTime);
        foreach (GameObject late in goos.Where(goo => goo.Position.X < doorway.X - Nearby))
        {
            late.Position = new Vector3(doorway, late.Position.Z); // nobody sees it any more
            yield return Wait.Seconds(Apart);
        }
        while (goosTransitioned < goos.Length) yield return Wait.Frame;
        door.Send(Messages.Deactivate);
        foreach (GameObject goo in goos) goo.Send(Messages.EnableTouch);
    }

    Vector3 PlaceFor(int goo)
    {
        const float fromMiddle = 1.9f;
        (float sin, float cos) = MathF.SinCos(MathF.Tau * (goo + 0.5f) / goos.Length);
        return new Vector3(target + fromMiddle * new Vector2(cos, sin), 0);
    }
}
