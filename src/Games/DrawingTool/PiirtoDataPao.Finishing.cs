using Mox.Kaprio.Piirto;

namespace Pao.Games.DrawingTool;

/// <summary>A finished drawing is kept at once, and hangs in a frame for all to see.</summary>
public partial class PiirtoDataPao
{
    /// <summary>Of the view's height.</summary>
    const float PictureHeight = 0.8f;

    const float SaveButtonSize = 0.53f, EndSoundDelay = 1.8f;

    /// <summary>In seconds: no more than that is lost when the computer goes off.</summary>
    const float BetweenCopies = 60;

    /// <summary>Long enough to see where the picture goes.</summary>
    const float TimeToBeSeen = 1.2f;

    /// <summary>The wall, the picture on it and its frame.</summary>
    public GameObject drawingReadyBg = null!, drawingReadyHolder = null!, drawingReadyFrame = null!;

    /// <summary>Those who come to look: something below it has an animator with a trigger "Animate".</summary>
    public GameObject endAnimation = null!;

    public required GameKit kit;

    public Clip? buttonClickSound, endSound, failedSound;

    public GameObject againButton = null!, buttonSaveAndDownload = null!;

    /// <summary>Hangs the drawing up and keeps it, also a page that is liked as it is.</summary>
    public override void OnReadyButton()
    {
        if (drawingReadyBg.IsActive) return;
        Tool.FinishDrawing();
        Tool.hasSomethingNew = true;
        OnImageReadyButton();
        OnSaveAndDownloadButton();
    }

    public override void OnSaveAndDownloadButton() => Keep();

    /// <summary>Also on the way: whoever goes home in the middle, or whose computer goes off, finds the drawing again.</summary>
    public void Keep()
    {
        if (!Tool.hasSomethingNew) return;
        Tool.hasSomethingNew = false;
        ImageDataHandler.Instance!.SaveImageToAppDirEx(GameObject, Tool.DrawingName, ImageDataHandler.ImageFormat.Jpg, 75,
            ImageDataHandler.GOsDataSourceType.IsRenderTexture, Tool.getTheProperRenderBufferTexture(), null);
    }

    public override void OnAgainButton()
    {
        disableTappingTwiceOnAgainButton = true;
        ShowDrawingSurface(true);
        Slide(againButton, isIn: false);
        Slide(buttonSaveAndDownload, isIn: false);
        drawingReadyBg.IsActive = drawingReadyHolder.IsActive = drawingReadyFrame.IsActive = endAnimation.IsActive = false;
        CancelCalls(nameof(PlayEndSound));
        kit.Choose();
        Tool.OnSetNewBackground();
    }

    public override bool HandleSaveAndDownloadButtonInitializer(GameObject gosTouched) =>
        buttonSaveAndDownloadTouched = gosTouched.IsWithin(buttonSaveAndDownload);

    public override bool HandleSaveAndDownloadButtonFinalizer(GameObject gosTouched)
    {
        if (!gosTouched.IsWithin(buttonSaveAndDownload)) return false;
        if (!disableTappingTwiceOnSaveAndDownloadButton) OnSaveAndDownloadButton();
        return true;
    }

    public override bool HandleAgainButtonInitializer(GameObject gosTouched) => againButtonTouched = gosTouched.IsWithin(againButton);

    public override bool HandleAgainButtonFinalizer(GameObject gosTouched)
    {
        if (!gosTouched.IsWithin(againButton)) return false;
        if (!disableTappingTwiceOnAgainButton) OnAgainButton();
        return true;
    }

    protected override void OnEnable()
    {
        ImageDataHandler.OnImageSaved += OnImageSaved;
        CallRepeatedly(nameof(Keep), BetweenCopies, BetweenCopies);
    }

    protected override void OnDisable()
    {
        ImageDataHandler.OnImageSaved -= OnImageSaved;
        CancelCalls(nameof(Keep));
        Keep();
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (paused) Keep();
    }

    void OnImageReadyButton()
    {
        Sound.Play(buttonClickSound);
        Tool.closeOtherMenus(null);
        Tool.hideNavigationMenuAndButtonReady(imgSaved: true);

        drawingReadyBg.IsActive = drawingReadyHolder.IsActive = drawingReadyFrame.IsActive = endAnimation.IsActive = true;
        Sprite picture = drawingReadyHolder.Need<SpriteRenderer>().Sprite = TakePicture();
        drawingReadyFrame.LocalScale = new Vector3(picture.Size.X / picture.Size.Y * Screen.Height / Screen.Width, 1, 1);
        ShowDrawingSurface(false);

        buttonSaveAndDownload.StopTweens();
        buttonSaveAndDownload.LocalScale = new Vector3(SaveButtonSize);
        Slide(buttonSaveAndDownload, isIn: true);
        Slide(againButton, isIn: true);
        endAnimation.GetInChildren<Animator>()!.Trigger("Animate");
        CallLater(nameof(PlayEndSound), EndSoundDelay);
    }

    /// <summary>What can be drawn on, as large as it hangs on the wall.</summary>
    static Sprite TakePicture()
    {
        RenderTexture paper = Tool.getTheProperRenderBufferTexture();
        Tool.computeClippingValues(out float xMin, out float yMin, out float xMax, out float yMax);
        float height = PictureHeight * 2 * Camera.Main!.OrthographicSize;
        float shape = paper.Width * (xMax - xMin) / (paper.Height * (yMax - yMin));
        return new Sprite
        {
            Texture = paper,
            Source = new(xMin, 1 - yMax, xMax - xMin, yMax - yMin),
            Size = new Vector2(height * shape, height),
        };
    }

    /// <summary>The button goes once there is nothing left to do for it. If the disk is full it stays, and shakes its head.</summary>
    void OnImageSaved(string? path, ImageDataHandler.SavingResult result)
    {
        if (!drawingReadyBg.IsActive) return;
        if (result == ImageDataHandler.SavingResult.SUCCESS)
        {
            if (Path.GetFileNameWithoutExtension(path) != Tool.DrawingName) return;
            disableTappingTwiceOnSaveAndDownloadButton = true;
            buttonSaveAndDownload.ScaleTo(0, 0.8f).Delay(TimeToBeSeen);
            buttonSaveAndDownload.Need<AudioSource>().Play();
            return;
        }
        Tool.hasSomethingNew = true;
        buttonSaveAndDownload.ShakeRotation(14, 0.8f);
        Sound.Play(failedSound);
    }

    public void PlayEndSound() => Sound.Play(endSound);

    void ShowDrawingSurface(bool isOn) => Tool.drawingCanvas.Need<Canvas>().Enabled = isOn;

    void Slide(GameObject button, bool isIn) =>
        button.MoveTo(isIn ? menuPositions[button].visiblePosition : menuPositions[button].hiddenPosition, 1, space: Space.Local);
}
