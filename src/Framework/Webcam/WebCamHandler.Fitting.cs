namespace Mox.Kaprio;

/// <summary>Brings the camera's picture into each object: cut to its shape, upright, and as in a mirror.</summary>
public sealed partial class WebCamHandler
{
    /// <summary>Degrees by which the camera's pictures are turned.</summary>
    public int videoRotationAngle() => webCamTextureInternal?.Device?.Rotation ?? 0;

    public bool videoVerticallyMirrored() => webCamTextureInternal?.Device?.IsMirrored ?? false;

    public bool isRequiredVerticalFlip() => IsUpsideDown;

    public bool isRequiredHorizontalFlip() => isFrontFacing ? IsUpsideDown : videoRotationAngle() == 180;

    /// <summary>The camera's newest picture; white before there is one.</summary>
    public Texture getSourceTex() => webCamTextureInternal?.Texture ?? getDefaultPausedTexture();

    public Texture getDefaultPausedTexture() => Texture.White;

    bool IsUpsideDown => videoRotationAngle() switch
    {
        0 => videoVerticallyMirrored(),
        180 => !videoVerticallyMirrored(),
        _ => false,
    };

    /// <summary>The part of a picture that an object shows, 0 to 1.</summary>
    static RectF Cut(Point picture, Point target, GOsTextureApplyMode mode)
    {
        Vector2 ratio = target.ToVector2() / picture.ToVector2();
        return mode switch
        {
            GOsTextureApplyMode.CutMaxWithSameAspectAsClientTexture => Middle(ratio / Math.Max(ratio.X, ratio.Y)),
            GOsTextureApplyMode.CutSameSizeAsClientTextureSize when ratio is { X: < 1, Y: < 1 } => Middle(ratio),
            _ => RectF.Whole,
        };

        static RectF Middle(Vector2 size) => new((1 - size.X) / 2, (1 - size.Y) / 2, size.X, size.Y);
    }

    void ApplyGOsTexture()
    {
        if (webCamState is not (WebCamState.IsPlaying or WebCamState.IsStarted) || !webCamTextureInternal!.HasNewFrame) return;
        foreach (HandledGO handled in handledGOs) SetWebCamTexture(handled);
        webCamState = WebCamState.IsStarted;
    }

    void SetWebCamTexture(HandledGO handled)
    {
        bool isSettled = webCamState is WebCamState.IsPlaying or WebCamState.IsStarted;
        if (handled.IsLive && !handled.UpdatePaused && (isSettled || !handled.UpdateOnlyStabilized))
            HandleSetWebCamTextureStartOrResume(handled);
        RotateFlipMirrorGOTexture(handled);
    }

    void HandleSetWebCamTextureStartOrResume(HandledGO handled)
    {
        if (handled.RenderTexture is null)
        {
            Point size = handled.Pane.Size;
            if (size.X <= 0 || size.Y <= 0) return;
            handled.RenderTexture = new RenderTexture(size.X, size.Y);
        }
        RenderTexture target = handled.RenderTexture;
        Texture source = getSourceTex();
        RectF part = Cut(new(source.Width, source.Height), new(target.Width, target.Height), handled.TextureApplyMode);
        if (handled.TextureRenderMode == GOsTextureRenderMode.AreaLimitedMode) BlitLimited(source, part, handled, target);
        else target.Blit(source, part);

        handled.Pane.Show(target, keepsOwn: handled.RestoreBkgAfterStop);
        handled.HanState = AddedGOsHandlingState.IsPlaying;
    }

    void BlitLimited(Texture source, RectF part, HandledGO handled, RenderTexture target)
    {
        (float left, float lower, float right, float upper) = handled.RenderModeLimits;
        (left, right) = (left / target.Width, right / target.Width);
        (lower, upper) = (lower / target.Height, upper / target.Height);
        // The object shows its picture flipped: the area must be right after that.
        if (isRequiredHorizontalFlip()) (left, right) = (1 - right, 1 - left);
        if (isRequiredVerticalFlip()) (lower, upper) = (1 - upper, 1 - lower);
        RotateFlipMirrorCropWithShader.SetLimitingAreaTexture(
            handled.LimitedAreaOutsideTexture, left, right, lower, upper, target.Width, target.Height);
        // What surrounds the area may be transparent.
        target.Clear();
        RotateFlipMirrorCropWithShader.Blit(source, part, target);
    }

    void RotateFlipMirrorGOsTexture()
    {
        foreach (HandledGO handled in handledGOs) RotateFlipMirrorGOTexture(handled);
    }

    /// <summary>Also while paused, so that a switch to another camera doesn't turn the last picture around.</summary>
    void RotateFlipMirrorGOTexture(HandledGO handled)
    {
        if (handled.HanState is AddedGOsHandlingState.IsPaused or AddedGOsHandlingState.IsPlaying)
            handled.Pane.Flip(isRequiredHorizontalFlip(), isRequiredVerticalFlip());
    }
}
