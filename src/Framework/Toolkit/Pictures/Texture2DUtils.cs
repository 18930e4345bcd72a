namespace Mox.Kaprio;

public static class Texture2DUtils
{
    /// <summary>Null, and an error in the log, when the file is missing or holds no picture.</summary>
    public static Texture? Create(string file) => Images.Load(file) is { } picture ? new Texture(picture) : null;

    /// <param name="width">Without effect, as the height: the picture's own size counts.</param>
    /// <param name="filterMode">Without effect: all pictures are drawn smoothly.</param>
    public static Texture? Create(string file, int width, int height, int filterMode) => Create(file);
}
