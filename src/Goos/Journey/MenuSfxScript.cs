namespace Pao.Goos.Journey;

/// <summary>The sounds of all maps. However fast a child drums on a stone, it doesn't make a heap of snores.</summary>
[Requires(typeof(SoundShelf))]
public sealed class MenuSfxScript : Component
{
    const float Apart = 0.1f;

    readonly Dictionary<string, double> lastPlayed = [];

    public Clip? Find(string sound) => Need<SoundShelf>().Find(sound);

    public void PlaySound(string sound)
    {
        if (lastPlayed.TryGetValue(sound, out double before) && Time.UnscaledNow <= before + Apart) return;
        lastPlayed[sound] = Time.UnscaledNow;
        Sound.Play(Find(sound));
    }
}
