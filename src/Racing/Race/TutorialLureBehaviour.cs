namespace Pao.Racing;

/// <summary>Points at a pedal until a foot has rested there for a while. It also goes when it is tapped itself.</summary>
[Requires(typeof(AudioSource))]
public sealed class TutorialLureBehaviour : Component
{
    public float minPressDuration = 0.6f;

    public required Clip hideAudio;

    float currentPressDuration;
    bool isPressed, isDepleted;

    public void StartPress() => (isPressed, currentPressDuration) = (true, 0);

    public void StopPress() => isPressed = false;

    public void Click() => HideTutorialLure();

    protected override void FixedUpdate()
    {
        if (!isPressed) return;
        currentPressDuration += Time.FixedStep;
        if (currentPressDuration >= minPressDuration) HideTutorialLure();
    }

    void HideTutorialLure()
    {
        if (isDepleted) return;
        isDepleted = true;
        Need<AudioSource>().PlayOneShot(hideAudio);
        GameObject.ScaleTo(0, 0.35f, Ease.InBack);
    }
}
