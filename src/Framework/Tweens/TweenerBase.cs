using Mox.Kaprio.Easings;

namespace Mox.Kaprio.TweenIT;

public enum ELoopingType
{
    /// <summary>One pass.</summary>
    None,

    Looping,

    /// <summary>Back and forth.</summary>
    PingPong,
}

/// <summary>
/// A change of its object that a scene sets up and that runs by itself, again and again if need be. Switched off in the middle, it goes
/// on from there when it is switched on again.
/// </summary>
public abstract partial class TweenerBase : DebuggableKompo, IRunnableTween
{
    public string _uid = "";
    public EasingDefinition? _easing;

    /// <summary>For the way back; without one it is that of the way there.</summary>
    public EasingDefinition? _pingPongEasingBackCurve;

    /// <summary>In seconds.</summary>
    public VaryingFloat _varyingDelay, _varyingDuration = 5;

    /// <summary>For whoever wants to read it; the tween itself doesn't.</summary>
    public VaryingFloat _speedMultiplier = 1;

    public ELoopingType _loopingType;

    /// <summary>Ends when it is back at the start.</summary>
    public bool _pingPongEndAfterOneLoop;

    /// <summary>Off: it goes on while game time stands still.</summary>
    public bool _obeyTimescale = true;

    public bool _startWhenActivated = true;

    float _currentDelay, _currentDuration;
    bool _hasWoken;

    public override bool DebugThisClass => false;

    /// <summary>When the delay has passed.</summary>
    public SceneEvent<TweenerBase> StartCallback { get; } = new();

    public SceneEvent<TweenerBase> CompletedCallback { get; } = new();

    /// <summary>When a pass begins.</summary>
    public SceneEvent<TweenerBase> LoopStartingCallback { get; } = new();

    public string UID => _uid;
    public EasingDefinition? Easing => _easing;
    public float Delay => _currentDelay;
    public float Duration => _currentDuration;
    public VaryingFloat SpeedMultiplier => _speedMultiplier;
    public ELoopingType LoopingType => _loopingType;
    public bool IsReversed => _reversed;
    public bool IsPingPong => _loopingType == ELoopingType.PingPong;
    public bool ObeyTimescale => _obeyTimescale;
    public bool StartWhenActivated => _startWhenActivated;

    protected Vector3 OriginalLocalPosition { get; private set; }
    protected Vector3 OriginalLocalScale { get; private set; }
    protected Quaternion OriginalLocalRotation { get; private set; }

    /// <summary>Where it would stand in the world now: rooms are carried about after they have woken.</summary>
    protected Vector3 OriginalWorldPosition =>
        GameObject.Parent is { } parent ? parent.ToWorld(OriginalLocalPosition) : OriginalLocalPosition;

    protected sealed override void Awake()
    {
        if (_uid == "") _uid = UIDGenerator.CreateUID();
        if (_easing == null) _easing = EasingLibrary.Instance.Linear;
        StoreValues();
        _hasWoken = true;
    }

    protected sealed override void Start()
    {
        // Whoever switches an object on may run its tween in the same breath.
        bool starts = _startWhenActivated || IsRunning;
        OnTweenAwake();
        Reset(0);
        if (starts) Run(_reversed);
    }

    /// <summary>Remembers where everything starts from.</summary>
    protected virtual void StoreValues()
    {
        Log("StoreValues");
        (OriginalLocalPosition, OriginalLocalRotation, OriginalLocalScale) = (LocalPosition, GameObject.LocalRotation, LocalScale);
    }

    /// <summary>Puts the object back to where it started from.</summary>
    protected virtual void RestoreValues() =>
        (LocalPosition, GameObject.LocalRotation, LocalScale) = (OriginalLocalPosition, OriginalLocalRotation, OriginalLocalScale);

    protected virtual void OnTweenAwake() { }
    protected virtual void OnResetTween(float toProgress) { }
    protected virtual void OnRunTween(bool reversed) { }
    protected virtual void OnLoopStarting() { }
    protected virtual void OnLoopEnd() { }

    /// <summary>Shows the change as far as it has come. The eased progress may go beyond 0 and 1.</summary>
    protected abstract void UpdateTween(double progress, double easedProgress);
}
