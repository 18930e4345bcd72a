using static Pao.Tests.Audio.Hearing;

namespace Pao.Tests.Audio;

public class EffectTests
{
    readonly Mixer mixer = new();
    readonly Bus bus;
    readonly Voice voice;

    public EffectTests()
    {
        bus = mixer.AddBus("Music");
        voice = mixer.NewVoice(Tone(1000, 1));
        (voice.Bus, voice.Loop) = (bus, true);
        voice.Play();
    }

    float[] Hear(params Effect[] effects)
    {
        bus.Effects = effects;
        mixer.Update(1);
        return mixer.Newest(0.3);
    }

    [Theory]
    [InlineData(0.5)]
    [InlineData(0.8)]
    [InlineData(1.5)]
    [InlineData(2)]
    public void Pitch_shift_moves_the_tone(float ratio) =>
        Assert.Equal(1000 * ratio, Hear(new PitchShift { Ratio = ratio }).Pitch(), 10.0);

    [Fact]
    public void Low_pass_takes_high_tones_away() =>
        Assert.InRange(Hear(new LowPass { Cutoff = 250 }).Loudness(), 0.001f, Hear().Loudness() / 12);

    [Fact]
    public void Distortion_adds_overtones()
    {
        var spectrum = new float[1024];
        Hear(new Distortion { Amount = 0.5f });
        mixer.GetSpectrum(spectrum);
        Assert.Equal(1000 * 1024 / 24000, Array.IndexOf(spectrum, spectrum.Max()), 1.0);
        Assert.True(spectrum[3000 * 1024 / 24000] > 0.05f);
    }

    [Fact]
    public void Distortion_makes_music_hardly_louder()
    {
        voice.Volume = 0.1f;
        float plain = Hear().Loudness();
        Assert.InRange(Hear(new Distortion { Amount = 0.5f }).Loudness(), plain, plain * 2);
    }

    [Fact]
    public void Flange_sweeps()
    {
        Hear(new Flange());
        var loudness = Enumerable.Range(0, 20).Select(_ =>
        {
            mixer.Update(0.2);
            return mixer.Newest(0.1).Loudness();
        }).ToList();
        Assert.True(loudness.Max() > 2 * loudness.Min());
    }

    [Fact]
    public void Echo_answers_after_its_delay()
    {
        voice.Stop();
        Hear(new Echo { Delay = 0.3f });
        voice.PlayOneShot(Tone(1000, 0.05));
        mixer.Update(0.25);
        Assert.True(mixer.Newest(0.1).Loudness() < 1e-6f);
        mixer.Update(0.1);
        Assert.True(mixer.Newest(0.05).Loudness() > 0.1f);
    }

    [Fact]
    public void Snapshots_fade_and_are_overruled_by_a_written_value()
    {
        var low = new LowPass();
        mixer.Parameters.Add("Cutoff", 10000, value => low.Cutoff = value);
        mixer.Parameters.FadeTo(new Dictionary<string, float> { ["Cutoff"] = 500 }, seconds: 2);
        mixer.Update(1);
        Assert.Equal(5250, low.Cutoff, 1.0);
        mixer.Parameters["Cutoff"] = 800;
        mixer.Update(5);
        Assert.Equal(800, low.Cutoff);
    }
}
