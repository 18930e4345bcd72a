namespace Mox.Kaprio;

/// <summary>Lets several objects of a scene show one camera. The camera runs only while one of them wants it.</summary>
/// <example>
/// WebCamHandler camera = WebCamHandler.Instance!;
/// camera.AddGameObject(mirror, GOsTextureType.IsRawImageTexture, null, GOsTextureApplyMode.CutMaxWithSameAspectAsClientTexture);
/// camera.StartWebCamForGO(mirror, WebCamHandler.FIRST_FRONT_CAMERA_NAME);
/// </example>
public sealed partial class WebCamHandler : DebuggableMonoSingleReference<WebCamHandler>
{
    public const string FIRST_FRONT_CAMERA_NAME = "__FIRST_FRONT_CAMERA_FOUND__";
    public const string FIRST_BACK_CAMERA_NAME = "__FIRST_BACK_CAMERA_FOUND__";

    readonly List<HandledGO> handledGOs = [];

    /// <summary>What it covers of the screen, in points from the lower left; empty when it can't be seen.</summary>
    public static Rectangle RectTransformToScreenSpace(RectTransform rectTransform) =>
        ScreenAreas.Of(rectTransform.GameObject) ?? Rectangle.Empty;

    public static Canvas? getClosestCanvasComponentInParent(GameObject go) => go.Parent?.GetInParents<Canvas>();

    /// <summary>Only the first registration of an object counts.</summary>
    /// <param name="defBackground">Without effect: until the camera comes, the object shows what it showed before.</param>
    /// <param name="xMinClipping">The limits are for <see cref="GOsTextureRenderMode.AreaLimitedMode"/>.</param>
    public void AddGameObject(
        GameObject go, GOsTextureType goTT, Texture? defBackground, GOsTextureApplyMode goTAM,
        GOsTextureRenderMode goTRM = GOsTextureRenderMode.FullSizeMode,
        float xMinClipping = 0, float yMinClipping = 0, float xMaxClipping = 0, float yMaxClipping = 0,
        bool restoreInitialTextureAfterStop = false, Texture? limitedAreaOutsideTexture = null)
    {
        if (Find(go) is not null) return;
        if (CameraPane.Of(go, goTT) is not { } pane)
        {
            LogError($"{go} has nothing to show the camera on ({goTT}).");
            return;
        }
        handledGOs.Add(new HandledGO(go, pane)
        {
            TextureApplyMode = goTAM,
            TextureRenderMode = goTRM,
            RenderModeLimits = new(xMinClipping, yMinClipping, xMaxClipping, yMaxClipping),
            RestoreBkgAfterStop = restoreInitialTextureAfterStop,
            LimitedAreaOutsideTexture = limitedAreaOutsideTexture,
        });
    }

    public void RemoveGameObject(GameObject go) => handledGOs.RemoveAll(handled => ReferenceEquals(handled.GO, go));

    /// <param name="webCamName">Without effect: all objects share the camera that is in use.</param>
    /// <param name="startOnlyStabilized">Also a resumed camera shows up only once its picture has settled.</param>
    public void StartWebCamForGO(GameObject go, string webCamName, bool startOnlyStabilized = false)
    {
        if (Find(go) is not { } handled) return;
        handled.UpdatePaused = false;
        handled.UpdateOnlyStabilized = startOnlyStabilized;
        handled.ReqState = AddedGOsRequestedState.IsStartCalled;
    }

    public void StartStabilizedWebCamForGO(GameObject go, string webCamName) => StartWebCamForGO(go, webCamName, startOnlyStabilized: true);

    /// <summary>The object keeps its last picture.</summary>
    public void PauseWebCamForGO(GameObject go)
    {
        if (Find(go) is not { } handled) return;
        (handled.ReqState, handled.HanState) = (AddedGOsRequestedState.IsPauseCalled, AddedGOsHandlingState.IsPaused);
    }

    /// <summary>The object gets the newest picture at once.</summary>
    public void ResumeWebCamForGO(GameObject go)
    {
        if (Find(go) is not { } handled) return;
        handled.UpdatePaused = false;
        (handled.ReqState, handled.HanState) = (AddedGOsRequestedState.IsResumeCalled, AddedGOsHandlingState.IsPlaying);
        SetWebCamTexture(handled);
    }

    /// <summary>The object keeps its last picture, or gets its own back if that was asked for when it was added.</summary>
    public void StopWebCamForGO(GameObject go)
    {
        if (Find(go) is not { } handled) return;
        (handled.ReqState, handled.HanState) = (AddedGOsRequestedState.IsStopCalled, AddedGOsHandlingState.IsStopped);
        handled.UpdateOnlyStabilized = false;
        handled.Pane.ShowOwn();
    }

    /// <summary>Freezes the object's picture and nothing else.</summary>
    public void PauseUpdateWebCamForGO(GameObject go) => SetUpdatePaused(go, true);

    public void ResumeUpdateWebCamForGO(GameObject go) => SetUpdatePaused(go, false);

    public AddedGOsRequestedState LastRequestedStateOfGameObject(GameObject go) => Find(go)?.ReqState ?? AddedGOsRequestedState.IsUnknownGO;

    public AddedGOsHandlingState LastHandlingStateOfGameObject(GameObject go) => Find(go)?.HanState ?? AddedGOsHandlingState.IsUnknownGO;

    /// <summary>Its place among the registered objects, or -1.</summary>
    public int HandledGo(GameObject go) => handledGOs.FindIndex(handled => ReferenceEquals(handled.GO, go));

    HandledGO? Find(GameObject go) => HandledGo(go) is >= 0 and int index ? handledGOs[index] : null;

    void SetUpdatePaused(GameObject go, bool isPaused)
    {
        if (Find(go) is { } handled) handled.UpdatePaused = isPaused;
    }
}
