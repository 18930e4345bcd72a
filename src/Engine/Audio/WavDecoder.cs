/*
 * Reads a whole WAV stream into memory and walks its chunks, each a four-letter name, a length and
 * the data. The "fmt " chunk sets the clip's format and tells how to read the samples; the first
 * "data" chunk is converted to floats, appended to the clip and ends the walk. Other chunks are
 * skipped.
 */
using System.Buffers.Binary;

namespace Pao.Engine;

static class WavDecoder
{
    const int HeaderLength = 12, FloatFormat = 3;

    public static void Decode(Stream stream, Clip clip)
    {
        var memory = new MemoryStream();
        stream.CopyTo(memory);
        // The buffer may be longer than what was written to it, so it is cut to the stream's
        // length.
        ReadOnlySpan<byte> file = memory.GetBuffer().AsSpan(0, (int)memory.Length);
        if (!file.StartsWith("RIFF"u8)) throw new InvalidDataException("no WAV header");

        int format = 0, bits = 0;
        for (int at = HeaderLength; at + 8 <= file.Length;)
        {
            var name = file.Slice(at, 4);
            // A recorder that was cut off leaves a length that is too large.
            int length = (int)Math.Min(BinaryPrimitives.ReadUInt32LittleEndian(file[(at + 4)..]), file.Length - at - 8);
            var chunk = file.Slice(at + 8, length);
            if (name.SequenceEqual("fmt "u8))
            {
                format = BinaryPrimitives.ReadUInt16LittleEndian(chunk);
                bits = BinaryPrimitives.ReadUInt16LittleEndian(chunk[14..]);
                clip.SetFormat(BinaryPrimitives.ReadUInt16LittleEndian(chunk[2..]), BinaryPrimitives.ReadInt32LittleEndian(chunk[4..]), 0);
            }
            else if (name.SequenceEqual("data"u8))
            {
                // If no format came before the data, bits is still 0 and ToFloats throws.
                clip.Append(ToFloats(chunk, bits, format == FloatFormat));
                return;
            }
            // Chunks are padded to an even length: one of 5 bytes takes 8 + 5 + 1 = 14.
            at += 8 + length + (length & 1);
        }
        throw new InvalidDataException("no samples");
    }

    static float[] ToFloats(ReadOnlySpan<byte> data, int bits, bool isFloat)
    {
        if (bits is not (8 or 16 or 24 or 32)) throw new InvalidDataException($"{bits} bits");
        int size = bits / 8;
        // Bytes left over at the end that don't fill a sample are dropped.
        var samples = new float[data.Length / size];
        for (int i = 0; i < samples.Length; i++)
        {
            var sample = data.Slice(i * size, size);
            samples[i] = bits switch
            {
                8 => (sample[0] - 128) / 128f,
                16 => BinaryPrimitives.ReadInt16LittleEndian(sample) / 32768f,
                24 => (sample[0] << 8 | sample[1] << 16 | sample[2] << 24) / 2147483648f,
                _ when isFloat => BinaryPrimitives.ReadSingleLittleEndian(sample),
                _ => BinaryPrimitives.ReadInt32LittleEndian(sample) / 2147483648f,
            };
        }
        return samples;
    }
}
