namespace Pao.Engine;

/// <summary>What behaviours ask of their object most often.</summary>
public abstract partial class Component
{
    public Vector3 Position
    {
        get => GameObject.Position;
        set => GameObject.Position = value;
    }

    public Vector3 LocalPosition
    {
        get => GameObject.LocalPosition;
        set => GameObject.LocalPosition = value;
    }

    public Vector3 LocalScale
    {
        get => GameObject.LocalScale;
        set => GameObject.LocalScale = value;
    }

    public T? Get<T>() where T : class => GameObject.Get<T>();

    public T Need<T>() where T : class => GameObject.Need<T>();

    /// <summary>Starts a routine: its first stretch runs now, the rest once a frame.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => World.Current.Routines.Start(this, steps, null);

    /// <summary>Starts the routine method of this name, private ones and overrides included.</summary>
    public Routine? StartRoutine(string method, object? argument = null) =>
        NamedMethods.Invoke(this, method, argument) is IEnumerator<Wait> steps ? World.Current.Routines.Start(this, steps, method) : null;

    public void StopRoutine(Routine? routine) => routine?.Stop();

    public void StopRoutine(IEnumerator<Wait> steps) => World.Current.Routines.Stop(this, r => r.Runs(steps));

    /// <summary>Stops those that were started by this name.</summary>
    public void StopRoutine(string method) => World.Current.Routines.Stop(this, r => r.Name == method);

    public void StopAllRoutines() => World.Current.Routines.Stop(this, _ => true);

    /// <summary>Calls a method by name later, in game time. It goes on while the object is inactive, and dies with it.</summary>
    public void CallLater(string method, float seconds) => World.Current.DelayedCalls.Add(this, method, seconds, null);

    public void CallRepeatedly(string method, float seconds, float interval) =>
        World.Current.DelayedCalls.Add(this, method, seconds, interval);

    /// <summary>Cancels the pending calls of this name, or all.</summary>
    public void CancelCalls(string? method = null) => World.Current.DelayedCalls.Cancel(this, method);

    public bool IsCallPending(string? method = null) => World.Current.DelayedCalls.IsPending(this, method);
}
