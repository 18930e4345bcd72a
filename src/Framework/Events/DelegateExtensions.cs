using System.Reflection;

namespace Mox.Kaprio;

/// <summary>Calls a whole callback list at once; the first error ends the call and is logged.</summary>
public static class DelegateExtensions
{
    public static object? DynamicInvokeWithCatch(this Delegate? del, params object?[] parameters)
    {
        try
        {
            return del?.DynamicInvoke(parameters);
        }
        catch (Exception e)
        {
            Exception cause = e is TargetInvocationException { InnerException: { } inner } ? inner : e;
            Pao.Engine.Log.Error(cause, "Exception");
            return null;
        }
    }
}
