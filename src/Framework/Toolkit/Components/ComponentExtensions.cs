namespace Mox.Kaprio;

public static class ComponentExtensions
{
    /// <summary>The rectangle of its object, or none outside of a canvas.</summary>
    public static RectTransform? rectTransform(this Component component) => component.GameObject.Rect;
}
