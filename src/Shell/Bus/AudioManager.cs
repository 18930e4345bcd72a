namespace Pao.Shell.Bus;

/// <summary>One of an <see cref="AudioManager{TBus}"/>'s sounds.</summary>
/// <param name="ringsOut">Also when the game has gone on to another scene.</param>
public sealed record NamedSound(string name, Clip? clip, float volume = 1, float pitch = 1, bool ringsOut = false)
{
    /// <summary>Made when the player wakes.</summary>
    public AudioSource? source;
}

public sealed record RandomPool(string title, params NamedSound[] sounds);

/// <summary>
/// Plays sounds for a game's bus: <c>EventManager.TriggerEvent("PlayAudio", new() { ["title"] = "Fanfar" })</c>, or a clip as
/// "audioClip"; and "PlayRandomAudio" with the title of a "randomPool".
/// </summary>
[Requires(typeof(AudioSource))]
public abstract class AudioManager<TBus> : Component where TBus : EventManager<TBus>
{
    public NamedSound[] sounds = [];
    public RandomPool[] randomPools = [];

    AudioSource Audio => field ??= Need<AudioSource>();

    public void InitAudio(NamedSound sound) => sound.source = GameObject.Add(new AudioSource
    {
        Clip = sound.clip,
        Volume = sound.volume,
        Pitch = sound.pitch,
        RingsOut = sound.ringsOut,
    });

    public void OnPlayAudio(Dictionary<string, object>? obj)
    {
        if (obj?.GetValueOrDefault("audioClip") is Clip clip) Audio.PlayOneShot(clip);
        else Play(Array.Find(sounds, sound => sound.name == Text(obj, "title")), Text(obj, "title"));
    }

    public void OnPlayRandomAudio(Dictionary<string, object>? obj)
    {
        string? title = Text(obj, "randomPool");
        RandomPool? pool = Array.Find(randomPools, pool => pool.title == title);
        Play(pool is { sounds.Length: > 0 } ? Chance.Pick(pool.sounds) : null, title);
    }

    protected override void Awake()
    {
        foreach (NamedSound sound in (NamedSound[])[.. sounds, .. randomPools.SelectMany(pool => pool.sounds)]) InitAudio(sound);
    }

    protected override void OnEnable()
    {
        EventManager<TBus>.StartListening("PlayAudio", OnPlayAudio);
        EventManager<TBus>.StartListening("PlayRandomAudio", OnPlayRandomAudio);
    }

    protected override void OnDisable()
    {
        EventManager<TBus>.StopListening("PlayAudio", OnPlayAudio);
        EventManager<TBus>.StopListening("PlayRandomAudio", OnPlayRandomAudio);
    }

    void Play(NamedSound? sound, string? title)
    {
        if (sound is null) Log.Error($"{this} has no sound '{title}'.", this);
        else sound.source!.Play();
    }

    static string? Text(Dictionary<string, object>? message, string key) => message?.GetValueOrDefault(key) as string;
}
