namespace Pao.Goos.Journey;

/// <summary>A place on a map to which the goos travel: a world, or a level of one.</summary>
public abstract class LevelButton : LinePoint
{
    /// <summary>Those that wake just now. Nobody travels meanwhile, or a child would miss it.</summary>
    static readonly HashSet<LevelButton> runningAnimations = [];

    public LevelSelectMenuScript menu = null!;

    /// <summary>Where lines lead from here.</summary>
    public List<LevelButton> connectedButtons = [];

    /// <summary>Lines to these, from the earlier to the later.</summary>
    public List<LevelNumbersLine> levelNumbersLines = [];

    /// <summary>It can be gone to for the first time.</summary>
    public SceneEvent OnLevelUnlocked { get; } = new();

    public static bool IsAnyWaking => runningAnimations.Count > 0;

    /// <summary>Also its ways to others are open.</summary>
    public abstract bool IsPassed { get; }

    /// <summary>The name under which is kept that everybody saw it wake.</summary>
    protected abstract string Key { get; }

    /// <summary>A tap.</summary>
    public void LoadLevel()
    {
        if (IsAnyWaking) Log.Info("Level unlock animation running");
        else if (levelActive) menu.SelectedButton(this);
        else Refuse();
    }

    /// <summary>What the goos do once they stand here.</summary>
    public abstract IEnumerator<Wait> Enter();

    /// <summary>Shows how it wakes, once and for all.</summary>
    /// <returns>False if it sleeps on, or everybody has seen it.</returns>
    public bool ShowIfNew()
    {
        if (!levelActive || DataStorage.IsUnlockAnimationShown(Key)) return false;
        DataStorage.SetUnlockAnimationShown(Key);
        StartRoutine(ShowUnlockAnimation());
        return true;
    }

    /// <summary>It has been awake for long.</summary>
    public virtual void SkipAnimation() => DataStorage.SetUnlockAnimationShown(Key);

    protected abstract void Refuse();

    protected abstract IEnumerator<Wait> WakeUp();

    /// <summary>Whoever leaves in the middle must not keep all others from travelling.</summary>
    protected override void OnDisable() => runningAnimations.Remove(this);

    IEnumerator<Wait> ShowUnlockAnimation()
    {
        runningAnimations.Add(this);
        OnLevelUnlocked.Invoke();
        yield return Wait.For(WakeUp());
        runningAnimations.Remove(this);
    }
}
