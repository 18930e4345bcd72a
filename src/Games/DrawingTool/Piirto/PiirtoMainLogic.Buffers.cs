namespace Mox.Kaprio.Piirto;

/// <summary>The paper: what is drawn, what lies under it, and how it is cleared.</summary>
public sealed partial class PiirtoMainLogic
{
    public enum ClearModes { FILL_WITH_BACKGROUND = 0, FILL_WITH_BACKGROUND_BUT_KEEP_CONTENT = 1 }

    const long SmallMemory = 512L << 20;

    /// <summary>The part of the canvas that can be drawn on, if not all of it, and the pattern that lies around it.</summary>
    public bool limitedDrawingArea;
    public RectF allowedDrawingRect;
    Texture? limitedAreaOutsideTexture;

    /// <summary>The drawing, and the background alone: that is what the eraser brings back.</summary>
    RenderTexture renderBufferTexture = null!, renderBufferTextureCopy = null!;

    /// <summary>Both as they were before another background came under the drawing.</summary>
    RenderTexture? renderBufferTextureOld, renderBufferTextureCopyOld;

    /// <summary>Background and drawing together, while the drawing is kept apart.</summary>
    RenderTexture? renderBufferTextureRawImage;

    /// <summary>Whether there is something on the paper that nobody has kept yet.</summary>
    public bool hasSomethingNew;

    IEnumerable<RenderTexture> Buffers => new[]
    {
        renderBufferTexture, renderBufferTextureCopy, renderBufferTextureOld, renderBufferTextureCopyOld, renderBufferTextureRawImage,
    }.OfType<RenderTexture>();

    /// <summary>The one that holds the whole picture.</summary>
    public RenderTexture getTheProperRenderBufferTexture() =>
        Data.IsWantedToCollectDrawingChanges() ? renderBufferTextureRawImage! : renderBufferTexture;

    /// <summary>Takes all strokes away, and asks what to draw on next.</summary>
    public void OnClearButton() => DoClearOrBackgroundSwitch(doFullClear: true);

    /// <summary>Asks for another background under the same strokes.</summary>
    public void OnBackgroundSwitchingButton() => DoClearOrBackgroundSwitch(doFullClear: false);

    /// <summary>A new drawing, also the first one.</summary>
    public void OnSetNewBackground()
    {
        PlayAudioClip(audioShowMenu);
        OnBackgroundMenuSelected(trash: false);
    }

    /// <summary>The part of the canvas that can be drawn on, from 0 to 1.</summary>
    public void computeClippingValues(out float xMin, out float yMin, out float xMax, out float yMax)
    {
        xMin = 0;
        yMin = 0;
        xMax = 1;
        yMax = 1;
        if (!limitedDrawingArea) return;
        Vector2 canvas = CanvasSize, min = allowedDrawingRect.Min / canvas, max = allowedDrawingRect.Max / canvas;
        xMin = min.X;
        yMin = min.Y;
        xMax = max.X;
        yMax = max.Y;
    }

    Vector2 CanvasSize => drawingCanvas.Rect!.Size;

    void initRenderBufferTextures()
    {
        Vector2 size = CanvasSize * (GC.GetGCMemoryInfo().TotalAvailableMemoryBytes > SmallMemory ? 1 : 0.5f);
        limitedDrawingArea = Data.LimitDrawingToVisibleScreenRectangle(out allowedDrawingRect);
        if (rawImageOffLimitImage is { } offLimits) offLimits.IsActive = limitedDrawingArea;
        limitedAreaOutsideTexture = rawImage.Need<RawImage>().Picture;

        renderBufferTexture = Make();
        renderBufferTextureCopy = Make();
        if (Data.IsWantedToCollectDrawingChanges()) renderBufferTextureRawImage = Make();
        if (Data.IsOnTheFlyBackgroundSwitchingWanted()) (renderBufferTextureOld, renderBufferTextureCopyOld) = (Make(), Make());

        RenderTexture Make() => new((int)size.X, (int)size.Y);
    }

    void ClearDrawingBuffer(ClearModes mode)
    {
        bool keeps = mode == ClearModes.FILL_WITH_BACKGROUND_BUT_KEEP_CONTENT && Data.IsOnTheFlyBackgroundSwitchingWanted();
        hasSomethingNew = keeps;
        if (Data.IsWantedToCollectDrawingChanges())
        {
            if (!keeps) renderBufferTexture.Clear();
            Combine();
            return;
        }
        renderBufferTexture.Clear();
        renderBufferTexture.Blit(renderBufferTextureCopy);
        if (!keeps) return;
        Material strokes = PiirtoMaterials.Load(PiirtoMaterials.TakeFgDiff);
        strokes.SetTexture("_CopyTex", renderBufferTextureCopyOld);
        renderBufferTexture.Blit(renderBufferTextureOld!, material: strokes);
    }

    /// <summary>Lays the strokes over the background.</summary>
    void Combine()
    {
        renderBufferTextureRawImage!.Clear();
        renderBufferTextureRawImage.Blit(renderBufferTextureCopy);
        renderBufferTextureRawImage.Blit(renderBufferTexture);
    }

    void DoClearOrBackgroundSwitch(bool doFullClear)
    {
        closeOtherMenus(null);
        if (doFullClear)
        {
            ClearDrawingBuffer(ClearModes.FILL_WITH_BACKGROUND);
            ThrowDrawingAway();
        }
        else
        {
            renderBufferTextureCopyOld?.Blit(renderBufferTextureCopy);
            renderBufferTextureOld?.Blit(renderBufferTexture);
        }
        resetBackgroundOnlyOnClearButton = !doFullClear;
        hideNavigationMenuAndButtonReady(imgSaved: false);
        PlayAudioClip(audioTrash);
        OnBackgroundMenuSelected(trash: true);
    }

    void SetClippingValues(Material material)
    {
        computeClippingValues(out float xMin, out float yMin, out float xMax, out float yMax);
        (material["_XMinClipping"], material["_XMaxClipping"]) = (new(xMin), new(xMax));
        (material["_YMinClipping"], material["_YMaxClipping"]) = (new(yMin), new(yMax));
    }
}
