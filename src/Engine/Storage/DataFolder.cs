namespace Pao.Engine;

/// <summary>Where everything lies that the app keeps between runs.</summary>
public static class DataFolder
{
    /// <summary>What the app was told to use, and what it uses since it first asked.</summary>
    static string? chosen, path;

    static readonly Lazy<string> passing = new(MakePassing);

    /// <summary>The user's own folder, whatever the app was told to use.</summary>
    internal static string Usual { get; } = System.IO.Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Pao");

    /// <summary>
    /// The user's own folder unless set. Setting it saves the old folder's preferences and opens the new one's. Where it can't be made,
    /// another one serves until the app ends. One that was there once stays the folder, though it may be out of reach for a moment, as on
    /// a stick: what can't be written waits, as on a full disk.
    /// </summary>
    /// <exception cref="CannotStartException">There can't be any.</exception>
    public static string Path
    {
        get => path ??= Make(chosen ?? Usual);
        set
        {
            Preferences.Close();
            Settings.Forget();
            chosen = System.IO.Path.GetFullPath(value);
            path = null;
        }
    }

    static string Make(string folder)
    {
        try
        {
            return Directory.CreateDirectory(folder).FullName;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Nothing will be kept after this run, because there can be no folder {folder}: {e.Message}");
            return passing.Value;
        }
    }

    static string MakePassing()
    {
        try
        {
            string folder = Directory.CreateTempSubdirectory("pao-").FullName;
            AppDomain.CurrentDomain.ProcessExit += (_, _) => Clear(folder);
            return folder;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new CannotStartException(
                "There is no place for the app's files, not even until it ends. Is the disk full, or locked?", e);
        }
    }

    static void Clear(string folder)
    {
        try
        {
            Directory.Delete(folder, recursive: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Windows deletes no file that is still open, as the log is. What is left lies among all that is temporary.
        }
    }

    public static string File(string name) => System.IO.Path.Combine(Path, name);
}
