namespace Pao.Goos;

/// <summary>
/// The game's music. It lives on an object of its own that outlives the scenes, so a song goes on when a level begins anew or the next one
/// has the same. <see cref="MusicConfig"/> says what each scene sounds like; grown-ups can silence the music, and all other sounds.
/// </summary>
public sealed class MusicControl : RulpotDontDestroyOnLoad
{
    /// <summary>Where grown-ups' wishes are kept.</summary>
    public const string Muted = "musicMuted", Volume = "MusicVolume", Sounds = "SFXVolume";

    /// <summary>How loud the sources are when nobody wishes for less.</summary>
    const float Loudest = 0.5f;

    const float FadeTime = 1.6f;

    /// <summary>The scene's song, and what is heard beside it while Grumlo is near.</summary>
    public required AudioSource primaryAud, secondaryAud;

    string? song, nextSong;
    bool isSilent, isGrumloNear;

    /// <summary>How much of each is heard now, from 0 to 1.</summary>
    float primaryShare, secondaryShare;

    /// <summary>Less than 1 while the game rests.</summary>
    float volumeFactor = 1, targetVolumeFactor = 1;

    /// <summary>Null outside the game.</summary>
    public static MusicControl? Instance => World.Scenes.Find<MusicControl>();

    /// <summary>Gives a scene its music.</summary>
    internal static void Build(SceneBuilder scene) => scene.Add<MusicPlayer>();

    /// <summary>Of everything but music.</summary>
    public static void UpdateAudioListenerVolume() => Sound.Volume = Preferences.GetFloat(Sounds, 1);

    /// <summary>The same song goes on; another one takes its turn softly.</summary>
    public void PlayLevelMusic(string scene)
    {
        UpdateAudioListenerVolume();
        MusicVolumeToFull();
        MusicConfig music = MusicConfig.Of(scene);
        GooEcho.MoveTo(music.echoes);
        PlaySong(music.primaryMusicClip, music.secondaryMusicClip);
    }

    /// <param name="besideIt">A second voice, as long and as fast.</param>
    public void PlaySong(string file, string? besideIt = null)
    {
        nextSong = file;
        Clip? second = besideIt is null ? null : Clip.Load(besideIt);
        if (secondaryAud.Clip != second) (secondaryAud.Clip, secondaryShare) = (second, 0);
        FadeIn();
    }

    public void FadeIn() => (isSilent, isGrumloNear) = (false, true);

    public void FadeOut() => (isSilent, isGrumloNear) = (true, false);

    // Called by those who meet him
    public void FadeInGrumloeMusic() => isGrumloNear = true;

    public void FadeOutGrumloeMusic() => isGrumloNear = false;

    public void MusicVolumeToHalf() => targetVolumeFactor = 0.5f;

    public void MusicVolumeToFull() => targetVolumeFactor = 1;

    protected override void Update()
    {
        if (song != nextSong && primaryShare == 0) Begin();
        bool isChanging = song != nextSong;
        volumeFactor = Near(volumeFactor, targetVolumeFactor);
        primaryShare = Near(primaryShare, isSilent || isChanging ? 0 : 1);
        secondaryShare = Near(secondaryShare, isGrumloNear && !isChanging && secondaryAud.Clip != null ? 1 : 0);
        float full = Preferences.GetInt(Muted) == 1 ? 0 : Preferences.GetFloat(Volume, 1) * Loudest * volumeFactor;
        full /= 1 + secondaryShare / 2; // together they are as loud as one
        (primaryAud.Volume, secondaryAud.Volume) = (primaryShare * full, secondaryShare * full);
        if (secondaryShare > 0 && !secondaryAud.IsPlaying) secondaryAud.PlayInStepWith(primaryAud);

        static float Near(float now, float target)
        {
            float step = Time.UnscaledDelta / FadeTime;
            return Math.Clamp(target, now - step, now + step);
        }
    }

    void Begin()
    {
        song = nextSong!;
        primaryAud.Clip = Clip.Load(song);
        primaryAud.Play();
        secondaryAud.Stop();
    }

    /// <summary>Each scene has one.</summary>
    sealed class MusicPlayer : Component
    {
        protected override void Start() => (Instance ?? Add()).PlayLevelMusic(GameObject.Scene.Name);

        static MusicControl Add()
        {
            var music = new GameObject("Music");
            AudioSource primary = Channel(music), secondary = Channel(new GameObject("SecondaryMusic", music));
            return music.Add(new MusicControl { primaryAud = primary, secondaryAud = secondary });
        }

        static AudioSource Channel(GameObject owner) =>
            owner.Add(new AudioSource { Loop = true, Volume = 0, IgnoresListenerVolume = true });
    }
}
