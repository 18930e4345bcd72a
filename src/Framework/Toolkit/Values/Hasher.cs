using System.Security.Cryptography;
using System.Text;

namespace Mox.Kaprio;

/// <summary>Digests as lower-case hexadecimal text. That of a text is the same whichever line ends it was saved with.</summary>
public static class Hasher
{
    public static string? GetMD5HashForTextFile(string filePath) => GetHashForTextFile(filePath, MD5.Create());

    public static string? GetSHA256HashForTextFile(string filePath) => GetHashForTextFile(filePath, SHA256.Create());

    /// <summary>None when the file cannot be read.</summary>
    public static string? GetHashForTextFile(string filePath, HashAlgorithm hashAlgorithm)
    {
        try
        {
            return GetHashForText(File.ReadAllText(filePath), hashAlgorithm);
        }
        catch (Exception e)
        {
            LogUtils.LogError($"Could not load {filePath} exception {e.Message}");
            return null;
        }
    }

    public static string GetHashForText(string text, HashAlgorithm hashAlgorithm) =>
        GetPHPFormatHash(hashAlgorithm.ComputeHash(Encoding.UTF8.GetBytes(text.Replace("\r\n", "\n"))));

    public static string GetHashForStream(Stream stream, HashAlgorithm hashAlgorithm) =>
        GetPHPFormatHash(hashAlgorithm.ComputeHash(stream));

    public static string GetPHPFormatHash(byte[] hashBytes) => Convert.ToHexStringLower(hashBytes).PadLeft(32, '0');
}
