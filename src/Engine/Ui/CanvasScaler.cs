namespace Pao.Engine;

/// <summary>
/// Lets an outermost canvas on the screen or a camera be drawn for a size of its own. Switched off, one of its units is one screen point.
/// </summary>
[Requires(typeof(Canvas))]
public sealed class CanvasScaler : Component
{
    [Copied] Vector2 referenceSize = Screen.Size;

    /// <summary>The size that its parts were arranged for. Where the shape differs, the height counts.</summary>
    public Vector2 ReferenceSize
    {
        get => referenceSize;
        set
        {
            referenceSize = value;
            GameObject.Get<Canvas>()?.Place();
        }
    }

    internal float Scale => Screen.Size.Y / referenceSize.Y;
}
