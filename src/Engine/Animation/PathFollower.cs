namespace Pao.Engine;

/// <summary>Sits on a line at a fraction of its way, wherever the line goes.</summary>
public sealed class PathFollower : Component
{
    public PathLine? Line { get; set; }

    /// <summary>0 is the line's start and 1 its end.</summary>
    public float Fraction { get; set; }

    /// <summary>Points its x axis along the line.</summary>
    public bool TurnsWithLine { get; set; }

    private protected override void Animate()
    {
        if (Line == null) return;
        Position = Line.PositionAt(Fraction);
        if (TurnsWithLine) GameObject.Angle = Angles.Of(Line.DirectionAt(Fraction));
    }
}
