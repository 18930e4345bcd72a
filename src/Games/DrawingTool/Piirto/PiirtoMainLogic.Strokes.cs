using static Mox.Kaprio.Piirto.PiirtoDataBase;

namespace Mox.Kaprio.Piirto;

/// <summary>From fingers to marks on the paper.</summary>
public sealed partial class PiirtoMainLogic
{
    /// <summary>Shorter ways wait for more: they would turn the brush about.</summary>
    const float ShortestWay = 2.5f;

    /// <summary>For small, normal and large prints: the way from which on there is more than one.</summary>
    static readonly float[] printDistances = [11, 25, 51];

    /// <summary>How far apart they lie then, for pencil, paintbrush and spray.</summary>
    static readonly float[][] printSteps = [[1, 1, 1], [1, 2, 3], [2, 6, 25]];

    /// <summary>Whether several fingers may draw at once.</summary>
    public bool multitouchDrawing = true;

    readonly List<ToolFinger> perFingerRenderingList = [];

    /// <summary>The brush in the child's hand: pencil, paintbrush, spray, eraser, then the stamps.</summary>
    public int currentBrushIndex { get; private set; }

    Texture currentBrush = null!;
    Material? brushMaterial, brushMaterial1, brushMaterial2;
    float magicBrushColorInterval;
    int magicBrushColorIndex;

    /// <summary>Something new waits to be printed.</summary>
    bool isDirty;

    BrushData Brush => Data.getBrushData()[currentBrushIndex];

    /// <summary>From the canvas to the buffer, which may be smaller.</summary>
    Matrix OnBuffer => Matrix.CreateScale(renderBufferTexture.Width / CanvasSize.X);

    bool IsStamp => isCurrentBrush(BrushType.STAMP) || isCurrentBrush(BrushType.STAMP_TONED);

    public bool isCurrentBrush(BrushType type) => Data.getBrushes()[currentBrushIndex].type == type;

    /// <summary>Takes a brush in the size that its tool has now.</summary>
    public void UpdateSelectedBrushSettings(int buttonIndex)
    {
        currentBrushIndex = buttonIndex;
        currentBrush = Brush.textures[Math.Min(getCurrentBrushSizeIndex(buttonIndex), Brush.textures.Length - 1)];
        if (isCurrentBrush(BrushType.BRUSH_ERASER))
        {
            brushMaterial = brushMaterial2 ??= PiirtoMaterials.Load(PiirtoMaterials.Eraser);
            if (Data.IsWantedToCollectDrawingChanges()) brushMaterial.Blend = BlendMode.Erase;
        }
        else
        {
            brushMaterial = brushMaterial1 ??= PiirtoMaterials.Load(Data.GetMaterialNameForDrawing());
            brushMaterial["_colorToningOn"] = new(isCurrentBrush(BrushType.STAMP) ? 2 : 0);
            brushMaterial["_Ink"] = new(isPrintedPage && !IsStamp ? 1 : 0);
        }
        if (isCurrentBrush(BrushType.MAGIC)) (magicBrushColorIndex, magicBrushColorInterval) = (0, Brush.colorInterval);
        brushMaterial.SetTexture("_CopyTex", renderBufferTextureCopy);
        brushMaterial["_Size"] = new(renderBufferTexture.Width, renderBufferTexture.Height, 0, 0);
        SetClippingValues(brushMaterial);
    }

    /// <summary>Pencil, paintbrush, spray and eraser have sizes. A finger that slid off the bin leaves the eraser small.</summary>
    public int getCurrentBrushSizeIndex(int currentBrushIndex) =>
        currentBrushIndex < StampTool && tools[currentBrushIndex].item is < Bin and int size ? size : 0;

    /// <summary>For brushes whose prints are scattered.</summary>
    public void computeDrawingParameters(out float minimumDistanceBeforeDrawingMultipleBrushes,
        out float drawingStepForMultipleDrawingsAtOnce)
    {
        int size = getCurrentBrushSizeIndex(currentBrushIndex);
        minimumDistanceBeforeDrawingMultipleBrushes = printDistances[size];
        drawingStepForMultipleDrawingsAtOnce = currentBrushIndex < printSteps.Length ? printSteps[currentBrushIndex][size] : 1;
    }

    /// <summary>The part of the brush's picture that the next print uses, from its upper left. Prints of a sheet take turns.</summary>
    public RectF getSourceRect()
    {
        BrushData brush = Brush;
        if (brush.countOfTexturesHorizonal <= 1) return RectF.Whole;
        Vector2 corner = brush.texCoords[brush.faceIndex];
        Vector2 size = new Vector2(brush.textureSizes[getCurrentBrushSizeIndex(currentBrushIndex)])
            / new Vector2(currentBrush.Width, currentBrush.Height);
        brush.faceIndex = (brush.faceIndex + 1) % brush.texCoords.Length;
        return new RectF(corner.X, 1 - corner.Y - size.Y, size.X, size.Y);
    }

    void DoDrawing()
    {
        foreach (ToolFinger finger in currentFingers)
        {
            if (!finger.IsPainting) continue;
            GatherMoves(finger);
            if (finger.Drawn is null) Gather(finger, finger.Place);
        }
    }

    /// <summary>A fast finger comes to several places within a frame.</summary>
    void GatherMoves(ToolFinger finger)
    {
        foreach (Touch move in Input.Moves)
            if (move.Finger == finger.Id) Gather(finger, move.Position, ShortestWay);
    }

    /// <summary>Notes that a finger has something to print.</summary>
    void Gather(ToolFinger finger, Vector2 place, float shortestWay = 0)
    {
        Vector2? last = finger.Way.Count > 0 ? finger.Way[^1] : finger.Drawn;
        if (IsStamp ? finger.HasStamped : last is not null && Vector2.Distance(last.Value, place) <= shortestWay) return;
        if (IsStamp) PlayAudioClip(audioStamp, pitching: true);
        finger.HasStamped = IsStamp;
        finger.Way.Add(place);
        if (!perFingerRenderingList.Contains(finger)) perFingerRenderingList.Add(finger);
        isDirty = true;
    }

    void RenderDrawing()
    {
        if (!isCurrentBrush(BrushType.BRUSH_ERASER)) brushMaterial!["_Color"] = Data.currentDrawColor.ToVector4();
        renderBufferTexture.Paint(painter =>
        {
            foreach (ToolFinger finger in perFingerRenderingList)
                foreach (Vector2 place in finger.Way)
                    RenderContent(painter, finger, place);
        });
        foreach (ToolFinger finger in perFingerRenderingList) finger.Way.Clear();
        perFingerRenderingList.Clear();
        (isDirty, hasSomethingNew) = (false, true);
        if (Data.IsWantedToCollectDrawingChanges()) Combine();
    }

    /// <summary>Prints from where the finger was to where it went.</summary>
    void RenderContent(Painter painter, ToolFinger finger, Vector2 to)
    {
        Vector2 from = finger.Drawn ?? to, way = to - from;
        float length = way.Length();
        if (isCurrentBrush(BrushType.MAGIC)) ChangeMagicColor(length);
        if (IsStamp) Print(painter, to);
        else if (Brush.countOfTexturesHorizonal > 1) Scatter(painter, from, way, length, goesOn: finger.Drawn is not null);
        else DrawOut(painter, from, way, length, goesOn: finger.Drawn is not null);
        finger.Drawn = to;
    }

    void Scatter(Painter painter, Vector2 from, Vector2 way, float length, bool goesOn)
    {
        computeDrawingParameters(out float minimum, out float step);
        if (!goesOn || length <= minimum) Print(painter, from + way);
        else
            for (float at = 0; at <= length; at += step)
                Print(painter, from + way * (at / length));
    }

    void Print(Painter painter, Vector2 at)
    {
        Vector2 size = new(currentBrush.Width, currentBrush.Height);
        painter.Quad(currentBrush, RectF.Between(at - size / 2, at + size / 2), getSourceRect(), OnBuffer, PiirtoMaterials.Print,
            brushMaterial);
    }

    /// <summary>Stands for all prints along a way, at the cost of one.</summary>
    void DrawOut(Painter painter, Vector2 from, Vector2 way, float length, bool goesOn)
    {
        float size = currentBrush.Width;
        Matrix place = Matrix.CreateRotationZ(MathF.Atan2(way.Y, way.X)) * Matrix.CreateTranslation(from.X, from.Y, 0) * OnBuffer;
        painter.Quad(currentBrush, new RectF(-size / 2, -size / 2, size + length, size),
            new RectF(-0.5f, -0.5f, 1 + length / size, 1), place, PiirtoMaterials.DrawnOut(length / size, goesOn), brushMaterial);
    }

    void ChangeMagicColor(float length)
    {
        magicBrushColorInterval -= length;
        if (magicBrushColorInterval >= 0) return;
        magicBrushColorInterval = Brush.colorInterval;
        magicBrushColorIndex = (magicBrushColorIndex + 1) % Brush.colors.Length;
        Data.currentDrawColor = Brush.colors[magicBrushColorIndex];
    }
}
