namespace Pao.Engine;

/// <summary>The machine the app runs on: <c>Platform.Device.Vibrate()</c>.</summary>
public static class Platform
{
    public static IPlatform Device { get; set; } = new DesktopPlatform();
}
