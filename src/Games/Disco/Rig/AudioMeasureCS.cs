namespace Pao.Games.Disco;

/// <summary>Measures how loud and how high its object sounds at this moment.</summary>
[Requires(typeof(AudioSource))]
public class AudioMeasureCS : Component
{
    const int QSamples = 1024;

    /// <summary>The level of 0 decibels, and the least that counts as a tone.</summary>
    const float RefValue = 0.1f, Threshold = 0.02f;

    const float Silence = -160;

    readonly float[] samples = new float[QSamples], spectrum = new float[QSamples];

    public float RmsValue { get; private set; }

    public float DbValue { get; private set; } = Silence;

    /// <summary>In hertz.</summary>
    public float PitchValue { get; private set; }

    public void AnalyzeSound()
    {
        AudioSource source = Need<AudioSource>();
        source.GetOutput(samples);
        float sum = 0;
        foreach (float sample in samples) sum += sample * sample;
        RmsValue = MathF.Sqrt(sum / QSamples);
        DbValue = MathF.Max(Silence, 20 * MathF.Log10(RmsValue / RefValue));

        source.GetSpectrum(spectrum, 0, SpectrumWindow.BlackmanHarris);
        PitchValue = FindPeak() * (Mixer.Rate / 2f) / QSamples;
    }

    protected override void Update() => AnalyzeSound();

    /// <summary>The loudest bin, and where between its neighbours the tone really lies.</summary>
    float FindPeak()
    {
        int peak = 0;
        float loudest = Threshold;
        for (int i = 0; i < QSamples; i++)
            if (spectrum[i] > loudest)
                (peak, loudest) = (i, spectrum[i]);
        if (peak is 0 or QSamples - 1) return peak;
        float before = spectrum[peak - 1] / loudest, after = spectrum[peak + 1] / loudest;
        return peak + 0.5f * (after * after - before * before);
    }
}
