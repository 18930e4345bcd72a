namespace Pao.Platformer;

/// <summary>Lets a scene's music come softly, and sink while a level rests.</summary>
[Requires(typeof(AudioSource))]
public sealed class MusicControl : Component
{
    const float FadeTime = 1.5f;

    float fullVolume;
    AudioSource music = null!;

    public static void SetLoudness(Component somebody, float share)
    {
        foreach (GameObject root in somebody.GameObject.Scene.Roots) root.Get<MusicControl>()?.FadeTo(share);
    }

    protected override void Awake()
    {
        music = Get<AudioSource>()!;
        fullVolume = music.Volume;
        music.Volume = 0;
    }

    protected override void Start() => FadeTo(1);

    void FadeTo(float share) => music.FadeVolume(music.Volume, share * fullVolume, fullVolume / FadeTime);
}
