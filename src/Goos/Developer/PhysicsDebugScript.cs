namespace Pao.Goos;

/// <summary>Writes into the log how a body moves.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class PhysicsDebugScript : Component
{
    protected override void FixedUpdate()
    {
        var body = Need<Rigidbody2D>();
        if (debugLinearV) Log.Info($"{InstanceId}:linV:{body.Velocity.Length()}");
        if (debugAngularV) Log.Info($"{InstanceId}:angV:{body.AngularVelocity}");
        if (debugSleep) Log.Info($"{InstanceId} {(body.IsAwake ? "awake" : "sleeping")}");
    }

    // No scene sets these.
    public bool debugLinearV = true, debugAngularV = true, debugSleep = true;
}
