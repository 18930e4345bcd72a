namespace Pao.Rooms.Sandbox;

/// <summary>The jumper's feet.</summary>
public sealed class StandColliderController : Component
{
    public required SkipRopeController ropeSkipper;

    protected override void OnTriggerEnter2D(Collider2D other) => ropeSkipper.Trip();
}
