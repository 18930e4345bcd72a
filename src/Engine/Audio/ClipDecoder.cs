using NLayer;
using NVorbis;

namespace Pao.Engine;

/// <summary>Interleaved samples as they come out of a file.</summary>
/// <param name="Frames">0 where the file doesn't tell.</param>
/// <param name="ChunkLength">How many samples to ask for at a time.</param>
/// <param name="Read">Fills an array and tells how far; 0 is the end.</param>
sealed record SampleReader(int Channels, int Rate, long Frames, int ChunkLength, Func<float[], int> Read);

/// <summary>Turns a stream, which may still be arriving, into samples.</summary>
static class ClipDecoder
{
    const int ChunkLength = 16384;

    public static void Decode(Stream stream, string file, Clip clip)
    {
        if (Path.GetExtension(file).Equals(".wav", StringComparison.OrdinalIgnoreCase))
        {
            WavDecoder.Decode(stream, clip);
            return;
        }
        SampleReader reader = Open(stream, file);
        clip.SetFormat(reader.Channels, reader.Rate, reader.Frames);
        var chunk = new float[reader.ChunkLength];
        int count;
        while ((count = reader.Read(chunk)) > 0) clip.Append(chunk.AsSpan(0, count));
    }

    public static SampleReader Open(Stream stream, string file) => Path.GetExtension(file).ToLowerInvariant() switch
    {
        ".ogg" => OpenOgg(stream),
        ".mp3" => OpenMp3(stream),
        _ => throw new InvalidDataException("not an .ogg, .mp3 or .wav file"),
    };

    public static float MeasureMp3(byte[] file)
    {
        try
        {
            return (float)new MpegFile(new MemoryStream(file)).Duration.TotalSeconds;
        }
        catch (Exception)
        {
            return 0; // Its reader stumbles over other files in many ways.
        }
    }

    static SampleReader OpenOgg(Stream stream)
    {
        var reader = new VorbisReader(stream, closeOnDispose: false);
        long frames = stream.CanSeek ? reader.TotalSamples : 0;

        // The reader sometimes returns 128 frames too many at the end, which would be heard in a loop.
        long left = stream.CanSeek ? frames * reader.Channels : long.MaxValue;
        return new(reader.Channels, reader.SampleRate, frames, ChunkLength, chunk =>
        {
            int count = (int)Math.Min(left > 0 ? reader.ReadSamples(chunk, 0, chunk.Length) : 0, left);
            left -= count;
            return count;
        });
    }

    static SampleReader OpenMp3(Stream stream)
    {
        var reader = new MpegFile(stream);
        int oneFrame = 1152 * reader.Channels; // what is there can be heard at once
        return new(reader.Channels, reader.SampleRate, 0, oneFrame, chunk => reader.ReadSamples(chunk, 0, chunk.Length));
    }
}
