using System.Net.NetworkInformation;

namespace Pao.Engine;

/// <summary>A computer with a window: it grants everything that it has, knows no other apps, lies still and doesn't turn.</summary>
public sealed class DesktopPlatform : IPlatform
{
    volatile bool isOnline = NetworkInterface.GetIsNetworkAvailable();

    public DesktopPlatform() => NetworkChange.NetworkAvailabilityChanged += (_, change) => isOnline = change.IsAvailable;

    public bool Has(Permission permission) => permission switch
    {
        Permission.Camera => Cameras.List().Count > 0,
        Permission.Microphone => HasFakeMicrophone || DesktopMicrophone.IsThere,
        _ => true,
    };

    public bool IsAllowed(Permission permission) => true;

    public void Ask(Permission permission, Action<bool> answered) => answered(true);

    /// <summary>The setting "cameras" with the value "fake" gives two that need no hardware.</summary>
    public ICameras Cameras { get; } = Settings.Get("cameras") == "fake" ? new FakeCameras() : new DesktopCameras();

    /// <summary>The setting "microphone" with the value "fake" gives one that needs no hardware.</summary>
    public IMicrophone? OpenMicrophone(string name) => HasFakeMicrophone ? new FakeMicrophone() : DesktopMicrophone.Open(name);

    static bool HasFakeMicrophone => Settings.Get("microphone") == "fake";

    public bool PlaysFilms => VideoLibrary.Get() is not null;

    public bool IsInstalled(string app) => false;

    public bool Launch(string app) => false;

    public void Vibrate() { }

    public bool IsOnline => isOnline;

    // The computer's volume is the user's own matter; the app plays on.
    public bool IsMuted => false;

    public event Action<bool>? MutedChanged { add { } remove { } }

    // The window sees to it.
    public bool KeepAwake { get; set; }

    public bool IsOrientationLocked { get; set; }

    // Touches are measured in design units, whatever the screen: a fixed value keeps distances the same everywhere.
    public float DotsPerInch => 96;
}
