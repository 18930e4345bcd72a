namespace Mox.Kaprio;

/// <summary>Calls something later, as long as the component's object is there and active.</summary>
public static class KompoExtensions
{
    /// <param name="delay">Seconds of game time. Even 0 means a later frame.</param>
    public static Routine StartDelayedAction(this Component kompo, float delay, Action? action) =>
        kompo.StartRoutine(PrivateUtils.DelayedIEnumeratorForAction(delay, action));

    public static Routine StartDelayedCoroutine(this Component kompo, float delay, IEnumerator<Wait> enumerator) =>
        kompo.StartRoutine(PrivateUtils.DelayedIEnumerator(delay, enumerator));

    public static Routine StartOnNextFrameAction(this Component kompo, Action? action) =>
        kompo.StartRoutine(PrivateUtils.FramesSkippedAction(action));

    public static void Log(this Component instance, string message) =>
        LogUtils.Log($"{instance.Name} {instance.InstanceId} {message}");
}

/// <summary>The routines behind the delayed calls.</summary>
public static class PrivateUtils
{
    public static IEnumerator<Wait> DelayedIEnumeratorForAction(float delay, Action? action)
    {
        yield return Wait.Seconds(delay);
        action.InvokeWithCatch();
    }

    public static IEnumerator<Wait> DelayedIEnumerator(float delay, IEnumerator<Wait> delayedEnumerator)
    {
        yield return Wait.Seconds(delay);
        yield return Wait.For(delayedEnumerator);
    }

    public static IEnumerator<Wait> FramesSkippedAction(Action? action, int framesToSkip = 1)
    {
        for (int i = 0; i < framesToSkip; i++) yield return Wait.Frame;
        action.InvokeWithCatch();
    }
}

public static class CoroutineUtils
{
    /// <summary>A routine that waits and then acts, for the caller to start.</summary>
    public static IEnumerator<Wait> StartDelayed(float delay, Action? delayedAction)
    {
        yield return Wait.Seconds(delay);
        delayedAction.InvokeIfNotNull();
    }

    /// <summary>Runs all steps of a routine now, without its waits.</summary>
    public static void ExecuteSynchronously(IEnumerator<Wait>? enumerator)
    {
        if (enumerator is null) LogUtils.LogError("Failed to execute enumerator!");
        while (enumerator?.MoveNext() == true) { }
    }
}
