namespace Pao.Games.ConnectTheDots;

/// <summary>A numbered star, and the line that leads on from it.</summary>
[Requires(typeof(CircleCollider2D)), Requires(typeof(LineRenderer))]
public sealed class DotDrawLine : Component
{
    public bool connected;
    public Color lineActiveColor = Color.Red, lineInactiveColor = Color.Black;
    public required Clip connectDotSound;

    public LineRenderer line => field ??= Need<LineRenderer>();

    /// <summary>The number that it shows: the first is 1.</summary>
    public int DotIndex { get; set; }

    public bool Connected { get => connected; set => connected = value; }

    /// <summary>Lets the line follow a finger.</summary>
    public void UpdateLine(Vector3 point)
    {
        line.Enabled = true;
        DrawTo(point);
    }

    /// <summary>Draws it for good.</summary>
    public void SetLine(Vector3 point)
    {
        UpdateLine(point);
        line.Color = lineInactiveColor;
    }

    public void DisableLine()
    {
        DrawTo(Position);
        line.Enabled = false;
    }

    public void ResetDot()
    {
        line.Color = lineActiveColor;
        DisableLine();
    }

    /// <summary>A star that is only touched answers with its note.</summary>
    public void Twinkle()
    {
        GameObject.Find(ConnectTheDotsController.Graphics)!.PunchRotation(25, 0.6f);
        Sound.Play(connectDotSound);
    }

    protected override void Start() => ResetDot();

    void DrawTo(Vector3 point)
    {
        line.Points.Clear();
        line.Points.AddRange([Position, point]);
    }
}
