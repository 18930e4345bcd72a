namespace Pao.Engine;

/// <summary>Catches fingers all over its rectangle without being seen.</summary>
public class TouchPane : Graphic
{
    protected override Texture? Texture => null;

    protected override void Fill(GraphicShape shape) { }
}
