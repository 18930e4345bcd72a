namespace Pao.Engine;

/// <summary>Where everything lies that the app keeps between runs.</summary>
public static class DataFolder
{
    static string? path;

    /// <summary>The user's own folder unless set. Setting it saves the old folder's preferences and opens the new one's.</summary>
    public static string Path
    {
        get
        {
            path ??= System.IO.Path.Combine(
                Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Pao");
            Directory.CreateDirectory(path);
            return path;
        }
        set
        {
            Preferences.Close();
            Settings.Forget();
            path = System.IO.Path.GetFullPath(value);
        }
    }

    public static string File(string name) => System.IO.Path.Combine(Path, name);
}
