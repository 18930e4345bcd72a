using Microsoft.Xna.Framework.Audio;
using Device = Microsoft.Xna.Framework.Audio.Microphone;

namespace Pao.Engine;

sealed class DesktopMicrophone : IMicrophone
{
    static readonly TimeSpan patience = TimeSpan.FromSeconds(2);
    static Task lastTry = Task.CompletedTask;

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
    public static DesktopMicrophone? Open(string name)
    {
        var opened = Try(static device => new DesktopMicrophone(device), name);
        if (opened is null) Log.Info(name == "" ? "There is no microphone." : $"There is no microphone \"{name}\".");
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
        Try(_ =>
        {
            device.Stop();
            return true;
        });
        device.BufferReady -= Ignore;
    }

    /// <summary>On another thread: a sound server that hangs must not stop the game. Until it answers, there is no microphone.</summary>
    static T? Try<T>(Func<Device, T> use, string name = "")
    {
        if (!lastTry.IsCompleted) return default;
        AlsaMessages.Hide();
        Task<T?> trying = Task.Run(() =>
        {
            try
            {
                Device? device = name == "" ? Device.Default : Device.All.FirstOrDefault(one => one.Name == name);
                return device is null ? default : use(device);
            }
            catch (Exception problem) when (problem
                is NoMicrophoneConnectedException or NoAudioHardwareException or DllNotFoundException or TypeInitializationException)
            {
                return default;
            }
        });
        lastTry = trying;
        if (trying.Wait(patience)) return trying.Result;
        // Nobody would close what opens too late: it would listen for as long as the app runs.
        lastTry = trying.ContinueWith(late => (late.Result as DesktopMicrophone)?.device.Stop(), TaskScheduler.Default);
        return default;
    }

    static void Ignore(object? sender, EventArgs e) { }
}
