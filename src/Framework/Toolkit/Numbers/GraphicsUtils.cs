namespace Mox.Kaprio;

public enum ETextureApplyMode
{
    None = 0,

    /// <summary>Fills the height and shows the middle of the width.</summary>
    FitVertically = 1,
}

/// <summary>Copies textures onto ones that can be painted on.</summary>
public static class GraphicsUtils
{
    /// <summary>An existing texture is emptied and keeps its size; else a new one is made.</summary>
    public static void CheckAndInitDestinationTexture(ref RenderTexture? renderTexture, SizeI size)
    {
        if (renderTexture is null) renderTexture = new RenderTexture(size.Width, size.Height);
        else renderTexture.Clear();
    }

    /// <summary>Which part of the source, from 0 to 1, is shown.</summary>
    public static void GetScaleForApplyMode(ETextureApplyMode applyMode, SizeI sourceSize, SizeI destSize, out Vector2 offset,
        out Vector2 scale)
    {
        (offset, scale) = (Vector2.Zero, Vector2.One);
        if (applyMode != ETextureApplyMode.FitVertically) return;
        scale.X = (float)destSize.Width / destSize.Height / ((float)sourceSize.Width / sourceSize.Height);
        offset.X = (1 - scale.X) / 2;
    }

    public static void Blit(Texture source, RenderTexture destinationRenderTexture, ETextureApplyMode applyMode)
    {
        GetScaleForApplyMode(applyMode, source, destinationRenderTexture, out Vector2 offset, out Vector2 scale);
        destinationRenderTexture.Blit(source, new RectF(offset.X, offset.Y, scale.X, scale.Y));
    }
}
