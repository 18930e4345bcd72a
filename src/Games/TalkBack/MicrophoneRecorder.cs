/*
 * Takes one recording at a time from the microphone and turns it into a clip for its AudioSource.
 * StartRecording opens the microphone and starts RecordingTimer; a caller, or that timer at
 * maxLength, then calls StopRecording, which trims the sound, evens it out and by default plays
 * it. The recording flag ties these together, and other components read it to keep out of the way.
 */
namespace Pao.Games.TalkBack;

/// <summary>Records for some seconds, and plays that back once. What was said is only ever in memory.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(BentVoice))]
public class MicrophoneRecorder : Component
{
    public required Microphone ear;

    /// <summary>Samples a second.</summary>
    public int freq = 44100;

    /// <summary>In seconds.</summary>
    public int maxLength = 5;

    public bool autoPlayOnStop = true, recording;
    public Clip? recordingClip, playbackClip;

    double startTime;

    AudioSource Audio => field ??= Need<AudioSource>();

    public float TimeRecorded { get; private set; }

    /// <summary>Nothing begins where the microphone has gone.</summary>
    public virtual void StartRecording()
    {
        Audio.Stop();
        playbackClip = null;
        (TimeRecorded, startTime) = (0, Time.UnscaledNow);
        // Null means that nothing is being recorded; the flag then stays false, which an override
        // can check after the base call.
        recordingClip = ear.Record(maxLength, rate: freq);
        recording = recordingClip is not null;
        if (recording) StartRoutine(RecordingTimer());
    }

    public virtual void StopRecording()
    {
        if (!recording) return;
        recording = false;
        // Only the part filled so far is kept: 2 seconds at 44100 give 88200 samples, not the
        // 220500 of a full clip.
        var samples = new float[ear.SamplePosition];
        recordingClip!.Read(0, samples);
        ear.Stop();
        Loudness.Even(samples, recordingClip.Rate);
        playbackClip = Clip.FromSamples(samples, rate: recordingClip.Rate, name: nameof(playbackClip));
        recordingClip = null;
        // Measured once more, as the timer's value may be a step old; PumloMicrophoneController
        // times the end of the talking by it.
        TimeRecorded = (float)(Time.UnscaledNow - startTime);
        if (autoPlayOnStop) PlayRecording();
    }

    public virtual void PlayRecording()
    {
        Audio.Clip = playbackClip;
        Audio.Play();
    }

    protected override void Start() => Log.Info(Audio.Name);

    protected override void OnDisable()
    {
        if (recording) ear.Stop();
        recording = false;
    }

    IEnumerator<Wait> RecordingTimer()
    {
        while (recording && TimeRecorded < maxLength)
        {
            TimeRecorded = (float)(Time.UnscaledNow - startTime);
            yield return Wait.RealSeconds(0.02f);
        }
        // Stopped by somebody else during the wait, so there is nothing left to do.
        if (!recording) yield break;
        // This is a virtual call, so a subclass's override runs here just as it does after a tap.
        StopRecording();
        Log.Info("IEnumerator called Stop");
    }
}
