namespace Pao.Games.Birthday;

/// <summary>The camera's screen: what it sees, and for a moment the photo that was taken.</summary>
public sealed class PhotoshootCameraDisplay : Component
{
    const float TimeOfPhoto = 2.5f;

    public required PhotoCapture capture;
    public List<PictureFrame> frames = [];

    SpriteRenderer _rawImage = null!;
    Sprite livePreview = null!;

    protected override void Awake()
    {
        _rawImage = Need<SpriteRenderer>();
        livePreview = new Sprite { Texture = capture.ret, Size = _rawImage.Sprite!.Size };
    }

    protected override void Start() => PhotoCapture.OnCapture += PreviewTakenPhoto;

    protected override void OnEnable() => _rawImage.Sprite = livePreview;

    protected override void OnDestroy() => PhotoCapture.OnCapture -= PreviewTakenPhoto;

    void PreviewTakenPhoto()
    {
        StopAllRoutines();
        StartRoutine(Preview(frames[capture.SaveIndex]));
    }

    IEnumerator<Wait> Preview(PictureFrame frame)
    {
        yield return Wait.Frame; // by then the frame has it
        if (frame.photo!.Sprite is { } photo) _rawImage.Sprite = new Sprite { Texture = photo.Texture, Size = livePreview.Size };
        yield return Wait.Seconds(TimeOfPhoto);
        _rawImage.Sprite = livePreview;
    }
}
