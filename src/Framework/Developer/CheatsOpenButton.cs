using Mox.Kaprio.App;
using Mox.Kaprio.Cheats;

namespace Mox.Kaprio;

/// <summary>Opens the cheats, and shows when one was used that may have broken the game. Not in release builds.</summary>
public sealed class CheatsOpenButton : Component, IPointerClick
{
    public Image? cheatsUsedIndicator;

    public static event Action? OnCheatPressed;

    public void OnPointerClick(Gesture gesture) => OnCheatPressed?.Invoke();

    protected override void Awake()
    {
        if (AppConfig.IsReleaseBuild) GameObject.Destroy();
    }

    protected override void OnEnable() => CheatsWindow.BreakingCheatUsed.OnValueChanged += Indicate;

    protected override void OnDisable() => CheatsWindow.BreakingCheatUsed.OnValueChanged -= Indicate;

    void Indicate(bool before, bool used)
    {
        if (used && cheatsUsedIndicator != null) cheatsUsedIndicator.GameObject.IsActive = true;
    }
}
