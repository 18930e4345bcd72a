namespace Pao.Engine;

/// <summary>
/// What an animation adds to where an object was put. Tweens go on without seeing it, so a breathing figure can be punched,
/// and a flapping bird can fly to its nest.
/// </summary>
sealed class Pose(GameObject o)
{
    readonly PosePart position = new(o, PlacePart.Position), rotation = new(o, PlacePart.Rotation), scale = new(o, PlacePart.Scale);

    public PosePart this[PlacePart part] => part switch
    {
        PlacePart.Position => position,
        PlacePart.Rotation => rotation,
        _ => scale,
    };

    public static Pose Of(GameObject o) => o.Pose ??= new Pose(o);

    /// <summary>Puts another object where this one would be without its animation.</summary>
    public void CopyRest(GameObject to)
    {
        PlacePart.Position.Set(to, position.Rest);
        PlacePart.Rotation.Set(to, rotation.Rest);
        PlacePart.Scale.Set(to, scale.Rest);
    }
}

/// <summary>Positions and angles are shifted, scales multiplied.</summary>
sealed class PosePart(GameObject o, PlacePart part)
{
    Vector3 rest = part.Get(o), change = Identity(part), written = part.Get(o);

    public Vector3 Rest
    {
        get
        {
            // Whoever moved the object in the meantime saw it as it was animated.
            Vector3 now = part.Get(o);
            if (now != written)
            {
                written = now;
                rest = part == PlacePart.Scale ? new(Unscale(now.X, change.X), Unscale(now.Y, change.Y), Unscale(now.Z, change.Z)) : now - change;
            }
            return rest;
        }
        set
        {
            rest = value;
            Write();
        }
    }

    public Vector3 Change
    {
        get => change;
        set
        {
            rest = Rest;
            change = value;
            Write();
        }
    }

    static Vector3 Identity(PlacePart part) => part == PlacePart.Scale ? Vector3.One : Vector3.Zero;

    void Write()
    {
        part.Set(o, part == PlacePart.Scale ? rest * change : rest + change);
        written = part.Get(o);
    }

    static float Unscale(float value, float factor) => factor == 0 ? value : value / factor;
}
