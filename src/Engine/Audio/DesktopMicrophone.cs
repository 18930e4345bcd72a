namespace Pao.Engine;

sealed class DesktopMicrophone : IMicrophone
{
    const int BufferFrames = 512;

    static readonly TimeSpan patience = TimeSpan.FromSeconds(2);
    static Task lastTry = Task.CompletedTask;

    readonly SdlAudio device;
    readonly Lock handover = new();

    /// <summary>A second at most: what nobody took until then is forgotten.</summary>
    readonly float[] waiting, taken;
    int count;

    DesktopMicrophone(string? name)
    {
        (waiting, taken) = (new float[Rate], new float[Rate]);
        device = SdlAudio.Record(Hear, BufferFrames, Rate, name);
    }

    public int Rate => 44100;

    public bool IsLost => device.IsLost;

    public static bool IsThere => Try(() => SdlAudio.ListMicrophones().Length > 0);

    /// <summary>Null, and a line in the log, where there is none.</summary>
    public static DesktopMicrophone? Open(string name)
    {
        DesktopMicrophone? opened = Try(() =>
        {
            string[] names = SdlAudio.ListMicrophones();
            if (name == "") return names.Length > 0 ? new DesktopMicrophone(null) : null;
            return names.Contains(name) ? new DesktopMicrophone(name) : null;
        });
        if (opened is null) Log.Info(name == "" ? "There is no microphone." : $"There is no microphone \"{name}\".");
        return opened;
    }

    public ReadOnlySpan<float> Take()
    {
        lock (handover)
        {
            waiting.AsSpan(0, count).CopyTo(taken);
            ReadOnlySpan<float> heard = taken.AsSpan(0, count);
            count = 0;
            return heard;
        }
    }

    public void Dispose()
    {
        lastTry = lastTry.ContinueWith(_ => device.Dispose(), TaskScheduler.Default);
        lastTry.Wait(patience);
    }

    void Hear(Span<float> heard)
    {
        lock (handover)
        {
            int fits = Math.Min(heard.Length, waiting.Length - count);
            heard[..fits].CopyTo(waiting.AsSpan(count));
            count += fits;
        }
    }

    /// <summary>On another thread: a sound server that hangs must not stop the game. Until it answers, there is no microphone.</summary>
    static T? Try<T>(Func<T?> use)
    {
        if (!lastTry.IsCompleted) return default;
        AlsaMessages.Hide();
        Task<T?> trying = Task.Run(() =>
        {
            try
            {
                return use();
            }
            catch (Exception problem) when (problem is InvalidOperationException or TypeInitializationException)
            {
                return default;
            }
        });
        lastTry = trying;
        if (trying.Wait(patience)) return trying.Result;
        // Nobody would close what opens too late: it would listen for as long as the app runs.
        lastTry = trying.ContinueWith(late => (late.Result as DesktopMicrophone)?.device.Dispose(), TaskScheduler.Default);
        return default;
    }
}
