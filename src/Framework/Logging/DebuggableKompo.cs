/*
 * Gives components, plain objects and assets the same four logging methods, which pass the object
 * itself as context. Messages and warnings go through Debuggable, which drops them while
 * DebugThisClass is false; errors and exceptions go straight to LogUtils. There a log level of its
 * own applies to all but exceptions.
 */
namespace Mox.Kaprio;

/// <summary>A component that can be made talkative by its own switch. Its errors are always written.</summary>
public abstract class DebuggableKompo : Component
{
    /// <summary>
    /// Read anew for each message or warning, so an override may change its answer while running.
    /// </summary>
    public abstract bool DebugThisClass { get; }

    protected void Log(string message) => Debuggable.Log(DebugThisClass, message, this);
    protected void LogWarning(string message) => Debuggable.LogWarning(DebugThisClass, message, this);
    protected void LogError(string message) => LogUtils.LogError(message, this);
    protected void LogException(Exception exception) => LogUtils.LogException(exception, this);
}

/// <summary>The same for plain objects.</summary>
public abstract class DebuggableObject
{
    public abstract bool DebugThisClass { get; }

    protected void Log(string message) => Debuggable.Log(DebugThisClass, message, this);
    protected void LogWarning(string message) => Debuggable.LogWarning(DebugThisClass, message, this);
    protected void LogError(string message) => LogUtils.LogError(message, this);
    /// <summary>
    /// A context that is no EngineObject has no scene path, so LogUtils heads the exception with
    /// the word Exception.
    /// </summary>
    protected void LogException(Exception exception) => LogUtils.LogException(exception, this);
}

/// <summary>The same for data assets.</summary>
public abstract class DebuggableAsseto : Asset
{
    public abstract bool DebugThisClass { get; }

    protected void Log(string message) => Debuggable.Log(DebugThisClass, message, this);
    protected void LogWarning(string message) => Debuggable.LogWarning(DebugThisClass, message, this);
    protected void LogError(string message) => LogUtils.LogError(message, this);
    protected void LogException(Exception exception) => LogUtils.LogException(exception, this);
}

/// <summary>
/// The names of these methods have to contain Log: LogUtils.GetStack skips such frames to begin at
/// the real caller.
/// </summary>
static class Debuggable
{
    public static void Log(bool isOn, string message, object context)
    {
        if (isOn) LogUtils.Log(message, context);
    }

    public static void LogWarning(bool isOn, string message, object context)
    {
        if (isOn) LogUtils.LogWarning(message, context);
    }
}
