using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Pao.Shell;

/// <summary>
/// How arrays are stored. Later versions read what earlier ones wrote, so this never changes.
/// <code>
/// numbers   Base64 of: kind, the elements in little-endian parts of 4 bytes
/// switches  Base64 of: kind, count in 4 bytes, a bit for each, the lowest first
/// texts     Base64 of: kind, a byte for the length of each; then | and all texts in a row
/// </code>
/// </summary>
public static partial class ExtendedPlayerPrefs
{
    const char EndOfHeader = '|';

    /// <summary>Bytes of a kind and a count.</summary>
    const int BitsStart = 5;

    /// <summary>Nobody ever had so many switches: a larger count is damage.</summary>
    const int MostBits = 1_000_000;

    /// <summary>The first byte of what is stored.</summary>
    public enum ArrayType : byte { Float, Int32, Bool, String, Vector2, Vector3, Quaternion, Color }

    /// <summary>Writes to the log what kind of array a key holds.</summary>
    public static void ShowArrayType(string key)
    {
        if (Decode(Preferences.GetString(key).Split(EndOfHeader)[0]) is [var kind, ..]) Log.Info($"{key} is a {(ArrayType)kind} array");
    }

    static bool SetNumbers<T>(string key, ArrayType kind, T[] values) where T : unmanaged
    {
        if (values.Length == 0) return Refuse($"The {kind} array cannot have 0 entries when setting {key}");
        return Store(key, [(byte)kind, .. MemoryMarshal.AsBytes<T>(values)]);
    }

    static T[] GetNumbers<T>(string key, ArrayType kind) where T : unmanaged
    {
        if (!Preferences.Has(key)) return [];
        if (Decode(Preferences.GetString(key)) is not [var stored, .. var elements] || elements.Length % Unsafe.SizeOf<T>() != 0)
            return Corrupt<T>(key);
        return stored == (byte)kind ? MemoryMarshal.Cast<byte, T>(elements).ToArray() : WrongKind<T>(key, kind.ToString());
    }

    static bool SetBits(string key, bool[] values)
    {
        if (values.Length == 0) return Refuse($"The bool array cannot have 0 entries when setting {key}");
        var block = new byte[BitsStart + (values.Length + 7) / 8];
        block[0] = (byte)ArrayType.Bool;
        BitConverter.TryWriteBytes(block.AsSpan(1), values.Length);
        for (int i = 0; i < values.Length; i++)
            if (values[i])
                block[BitsStart + i / 8] |= (byte)(1 << i % 8);
        return Store(key, block);
    }

    static bool[] GetBits(string key)
    {
        if (!Preferences.Has(key)) return [];
        if (Decode(Preferences.GetString(key)) is not { Length: > BitsStart } block) return Corrupt<bool>(key);
        if (block[0] != (byte)ArrayType.Bool) return WrongKind<bool>(key, "boolean");
        int count = BitConverter.ToInt32(block, 1);
        if (count is < 0 or > MostBits) return Corrupt<bool>(key);
        var values = new bool[count];
        for (int i = 0; i < Math.Min(count, (block.Length - BitsStart) * 8); i++) values[i] = (block[BitsStart + i / 8] >> i % 8 & 1) != 0;
        return values;
    }

    static bool SetTexts(string key, string[] values)
    {
        if (values.Length == 0) return Refuse($"The string array cannot have 0 entries when setting {key}");
        foreach (string? text in values)
        {
            if (text is null) return Refuse($"Can't save null entries in the string array when setting {key}");
            if (text.Length > byte.MaxValue) return Refuse($"Strings cannot be longer than 255 characters when setting {key}");
        }
        byte[] header = [(byte)ArrayType.String, .. values.Select(text => (byte)text.Length)];
        Preferences.SetString(key, Convert.ToBase64String(header) + EndOfHeader + string.Concat(values));
        return true;
    }

    static string[] GetTexts(string key)
    {
        if (!Preferences.Has(key)) return [];
        string stored = Preferences.GetString(key);
        int end = stored.IndexOf(EndOfHeader);
        if (end < 4 || Decode(stored[..end]) is not [var kind, .. var lengths]) return Corrupt<string>(key);
        if (kind != (byte)ArrayType.String) return WrongKind<string>(key, "string");
        if (lengths.Sum(length => length) > stored.Length - end - 1) return Corrupt<string>(key);
        var texts = new string[lengths.Length];
        for (int i = 0, at = end + 1; i < texts.Length; at += lengths[i++]) texts[i] = stored.Substring(at, lengths[i]);
        return texts;
    }

    static bool Store(string key, byte[] block)
    {
        Preferences.SetString(key, Convert.ToBase64String(block));
        return true;
    }

    /// <summary>Null for what was never written here.</summary>
    static byte[]? Decode(string text)
    {
        var block = new byte[text.Length];
        return Convert.TryFromBase64String(text, block, out int length) ? block[..length] : null;
    }

    static bool Refuse(string why)
    {
        Log.Error(why);
        return false;
    }

    static T[] Corrupt<T>(string key)
    {
        Log.Error($"Corrupt preference file for {key}");
        return [];
    }

    static T[] WrongKind<T>(string key, string wanted)
    {
        Log.Error($"{key} is not a {wanted} array");
        return [];
    }
}
