namespace Pao.Games.TrickyCups;

/// <summary>A cup that may hide the ball. A touch lifts it for a look.</summary>
public sealed class TrickyCup : Component, IPointerDown
{
    const string Shake = "Shake", Found = "Found";

    public required GameObject cupFg, ball;

    /// <summary>Seconds.</summary>
    public float liftTime = 1, showTime = 0.5f;

    public float liftHeight = 2.5f;
    public Vector3 _liftStartPos, _liftEndPos;
    public Tween? liftTween, lowerTween, depthTween, sidewaysTween;

    /// <summary>How far a swap takes it to the front.</summary>
    public float _zDist = 1;

    public bool _success, _isClickable;

    Animator CupAnimator => field ??= cupFg.Need<Animator>();
    Animator BallAnimator => field ??= ball.Need<Animator>();

    static TrickyCupsController Game => TrickyCupsController.Instance!;

    public void OnPointerDown(Gesture gesture)
    {
        if (Game.isShuffling || !_isClickable) return;
        _isClickable = false;
        Lift();
        CheckBall();
    }

    public void StartTransition(Vector3 newPos, bool toFront) => StartRoutine(Swap(newPos, toFront ? _zDist : -_zDist));

    public void EndTurn()
    {
        LowerCup();
        CallLater(nameof(TurnComplete), liftTime);
    }

    public void TurnComplete()
    {
        if (_success && !TrickyCupsController.IsPaused) Game.BeginGame();
        _isClickable = true;
    }

    public void LowerCup()
    {
        Game.audioSource.PlayOneShot(Game.leafsAudio); // beside what tells whether the ball was there
        lowerTween = MoveCup(_liftStartPos);
    }

    internal void SneakPeek()
    {
        ball.IsActive = true;
        Game.PlayAudio(Game.leafsAudio);
        Lift();
        CallLater(nameof(LowerCup), liftTime + showTime);
    }

    /// <summary>Also ends a look that is still going on, or the next round would begin with an open cup.</summary>
    internal void Reset()
    {
        liftTween?.Stop();
        lowerTween?.Stop();
        CancelCalls();
        ball.IsActive = false;
        _isClickable = true;
        cupFg.LocalPosition = _liftStartPos;
    }

    protected override void Awake()
    {
        _liftStartPos = cupFg.LocalPosition;
        _liftEndPos = _liftStartPos + new Vector3(0, liftHeight, 0);
    }

    protected override void OnEnable() => Reset();

    protected override void OnDisable()
    {
        StopAllRoutines();
        Reset();
    }

    /// <summary>What follows a touch begins with the sound of it.</summary>
    void Lift() => liftTween = MoveCup(_liftEndPos);

    Tween MoveCup(Vector3 to)
    {
        CupAnimator.Trigger(Shake);
        return cupFg.MoveTo(to, liftTime, Ease.OutQuart, Space.Local);
    }

    void CheckBall()
    {
        _success = ball.IsActive;
        Game.PlayAudio(_success ? Game.foundAudio : Game.emptyAudio);
        CallLater(nameof(EndTurn), _success ? 2 * showTime : showTime);
        if (_success)
        {
            BallAnimator.Trigger(Found);
            Game.LevelUp();
        }
        else if (!Game.isBallAway) Game.ResetGame();
    }

    IEnumerator<Wait> Swap(Vector3 to, float depth)
    {
        Vector3 here = GameObject.LocalPosition;
        depth += here.Z;
        float seconds = Game.GetSwapTime() / 4;
        depthTween = Go(here with { Z = depth }, seconds);
        yield return Wait.Seconds(seconds);

        Game.PlayAudio(Game.shuffleAudio);
        CupAnimator.Trigger(Shake);
        seconds = Game.GetSwapTime() / 2;
        sidewaysTween = Go(to with { Z = depth }, seconds);
        yield return Wait.Seconds(seconds);

        depthTween = Go(to, Game.GetSwapTime() / 4);
    }

    Tween Go(Vector3 to, float seconds) => GameObject.MoveTo(to, seconds, Ease.InOutQuart, Space.Local);
}
