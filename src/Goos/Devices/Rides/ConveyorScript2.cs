namespace Pao.Goos;

/// <summary>A belt for goos and barrels.</summary>
public sealed class ConveyorScript2 : Conveyor
{
    /// <summary>Barrels are solid like walls.</summary>
    protected override uint Layers => GooLayers.Solid;

    protected override bool TakesAlong(Rigidbody2D body) =>
        body.Kind == BodyKind.Dynamic && body.GameObject.Tag is "Goo" or "Explosive";
}

/// <summary>Rides on a belt, dives under at its end, and comes up again as new at its start.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class BeltCargo : Component
{
    const float Dive = 1;

    public required Conveyor conveyor;
    public required BarrelScript barrel;
    public Vector2 start;
    public float length, at;

    protected override void FixedUpdate()
    {
        float next = at + conveyor.Speed * Time.FixedStep;
        at = (next + length) % length;
        if (at != next) barrel.Refill();
        Position = new Vector3(start + conveyor.dir * at, 0);
        float size = Math.Clamp(MathF.Min(at, length - at) / Dive, 0.05f, 1);
        GameObject.LocalScale = new Vector3(size, size, 1);
    }
}
