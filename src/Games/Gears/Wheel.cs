namespace Pao.Games.Gears;

/// <summary>A toothed wheel. On its axle its teeth are solid and push those of its neighbours.</summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(PolygonCollider2D)), Requires(typeof(HingeJoint2D))]
public sealed class Wheel : Component, ITurns
{
    /// <summary>In world units: all wheels have teeth of one size. The drawings of the wheels have the same outline.</summary>
    const float RadiusOfTooth = 0.1f, Tip = 0.16f, Root = 0.2f;

    /// <summary>Half the width of a tooth at its foot and at its tip, as a part of the way to the next one.</summary>
    const float Foot = 0.31f, Point = 0.13f;

    /// <summary>How exactly two wheels must stand to mesh.</summary>
    const float Play = 0.08f;

    /// <summary>Degrees a second from which on it counts as turning.</summary>
    const float Slow = 30;

    public int teeth;

    /// <summary>It belongs to the board, and is on its axle from the beginning.</summary>
    public bool startsPlaced;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();
    HingeJoint2D Axle => field ??= Need<HingeJoint2D>();
    PolygonCollider2D Teeth => field ??= Need<PolygonCollider2D>();

    public float Radius => RadiusOf(teeth);

    /// <summary>Degrees a second, counter-clockwise.</summary>
    public float Speed => Body.AngularVelocity;

    public bool IsTurning => IsPlaced && MathF.Abs(Speed) > Slow;

    public bool IsPlaced { get; private set; }

    public static float RadiusOf(int teeth) => teeth * RadiusOfTooth;

    public static Vector2[] Outline(int teeth)
    {
        float radius = RadiusOf(teeth), step = MathF.Tau / teeth;
        return [.. Enumerable.Range(0, teeth).SelectMany(tooth => (Vector2[])
            [At(tooth - Foot, -Root), At(tooth - Point, Tip), At(tooth + Point, Tip), At(tooth + Foot, -Root)])];

        Vector2 At(float place, float height)
        {
            (float sin, float cos) = MathF.SinCos(place * step);
            return new Vector2(cos, sin) * (radius + height);
        }
    }

    /// <summary>Puts it on an axle where it stands, or takes it off.</summary>
    public void Place(bool isPlaced)
    {
        IsPlaced = isPlaced;
        Teeth.IsTrigger = !isPlaced;
        Body.Kind = isPlaced ? BodyKind.Dynamic : BodyKind.Kinematic;
        (Body.Velocity, Body.AngularVelocity) = (Vector2.Zero, 0);
        Axle.Enabled = isPlaced;
    }

    public bool Meshes(Wheel other) => MathF.Abs(Gap(other)) < Play;

    /// <summary>How far it is from meshing.</summary>
    public float Gap(Wheel other) => Vector3.Distance(Position, other.Position) - Radius - other.Radius;

    /// <summary>Turns until its teeth stand in the gaps of the other one.</summary>
    public void FitInto(Wheel other)
    {
        Vector3 way = Position - other.Position;
        float direction = MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X)), tooth = 360f / teeth;
        float passed = (direction - other.GameObject.LocalAngle) * other.teeth / 360;
        float angle = direction + 180 - tooth * (0.5f - passed);
        // The nearest of the many that fit, so that what turns already doesn't jump.
        GameObject.LocalAngle = angle + tooth * MathF.Round((GameObject.LocalAngle - angle) / tooth);
    }

    protected override void Awake()
    {
        Body.GravityScale = 0;
        Place(startsPlaced);
    }
}
