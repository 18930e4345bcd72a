using Mox.Kaprio.Collections;
using Mox.Kaprio.JSON;

namespace Mox.Kaprio.Persistence;

/// <summary>
/// Documents on disk, each an object that all its users share. Nothing is written before one of the save operations.
/// <code>
/// sealed class Albums : PersistentDataBase&lt;Albums&gt;;
/// Albums.Instance.GetGlobalData("album", out Album album);
/// album.pages.Add(page);
/// Albums.Instance.SaveAll();
/// </code>
/// </summary>
public abstract class PersistentDataBase<T> : DebuggableSingleton<T> where T : PersistentDataBase<T>, new()
{
    readonly KaprioDictionary<string, object> dataCache = [];
    readonly HashSet<string> unreadable = [];

    public override bool DebugThisClass => false;

    public EObjectLoadState GetData<U>(string dataPath, out U outdata) where U : class, new()
    {
        var state = EObjectLoadState.MEMORY;
        if (!dataCache.TryGetValue(dataPath, out object? data))
        {
            data = Read<U>(dataPath);
            state = data is null ? EObjectLoadState.NEW : EObjectLoadState.DESERIALIZED;
            dataCache[dataPath] = data ??= new U();
        }
        outdata = (U)data;
        return state;
    }

    public void SaveData(string dataPath, object indata)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(dataPath)!);
            byte[] content = System.Text.Encoding.UTF8.GetBytes(JSONWrapper.Serialize(indata));
            if (unreadable.Contains(dataPath) && File.Exists(dataPath)) SafeFile.SetAside(dataPath);
            unreadable.Remove(dataPath);
            SafeFile.Write(dataPath, content);
        }
        catch (Exception e)
        {
            PersistentDataEvents.RaiseSavingFailed(indata, e);
            LogUtils.LogException(e);
        }
    }

    /// <summary>Writes every document that was ever asked for.</summary>
    public void SaveAll()
    {
        foreach ((string path, object data) in dataCache.ToArray()) SaveData(path, data);
    }

    /// <summary>Deletes all documents, those of other stores and of all profiles included.</summary>
    public void ClearAll()
    {
        string root = PersistentDataUtils.GetPersistentDataPath();
        if (Directory.Exists(root)) Directory.Delete(root, recursive: true);
        dataCache.Clear();
    }

    public EObjectLoadState GetGlobalData<U>(string dataName, out U data) where U : class, new() =>
        GetData(PersistentDataUtils.GetGlobalDataPath(dataName), out data);

    public void SaveGlobalData<U>(string dataName) where U : class, new() => Save<U>(PersistentDataUtils.GetGlobalDataPath(dataName));

    private protected void Save<U>(string dataPath) where U : class, new()
    {
        GetData(dataPath, out U data);
        SaveData(dataPath, data);
    }

    private protected void Forget(string folder)
    {
        foreach (string path in dataCache.Keys.Where(path => path.StartsWith(folder + Path.DirectorySeparatorChar)).ToArray())
            dataCache.Remove(path);
    }

    U? Read<U>(string dataPath) where U : class
    {
        if (!File.Exists(dataPath)) return null;
        try
        {
            return JSONWrapper.Deserialize<U>(File.ReadAllText(dataPath));
        }
        catch (Exception e)
        {
            // The next save keeps it for a grown-up to look at.
            unreadable.Add(dataPath);
            Pao.Engine.Log.Error($"Failed to read file {dataPath} type: {typeof(U).FullName}");
            LogUtils.LogException(e, this);
            return null;
        }
    }
}
