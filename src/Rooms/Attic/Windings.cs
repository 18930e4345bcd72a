namespace Pao.Rooms.Attic;

/// <summary>The wire of a spring. It is drawn anew while the spring is stretched: a stretched picture of it would fray.</summary>
[Requires(typeof(LineRenderer))]
public sealed class Windings : Component
{
    const int Bends = 7;
    const float Radius = 0.16f;

    /// <summary>Stands at its lower end and is scaled with it.</summary>
    public required GameObject spring;

    /// <summary>Of the spring at rest.</summary>
    public required float length;

    protected override void LateUpdate()
    {
        List<Vector3> points = Need<LineRenderer>().Points;
        points.Clear();
        for (int i = 0; i <= Bends; i++)
            points.Add(spring.ToWorld(new Vector3(i == Bends ? 0 : i % 2 == 0 ? -Radius : Radius, length * i / Bends, 0)));
    }
}
