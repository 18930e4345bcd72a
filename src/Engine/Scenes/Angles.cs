namespace Pao.Engine;

/// <summary>Rotations in degrees.</summary>
public static class Angles
{
    public static Quaternion AroundZ(float degrees)
    {
        (float sin, float cos) = MathF.SinCos(MathHelper.ToRadians(degrees) / 2);
        return new Quaternion(0, 0, sin, cos);
    }

    /// <summary>Turns around z first, then x, then y.</summary>
    public static Quaternion Euler(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(MathHelper.ToRadians(y), MathHelper.ToRadians(x), MathHelper.ToRadians(z));

    public static Quaternion Euler(Vector3 degrees) => Euler(degrees.X, degrees.Y, degrees.Z);

    /// <summary>Turns the z axis ahead, and the y axis as far up as it goes.</summary>
    public static Quaternion Facing(Vector3 ahead, Vector3 up)
    {
        if (ahead == Vector3.Zero) return Quaternion.Identity;
        ahead = Vector3.Normalize(ahead);
        Vector3 right = Vector3.Cross(up, ahead);
        if (right.LengthSquared() < 1e-6f) right = Vector3.Cross(MathF.Abs(ahead.Z) < 0.9f ? Vector3.UnitZ : Vector3.UnitY, ahead);
        right = Vector3.Normalize(right);
        return Quaternion.CreateFromRotationMatrix(new Matrix(
            new Vector4(right, 0), new Vector4(Vector3.Cross(ahead, right), 0), new Vector4(ahead, 0), Vector4.UnitW));
    }

    /// <summary>The angle of a direction in the picture's plane; 0 leads to the right.</summary>
    public static float Of(Vector3 direction) => MathHelper.ToDegrees(MathF.Atan2(direction.Y, direction.X));

    /// <summary>How far a rotation turns in the picture's plane, from -180 to 180.</summary>
    public static float AngleZ(this Quaternion rotation) => MathHelper.ToDegrees(MathF.Atan2(
        2 * (rotation.W * rotation.Z + rotation.X * rotation.Y),
        1 - 2 * (rotation.Y * rotation.Y + rotation.Z * rotation.Z)));

    /// <summary>The degrees that <see cref="Euler(Vector3)"/> makes this rotation from.</summary>
    public static Vector3 ToEuler(this Quaternion q) => new(
        MathHelper.ToDegrees(MathF.Asin(Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1))),
        MathHelper.ToDegrees(MathF.Atan2(2 * (q.X * q.Z + q.W * q.Y), 1 - 2 * (q.X * q.X + q.Y * q.Y))),
        MathHelper.ToDegrees(MathF.Atan2(2 * (q.X * q.Y + q.W * q.Z), 1 - 2 * (q.X * q.X + q.Z * q.Z))));
}
