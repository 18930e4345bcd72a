using Jitter2.LinearMath;

namespace Pao.Engine;

/// <summary>The solver has vector types of its own.</summary>
static class SolverSpace
{
    public static JVector ToSolver(this Vector3 v) => new(v.X, v.Y, v.Z);

    public static JQuaternion ToSolver(this Quaternion q) => new(q.X, q.Y, q.Z, q.W);

    public static Vector3 ToEngine(this in JVector v) => new(v.X, v.Y, v.Z);

    public static Quaternion ToEngine(this in JQuaternion q) => new(q.X, q.Y, q.Z, q.W);
}
