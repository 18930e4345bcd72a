namespace Pao.Shell;

/// <summary>Goes along a line again and again, always from its start.</summary>
public sealed class MoveAlongPath : Component
{
    public required PathLine path;

    /// <summary>Whole ways a second.</summary>
    public float speed;

    float pointOnPath;

    protected override void Update()
    {
        pointOnPath += speed * Time.Delta;
        if (pointOnPath > 1) pointOnPath = 0;
        Position = path.PositionAt(pointOnPath);
    }
}
