namespace Pao.Rooms.Playground;

/// <summary>The voice of somebody in the pipe.</summary>
[Requires(typeof(AudioSource))]
public sealed class PeekingHostAudioHandler : Component
{
    public required List<Clip> peekSounds, waveSounds, jumpSounds;

    string animState = "";

    public void SetAnimState(string state) => animState = state;

    /// <summary>Called by the animations.</summary>
    public void PlayRandomAnimationSound()
    {
        Log.Info($"Randomizing a sound for {animState}");
        List<Clip> sounds = animState switch { "Peek" => peekSounds, "Jump" => jumpSounds, _ => waveSounds };
        if (sounds.Count > 0) Need<AudioSource>().PlayOneShot(Chance.Pick(sounds));
    }
}
