namespace Pao.Engine;

/// <summary>Shows only what of its descendants lies within its rectangle, as a scroll view needs it.</summary>
[Requires(typeof(RectTransform))]
public sealed class ClipArea : Component
{
    Nearest<ClipArea> outer;

    internal ClipArea? Outer => outer.From(GameObject.Parent);

    internal bool Contains(Vector2 screen, Camera camera) =>
        (!Enabled || GameObject.Rect!.Area.Contains(GameObject.Rect.FromScreen(screen, camera)))
            && Outer?.Contains(screen, camera) != false;
}
