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

    /// <summary>What it sees. There is none before the first picture, and a new one when the size changes.</summary>
    public Texture? Texture { get; private set; }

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

    protected override void Update()
    {
        Point size = default;
        HasNewFrame = camera?.TakeFrame(ref pixels, out size) == true;
        if (HasNewFrame) Texture = Texture.Filled(Texture, size, pixels);
    }

    protected override void OnDisable() => Stop();
}
