namespace Pao.Racing;

/// <summary>Throws up whoever falls on it.</summary>
public sealed class TrampolineBehaviour : Component
{
    const int Pushes = 5;

    const float Kept = 0.9f;

    /// <summary>Wheels find no hold in the air: whoever comes straight down would bounce on the spot for ever.</summary>
    const float Ahead = 1.5f;

    /// <summary>How much speed each push adds.</summary>
    public float additionalForce = 0.8f;

    bool isBouncing;

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (isBouncing || other.IsTrigger || !other.IsPlayer() || other.Body is not { Velocity.Y: < 0 } body) return;
        if (body.GameObject.GetInParents<VehicleForceCameraFollow>()!.GameObject.GetInChildren<VehicleJumperBehaviour>()
            is not { isOnGround: false })
            return;
        Need<TouchableObjectBehaviour>().Tap();
        StartRoutine(Bounce(body));
    }

    IEnumerator<Wait> Bounce(Rigidbody2D body)
    {
        isBouncing = true;
        Vector2 fall = body.Velocity;
        body.Velocity = new Vector2(MathF.Abs(fall.X) < Ahead ? Ahead : fall.X, fall.Y * -Kept);
        for (int i = 0; i < Pushes; i++)
        {
            yield return Wait.EndOfFrame;
            body.AddImpulse(new Vector2(0, additionalForce * body.Mass));
        }
        isBouncing = false;
    }

    protected override void OnDisable() => isBouncing = false;
}
