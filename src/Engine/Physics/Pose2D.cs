namespace Pao.Engine;

/// <summary>Where something stands in the picture's plane, turned by radians.</summary>
readonly record struct Pose2D(Vector2 Position, float Angle)
{
    /// <summary>Where an object stands. One that is squeezed to nothing keeps the angle it had.</summary>
    public static Pose2D Of(GameObject o, float lastAngle)
    {
        ref readonly Matrix m = ref o.WorldMatrix;
        bool isFlat = m.M11 * m.M11 + m.M12 * m.M12 < 1e-12f;
        return new Pose2D(new Vector2(m.M41, m.M42), isFlat ? lastAngle : MathF.Atan2(m.M12, m.M11));
    }

    /// <summary>From the world's space to this one's.</summary>
    public Matrix FromWorld(Matrix world)
    {
        world.M41 -= Position.X;
        world.M42 -= Position.Y;
        return world * Matrix.CreateRotationZ(-Angle);
    }

    public Vector2 FromWorld(Vector2 point) => Vector2.Transform(point - Position, Matrix.CreateRotationZ(-Angle));
}
