namespace Pao.Goos;

/// <summary>Opens a dialog for developers after more presses than anybody makes by chance.</summary>
public sealed class DevModeButtonCounter : Component
{
    const int ByChance = 10;

    public required GameObject devModeDialog;

    int count;

    public void AddCount() => count++;

    public void Close() => devModeDialog.IsActive = false;

    protected override void Update()
    {
        if (count <= ByChance) return;
        count = 0;
        devModeDialog.IsActive = true;
    }

    protected override void OnDisable() => count = 0;
}
