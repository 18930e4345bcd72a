/*
 * Shakes a body with a circling force until the roots that hold it are purged, then stops it and
 * swaps its awake look for the sleeping one.
 */
namespace Pao.Goos;

/// <summary>Struggles in its roots. Once they are gone it lies down and sleeps, so tired is it.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class RootsBurned : Component
{
    const float Quick = 11, Strong = 14;

    public required GameObject awake, asleep;

    FlameRoots? roots;

    protected override void Start()
    {
        // Climbs from this object through its parents to the nearest roots; if there are none,
        // Rest is not hooked up.
        for (GameObject? o = GameObject; o is not null && roots is null; o = o.Parent) roots = o.Get<FlameRoots>();
        roots?.OnPurged.Add(this, r => r.Rest());
    }

    protected override void FixedUpdate()
    {
        (float sin, float cos) = MathF.SinCos((float)(Time.Now * Quick % MathF.Tau));
        if (awake.IsActive) Need<Rigidbody2D>().AddForce(new Vector2(sin, 0.4f * cos) * Strong);
    }

    void Rest()
    {
        // Forces don't move a kinematic body, but a velocity left on it would, so both are set.
        var body = Need<Rigidbody2D>();
        (body.Kind, body.Velocity) = (BodyKind.Kinematic, Vector2.Zero);
        (awake.IsActive, asleep.IsActive) = (false, true);
    }
}
