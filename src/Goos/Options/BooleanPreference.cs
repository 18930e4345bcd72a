namespace Pao.Goos;

/// <summary>A switch that is remembered for ever.</summary>
public sealed class BooleanPreference : Component
{
    public string key = "";
    public bool value;

    /// <summary>Seen while it is on.</summary>
    public required GameObject toggle;

    public SceneEvent OnChanged { get; } = new();

    public void Toggle()
    {
        value = !value;
        SaveValue();
    }

    public void SaveValue()
    {
        Preferences.SetInt(key, value ? 1 : 0);
        toggle.IsActive = value;
        OnChanged.Invoke();
    }

    protected override void OnEnable()
    {
        value = Preferences.GetInt(key, value ? 1 : 0) != 0;
        toggle.IsActive = value;
    }
}
