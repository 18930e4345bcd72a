namespace Pao.Rooms.Garden;

/// <summary>Leaves that stir. Their animation says when they are heard.</summary>
public sealed class NettleLeafController : Component
{
    /// <summary>What it does at rest.</summary>
    public required Animation idleClip;

    public required Clip myLeafSound;

    float randomCycleOffset;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void OnLeafClicked() => Animator.Trigger("StartAnimation");

    public void playAudio()
    {
        Audio.Time = 0;
        Audio.Play();
    }

    protected override void Start()
    {
        Audio.Clip = myLeafSound;
        randomCycleOffset = Chance.Float() * idleClip.Length;
        Animator.Set("RandomCycleOffset", randomCycleOffset);
    }
}
