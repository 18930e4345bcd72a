namespace Pao.Engine;

enum PlacePart { Position, Rotation, Scale }

static class PlaceParts
{
    public static Vector3 Get(this PlacePart part, GameObject o) => part switch
    {
        PlacePart.Position => o.LocalPosition,
        PlacePart.Rotation => o.LocalRotation.ToEuler(),
        _ => o.LocalScale,
    };

    public static void Set(this PlacePart part, GameObject o, Vector3 value)
    {
        if (part == PlacePart.Position) o.LocalPosition = value;
        else if (part == PlacePart.Rotation) o.LocalRotation = Angles.Euler(value);
        else o.LocalScale = value;
    }
}
