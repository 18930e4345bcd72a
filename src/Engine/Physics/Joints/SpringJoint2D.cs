using SolverDistance = nkast.Aether.Physics2D.Dynamics.Joints.DistanceJoint;

namespace Pao.Engine;

/// <summary>A spring between two anchors.</summary>
public sealed class SpringJoint2D : DistanceJoint2D
{
    /// <summary>Stiffer springs throw heavy bodies about within a few steps.</summary>
    const float HighestFrequency = 30;

    [Copied] float frequency = 1, damping;

    /// <summary>How often it swings in a second, up to 30. 0 is a stiff rod.</summary>
    public float Frequency { get => frequency; set => Change(ref frequency, value); }

    /// <summary>0 swings on and on, 1 not at all.</summary>
    public float Damping { get => damping; set => Change(ref damping, value); }

    private protected override void Configure()
    {
        var spring = (SolverDistance)Solved!;
        spring.Frequency = MathF.Min(frequency, HighestFrequency);
        spring.DampingRatio = damping;
    }
}
