using Mox.Kaprio.Permissions;

namespace Mox.Kaprio.Piirto;

/// <summary>
/// The drawing tool. Fingers leave marks on the paper; the tools slide aside while they do. What the tool offers, and how it looks, is
/// the affair of the <see cref="PiirtoDataBase"/> on the same object.
/// </summary>
/// <remarks>
/// It is one component, by what a finger may meet: the paper and its layers (Buffers), marks (Strokes), whose touch it is (Touches),
/// the tools (Menus), what to draw on (BackgroundMenu, Backgrounds, Drawings, Camera), and what comes and goes (Navigation).
/// </remarks>
public sealed partial class PiirtoMainLogic : DebuggableMonoSingleReference<PiirtoMainLogic>
{
    /// <summary>The paper: a raw image on this same object.</summary>
    public required GameObject rawImage;

    /// <summary>The canvas of the paper.</summary>
    public required GameObject drawingCanvas;

    /// <summary>Lies over what can't be drawn on.</summary>
    public GameObject? rawImageOffLimitImage;

    public GameObject navigationMenu = null!, buttonReady = null!;

    /// <summary>A figure that is told when a drawing is finished.</summary>
    public GameObject? animRig;

    public Clip? audioTrash, audioSelectTool, audioStamp, audioSelectBg, audioShowMenu, audioCameraCapture;

    /// <summary>What lies there before a background is chosen.</summary>
    public string initialDrawingBackgroundColor = "#ffffff";

    bool startActionsCalled;

    PiirtoDataBase Data => field ??= Need<PiirtoDataBase>();

    /// <summary>Whether a finger is drawing.</summary>
    public bool drawing => currentFingers.Exists(static finger => finger.IsPainting);

    protected override void ReferenceAwake()
    {
        if (Data.IsOnTheFlyBackgroundSwitchingWanted() && Data.IsBackgroundSwitchingOnEraserMenu())
            tools[EraserTool].menu.Find(Data.getMenuEraserNames()[OtherBackground])!.IsActive = true;
    }

    protected override void OnEnable() => Permissions.Permissions.OnPermissionDecided += OnPermissionDecided;

    protected override void OnDisable() => Permissions.Permissions.OnPermissionDecided -= OnPermissionDecided;

    protected override void Start() => AddToCamera(webCam);

    protected override void Update()
    {
        StartActions();
        if (isBackgroundMenuVisible)
        {
            UpdateCameraButton();
            ResumeCameraForViewfinding();
        }
        else DoDrawing();
    }

    /// <summary>Before the frame is shown, so that the line is under the finger and not behind it.</summary>
    protected override void LateUpdate()
    {
        if (isDirty) RenderDrawing();
    }

    protected override void OnDestroy()
    {
        foreach (RenderTexture buffer in Buffers) buffer.Release();
        base.OnDestroy();
    }

    void StartActions()
    {
        if (startActionsCalled) return;
        startActionsCalled = true;
        Data.initControlPositions();
        Data.LoadBrushes();
        initRenderBufferTextures();
        drawingBackgrounds = Data.getDrawingBackGroundsList();
        changeInitialBackground(initialDrawingBackgroundColor);
        cameraItemInUseInBgMenu = Data.IsCameraItemInBgMenu(ref cameraBgMenuSheetIndex, ref cameraBgMenuItemInSheetIndex);
        initBgIndicators();
        UpdateSelectedBrushSettings(0);
        Log("Start PiirtoMainLogic");
    }

    void PlayAudioClip(Clip? clip, bool pitching = false)
    {
        if (clip is null) return;
        // The shutter must not cut off what sounds already.
        AudioSource source = (ReferenceEquals(clip, audioCameraCapture) ? GameObject.Children[0] : GameObject).Need<AudioSource>();
        (source.Clip, source.Pitch) = (clip, pitching ? Chance.Float(0.8f, 1.5f) : 1);
        source.Play();
    }
}
