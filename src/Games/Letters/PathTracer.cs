namespace Pao.Games.Letters;

/// <summary>Pulls paint along the strokes of a letter: forgiving at the edge, strict in the order.</summary>
public sealed class PathTracer : Component, IHearsTouches
{
    /// <summary>In world units: how near the start a finger must come down, and how far from the letter's lines it may stray.</summary>
    const float StartReach = 1, Tolerance = 1.05f;

    /// <summary>A quick finger is followed in small steps, round every bend.</summary>
    const float Step = 0.25f;

    public Shape? shape;
    public bool isRunning = true;

    Path? path;
    int finger;
    Vector3 last;

    public SceneEvent OnPathStarted { get; } = new();

    public SceneEvent OnPathSuccess { get; } = new();

    /// <summary>The finger left the letter.</summary>
    public SceneEvent OnPathFail { get; } = new();

    /// <summary>A touch somewhere on the letter, where no stroke begins now.</summary>
    public SceneEvent OnPathMissed { get; } = new();

    public SceneEvent OnShapeCompleted { get; } = new();

    public bool IsTracing => path != null;

    /// <summary>The one under the finger.</summary>
    public Path? Path => path != null ? path : null;

    public void SetShape(Shape? next)
    {
        (shape, path) = (next, null);
        if (shape != null) shape!.ShowGuide();
    }

    public void ResetShape()
    {
        path = null;
        if (shape != null) shape!.Reset();
    }

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        if (!isRunning || IsTracing || shape is not { completed: false } letter || letter == null) return;
        Vector3 place = PlaceOf(gesture);
        if (Vector3.Distance(letter.CurrentPath!.Beginning, place) < StartReach) Begin(letter.CurrentPath, gesture.Finger, place);
        else if (letter.IsNear(place, Tolerance)) OnPathMissed.Invoke();
    }

    void Begin(Path next, int by, Vector3 place)
    {
        (path, finger, last) = (next, by, place);
        path.Begin();
        OnPathStarted.Invoke();
    }

    void IHearsTouches.OnTouchHeld(Gesture gesture)
    {
        if (!isRunning || path == null || gesture.Finger != finger) return;
        Vector3 place = PlaceOf(gesture);
        if (!shape!.IsNear(place, Tolerance))
        {
            ResetPath();
            OnPathFail.Invoke();
            return;
        }
        int steps = 1 + (int)(Vector3.Distance(last, place) / Step);
        for (int i = 1; i <= steps; i++) path!.Follow(Vector3.Lerp(last, place, (float)i / steps));
        last = place;
        if (path!.FillAmount >= path.completeOffset) Complete(place);
    }

    void IHearsTouches.OnTouchUp(Gesture gesture)
    {
        if (path != null && gesture.Finger == finger) ResetPath();
    }

    void ResetPath()
    {
        path!.Reset();
        path = null;
    }

    void Complete(Vector3 place)
    {
        path!.AutoFill();
        path = null;
        shape!.ShowGuide();
        if (shape.CurrentPath is not { } next)
        {
            shape.completed = true;
            OnShapeCompleted.Invoke();
        }
        // Where the next stroke begins right here, the finger runs on into it.
        else if (!next.stroke.IsDot && Vector3.Distance(next.Beginning, place) < StartReach / 2)
        {
            Begin(next, finger, place);
            return;
        }
        OnPathSuccess.Invoke();
    }

    static Vector3 PlaceOf(Gesture gesture) => gesture.WorldPoint(-Camera.Main!.Position.Z);
}
