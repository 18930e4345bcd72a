namespace Pao.Shell.Pictures;

/// <summary>Shows the photo of the photo booth on its raw image, as soon as there is one.</summary>
[Requires(typeof(RawImage))]
public sealed class SetTextureFromWebcam : Component
{
    /// <summary>What is there without a photo.</summary>
    public required GameObject pictureBg;

    /// <summary>Looks anew. The image keeps its height.</summary>
    public void Show()
    {
        if (SavedPhotos.Load(SavedPhotos.Booth) is not { } photo) return;
        RawImage rawimage = Need<RawImage>();
        rawimage.Enabled = true;
        rawimage.Picture = photo;
        float height = rawimage.Rect.Size.Y;
        rawimage.Rect.Size = new Vector2(height * photo.Width / photo.Height, height);
        pictureBg.IsActive = false;
    }

    protected override void Start() => Show();
}
