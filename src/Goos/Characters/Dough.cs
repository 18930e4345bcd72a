namespace Pao.Goos;

/// <summary>
/// What a skin does beyond what its nodes do: it stretches as it flies, flattens as it lands, trembles, gives way under a poking finger and
/// sticks to a pulling one until it snaps back. Only seen, never felt by the nodes, so that it can't crumple them.
/// </summary>
public sealed class Dough(Jelly jelly)
{
    /// <summary>Fingers that can hold the skin at once.</summary>
    public const int Fingers = 5;

    const float Narrow = 9, Longest = 0.9f, Deepest = -0.35f, Flattest = 0.24f;

    /// <summary>What is shorter than this has no direction.</summary>
    const float Tiny = 1e-3f;

    /// <summary>Share of its size for each unit of speed, and for each unit lost or won within a frame.</summary>
    const float Flying = 0.014f, Landing = 0.4f;

    /// <summary>The last ones belong to the sticky goo's threads.</summary>
    readonly Vector2[] ways = new Vector2[Fingers + StickyWallScript.Threads];
    readonly Swing[] pulls = new Swing[Fingers + StickyWallScript.Threads];
    Swing oval, triangle;
    Vector2 lastVelocity;

    /// <summary>Draws the skin out towards a finger; below 0 it dents. For this frame.</summary>
    public void Pull(int finger, Vector2 way, float reach)
    {
        if (way.Length() < Tiny) return;
        ways[finger] = Vector2.Normalize(way);
        pulls[finger].Aim.X = Math.Clamp(reach, Deepest, Longest);
    }

    /// <summary>A finger has poked it there, seen from its middle.</summary>
    public void Poke(Vector2 from, float strength = 1)
    {
        Vector2 way = from.LengthSquared() > 0.01f ? Vector2.Normalize(from) : Vector2.UnitY;
        oval.Speed -= 3f * strength * jelly.Softness * Twice(way);
        triangle.Speed += 2 * strength * jelly.Softness * Thrice(way);
        ways[0] = way;
        pulls[0].Speed.X -= 7 * strength * jelly.Softness;
    }

    public void Move(Vector2 velocity, float seconds)
    {
        float speed = velocity.Length(), change = speed - lastVelocity.Length();
        Vector2 way = speed > 0.1f ? velocity / speed : lastVelocity.Length() < Tiny ? Vector2.Zero : Vector2.Normalize(lastVelocity);
        lastVelocity = velocity;
        oval.Aim = Math.Min(speed * Flying, 0.16f) * jelly.Softness * Twice(way);
        oval.Speed += change * Landing * jelly.Softness * Twice(way);
        oval.Move(jelly, seconds);
        triangle.Move(jelly with { Frequency = jelly.Frequency * 1.6f }, seconds);
        float length = oval.Value.Length();
        if (length > Flattest) oval.Value *= Flattest / length;
        for (int i = 0; i < pulls.Length; i++)
        {
            pulls[i].Move(jelly with { Frequency = jelly.Frequency * 1.4f }, seconds);
            pulls[i].Aim = Vector2.Zero;
        }
    }

    /// <summary>How much farther out the skin lies in this direction: a factor, and units on top of it.</summary>
    public (float Factor, float Reach) At(Vector2 way)
    {
        float factor = 1 + Vector2.Dot(oval.Value, Twice(way)) + 0.4f * Vector2.Dot(triangle.Value, Thrice(way)), reach = 0;
        for (int i = 0; i < pulls.Length; i++)
            if (MathF.Abs(pulls[i].Value.X) > 0.005f)
                reach += pulls[i].Value.X * MathF.Exp(Narrow * (Vector2.Dot(way, ways[i]) - 1));
        return (factor, MathF.Max(reach, Deepest)); // what snaps back swings too far
    }

    /// <summary>The direction at twice its angle: the same for opposite sides, as an oval is.</summary>
    static Vector2 Twice(Vector2 way) => new(way.X * way.X - way.Y * way.Y, 2 * way.X * way.Y);

    static Vector2 Thrice(Vector2 way) =>
        new(way.X * (way.X * way.X - 3 * way.Y * way.Y), way.Y * (3 * way.X * way.X - way.Y * way.Y));
}
