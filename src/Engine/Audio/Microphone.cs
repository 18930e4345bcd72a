namespace Pao.Engine;

/// <summary>
/// Records what the child says. It is off as soon as its object is. Ask for <see cref="Permission.Microphone"/> first.
/// <code>
/// Clip? heard = microphone.Record(5);
/// yield return Wait.Until(() => !microphone.IsRecording);
/// parrot.PlayOneShot(heard);
/// </code>
/// </summary>
public sealed class Microphone : Component
{
    IMicrophone? open;
    string openDevice = "";
    Clip? clip;
    bool loops;

    public bool IsRecording => open is not null;

    /// <summary>The frame of the clip that will be written next.</summary>
    public int SamplePosition { get; private set; }

    /// <summary>
    /// Starts a recording in place of the last one, without missing a sound between them. The clip has its full length at once and fills
    /// from frame to frame.
    /// </summary>
    /// <param name="loops">Goes on from the beginning when it is full, to listen all the time.</param>
    /// <param name="rate">Samples a second, whatever the device gives.</param>
    /// <param name="device">Its name, where there are several; the usual one unless given.</param>
    /// <returns>Null where there is no microphone.</returns>
    public Clip? Record(int seconds, bool loops = false, int rate = 44100, string device = "")
    {
        if (open is null || open.IsLost || open.Rate != rate || openDevice != device)
        {
            Stop();
            if (!IsActiveAndEnabled || Platform.Device.OpenMicrophone(device) is not { } opened) return null;
            open = opened.Rate == rate ? opened : new ConvertedMicrophone(opened, rate);
            openDevice = device;
        }
        (this.loops, SamplePosition) = (loops, 0);
        Platform.StayAwake(this);
        return clip = new Clip(rate * seconds, rate: rate, name: "microphone");
    }

    public void Stop()
    {
        open?.Dispose();
        open = null;
        Platform.LetSleep(this);
    }

    protected override void Update()
    {
        if (open is null) return;
        if (open.IsLost)
        {
            Stop();
            return;
        }
        ReadOnlySpan<float> heard = open.Take();
        int room = clip!.Frames - SamplePosition;
        if (loops || heard.Length < room)
        {
            clip.Write(SamplePosition, heard);
            SamplePosition = (SamplePosition + heard.Length) % clip.Frames;
            return;
        }
        clip.Write(SamplePosition, heard[..room]);
        SamplePosition = clip.Frames;
        Stop();
    }

    protected override void OnDisable() => Stop();
}
