namespace Pao.Engine;

/// <summary>Brings one finger's pointer events to the objects it touches. What began there also ends there.</summary>
sealed class Pointer(Finger finger)
{
    /// <summary>A short drag that took longer has put the thing where it should be.</summary>
    const float LongestTap = 0.6f;

    /// <summary>How much further up or down than to the side a pull goes where the side is the view's.</summary>
    const float Steep = 2.5f;

    readonly PointerTargets<IPointerDown> downs = new();
    readonly PointerTargets<IPointerUp> ups = new();
    readonly PointerTargets<IPointerClick> clicks = new();
    readonly PointerTargets<IDragHandler> drags = new();
    GameObject? pulled, hovered;
    Vector3 hoveredAt, viewAt;
    Vector2 reach;
    bool isOn, isBusy;

    /// <summary>The last one in which it took part.</summary>
    public OneDrag? Drag { get; set; }

    /// <summary>What lies under it isn't just tapped: it waits for what the finger does next, like a pedal or a thing to carry.</summary>
    public bool IsAwaited => hovered?.GetInParents<IPointerDown>() is (IPointerUp or IDragHandler) and not IPointerClick;

    /// <summary>What lies under it has moved since it came there.</summary>
    public bool IsCarrying => hovered != null && hovered.Position != hoveredAt;

    /// <summary>What takes drags under it.</summary>
    public GameObject? Thing => (hovered?.GetInParents<IDragHandler>() as Component)?.GameObject;

    bool IsDragging => Drag is { IsOver: false };

    /// <summary>It may still tap something that lies on what it would drag, like a button on a strip.</summary>
    bool MayTapPart => clicks.Object is { } pressed && pressed != drags.Object && pressed.IsWithin(drags.Object!);

    /// <summary>Has pressed what takes drags there, and means it.</summary>
    public bool IsOn(GameObject thing) => isOn && HasPressed(thing) && !MayTapPart;

    public bool HasPressed(GameObject thing) => ReferenceEquals(drags.Object, thing);

    /// <summary>A finger that goes to the side pushes the view, if it began on one.</summary>
    bool HasPulled => pulled is not null && (drags.Object is null || reach.Y > Steep * reach.X) && !finger.OnlyRests;

    static Vector3 ViewNow => Camera.Main?.Position ?? Vector3.Zero;

    public void Press(in Gesture gesture)
    {
        isOn = World.Current.Input.HasPointerEvents;
        if (!isOn) return;
        viewAt = ViewNow;
        downs.Find(gesture.Picked);
        ups.Find(gesture.Picked);
        clicks.Find(gesture.Picked);
        drags.Find(gesture.Picked);
        if ((drags.Object is null || drags.Any<IGoesSideways>()) && clicks.Any<TouchEvents>() && !OnlyTapped.Holds(clicks.Object!))
            pulled = clicks.Object;
        Hover(gesture.Picked, gesture);
        downs.Send(static (handler, g) => handler.OnPointerDown(g), gesture);
        if (!IsDragging && drags.Object?.Get<TakenAtOnce>() is not null) OneDrag.Begin(finger, drags, gesture);
    }

    /// <summary>Every frame: follows the finger, and lets go of what was switched off under it.</summary>
    public void Hold(in Gesture gesture)
    {
        if (!isOn) return;
        if (!World.Current.Input.HasPointerEvents)
        {
            Lift(gesture, isClick: false);
            return;
        }
        ups.Release(Up, gesture);
        Hover(gesture.UnderFinger, gesture);
    }

    /// <summary>
    /// Begins to drag what was pressed, but something behind it, like a strip of buttons, only when this can't be a tap any more.
    /// </summary>
    public void Slide(in Gesture gesture)
    {
        reach = Vector2.Max(reach, new Vector2(MathF.Abs(gesture.Swipe.X), MathF.Abs(gesture.Swipe.Y)));
        if (!isOn || drags.Object is not { } dragged) return;
        if (gesture.HasLeft)
        {
            // Until now it hasn't pushed the view itself. If another one has, what it lay on is elsewhere.
            // A quick one may pull while the view still glides.
            if (clicks.Object is { } pressed && gesture.Duration > LongestTap && ViewNow != viewAt && !Lies(pressed, gesture.StartPosition))
                pulled = null;
            clicks.Clear();
        }
        bool hasEnded = Drag is not null && finger.OnlyRests; // Others have let go of what this one never carried.
        if (MayTapPart || IsDragging || hasEnded) return;
        if (finger.HasRested && !Lies(dragged, gesture.StartPosition))
        {
            finger.LeaveBehind(dragged); // It has gone away by itself.
            return;
        }
        if (dragged.Get<LetsSwipesPass>() is not null)
        {
            if (LetsSwipesPass.IsUndecided(gesture)) return;
            if (LetsSwipesPass.IsSwipe(gesture)) drags.Find(dragged.Parent);
        }
        OneDrag.Begin(finger, drags, gesture);
    }

    /// <summary>Every frame.</summary>
    public void Move(in Gesture gesture)
    {
        if (!isOn || Drag is null) return;
        Drag.Release(gesture);
        Drag.Move(finger, gesture);
    }

    /// <summary>Drags something else from now on.</summary>
    public void Take(GameObject thing, in Gesture gesture)
    {
        if (IsDragging) Drag!.TurnTo(thing, gesture);
        else Press(thing, gesture);
    }

    /// <summary>Drags that at once, though it came down elsewhere.</summary>
    public void Press(GameObject thing, in Gesture gesture)
    {
        pulled = null;
        drags.Find(thing);
        if (isOn) OneDrag.Begin(finger, drags, gesture with { Picked = thing });
    }

    /// <summary>That was switched off under it, or carried away.</summary>
    public void Lose(GameObject thing)
    {
        if (!HasPressed(thing)) return;
        drags.Clear();
        pulled = null;
    }

    /// <summary>What comes back under it isn't tapped by it.</summary>
    public void TapNothing() => clicks.Clear();

    /// <summary>It carries something that hears nothing of these events. Only if it stays where it is, it still taps.</summary>
    public void Catch() => isBusy = true;

    public void Lift(in Gesture gesture, bool isClick)
    {
        if (!isOn) return;
        isOn = false;
        Drag?.Leave(finger, gesture);
        ups.Send(Up, gesture);
        if (isClick && IsTap(gesture)) Click(gesture);
        Hover(null, gesture);
    }

    bool IsTap(in Gesture gesture)
    {
        if (!gesture.HasLeft) return gesture.Duration <= LongestTap || Drag is null && !HasLostView(gesture);
        if (isBusy) return false;
        if (!HasPulled) return IsStillOnIt(gesture);
        clicks.Find(pulled);
        return ReferenceEquals(clicks.Object, pulled); // Else it was switched off meanwhile.
    }

    /// <summary>Another one has pushed the view on, while this one lay on something in it that is elsewhere now.</summary>
    bool HasLostView(in Gesture gesture) => drags.Any<IGoesSideways>() && ViewNow != viewAt && !IsStillOnIt(gesture);

    static void Up(IPointerUp handler, Gesture gesture) => handler.OnPointerUp(gesture);

    void Click(in Gesture gesture)
    {
        clicks.Release(static (_, _) => { }, gesture);
        if (clicks.Object is not { } tapped || !Picking.CanTouch(gesture.Picked)) return;
        bool repeats = World.Current.Input.Taps.Repeats(tapped, gesture);
        clicks.Send(static (handler, g) => handler.OnPointerClick(g), gesture with { Repeats = repeats });
    }

    /// <summary>Only asked of a finger that went away: one that wobbled is, even when the object shrank away under it.</summary>
    bool IsStillOnIt(in Gesture gesture)
    {
        if (clicks.Object is not { } pressed) return true;
        clicks.Find(gesture.UnderFinger);
        return ReferenceEquals(clicks.Object, pressed);
    }

    /// <summary>It is what one touches there, or lies behind that.</summary>
    public static bool Lies(GameObject thing, Vector2 place) =>
        Picking.At(place)?.IsWithin(thing) == true || Picking.Hits(thing, place);

    void Hover(GameObject? now, in Gesture gesture)
    {
        GameObject? before = hovered;
        if (ReferenceEquals(now, before)) return;
        hovered = now;
        if (now is not null) hoveredAt = now.Position;
        for (GameObject? o = before; o is not null && now?.IsWithin(o) != true; o = o.Parent)
            PointerTargets<IPointerExit>.SendTo(o, alsoIfOff: true, static (handler, g) => handler.OnPointerExit(g), gesture);
        for (GameObject? o = now; o is not null && before?.IsWithin(o) != true; o = o.Parent)
            PointerTargets<IPointerEnter>.SendTo(o, alsoIfOff: false, static (handler, g) => handler.OnPointerEnter(g), gesture);
    }
}
