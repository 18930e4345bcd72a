namespace Pao.Rooms.Garden;

/// <summary>Its birds look out one after another.</summary>
public sealed class BirdHouseController : Component
{
    /// <summary>The animations of the birds, and what each one sings.</summary>
    public required List<string> birdTriggers;
    public required List<Clip> birdSounds;

    int currentBird;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void StartBirdAnimation()
    {
        if (Audio.IsPlaying) return;
        Animator.Trigger(birdTriggers[currentBird]);
        Audio.PlayOneShot(birdSounds[currentBird]);
        currentBird = (currentBird + 1) % birdTriggers.Count;
    }
}
