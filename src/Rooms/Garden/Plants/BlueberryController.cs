namespace Pao.Rooms.Garden;

/// <summary>Each berry sounds a little different, and sways in a time of its own.</summary>
public sealed class BlueberryController : Component
{
    public required Clip berrySound;

    /// <summary>What it does at rest.</summary>
    public required Animation berryAnimation;

    public float pitchRange = 0.6f;

    float randomCycleOffset;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void OnBlueberryClicked()
    {
        Animator.Trigger("Grow");
        Audio.Play();
    }

    protected override void Start()
    {
        Audio.Clip = berrySound;
        Audio.Pitch += pitchRange * (Chance.Float() - 0.5f);
        randomCycleOffset = Chance.Float() * berryAnimation.Length;
        Animator.Set("RandomCycleOffset", randomCycleOffset / berryAnimation.Length);
    }
}
