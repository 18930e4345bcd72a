namespace Pao.Racing;

/// <summary>The spring under a vehicle. Its own collider is a trigger that feels the ground.</summary>
[Requires(typeof(AudioSource))]
public sealed class VehicleJumperBehaviour : Component
{
    const int Pushes = 7;

    const float PushTime = 0.01f, Ahead = 0.25f, Backwards = -0.5f;

    /// <summary>The main one first.</summary>
    public required Rigidbody2D[] myJumpingVehicle;

    /// <summary>Several short pushes in place of one.</summary>
    public bool useSmoothJump = true;

    public float jumpForce, jumpRechargeDelay = 1;
    public Clip? jumpSound;
    public bool isOnGround, hasJustJumped;

    public SceneEvent OnJump { get; } = new();

    public void Jump()
    {
        if (!isOnGround || hasJustJumped)
        {
            Log.Info("JUMP: Not on ground / jump not recharged.");
            return;
        }
        Log.Info("JUMP!");
        hasJustJumped = true;
        CallLater(nameof(Recharge), jumpRechargeDelay);
        Need<AudioSource>().PlayOneShot(jumpSound);
        OnJump.Invoke();
        if (useSmoothJump) StartRoutine(JumpSmoothly());
        else foreach (Rigidbody2D body in myJumpingVehicle) body.AddImpulse(new Vector2(jumpForce));
    }

    protected override void OnTriggerStay2D(Collider2D other) => isOnGround |= Ground.Is(other);

    protected override void OnTriggerExit2D(Collider2D other) => isOnGround &= !Ground.Is(other);

    void Recharge() => hasJustJumped = false;

    IEnumerator<Wait> JumpSmoothly()
    {
        Rigidbody2D main = myJumpingVehicle[0];
        float ahead = main.Velocity.X < Backwards ? -Ahead : Ahead;
        for (int push = 0; push < Pushes; push++)
        {
            // All together: a body that is pushed first would have to lift the wheels.
            foreach (Rigidbody2D body in myJumpingVehicle)
                if (body != null && body.GameObject.GetInParents<BreakableVehicleController>() is not null)
                    body.AddForce(new Vector2(ahead, 1) * (body.Mass / main.Mass * jumpForce * Pushes));
            yield return Wait.Seconds(PushTime);
        }
    }
}
