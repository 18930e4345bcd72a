namespace Pao.Engine;

/// <summary>The machine the app runs on: <c>Platform.Device.Vibrate()</c>.</summary>
public static class Platform
{
    static readonly HashSet<object> awake = [];
    static IPlatform? device;

    public static IPlatform Device
    {
        get => device ??= new DesktopPlatform();
        set => device = value;
    }

    /// <summary>Keeps the screen on although nobody touches it, until all who asked for that call <see cref="LetSleep"/>.</summary>
    public static void StayAwake(object who)
    {
        awake.Add(who);
        Device.KeepAwake = true;
    }

    public static void LetSleep(object who)
    {
        awake.Remove(who);
        Device.KeepAwake = awake.Count > 0;
    }
}
