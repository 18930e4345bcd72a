/*
 * Keeps bindings, each a target and a call on it, and runs them for the event classes derived from
 * it. Bind checks an operation before its call is stored, InvokeBindings runs the stored calls in
 * order, and Copy carries them over to other targets. Listeners stay with the derived classes,
 * which hand them to InvokeEach.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Pao.Engine;

public abstract class SceneEventBase
{
    readonly record struct Binding(EngineObject Target, Action<EngineObject, object?> Call);

    readonly List<Binding> bindings = [];

    protected bool HasBindings => bindings.Count > 0;

    public void Clear() => bindings.Clear();

    internal abstract SceneEventBase New();

    internal SceneEventBase Copy(CopyMap copies)
    {
        SceneEventBase copy = New();
        // The call is shared and only the target changes, since the target reaches the call as an
        // argument.
        foreach (Binding binding in bindings)
            copy.bindings.Add(binding with { Target = copies.Of(binding.Target) });
        return copy;
    }

    /// <summary>
    /// Only the operation is searched for captures; the call wraps it and may hold a constant.
    /// </summary>
    protected void Bind(EngineObject target, Delegate operation, Action<EngineObject, object?> call)
    {
        ArgumentNullException.ThrowIfNull(target);
        if (FindCapture(operation) is { } captured)
            throw new ArgumentException($"A binding to {target} captures '{captured}': it may use its target and one constant.");
        bindings.Add(new Binding(target, call));
    }

    /// <summary>
    /// The smaller count ends the loop early when a call clears the list: if the first of 3 does,
    /// the other 2 don't run.
    /// </summary>
    protected void InvokeBindings(object? argument)
    {
        // Whoever is added meanwhile hears it from the next time on.
        for (int i = 0, count = bindings.Count; i < Math.Min(count, bindings.Count); i++)
        {
            (EngineObject target, Action<EngineObject, object?> call) = bindings[i];
            if (target == null) continue;
            try
            {
                call(target, argument);
            }
            catch (Exception e)
            {
                Log.Error(e, $"A binding to {target}", target);
            }
        }
    }

    protected static void InvokeEach<T>(Delegate? listeners, Action<Delegate, T> call, T argument)
    {
        foreach (Delegate listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                call(listener, argument);
            }
            catch (Exception e)
            {
                Log.Error(e, $"A listener in {listener.Method.DeclaringType?.Name}");
            }
    }

    /// <summary>What a lambda captured would not follow a copy.</summary>
    static string? FindCapture(Delegate operation)
    {
        if (operation.Target?.GetType() is not { } closure) return null;
        if (!closure.IsDefined(typeof(CompilerGeneratedAttribute))) return "this";
        // A lambda without captures has no such field and gives null; one that uses a local "lamp"
        // gives "lamp".
        return closure.GetFields(BindingFlags.Instance | BindingFlags.Public).FirstOrDefault()?.Name;
    }
}
