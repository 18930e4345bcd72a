namespace Pao.Rooms.Jetty;

/// <summary>A cloud that blows towards the boat wherever a finger puts it. Left alone, it flies home.</summary>
[Requires(typeof(Animator))]
public sealed class WindBlowingCloudController : Component
{
    /// <summary>What its animator knows.</summary>
    public const string AlertTrigger = "Alert", Blowing = "Blowing";

    const float TimeAway = 3, FlightHome = 2, FromCamera = 13;

    public float windStrength = 2;
    public required WindBlowingBoat boat;
    public required AudioSource audio;

    Vector3 origPos;
    Routine? wayHome;
    bool isAnimating, isHeld;

    Animator Animator => field ??= Need<Animator>();

    /// <summary>To the right or to the left.</summary>
    public Vector2 windDirection { get; private set; } = Vector2.UnitX;

    /// <summary>Puffs to be noticed.</summary>
    public void Alert()
    {
        if (isAnimating) return;
        isAnimating = true;
        Animator.Trigger(AlertTrigger);
    }

    public void OnDragStart()
    {
        isHeld = true;
        wayHome?.Stop();
        GameObject.StopTweens();
        Animator.Set(Blowing, true);
        if (!audio.IsPlaying) audio.Play();
    }

    public void OnDrag(Gesture gesture) => Position = gesture.WorldPoint(FromCamera) with { Z = Position.Z };

    public void OnDragEnd()
    {
        if (!isHeld) return;
        LetGo();
        wayHome = StartRoutine(FlyHome());
    }

    protected override void Awake() => origPos = LocalPosition;

    /// <summary>Whoever left in the middle of a puff finds it rested.</summary>
    protected override void OnEnable() => isAnimating = false;

    protected override void OnDisable()
    {
        GameObject.StopTweens();
        LocalPosition = origPos;
        LetGo();
    }

    protected override void Update()
    {
        int direction = Position.X > boat.Position.X ? -1 : 1;
        windDirection = new Vector2(direction, 0);
        LocalScale = new Vector3(direction, 1, 1);
    }

    void LetGo()
    {
        // A drag breaks a puff off before its end.
        isHeld = isAnimating = false;
        Animator.Set(Blowing, false);
        audio.Stop();
    }

    IEnumerator<Wait> FlyHome()
    {
        yield return Wait.Seconds(TimeAway);
        Log.Info($"diff to home {LocalPosition - origPos}");
        GameObject.MoveTo(origPos, FlightHome, Ease.InOutBack, Space.Local);
    }

    // The animations call these.
    internal void ResetAnimation() => isAnimating = false;

    internal void PlayWindSound() => audio.Play();

    internal void PauseWindSound() => audio.Pause();
}
