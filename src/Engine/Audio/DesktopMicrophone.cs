using Microsoft.Xna.Framework.Audio;
using Device = Microsoft.Xna.Framework.Audio.Microphone;

namespace Pao.Engine;

sealed class DesktopMicrophone : IMicrophone
{
    readonly Device device;
    readonly byte[] bytes;
    readonly float[] samples;

    DesktopMicrophone(Device device)
    {
        this.device = device;
        bytes = new byte[device.SampleRate * sizeof(short)];
        samples = new float[device.SampleRate];
        device.BufferReady += Ignore; // without a listener it delivers nothing
        device.Start();
    }

    public int Rate => device.SampleRate;

    public static bool IsThere => Try(static device => true);

    /// <summary>Null, and a line in the log, where there is none.</summary>
    public static DesktopMicrophone? Open()
    {
        var opened = Try(static device => new DesktopMicrophone(device));
        if (opened is null) Log.Info("There is no microphone.");
        return opened;
    }

    public ReadOnlySpan<float> Take()
    {
        int count = device.GetData(bytes) / sizeof(short);
        for (int i = 0; i < count; i++) samples[i] = BitConverter.ToInt16(bytes, i * sizeof(short)) / 32768f;
        return samples.AsSpan(0, count);
    }

    public void Dispose()
    {
        device.Stop();
        device.BufferReady -= Ignore;
    }

    static T? Try<T>(Func<Device, T> use)
    {
        AlsaMessages.Hide();
        try
        {
            return Device.Default is { } device ? use(device) : default;
        }
        catch (Exception problem) when (problem
            is NoMicrophoneConnectedException or NoAudioHardwareException or DllNotFoundException or TypeInitializationException)
        {
            return default;
        }
    }

    static void Ignore(object? sender, EventArgs e) { }
}
