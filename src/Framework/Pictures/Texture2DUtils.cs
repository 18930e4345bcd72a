namespace Mox.Kaprio;

public static class Texture2DUtils
{
    /// <summary>Null, and an error in the log, when the file is missing or holds no picture.</summary>
    public static Texture? Create(string file) => Images.Load(file) is { } picture ? new Texture(picture) : null;
}
