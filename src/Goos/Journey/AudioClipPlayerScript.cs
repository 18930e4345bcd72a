namespace Pao.Goos.Journey;

/// <summary>Plays one of several clips at each call: in turn, or any.</summary>
public sealed class AudioClipPlayerScript : Component
{
    public required Clip[] clips;
    public bool playSequence = true;

    /// <summary>Calls that come sooner are not heard.</summary>
    public float coolDown;

    double lastPlayed = double.MinValue;
    int index;

    /// <summary>A giggle of each goo.</summary>
    public static Clip[] Giggles => [.. GooKind.All.Select(kind => Giggle(kind.SoundName, 1))];

    /// <summary>All of one: "gooey".</summary>
    public static Clip[] GigglesOf(string goo) => [.. Enumerable.Range(1, 3).Select(number => Giggle(goo, number))];

    public void PlaySound()
    {
        if (Time.Now < lastPlayed + coolDown) return;
        lastPlayed = Time.Now;
        Sound.Play(playSequence ? clips[index] : Chance.Pick(clips));
        index = (index + 1) % clips.Length;
    }

    protected override void Awake()
    {
        if (startFromRandomIndex) index = Chance.Next(clips.Length);
    }

    static Clip Giggle(string goo, int number) =>
        Clip.Load(Path.Combine("Goos", "Characters", "sounds", $"{goo}-giggle-{number}.ogg"));

    // No scene sets this.
    public bool startFromRandomIndex = true;
}
