namespace Pao.Engine;

public enum LogLevel { Info, Warning, Error }

/// <summary>One line of the log. <see cref="About"/> is the object it concerns, if any.</summary>
public sealed record LogEntry(LogLevel Level, string Text, Exception? Exception = null, object? About = null)
{
    /// <summary>As it is written, with the way that an exception took.</summary>
    public override string ToString()
    {
        string line = Level == LogLevel.Info ? Text : $"{Level}: {Text}";
        return Exception is { StackTrace: { } trace } ? line + Environment.NewLine + trace : line;
    }
}

/// <summary>
/// The app's log. Any thread may write; an error that repeats is written at its 1st, 10th, 100th … time, with the count.
/// </summary>
public static class Log
{
    static readonly Lock gate = new();
    static readonly Dictionary<string, int> errors = [];

    /// <summary>Every entry, on the thread that wrote it.</summary>
    public static event Action<LogEntry>? Written;

    public static int ErrorCount { get; private set; }

    public static void Info(string text, object? about = null) => Write(new(LogLevel.Info, text, null, about));

    public static void Warning(string text, object? about = null) => Write(new(LogLevel.Warning, text, null, about));

    public static void Error(string text, object? about = null) => WriteError(new(LogLevel.Error, text, null, about));

    public static void Error(Exception exception, string text, object? about = null) =>
        WriteError(new(LogLevel.Error, $"{text}: {exception.GetType().Name}: {exception.Message}", exception, about));

    /// <summary>Forgets what was counted, for the next run in the same process.</summary>
    public static void Reset()
    {
        lock (gate)
        {
            errors.Clear();
            ErrorCount = 0;
        }
    }

    static void WriteError(LogEntry entry)
    {
        int times;
        lock (gate)
        {
            ErrorCount++;
            times = errors[entry.Text] = errors.GetValueOrDefault(entry.Text) + 1;
        }
        if (times == 1) Write(entry);
        else if (IsPowerOfTen(times)) Write(entry with { Text = $"{entry.Text} ({times} times)" });
    }

    static bool IsPowerOfTen(int number)
    {
        while (number % 10 == 0) number /= 10;
        return number == 1;
    }

    static void Write(LogEntry entry)
    {
        TextWriter output = entry.Level == LogLevel.Info ? Console.Out : Console.Error;
        Write(output, entry);
        Written?.Invoke(entry);
    }

    /// <summary>A full disk must not end the game.</summary>
    internal static void Write(TextWriter output, object line)
    {
        try
        {
            output.WriteLine(line);
        }
        catch (IOException) { }
    }
}
