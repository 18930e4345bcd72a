namespace Pao.Engine;

/// <summary>
/// A behaviour of a <see cref="Engine.GameObject"/>. Its life, in order:
/// <code>
/// Awake           once, when its object is first active
/// OnEnable        each time it becomes active and enabled
/// Start           once, before its first frame
/// FixedUpdate     every physics step
/// Update          every frame
/// LateUpdate      every frame, after all updates, tweens and animations
/// OnAfterRender   every frame, after drawing
/// OnDisable       each time it stops being active and enabled
/// OnDestroy       once, when it has woken and goes
/// </code>
/// </summary>
/// <remarks>Public fields are what a scene sets: they are copied with the object. Private ones start afresh in a copy.</remarks>
public abstract partial class Component : EngineObject
{
    [Copied] bool enabled = true;

    internal LifeStage Life;

    /// <summary>Counts how often it left the frame's calls.</summary>
    internal int Membership;

    /// <summary>The object it belongs to.</summary>
    public GameObject GameObject { get; internal set; } = null!;

    /// <summary>Lower ones wake, start and update first; equal ones in the order of the hierarchy.</summary>
    public int Order { get; set; }

    public sealed override string Name
    {
        get => GameObject.Name;
        set => GameObject.Name = value;
    }

    public sealed override string PathInScene => $"{GameObject.PathInScene} [{GetType().Name}]";

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            Lifecycle.Refresh(this);
        }
    }

    public bool IsActiveAndEnabled => enabled && GameObject.IsActiveInHierarchy;

    protected virtual void Awake() { }
    protected virtual void OnEnable() { }
    protected virtual void Start() { }
    protected virtual void FixedUpdate() { }
    protected virtual void Update() { }
    protected virtual void LateUpdate() { }
    protected virtual void OnAfterRender() { }
    protected virtual void OnDisable() { }
    protected virtual void OnDestroy() { }
    protected virtual void OnApplicationPause(bool paused) { }
    protected virtual void OnApplicationQuit() { }

    /// <summary>Engine components that set up their object when they are added, but not when they are copied.</summary>
    internal virtual void SetUpObject() { }

    /// <summary>Engine components that move things between tweens and late updates.</summary>
    private protected virtual void Animate() { }

    /// <summary>Engine components that follow what has been moved.</summary>
    private protected virtual void Simulate() { }
}

[Flags]
enum LifeStage
{
    None = 0,
    Woken = 1,
    Enabled = 2,
    Started = 4,
    Listening = 8,
}
