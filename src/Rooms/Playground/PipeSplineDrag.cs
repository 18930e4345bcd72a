namespace Pao.Rooms.Playground;

/// <summary>A parcel in a glass pipe. Two buttons push it on and back, and so does a finger on the parcel itself.</summary>
[Requires(typeof(PathFollower)), Requires(typeof(AudioSource)), Requires(typeof(LetsSwipesPass))]
public sealed class PipeSplineDrag : Component, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>The whole way takes two seconds.</summary>
    const float Speed = 0.5f;

    /// <summary>How far along the pipe a finger may be ahead of it: the pipe crosses itself.</summary>
    const float Reach = 0.12f;

    /// <summary>In world units. From there on the finger has left the pipe for a shorter way, and the parcel comes after it.</summary>
    const float Shortcut = 1.2f;

    public required TouchButton buttonForward, buttonBack;
    public required Clip spawnSound, draggingSound;

    bool buttonDown;
    int direction = 1;
    Vector3? finger;

    PathFollower Spline => field ??= Need<PathFollower>();
    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>How far it has come, from 0 to 1.</summary>
    public float percentage { get; private set; }

    public bool fading { get; set; }

    /// <summary>Which way the buttons push that are held now: on, back, or 0.</summary>
    int HeldWay => buttonForward.IsPressed ? 1 : buttonBack.IsPressed ? -1 : 0;

    public void MovePipeItem(int move_direction) => (direction, buttonDown) = (move_direction, true);

    public void PlayDraggingSound()
    {
        (Audio.Clip, Audio.Loop) = (draggingSound, true);
        Audio.Play();
    }

    public void StopPipeItem()
    {
        (buttonDown, Audio.Loop) = (false, false);
        Audio.Stop();
    }

    /// <summary>A finger left a button. Another one may still push.</summary>
    public void LetGo()
    {
        if (HeldWay == 0) StopPipeItem();
        else MovePipeItem(HeldWay);
    }

    public void ResetPipeItem() => LocalScale = Vector3.Zero;

    public void StartPipeSpawn() => StartRoutine(Spawn());

    public void LockButtons(bool locked) => buttonForward.Interactable = buttonBack.Interactable = !locked;

    /// <summary>Whoever left in the middle finds a new parcel.</summary>
    protected override void OnEnable()
    {
        fading = false;
        LockButtons(true);
        ResetPipeItem();
        StartPipeSpawn();
    }

    protected override void Update()
    {
        if (finger is { } place && buttonForward.Interactable) Follow(place);
        else if (buttonDown) Spline.Fraction = Math.Clamp(Spline.Fraction + Time.Delta * direction * Speed, 0, 1);
        percentage = Spline.Fraction;
        if (fading) this.ScaleTo(0, 0.3f);
    }

    protected override void OnDisable()
    {
        finger = null;
        StopPipeItem();
    }

    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        finger = gesture.WorldPoint(1);
        if (buttonForward.Interactable) PlayDraggingSound();
    }

    void IDrag.OnDrag(Gesture gesture)
    {
        if (finger is not null) finger = gesture.WorldPoint(1);
    }

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        finger = null;
        LetGo();
    }

    void Follow(Vector3 place)
    {
        PathLine pipe = Spline.Line!;
        float goal = pipe.Nearest(place, Spline.Fraction, Reach), step = Time.Delta * Speed * 2;
        if (Vector2.Distance(pipe.PositionAt(goal).ToVector2(), place.ToVector2()) > Shortcut) goal = pipe.Nearest(place);
        Spline.Fraction += Math.Clamp(goal - Spline.Fraction, -step, step);
    }

    IEnumerator<Wait> Spawn()
    {
        finger = null; // It still points to where it has brought the last one.
        Spline.Fraction = 0;
        this.ScaleTo(0.6f, 0.8f).Delay(1);
        yield return Wait.Seconds(1);
        (Audio.Clip, Audio.Loop) = (spawnSound, false);
        Audio.Play();
        yield return Wait.Seconds(0.7f);
        LockButtons(false);
        // A finger may have waited for it.
        if (HeldWay == 0) yield break;
        MovePipeItem(HeldWay);
        PlayDraggingSound();
    }
}
