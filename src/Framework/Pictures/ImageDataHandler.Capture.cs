namespace Mox.Kaprio;

public sealed partial class ImageDataHandler
{
    /// <summary>The screen where a canvas object or a renderer is, a render texture, or a texture as it is.</summary>
    public enum GOsDataSourceType { IsRectTransform = 1, IsRendererTransform = 2, IsRenderTexture = 3, IsTexture2D = 4 }

    /// <summary>A part of a render texture, in pixels from its upper left. The last ones belong to it.</summary>
    public sealed record LimitingArea(float xMin, float yMin, float xMax, float yMax)
    {
        public LimitingArea(RectF area) : this(area.X, area.Y, area.Right, area.Far) { }

        internal Rectangle Within(Texture texture)
        {
            int x = (int)xMin, y = (int)yMin;
            var asked = new Rectangle(x, y, (int)(xMax - xMin) + 1, (int)(yMax - yMin) + 1);
            return Rectangle.Intersect(asked, new Rectangle(0, 0, texture.Width, texture.Height));
        }
    }

    /// <summary>Takes a picture that the caller may keep; null when there is nothing to take.</summary>
    public static void CopyImageToTexture2D(
        GameObject? go, out Texture? capturedImageTexture, GOsDataSourceType dst, RenderTexture? ret = null, LimitingArea? la = null) =>
        capturedImageTexture = Capture(go, dst, ret, la) is { } picture ? new Texture(picture) : null;

    static Picture? Capture(GameObject? go, GOsDataSourceType source, Texture? texture, LimitingArea? area) => source switch
    {
        GOsDataSourceType.IsRectTransform when go?.Rect is not null => TakeScreen(go),
        GOsDataSourceType.IsRendererTransform when go?.Get<Renderer>() is not null => TakeScreen(go),
        GOsDataSourceType.IsRenderTexture when texture is not null => TakeTexture(texture, area),
        GOsDataSourceType.IsTexture2D when texture is not null => texture.Take(),
        _ => null,
    };

    /// <summary>
    /// What lies in the world is taken without the canvases over it; what lies on a canvas of the screen, with all that this frame has
    /// shown there, so after rendering. One pixel for each screen point, however large the window is.
    /// </summary>
    static Picture? TakeScreen(GameObject go)
    {
        var screen = new Rectangle(0, 0, Screen.Width, Screen.Height);
        Rectangle area = Rectangle.Intersect(ScreenAreas.Of(go) ?? default, screen);
        if (area.IsEmpty) return null;
        return Opaque(ScreenAreas.CameraOf(go) is { } camera && camera == Camera.Main ? camera.Take(area) : TakeShown(area));
    }

    static Picture TakeShown(Rectangle area)
    {
        var taken = new RenderTexture(area.Width, area.Height);
        taken.Blit(new Texture(Screen.Take()), new RectF(
            area.X / (float)Screen.Width, 1 - area.Bottom / (float)Screen.Height,
            area.Width / (float)Screen.Width, area.Height / (float)Screen.Height));
        Picture picture = taken.Take();
        taken.Release();
        return picture;
    }

    static Picture? TakeTexture(Texture texture, LimitingArea? area)
    {
        if (area is null) return Opaque(texture.Take());
        Rectangle part = area.Within(texture);
        return part.IsEmpty ? null : Opaque(texture.Take().Cut(part));
    }

    /// <summary>Pictures that were taken have no transparency.</summary>
    static Picture Opaque(Picture picture)
    {
        byte[] pixels = picture.Pixels;
        for (int i = 3; i < pixels.Length; i += 4) pixels[i] = 255;
        return new Picture(picture.Width, picture.Height, () => pixels);
    }
}
