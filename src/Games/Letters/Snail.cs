namespace Pao.Games.Letters;

/// <summary>A snail that pulls the paint, and waits where the next stroke begins.</summary>
public sealed class Snail : Component
{
    const float Haste = 14, Lean = 14;

    /// <summary>Its house covers the end of the paint.</summary>
    static readonly Vector3 toHouse = new(0, -0.5f, 0);

    public required PathTracer pathTracer;
    public required SpriteRenderer shell;

    public void Paint(Color paint) => shell.Color = paint;

    /// <summary>"Here, here!"</summary>
    public void Call()
    {
        GameObject.PunchScale(0.5f, 0.7f);
        GameObject.ShakeRotation(16, 0.5f);
    }

    protected override void LateUpdate()
    {
        bool isSeen = pathTracer.shape is { completed: false };
        GameObject.Children[0].IsActive = isSeen;
        if (!isSeen) return;
        Path path = pathTracer.Path ?? pathTracer.shape!.CurrentPath!;
        Vector3 way = path.stroke.Line.DirectionAt(path.FillAmount), goal = path.Head + toHouse;
        Position = Vector3.Lerp(Position, goal, Math.Min(1, Haste * Time.Delta));
        // A snail that hangs head down would frighten: it only leans, and looks where it goes.
        bool looksLeft = way.X < -0.3f;
        LocalScale = LocalScale with { X = looksLeft ? -1 : 1 };
        float lean = Lean * way.Y * (looksLeft ? -1 : 1) + (pathTracer.IsTracing ? 0 : 4 * MathF.Sin(4 * (float)Time.Now));
        GameObject.Children[0].LocalAngle = lean;
    }
}
