namespace Mox.Kaprio;

/// <summary>A place in the world with axes of its own, to put objects into.</summary>
public sealed class TranslationSpace(Vector3 originPosition, Vector3 forwardNormal, Vector3 upNormal)
{
    public Vector3 Origin => originPosition;

    /// <summary>Zero when up and forward are the same direction.</summary>
    public Vector3 RightNormal { get; } = Normalize(Vector3.Cross(upNormal, forwardNormal));

    public Vector3 UpNormal => upNormal;

    public Vector3 ForwardNormal => forwardNormal;

    /// <summary>Takes the object's position as one in this space, and turns it to look ahead here.</summary>
    public void IntoSpace(GameObject transform)
    {
        Vector3 place = transform.Position;
        transform.Position = Origin + RightNormal * place.X + UpNormal * place.Y + ForwardNormal * place.Z;
        transform.Rotation = Angles.Facing(ForwardNormal, UpNormal);
    }

    static Vector3 Normalize(Vector3 v) => v.Length() > 0.00001f ? Vector3.Normalize(v) : Vector3.Zero;
}
