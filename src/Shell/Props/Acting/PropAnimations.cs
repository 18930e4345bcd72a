namespace Pao.Shell;

/// <summary>What animations of props do again and again.</summary>
public static class PropAnimations
{
    /// <summary>Half the way of a door: until its edge points at us, and from there on.</summary>
    const float Turn = 0.25f;

    /// <summary>Plays a sound of the scene's folder.</summary>
    public static Animation Sound(this Animation animation, float time, string name) => animation.At(time, nameof(Noises.Play), name);

    /// <summary>
    /// Opens a door and closes it again. The drawing has it from outside, "oven-door", and hidden from inside, "oven-door-inside";
    /// both turn around the same pivot.
    /// </summary>
    /// <param name="axis">X for a hinge at the side, Y for one below.</param>
    /// <param name="opens">Null when it stands open from the start.</param>
    /// <param name="closes">Null when it stays open.</param>
    /// <param name="ajar">How wide it looks when it is open, as a part of its width.</param>
    public static Animation Door(this Animation animation, string door, Axis axis, float? opens, float? closes, float ajar = 0.3f)
    {
        const float edge = 0.02f;
        string inside = door + "-inside";
        var front = new List<Key<float>>();
        var back = new List<Key<float>>();
        var isShut = new List<Key<bool>> { (0, opens is not null) };
        if (opens is { } start)
        {
            front.AddRange([(start, 1), (start + 0.06f, 1.02f), (start + Turn, edge, Ease.InSine)]);
            back.AddRange([(start + Turn, -edge), (start + 2.4f * Turn, -ajar, Ease.OutBack)]);
            isShut.Add((start + Turn, false));
        }
        if (closes is { } end)
        {
            front.AddRange([(end + Turn, edge), (end + 2 * Turn, 1, Ease.InQuad)]);
            back.AddRange([(end, -ajar), (end + Turn, -edge, Ease.InSine)]);
            isShut.Add((end + Turn, true));
        }
        return animation.Scale(door, axis, [.. front]).Scale(inside, axis, [.. back])
            .Show(door, [.. isShut]).Show(inside, [.. isShut.Select(key => new Key<bool>(key.Time, !key.Value))]);
    }

    /// <summary>Something that hangs swings and comes to rest.</summary>
    public static Animation Swing(this Animation animation, string piece, float degrees, float seconds = 1.6f) => animation.Rotate(piece,
        (0, 0), (seconds * 0.08f, degrees), (seconds * 0.28f, -degrees * 0.7f), (seconds * 0.48f, degrees * 0.45f),
        (seconds * 0.68f, -degrees * 0.25f), (seconds * 0.85f, degrees * 0.1f), (seconds, 0));

    /// <summary>Up and down again, as things fall.</summary>
    public static Animation Hop(this Animation animation, string piece, float from, float to, float height) =>
        animation.Move(piece, Axis.Y, (from, 0), ((from + to) / 2, height, Ease.OutQuad), (to, 0, Ease.InQuad));

    /// <summary>A squeeze and its echo, for whatever stands on something.</summary>
    public static Animation Squash(this Animation animation, string piece, float time, float by) => animation
        .Scale(piece, Axis.Y, (time, 1), (time + 0.08f, 1 - by), (time + 0.22f, 1 + by * 0.7f), (time + 0.38f, 1 - by * 0.3f),
            (time + 0.52f, 1))
        .Scale(piece, Axis.X, (time, 1), (time + 0.08f, 1 + by * 0.8f), (time + 0.22f, 1 - by * 0.5f), (time + 0.38f, 1 + by * 0.2f),
            (time + 0.52f, 1));
}
