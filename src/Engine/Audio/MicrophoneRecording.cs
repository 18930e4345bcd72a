using Microsoft.Xna.Framework.Audio;

namespace Pao.Engine;

/// <summary>The microphone into a clip of fixed length, round and round. Without a microphone the clip stays silent.</summary>
public sealed class MicrophoneRecording : IDisposable
{
    const int UsualRate = 44100;

    readonly Microphone? microphone;
    readonly byte[] bytes = new byte[UsualRate * sizeof(short)];
    readonly float[] samples = new float[UsualRate];

    public MicrophoneRecording(int seconds)
    {
        AlsaMessages.Hide();
        try
        {
            microphone = Microphone.Default;
        }
        catch (Exception problem) when (problem is NoMicrophoneConnectedException or NoAudioHardwareException or DllNotFoundException or TypeInitializationException)
        {
        }
        if (microphone == null) Log.Info("No microphone: recordings stay silent");
        else
        {
            microphone.BufferReady += static (_, _) => { }; // without a listener it delivers nothing
            microphone.Start();
        }
        int rate = microphone?.SampleRate ?? UsualRate;
        Clip = new Clip(rate * seconds, rate: rate, name: "microphone");
    }

    public Clip Clip { get; }

    /// <summary>The frame of the clip that will be written next.</summary>
    public int Position { get; private set; }

    public bool IsRecording => microphone is { State: MicrophoneState.Started };

    /// <summary>Each frame.</summary>
    public void Update()
    {
        int count = (microphone?.GetData(bytes) ?? 0) / sizeof(short);
        if (count == 0) return;
        for (int i = 0; i < count; i++) samples[i] = BitConverter.ToInt16(bytes, i * sizeof(short)) / 32768f;
        Clip.Write(Position, samples.AsSpan(0, count));
        Position = (Position + count) % Clip.Frames;
    }

    public void Dispose() => microphone?.Stop();
}
