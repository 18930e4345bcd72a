namespace Pao.Engine;

/// <summary>What one finger does at this moment. Places are <see cref="Screen"/> points.</summary>
/// <remarks>
/// Each listener gets its own copy. To pass it on as if it were about another object: <c>gesture with { Picked = tray }</c>.
/// </remarks>
public struct Gesture
{
    /// <summary>0 is the mouse or the first finger. For what is dragged it stays the same, whoever leads.</summary>
    public int Finger { get; init; }

    public Vector2 Position { get; init; }

    public Vector2 StartPosition { get; init; }

    /// <summary>The way since the last frame.</summary>
    public Vector2 Delta { get; init; }

    /// <summary>Seconds since the finger came down.</summary>
    public float Duration { get; init; }

    /// <summary>It has been further away from its start than a tap may slide.</summary>
    public bool HasLeft { get; init; }

    /// <summary>It is the one that steers where only one can: see <see cref="Input.Leading"/>.</summary>
    public bool Leads { get; init; }

    /// <summary>It is a hand that only lies on the screen: it hasn't moved for a while, and holds nothing.</summary>
    public bool Rests { get; init; }

    /// <summary>
    /// It has lain still and only shifted since: it leaves what it is on to whoever wants it. A kept gesture still tells how it is now.
    /// </summary>
    public readonly bool OnlyRests => Source?.OnlyRests == true;

    /// <summary>It pinches and twists together with another one.</summary>
    public bool IsPaired { get; init; }

    /// <summary>
    /// Another finger of the same hand has just done the same to the same thing: what a touch switches has switched already. What answers
    /// where it is touched needn't mind.
    /// </summary>
    public bool Repeats { get; init; }

    /// <summary>What lay under the finger when it came down.</summary>
    public GameObject? Picked { get; set; }

    /// <summary>How much two fingers moved apart since the last frame.</summary>
    public float Pinch { get; init; }

    /// <summary>How many degrees two fingers turned counter-clockwise since the last frame.</summary>
    public float Twist { get; init; }

    internal Finger? Source { get; init; }

    /// <summary>The whole way from the start.</summary>
    public readonly Vector2 Swipe => Position - StartPosition;

    /// <summary>What lies under the finger now. It looks anew each time, so it sees what a listener has just moved.</summary>
    public readonly GameObject? UnderFinger => Picking.At(Position);

    /// <summary>
    /// From now on that is dragged instead: what the hand has just been given out of a bowl, or what lies around the thing it began on.
    /// </summary>
    public readonly void Take(GameObject thing) => Source?.Take(thing);

    /// <summary>The point under the finger at a distance from the main camera.</summary>
    public readonly Vector3 WorldPoint(float distance) => Camera.Main!.ScreenToWorld(Position, distance);
}
