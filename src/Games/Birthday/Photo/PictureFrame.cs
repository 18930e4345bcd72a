using Pao.Shell.Pictures;

namespace Pao.Games.Birthday;

/// <summary>Shows a photo of the party: that of its own place, or always the latest.</summary>
public sealed class PictureFrame : Component
{
    public bool useLatestPicture;
    public int pictureIndex;
    public bool setPictureOnStart = true;

    /// <summary>Shows it on the object's <see cref="RawImage"/>, which takes on its proportions, else on the <see cref="photo"/>.</summary>
    public bool inCanvas;

    public string fileName = PhotoCapture._fileNamePrefix;
    public SpriteRenderer? photo;

    Texture? texture;

    public bool HasPicture => texture is not null;

    /// <summary>Shows its photo, if there is one.</summary>
    public void SetImageToTexture()
    {
        if (GetPicture(useLatestPicture ? Preferences.GetInt(fileName + "LastIndex", -1) : pictureIndex) is { } saved) Show(saved);
    }

    /// <summary>Shows that photo, or none.</summary>
    public void SetImageToTexture(int index)
    {
        if (GetPicture(index) is { } saved) Show(saved);
        else if (inCanvas) Need<RawImage>().Picture = null;
        else photo!.Sprite = null;
    }

    public Texture? GetPicture(int index) => SavedPhotos.Load(fileName + index);

    protected override void Start()
    {
        PhotoCapture.OnCapture += Receive;
        if (setPictureOnStart) SetImageToTexture();
    }

    protected override void OnDestroy() => PhotoCapture.OnCapture -= Receive;

    void Receive()
    {
        if (useLatestPicture || PhotoCapture.Instance!.SaveIndex == pictureIndex) SetImageToTexture();
    }

    void Show(Texture saved)
    {
        // One texture is filled again and again: the graphics card's memory would otherwise hold every photo.
        if (texture?.Width != saved.Width || texture.Height != saved.Height) texture = new Texture(saved.Width, saved.Height);
        texture.SetPixels(saved.GetPixels());
        if (!inCanvas)
        {
            photo!.Sprite = Sprite.Of(texture);
            return;
        }
        RawImage image = Need<RawImage>();
        image.Picture = texture;
        image.Rect.Size = image.Rect.Size with { X = image.Rect.Size.Y * saved.Width / saved.Height };
    }
}
