using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;

namespace Pao.Engine;

/// <summary>Calls methods by name, private ones and overrides included, with no argument or one.</summary>
public static class NamedMethods
{
    sealed record Method(MethodInvoker Invoker, Type? Parameter);

    static readonly ConcurrentDictionary<(Type, string), Method[]> known = new();

    /// <summary>True when the type has a method of this name that a call by name can reach.</summary>
    public static bool Exist(Type type, string name) => Find(type, name).Length > 0;

    /// <summary>Calls it and starts it as a routine if it is one. An unknown name is an error in the log.</summary>
    public static void Call(Component target, string name, object? argument = null)
    {
        if (Invoke(target, name, argument) is IEnumerator<Wait> steps) target.StartRoutine(steps);
    }

    internal static object? Invoke(Component target, string name, object? argument)
    {
        if (target == null) return null;
        if (TryCall(target, name, argument, out object? result)) return result;
        Log.Error($"{target} has no method '{name}'.", target);
        return null;
    }

    /// <summary>False when the target has no method of this name.</summary>
    internal static bool TryCall(Component target, string name, object? argument, out object? result)
    {
        result = null;
        Method[] methods = Find(target.GetType(), name);
        if (methods.Length == 0) return false;
        if (Choose(methods, ref argument) is not { } method)
        {
            Log.Error($"'{name}' of {target} cannot take {argument ?? "no argument"}.", target);
            return true;
        }
        try
        {
            result = method.Parameter is null ? method.Invoker.Invoke(target) : method.Invoker.Invoke(target, argument);
        }
        catch (Exception e)
        {
            Log.Error(e, $"{name} of {target}", target);
        }
        return true;
    }

    /// <summary>A method that takes the argument, else one that needs none.</summary>
    static Method? Choose(Method[] methods, ref object? argument)
    {
        foreach (Method method in methods)
            if (method.Parameter is { } wanted && argument is not null && TryConvert(ref argument, wanted))
                return method;
        return Array.Find(methods, method => method.Parameter is null);
    }

    static bool TryConvert(ref object argument, Type wanted)
    {
        if (wanted.IsInstanceOfType(argument)) return true;
        if (argument is not (int or float or double) || wanted != typeof(float) && wanted != typeof(double)) return false;
        argument = Convert.ChangeType(argument, wanted, CultureInfo.InvariantCulture);
        return true;
    }

    static Method[] Find(Type type, string name) => known.GetOrAdd((type, name), static key =>
    {
        var found = new Dictionary<Type, Method>();
        // Nearest class first, so that an override or a newer method hides the older one.
        for (Type? declaring = key.Item1; declaring is not null && declaring != typeof(object); declaring = declaring.BaseType)
            foreach (MethodInfo method in declaring.GetMethods(
                BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                ParameterInfo[] parameters = method.GetParameters();
                if (method.Name != key.Item2 || parameters.Length > 1 || method.IsGenericMethodDefinition) continue;
                Type? parameter = parameters.Length == 0 ? null : parameters[0].ParameterType;
                found.TryAdd(parameter ?? typeof(void), new Method(MethodInvoker.Create(method), parameter));
            }
        return [.. found.Values];
    });
}
