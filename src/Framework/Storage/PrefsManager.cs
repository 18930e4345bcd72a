/*
 * Stores simple values, colours and vectors in Preferences as ints, floats and strings. Bools go
 * through the int methods; colours and vectors become one float per component, each under the key
 * plus a suffix. Save, Load and Delete treat such a group as a unit, and every save ends with a
 * flush. Apart from LoadString, loading asks Preferences for a marker value as the default and
 * throws when it comes back.
 */
namespace Mox.Kaprio;

/// <summary>
/// Preferences of more kinds. A missing value is an error that the caller answers with a default of its own; only a missing text is
/// an empty one. The smallest int and the smallest float count as missing.
/// </summary>
public static class PrefsManager
{
    /// <summary>
    /// Part of the stored key names: after a change, values saved earlier are no longer found.
    /// </summary>
    public const string R_ID = "_r", G_ID = "_g", B_ID = "_b", A_ID = "_a", X_ID = "_x", Y_ID = "_y", Z_ID = "_z";

    /// <summary>
    /// Their order must match the order in which parts are passed to Save and read from Load.
    /// </summary>
    static readonly string[] colorIds = [R_ID, G_ID, B_ID, A_ID], vector2Ids = [X_ID, Y_ID], vector3Ids = [X_ID, Y_ID, Z_ID];

    public static void SaveInt(string key, int value)
    {
        Preferences.SetInt(key, value);
        Preferences.Flush();
    }

    public static int LoadInt(string key) => ReadInt(key, "IntValueNotFound");

    public static void SaveFloat(string key, float value) => Save(key, [""], value);

    public static float LoadFloat(string key) => Load(key, [""], "FloatValueNotFound")[0];

    public static void SaveString(string key, string value)
    {
        Preferences.SetString(key, value);
        Preferences.Flush();
    }

    public static string LoadString(string key) => Preferences.GetString(key);

    public static void SaveBool(string key, bool value) => SaveInt(key, value ? 1 : 0);

    /// <summary>
    /// Any stored int but 0 is true; a missing one throws rather than giving false.
    /// </summary>
    public static bool LoadBool(string key) => ReadInt(key, "BoolValueNotFound") != 0;

    public static void SaveColor(string key, Color value) =>
        Save(key, colorIds, value.R / 255f, value.G / 255f, value.B / 255f, value.A / 255f);

    public static Color LoadColor(string key)
    {
        // Rounding undoes the division by 255: 128 is stored as about 0.502 and comes back as 128,
        // where a bare cast could fall one short. Clamping keeps a stored value outside 0 to 1
        // from overflowing the byte.
        byte[] parts = [.. Load(key, colorIds, "ColorValueNotFound").Select(part => (byte)MathF.Round(Math.Clamp(part, 0, 1) * 255))];
        return new Color(parts[0], parts[1], parts[2], parts[3]);
    }

    public static bool DeleteColor(string key) => Delete(key, colorIds);

    public static void SaveVector2(string key, Vector2 value) => Save(key, vector2Ids, value.X, value.Y);

    public static Vector2 LoadVector2(string key)
    {
        float[] parts = Load(key, vector2Ids, "Vector2ValueNotFound");
        return new Vector2(parts[0], parts[1]);
    }

    public static bool DeleteVector2(string key) => Delete(key, vector2Ids);

    public static void SaveVector3(string key, Vector3 value) => Save(key, vector3Ids, value.X, value.Y, value.Z);

    public static Vector3 LoadVector3(string key)
    {
        float[] parts = Load(key, vector3Ids, "Vector3ValueNotFound");
        return new Vector3(parts[0], parts[1], parts[2]);
    }

    public static bool DeleteVector3(string key) => Delete(key, vector3Ids);

    /// <summary>False when there is none.</summary>
    public static bool DeleteKey(string key) => Delete(key, [""]);

    /// <summary>Deletes every preference of the app.</summary>
    public static void Reset() => Preferences.DeleteAll();

    static int ReadInt(string key, string error) =>
        Preferences.GetInt(key, int.MinValue) is var value and not int.MinValue ? value : throw new Exception(error);

    static void Save(string key, string[] ids, params ReadOnlySpan<float> parts)
    {
        for (int i = 0; i < ids.Length; i++) Preferences.SetFloat(key + ids[i], parts[i]);
        Preferences.Flush();
    }

    static float[] Load(string key, string[] ids, string error)
    {
        float[] parts = [.. ids.Select(id => Preferences.GetFloat(key + id, float.MinValue))];
        // One missing component fails the whole group. float.MinValue is the lowest float, about
        // -3.4E38, so ordinary negative values pass.
        return parts.Contains(float.MinValue) ? throw new Exception(error) : parts;
    }

    /// <summary>All of a group or nothing.</summary>
    static bool Delete(string key, string[] ids)
    {
        // Checked before anything is deleted: with _x and _y there but _z missing, a Vector3 keeps
        // both and the result is false.
        if (!ids.All(id => Preferences.Has(key + id))) return false;
        foreach (string id in ids) Preferences.Delete(key + id);
        return true;
    }
}
