namespace Pao.Goos;

/// <summary>Whatever a developer has woken, the next visit is a child's again.</summary>
public sealed class DisableDevMode : Component
{
    protected override void Start() => DataStorage.DevMode = false;
}
