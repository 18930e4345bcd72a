namespace Pao.Engine;

/// <summary>Turns loud moments down at once and comes back within a fifth of a second: many sounds together never distort.</summary>
struct Limiter()
{
    const float Ceiling = 0.89f, Recovery = 1 / (0.2f * Mixer.Rate);

    float gain = 1;

    public void Process(Span<float> stereo)
    {
        for (int i = 0; i < stereo.Length; i += 2)
        {
            float peak = Math.Max(Math.Abs(stereo[i]), Math.Abs(stereo[i + 1]));
            gain += (1 - gain) * Recovery;
            if (peak * gain > Ceiling) gain = Ceiling / peak;
            stereo[i] *= gain;
            stereo[i + 1] *= gain;
        }
    }
}
