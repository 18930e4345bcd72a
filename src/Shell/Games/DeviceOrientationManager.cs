namespace Pao.Shell;

/// <summary>Keeps the picture from turning while a game is played by tilting the device.</summary>
public sealed class DeviceOrientationManager : Component
{
    protected override void OnEnable() => Platform.Device.IsOrientationLocked = true;

    protected override void OnDisable() => Platform.Device.IsOrientationLocked = false;
}
