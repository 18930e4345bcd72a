namespace Mox.Kaprio.App.AppWide;

/// <summary>Whether the app is on its way out, and whether the device is silenced.</summary>
public sealed class AppWideApplicationState : AppWideKompo<AppWideApplicationState>
{
    bool _applicationIsQuitting, _applicationIsMuted;

    // The pattern also reads a destroyed instance, so the answer holds to the very end.
    public static bool ApplicationIsQuitting => Instance is { _applicationIsQuitting: true };

    public static bool ApplicationIsMuted => Instance is { _applicationIsMuted: true };

    public override bool DebugThisClass => false;

    public override string Namespace => "App";

    protected override void Awake()
    {
        Platform.Device.MutedChanged += NoteMuted;
        _applicationIsMuted = Platform.Device.IsMuted;
    }

    protected override void OnApplicationQuit() => _applicationIsQuitting = true;

    protected override void OnDestroy() => Platform.Device.MutedChanged -= NoteMuted;

    void NoteMuted(bool muted) => _applicationIsMuted = muted;
}
