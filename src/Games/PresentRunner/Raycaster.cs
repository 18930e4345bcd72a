namespace Pao.Games.PresentRunner;

/// <summary>Feels for the ground under the runner and for walls ahead.</summary>
public sealed class Raycaster : Component
{
    const float DownReach = 50, SideReach = 10, Nothing = -200, NoGround = -150, FarAhead = 100, Sky = 9, LaneDepth = -3;

    public required GameObject _BottomCastMiddle, _BottomCastLeft, _BottomCastRight;
    public required GameObject _sideCastMiddle, _sideCastTop, _sideCastLow;

    /// <summary>Those of ground and walls, one bit each.</summary>
    public uint _layerMask;

    float _prevMinY;

    /// <summary>The height of the ground; where there is none, the last one.</summary>
    public float MinY { get; private set; }

    /// <summary>The x of the nearest wall.</summary>
    public float MaxX { get; private set; } = float.PositiveInfinity;

    /// <summary>Whether a place lies between two houses.</summary>
    public bool IsLane(float x) =>
        Physics2D.Raycast(new Vector2(x, Sky), -Vector2.UnitY, layers: _layerMask) is { } ground && ground.Point.Y < LaneDepth;

    protected override void FixedUpdate()
    {
        MinY = MathF.Max(GroundUnder(_BottomCastMiddle), MathF.Max(GroundUnder(_BottomCastLeft), GroundUnder(_BottomCastRight)));
        if (MinY < NoGround) MinY = _prevMinY;
        _prevMinY = MinY;
        // What reaches only to the knees and rises gently is a slope, no wall.
        MaxX = MathF.Min(WallBefore(_sideCastLow, onlyUpright: true), MathF.Min(WallBefore(_sideCastMiddle), WallBefore(_sideCastTop)));
    }

    float GroundUnder(GameObject origin) =>
        Physics2D.Raycast(PlaceOf(origin), -Vector2.UnitY, DownReach, _layerMask)?.Point.Y ?? Nothing;

    float WallBefore(GameObject origin, bool onlyUpright = false) =>
        Physics2D.Raycast(PlaceOf(origin), Vector2.UnitX, SideReach, _layerMask, startInside: false) is { } hit
            && (!onlyUpright || IsUpright(hit.Normal))
            ? hit.Point.X
            : Position.X + FarAhead;

    static bool IsUpright(Vector2 normal) => MathF.Abs(normal.Y) < 1e-4f;

    static Vector2 PlaceOf(GameObject origin) => new(origin.Position.X, origin.Position.Y);
}
