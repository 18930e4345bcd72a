using static Pao.Tests.Audio.Hearing;

namespace Pao.Tests.Audio;

public class VoiceTests
{
    const double Frame = 1 / 60.0;

    readonly Mixer mixer = new();

    [Theory]
    [InlineData(48000)]
    [InlineData(44100)]
    [InlineData(22050)]
    public void Plays_for_exactly_its_length(int rate)
    {
        var voice = mixer.NewVoice(Tone(440, 1, rate));
        voice.Play(delay: 0.5f);
        int frames = 0;
        for (; voice.IsPlaying; frames++) mixer.Update(Frame);
        Assert.Equal(90, frames);
    }

    [Fact]
    public void Voices_changed_in_the_same_frame_stay_in_step()
    {
        var voices = new[] { mixer.NewVoice(Tone(220, 2, 44100)), mixer.NewVoice(Tone(330, 2, 44100)) };
        foreach (var voice in voices)
        {
            (voice.Loop, voice.Pitch) = (true, 1.37f);
            voice.Play();
        }
        for (int i = 0; i < 1000; i++) mixer.Update(Frame);
        Assert.Equal(voices[0].Position, voices[1].Position);

        foreach (var voice in voices) voice.Position = 12345;
        mixer.Update(Frame);
        Assert.Equal(12345 + (int)(800 * 1.37 * 44100 / 48000), voices[0].Position);
        Assert.Equal(voices[0].Position, voices[1].Position);
    }

    [Theory]
    [InlineData(48000)]
    [InlineData(22050)]
    public void A_voice_joins_another_at_its_very_place(int rate)
    {
        Voice drums = mixer.NewVoice(Tone(220, 2)), violin = mixer.NewVoice(Tone(330, 2, rate));
        violin.PlayInStepWith(drums);
        mixer.Update(0.1);
        Assert.Equal(0.1, (double)violin.Position / rate, 0.001);

        foreach (Voice voice in (Voice[])[drums, violin]) (voice.Loop, voice.Pitch) = (true, 1.37f);
        drums.Play();
        for (int i = 0; i < 321; i++) mixer.Update(Frame);
        violin.PlayInStepWith(drums);
        for (int i = 0; i < 321; i++) mixer.Update(Frame);
        Assert.Equal((double)drums.Position / 48000, (double)violin.Position / rate, 2.0 / rate);
    }

    [Fact]
    public void Who_joins_waits_with_a_paused_voice_and_outlives_it()
    {
        Voice drums = mixer.NewVoice(Tone(220, 2)), violin = mixer.NewVoice(Tone(330, 2));
        drums.Play();
        mixer.Update(0.5);
        drums.Pause();
        violin.PlayInStepWith(drums);
        mixer.Update(0.5);
        Assert.Equal((true, drums.Position), (violin.IsPlaying, violin.Position));
        drums.Resume();
        mixer.Update(0.5);
        Assert.Equal(drums.Position, violin.Position);
        drums.Stop();
        mixer.Update(0.3);
        Assert.Equal(330, mixer.Newest(0.2).Pitch(), 10.0);
    }

    [Fact]
    public void Loops_without_a_seam()
    {
        var voice = mixer.NewVoice(Tone(480, 0.1));
        voice.Loop = true;
        voice.Play();
        mixer.Update(0.633);
        var heard = mixer.Newest(0.3);
        // Each sample of a pure tone follows from the two before it.
        double twoCosine = 2 * Math.Cos(2 * Math.PI * 480 / Mixer.Rate);
        Assert.All(Enumerable.Range(1, heard.Length - 2), i => Assert.Equal(0, heard[i + 1] + heard[i - 1] - twoCosine * heard[i], 1e-4));
    }

    [Fact]
    public void Pause_holds_clip_and_one_shots_until_resumed()
    {
        var voice = mixer.NewVoice(Tone(440, 1));
        voice.Play();
        voice.PlayOneShot(Tone(880, 1));
        mixer.Update(0.5);
        voice.Pause();
        Assert.False(voice.IsPlaying);
        int paused = voice.Position;
        mixer.Update(5);
        Assert.Equal((paused, false), (voice.Position, voice.IsPlaying));
        Assert.Equal(0, mixer.Newest(0.3).Loudness());

        voice.Resume();
        Assert.True(voice.IsPlaying);
        mixer.Update(0.4);
        Assert.Equal(43200, voice.Position);
        mixer.Update(0.2);
        Assert.False(voice.IsPlaying);
    }

    [Fact]
    public void One_shots_overlap_survive_another_clip_and_end_with_stop()
    {
        var voice = mixer.NewVoice(Tone(440, 9));
        voice.Play();
        voice.PlayOneShot(Tone(500, 0.5));
        mixer.Update(0.25);
        voice.PlayOneShot(Tone(500, 0.5));
        voice.Clip = Tone(300, 9);
        mixer.Update(0.3);
        Assert.True(voice.IsPlaying);
        Assert.Equal(0, voice.Position);
        mixer.Update(0.25);
        Assert.False(voice.IsPlaying);

        voice.PlayOneShot(Tone(500, 9));
        mixer.Update(0.1);
        voice.Stop();
        Assert.False(voice.IsPlaying);
        mixer.Update(0.3);
        Assert.Equal(0, mixer.Newest(0.2).Loudness());
    }

    /// <summary>Ten things that squeak in one moment would drown all else.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(false, 0.07)]
    [InlineData(true, 0.1)]
    [InlineData(true, 0, 1.5f)] // another note
    [InlineData(true, 0, 1, 0.3f)] // the first was hardly heard
    [InlineData(true, 0, 1, 1, true)]
    public void One_sound_begins_only_once_in_a_moment(bool isHeard, double after = 0, float pitch = 1, float first = 1, bool stops = false)
    {
        Clip squeak = Tone(500, 1);
        Voice one = mixer.NewVoice(), other = mixer.NewVoice();
        one.PlayOneShot(squeak, first);
        if (stops) one.Stop();
        mixer.Update(after);
        other.Pitch = pitch;
        other.PlayOneShot(squeak);
        Assert.Equal(isHeard, other.IsPlaying);
    }

    [Fact]
    public void A_voice_that_begins_while_the_device_asks_for_sound_disturbs_no_other()
    {
        mixer.IsHeard = true;
        mixer.NewVoice(Tone(440, 9)).Play();
        mixer.Update(Frame);
        mixer.NewVoice(Tone(440, 9)).Play();
        mixer.Render(new float[4096]);
        Assert.InRange(mixer.Newest(0.02).Loudness(), 0.1f, 1);
    }

    [Fact]
    public void Stopping_is_soft_not_a_click()
    {
        var voice = mixer.NewVoice(Clip.FromSamples(Enumerable.Repeat(0.5f, Mixer.Rate).ToArray()));
        voice.Play();
        mixer.Update(0.1);
        voice.Stop();
        mixer.Update(0.1);
        var heard = mixer.Newest(0.15);
        for (int i = 1; i < heard.Length; i++) Assert.InRange(heard[i - 1] - heard[i], -0.001f, 0.01f);
    }

    [Fact]
    public void Listener_volume_spares_voices_that_ignore_it()
    {
        var ordinary = mixer.NewVoice(Tone(300, 9));
        var announcer = mixer.NewVoice(Tone(3000, 9));
        announcer.IgnoresListenerVolume = true;
        ordinary.Play();
        announcer.Play();
        mixer.Volume = 0;
        mixer.Update(1);
        Assert.Equal(3000, mixer.Newest(0.2).Pitch(), 10.0);
        announcer.Stop();
        mixer.Update(1);
        Assert.Equal(0, mixer.Newest(0.2).Loudness());
    }
}
