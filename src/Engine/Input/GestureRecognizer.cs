namespace Pao.Engine;

/// <summary>Turns the touches of each frame into gestures and pointer events.</summary>
sealed class GestureRecognizer
{
    readonly List<Finger> fingers = [];
    readonly FingerPair pair = new();
    readonly List<(float Steps, Vector2 At)> wheel = [];

    /// <summary>All that are down, the newest press last.</summary>
    public IReadOnlyList<Finger> Fingers => fingers;

    public void Turn(float steps, Vector2 at) => wheel.Add((steps, at));

    public void Update(ReadOnlySpan<Touch> touches)
    {
        // A listener may change what is touched, so each finger is looked up anew.
        foreach (Touch touch in touches)
            if (touch.Phase == TouchPhase.Began) Begin(touch);
            else if (Find(touch.Finger) is { } finger) Continue(finger, touch);

        pair.Update(fingers);
        foreach ((float steps, Vector2 at) in wheel) pair.Turn(steps, at);
        wheel.Clear();
    }

    public Finger? Find(int number)
    {
        foreach (Finger finger in fingers)
            if (finger.Number == number)
                return finger;
        return null;
    }

    public void CancelAll()
    {
        while (fingers.Count > 0) End(fingers[^1], isCanceled: true);
    }

    void Begin(Touch touch)
    {
        var finger = new Finger(touch.Finger, touch.Position);
        fingers.Add(finger);
        finger.Press();
        finger.Hold();
    }

    void Continue(Finger finger, Touch touch)
    {
        finger.MoveTo(touch.Position);
        if (touch.IsOver) End(finger, touch.Phase == TouchPhase.Canceled);
        else finger.Hold();
    }

    void End(Finger finger, bool isCanceled)
    {
        fingers.Remove(finger);
        finger.Lift(isCanceled);
    }
}
