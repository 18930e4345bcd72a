namespace Mox.Kaprio.Persistence;

/// <summary>Documents of one's own for every profile.</summary>
public abstract class ProfilePersistDataBase<T> : PersistentDataBase<T> where T : ProfilePersistDataBase<T>, new()
{
    public string GetProfileDataPath(string profileGUID, string dataName) => PathUtils.Combine(GetFolder(profileGUID), dataName);

    public EObjectLoadState GetProfileData<U>(string profileGUID, string dataName, out U outdata) where U : class, new() =>
        GetData(GetProfileDataPath(profileGUID, dataName), out outdata);

    public void SaveProfileData<U>(string profileGUID, string dataName) where U : class, new() =>
        Save<U>(GetProfileDataPath(profileGUID, dataName));

    public void DeleteProfile(string gUID)
    {
        try
        {
            string folder = GetFolder(gUID);
            Forget(folder);
            Directory.Delete(folder, recursive: true);
        }
        catch (Exception e)
        {
            LogUtils.LogException(e);
        }
    }

    /// <summary>Refuses what would lead to another place than one folder among the profiles.</summary>
    static string GetFolder(string profileGUID) => profileGUID is "" or "." or ".." || Path.GetFileName(profileGUID) != profileGUID
        ? throw new ArgumentException($"'{profileGUID}' is no profile.")
        : PathUtils.Combine(PersistentDataUtils.GetPersistentDataPath(), profileGUID);
}
