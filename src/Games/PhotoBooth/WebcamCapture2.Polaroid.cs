using Pao.Shell.Pictures;

namespace Pao.Games.PhotoBooth;

/// <summary>The tray of stickers, and the photo that comes out of the booth.</summary>
public sealed partial class WebcamCapture2
{
    const float TrayBelow = -4, PolaroidSize = 0.8f, TimeToAdmire = 5, Upwards = 20;

    /// <summary>The tray of stickers, and the strip that moves in it.</summary>
    public required GameObject koristeet, scroller;

    public required GameObject polaroid;
    public required SpriteRenderer photo;
    public Vector2 photoSize;
    public required ScreenCapturePAO2 capture;

    /// <summary>Shows the newest photo on the wall.</summary>
    public required SetTextureFromWebcam pinned;

    Vector3 polaroidOrigPos;

    /// <summary>Keeps the picture with everything on it, unless the last one is still being admired.</summary>
    public void SavePicture()
    {
        if (polaroid.IsActive) return;
        audio.Play();
        savePicAudio.Play();
        capture.Capture();
    }

    public void ShowPicture(Texture texture)
    {
        ResetPicture();
        HideTray();
        polaroid.IsActive = true;
        polaroid.LocalScale = Vector3.Zero;
        polaroid.ScaleTo(PolaroidSize, 1.2f);
        photo.Sprite = new Sprite { Texture = texture, Size = photoSize };
        photographer.Cheer();
        photographer.Say(praise);
        kit.Celebrate();
        CallLater(nameof(HidePicture), TimeToAdmire);
    }

    public void OnPolaroidTouched()
    {
        switchCamsAudio.Play();
        HidePicture();
    }

    void HidePicture()
    {
        CancelCalls(nameof(HidePicture));
        polaroid.MoveTo(Axis.Y, polaroidOrigPos.Y + Upwards, 0.5f, Ease.InBack).Named("tweenOutPic").Then(ResetPicture);
        pinned.Show();
        if (IsDecorating) ShowTray();
    }

    void ResetPicture()
    {
        CancelCalls(nameof(HidePicture));
        polaroid.StopTweens();
        polaroid.IsActive = false;
        polaroid.LocalScale = new Vector3(PolaroidSize);
        polaroid.LocalPosition = polaroidOrigPos;
        photo.Sprite = null;
    }

    void ShowTray()
    {
        foreach (GameObject part in (GameObject[])[koristeet, scroller])
        {
            part.IsActive = true;
            part.MoveTo(Axis.Y, 0, SlideTime, Ease.OutExpo, Space.Local);
        }
    }

    void HideTray()
    {
        foreach (GameObject part in (GameObject[])[koristeet, scroller])
            part.MoveTo(Axis.Y, TrayBelow, 1.2f, Ease.OutExpo, Space.Local);
    }
}
