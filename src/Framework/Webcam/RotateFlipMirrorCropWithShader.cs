/*
 * Paints part of a picture into a limited area of a target and fills the rest with tiles of a
 * second texture. SetLimitingAreaTexture stores the area, tiles and flips in one shared material,
 * and Blit adds the part and paints with it. Those settings stay for later calls, so targets with
 * different areas need SetLimitingAreaTexture before their own Blit.
 */
namespace Mox.Kaprio;

/// <summary>Paints a picture only inside an area, and another one, in tiles of 256 pixels, around it.</summary>
public static class RotateFlipMirrorCropWithShader
{
    const int TileSize = 256;

    /// <summary>
    /// Here y runs from the top but the limits count from the bottom, hence 1.0 - at.y: with
    /// _YMinClipping at 0.25, whatever has at.y above 0.75 gets tiles. The limits are tested before
    /// the flip, so flipping turns the picture but leaves the area in place.
    /// </summary>
    static readonly Shader rotateFlipMirrorShader = new("RotateFlipMirror",
        """
        vec4 paint(vec4 color, vec2 at) {
            if (at.x < _XMinClipping.x || at.x > _XMaxClipping.x || 1.0 - at.y < _YMinClipping.x || 1.0 - at.y > _YMaxClipping.x)
                return texture2D(_BufTex, fract(at * max(vec2(_BufTexDividerX.x, _BufTexDividerY.x), 1.0)));
            return look(_Part.xy + mix(at, 1.0 - at, vec2(_HorizontalFlip.x, _VerticalFlip.x)) * _Part.zw);
        }
        """)
    {
        Values =
        [
            ("_XMinClipping", Vector4.Zero), ("_XMaxClipping", Vector4.One),
            ("_YMinClipping", Vector4.Zero), ("_YMaxClipping", Vector4.One),
            ("_BufTexDividerX", Vector4.One), ("_BufTexDividerY", Vector4.One),
            ("_HorizontalFlip", Vector4.Zero), ("_VerticalFlip", Vector4.Zero), ("_Part", new Vector4(0, 0, 1, 1)),
        ],
        Textures = ["_BufTex"],
    };

    /// <summary>
    /// Made on first use and shared by all callers.
    /// </summary>
    static Material? rotateFlipMirrorMaterial;

    public static Shader getRotateFlipMirrorShader() => rotateFlipMirrorShader;

    public static Material getRotateFlipMirrorMaterial()
    {
        initRotateFlipMirrorShaderAndMaterial();
        return rotateFlipMirrorMaterial!;
    }

    public static void initRotateFlipMirrorShaderAndMaterial() => rotateFlipMirrorMaterial ??= new Material(rotateFlipMirrorShader);

    /// <summary>
    /// The next use makes a new material, so the area and flips must be set again after this.
    /// </summary>
    public static void releaseRotateFlipMirrorShaderAndMaterial() => rotateFlipMirrorMaterial = null;

    /// <param name="xMinClipping">The area is a part of the picture, 0 to 1 from its lower left.</param>
    /// <param name="width">The size of what is painted on, in pixels.</param>
    public static void SetLimitingAreaTexture(
        Texture? limitedAreaOutsideTexture, float xMinClipping, float xMaxClipping, float yMinClipping, float yMaxClipping,
        int width, int height, bool verticalFlip = false, bool horizontalFlip = false)
    {
        Material material = getRotateFlipMirrorMaterial();
        material.SetTexture("_BufTex", limitedAreaOutsideTexture);
        // Whole-number division: 1024 pixels give 4 tiles, and 640 give 2, each stretched to 320.
        // Below 256 it gives 0, which the shader raises to 1.
        material["_BufTexDividerX"] = new(width / TileSize);
        material["_BufTexDividerY"] = new(height / TileSize);
        material["_XMinClipping"] = new(xMinClipping);
        material["_XMaxClipping"] = new(xMaxClipping);
        material["_YMinClipping"] = new(yMinClipping);
        material["_YMaxClipping"] = new(yMaxClipping);
        material["_VerticalFlip"] = new(verticalFlip ? 1 : 0);
        material["_HorizontalFlip"] = new(horizontalFlip ? 1 : 0);
    }

    /// <summary>Paints a part of a picture, 0 to 1 from its upper left, into the area.</summary>
    public static void Blit(Texture picture, RectF part, RenderTexture target)
    {
        Material material = getRotateFlipMirrorMaterial();
        // The shader takes the first two numbers as the corner and the last two as the size of the
        // part.
        material["_Part"] = new(part.X, part.Y, part.Width, part.Height);
        target.Blit(picture, material: material);
    }
}
