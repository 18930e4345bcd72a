namespace Pao.Games.Torch;

/// <summary>Somebody asleep who only grunts when touched.</summary>
[Requires(typeof(AudioSource))]
public sealed class Nudge : Component
{
    public required Clip grunt;
    public required GameObject shaken;

    public void Tap()
    {
        AudioSource voice = Need<AudioSource>();
        voice.Stop();
        voice.PlayOneShot(grunt);
        shaken.PunchRotation(4, 0.8f);
    }
}
