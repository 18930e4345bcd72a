namespace Mox.Kaprio;

/// <summary>A piece of a canvas that a finger drags along a line.</summary>
public sealed class DragAlong : DebuggableKompo, IBeginDrag, IDrag, IEndDrag
{
    public required PathLine _splineContainer;

    /// <summary>The shares of the line at which it can stand.</summary>
    public float _testStepInterval = 0.002f;

    /// <summary>Off: it leaps to wherever the finger is.</summary>
    public bool _limitMaxStep;

    /// <summary>How far it goes in one physics step, in world units.</summary>
    public float _maxStep = 0.02f;

    /// <summary>It never goes back.</summary>
    public bool _forcedProgressing;

    /// <summary>From the end it may go on at the start.</summary>
    public bool _forcedProgressingAllowLoop;

    readonly List<Vector3> _splinePopulatedWorldPositions = [];
    Canvas? _canvas;
    Vector3 _dragWorldPoint;
    int _currentPointIndex;
    bool _isDragged;

    public override bool DebugThisClass => false;

    public SceneEvent<DragAlong> OnDragStart { get; } = new();
    public SceneEvent<DragAlong> OnDragEnd { get; } = new();

    /// <summary>Hears the share of the way after each move.</summary>
    public SceneEvent<float> DragProgressReached { get; } = new();

    public float MaxStep { get => _maxStep; set => _maxStep = value; }

    public float Progress => (float)_currentPointIndex / (_splinePopulatedWorldPositions.Count - 1);

    public void GenerateSamples()
    {
        _splinePopulatedWorldPositions.Clear();
        int steps = (int)MathF.Ceiling(1 / _testStepInterval);
        for (int i = 0; i <= steps; i++)
            _splinePopulatedWorldPositions.Add(_splineContainer.PositionAt(Math.Min(i * _testStepInterval, 1)));
    }

    public void OnBeginDrag(Gesture gesture)
    {
        // The room may have been carried elsewhere since.
        GenerateSamples();
        _isDragged = true;
        OnDrag(gesture);
        OnDragStart.Invoke(this);
    }

    public void OnDrag(Gesture gesture) => _dragWorldPoint = _canvas!.ScreenToWorld(gesture.Position);

    public void OnEndDrag(Gesture gesture) => End();

    protected override void Awake()
    {
        GenerateSamples();
        Place();
    }

    protected override void Start() => _canvas = GameObject.GetInParents<Canvas>()?.Root;

    protected override void OnDisable() => End();

    protected override void FixedUpdate()
    {
        if (!_isDragged) return;
        int next = FindNext();
        if (next == _currentPointIndex) return;
        _currentPointIndex = next;
        DragProgressReached.Invoke(Progress);
        Place();
    }

    int FindNext()
    {
        int count = _splinePopulatedWorldPositions.Count, here = _currentPointIndex, from = 0, end = count;
        if (_forcedProgressing)
        {
            if (_forcedProgressingAllowLoop && here == count - 1) here = 0;
            from = here;
            // Half the way at most, so that it doesn't leap from the start to the end of a ring.
            end = Math.Min(from + (count + 1) / 2, count);
        }

        int nearest = from;
        for (int i = from + 1; i < end; i++)
            if (DistanceTo(_dragWorldPoint, i) < DistanceTo(_dragWorldPoint, nearest))
                nearest = i;
        if (!_limitMaxStep) return nearest;

        int direction = Math.Sign(nearest - here), reached = here;
        while (reached != nearest && DistanceTo(_splinePopulatedWorldPositions[here], reached) < _maxStep) reached += direction;
        return reached;
    }

    float DistanceTo(Vector3 point, int sample)
    {
        Vector3 way = _splinePopulatedWorldPositions[sample] - point;
        return new Vector2(way.X, way.Y).Length();
    }

    void Place() => Position = _splinePopulatedWorldPositions[_currentPointIndex] with { Z = Position.Z };

    void End()
    {
        if (!_isDragged) return;
        _isDragged = false;
        OnDragEnd.Invoke(this);
    }
}
