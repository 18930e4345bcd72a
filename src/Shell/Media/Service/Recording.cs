using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Xml;

namespace Pao.Shell.Media;

/// <summary>A story or film that lies beside the app.</summary>
/// <param name="Id">Another one for every recording: players go on with what they have kept under a known one.</param>
/// <param name="Duration">Such as "PT1M30S".</param>
sealed record Recording(string Id, string Duration)
{
    public static Recording Read(string folder, string file)
    {
        byte[] bytes = File.ReadAllBytes(Path.Combine(folder, file));
        double seconds = Path.GetExtension(file) == ".mp4" ? MeasureMp4(bytes) : Clip.MeasureMp3(bytes);
        return new Recording(Convert.ToHexStringLower(SHA256.HashData(bytes)), XmlConvert.ToString(TimeSpan.FromSeconds(seconds)));
    }

    /// <summary>Its header tells how many ticks a second has, and then how many there are.</summary>
    static double MeasureMp4(byte[] film)
    {
        ReadOnlySpan<byte> header = film.AsSpan(film.AsSpan().IndexOf("mvhd"u8));
        return (double)BinaryPrimitives.ReadUInt32BigEndian(header[20..]) / BinaryPrimitives.ReadUInt32BigEndian(header[16..]);
    }
}
