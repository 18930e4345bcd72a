namespace Pao.Goos.Tower;

/// <summary>A light on its way up to the lamp. It rolls on as soon as whatever stands in its way is running.</summary>
sealed class WanderingLight : Component
{
    const float Speed = 5.5f, Radius = 0.75f;

    public required Vector2[] lane;

    /// <summary>Corners of the lane that it gets to only when this holds.</summary>
    public (int Corner, Func<bool> IsFree)[] stations = [];

    public required GameObject look;

    /// <summary>Of the crane, which carries it from the last station on.</summary>
    public required GameObject arm;

    public required Clip giggle, roll;

    int corner = 1;
    bool isWaiting = true;

    public SceneEvent OnArrival { get; } = new();

    public bool HasPassed(int station) => corner > stations[station].Corner;

    public void Giggle()
    {
        Sound.Play(giggle);
        look.PunchScale(0.25f, 0.6f);
    }

    protected override void Update()
    {
        if (corner == lane.Length) return;
        bool wasWaiting = isWaiting;
        isWaiting = Array.Exists(stations, s => s.Corner == corner && !s.IsFree());
        if (isWaiting) return;
        if (wasWaiting) Sound.Play(roll);

        Vector2 way = lane[corner] - Position.ToVector2();
        float step = Speed * Time.Delta;
        bool isThere = way.Length() <= step;
        Position = new Vector3(isThere ? lane[corner] : Position.ToVector2() + Vector2.Normalize(way) * step, 0);
        if (corner >= stations[^1].Corner) Carry();
        look.LocalAngle -= MathHelper.ToDegrees(step / Radius);
        if (!isThere || ++corner < lane.Length) return;
        look.RotateTo(0, 0.4f);
        OnArrival.Invoke();
    }

    /// <summary>The arm was drawn upright.</summary>
    void Carry()
    {
        Vector3 way = Position - arm.Position;
        arm.LocalAngle = MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X)) - 90;
    }
}
