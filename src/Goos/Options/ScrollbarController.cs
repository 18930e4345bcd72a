namespace Pao.Goos;

/// <summary>A scrollbar whose value is remembered for ever.</summary>
public sealed class ScrollbarController : Component
{
    public string propertyName = "";
    public required Scrollbar scrollbar;

    /// <summary>It has been remembered.</summary>
    public SceneEvent OnUpdated { get; } = new();

    public void UpdateValue()
    {
        Preferences.SetFloat(propertyName, scrollbar.Value);
        OnUpdated.Invoke();
    }

    public void AddToValue(float amount) => scrollbar.Value += amount;

    protected override void Awake()
    {
        scrollbar.Value = Preferences.GetFloat(propertyName, 1);
        scrollbar.OnChanged.Add(this, (c, _) => c.UpdateValue());
    }
}
