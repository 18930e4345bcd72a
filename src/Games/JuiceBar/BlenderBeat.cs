namespace Pao.Games.JuiceBar;

/// <summary>While the machine squeezes, it plays along with the music.</summary>
public sealed class BlenderBeat : Component
{
    public required JuiceMachine machine;
    public required AudioSource beat;

    AudioSource? music;

    protected override void Start() => music = World.Scenes.Find("juice-samba")?.Get<AudioSource>();

    protected override void Update()
    {
        if (machine.squeezing == beat.IsPlaying) return;
        if (!machine.squeezing) beat.Stop();
        else if (music != null) beat.PlayInStepWith(music);
        else beat.Play();
    }
}
