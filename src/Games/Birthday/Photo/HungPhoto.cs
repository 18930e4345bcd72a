namespace Pao.Games.Birthday;

/// <summary>
/// A photo on the line, or the paper for one. A new one is shown to everybody before it is hung up, an old one when it is tapped.
/// </summary>
[Requires(typeof(PictureFrame))]
public sealed class HungPhoto : Component
{
    const float Large = 4.2f, TimeToAdmire = 2.2f, Flight = 0.6f;
    const int Raised = 20;

    /// <summary>Where everybody can see it.</summary>
    public Vector3 front;

    public required Clip hang;

    Vector3 home;
    Routine? show;

    public void ComeForward()
    {
        if (show is { IsDone: false }) return;
        if (Need<PictureFrame>().HasPicture) show = StartRoutine(Show());
        else GameObject.ShakeRotation(8, 0.6f);
    }

    protected override void Awake() => home = LocalPosition;

    protected override void Start() => PhotoCapture.OnCapture += Receive;

    protected override void OnDestroy() => PhotoCapture.OnCapture -= Receive;

    protected override void OnDisable()
    {
        if (show is null) return;
        show = null;
        this.StopTweens();
        (LocalPosition, LocalScale) = (home, Vector3.One);
        GameObject.MoveInFront(-Raised);
    }

    void Receive()
    {
        if (PhotoCapture.Instance!.SaveIndex == Need<PictureFrame>().pictureIndex) ComeForward();
    }

    IEnumerator<Wait> Show()
    {
        GameObject.MoveInFront(Raised);
        GameObject.MoveTo(front, Flight, Ease.OutBack, Space.Local);
        GameObject.ScaleTo(Large, Flight, Ease.OutBack);
        yield return Wait.Seconds(Flight + TimeToAdmire);
        GameObject.MoveTo(home, Flight, Ease.InOutSine, Space.Local);
        GameObject.ScaleTo(1, Flight, Ease.InOutSine);
        yield return Wait.Seconds(Flight);
        GameObject.MoveInFront(-Raised);
        Sound.Play(hang);
        GameObject.ShakeRotation(10, 0.9f);
        show = null;
    }
}
