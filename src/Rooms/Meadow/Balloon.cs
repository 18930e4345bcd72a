namespace Pao.Rooms.Meadow;

/// <summary>
/// Lets its air out, whizzes around, lies there empty for a while, and is blown up again where it was. Until then it isn't touched.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class Balloon : Component
{
    const float SecondsOnTheGround = 5, SecondsOfBlowing = 2.5f;

    static readonly Vector3 empty = new(0.5f, 0.9f, 1), flat = new(0.2f, 0.2f, 1);

    public required PathLine balloonPath;

    /// <summary>How long it flies, in seconds.</summary>
    public int animTime = 4;

    public float rotateDegPerSec;

    public required Clip deflateSound, inflateSound;

    GameObject go = null!;
    Vector3 originalPos, originalScale;
    Quaternion originalRot;
    bool isMoving;

    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>Flying, lying around or being blown up.</summary>
    public bool IsAway => isMoving;

    public void OnBalloonTap()
    {
        if (isMoving) return;
        isMoving = true;
        Audio.PlayOneShot(deflateSound);
        go.MoveAlong(balloonPath, animTime, Ease.OutSine).Then(this, nameof(OnBalloonTweenComplete));
        go.RotateBy(rotateDegPerSec * animTime, animTime, Ease.InOutQuad);
        CallLater(nameof(ScaleBalloon), animTime * 0.5f);
    }

    protected override void Start()
    {
        go = GameObject;
        (originalPos, originalScale, originalRot) = (go.LocalPosition, go.LocalScale, go.Rotation);
    }

    void ScaleBalloon() => go.ScaleTo(empty, animTime * 0.5f);

    void OnBalloonTweenComplete() => CallLater(nameof(DelayedResetBalloon), SecondsOnTheGround);

    void DelayedResetBalloon()
    {
        (go.LocalPosition, go.Rotation, go.LocalScale) = (originalPos, originalRot, flat);
        Audio.PlayOneShot(inflateSound);
        go.ScaleTo(originalScale, SecondsOfBlowing);
        CallLater(nameof(OnInflateComplete), SecondsOfBlowing);
    }

    void OnInflateComplete() => isMoving = false;
}
