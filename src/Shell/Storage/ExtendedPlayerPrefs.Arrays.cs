/*
 * Stores arrays in the preferences under a key, with one setter and two getters for each element
 * type. Numbers, vectors, quaternions and colours share SetNumbers and GetNumbers, told apart by
 * an ArrayType; booleans go through SetBits and GetBits, texts through SetTexts and GetTexts.
 * Setters return the bool of these helpers.
 */
namespace Pao.Shell;

/// <summary>The arrays. The last form of each getter fills an array of its own when nothing is stored.</summary>
public static partial class ExtendedPlayerPrefs
{
    /// <summary>
    /// Setter and getter must name the same ArrayType, here and in the pairs below.
    /// </summary>
    public static bool SetIntArray(string key, int[] values) => SetNumbers(key, ArrayType.Int32, values);

    public static int[] GetIntArray(string key) => GetNumbers<int>(key, ArrayType.Int32);

    /// <summary>
    /// The default counts only when the key is missing. Whatever is stored is read by the plain
    /// getter, even if its length differs from defaultSize, and the filled array is not saved.
    /// </summary>
    public static int[] GetIntArray(string key, int defaultValue, int defaultSize) =>
        Preferences.Has(key) ? GetIntArray(key) : Filled(defaultValue, defaultSize);

    public static bool SetFloatArray(string key, float[] values) => SetNumbers(key, ArrayType.Float, values);

    public static float[] GetFloatArray(string key) => GetNumbers<float>(key, ArrayType.Float);

    public static float[] GetFloatArray(string key, float defaultValue, int defaultSize) =>
        Preferences.Has(key) ? GetFloatArray(key) : Filled(defaultValue, defaultSize);

    public static bool SetVector2Array(string key, Vector2[] values) => SetNumbers(key, ArrayType.Vector2, values);

    public static Vector2[] GetVector2Array(string key) => GetNumbers<Vector2>(key, ArrayType.Vector2);

    public static Vector2[] GetVector2Array(string key, Vector2 defaultValue, int defaultSize) =>
        Preferences.Has(key) ? GetVector2Array(key) : Filled(defaultValue, defaultSize);

    public static bool SetVector3Array(string key, Vector3[] values) => SetNumbers(key, ArrayType.Vector3, values);

    public static Vector3[] GetVector3Array(string key) => GetNumbers<Vector3>(key, ArrayType.Vector3);

    public static Vector3[] GetVector3Array(string key, Vector3 defaultValue, int defaultSize) =>
        Preferences.Has(key) ? GetVector3Array(key) : Filled(defaultValue, defaultSize);

    public static bool SetQuaternionArray(string key, Quaternion[] values) => SetNumbers(key, ArrayType.Quaternion, values);

    public static Quaternion[] GetQuaternionArray(string key) => GetNumbers<Quaternion>(key, ArrayType.Quaternion);

    public static Quaternion[] GetQuaternionArray(string key, Quaternion defaultValue, int defaultSize) =>
        Preferences.Has(key) ? GetQuaternionArray(key) : Filled(defaultValue, defaultSize);

    /// <summary>
    /// Colours travel as four numbers each. A null array throws in ConvertAll, before anything is
    /// stored.
    /// </summary>
    public static bool SetColorArray(string key, Color[] values) =>
        SetNumbers(key, ArrayType.Color, Array.ConvertAll(values, color => color.ToVector4()));

    /// <summary>
    /// Reads Vector4, not Color, because that is what the setter wrote; the two conversions must
    /// stay each other's reverse.
    /// </summary>
    public static Color[] GetColorArray(string key) =>
        Array.ConvertAll(GetNumbers<Vector4>(key, ArrayType.Color), parts => new Color(parts));

    public static Color[] GetColorArray(string key, Color defaultValue, int defaultSize) =>
        Preferences.Has(key) ? GetColorArray(key) : Filled(defaultValue, defaultSize);

    public static bool SetBoolArray(string key, bool[] values) => SetBits(key, values);

    public static bool[] GetBoolArray(string key) => GetBits(key);

    public static bool[] GetBoolArray(string key, bool defaultValue, int defaultSize) =>
        Preferences.Has(key) ? GetBoolArray(key) : Filled(defaultValue, defaultSize);

    /// <summary>Texts of up to 255 letters.</summary>
    public static bool SetStringArray(string key, string[] values) => SetTexts(key, values);

    public static string[] GetStringArray(string key) => GetTexts(key);

    public static string[] GetStringArray(string key, string defaultValue, int defaultSize) =>
        Preferences.Has(key) ? GetStringArray(key) : Filled(defaultValue, defaultSize);

    /// <summary>
    /// Makes a new array on each call, so a caller may change it without touching another's
    /// default. Size 0 gives an empty array and a negative size throws. For example, value 7 and
    /// size 3 give 7, 7, 7.
    /// </summary>
    static T[] Filled<T>(T value, int size)
    {
        var array = new T[size];
        Array.Fill(array, value);
        return array;
    }
}
