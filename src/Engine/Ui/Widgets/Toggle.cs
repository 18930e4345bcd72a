namespace Pao.Engine;

/// <summary>A switch that shows its mark while it is on.</summary>
public sealed class Toggle : Selectable, IPointerClick
{
    [Copied] bool isOn;

    /// <summary>Seen while it is on.</summary>
    public GameObject? Mark { get; set; }

    /// <summary>Of the toggles with the same group, only one is on.</summary>
    public ToggleGroup? Group { get; set; }

    public SceneEvent<bool> OnChanged { get; } = new();

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value || !value && Group is { } group && !group.MayBeOff(this)) return;
            isOn = value;
            ShowMark();
            if (value) Group?.SwitchOffOthers(this);
            if (!GameObject.IsAsleep) OnChanged.Invoke(value);
        }
    }

    void IPointerClick.OnPointerClick(Gesture gesture)
    {
        if (IsInteractable && !gesture.Repeats) IsOn = !IsOn;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Group?.Members.Add(this);
        ShowMark();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Group?.Members.Remove(this);
    }

    void ShowMark()
    {
        if (Mark is { IsDestroyed: false }) Mark.IsActive = isOn;
    }
}

/// <summary>Lets one toggle at a time be on.</summary>
public sealed class ToggleGroup : Component
{
    internal readonly List<Toggle> Members = [];

    /// <summary>Tapping the one that is on switches it off, so that none is.</summary>
    public bool AllowsNone { get; set; }

    internal bool MayBeOff(Toggle toggle) => AllowsNone || Members.Exists(other => other != toggle && other.IsOn);

    internal void SwitchOffOthers(Toggle chosen)
    {
        foreach (Toggle other in Members.ToArray())
            if (other != chosen)
                other.IsOn = false;
    }
}
