namespace Mox.Kaprio;

/// <summary>An object that shows the camera: how, and what was asked for it.</summary>
sealed class HandledGO(GameObject go, CameraPane pane)
{
    public readonly GameObject GO = go;
    public readonly CameraPane Pane = pane;

    public WebCamHandler.GOsTextureApplyMode TextureApplyMode;
    public WebCamHandler.GOsTextureRenderMode TextureRenderMode;
    public WebCamHandler.GOSTextureRenderModeLimits RenderModeLimits;
    public Texture? LimitedAreaOutsideTexture;
    public bool RestoreBkgAfterStop;

    /// <summary>Its part of the camera's picture, made with the first one.</summary>
    public RenderTexture? RenderTexture;

    public WebCamHandler.AddedGOsRequestedState ReqState = WebCamHandler.AddedGOsRequestedState.IsAddedOnly;
    public WebCamHandler.AddedGOsHandlingState HanState = WebCamHandler.AddedGOsHandlingState.IsNotInitialized;
    public bool UpdatePaused;
    public bool UpdateOnlyStabilized;

    public bool IsLive => ReqState
        is WebCamHandler.AddedGOsRequestedState.IsStartCalled
        or WebCamHandler.AddedGOsRequestedState.IsResumeCalled;
}
