namespace Pao.Goos;

/// <summary>
/// A long arm that holds a fruit. It gives way to whoever pulls, draws back when they let go, and fetches the fruit when it has lost it.
/// </summary>
public sealed class ForestSliderDoorScript : Component
{
    const float Near = 1, Look = 0.1f;

    /// <summary>The hand, and the shoulder on its rail.</summary>
    public required GameObject grabberHeadpiece, grabberTailpiece;

    /// <summary>Seen while the arm is drawn in.</summary>
    public required GameObject grabEnd;

    public required GameObject fruityEnd;

    /// <summary>Between hand and shoulder, unless the hand is after its fruit.</summary>
    public required SpringJoint2D elbow;

    public required ParticleSystem detachEffect;
    public required Clip grabSound, ungrabSound;

    Routine? grab;
    bool measureTailPosition, stickyConnected;

    SliderJoint2D TailSlider => field ??= grabberTailpiece.Need<SliderJoint2D>();
    HingeJoint2D HeadHinge => field ??= grabberHeadpiece.Need<HingeJoint2D>();
    SimpleMoveToScript HeadMover => field ??= grabberHeadpiece.Need<SimpleMoveToScript>();

    /// <summary>It holds its fruit.</summary>
    public bool isConnected { get; private set; } = true;

    /// <summary>Sticky has hold of its fruit.</summary>
    public void Stick()
    {
        stickyConnected = true;
        grabberTailpiece.Need<Rigidbody2D>().Kind = BodyKind.Dynamic;
    }

    public void Unstick()
    {
        stickyConnected = false;
        if (isConnected) Withdraw();
        else Grab();
    }

    /// <summary>It lets go of its fruit.</summary>
    public void StopGrab()
    {
        if (!isConnected) return;
        detachEffect.Emit(8);
        Hold(false);
        grabEnd.IsActive = false;
        TailSlider.UsesMotor = true;
        Sound.Play(ungrabSound);
    }

    protected override void Start()
    {
        HeadHinge.ConnectedBody = fruityEnd.Need<Rigidbody2D>();
        HeadMover.targetObject = fruityEnd;
        Hold(true);
        Withdraw();
    }

    protected override void Update()
    {
        // If sticky comes along it goes on pulling.
        if (!measureTailPosition || stickyConnected || !TailSlider.IsAtUpperLimit) return;
        var shoulder = grabberTailpiece.Need<Rigidbody2D>();
        (shoulder.Kind, shoulder.Velocity) = (BodyKind.Kinematic, Vector2.Zero);
        measureTailPosition = TailSlider.UsesMotor = false;
        grabEnd.IsActive = true;
    }

    /// <summary>What it holds it carries over everybody's heads.</summary>
    void Hold(bool holds) => isConnected = HeadHinge.Enabled = fruityEnd.Need<Collider2D>().IsTrigger = holds;

    void Withdraw()
    {
        HeadMover.Enabled = false;
        elbow.Enabled = TailSlider.UsesMotor = measureTailPosition = true;
    }

    void Grab()
    {
        TailSlider.UsesMotor = elbow.Enabled = false;
        HeadMover.Enabled = true;
        grab?.Stop();
        grab = StartRoutine(Reach());
    }

    IEnumerator<Wait> Reach()
    {
        while (Vector2.Distance(grabberHeadpiece.Position.ToVector2(), fruityEnd.Position.ToVector2()) >= Near)
            yield return Wait.Seconds(Look);
        Hold(true);
        Sound.Play(grabSound);
        Withdraw();
    }
}
