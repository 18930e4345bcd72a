namespace Pao.Shell;

/// <summary>Turns towards another object.</summary>
public sealed class RotateRelativeTo : Component
{
    public required GameObject other;
    public float offsetDegrees;
    public bool rotate = true;

    protected override void FixedUpdate()
    {
        if (rotate) GameObject.Angle = Angles.Of(other.Position - Position) + offsetDegrees;
    }
}

/// <summary>Stretches upwards with the distance to another object, like a rubber band between them.</summary>
public sealed class ScaleRelativeTo : Component
{
    public required GameObject other;

    /// <summary>At this distance and two units more it has its own length.</summary>
    public float offset;

    public bool scale = true;

    protected override void FixedUpdate()
    {
        if (scale) LocalScale = new Vector3(1, Vector3.Distance(Position, other.Position) / (offset + 2), 1);
    }
}
