namespace Pao.Engine;

/// <summary>Marks the shape of a sprite. Renderers can show only inside or only outside of all such shapes.</summary>
/// <remarks>A mask counts for what is drawn after it: keep it behind, by order or hierarchy.</remarks>
public sealed class SpriteMask : Renderer
{
    static readonly Material cutout = new(Shader.Cutout);

    public Sprite? Sprite { get; set; }

    public override BoundingBox Bounds => (Sprite?.Area ?? default).Around(GameObject.WorldMatrix);

    internal override bool IsTangible => false;

    /// <summary>Whether any of them lies there. Their boxes are near enough for a finger.</summary>
    internal static bool IsAnyAt(in Ray sight)
    {
        foreach (Renderer renderer in All)
            if (renderer is SpriteMask && renderer.IsBoxAt(sight))
                return true;
        return false;
    }

    internal override void Draw(Painter painter)
    {
        if (Sprite is null) return;
        painter.Mask = MaskMode.Marks;
        painter.Quad(Sprite.Texture, Sprite.Area, Sprite.Source, GameObject.WorldMatrix, Color.White, cutout);
        painter.Mask = MaskMode.Ignored;
    }
}
