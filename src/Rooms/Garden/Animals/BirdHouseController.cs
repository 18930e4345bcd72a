namespace Pao.Rooms.Garden;

/// <summary>Its birds look out one after another.</summary>
public sealed class BirdHouseController : Component
{
    /// <summary>The animations of the birds, and what each one sings.</summary>
    public List<string> birdTriggers = [];
    public List<Clip> birdSounds = [];

    Animator animator = null!;
    AudioSource audio = null!;
    int currentBird;

    public void StartBirdAnimation()
    {
        if (audio.IsPlaying) return;
        animator.Trigger(birdTriggers[currentBird]);
        audio.PlayOneShot(birdSounds[currentBird]);
        currentBird = (currentBird + 1) % birdTriggers.Count;
    }

    protected override void Awake()
    {
        animator = Need<Animator>();
        audio = Need<AudioSource>();
    }
}
