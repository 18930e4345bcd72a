using System.Diagnostics;

namespace Pao.Engine;

/// <summary>
/// Plays a mixer through the computer's sound device. Without one, or while the device is away, asleep or slow to wake,
/// the mixer goes on silently on the game's clock, and the speaker tries again every few seconds.
/// </summary>
public sealed class Speaker : IDisposable
{
    const double SilenceBeforeDoubt = 0.5, SecondsBetweenTries = 5;

    readonly Mixer mixer;
    readonly Stopwatch clock = Stopwatch.StartNew();
    SdlAudio? device;
    Task<SdlAudio?> opening;
    double now, lastAsked, lastTry, ahead;
    long framesSeen;
    bool wasMissed;

    public Speaker(Mixer mixer)
    {
        this.mixer = mixer;
        mixer.IsLive = true;
        AlsaMessages.Hide();
        opening = Task.Run(Open);
    }

    /// <summary>Each frame, before the mixer's update.</summary>
    public void Update()
    {
        double before = now;
        now = clock.Elapsed.TotalSeconds;
        if (device == null) TakeOpenedDevice();
        else if (device.IsLost) Lose();
        else if (device.BufferFrames != mixer.BufferFrames) Reopen();
        mixer.IsHeard = device != null && AsksInTime(device, now - before);
    }

    void TakeOpenedDevice()
    {
        if (!opening.IsCompleted) return;
        device = opening.Result;
        if (device != null)
        {
            if (wasMissed) Log.Info("The sound device is back");
            wasMissed = false;
            (framesSeen, ahead) = (0, 0);
        }
        else
        {
            if (!wasMissed) Log.Info("No sound device: playing silently");
            wasMissed = true;
            if (now - lastTry < SecondsBetweenTries) return;
            lastTry = now;
            opening = Task.Run(Open);
        }
    }

    void Lose()
    {
        Log.Info("The sound device is gone: playing silently until it is back");
        wasMissed = true;
        Reopen();
    }

    void Reopen()
    {
        var old = device!;
        device = null;
        lastTry = now;
        opening = Task.Run(() =>
        {
            old.Dispose();
            return Open();
        });
    }

    /// <summary>A device may fall silent without a word, or (a null device) swallow sound without any brake.</summary>
    bool AsksInTime(SdlAudio playing, double passed)
    {
        long frames = playing.FramesAskedFor;
        ahead = Math.Max(0, ahead + (frames - framesSeen) / (double)Mixer.Rate - passed);
        if (frames != framesSeen) lastAsked = now;
        framesSeen = frames;
        return frames > 0 && now - lastAsked < SilenceBeforeDoubt && ahead < 2;
    }

    SdlAudio? Open()
    {
        try
        {
            return SdlAudio.Play(Fill, mixer.BufferFrames);
        }
        catch (Exception problem) when (problem is InvalidOperationException or TypeInitializationException)
        {
            return null;
        }
    }

    void Fill(Span<float> stereo)
    {
        if (mixer.IsHeard) mixer.Render(stereo);
        else stereo.Clear();
    }

    public void Dispose()
    {
        mixer.IsHeard = false;
        if (device == null && opening.Wait(TimeSpan.FromSeconds(1))) device = opening.Result;
        device?.Dispose();
    }
}
