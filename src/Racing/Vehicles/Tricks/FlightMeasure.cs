namespace Pao.Racing;

/// <summary>Measures each flight of the vehicle whose jumping spring it sits on.</summary>
public sealed class FlightMeasure : Component
{
    const float FarthestGround = 1000;

    public VehicleTricksController tricks = null!;

    VehicleJumperBehaviour jumper = null!;
    float ceiling, startX;
    bool isFlying;

    protected override void Start()
    {
        jumper = Need<VehicleJumperBehaviour>();
        startX = Position.X;
    }

    protected override void FixedUpdate()
    {
        if (jumper.isOnGround)
        {
            if (isFlying) tricks.CheckFlyLongTrick(VehicleTricksController.Round(Position.X - startX));
            (isFlying, ceiling, startX) = (false, 0, Position.X);
            return;
        }
        isFlying = true;
        if (HeightAboveGround() is not { } height) return;
        if (height > ceiling) ceiling = height;
        else tricks.CheckFlyHighTrick(VehicleTricksController.Round(ceiling));
    }

    float? HeightAboveGround()
    {
        uint roads = ~(1u << VehicleBuilder.Layer);
        return Physics2D.Raycast(new Vector2(Position.X, Position.Y), -Vector2.UnitY, FarthestGround, roads, triggers: false) is { } hit
            ? Position.Y - hit.Point.Y : null;
    }
}
