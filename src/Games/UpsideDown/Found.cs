namespace Pao.Games.UpsideDown;

/// <summary>Leaves a few stars where it was.</summary>
public sealed class Found : Component
{
    public required GameKit kit;

    protected override void OnTriggerEnter2D(Collider2D other) => kit.Praise(other.Position);
}
