namespace Pao.Goos.Journey;

/// <summary>The sounds of all maps. However fast a child drums on a stone, it doesn't make a heap of snores.</summary>
[Requires(typeof(SoundShelf))]
public sealed class MenuSfxScript : Component
{
    const float Apart = 0.1f, HigherEachTime = 0.2f, PlopVolume = 0.8f;

    readonly Dictionary<string, double> lastPlayed = [];
    AudioSource plops = null!;
    float pitch = 1;

    public Clip? Find(string sound) => Need<SoundShelf>().Find(sound);

    public void PlayOkSound() => PlaySound("plop");

    public void PlayBackSound() => PlaySound("page");

    /// <summary>Something snores on.</summary>
    public void PlayDeniedSound() => PlaySound("snore");

    public void PlayPaperSound() => PlaySound("page");

    /// <summary>The next card comes to the middle.</summary>
    public void PlayMenuMove() => PlaySound("plop");

    /// <summary>A call that is heard on, whatever comes next.</summary>
    public void PlayLevelSelectSound() => PlaySound("choose-level");

    /// <summary>The goos set out.</summary>
    public void PlayStartMoveSound() => PlaySound("giggle");

    /// <summary>They have come to another stone.</summary>
    public void PlayMoveSound() => PlaySound("plop");

    public void PlayEnterWorldSound() => PlaySound("page");

    public void PlayWorldOpenSound() => PlaySound("wake");

    /// <summary>The letter to grown-ups is put away.</summary>
    public void PlayBackOptionSound() => PlaySound("page");

    /// <summary>The dots of a way that opens: a tune that climbs for as long as somebody looks at the map.</summary>
    /// <param name="ways">How many light up together: each sounds softer, and their tune climbs as slowly as that of one.</param>
    public void PlayPlop(int ways)
    {
        plops.Pitch = pitch;
        pitch += HigherEachTime / ways;
        plops.PlayOneShot(Find("plop"), PlopVolume / ways);
    }

    public void PlaySound(string sound)
    {
        if (lastPlayed.TryGetValue(sound, out double before) && Time.UnscaledNow <= before + Apart) return;
        lastPlayed[sound] = Time.UnscaledNow;
        Sound.Play(Find(sound));
    }

    protected override void Awake() => plops = GameObject.Add<AudioSource>();
}
