namespace Mox.Kaprio;

/// <summary>Sits on the content of a scroll view and switches off the canvases that are scrolled out of sight.</summary>
public sealed class CanvasScrollHider : Component
{
    readonly List<Canvas> canvases = [];

    protected override void OnEnable() => canvases.AddRange(GameObject.GetSeekComponentsInChildren<Canvas>(maxDepth: 1));

    protected override void OnDisable() => canvases.Clear();

    protected override void LateUpdate()
    {
        RectF view = GameObject.Parent!.Rect!.WorldRect;
        // What a canvas holds goes with it, further canvases too.
        foreach (Canvas canvas in canvases) canvas.Enabled = canvas.GameObject.Rect!.WorldRect.Overlaps(view);
    }
}
