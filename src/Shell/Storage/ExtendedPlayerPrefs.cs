/*
 * Turns values of other kinds into ones that Preferences can store. A bool becomes the int 1 or 0,
 * a long becomes two ints under suffixed keys, and vectors, quaternions and colours go through
 * SetFloatArray as their parts in a fixed order, which the getters take apart by position. Setter
 * and getter of a kind must agree on suffixes and order, or values stored earlier change their
 * meaning.
 */
namespace Pao.Shell;

/// <summary>
/// Preferences of more kinds than <see cref="Preferences"/> has, and arrays of them: where a child put its toys, which lamps are on.
/// A damaged value, or one of another kind, is an error in the log and reads as an empty array.
/// </summary>
public static partial class ExtendedPlayerPrefs
{
    const string LowBits = "_lowBits", HighBits = "_highBits";

    public static bool SetBool(string name, bool value)
    {
        Preferences.SetInt(name, value ? 1 : 0);
        return true;
    }

    /// <summary>
    /// A stored int other than 1, say 2, reads as false.
    /// </summary>
    public static bool GetBool(string name, bool defaultValue = false) => Preferences.GetInt(name, defaultValue ? 1 : 0) == 1;

    public static void SetLong(string key, long value)
    {
        (int low, int high) = SplitLong(value);
        Preferences.SetInt(key + LowBits, low);
        Preferences.SetInt(key + HighBits, high);
    }

    public static long GetLong(string key, long defaultValue = 0)
    {
        (int low, int high) = SplitLong(defaultValue);
        // The cast to uint keeps a negative low half from spreading its sign over the high one:
        // 4294967295 is stored as low -1 and high 0, and would come back as -1 without it.
        return (long)Preferences.GetInt(key + HighBits, high) << 32 | (uint)Preferences.GetInt(key + LowBits, low);
    }

    /// <summary>
    /// The cast to int drops the upper 32 bits: 4294967298 gives low 2 and high 1.
    /// </summary>
    public static (int Low, int High) SplitLong(long value) => ((int)value, (int)(value >> 32));

    public static bool SetVector2(string key, Vector2 value) => SetFloatArray(key, [value.X, value.Y]);

    public static bool SetVector3(string key, Vector3 value) => SetFloatArray(key, [value.X, value.Y, value.Z]);

    public static bool SetQuaternion(string key, Quaternion value) => SetFloatArray(key, [value.X, value.Y, value.Z, value.W]);

    public static bool SetColor(string key, Color value)
    {
        Vector4 parts = value.ToVector4();
        return SetFloatArray(key, [parts.X, parts.Y, parts.Z, parts.W]);
    }

    /// <summary>
    /// The default stands in for a missing key, not for an array with fewer than two floats: that
    /// gives zero.
    /// </summary>
    public static Vector2 GetVector2(string key, Vector2 defaultValue = default) =>
        !Preferences.Has(key) ? defaultValue : GetFloatArray(key) is [var x, var y, ..] ? new Vector2(x, y) : Vector2.Zero;

    public static Vector3 GetVector3(string key, Vector3 defaultValue = default) =>
        !Preferences.Has(key) ? defaultValue : GetFloatArray(key) is [var x, var y, var z, ..] ? new Vector3(x, y, z) : Vector3.Zero;

    public static Quaternion GetQuaternion(string key) => GetQuaternion(key, Quaternion.Identity);

    /// <summary>
    /// As with the vectors, a key that exists but holds too few floats gives the identity and not
    /// the default.
    /// </summary>
    public static Quaternion GetQuaternion(string key, Quaternion defaultValue) => !Preferences.Has(key) ? defaultValue
        : GetFloatArray(key) is [var x, var y, var z, var w, ..] ? new Quaternion(x, y, z, w) : Quaternion.Identity;

    public static Color GetColor(string key, Color defaultValue = default) =>
        !Preferences.Has(key) ? defaultValue : GetFloatArray(key) is [var r, var g, var b, var a, ..] ? new Color(r, g, b, a) : default;
}
