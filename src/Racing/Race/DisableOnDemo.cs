namespace Pao.Racing;

/// <summary>A reduced build doesn't show it.</summary>
public sealed class DisableOnDemo : Component
{
    protected override void Awake() => GameObject.IsActive &= !GeneralSettings.disableExtras;
}
