namespace Pao.Rooms.Garden;

/// <summary>Flies home by itself when it has been left alone for a while.</summary>
public sealed class ButterflyController : Butterfly
{
    /// <summary>How far from the camera the finger's point is looked up.</summary>
    const float Distance = 11;

    const float Patience = 3, WayHome = 2;

    Vector3 touchPoint, offset, newPos;
    Routine? goingHome;

    protected override string Flying => "IsFlying";

    bool resetCoroutineActive => goingHome is { IsDone: false };

    public void OnDragStart(Gesture gesture)
    {
        TakeOff();
        if (resetCoroutineActive) goingHome!.Stop();
        touchPoint = gesture.WorldPoint(Distance);
        offset = (touchPoint - Position) with { Z = 0 };
    }

    public void OnDrag(Gesture gesture)
    {
        touchPoint = gesture.WorldPoint(Distance);
        newPos = touchPoint - offset;
        prevPos = Position;
        posDiff = newPos - prevPos;
        SetRotTarget();
        Position = newPos with { Z = prevPos.Z };
        ColorSparkles(Camera.Main!.WorldToScreen(Position).Y / Screen.Height);
    }

    public void OnDragEnd(Gesture gesture)
    {
        if (!isDragged) return;
        Land();
        audioMixer[ButterflyHum.PitchShift] = 1;
        GameObject.RotateTo(0, 2);
        goingHome = StartRoutine(GoHome());
    }

    public void Arrive() => Animator.Set(Flying, false);

    IEnumerator<Wait> GoHome()
    {
        yield return Wait.Seconds(Patience);
        Vector3 way = LocalPosition - origPos;
        Log.Info($"diff to home {way}");
        if (way.X != 0) sprites.LocalScale = way.X > 0 ? resetX : flipX;
        Animator.Set(Flying, true);
        GameObject.MoveTo(origPos, WayHome, Ease.InOutBack, Space.Local).Then(this, nameof(Arrive));
    }
}
