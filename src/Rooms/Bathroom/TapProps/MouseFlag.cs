namespace Pao.Rooms.Bathroom;

/// <summary>A flag that flies up, and sometimes there is a mouse behind it. Only one in the whole app is up at a time.</summary>
public sealed class MouseFlag : Component
{
    const float Degrees = 130, TurnSeconds = 1, LoweringSeconds = 1.5f;

    /// <summary>The first flag ever touched must not disappoint.</summary>
    static bool animating, firstTime = true;

    public required GameObject flag;
    public required GameObject[] mouses;
    public float animationTime = 3;
    public required AudioSource _audioSource;
    public required Clip _emptyAudio, _mouseAudio;

    Quaternion lowered;
    GameObject? shown;
    bool isRaised;

    public void OnTap()
    {
        if (!animating) StartRoutine(Raise());
    }

    protected override void Awake() => lowered = flag.LocalRotation;

    /// <summary>Leaving with the flag up must not keep all others down.</summary>
    protected override void OnDisable()
    {
        if (!isRaised) return;
        flag.StopTweens();
        Finish();
    }

    IEnumerator<Wait> Raise()
    {
        animating = isRaised = true;
        int drawn = Chance.Next(firstTime ? mouses.Length : mouses.Length * 2);
        firstTime = false;
        shown = drawn < mouses.Length ? mouses[drawn] : null;
        if (shown is not null) shown.IsActive = true;
        _audioSource.PlayOneShot(shown is null ? _emptyAudio : _mouseAudio);

        flag.TweenValue(0, Degrees, TurnSeconds, Turn);
        yield return Wait.Seconds(shown is null ? animationTime / 2 : animationTime);
        flag.TweenValue(Degrees, 0, TurnSeconds, Turn);
        yield return Wait.Seconds(LoweringSeconds);
        Finish();
    }

    /// <summary>Beyond a right angle a rotation can't be read again as one around x, so no tween of it gets there.</summary>
    void Turn(float degrees) => flag.LocalRotation = Quaternion.Concatenate(Angles.Euler(degrees, 0, 0), lowered);

    void Finish()
    {
        flag.LocalRotation = lowered;
        if (shown is not null) shown.IsActive = false;
        shown = null;
        animating = isRaised = false;
    }
}
