namespace Mox.Kaprio;

/// <summary>Calls callback lists. One faulty listener never keeps the others from hearing.</summary>
public static class ActionExtensions
{
    public static void InvokeIfNotNull(this Action? action) => action?.Invoke();
    public static void InvokeIfNotNull<T>(this Action<T>? action, T parameter) => action?.Invoke(parameter);
    public static void InvokeIfNotNull<T1, T2>(this Action<T1, T2>? action, T1 parameter, T2 parameter2) =>
        action?.Invoke(parameter, parameter2);
    public static void InvokeIfNotNull<T1, T2, T3>(this Action<T1, T2, T3>? action, T1 parameter, T2 parameter2, T3 parameter3) =>
        action?.Invoke(parameter, parameter2, parameter3);

    public static void InvokeWithCatch(this Action? action) => CallEach(action, listener => listener());
    public static void InvokeWithCatch<T>(this Action<T>? action, T parameter) => CallEach(action, listener => listener(parameter));
    public static void InvokeWithCatch<T1, T2>(this Action<T1, T2>? action, T1 parameter, T2 parameter2) =>
        CallEach(action, listener => listener(parameter, parameter2));

    public static void InvokeWithCatch<T1, T2, T3>(this Action<T1, T2, T3>? action, T1 parameter, T2 parameter2, T3 parameter3) =>
        CallEach(action, listener =>
        {
            try
            {
                listener(parameter, parameter2, parameter3);
            }
            catch
            {
                LogUtils.LogError("Failed to call " + listener.Method.Name);
                throw;
            }
        });

    static void CallEach<T>(T? listeners, Action<T> call) where T : Delegate
    {
        foreach (T listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                call(listener);
            }
            catch (Exception e)
            {
                LogUtils.LogException(e);
            }
    }
}
