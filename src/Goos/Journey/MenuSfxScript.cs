namespace Pao.Goos.Journey;

/// <summary>The sounds of all maps. However fast a child drums on a stone, it doesn't make a heap of snores.</summary>
[Requires(typeof(SoundShelf))]
public sealed class MenuSfxScript : Component
{
    const float Apart = 0.1f;

    readonly Dictionary<string, double> lastPlayed = [];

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

    public void PlaySound(string sound)
    {
        if (lastPlayed.TryGetValue(sound, out double before) && Time.UnscaledNow <= before + Apart) return;
        lastPlayed[sound] = Time.UnscaledNow;
        Sound.Play(Find(sound));
    }
}
