namespace Pao.Racing;

/// <summary>Measures each flight of the vehicle whose jumping spring it sits on.</summary>
public sealed class FlightMeasure : Component
{
    const float FarthestGround = 1000;

    public required VehicleTricksController myTrickster;

    /// <summary>The layers of what counts as ground: all but that of vehicles.</summary>
    public uint jumpRaycastMask = ~(1u << VehicleBuilder.Layer);

    float currentJumpCeiling, currentJumpStartX;
    bool isJumpOngoing;

    VehicleJumperBehaviour Jumper => field ??= Need<VehicleJumperBehaviour>();

    protected override void Start() => currentJumpStartX = Position.X;

    protected override void FixedUpdate()
    {
        if (Jumper.isOnGround)
        {
            if (isJumpOngoing) myTrickster.CheckFlyLongTrick(VehicleTricksController.Round(Position.X - currentJumpStartX));
            (isJumpOngoing, currentJumpCeiling, currentJumpStartX) = (false, 0, Position.X);
            return;
        }
        isJumpOngoing = true;
        if (HeightAboveGround() is not { } height) return;
        if (height > currentJumpCeiling) currentJumpCeiling = height;
        else myTrickster.CheckFlyHighTrick(VehicleTricksController.Round(currentJumpCeiling));
    }

    float? HeightAboveGround() =>
        Physics2D.Raycast(new Vector2(Position.X, Position.Y), -Vector2.UnitY, FarthestGround, jumpRaycastMask, triggers: false) is { } hit
            ? Position.Y - hit.Point.Y : null;
}
