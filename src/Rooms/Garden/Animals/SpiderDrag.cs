namespace Pao.Rooms.Garden;

/// <summary>A spider that can be pulled down on its thread and springs back.</summary>
public sealed class SpiderDrag : Component, IPointerDown, IPointerUp, IDrag
{
    TargetJoint2D joint = null!;
    AudioSource audio = null!;

    public void OnPointerDown(Gesture gesture)
    {
        joint.Enabled = true;
        Pull(gesture);
    }

    public void OnPointerUp(Gesture gesture)
    {
        if (!joint.Enabled) return;
        joint.Enabled = false;
        audio.Play();
    }

    public void OnDrag(Gesture gesture)
    {
        if (joint.Enabled) Pull(gesture);
    }

    protected override void Awake()
    {
        TouchArea.Ensure(GameObject);
        // Else the thread would be as long as it hangs each time when the room comes on.
        SpringJoint2D thread = Need<SpringJoint2D>();
        thread.Distance = Vector3.Distance(Position, thread.ConnectedBody!.Position);
    }

    protected override void Start()
    {
        joint = Need<TargetJoint2D>();
        joint.Enabled = false;
        audio = Need<AudioSource>();
    }

    void Pull(Gesture gesture)
    {
        Vector3 point = GameObject.GetInParents<Canvas>()!.ScreenToWorld(gesture.Position);
        joint.Target = new Vector2(point.X, point.Y);
    }
}

/// <summary>The thread that it hangs on.</summary>
public sealed class SpiderDrawLine : Component
{
    public required RectTransform lineFrom, lineTo;

    LineRenderer rend = null!;

    protected override void Start()
    {
        rend = Need<LineRenderer>();
        rend.Points.AddRange([default, default]);
    }

    protected override void Update()
    {
        rend.Points[0] = new Vector3(lineFrom.AnchoredPosition, 0);
        rend.Points[1] = new Vector3(lineTo.AnchoredPosition, 0);
    }
}
