namespace Pao.Games.Torch;

/// <summary>Whispers what there is to do, and is the last to fall asleep.</summary>
[Requires(typeof(Character))]
public sealed class NightWatch : Component
{
    /// <summary>When the song is over.</summary>
    const float Song = 13;

    public required Clip whisper;

    Routine? evening;

    Character Self => Need<Character>();

    public void Ask() => Self.Say(whisper);

    public void Listen()
    {
        Self.Show(Feeling.Joy, 2);
        evening = StartRoutine(NodOff());
    }

    public void WakeUp()
    {
        evening?.Stop();
        Self.Show(Feeling.Surprise, 1);
    }

    IEnumerator<Wait> NodOff()
    {
        yield return Wait.Seconds(Song);
        Self.Say(Line.GoodNight);
        yield return Wait.Seconds(2);
        Self.Show(Feeling.Sleep);
    }
}
