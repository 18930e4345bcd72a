namespace Pao.Rooms.Props;

/// <summary>What is heard through the window: one sound by day, another by night. They come and go softly.</summary>
[Requires(typeof(AudioSource))]
public sealed class Ambience : DayNightToggler
{
    const float FadeSeconds = 0.7f;

    public string day = "", night = "";

    public float volume = 0.6f;

    SoundShelf? shelf;
    string playing = "", wanted = "";

    AudioSource Audio => field ??= Need<AudioSource>();

    public override void ToggleDayNightState(string time) => wanted = time == DayNightEventManager.Night ? night : day;

    protected override void Awake()
    {
        Audio.Loop = true;
        shelf = GameObject.GetInParents<SoundShelf>();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        (playing, Audio.Volume) = ("", 0);
    }

    protected override void Update()
    {
        if (playing == wanted && Audio.Volume == volume) return;
        float step = volume * Time.Delta / FadeSeconds;
        if (playing == wanted) Audio.Volume = Math.Min(volume, Audio.Volume + step);
        else if (Audio.Volume > 0) Audio.Volume -= step;
        else
        {
            playing = wanted;
            Audio.Clip = shelf?.Find(wanted);
            Audio.Play();
        }
    }
}
