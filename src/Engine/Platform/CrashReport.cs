using System.Collections.Concurrent;
using System.Text;

namespace Pao.Engine;

/// <summary>Notes what the app was doing, and writes it down with the exception when the app crashes.</summary>
public static class CrashReport
{
    static readonly ConcurrentDictionary<string, string> details = new();

    public static void Note(string name, string value) => details[name] = value;

    /// <summary>From now on a crash leaves crash.txt in the data folder, and the preferences saved.</summary>
    public static void Enable() => AppDomain.CurrentDomain.UnhandledException += (_, crash) =>
    {
        try
        {
            Preferences.Close();
            // Those who note where the app was do so when they hear of an exception.
            if (crash.ExceptionObject is Exception exception) Log.Error(exception, "The app crashed");
            SafeFile.Write(DataFolder.File("crash.txt"), Encoding.UTF8.GetBytes(Describe(crash.ExceptionObject)));
        }
        finally
        {
            // Left to itself it closes its sound devices first, which can take for ever.
            Deadline.EndNow();
        }
    };

    internal static string Describe(object exception)
    {
        var text = new StringBuilder($"{DateTime.Now:u}\n{exception}\n");
        foreach (var (name, value) in details.OrderBy(detail => detail.Key)) text.Append($"{name}: {value}\n");
        return text.ToString();
    }
}
