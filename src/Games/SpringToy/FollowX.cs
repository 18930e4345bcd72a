namespace Pao.Games.SpringToy;

/// <summary>Stays level with something that moves sideways, such as a shadow on the ground.</summary>
public sealed class FollowX : Component
{
    public required GameObject target;

    protected override void Update() => Position = Position with { X = target.Position.X };
}
