namespace Pao.Goos;

/// <summary>Sends its motors back again and again.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class JointSawingScript : Component
{
    /// <summary>It never stops.</summary>
    const float Softly = 0.6f;

    /// <summary>Seconds for one way.</summary>
    public float counterLimit = 1;

    public Clip? creak;

    float counter;

    protected override void Update()
    {
        counter += Time.Delta;
        if (counter < counterLimit) return;
        counter = 0;
        if (affectHingeMotor && Get<HingeJoint2D>() is { } hinge) hinge.Motor = Back(hinge.Motor);
        if (affectSliderMotor && Get<SliderJoint2D>() is { } slider) slider.Motor = Back(slider.Motor);
        Need<Rigidbody2D>().WakeUp(); // it may have fallen asleep at its limit
        Sound.Play(creak, Softly);
    }

    static JointMotor2D Back(JointMotor2D motor) => motor with { Speed = -motor.Speed };

    // No scene sets these.
    public bool affectSliderMotor = true, affectHingeMotor = true;
}
