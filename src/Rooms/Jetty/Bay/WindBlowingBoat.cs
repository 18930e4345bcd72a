namespace Pao.Rooms.Jetty;

/// <summary>Sails before the wind from shore to shore. Whoever waits at a shore comes along, and gets off at the next one.</summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(Animator))]
public sealed class WindBlowingBoat : Component
{
    const float SailAnimationSpeed = 1.5f;

    public WindBlowingCloudController cloudController = null!;

    /// <summary>Where there is wind.</summary>
    public required Collider2D windArea;

    public required ShoreController shoreLeft, shoreRight;
    public required GameObject sail, passenger;

    bool inWindArea;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();
    Animator Animator => field ??= Need<Animator>();

    public bool boatHasPassenger => passenger.IsActive;

    public void OnTouchStart() => cloudController.Alert();

    protected override void OnTriggerEnter2D(Collider2D other) => inWindArea |= other == windArea;

    protected override void OnTriggerExit2D(Collider2D other) => inWindArea &= other != windArea;

    protected override void FixedUpdate()
    {
        Animator.Speed = inWindArea ? SailAnimationSpeed : 1;
        if (!inWindArea) return;
        Body.AddForce(cloudController.windDirection * cloudController.windStrength);
        sail.LocalScale = new Vector3(cloudController.windDirection.X, 1, 1);
    }

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        if (collision.Other.Get<ShoreController>() is not { } shore) return;
        shore.PlayShoreSound();
        if (shore.HasPassenger == boatHasPassenger) return;
        passenger.IsActive = shore.HasPassenger;
        if (boatHasPassenger)
        {
            shore.HidePassenger();
            passenger.LocalScale = new Vector3(shore == shoreRight ? -1 : 1, 1, 1);
            passenger.PunchScale(0.25f, 0.7f);
        }
        else shore.ShowPassenger();
    }
}
