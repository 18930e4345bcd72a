namespace Pao.Engine;

/// <summary>
/// The drag of a thing. It has only one, however many fingers are on it, and what the thing hears is as if one finger had done it all.
/// <list type="bullet">
/// <item>It begins with the first finger that drags the thing and ends when the last one on it has left, or when the thing was switched
/// off. Then the next press begins a new one.</item>
/// <item>One finger leads: the newest press as soon as it slides. A hand that rests leaves it to one that moves.</item>
/// <item>When the leader leaves, another one that drags the thing goes on, and beside the leader also one that only presses it. A hand
/// that has lain still for a while, and never went further than a tap may slide, isn't on it: it just rests there.</item>
/// <item>From whom it is carried away it is gone, until the next press.</item>
/// <item>In between nothing jumps: the drag's position glides under the other finger, and its steps are those of the leader. So what
/// follows a finger comes to it, and a view that is pushed stays where it is.</item>
/// </list>
/// <see cref="ITakesEachFinger"/>, <see cref="IStaysWithFirst"/> and <see cref="TakenAtOnce"/> are for things that differ, and
/// <see cref="Gesture.Take"/> puts something else into the hand.
/// </summary>
sealed class OneDrag
{
    /// <summary>How fast it glides under another finger.</summary>
    const float Glide = 12;

    /// <summary>Screen points between fingers of one hand, which hold a small thing together.</summary>
    const float Hand = 250;

    readonly PointerTargets<IDragHandler> targets;
    readonly Gesture first;
    readonly double since;
    readonly bool isShared, staysWithFirst;
    Finger leader;
    Vector2 place, offset;
    bool hasLeft;

    OneDrag(Finger finger, PointerTargets<IDragHandler> targets, in Gesture gesture)
    {
        (this.targets, Thing, leader, first, place) = (targets, targets.Object!, finger, gesture, gesture.Position);
        since = Time.UnscaledNow - gesture.Duration;
        isShared = !targets.Any<ITakesEachFinger>();
        staysWithFirst = targets.Any<IStaysWithFirst>();
    }

    public GameObject Thing { get; }

    public bool IsOver { get; private set; }

    static IReadOnlyList<Finger> Fingers => World.Current.Input.Gestures.Fingers;

    /// <summary>The finger begins to drag something, or joins those who do.</summary>
    public static void Begin(Finger finger, PointerTargets<IDragHandler> pressed, in Gesture gesture)
    {
        PointerTargets<IDragHandler> targets = pressed.ThatAreOn();
        if (targets.Object is null) return;
        foreach (Finger other in Fingers)
            if (other.Drag is { IsOver: false, isShared: true } drag && ReferenceEquals(drag.Thing, targets.Object))
            {
                finger.Drag = drag;
                drag.LeadIfItMay(finger);
                return;
            }
        finger.Drag = new OneDrag(finger, targets, gesture);
        targets.Send(static (handler, g) => (handler as IBeginDrag)?.OnBeginDrag(g), finger.Drag.AsOne(gesture));
    }

    /// <summary>Every frame, from each finger that takes part.</summary>
    public void Move(Finger finger, in Gesture gesture)
    {
        if (IsOver) return;
        if (finger != leader) LeadIfItMay(finger);
        if (finger != leader) return;
        offset *= MathF.Exp(-Time.UnscaledDelta * Glide);
        place = gesture.Position + offset;
        targets.Send(static (handler, g) => (handler as IDrag)?.OnDrag(g), AsOne(gesture));
        if (isShared && !IsOver) LeaveOthersBehind(isPutDown: false);
    }

    /// <summary>Another one goes on, if there is any.</summary>
    public void Leave(Finger finger, in Gesture gesture)
    {
        if (IsOver || finger != leader) return;
        if (isShared) LeaveOthersBehind(isPutDown: true);
        if (isShared && Fingers.LastOrDefault(Shares) is { } next)
        {
            next.Drag = this;
            Lead(next);
        }
        else End(gesture);
    }

    /// <summary>All that are on it drag something else from now on.</summary>
    public void TurnTo(GameObject other, in Gesture gesture)
    {
        Finger[] all = isShared ? [leader, .. Fingers.Where(finger => finger != leader && Shares(finger))] : [leader];
        End(gesture);
        foreach (Finger finger in all) finger.Press(other);
    }

    /// <summary>Says goodbye to what was switched off. With nothing left it is over for all fingers.</summary>
    public void Release(in Gesture gesture)
    {
        if (IsOver) return;
        targets.Release(EndDrag, AsOne(gesture));
        if (targets.Object is not null) return;
        IsOver = true;
        foreach (Finger finger in Fingers) finger.Lose(Thing);
    }

    void End(in Gesture gesture)
    {
        IsOver = true;
        targets.Send(EndDrag, AsOne(gesture));
        targets.Clear(); // It may have ended while they hear of its beginning.
    }

    static void EndDrag(IDragHandler handler, Gesture gesture) => (handler as IEndDrag)?.OnEndDrag(gesture);

    bool Shares(Finger finger) => finger.IsOn(Thing) && (finger.Drag == this || IsBeside(finger));

    bool IsBeside(Finger finger) => Vector2.Distance(finger.Position, place) < Hand;

    /// <summary>A hand that carries it along may lag behind or run ahead for a moment, but not a finger that never slid.</summary>
    void LeaveOthersBehind(bool isPutDown)
    {
        for (int i = 0; i < Fingers.Count; i++)
        {
            Finger other = Fingers[i];
            if (other == leader || !other.HasPressed(Thing)) continue;
            bool isAway = other.IsStill || !IsBeside(other) || isPutDown && other.Drag != this;
            if (isAway && !Pointer.Lies(Thing, other.Position)) other.LeaveBehind(Thing);
        }
    }

    void LeadIfItMay(Finger finger)
    {
        if (staysWithFirst && !leader.OnlyRests) return;
        LeadingFinger leading = World.Current.Input.Leading;
        if (leading.IsNewer(finger.Number, leader.Number) || leading.TakesOver(finger.Number, leader.Number)) Lead(finger);
    }

    void Lead(Finger finger) => (leader, offset) = (finger, place - finger.Position);

    Gesture AsOne(in Gesture gesture)
    {
        hasLeft |= gesture.HasLeft;
        return gesture with
        {
            Finger = first.Finger,
            Position = place,
            StartPosition = first.StartPosition,
            Duration = (float)(Time.UnscaledNow - since),
            HasLeft = hasLeft,
            Picked = first.Picked,
        };
    }
}
