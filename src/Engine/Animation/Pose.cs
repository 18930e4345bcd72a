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
    Vector3 rest = part.Get(o), change = Identity(part), idle = Identity(part), written = part.Get(o);

    /// <summary>Where code and tweens have put the object.</summary>
    public Vector3 Rest
    {
        get
        {
            // Whoever moved the object in the meantime saw it as it was animated.
            Vector3 now = part.Get(o);
            if (now != written)
            {
                written = now;
                rest = part == PlacePart.Scale ? Unscale(now, change * idle) : now - change - idle;
            }
            return rest;
        }
        set => Take(ref rest, value);
    }

    /// <summary>What animations add.</summary>
    public Vector3 Change
    {
        get => change;
        set
        {
            rest = Rest;
            Take(ref change, value);
        }
    }

    /// <summary>What breathing and swaying add to that.</summary>
    public Vector3 Idle
    {
        set
        {
            rest = Rest;
            Take(ref idle, value);
        }
    }

    static Vector3 Identity(PlacePart part) => part == PlacePart.Scale ? Vector3.One : Vector3.Zero;

    static Vector3 Unscale(Vector3 value, Vector3 by) => new(
        by.X == 0 ? value.X : value.X / by.X, by.Y == 0 ? value.Y : value.Y / by.Y, by.Z == 0 ? value.Z : value.Z / by.Z);

    void Take(ref Vector3 field, Vector3 value)
    {
        if (o.Refuses(value, "pose")) return;
        field = value;
        part.Set(o, part == PlacePart.Scale ? rest * change * idle : rest + change + idle);
        written = part.Get(o);
    }
}
