namespace Pao.Rooms.Sandbox;

/// <summary>A spring that always reaches from its foot to what it carries.</summary>
public sealed class Coil : Component
{
    public required GameObject load;

    float restingLength;

    protected override void Start() => restingLength = Way.Length();

    protected override void LateUpdate()
    {
        Vector2 way = Way;
        GameObject.LocalAngle = Angles.Of(new Vector3(way, 0)) - 90;
        LocalScale = new Vector3(1, way.Length() / restingLength, 1);
    }

    Vector2 Way => new(load.Position.X - Position.X, load.Position.Y - Position.Y);
}
