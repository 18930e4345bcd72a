namespace Pao.Shell;

/// <summary>An arm or a neck of rubber between two things: it bends and stretches, and never lets go.</summary>
[Requires(typeof(LineRenderer))]
public sealed class Arm : Component
{
    const int Steps = 14;

    public required GameObject body, held;

    /// <summary>Where it grows, seen from the body, and where it holds, seen from the thing.</summary>
    public Vector3 shoulder, grip;

    /// <summary>How far it bulges: to the left, or up.</summary>
    public Vector3 bend;

    protected override void LateUpdate()
    {
        List<Vector3> points = Need<LineRenderer>().Points;
        points.Clear();
        Vector3 from = body.ToWorld(shoulder), to = held.ToWorld(grip);
        Vector3 middle = (from + to) / 2 + bend;
        for (int i = 0; i <= Steps; i++)
        {
            float share = (float)i / Steps;
            points.Add(Vector3.Lerp(Vector3.Lerp(from, middle, share), Vector3.Lerp(middle, to, share), share) with { Z = 0 });
        }
    }
}
