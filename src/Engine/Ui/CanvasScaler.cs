namespace Pao.Engine;

/// <summary>
/// Lets an outermost canvas on the screen or a camera be drawn for a size of its own. Switched off, one of its units is one screen point.
/// </summary>
[Requires(typeof(Canvas))]
public sealed class CanvasScaler : Component
{
    [Copied] Vector2 referenceSize = Screen.Size;
    [Copied] float matchHeight = 1;

    /// <summary>The size that its parts were arranged for.</summary>
    public Vector2 ReferenceSize
    {
        get => referenceSize;
        set
        {
            referenceSize = value;
            GameObject.Get<Canvas>()?.Place();
        }
    }

    /// <summary>1 keeps the reference height, 0 the width, where the shapes differ.</summary>
    public float MatchHeight
    {
        get => matchHeight;
        set
        {
            matchHeight = value;
            GameObject.Get<Canvas>()?.Place();
        }
    }

    internal float Scale
    {
        get
        {
            Vector2 ratio = Screen.Size / referenceSize;
            return MathF.Pow(ratio.X, 1 - matchHeight) * MathF.Pow(ratio.Y, matchHeight);
        }
    }
}
