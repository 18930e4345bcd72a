namespace Pao.Engine;

/// <summary>
/// Keeps what is no number, or endless, out of places, angles, sizes and speeds. It comes from a division by something that is 0 just
/// then, spreads to all that hangs there, and would never leave again. So the old value stays, and the log names the object.
/// </summary>
static class Refusal
{
    public static bool Refuses(this EngineObject thing, float value, string what) => !float.IsFinite(value) && Tell(thing, what);

    // One part that is no number leaves none in the sum.
    public static bool Refuses(this EngineObject thing, Vector2 value, string what) => thing.Refuses(value.X + value.Y, what);

    public static bool Refuses(this EngineObject thing, Vector3 value, string what) => thing.Refuses(value.X + value.Y + value.Z, what);

    public static bool Refuses(this EngineObject thing, Quaternion value, string what) =>
        thing.Refuses(value.X + value.Y + value.Z + value.W, what);

    static bool Tell(EngineObject thing, string what)
    {
        Log.Error($"{thing} keeps its {what}: the new one is no number.", thing);
        return true;
    }
}
