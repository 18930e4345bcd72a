namespace Pao.Engine;

public enum CanvasKind
{
    /// <summary>Stands in the world like anything else, at 100 units to the world unit.</summary>
    World,

    /// <summary>Fills the view of a camera, at a distance from it.</summary>
    Camera,

    /// <summary>Covers the finished picture. One world unit is one screen point there.</summary>
    Screen,
}

/// <summary>
/// Holds texts, buttons and pictures, measured in design units. The outermost canvas decides where they appear; one inside another
/// is an ordinary rectangle that can be switched off as a whole and sorted on its own.
/// </summary>
[Requires(typeof(RectTransform))]
public sealed class Canvas : Component
{
    static readonly List<Canvas> enabled = [];

    [Copied] CanvasKind kind;
    [Copied] string sortingLayer = "Default";
    Nearest<Canvas> outer;

    public CanvasKind Kind
    {
        get => kind;
        set
        {
            kind = value;
            Place();
        }
    }

    /// <summary>The camera whose view it fills; null is the main one.</summary>
    public Camera? WorldCamera { get; set; }

    /// <summary>How far it stands from its camera.</summary>
    public float PlaneDistance { get; set; } = 10;

    /// <summary>Whether a canvas in another one has a layer and order of its own.</summary>
    public bool OverrideSorting { get; set; }

    public string SortingLayer
    {
        get => sortingLayer;
        set => (sortingLayer, LayerIndex) = (value, SortingLayers.IndexOf(value));
    }

    public int SortingOrder { get; set; }

    /// <summary>Off: fingers pass through all that it holds.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>The outermost canvas above it, or itself.</summary>
    public Canvas Root => Outer is { } above ? above.Root : this;

    public bool IsRoot => Outer is null;

    /// <summary>World units to one of its own units.</summary>
    public float ScaleFactor => GameObject.LossyScale.X;

    [field: Copied]
    internal int LayerIndex { get; private set; } = SortingLayers.IndexOf("Default");

    internal Canvas? Outer => outer.From(GameObject.Parent);

    /// <summary>False when it or a canvas around it is off.</summary>
    internal bool IsShown => Enabled && Outer is null or { IsShown: true };

    /// <summary>The canvas whose layer and order count.</summary>
    internal Canvas Sorting => !OverrideSorting && Outer is { } above ? above.Sorting : this;

    /// <summary>The world point under a screen point, in the canvas's plane.</summary>
    public Vector3 ScreenToWorld(Vector2 screen) =>
        SeenBy is { } camera ? GameObject.ToWorld(new Vector3(GameObject.Rect!.FromScreen(screen, camera), 0)) : Position;

    /// <summary>Whether a piece of it lies under a screen point, whatever stands in front.</summary>
    public bool IsHit(Vector2 screen)
    {
        if (SeenBy is not { } camera) return false;
        foreach (ITouchable touchable in World.Current.Touchables)
            if (touchable is Graphic piece && piece.GameObject.IsWithin(GameObject) && piece.IsHit(camera, screen))
                return true;
        return false;
    }

    /// <summary>The camera that shows it and through which it is touched.</summary>
    public Camera? SeenBy
    {
        get
        {
            Canvas root = Root;
            if (root.kind == CanvasKind.Screen) return ScreenCamera.Current;
            return root.WorldCamera == null ? Camera.Main : root.WorldCamera;
        }
    }

    /// <summary>Brings the canvases that follow a camera to where it looks now.</summary>
    internal static void PlaceAll()
    {
        bool onScreen = false;
        foreach (Canvas canvas in enabled)
        {
            canvas.Place();
            onScreen |= canvas.kind == CanvasKind.Screen && canvas.IsRoot;
        }
        ScreenCamera.Switch(onScreen);
    }

    internal override void SetUpObject()
    {
        if (GameObject.Parent?.GetInParents<Canvas>() is not null) return;
        GameObject.LocalScale = new Vector3(1 / Screen.UnitsPerWorldUnit);
        GameObject.Rect!.SizeDelta = Screen.Size;
    }

    /// <summary>Sets size, scale and place of an outermost canvas that belongs to the screen or a camera.</summary>
    internal void Place()
    {
        if (kind == CanvasKind.World || GameObject.Parent?.GetInParents<Canvas>() is not null) return;
        float scale = GameObject.Get<CanvasScaler>() is { Enabled: true } scaler ? scaler.Scale : 1;
        GameObject.Rect!.Pin(0.5f, 0.5f, GameObject.Rect.AnchoredPosition).SizeDelta = Screen.Size / scale;
        if (kind == CanvasKind.Screen)
        {
            GameObject.LocalScale = new Vector3(scale);
            Position = new Vector3(Screen.Size / 2, 0);
        }
        else if (!GameObject.IsAsleep && SeenBy is { } camera)
        {
            float pointSize = Vector3.Distance(camera.ScreenToWorld(Vector2.Zero, PlaneDistance),
                camera.ScreenToWorld(Vector2.UnitY, PlaneDistance));
            GameObject.LocalScale = new Vector3(scale * pointSize);
            GameObject.Rotation = camera.GameObject.Rotation;
            Position = camera.ScreenToWorld(Screen.Size / 2, PlaneDistance);
        }
    }

    protected override void OnEnable()
    {
        enabled.Add(this);
        PlaceAll();
    }

    protected override void OnDisable()
    {
        enabled.Remove(this);
        if (enabled.Count == 0) ScreenCamera.Switch(false);
    }
}
