namespace Pao.Goos;

/// <summary>Remembers for ever what was selected. Before, that is the second one.</summary>
[Requires(typeof(SidewaysSelection))]
public sealed class ToggleController : Component
{
    public string key = "";

    public void ToggleChanged(int value) => Preferences.SetInt(key, value);

    protected override void Awake()
    {
        var selection = Need<SidewaysSelection>();
        selection.value = Preferences.GetInt(key, 1);
        selection.OnValueChanged.Add(this, (t, value) => t.ToggleChanged(value));
    }
}
