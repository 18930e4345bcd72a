using Mox.Kaprio.Permissions;

namespace Mox.Kaprio;

/// <summary>The camera itself: which one, and when it runs.</summary>
public sealed partial class WebCamHandler
{
    /// <summary>A camera's first pictures are smaller than this, and its first second is too dark or too bright.</summary>
    const int SmallestPicture = 100;
    const float SecondsToSettle = 1;

    static List<CameraDevice> camDevices = [];
    static bool defaultOfFrontFacing = true;
    static bool isFrontFacing;

    public int reqWidth = 1280;
    public int reqHeight = 720;
    public int reqFps = 20;

    CameraTexture? webCamTextureInternal;
    WebCamState webCamState = WebCamState.IsNotInitialized;
    double? startTimeToWaitToGetProperAngleFlippValues;
    double? lastUpdateTime;
    double computedFps;

    /// <summary>Whether the camera in use looks at the child.</summary>
    public static bool isFrontFacingCamera() => isFrontFacing;

    /// <summary>Whether there is a front and a back camera.</summary>
    public static bool IsCameraSwitchingPossible() =>
        camDevices.Exists(camera => camera.IsFront) && camDevices.Exists(camera => !camera.IsFront);

    /// <summary>How many pictures come in a second.</summary>
    public static int computedWebCamFps() => Instance == null ? 0 : (int)Math.Round(Instance.computedFps, 2);

    public CameraTexture? getWebCamTexture() => webCamTextureInternal;

    /// <summary>Starts it ahead of time. With no object that wants it, it rests again in the next frame.</summary>
    public void StartWebCam() => StartCameraPlay();

    /// <summary>While an object wants the camera, it comes back in the next frame.</summary>
    public void StopWebCam()
    {
        if (!IsRunning) return;
        webCamTextureInternal!.Stop();
        startTimeToWaitToGetProperAngleFlippValues = null;
        Rest(WebCamState.IsStopped);
    }

    /// <summary>While an object wants the camera, it goes on in the next frame.</summary>
    public void PauseWebCam()
    {
        if (!IsRunning) return;
        webCamTextureInternal!.Pause();
        Rest(WebCamState.IsPaused);
    }

    public void ResumeWebCam()
    {
        if (webCamState is WebCamState.IsPaused or WebCamState.IsStopped) StartCameraPlay();
    }

    /// <summary>Whether pictures have been coming for a second since the camera was last off.</summary>
    public bool isCameraImageStabilized() => Time.Now - startTimeToWaitToGetProperAngleFlippValues > SecondsToSettle;

    public void SwitchBetweenFrontAndBackCameras()
    {
        if (!IsCameraSwitchingPossible()) return;
        UseFirstCamera(isFront: !isFrontFacing);
        if (webCamTextureInternal!.IsPlaying) webCamState = WebCamState.IsStabilizing;
    }

    bool IsRunning => webCamState is WebCamState.IsPlaying or WebCamState.IsStarted or WebCamState.IsStabilizing;

    static bool IsAllowed => Permissions.Permissions.Instance != null && Permissions.Permissions.Instance.HasPermission(EPermission.Camera);

    /// <summary>While scenes change, the new scene's camera may wake before the old one is gone.</summary>
    protected override void Awake()
    {
        Instance = this;
        camDevices = [];
    }

    protected override void Start() => InitCamera();

    protected override void Update()
    {
        handledGOs.RemoveAll(static handled => handled.GO == null);
        if (!IsAllowed)
        {
            StopWebCam();
            return;
        }
        InitCamera();
        if (handledGOs.Exists(static handled => handled.IsLive && handled.GO.IsActiveInHierarchy)) StartCameraPlay();
        else if (handledGOs.Exists(static handled => handled.HanState == AddedGOsHandlingState.IsPaused)) PauseWebCam();
        else StopWebCam();

        if (webCamTextureInternal!.HasNewFrame) NotePicture(webCamTextureInternal.Texture!);
        if (webCamState == WebCamState.IsStabilizing && isCameraImageStabilized()) webCamState = WebCamState.IsPlaying;
        ApplyGOsTexture();
        RotateFlipMirrorGOsTexture();
    }

    protected override void OnDisable() => StopWebCam();

    protected override void OnDestroy()
    {
        foreach (HandledGO handled in handledGOs) handled.RenderTexture?.Release();
        if (ReferenceEquals(Instance, this))
        {
            RotateFlipMirrorCropWithShader.releaseRotateFlipMirrorShaderAndMaterial();
            (camDevices, defaultOfFrontFacing, isFrontFacing) = ([], true, false);
        }
        base.OnDestroy();
    }

    void InitCamera()
    {
        if (webCamState != WebCamState.IsNotInitialized) return;
        webCamTextureInternal = GameObject.Add(new CameraTexture
        {
            RequestedWidth = reqWidth,
            RequestedHeight = reqHeight,
            RequestedRate = reqFps,
        });
        camDevices = [.. Platform.Device.Cameras.List()];
        if (camDevices.Count > 0)
        {
            bool hasUsual = camDevices.Exists(static camera => camera.IsFront == defaultOfFrontFacing);
            UseFirstCamera(isFront: hasUsual ? defaultOfFrontFacing : !defaultOfFrontFacing);
        }
        webCamState = WebCamState.IsInitialized;
    }

    void UseFirstCamera(bool isFront)
    {
        isFrontFacing = defaultOfFrontFacing = isFront;
        webCamTextureInternal!.Device = camDevices.Find(camera => camera.IsFront == isFront);
    }

    void StartCameraPlay()
    {
        if (!IsAllowed) throw new InvalidOperationException("Webcam start is attempted even without permission.");
        InitCamera();
        if (webCamTextureInternal!.IsPlaying) return;
        webCamTextureInternal.Play();
        webCamState = WebCamState.IsStabilizing;
    }

    void Rest(WebCamState state)
    {
        webCamState = state;
        (lastUpdateTime, computedFps) = (null, 0);
    }

    void NotePicture(Texture picture)
    {
        if (picture.Width <= SmallestPicture || picture.Height <= SmallestPicture) startTimeToWaitToGetProperAngleFlippValues = null;
        else startTimeToWaitToGetProperAngleFlippValues ??= Time.Now;

        if (Time.Now > lastUpdateTime) computedFps = 1 / (Time.Now - lastUpdateTime.Value);
        lastUpdateTime = Time.Now;
    }
}
