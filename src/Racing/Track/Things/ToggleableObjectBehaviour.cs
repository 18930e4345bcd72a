namespace Pao.Racing;

/// <summary>Something with two states, which a finger changes, and a vehicle if it likes: a lamp.</summary>
public sealed class ToggleableObjectBehaviour : TouchableObjectBehaviour
{
    const float Fade = 0.1f;

    public string animTriggerOn = "On", animTriggerOff = "Off";
    public bool toggleOnCollision;

    bool isOn;

    /// <summary>Tells the animator how it goes on and off again; it stays as each of them ends.</summary>
    public void LearnBoth(Animation on, Animation off)
    {
        Animator plan = Need<Animator>();
        plan.State(animTriggerOn, on);
        plan.State(animTriggerOff, off);
        plan.FromAnyTo(animTriggerOn).When(animTriggerOn).Fade(Fade);
        plan.FromAnyTo(animTriggerOff).When(animTriggerOff).Fade(Fade);
    }

    protected override void OnEnable() => isOn = false;

    protected override void React()
    {
        Need<Animator>().Trigger(isOn ? animTriggerOff : animTriggerOn);
        isOn = !isOn;
        MakeNoise();
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (toggleOnCollision && other.GameObject.Tag == "Player") Tap();
    }
}
