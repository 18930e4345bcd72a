namespace Mox.Kaprio.App;

/// <summary>A loading screen that comes in before the old scenes go, and leaves when the new ones stand.</summary>
/// <remarks>Both animations end in an event that calls <see cref="TransitionInFinished"/> or <see cref="TransitionOutFinished"/>.</remarks>
public abstract class AppFlowManagerLoadingWithTransition : Component
{
    public Animator? _screenAnimator;
    public Action? OnTransitionInStarted, OnTransitionInFinished, OnTransitionOutStarted, OnTransitionOutFinished;

    /// <summary>One of each class.</summary>
    public static Dictionary<Type, AppFlowManagerLoadingWithTransition> LoadingScreenInstances { get; } = [];

    public static AppFlowManagerLoadingWithTransition? GetLoadingScreen(Type type) => LoadingScreenInstances.GetValueOrDefault(type);

    public static T? GetLoadingScreen<T>() where T : AppFlowManagerLoadingWithTransition => (T?)GetLoadingScreen(typeof(T));

    public void TransitionIn(Action onComplete)
    {
        OnTransitionInFinished = onComplete;
        OnTransitionInStarted?.Invoke();
        _screenAnimator!.Play("TransitionIn");
    }

    public void TransitionOut(Action onComplete)
    {
        OnTransitionOutFinished = onComplete;
        OnTransitionOutStarted?.Invoke();
        _screenAnimator!.Play("TransitionOut");
    }

    public void TransitionInFinished() => OnTransitionInFinished?.Invoke();

    public void TransitionOutFinished() => OnTransitionOutFinished?.Invoke();

    /// <summary>Switches the screen on or off together with the object that holds it.</summary>
    internal void Show(bool visible)
    {
        GameObject.IsActive = visible;
        if (GameObject.Parent is { } parent) parent.IsActive = visible;
    }

    protected override void Awake()
    {
        if (!LoadingScreenInstances.TryAdd(GetType(), this))
        {
            LogUtils.LogError($"Warning!! multiple {GetType().Name} instances!!!");
            return;
        }
        GameObject.IsActive = false;
    }

    protected override void OnDestroy()
    {
        if (GetLoadingScreen(GetType()) == this) LoadingScreenInstances.Remove(GetType());
    }
}

/// <summary>Hears the animation events on the animated part of a loading screen.</summary>
public sealed class AppFlowManagerLoadingScreenNotifier : Component
{
    public AppFlowManagerLoadingWithTransition? loadingScreen;

    public void TransitionInFinished() => loadingScreen!.OnTransitionInFinished?.Invoke();

    public void TransitionOutFinished() => loadingScreen!.OnTransitionOutFinished?.Invoke();

    protected override void Start() => loadingScreen = GameObject.GetInParents<AppFlowManagerLoadingWithTransition>();
}
