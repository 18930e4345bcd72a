namespace Mox.Kaprio;

/// <summary>Asks a function; without one, or when it fails, the answer is the default.</summary>
public static class FuncExtentions
{
    public static R? InvokeWithCatch<R>(this Func<R>? func, R? defaultValue = default) =>
        func is null ? defaultValue : Ask(func, defaultValue);

    public static R? InvokeWithCatch<T, R>(this Func<T, R>? func, T parameter, R? defaultValue = default) =>
        func is null ? defaultValue : Ask(() => func(parameter), defaultValue);

    public static R? InvokeWithCatch<T1, T2, R>(this Func<T1, T2, R>? func, T1 parameter, T2 parameter2, R? defaultValue = default) =>
        func is null ? defaultValue : Ask(() => func(parameter, parameter2), defaultValue);

    static R? Ask<R>(Func<R> func, R? defaultValue)
    {
        try
        {
            return func();
        }
        catch (Exception e)
        {
            LogUtils.LogException(e);
            return defaultValue;
        }
    }
}
