namespace Pao.Games.Letters;

/// <summary>Pulls paint along the strokes of a letter: forgiving at the edge, strict in the order.</summary>
public sealed class PathTracer : Component, IHearsTouches
{
    /// <summary>In world units: how near the start a finger must come down, and how far from the letter's lines it may stray.</summary>
    const float StartReach = 1, Tolerance = 1.05f;

    /// <summary>A quick finger is followed in small steps, round every bend.</summary>
    const float Step = 0.25f;

    /// <summary>The finger may stray anywhere: the paint goes on when it comes back.</summary>
    public bool AllowTraceOutsideShape;

    /// <summary>The one whose turn it is. Of a letter in parts it is one of them.</summary>
    public Shape? shape;

    CompoundShape? compoundShape;
    Path? path;
    Gesture tracing;

    /// <summary>A finger has just left this one. If it only slipped, it may go on where it was until the paint has run dry.</summary>
    Path? lost;

    Vector3 last;
    bool isShapeStarted, isRunning = true;

    public SceneEvent OnPathStarted { get; } = new();

    public SceneEvent OnPathSuccess { get; } = new();

    /// <summary>The finger left the letter.</summary>
    public SceneEvent OnPathFail { get; } = new();

    /// <summary>A touch somewhere on the letter, where no stroke begins now.</summary>
    public SceneEvent OnPathMissed { get; } = new();

    /// <summary>Nobody paints a letter that was begun and isn't done.</summary>
    public SceneEvent OnReleased { get; } = new();

    public SceneEvent OnShapeCompleted { get; } = new();

    public bool IsTracing => path != null;

    /// <summary>The one under the finger.</summary>
    public Path? Path => path != null ? path : null;

    /// <summary>All strokes of the letter.</summary>
    public IEnumerable<Path> Paths => Parts.SelectMany(part => part.paths);

    IReadOnlyList<Shape> Parts => compoundShape != null ? compoundShape!.shapes : shape != null ? [shape!] : [];

    public void EnableTracing() => isRunning = true;

    public void DisableTracing() => isRunning = false;

    public void SetShape(Shape? next)
    {
        (shape, path, lost, isShapeStarted) = (next, null, null, false);
        compoundShape = next != null ? next!.GameObject.GetInParents<CompoundShape>() : null;
        StartAutoTracing();
    }

    public void ResetShape()
    {
        (path, lost, isShapeStarted) = (null, null, false);
        foreach (Shape part in Parts) part.Reset();
        StartAutoTracing();
    }

    /// <summary>The first part that isn't done waits for a finger.</summary>
    void StartAutoTracing()
    {
        shape = Parts.FirstOrDefault(part => !part.completed, shape!);
        foreach (Shape part in Parts) part.ActivatePath(part == shape ? part.GetCurrentPathIndex() : -1);
    }

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        // A hand that only lies where a stroke begins leaves it to whoever wants to paint.
        if (!isRunning || IsTracing && !tracing.OnlyRests || shape == null || shape!.completed) return;
        Vector3 place = PlaceOf(gesture);
        if (!IsTracing && lost?.LostHead is { } head && Vector3.Distance(head, place) < StartReach)
        {
            Begin(lost, gesture, place, goesOn: true);
            return;
        }
        Path? nearest = Paths.Where(CanBegin).MinBy(start => Vector3.Distance(start.Beginning, place));
        if (Vector3.Distance(nearest!.Beginning, place) < StartReach)
        {
            if (IsTracing) ResetPath();
            Begin(nearest, gesture, place);
        }
        else if (IsNear(place)) OnPathMissed.Invoke();
    }

    bool CanBegin(Path start) => !start.completed && (!start.shape.enablePriorityOrder || start == shape!.CurrentPath);

    bool IsNear(Vector3 place) => Parts.Any(part => part.IsNear(place, Tolerance));

    void Begin(Path next, Gesture by, Vector3 place, bool goesOn = false)
    {
        (path, lost) = (next, null);
        shape = next.shape;
        tracing = by;
        last = place;
        isShapeStarted = true;
        path.Begin(goesOn);
        OnPathStarted.Invoke();
    }

    void IHearsTouches.OnTouchHeld(Gesture gesture)
    {
        if (!isRunning || path == null || gesture.Finger != tracing.Finger) return;
        Vector3 place = PlaceOf(gesture);
        if (!AllowTraceOutsideShape && !IsNear(place))
        {
            ResetPath();
            OnPathFail.Invoke();
            return;
        }
        int steps = 1 + (int)(Vector3.Distance(last, place) / Step);
        for (int i = 1; i <= steps; i++) path!.Follow(Vector3.Lerp(last, place, (float)i / steps));
        last = place;
        CheckPathComplete(place);
    }

    void IHearsTouches.OnTouchUp(Gesture gesture)
    {
        if (path != null && gesture.Finger == tracing.Finger)
        {
            lost = path;
            ResetPath();
        }
        if (isRunning && isShapeStarted && !IsTracing && shape is { completed: false }) OnReleased.Invoke();
    }

    void ResetPath()
    {
        List<Path> paths = shape!.paths;
        int failed = paths.IndexOf(path!);
        path!.Reset();
        path = null;
        float delay = 0;
        for (int i = failed - 1; i >= 0 && paths[i].failCancelPrevious; i--) paths[i].Reset(delay += Path.CancelStep);
        foreach (Path later in paths.Skip(failed + 1).Where(later => later.completed)) later.Reset();
        StartAutoTracing();
    }

    void CheckPathComplete(Vector3 place)
    {
        if (path!.FillAmount < path.completeOffset) return;
        path.AutoFill();
        path = null;
        shape!.completed = shape.CurrentPath is null;
        StartAutoTracing();
        if (shape.CurrentPath is not { } next) OnShapeCompleted.Invoke();
        // Where the next stroke begins right here, the finger runs on into it.
        else if (!next.stroke.IsDot && Vector3.Distance(next.Beginning, place) < StartReach / 2)
        {
            Begin(next, tracing, place);
            return;
        }
        OnPathSuccess.Invoke();
    }

    static Vector3 PlaceOf(Gesture gesture) => gesture.WorldPoint(-Camera.Main!.Position.Z);
}
