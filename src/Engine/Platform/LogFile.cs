namespace Pao.Engine;

/// <summary>The log of this run, for whoever sees no console: log.txt in the data folder.</summary>
public static class LogFile
{
    public static void Open()
    {
        try
        {
            // The last run may still be closing, and have it open.
            var stream = new FileStream(DataFolder.File("log.txt"), FileMode.Create, FileAccess.Write, FileShare.ReadWrite);
            TextWriter file = TextWriter.Synchronized(new StreamWriter(stream) { AutoFlush = true });
            Log.Written += entry => Log.Write(file, $"{DateTime.Now:HH:mm:ss} {entry}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"There is no log file: {e.Message}");
        }
    }
}
