namespace Pao.Play;

/// <summary>
/// Two apps would overwrite what each other saves. So a second start only calls the running one, which then comes forward.
/// </summary>
static class OnlyApp
{
    /// <summary>An app that has just been closed may still be saving.</summary>
    static readonly TimeSpan timeToClose = TimeSpan.FromSeconds(2), moment = TimeSpan.FromMilliseconds(50);

    [System.Runtime.InteropServices.DllImport("user32.dll")]
    static extern int AllowSetForegroundWindow(int process);

    static string Call => DataFolder.File("come-forward");

    /// <summary>False when another one is running with the same data.</summary>
    public static bool Begin()
    {
        for (TimeSpan waited = TimeSpan.Zero; Preferences.BelongToAnother; waited += moment)
        {
            if (waited >= timeToClose) return false;
            if (waited == TimeSpan.Zero)
            {
                // Windows lets only the program that was just started put a window in front.
                if (OperatingSystem.IsWindows()) AllowSetForegroundWindow(-1);
                File.WriteAllText(Call, "");
            }
            Thread.Sleep(moment);
            Preferences.Close();
        }
        IsCalled(); // Somebody whom the last app no longer heard.
        return true;
    }

    /// <summary>Answers each call once.</summary>
    public static bool IsCalled()
    {
        if (!File.Exists(Call)) return false;
        try
        {
            File.Delete(Call);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
