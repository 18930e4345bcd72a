namespace Pao.Games.Birthday;

/// <summary>The camera's screen: what it sees, and for a moment the photo that was taken.</summary>
public sealed class PhotoshootCameraDisplay : Component
{
    const float TimeOfPhoto = 2.5f;

    public required PhotoCapture capture;
    public required List<PictureFrame> frames;

    Sprite livePreview = null!;

    SpriteRenderer Renderer => field ??= Need<SpriteRenderer>();

    protected override void Awake() => livePreview = new Sprite { Texture = capture.ret, Size = Renderer.Sprite!.Size };

    protected override void Start() => PhotoCapture.OnCapture += PreviewTakenPhoto;

    protected override void OnEnable() => Renderer.Sprite = livePreview;

    protected override void OnDestroy() => PhotoCapture.OnCapture -= PreviewTakenPhoto;

    void PreviewTakenPhoto()
    {
        StopAllRoutines();
        StartRoutine(Preview(frames[capture.SaveIndex]));
    }

    IEnumerator<Wait> Preview(PictureFrame frame)
    {
        yield return Wait.Frame; // by then the frame has it
        if (frame.photo!.Sprite is { } photo) Renderer.Sprite = new Sprite { Texture = photo.Texture, Size = livePreview.Size };
        yield return Wait.Seconds(TimeOfPhoto);
        Renderer.Sprite = livePreview;
    }
}
