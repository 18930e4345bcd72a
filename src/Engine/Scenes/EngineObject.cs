namespace Pao.Engine;

/// <summary>What lives in a scene and can be destroyed. From then on it equals null, while its plain fields stay readable.</summary>
/// <remarks>Only <c>==</c> and <c>!=</c> know of it: <c>is null</c>, <c>??</c> and <c>?.</c> don't.</remarks>
public abstract class EngineObject
{
    internal static int lastId;

    /// <summary>Unique in this process, never 0.</summary>
    public int InstanceId { get; } = Interlocked.Increment(ref lastId);

    public abstract string Name { get; set; }

    internal bool IsDestroyed { get; set; }

    /// <summary>Where it stands, for the log: "Kitchen/stove/oven-door".</summary>
    public abstract string PathInScene { get; }

    /// <summary>Destroys it at the end of this frame, or after some seconds of game time.</summary>
    public void Destroy(float after = 0) => World.Current.Destruction.Add(this, after);

    /// <summary>Destroys it within the call.</summary>
    public void DestroyNow() => Lifecycle.Destroy(this);

    public static bool operator ==(EngineObject? a, EngineObject? b) =>
        ReferenceEquals(a, b) || (a is null || a.IsDestroyed) && (b is null || b.IsDestroyed);

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    public sealed override bool Equals(object? other) => ReferenceEquals(this, other);

    public sealed override int GetHashCode() => InstanceId;

    public override string ToString() => IsDestroyed ? $"{PathInScene} (destroyed)" : PathInScene;
}
