namespace Pao.Racing;

/// <summary>On the mouth of a tunnel: ramps, bridges and animals would stand in the way there.</summary>
public sealed class TunnelRampDisableArea : Component
{
    /// <summary>From its own place on.</summary>
    public float left, right;
}
