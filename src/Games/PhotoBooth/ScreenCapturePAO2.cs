using Pao.Shell.Pictures;
using static Mox.Kaprio.ImageDataHandler;

namespace Pao.Games.PhotoBooth;

/// <summary>Takes the booth's photo as soon as the main camera has shown a frame, and keeps it.</summary>
public sealed class ScreenCapturePAO2 : Component
{
    public WebcamCapture2 source = null!;

    bool doCapture;

    public void Capture() => doCapture = true;

    protected override void OnAfterRender()
    {
        if (!doCapture) return;
        doCapture = false;
        CopyImageToTexture2D(source.GameObject, out Texture? photo, GOsDataSourceType.IsRendererTransform);
        if (photo is null) return;
        SavedPhotos.Save(SavedPhotos.Booth, photo.Take());
        source.ShowPicture(photo);
    }
}
