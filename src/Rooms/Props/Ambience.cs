namespace Pao.Rooms.Props;

/// <summary>What is heard through the window: one sound by day, another by night. They come and go softly.</summary>
[Requires(typeof(AudioSource))]
public sealed class Ambience : DayNightToggler
{
    const float FadeSeconds = 0.7f;

    public string day = "", night = "";

    public float volume = 0.6f;

    AudioSource source = null!;
    SoundShelf? shelf;
    string playing = "", wanted = "";

    public override void ToggleDayNightState(string time) => wanted = time == DayNightEventManager.Night ? night : day;

    protected override void Awake()
    {
        source = Need<AudioSource>();
        source.Loop = true;
        shelf = GameObject.GetInParents<SoundShelf>();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        (playing, source.Volume) = ("", 0);
    }

    protected override void Update()
    {
        if (playing == wanted && source.Volume == volume) return;
        float step = volume * Time.Delta / FadeSeconds;
        if (playing == wanted) source.Volume = Math.Min(volume, source.Volume + step);
        else if (source.Volume > 0) source.Volume -= step;
        else
        {
            playing = wanted;
            source.Clip = shelf?.Find(wanted);
            source.Play();
        }
    }
}
