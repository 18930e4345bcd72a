namespace Pao.Goos;

/// <summary>Sends its motor back again and again.</summary>
[Requires(typeof(HingeJoint2D))]
public sealed class JointSawingScript : Component
{
    /// <summary>Seconds for one way.</summary>
    public float counterLimit = 1;

    public Clip? creak;

    float counter;

    protected override void Update()
    {
        counter += Time.Delta;
        if (counter < counterLimit) return;
        counter = 0;
        var hinge = Need<HingeJoint2D>();
        hinge.Motor = hinge.Motor with { Speed = -hinge.Motor.Speed };
        Need<Rigidbody2D>().WakeUp(); // it may have fallen asleep at its limit
        Sound.Play(creak);
    }
}
