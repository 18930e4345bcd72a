namespace Pao.Rooms.Garden;

/// <summary>Leaves that stir. Their animation says when they are heard.</summary>
public sealed class NettleLeafController : Component
{
    /// <summary>What it does at rest.</summary>
    public required Animation idleClip;

    public Clip? myLeafSound;

    Animator anim = null!;
    AudioSource audio = null!;
    float randomCycleOffset;

    public void OnLeafClicked() => anim.Trigger("StartAnimation");

    public void playAudio()
    {
        audio.Time = 0;
        audio.Play();
    }

    protected override void Start()
    {
        anim = Need<Animator>();
        audio = Need<AudioSource>();
        audio.Clip = myLeafSound;
        randomCycleOffset = Chance.Float() * idleClip.Length;
        anim.Set("RandomCycleOffset", randomCycleOffset);
    }
}
