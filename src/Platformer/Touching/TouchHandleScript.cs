namespace Pao.Platformer;

/// <summary>Where a goo is held. Pulls its body after the grabber.</summary>
public sealed class TouchHandleScript : Component
{
    const float Reach = 3, HighestSpeed = 3;

    public float forceMultiplier = 1;
    Rigidbody2D body = null!;
    TouchGrabberScript? touch;

    public bool TouchActive => touch is not null;

    protected override void Start() => body = GameObject.Parent!.Get<Rigidbody2D>()!;

    public bool StartTouch(TouchGrabberScript grabber)
    {
        if (TouchActive) return false;
        touch = grabber;
        return true;
    }

    public void TouchStopped() => touch = null;

    protected override void FixedUpdate()
    {
        if (touch is null) return;
        Vector2 pull = Shorten(touch.Position.ToVector2() - body.Position.ToVector2(), Reach);
        body.AddForce(pull * (forceMultiplier * 250 * 25 * Time.FixedStep));
        body.Velocity = Shorten(body.Velocity, HighestSpeed);
    }

    static Vector2 Shorten(Vector2 v, float length) => v.LengthSquared() > length * length ? Vector2.Normalize(v) * length : v;
}
