namespace Pao.Shell;

public static class PictureExtensions
{
    /// <summary>Shows a picture in the size it was drawn in.</summary>
    public static void Show(this IPictured picture, Sprite? sprite)
    {
        picture.Sprite = sprite;
        (picture as Image)?.SetNativeSize();
    }
}
