using static Pao.Rooms.Playground.PlaygroundInteractionCounter;

namespace Pao.Rooms.Playground;

/// <summary>A toy that can be carried, thrown, stacked and bounced. It knows the ways back into the box.</summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(TargetJoint2D)), Requires(typeof(AudioSource))]
public sealed class TrampolineItem : Component, IPointerClick, IBeginDrag, IDrag, IEndDrag
{
    const float audioThresholdVelocity = 1.75f, maxMagnitude = 10, Abyss = -30;

    /// <summary>A child that lets go in a hurry doesn't lose its toy.</summary>
    const float FastestThrow = 14;

    /// <summary>Seconds for which a thrown toy still passes the rims: children throw at what they mean, not over it.</summary>
    const float Flight = 0.5f;

    public required Clip groundHit, genericHit;

    /// <summary>Walls that a carried toy passes: it needn't be lifted over the rim.</summary>
    public List<Collider2D> passable = [];

    /// <summary>What is let go over one of these is meant to fall in.</summary>
    public List<Collider2D> mouths = [];

    PlaygroundInteractionCounter? counter;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();
    TargetJoint2D Joint => field ??= Need<TargetJoint2D>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public bool isDragged { get; private set; }

    public void ResetYAxisVelocity() => Body.Velocity = Body.Velocity with { Y = 0 };

    void IPointerClick.OnPointerClick(Gesture gesture)
    {
        Audio.PlayOneShot(genericHit);
        Body.AddImpulse(new Vector2(Chance.Float(-1, 1), 4.5f) * Body.Mass);
        Body.AngularVelocity = Chance.Float(-200, 200);
    }

    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        isDragged = true;
        Stop();
        Joint.Enabled = true;
        Joint.Target = PointUnder(gesture);
        Pass(true);
        counter?.AddInteractionCount(InteractionSource.BOXITEM);
    }

    void IDrag.OnDrag(Gesture gesture) => Joint.Target = PointUnder(gesture);

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        if (!isDragged) return;
        Release();
        CallLater(nameof(MeetRims), Flight);
        float speed = Body.Velocity.Length();
        if (speed > FastestThrow) Body.Velocity *= FastestThrow / speed;
        if (mouths.Find(IsBelow) is { } mouth)
            Body.Velocity = new Vector2((mouth.Bounds.Center.X - Position.X) / Flight, Math.Min(0, Body.Velocity.Y));
    }

    protected override void Awake()
    {
        Joint.Enabled = false;
        counter = Find();
    }

    protected override void Update()
    {
        if (Position.Y < Abyss) ItemsFromBox.SharedInstance?.ReturnItemToBox(GameObject, doAnimation: false);
    }

    protected override void OnDisable()
    {
        Release();
        MeetRims();
        Stop();
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        bool isPipe = other.GameObject.Name == "WidePipe_back";
        if (!isPipe && other.GameObject.Name != "BoxBack") return;
        if (isPipe) other.GameObject.GetInParents<PeekingPipe>()?.DoSwallowAnimation();
        ItemsFromBox.SharedInstance?.ReturnItemToBox(GameObject, doAnimation: !isPipe);
    }

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        float speed = collision.RelativeVelocity.Length();
        string other = collision.Other.GameObject.Name;
        if (isDragged || speed < audioThresholdVelocity || other == "Mat") return;
        Audio.PlayOneShot(other == "Ground" ? groundHit : genericHit, Math.Clamp(speed / maxMagnitude, 0.2f, 1));
    }

    bool IsBelow(Collider2D mouth) => mouth.Bounds is var area && Position.X > area.X && Position.X < area.Right && Position.Y > area.Far;

    void Release()
    {
        isDragged = Joint.Enabled = false;
    }

    void MeetRims() => Pass(false);

    void Stop() => (Body.Velocity, Body.AngularVelocity) = (Vector2.Zero, 0);

    void Pass(bool through)
    {
        CancelCalls(nameof(MeetRims));
        Collider2D own = Need<Collider2D>();
        foreach (Collider2D wall in passable) own.Ignore(wall, through);
    }

    Vector2 PointUnder(Gesture gesture) => CanvasUtilities.GetTouchPos(GameObject.GetInParents<Canvas>()!, gesture);
}
