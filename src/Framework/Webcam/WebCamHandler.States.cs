namespace Mox.Kaprio;

public sealed partial class WebCamHandler
{
    public enum WebCamState
    {
        IsNotInitialized = 0,
        IsInitialized = 1,

        /// <summary>The picture is settled, but no object has it yet.</summary>
        IsPlaying = 3,
        IsStarted = 4,
        IsStabilizing = 5,
        IsPaused = 6,
        IsStopped = 7,
    }

    /// <summary>What was last asked for an object.</summary>
    public enum AddedGOsRequestedState
    {
        IsUnknownGO = -1,
        IsAddedOnly = 0,
        IsStartCalled = 1,
        IsPauseCalled = 2,
        IsResumeCalled = 3,
        IsStopCalled = 4,
    }

    /// <summary>What was last done for an object.</summary>
    public enum AddedGOsHandlingState
    {
        IsUnknownGO = -1,
        IsNotInitialized = 0,
        IsInitialized = 1,
        IsPaused = 2,
        IsPlaying = 3,
        IsStopped = 4,
    }

    /// <summary>Where an object shows the picture.</summary>
    public enum GOsTextureType { IsRawImageTexture = 1, IsRendererMaterialMainTexture = 2 }

    /// <summary>All of the camera's picture, stretched; the largest middle part of the object's shape; or pixel for pixel.</summary>
    public enum GOsTextureApplyMode
    {
        FullWebCamTexture = 0,
        CutMaxWithSameAspectAsClientTexture = 1,
        CutSameSizeAsClientTextureSize = 2,
    }

    public enum GOsTextureRenderMode { FullSizeMode = 1, AreaLimitedMode = 2 }

    /// <summary>In pixels of the object's picture, from its lower left.</summary>
    public readonly record struct GOSTextureRenderModeLimits(
        float xMinClipping, float yMinClipping, float xMaxClipping, float yMaxClipping);
}
