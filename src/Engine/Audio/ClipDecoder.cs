using NLayer;
using NVorbis;

namespace Pao.Engine;

/// <summary>Fills a clip from a stream, which may still be arriving.</summary>
static class ClipDecoder
{
    const int ChunkLength = 16384;

    public static void Decode(Stream stream, string file, Clip clip)
    {
        switch (Path.GetExtension(file).ToLowerInvariant())
        {
            case ".ogg": DecodeOgg(stream, clip); break;
            case ".mp3": DecodeMp3(stream, clip); break;
            case ".wav": WavDecoder.Decode(stream, clip); break;
            default: throw new InvalidDataException("not an .ogg, .mp3 or .wav file");
        }
    }

    static void DecodeOgg(Stream stream, Clip clip)
    {
        using var reader = new VorbisReader(stream, closeOnDispose: false);
        bool lengthIsKnown = stream.CanSeek;
        clip.SetFormat(reader.Channels, reader.SampleRate, lengthIsKnown ? reader.TotalSamples : 0);

        // The reader sometimes returns 128 frames too many at the end, which would be heard in a loop.
        long left = lengthIsKnown ? reader.TotalSamples * reader.Channels : long.MaxValue;
        var chunk = new float[ChunkLength];
        int count;
        while (left > 0 && (count = reader.ReadSamples(chunk, 0, chunk.Length)) > 0)
        {
            count = (int)Math.Min(count, left);
            clip.Append(chunk.AsSpan(0, count));
            left -= count;
        }
    }

    static void DecodeMp3(Stream stream, Clip clip)
    {
        using var reader = new MpegFile(stream);
        clip.SetFormat(reader.Channels, reader.SampleRate, 0);
        var chunk = new float[1152 * reader.Channels]; // one MP3 frame: what is there can be heard at once
        int count;
        while ((count = reader.ReadSamples(chunk, 0, chunk.Length)) > 0) clip.Append(chunk.AsSpan(0, count));
    }
}
