namespace Pao.Engine;

/// <summary>Pixels that can be drawn. They go to the graphics card when they are first needed there.</summary>
public sealed class Texture
{
    public int Width { get; init; }

    public int Height { get; init; }
}
