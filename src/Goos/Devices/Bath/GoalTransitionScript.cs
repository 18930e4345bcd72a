namespace Pao.Goos;

/// <summary>
/// The way to a chase's next screen. The first goos that come take all others along, wherever they are, and the door falls shut behind
/// them.
/// </summary>
public sealed class GoalTransitionScript : Component, ISignals
{
    const float GlideTime = 1.6f, Nearby = 5, Apart = 0.35f, Afterwards = 2.5f;

    /// <summary>How many must come.</summary>
    public int triggerLimit = 1;

    public GameObject[] goos = [];
    public required GameObject door;
    public Vector2 doorway, target;

    /// <summary>All that stands on the two screens. The next one sleeps until somebody comes, and the one before goes to sleep.</summary>
    public GameObject thisPart = null!, nextPart = null!;

    /// <summary>They show the way until somebody has come.</summary>
    public required GameObject goalGlow, goalSparkles;

    public GameObject? objectsToActivateWhenTriggered;

    /// <summary>So many seconds they hesitate before they follow.</summary>
    public float delayGooReactivationBy;

    /// <summary>What lies behind them is seen a little longer, and then this goes off as well.</summary>
    public bool disableAfterFinished;

    readonly HashSet<GameObject> visitors = [];
    int goosTransitioned;
    bool hasBeenTriggered;

    IEnumerable<Signal> ISignals.Signals =>
        [new(door, Messages.Activate), new(door, Messages.Deactivate), new(objectsToActivateWhenTriggered, Messages.Activate)];

    public void TransitionConfirmation() => goosTransitioned++;

    protected override void Start() => goalGlow.Add(new SimpleResizeScript { targetScale = 1.35f, loopDuration = 1.8f });

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (hasBeenTriggered || !GooKind.IsName(other.GameObject.Name)) return;
        visitors.Add(other.GameObject);
        if (visitors.Count < triggerLimit) return;
        hasBeenTriggered = true;
        objectsToActivateWhenTriggered.Send(Messages.Activate);
        nextPart.IsActive = true;
        goalGlow.IsActive = goalSparkles.IsActive = false;
        goos.Send(Messages.DisableTouch);
        StartRoutine(WalkOn());
    }

    protected override void OnTriggerExit2D(Collider2D other) => visitors.Remove(other.GameObject);

    IEnumerator<Wait> WalkOn()
    {
        FadeInGrumloeMusic();
        Camera.Main!.GameObject.MoveTo(Axis.X, nextPart.Position.X, GlideTime, Ease.InOutSine);
        if (delayGooReactivationBy > 0) yield return Wait.Seconds(delayGooReactivationBy);
        door.Send(Messages.Activate);
        foreach ((int i, GameObject goo) in goos.Index()) goo.Need<MoveToScript>().MoveToConfirm(PlaceFor(i), GameObject);
        yield return Wait.Seconds(GlideTime);
        foreach (GameObject late in goos.Where(goo => goo.Position.X < doorway.X - Nearby))
        {
            late.Position = new Vector3(doorway, late.Position.Z); // nobody sees it any more
            yield return Wait.Seconds(Apart);
        }
        while (goosTransitioned < goos.Length) yield return Wait.Frame;
        door.Send(Messages.Deactivate);
        goos.Send(Messages.EnableTouch);
        if (disableAfterFinished)
        {
            yield return Wait.Seconds(Afterwards);
            GameObject.IsActive = false;
        }
        thisPart.IsActive = false;
    }

    /// <summary>He is near.</summary>
    static void FadeInGrumloeMusic() => World.Scenes.Find("Music").Send(Messages.FadeInGrumloeMusic, required: false);

    Vector3 PlaceFor(int goo)
    {
        const float fromMiddle = 1.9f;
        (float sin, float cos) = MathF.SinCos(MathF.Tau * (goo + 0.5f) / goos.Length);
        return new Vector3(target + fromMiddle * new Vector2(cos, sin), 0);
    }
}
