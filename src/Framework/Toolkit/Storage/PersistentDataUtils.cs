namespace Mox.Kaprio.Persistence;

/// <summary>Where documents lie: common ones in one folder, and those of each profile in a folder below it.</summary>
public static class PersistentDataUtils
{
    public static string GetPersistentDataPath() => PathUtils.Combine(DataFolder.Path, "PersistentData");

    public static string GetGlobalDataPath(string dataName) => PathUtils.Combine(GetPersistentDataPath(), dataName);

    /// <summary>The folders directly inside; none when there is no such folder.</summary>
    public static List<string> GetAllDirectories(string path) => Directory.Exists(path) ? [.. Directory.GetDirectories(path)] : [];
}

public delegate void ObjectOperationFailed(object operatedObject, Exception e);

public static class PersistentDataEvents
{
    /// <summary>A document could not be written. What was on disk before is still there.</summary>
    public static event ObjectOperationFailed? OnSavingFailed;

    internal static void RaiseSavingFailed(object operatedObject, Exception e) => OnSavingFailed.DynamicInvokeWithCatch(operatedObject, e);
}

public enum EObjectLoadState { MEMORY = 0, DESERIALIZED = 1, NEW = 2 }
