namespace Pao.Goos.Meadow;

/// <summary>Lets things fall, once the game's own rules have said that nothing does.</summary>
public sealed class Weather : Component
{
    public Vector2 gravity;

    protected override void Start() => Physics2D.Gravity = gravity;
}

/// <summary>Throws up whoever lands on it, nearly as high as they fell.</summary>
public sealed class Trampoline : Component
{
    /// <summary>Much of it gets lost in the jelly.</summary>
    const float Gain = 1.55f, Most = 19, Slip = 0.5f;

    public required GameObject drawn;
    public required Clip boing;

    double lastTime;

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        if (Time.Now - lastTime < 0.3f || collision.OtherBody is not { } hit) return;
        Rigidbody2D body = hit.GameObject.Tag == "Goo" ? hit : hit.GameObject.Parent?.Get<Rigidbody2D>() ?? hit;
        if (body.Velocity.Y > -1.5f || body.Position.Y < Position.Y) return;
        lastTime = Time.Now;
        float speed = MathF.Min(-body.Velocity.Y * Gain, Most);
        foreach (Rigidbody2D part in body.GameObject.GetAllInChildren<Rigidbody2D>()) part.Velocity = new Vector2(part.Velocity.X, speed);
        if (body.GameObject.GetInChildren<TouchHandleScript>() is { } handle) handle.IgnoreTouchForSeconds(Slip); // out of any hand
        Wobble();
    }

    /// <summary>Also under a finger.</summary>
    public void Wobble()
    {
        Sound.Play(boing);
        drawn.PunchScale(new Vector3(0.12f, -0.3f, 0), 0.7f);
    }
}

/// <summary>A finger pushes it down where it touches, and throws up whoever sits at the other end.</summary>
public sealed class Seesaw : Component, IPointerDown
{
    const float Push = 65;

    public required Clip knock;

    protected override void Awake() => TouchArea.Ensure(GameObject);

    void IPointerDown.OnPointerDown(Gesture gesture)
    {
        Vector2 place = gesture.WorldPoint(-Camera.Main!.Position.Z).ToVector2();
        if (Physics2D.OverlapPoint(place, 1u << GooLayers.Handle) is not null) return; // It takes the goo that sits there.
        Sound.Play(knock);
        Need<Rigidbody2D>().AddImpulse(new Vector2(0, -Push), place);
    }
}

/// <summary>Not a hill at all. It goes to sleep again.</summary>
public sealed class SleepyHill : Component
{
    const float Patience = 2.5f;

    public required GameObject asleep, awake;
    public required Clip yawn;

    public void Wake()
    {
        CancelCalls();
        (asleep.IsActive, awake.IsActive) = (false, true);
        Sound.Play(yawn);
        GameObject.PunchScale(new Vector3(0.02f, 0.05f, 0), 0.8f);
        CallLater(nameof(Sleep), Patience);
    }

    void Sleep() => (asleep.IsActive, awake.IsActive) = (true, false);
}

/// <summary>Rings when it is touched, and when a goo flies by.</summary>
public sealed class BellFlower : Component
{
    public required Clip note;

    public void Ring()
    {
        Sound.Play(note);
        GameObject.ShakeRotation(16, 0.9f);
    }
}

public sealed class Visited : Component
{
    public required BellFlower bell;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Goo") bell.Ring();
    }
}
