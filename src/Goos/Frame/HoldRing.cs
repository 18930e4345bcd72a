namespace Pao.Goos;

/// <summary>Closes around a button while a finger holds it.</summary>
[Requires(typeof(LineRenderer))]
public sealed class HoldRing : Component
{
    const int Steps = 40;

    /// <param name="share">0 hides it, at 1 it is closed.</param>
    public void Show(float share)
    {
        List<Vector3> points = Need<LineRenderer>().Points;
        points.Clear();
        for (int i = 0; share > 0 && i <= Steps * MathF.Min(share, 1); i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * i / Steps);
            points.Add(radius * new Vector3(sin, cos, 0));
        }
    }

    // No scene sets this.
    public float radius = 0.82f;
}
