namespace Pao.Rooms.Bedroom;

/// <summary>A reader of separate pieces: dangling feet, a rocking head, and hands that go up with the book.</summary>
public sealed class ReadingBoy : BookThrower
{
    const float footWiggleTime = 0.5f, footWiggleHeight = 0.1f;
    const float headRotate = 18, headWiggleTime = 1.5f, headStretch = 0.05f;
    const float handMove = 0.4f, handRotate = 36, handRotateTime = 1;

    public required GameObject footLeft, footRight, handLeft, handRight, head;

    public required Sprite lookUp, lookDown;

    Vector3 headStartPos, handLeftStartPos, handRightStartPos;

    protected override void Awake()
    {
        base.Awake();
        (headStartPos, handLeftStartPos, handRightStartPos) = (head.LocalPosition, handLeft.LocalPosition, handRight.LocalPosition);
    }

    protected override void Start()
    {
        Swing(footLeft);
        Swing(footRight).Delay(footWiggleTime);
        RockHead();
    }

    protected override void Throw()
    {
        head.StopTweens();
        head.LocalRotation = Quaternion.Identity;
        footLeft.PauseTweens();
        footRight.PauseTweens();
        Look(lookUp, headStretch);
        MoveHands(handMove, Ease.OutQuad);
        handLeft.RotateBy(handRotate, handRotateTime);
        handRight.RotateBy(-handRotate, handRotateTime);
    }

    protected override void OnTweenBookUpEnd()
    {
        base.OnTweenBookUpEnd();
        handLeft.RotateTo(0, handRotateTime);
        handRight.RotateTo(0, handRotateTime);
        MoveHands(0, Ease.InQuad);
    }

    protected override void OnTweenBookDownEnd()
    {
        base.OnTweenBookDownEnd();
        Look(lookDown, 0);
        footLeft.ResumeTweens();
        footRight.ResumeTweens();
        RockHead();
    }

    static Tween Swing(GameObject foot) => foot.MoveBy(new Vector3(0, footWiggleHeight, 0), footWiggleTime, Ease.Linear).PingPong();

    void RockHead()
    {
        head.RotateBy(headRotate / 2, headWiggleTime);
        CallLater(nameof(RockOn), headWiggleTime / 2);
    }

    void RockOn()
    {
        if (!isThrowing) head.RotateBy(-headRotate, headWiggleTime, Ease.InOutQuad).PingPong();
    }

    void Look(Sprite face, float height)
    {
        head.Need<SpriteRenderer>().Sprite = face;
        head.MoveTo(Axis.Y, headStartPos.Y + height, headWiggleTime / 4, space: Space.Local);
    }

    void MoveHands(float up, Ease ease)
    {
        handLeft.MoveTo(Axis.Y, handLeftStartPos.Y + up, bookThrowTime, ease, Space.Local);
        handRight.MoveTo(Axis.Y, handRightStartPos.Y + up, bookThrowTime, ease, Space.Local);
    }
}
