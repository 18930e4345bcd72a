/*
 * Writes mono 16-bit PCM behind a 44-byte header; samples must lie within -1 to 1, as nothing here
 * clips them.
 */
namespace Pao.Tools.Sounds;

static class WavFile
{
    public static void Write(string file, float[] samples, int rate)
    {
        const short pcm = 1, mono = 1, frameSize = 2, bits = 16;
        int size = samples.Length * frameSize;
        using var writer = new BinaryWriter(File.Create(file));
        writer.Write("RIFF"u8);
        // RIFF counts only what follows this field: 100 samples are 200 bytes, so 236.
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
