/*
 * Writes samples as Ogg Vorbis by way of a temporary WAV file and the oggenc program, and reads
 * Ogg files back with NVorbis.
 */
using NVorbis;

namespace Pao.Tools.Sounds;

static class OggFile
{
    public static void Write(string file, float[] samples, int rate, string quality)
    {
        string wav = Path.GetTempFileName();
        try
        {
            WavFile.Write(wav, samples, rate);
            Programs.Run("oggenc", "-Q", "--serial", "1", "-q", quality, "-o", file, wav); // a fixed number: same sound, same bytes
        }
        finally
        {
            // Runs even when the encoder fails, so no temporary file stays behind.
            File.Delete(wav);
        }
    }

    /// <summary>Reads a file as mono.</summary>
    public static (float[] Samples, int Rate) Read(string file)
    {
        using var reader = new VorbisReader(file);
        // Holds the channels interleaved; the last line averages each group of them into one mono
        // sample.
        var samples = new float[reader.TotalSamples * reader.Channels];
        for (int at = 0, count; at < samples.Length && (count = reader.ReadSamples(samples, at, samples.Length - at)) > 0;) at += count;
        return ([.. samples.Chunk(reader.Channels).Select(frame => frame.Average())], reader.SampleRate);
    }
}
