namespace Pao.Games.Gears;

/// <summary>Lets a wheel turn counter-clockwise only.</summary>
public sealed class Ratchet : Component
{
    /// <summary>The hinge sees the world turn the other way.</summary>
    protected override void Start() => Need<HingeJoint2D>().Limits = (-1e6f, 2);
}
