using System.Runtime.InteropServices;

namespace Pao.Shell;

/// <summary>Fills its object's area, as large as its scale, with colours that blend from the bottom to the top.</summary>
[Requires(typeof(SpriteRenderer))]
public sealed class GradientTex : Component
{
    /// <summary>Evenly spread, the lowest first.</summary>
    public required Color[] gradient;

    protected override void Awake() => SetTexture();

    /// <summary>Paints it anew, one pixel for each world unit: the card smooths the steps.</summary>
    public void SetTexture()
    {
        Vector3 scale = GameObject.LossyScale;
        int width = (int)MathF.Ceiling(scale.X), height = (int)MathF.Ceiling(scale.Y);
        var pixels = new byte[width * height * 4];
        for (int row = 0; row < height; row++)
        {
            Color color = gradient.At(row / scale.Y);
            color = Color.FromNonPremultiplied(color.R, color.G, color.B, color.A);
            // Pixels count from the top.
            Span<byte> line = pixels.AsSpan((height - 1 - row) * width * 4, width * 4);
            MemoryMarshal.Cast<byte, Color>(line).Fill(color);
        }
        var texture = new Texture(width, height);
        texture.SetPixels(pixels);
        Need<SpriteRenderer>().Sprite = new Sprite { Texture = texture, Size = Vector2.One };
    }
}
