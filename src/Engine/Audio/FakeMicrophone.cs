namespace Pao.Engine;

/// <summary>
/// For machines without one, and for tests: somebody says the same over and over. It keeps the world's time, whenever it is opened.
/// </summary>
/// <param name="speech">With the pause that follows it. Unless given, a hum of a second in each six.</param>
public sealed class FakeMicrophone(Clip? speech = null) : IMicrophone
{
    readonly Clip speech = speech ?? Hum();
    double heardUntil = Time.UnscaledNow;
    float[] samples = [];

    public int Rate => speech.Rate;

    public bool IsLost { get; set; }

    public ReadOnlySpan<float> Take()
    {
        long from = (long)(heardUntil * Rate), to = (long)(Time.UnscaledNow * Rate);
        heardUntil = Time.UnscaledNow;
        int count = (int)(to - from);
        if (samples.Length < count) samples = new float[count];
        for (int i = 0; i < count; i++) speech.Read((int)((from + i) % speech.Frames), samples.AsSpan(i, 1));
        return samples.AsSpan(0, count);
    }

    public void Dispose() { }

    static Clip Hum()
    {
        const int rate = 44100;
        var samples = new float[rate * 6];
        for (int i = 0; i < rate; i++)
            samples[i] = 0.5f * MathF.Sin(MathF.PI * i / rate) * MathF.Sin(MathF.Tau * (240 + 40 * MathF.Sin(9f * i / rate)) * i / rate);
        return Clip.FromSamples(samples, rate: rate);
    }
}
