namespace Pao.Goos;

/// <summary>Lets a scene's music come softly, and sink while a level rests. Grown-ups can silence it, and all other sounds.</summary>
[Requires(typeof(AudioSource))]
public sealed class MusicControl : Component
{
    /// <summary>Where grown-ups' wish for silence is kept.</summary>
    public const string Muted = "musicMuted";

    const string Sounds = "SFXVolume";

    const float FadeTime = 1.5f;

    float fullVolume;
    AudioSource music = null!;

    public static bool IsMuted => Preferences.GetInt(Muted) == 1;

    /// <summary>Of everything but music.</summary>
    public static float SoundVolume
    {
        get => Preferences.GetFloat(Sounds, 1);
        set
        {
            Preferences.SetFloat(Sounds, value);
            Sound.Volume = value;
        }
    }

    public static void SetLoudness(float share)
    {
        foreach (MusicControl control in World.Scenes.FindAll<MusicControl>()) control.FadeTo(share);
    }

    /// <summary>Takes over the music that the scene has brought along.</summary>
    internal static void TakeOver(SceneBuilder scene)
    {
        foreach (GameObject root in scene.Scene.Roots)
            if (root.Get<AudioSource>() is { Loop: true, PlayOnAwake: true })
                root.Add<MusicControl>();
    }

    protected override void Awake()
    {
        Sound.Volume = SoundVolume;
        music = Need<AudioSource>();
        music.IgnoresListenerVolume = true;
        fullVolume = music.Volume;
        music.Volume = 0;
    }

    protected override void Start() => FadeTo(1);

    void FadeTo(float share) => music.FadeVolume(music.Volume, IsMuted ? 0 : share * fullVolume, fullVolume / FadeTime);
}
