namespace Mox.Kaprio;

/// <summary>Opens another installed app. What it looks like, and what happens when that fails, is up to the derived class.</summary>
public abstract class CrosslinkAppLauncher : Component
{
    /// <summary>The package that the device knows the other app by.</summary>
    public string android_bundleID = "";

    /// <summary>Where a store offers it.</summary>
    public string ios_URL = "";

    public bool IsOtherAppInstalled() => Platform.Device.IsInstalled(android_bundleID);

    public virtual void LaunchOtherApp()
    {
        if (!Platform.Device.Launch(android_bundleID)) LaunchFailed();
    }

    protected abstract void LaunchFailed();
}
