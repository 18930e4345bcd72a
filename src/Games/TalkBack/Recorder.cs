namespace Pao.Games.TalkBack;

/// <summary>
/// Listens all the time that it is enabled, and says again whatever was loud enough, until a second of quiet. The room's own sounds are
/// quiet, too. It is deaf while the app itself can be heard, or the echo would answer its own giggles.
/// </summary>
[Requires(typeof(AudioSource)), Requires(typeof(BentVoice))]
public sealed class Recorder : Component
{
    const float QuietAtEnd = 1, TimeToWake = 1, SecondsBetweenTries = 3;

    /// <summary>Seconds of what came before the first sound that wasn't quiet: words begin softly.</summary>
    const float LeadIn = 0.15f;

    /// <summary>
    /// The room, and the way through the machine, take a while after the last sound; and a microphone that was switched on crackles.
    /// </summary>
    const float RingsOn = 0.5f, Audible = 0.003f;

    public required Microphone ear;

    /// <summary>How loud a sound must be to begin a recording.</summary>
    public float sensitivity = 0.1f;

    /// <summary>The energy up to which a sound is quiet: the square of its loudness.</summary>
    public float endSensitivity = 0.1f;

    /// <summary>In seconds.</summary>
    public int maxLength = 6;

    /// <summary>Samples a second.</summary>
    public int freq = 44100;

    /// <summary>The name of the device, where there are several; "" is the usual one.</summary>
    public string microphone = "";

    public required GameObject targetObject;
    public required PumloMicrophoneController button;
    public EchoSong song = null!;
    public required AudioSource introSound, hairSound;
    public bool recording, playing;

    readonly float[] heardFromApp = new float[1024];
    Clip? audioClip, recordingClip, playbackClip;
    float[] samples = [], playbackSamples = [], beginning = [];
    int recSamples, checkedSamples, quietSamples;
    double deafUntil;

    RoomTone Room => field ??= new RoomTone(freq);

    /// <summary>The loudness up to which a sound is no part of what is said.</summary>
    float Quiet => MathF.Max(MathF.Sqrt(endSensitivity), Room.Ceiling);

    AudioSource Audio => field ??= Need<AudioSource>();
    AudioSource EffectSounds => field ??= targetObject.Need<AudioSource>();
    PumloController TargetObjectController => field ??= targetObject.Need<PumloController>();

    public void Reset()
    {
        recording = playing = false;
        ear.Stop(); // opened anew, it is the microphone that is the usual one by now
        audioClip = ear.Record(1, loops: true, freq, microphone);
        if (audioClip is null)
        {
            Log.Error("Failed to start recording.", this);
            deafUntil = Time.UnscaledNow + SecondsBetweenTries; // a sound server that starts anew takes a while
            return;
        }
        samples = new float[audioClip.Frames];
        checkedSamples = 0;
        LetRing();
    }

    /// <summary>Somebody else needs the microphone.</summary>
    public void StandBack()
    {
        CancelCalls();
        Audio.Stop();
        recording = playing = false;
    }

    public void StartRecord()
    {
        Log.Info("RECORD!");
        recordingClip = ear.Record(maxLength, rate: freq, device: microphone);
        if (recordingClip is null) return;
        recording = true;
        playbackSamples = new float[recordingClip.Frames];
        (recSamples, checkedSamples, quietSamples) = (playbackSamples.Length, 0, 0);
        CallLater(nameof(RecordTimeout), maxLength);
        TargetObjectController.Turn(Acts.Listen);
    }

    public void RecordTimeout()
    {
        Log.Info("TIMEOUT!");
        recordingClip!.Read(0, playbackSamples);
        PlayClip();
    }

    public void PlayClip()
    {
        recording = false;
        playing = true;
        ear.Stop();
        Room.Forget(); // whatever goes on after an answer is the room: it isn't answered again
        Log.Info("PLAY!");
        float[] said = [.. beginning, .. playbackSamples.AsSpan(0, recSamples)];
        Loudness.Even(said, recordingClip!.Rate);
        playbackClip = Clip.FromSamples(said, rate: recordingClip.Rate, name: nameof(playbackClip));
        Audio.Clip = playbackClip;
        Audio.Play();
        CallLater(nameof(PlayEnd), playbackClip.Length);
        CallLater(nameof(AnimEnd), MathF.Max(0, playbackClip.Length - QuietAtEnd));
        TargetObjectController.Turn(Acts.Talk);
    }

    public void AnimEnd() => TargetObjectController.Turn(Acts.Idle);

    public void PlayEnd()
    {
        Log.Info("END!");
        Reset();
        song.Remember(playbackClip!);
    }

    protected override void OnEnable() => deafUntil = Time.UnscaledNow + TimeToWake;

    protected override void OnDisable()
    {
        StandBack();
        ear.Stop();
        audioClip = recordingClip = playbackClip = null;
    }

    protected override void Update()
    {
        if (playing) return;
        if (button.recording) LetRing();
        else if (recording) AwaitQuiet();
        else if (IsDeaf()) Forget();
        else if (!ear.IsRecording) Reset();
        else AwaitVoice();
    }

    bool IsDeaf()
    {
        Sound.Mixer.GetOutput(heardFromApp);
        bool isHeard = heardFromApp.AsSpan().ContainsAnyExceptInRange(-Audible, Audible);
        if (TargetObjectController.isAnimating || EffectSounds.IsPlaying || hairSound.IsPlaying || introSound.IsPlaying || isHeard)
            LetRing();
        return Time.UnscaledNow < deafUntil;
    }

    void LetRing() => deafUntil = Time.UnscaledNow + RingsOn;

    void Forget()
    {
        if (!ear.IsRecording) return;
        Array.Clear(samples);
        audioClip!.Write(0, samples);
        checkedSamples = ear.SamplePosition;
    }

    /// <summary>The last second, from its oldest sample on.</summary>
    void AwaitVoice()
    {
        int oldest = ear.SamplePosition;
        audioClip!.Read(oldest, samples.AsSpan(0, samples.Length - oldest));
        audioClip.Read(0, samples.AsSpan(samples.Length - oldest));
        int known = samples.Length - (oldest - checkedSamples + samples.Length) % samples.Length;
        checkedSamples = oldest;
        float quiet = Quiet;
        int loud = samples.AsSpan(known).IndexOfAnyInRange(MathF.Max(sensitivity, Room.Ceiling), float.PositiveInfinity);
        Room.Hear(samples.AsSpan(known));
        if (loud < 0) return;
        int first = samples.AsSpan(0, known + loud).IndexOfAnyExceptInRange(-quiet, quiet);
        if (first < 0) first = known + loud;
        beginning = samples[Math.Max(0, first - (int)(LeadIn * audioClip.Rate))..];
        StartRecord();
    }

    void AwaitQuiet()
    {
        int written = ear.IsRecording ? ear.SamplePosition : playbackSamples.Length;
        Span<float> heard = playbackSamples.AsSpan(checkedSamples, written - checkedSamples);
        recordingClip!.Read(checkedSamples, heard);
        Room.Hear(heard);
        float quiet = Quiet;
        for (; checkedSamples < written; checkedSamples++)
        {
            quietSamples = MathF.Abs(playbackSamples[checkedSamples]) <= quiet ? quietSamples + 1 : 0;
            if (quietSamples < QuietAtEnd * recordingClip.Rate) continue;
            recSamples = written;
            CancelCalls();
            PlayClip();
            return;
        }
    }
}
