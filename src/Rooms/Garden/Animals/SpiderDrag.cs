namespace Pao.Rooms.Garden;

/// <summary>A spider that can be pulled down on its thread and springs back.</summary>
[Requires(typeof(TakenAtOnce))]
public sealed class SpiderDrag : Component, IBeginDrag, IDrag, IEndDrag
{
    TargetJoint2D Joint => field ??= Need<TargetJoint2D>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void OnBeginDrag(Gesture gesture)
    {
        Joint.Enabled = true;
        Pull(gesture);
    }

    public void OnDrag(Gesture gesture) => Pull(gesture);

    public void OnEndDrag(Gesture gesture)
    {
        Joint.Enabled = false;
        Audio.Play();
    }

    protected override void Awake()
    {
        TouchArea.Ensure(GameObject);
        // Else the thread would be as long as it hangs each time when the room comes on.
        SpringJoint2D thread = Need<SpringJoint2D>();
        thread.Distance = Vector3.Distance(Position, thread.ConnectedBody!.Position);
    }

    protected override void Start() => Joint.Enabled = false;

    void Pull(Gesture gesture)
    {
        Vector3 point = GameObject.GetInParents<Canvas>()!.ScreenToWorld(gesture.Position);
        Joint.Target = new Vector2(point.X, point.Y);
    }
}

/// <summary>The thread that it hangs on.</summary>
public sealed class SpiderDrawLine : Component
{
    public required RectTransform lineFrom, lineTo;

    LineRenderer Line => field ??= Need<LineRenderer>();

    protected override void Start() => Line.Points.AddRange([default, default]);

    protected override void Update()
    {
        Line.Points[0] = new Vector3(lineFrom.AnchoredPosition, 0);
        Line.Points[1] = new Vector3(lineTo.AnchoredPosition, 0);
    }
}
