namespace Pao.Engine;

/// <summary>The log of this run, for whoever sees no console: log.txt in the data folder.</summary>
public static class LogFile
{
    public static void Open()
    {
        try
        {
            TextWriter file = TextWriter.Synchronized(new StreamWriter(DataFolder.File("log.txt")) { AutoFlush = true });
            Log.Written += entry => Log.Write(file, $"{DateTime.Now:HH:mm:ss} {entry}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"There is no log file: {e.Message}");
        }
    }
}
