namespace Pao.Engine;

/// <summary>What a camera sees, as a picture that changes. Without a camera it plays all the same, and nothing arrives.</summary>
public sealed class CameraTexture : Component
{
    ICamera? camera;
    CameraDevice? device;
    byte[] pixels = [];

    /// <summary>New pictures are there before other components look for them.</summary>
    public CameraTexture() => Order = -100;

    /// <summary>What is asked for; the camera gives the nearest that it can.</summary>
    public int RequestedWidth { get; set; } = 1280;

    public int RequestedHeight { get; set; } = 720;

    public int RequestedRate { get; set; } = 30;

    /// <summary>The first one unless set. Another one is switched to at once while playing.</summary>
    public CameraDevice? Device
    {
        get => device;
        set
        {
            if (device == value) return;
            bool wasPlaying = IsPlaying;
            Stop();
            device = value;
            if (wasPlaying) Play();
        }
    }

    public bool IsPlaying { get; private set; }

    /// <summary>Whether a new picture came in this frame.</summary>
    public bool HasNewFrame { get; private set; }

    /// <summary>0 before the first picture.</summary>
    public int Width => camera?.Width ?? 0;

    public int Height => camera?.Height ?? 0;

    /// <summary>Red, green, blue and alpha of each pixel from the upper left.</summary>
    public ReadOnlySpan<byte> Pixels => pixels;

    public void Play()
    {
        if (IsPlaying) return;
        IsPlaying = true;
        device ??= Platform.Device.Cameras.List().FirstOrDefault();
        if (device != null) camera ??= Platform.Device.Cameras.Open(device, RequestedWidth, RequestedHeight, RequestedRate);
        camera?.Play();
    }

    /// <summary>Keeps the camera, and the last picture.</summary>
    public void Pause()
    {
        camera?.Pause();
        IsPlaying = false;
    }

    /// <summary>Switches the camera off.</summary>
    public void Stop()
    {
        camera?.Dispose();
        camera = null;
        IsPlaying = HasNewFrame = false;
    }

    protected override void Update() => HasNewFrame = camera?.TakeFrame(ref pixels) == true;

    protected override void OnDisable() => Stop();
}
