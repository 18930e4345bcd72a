/*
 * Counts answers and, at the fifth, has the echo sing the latest words it heard to the drums.
 * Recorder and PumloMicrophoneController hand their clips to Remember, which keeps the words and
 * goes on to NoteAnswer, and that starts the Sing routine. Sing waits for quiet, shuts the
 * microphone controls off, lasts as long as the drums, then brings the controls back and finishes
 * the game.
 */
namespace Pao.Games.TalkBack;

/// <summary>After some answers the echo sings the last thing that was said, and all the valley moves to it.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(BentVoice))]
public sealed class EchoSong : Component
{
    /// <summary>The state of a mountain that sings along.</summary>
    public const string InChoir = "in choir";

    const int Answers = 5;

    public required GameKit kit;
    public required PumloController pumlo;
    public required PumloMicrophoneController button;
    public required AudioSource drums;
    public required Animator[] mountains;
    public required Character guest;

    /// <summary>What the hand shows to whoever can't be heard.</summary>
    public required GameObject[] places;

    /// <summary>Sung when nothing was said.</summary>
    public required Clip la;

    float[] words = [];
    int rate;

    /// <summary>
    /// True from the last acorn on, even while Sing still waits, so that no second song starts.
    /// </summary>
    public bool IsSinging { get; private set; }

    public void Begin()
    {
        words = [];
        kit.acorns.Begin(Answers);
    }

    /// <summary>False if nothing was said.</summary>
    public bool Remember(Clip said)
    {
        if (Singing.FindWords(said) is not { Length: > 0 } heard) return false;
        (words, rate) = (heard, said.Rate);
        NoteAnswer();
        return true;
    }

    public void NoteAnswer()
    {
        if (IsSinging || kit.IsOver) return;
        kit.acorns.Add();
        if (kit.acorns.Ripe < Answers) return;
        IsSinging = true;
        StartRoutine(Sing());
    }

    internal Hint? NextMove()
    {
        if (IsSinging || kit.IsOver) return null;
        if (button.recording) return button.StopButton.IsActive ? new Hint(button.StopButton) : null;
        if (!pumlo.IsIdle) return null;
        // With access, even counts point at the button and odd ones at a place: with three places,
        // 1 gives places[1] and 3 gives places[0].
        return button.HasAccess && kit.acorns.Ripe % 2 == 0 ? new Hint(button.StartButton)
            : new Hint(places[kit.acorns.Ripe % places.Length]);
    }

    IEnumerator<Wait> Sing()
    {
        // Remember can be called while the echo still talks, so the song has to wait for it.
        yield return Wait.Until(() => pumlo.IsIdle && !button.recording && !button.listener.recording && !button.listener.playing);
        button.Rest();
        if (words.Length == 0) (words, rate) = (Singing.FindWords(la), la.Rate);
        AudioSource voice = Need<AudioSource>();
        voice.Clip = Singing.Sing(words, rate);
        drums.Play();
        voice.PlayInStepWith(drums);
        // Turn also cancels a pending StopTalking, which would otherwise end the talking in
        // mid-song.
        pumlo.Turn(Acts.Talk);
        guest.Dance();
        // The drums alone set the length, so a looping clip would never let the song end.
        for (int beat = 0; drums.IsPlaying; beat++)
        {
            mountains[beat % mountains.Length].Play(InChoir, 0.1f);
            yield return Wait.Seconds(2 * Singing.Beat);
        }
        pumlo.StopTalking();
        guest.Rest();
        guest.Cheer();
        IsSinging = false;
        // Rest left HasAccess alone, so it still tells which button to bring back.
        button.SetAccess(button.HasAccess);
        kit.Finish(kit.again);
    }
}
