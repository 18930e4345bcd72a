namespace Pao.Shell;

/// <summary>Has its child objects for states: only the present one is on. It begins with the first.</summary>
public sealed class StateMachine : Component
{
    public GameObject? CurrentState { get; private set; }

    public bool AtFirst => CurrentState != null && CurrentState.SiblingIndex == 0;

    public bool AtLast => CurrentState != null && CurrentState.SiblingIndex == GameObject.Children.Count - 1;

    public SceneEvent<GameObject> OnStateEntered { get; } = new();
    public SceneEvent<GameObject> OnStateExited { get; } = new();
    public SceneEvent OnFirstStateEntered { get; } = new();
    public SceneEvent OnFirstStateExited { get; } = new();
    public SceneEvent OnLastStateEntered { get; } = new();
    public SceneEvent OnLastStateExited { get; } = new();

    /// <summary>Stays at the last one.</summary>
    public void Next()
    {
        if (CurrentState != null && !AtLast) ChangeState(CurrentState.SiblingIndex + 1);
    }

    /// <summary>Stays at the first one.</summary>
    public void Previous()
    {
        if (CurrentState != null && !AtFirst) ChangeState(CurrentState.SiblingIndex - 1);
    }

    public void ChangeState(int index) => ChangeState(GameObject.Children[index]);

    public void ChangeState(GameObject state)
    {
        if (state == CurrentState) return;
        if (CurrentState != null) Exit(CurrentState);
        CurrentState = state;
        state.IsActive = true;
        if (AtFirst) OnFirstStateEntered.Invoke();
        if (AtLast) OnLastStateEntered.Invoke();
        OnStateEntered.Invoke(state);
    }

    /// <summary>Nobody hears of the first state: it was there all along.</summary>
    protected override void Awake()
    {
        CurrentState = GameObject.Children.FirstOrDefault();
        foreach (GameObject child in GameObject.Children) child.IsActive = child == CurrentState;
    }

    void Exit(GameObject state)
    {
        if (AtFirst) OnFirstStateExited.Invoke();
        if (AtLast) OnLastStateExited.Invoke();
        state.IsActive = false;
        OnStateExited.Invoke(state);
    }
}
