/*
 * Keeps calls that run a component's method by name once their game time has come, once or at an
 * interval. A called method may itself add or cancel calls: Cancel only marks them, and Update
 * removes what is over after its loop.
 */
namespace Pao.Engine;

/// <summary>Calls of methods by name at a later time.</summary>
sealed class DelayedCalls
{
    sealed record Call(Component Target, string Method, float? Interval)
    {
        public double Due;
        public int Since = Time.Frame;
        bool isOver;

        /// <summary>It also ends with its target.</summary>
        public bool IsOver => isOver || Target.IsDestroyed;

        public void End() => isOver = true;
    }

    readonly List<Call> calls = [];

    public void Add(Component target, string method, float seconds, float? interval) =>
        calls.Add(new Call(target, method, interval) { Due = Time.Now + seconds - 0.0005 });

    public void Cancel(Component target, string? method)
    {
        foreach (Call call in calls)
            if (IsOf(call, target, method))
                call.End();
    }

    public bool IsPending(Component target, string? method)
    {
        foreach (Call call in calls)
            if (!call.IsOver && IsOf(call, target, method))
                return true;
        return false;
    }

    public void Update()
    {
        // By index, since a called method may add calls, which would break a foreach.
        for (int i = 0; i < calls.Count; i++)
        {
            Call call = calls[i];
            // A call added in this frame waits for a later one, even with 0 seconds.
            if (call.IsOver || call.Due > Time.Now || call.Since == Time.Frame) continue;
            // A stall leaves at most one interval of backlog: due at 1.0, every 0.1, at 1.5 it is
            // next due at 1.4, not 1.1.
            if (call.Interval is { } interval) call.Due = Math.Max(call.Due + interval, Time.Now - interval);
            else call.End();
            NamedMethods.Call(call.Target, call.Method);
        }
        calls.RemoveAll(static call => call.IsOver);
    }

    static bool IsOf(Call call, Component target, string? method) =>
        ReferenceEquals(call.Target, target) && (method is null || call.Method == method);
}
