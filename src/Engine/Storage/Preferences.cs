namespace Pao.Engine;

/// <summary>
/// Small values that outlive the app. A change is on disk within half a second, written in the background.
/// Reading a value as another type than it was set with gives the fallback.
/// </summary>
public static class Preferences
{
    static PreferenceStore? store;

    static PreferenceStore Store => store ??= new PreferenceStore(DataFolder.File("preferences"));

    /// <summary>Another running app opened them before: here they can be read, but nothing is saved.</summary>
    public static bool BelongToAnother => Store.BelongToAnother;

    public static int GetInt(string key, int fallback = 0) => Store.Get(key, fallback);

    public static float GetFloat(string key, float fallback = 0) => Store.Get(key, fallback);

    public static string GetString(string key, string fallback = "") => Store.Get(key, fallback);

    public static void SetInt(string key, int value) => Store.Set(key, value);

    public static void SetFloat(string key, float value) => Store.Set(key, value);

    /// <summary>Any length will do: large texts, such as photos, lie in files of their own.</summary>
    public static void SetString(string key, string value) => Store.Set(key, value);

    /// <summary>What a key holds, whatever its type; null if nothing.</summary>
    public static object? Get(string key) => Store.Get<object?>(key, null);

    /// <summary>Changes many at once: after a crash all of them hold, or none. Null deletes.</summary>
    public static void Change(IEnumerable<KeyValuePair<string, object?>> changes) => Store.Change(changes);

    public static bool Has(string key) => Store.Has(key);

    public static void Delete(string key) => Store.Delete(key);

    public static void DeleteAll() => Store.DeleteAll();

    /// <summary>Starts writing now instead of shortly, and doesn't wait for it.</summary>
    public static void Flush() => store?.Flush();

    /// <summary>Returns when everything is on disk. For the end of the app; the next use opens the preferences again.</summary>
    public static void Close()
    {
        store?.Dispose();
        store = null;
    }
}
