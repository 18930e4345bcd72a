using static Pao.Tests.Audio.Hearing;

namespace Pao.Tests.Audio;

public class ClipTests
{
    [Fact]
    public void Music_plays_while_it_is_still_downloading()
    {
        byte[] file = File.ReadAllBytes(AppFiles.PathOf("Audio/tone.mp3"));
        var download = new DownloadBuffer();
        download.Append(file.AsSpan(0, file.Length / 2));
        var clip = Clip.LoadWhilePlaying(new DownloadStream(download), "tone.mp3");
        SpinWait.SpinUntil(() => clip.Frames > 20000, 5000);

        var mixer = new Mixer();
        var voice = mixer.NewVoice(clip);
        voice.Play();
        mixer.Update(0.2);
        Assert.Equal((int)(0.2 * clip.Rate), voice.Position);
        mixer.Update(100);
        Assert.True(voice.IsPlaying); // waits for more

        download.Append(file.AsSpan(file.Length / 2));
        download.Complete();
        Assert.True(SpinWait.SpinUntil(() => clip.IsComplete, 5000));
        Assert.Equal(2, clip.Length, 0.1);
        mixer.Update(100);
        Assert.False(voice.IsPlaying);
    }

    [Fact]
    public void A_long_story_is_heard_whole_and_again_while_only_seconds_of_it_are_in_memory()
    {
        byte[] once = File.ReadAllBytes(AppFiles.PathOf("Audio/tone.mp3"));
        byte[] file = [.. Enumerable.Repeat(once, 20).SelectMany(part => part)];
        var clip = Clip.DecodeWhilePlaying(() => new MemoryStream(file), "long.mp3");
        Mixer mixer = new(), other = new();
        Voice voice = mixer.NewVoice(clip), whole = other.NewVoice(Clip.Load(new MemoryStream(file), "long.mp3"));
        for (int time = 0; time < 2; time++)
        {
            voice.Play();
            whole.Play();
            while (whole.IsPlaying)
            {
                Assert.True(SpinWait.SpinUntil(() => clip.At(voice.Position) is var now
                    && (now.IsComplete || now.Frames > voice.Position + clip.Rate), 5000));
                mixer.Update(0.25);
                other.Update(0.25);
                Assert.True(other.Newest(0.25).AsSpan().SequenceEqual(mixer.Newest(0.25)));
                Assert.InRange(clip.Now.Samples.Length, 0, 11 * clip.Rate * clip.Channels);
            }
            Assert.False(voice.IsPlaying);
        }
    }

    [Fact]
    public void Ogg_has_exactly_its_own_length()
    {
        var clip = Clip.Load("Audio/tone.ogg");
        Assert.Equal(("tone", 88200, 44100, 1), (clip.Name, clip.Frames, clip.Rate, clip.Channels));
    }

    [Theory]
    [InlineData(1, 8, 0.01)]
    [InlineData(1, 16, 0.0001)]
    [InlineData(1, 24, 0.0001)]
    [InlineData(1, 32, 0.0001)]
    [InlineData(3, 32, 0.0001)]
    public void Wav_of_every_kind(short format, short bits, double precision)
    {
        float[] expected = [0, 0.5f, -0.5f, 0.25f];
        var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write("RIFF\0\0\0\0WAVEfmt "u8);
        writer.Write(16);
        writer.Write(format);
        writer.Write((short)2);
        writer.Write(22050);
        writer.Write(22050 * bits / 4);
        writer.Write((short)(bits / 4));
        writer.Write(bits);
        writer.Write("LIST\u0001\0\0\0x\0data"u8); // a chunk of odd length before the samples
        writer.Write(expected.Length * bits / 8);
        foreach (float sample in expected)
        {
            byte[] bytes = format == 3 ? BitConverter.GetBytes(sample)
                : bits == 8 ? [(byte)(sample * 128 + 128)]
                : BitConverter.GetBytes((int)(sample * int.MaxValue))[(4 - bits / 8)..];
            writer.Write(bytes);
        }
        file.Position = 0;

        var clip = Clip.Load(file, "four.wav");
        var samples = new float[4];
        clip.Read(0, samples);
        Assert.Equal((2, 22050, 2), (clip.Frames, clip.Rate, clip.Channels));
        for (int i = 0; i < 4; i++) Assert.Equal(expected[i], samples[i], precision);
    }

    [Theory]
    [InlineData("gone.ogg", null)]
    [InlineData("damaged.ogg", 3000)]
    [InlineData("damaged.mp3", 0)]
    [InlineData("damaged.wav", 2000)]
    [InlineData("notes.txt", 10)]
    public void An_unusable_file_is_an_error_with_its_name_and_a_short_silence(string name, int? length)
    {
        string path = Path.Combine(Directory.CreateTempSubdirectory().FullName, name);
        if (length is { } count) File.WriteAllBytes(path, Enumerable.Range(0, count).Select(i => (byte)(i * 7)).ToArray());
        var errors = new List<string>();
        void Listen(LogEntry entry) => errors.Add(entry.Text);

        Log.Written += Listen;
        var clip = Clip.Load(path).GetReady();
        Log.Written -= Listen;

        Assert.Contains(path, Assert.Single(errors));
        Assert.True(clip.IsComplete);
        Assert.InRange(clip.Length, 0.05f, 0.2f);
    }

    [Fact]
    public void A_file_is_read_once_for_all_who_want_it()
    {
        var clips = new Clip[8];
        Parallel.For(0, clips.Length, i => clips[i] = Clip.Load("Audio/tone.ogg"));
        Assert.Single(clips.Distinct());
    }

    [Fact]
    public void Writing_goes_round()
    {
        var clip = new Clip(4);
        clip.Write(3, [0.1f, 0.2f]);
        var samples = new float[5];
        clip.Read(0, samples);
        Assert.Equal([0.2f, 0, 0, 0.1f, 0], samples.Select(sample => MathF.Round(sample, 3)));
    }
}
