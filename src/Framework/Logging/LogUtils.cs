/*
 * Writes messages, warnings and errors to the engine's log when the level set in
 * AppWideDiagnostics lets them through, with the call stack below the text. IsWritten is asked
 * before LogText, so the stack is walked only for what is written. Exceptions skip both steps.
 */
using System.Diagnostics;
using System.Reflection;
using Mox.Kaprio.App;

namespace Mox.Kaprio;

/// <summary>The framework's way to the log: the message, and below it who called.</summary>
public static class LogUtils
{
    public static void Log(string? message, object? context = null)
    {
        if (IsWritten(AppWideDiagnostics.ELogLevel.VERBOSE)) Pao.Engine.Log.Info(LogText(message), context as EngineObject);
    }

    public static void LogWarning(string? message, object? context = null)
    {
        // Warnings share the level of plain messages, so a setting that silences one silences
        // both.
        if (IsWritten(AppWideDiagnostics.ELogLevel.VERBOSE)) Pao.Engine.Log.Warning(LogText(message), context as EngineObject);
    }

    public static void LogError(string? message, object? context = null)
    {
        if (IsWritten(AppWideDiagnostics.ELogLevel.RELEASE)) Pao.Engine.Log.Error(LogText(message), context as EngineObject);
    }

    public static void LogException(Exception exception, object? context = null) =>
        Pao.Engine.Log.Error(exception, context is EngineObject o ? o.PathInScene : "Exception", context as EngineObject);

    /// <summary>The calling frames, innermost first, without those that only log.</summary>
    public static string GetStack()
    {
        StackFrame[] frames = new StackTrace(fNeedFileInfo: true).GetFrames();
        if (frames.Length == 0) return "{Could not figure out stack.}";
        // The first frame is GetStack itself; LogText, LogError and their wrappers then fall away
        // by name. When Awake calls LogError, the result begins at Awake. Frames further out stay,
        // even with Log in their names.
        return string.Join('\n', frames.Skip(1).SkipWhile(frame => frame.GetMethod()?.Name.Contains("Log") ?? false).Select(Describe));
    }

    /// <summary>A link that a log viewer can open at that line.</summary>
    public static string GenerateRichTextLink(string? file, int lineNumber) =>
        $"<a href=\"{file}\" line=\"{lineNumber}\">{file}:{lineNumber}</a>";

    public static string GetMethodName()
    {
        StackFrame[] frames = new StackTrace().GetFrames();
        // Frame 0 is this method, 1 its caller and 2 the caller of that; a shorter stack gives its
        // outermost frame.
        return frames.Length == 0 ? "{NoClass}" : frames[Math.Min(2, frames.Length - 1)].GetMethod()?.ToString() ?? "{NoClass}";
    }

    /// <summary>
    /// Without diagnostics, every level is written.
    /// </summary>
    static bool IsWritten(AppWideDiagnostics.ELogLevel level) =>
        AppWideDiagnostics.Instance == null || AppWideDiagnostics.Instance.LogLevel <= level;

    static string LogText(string? message) => $"{message}\n{GetStack()}";

    static string Describe(StackFrame frame)
    {
        MethodBase? method = frame.GetMethod();
        string name = method?.DeclaringType is { } type ? $"{type.Name}:{method.Name}" : method?.Name ?? "";
        int line = frame.GetFileLineNumber();
        return line == 0 ? name : $"{name} (at {GenerateRichTextLink(frame.GetFileName(), line)})";
    }
}
