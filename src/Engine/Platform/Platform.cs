namespace Pao.Engine;

/// <summary>The machine the app runs on: <c>Platform.Device.Vibrate()</c>.</summary>
public static class Platform
{
    static IPlatform? device;

    public static IPlatform Device
    {
        get => device ??= new DesktopPlatform();
        set => device = value;
    }
}
