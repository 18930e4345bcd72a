namespace Pao.Engine;

/// <summary>One finger from its touch start to its up. It tells the gesture listeners first, then the objects it touches.</summary>
sealed class Finger
{
    /// <summary>A swipe goes at least this far, and takes no longer than this.</summary>
    const float SwipeLength = 100, SwipeSeconds = 0.6f;

    readonly double since = Time.UnscaledNow;
    readonly Vector2 start;
    readonly GameObject? picked;
    readonly Pointer pointer;
    readonly bool repeats;
    Vector2 delta;
    bool isDragging;

    public Finger(int number, Vector2 start)
    {
        Number = number;
        Position = this.start = start;
        picked = Picking.At(start);
        pointer = new Pointer(this);
        GameObject? pressed = (picked?.GetInParents<IPointerDown>() as Component)?.GameObject ?? picked;
        repeats = pressed is not null && World.Current.Input.Presses.Repeats(pressed, Gesture);
    }

    public int Number { get; }

    public Vector2 Position { get; private set; }

    /// <summary>With another one that pinches and twists.</summary>
    public bool IsPaired { get; set; }

    /// <summary>
    /// Whether it is a hand that only lies on the screen: it hasn't moved for a while and holds nothing. A finger that holds something may
    /// lie as still as it likes.
    /// </summary>
    public bool Rests => IsStill && !Holds;

    public bool IsStill => World.Current.Input.Leading.IsStill(Number);

    /// <summary>It has lain still since it came.</summary>
    public bool HasRested => World.Current.Input.Leading.HasRested(Number);

    /// <summary>It is on something that waits for it, such as a pedal, or carries something along.</summary>
    public bool Holds => pointer.IsAwaited || HasLeft && pointer.IsCarrying;

    /// <summary>It has been further away from its start than a tap may slide, or what it touched was carried away from it.</summary>
    public bool HasLeft { get; private set; }

    /// <summary>What is under it now and can be dragged, or else what that lies on.</summary>
    public GameObject? Thing => pointer.Thing;

    public OneDrag? Drag { get => pointer.Drag; set => pointer.Drag = value; }

    Gesture Gesture => new()
    {
        Finger = Number,
        Position = Position,
        StartPosition = start,
        Delta = delta,
        Duration = (float)(Time.UnscaledNow - since),
        HasLeft = HasLeft,
        Leads = World.Current.Input.Leading.Number == Number,
        Rests = Rests,
        IsPaired = IsPaired,
        Repeats = repeats,
        Picked = picked,
        Source = this,
    };

    public void Press()
    {
        Raise(GestureKind.TouchStart);
        pointer.Press(Gesture);
    }

    /// <summary>Every frame while it is down.</summary>
    public void Hold()
    {
        Raise(GestureKind.TouchHeld);
        if (isDragging) Raise(GestureKind.Drag);
        pointer.Move(Gesture);
        pointer.Hold(Gesture);
    }

    /// <summary>A hand that lies on the screen, whatever is under it.</summary>
    public bool OnlyRests => World.Current.Input.Leading.OnlyRests(Number);

    /// <summary>Holds that thing, or presses it, and isn't a hand that just rests there.</summary>
    public bool IsOn(GameObject thing) => pointer.IsOn(thing) && (!OnlyRests || thing.Get<TakenAtOnce>() is not null);

    public void Take(GameObject thing) => pointer.Take(thing, Gesture);

    public void Press(GameObject thing) => pointer.Press(thing, Gesture);

    public void Lose(GameObject thing) => pointer.Lose(thing);

    public bool HasPressed(GameObject thing) => pointer.HasPressed(thing);

    public void Catch() => pointer.Catch();

    /// <summary>What it had pressed was carried away from it, and it has nothing more to do with that.</summary>
    public void LeaveBehind(GameObject thing)
    {
        pointer.Lose(thing);
        pointer.Drag = null;
        pointer.TapNothing();
        HasLeft = true;
    }

    public void MoveTo(Vector2 position)
    {
        delta = position - Position;
        Position = position;
        float way = Vector2.Distance(position, start);
        HasLeft |= way > Gestures.Wobble;
        if (!isDragging && way <= Gestures.Slack) return;
        if (!isDragging) Raise(GestureKind.DragStart);
        isDragging = true;
        pointer.Slide(Gesture);
    }

    public void Lift(bool isCanceled)
    {
        if (isDragging)
        {
            // A finger that had stopped before it left adds no step: what it threw keeps the speed of the last one.
            if (delta != Vector2.Zero)
            {
                Raise(GestureKind.Drag);
                pointer.Move(Gesture);
            }
            Raise(GestureKind.DragEnd);
        }
        Raise(GestureKind.TouchUp);
        pointer.Lift(Gesture, isClick: !isCanceled);

        if (isCanceled) return;
        if (!HasLeft) Raise(GestureKind.Tap);
        else if (Gesture.Swipe.Length() >= SwipeLength && Gesture.Duration <= SwipeSeconds) Raise(GestureKind.Swipe);
    }

    void Raise(GestureKind kind) => World.Current.Input.Listeners.Raise(kind, Gesture);
}
