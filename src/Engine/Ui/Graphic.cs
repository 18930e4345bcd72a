namespace Pao.Engine;

/// <summary>
/// What can be seen and touched on a canvas. Subclasses fill its shape in the object's own units. Outside of any canvas it is sorted
/// like a sprite.
/// </summary>
[Requires(typeof(RectTransform))]
public abstract class Graphic : Renderer, ITouchable, IColored
{
    static readonly GraphicShape shape = new();

    Nearest<Canvas> canvas;
    Nearest<CanvasGroup> group;
    Nearest<ClipArea> clip;
    Nearest<Selectable> widget;

    public Color Color { get; set; } = Color.White;

    /// <summary>Off: fingers pass through it.</summary>
    public bool IsTouchTarget { get; set; } = true;

    public RectTransform Rect => GameObject.Rect!;

    /// <summary>The canvas that it is drawn on.</summary>
    public Canvas? Canvas => canvas.From(GameObject);

    public override BoundingBox Bounds => Rect.Area.Around(GameObject.WorldMatrix);

    /// <summary>Multiplied into the colour by the widget that it belongs to.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>What its triangles are filled with; null is plain colour.</summary>
    protected abstract Texture? Texture { get; }

    /// <summary>All graphics of a canvas count as equally near, so the hierarchy decides among them.</summary>
    public override SortKey SortKey(Camera camera) => Canvas?.Sorting is { } sorting
        ? new SortKey(sorting.LayerIndex, sorting.SortingOrder, camera.DistanceTo(sorting.Position), GameObject.HierarchyIndex)
        : base.SortKey(camera);

    public bool IsHit(Camera camera, Vector2 screen)
    {
        if (!IsTouchTarget || !IsShownBy(camera) || Canvas is { TakesTouches: false }) return false;
        if (group.From(GameObject) is { AllowsTouches: false }) return false;
        if (!Rect.Area.Contains(Rect.FromScreen(screen, camera))) return false;
        if (clip.From(GameObject) is { } area && !area.Contains(screen, camera)) return false;
        for (GameObject? o = GameObject; o is not null; o = o.Parent)
            for (int i = 0; i < o.Components.Count; i++)
                if (o.Components[i] is ITouchFilter filter && o.Components[i].Enabled && !filter.IsHit(screen, camera))
                    return false;
        return true;
    }

    public RectF? ScreenArea(Camera camera) => ScreenBox.Of(camera, Bounds);

    internal override bool IsShownBy(Camera camera)
    {
        if (Canvas is not { } own) return base.IsShownBy(camera);
        if (!own.IsShown) return false;
        return own.Root.Kind == CanvasKind.Screen ? camera.ShowsScreenCanvases : base.IsShownBy(camera);
    }

    internal sealed override void Draw(Painter painter) => Shape().Draw(painter, Texture, Material);

    /// <summary>What of it can be seen, in the world's space. Good until the next graphic is asked.</summary>
    internal GraphicShape Shape()
    {
        shape.Clear();
        float alpha = group.From(GameObject)?.FullAlpha ?? 1;
        if (alpha <= 0) return shape;
        Matrix place = GameObject.WorldMatrix;
        widget.From(GameObject)?.Press(ref place, ref alpha);
        Fill(shape);
        shape.Place(place, Tint, alpha);
        for (ClipArea? area = clip.From(GameObject); area is not null; area = area.Outer)
            if (area.Enabled)
                shape.Clip(area.GameObject.WorldMatrix, area.GameObject.Rect!.Area);
        return shape;
    }

    protected abstract void Fill(GraphicShape shape);
}
