using NVorbis;

namespace Pao.Tools.Sounds;

static class OggFile
{
    public static void Write(string file, float[] samples, int rate, string quality)
    {
        string wav = Path.GetTempFileName();
        try
        {
            WriteWav(wav, samples, rate);
            Programs.Run("oggenc", "-Q", "--serial", "1", "-q", quality, "-o", file, wav); // a fixed number: same sound, same bytes
        }
        finally
        {
            File.Delete(wav);
        }
    }

    /// <summary>Reads a file as mono.</summary>
    public static (float[] Samples, int Rate) Read(string file)
    {
        using var reader = new VorbisReader(file);
        var samples = new float[reader.TotalSamples * reader.Channels];
        for (int at = 0, count; at < samples.Length && (count = reader.ReadSamples(samples, at, samples.Length - at)) > 0;) at += count;
        return ([.. samples.Chunk(reader.Channels).Select(frame => frame.Average())], reader.SampleRate);
    }

    static void WriteWav(string file, float[] samples, int rate)
    {
        const short pcm = 1, mono = 1, frameSize = 2, bits = 16;
        int size = samples.Length * frameSize;
        using var writer = new BinaryWriter(File.Create(file));
        writer.Write("RIFF"u8);
        writer.Write(36 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write(pcm);
        writer.Write(mono);
        writer.Write(rate);
        writer.Write(rate * frameSize);
        writer.Write(frameSize);
        writer.Write(bits);
        writer.Write("data"u8);
        writer.Write(size);
        foreach (float sample in samples) writer.Write((short)MathF.Round(sample * 32767));
    }
}
