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
    public Clip? grabSound, ungrabSound;

    SliderJoint2D tailSlider = null!;
    HingeJoint2D headHinge = null!;
    SimpleMoveToScript headMovetoScript = null!;
    Routine? grab;
    bool measureTailPosition, stickyConnected;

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
        tailSlider.UsesMotor = true;
        Sound.Play(ungrabSound);
    }

    protected override void Start()
    {
        tailSlider = grabberTailpiece.Need<SliderJoint2D>();
        (headHinge, headMovetoScript) = (grabberHeadpiece.Need<HingeJoint2D>(), grabberHeadpiece.Need<SimpleMoveToScript>());
        headHinge.ConnectedBody = fruityEnd.Need<Rigidbody2D>();
        headMovetoScript.targetObject = fruityEnd;
        Hold(true);
        Withdraw();
    }

    protected override void Update()
    {
        // If sticky comes along it goes on pulling.
        if (!measureTailPosition || stickyConnected || !tailSlider.IsAtUpperLimit) return;
        var shoulder = grabberTailpiece.Need<Rigidbody2D>();
        (shoulder.Kind, shoulder.Velocity) = (BodyKind.Kinematic, Vector2.Zero);
        measureTailPosition = tailSlider.UsesMotor = false;
        grabEnd.IsActive = true;
    }

    /// <summary>What it holds it carries over everybody's heads.</summary>
    void Hold(bool holds) => isConnected = headHinge.Enabled = fruityEnd.Need<Collider2D>().IsTrigger = holds;

    void Withdraw()
    {
        headMovetoScript.Enabled = false;
        elbow.Enabled = tailSlider.UsesMotor = measureTailPosition = true;
    }

    void Grab()
    {
        tailSlider.UsesMotor = elbow.Enabled = false;
        headMovetoScript.Enabled = true;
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
