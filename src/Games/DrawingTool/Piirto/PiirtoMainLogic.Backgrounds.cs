using System.Globalization;

namespace Mox.Kaprio.Piirto;

/// <summary>What lies under the drawing: a colour, a page, a drawing of before, or a photo.</summary>
public sealed partial class PiirtoMainLogic
{
    const string CameraBackground = "CameraViewFinder";

    /// <summary>For each sheet what its items stand for.</summary>
    List<List<string>> drawingBackgrounds = [];

    /// <summary>What a finger tries out at present.</summary>
    string? shownBackground;

    /// <summary>Another background comes under the same strokes.</summary>
    bool resetBackgroundOnlyOnClearButton;

    /// <summary>A page that waits for its colours: its ink must stay.</summary>
    bool isPrintedPage;

    /// <summary>Lays a background by its name, and clears the paper. The camera's is what it sees now.</summary>
    public void changeInitialBackground(string brushResourceName)
    {
        shownBackground = brushResourceName;
        HideLiveCamera();
        (string paper, Picture? drawn) = resetBackgroundOnlyOnClearButton ? (brushResourceName, null) : BeginDrawing(brushResourceName);
        if (paper == CameraBackground) renderToBackgroundCameraViewFinder();
        else if (paper[0] == '#') renderToBackgroundOneColorImage(OfHtml(paper));
        else if (paper[0] == '&') renderToBackgroundEarlierStoredImage(paper);
        else Lay(PiirtoResources.Load(paper));
        isPrintedPage = paper[0] is not ('#' or '&') && paper != CameraBackground;
        rawImage.Need<RawImage>().Picture = getTheProperRenderBufferTexture();
        ClearDrawingBuffer(resetBackgroundOnlyOnClearButton ? ClearModes.FILL_WITH_BACKGROUND_BUT_KEEP_CONTENT
            : ClearModes.FILL_WITH_BACKGROUND);
        if (drawn is null) return;
        renderBufferTexture.Blit(new Texture(drawn));
        if (Data.IsWantedToCollectDrawingChanges()) Combine();
    }

    /// <summary>Shows an item's background while a finger is on it.</summary>
    void Preview(int item)
    {
        string name = drawingBackgrounds[currentBgMenuIndex][item];
        if (name == shownBackground) return;
        if (name == CameraBackground) ShowLiveCamera();
        else changeInitialBackground(name);
    }

    void Lay(Sprite picture)
    {
        renderBufferTextureCopy.Clear();
        if (!limitedDrawingArea)
        {
            renderBufferTextureCopy.Blit(picture.Texture, picture.Source);
            return;
        }
        computeClippingValues(out float xMin, out float yMin, out float xMax, out float yMax);
        RotateFlipMirrorCropWithShader.SetLimitingAreaTexture(
            limitedAreaOutsideTexture, xMin, xMax, yMin, yMax, renderBufferTextureCopy.Width, renderBufferTextureCopy.Height);
        RotateFlipMirrorCropWithShader.Blit(picture.Texture, picture.Source, renderBufferTextureCopy);
    }

    void renderToBackgroundOneColorImage(Color color)
    {
        renderBufferTextureCopy.Clear();
        computeClippingValues(out float xMin, out float yMin, out float xMax, out float yMax);
        var size = new Vector2(renderBufferTextureCopy.Width, renderBufferTextureCopy.Height);
        RectF area = RectF.Between(new Vector2(xMin, yMin) * size, new Vector2(xMax, yMax) * size);
        renderBufferTextureCopy.Paint(painter => painter.Quad(null, area, RectF.Whole, Matrix.Identity, color));
    }

    public static Color OfHtml(string name)
    {
        int rgb = int.Parse(name.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return new Color(rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255);
    }
}
