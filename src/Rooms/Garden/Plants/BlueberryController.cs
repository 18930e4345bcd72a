namespace Pao.Rooms.Garden;

/// <summary>Each berry sounds a little different, and sways in a time of its own.</summary>
public sealed class BlueberryController : Component
{
    public Clip? berrySound;

    /// <summary>What it does at rest.</summary>
    public required Animation berryAnimation;

    public float pitchRange = 0.6f;

    Animator animator = null!;
    AudioSource audio = null!;
    float randomCycleOffset;

    public void OnBlueberryClicked()
    {
        animator.Trigger("Grow");
        audio.Play();
    }

    protected override void Start()
    {
        animator = Need<Animator>();
        audio = Need<AudioSource>();
        audio.Clip = berrySound;
        audio.Pitch += pitchRange * (Chance.Float() - 0.5f);
        randomCycleOffset = Chance.Float() * berryAnimation.Length;
        animator.Set("RandomCycleOffset", randomCycleOffset / berryAnimation.Length);
    }
}
