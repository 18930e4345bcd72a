namespace Pao.Goos;

/// <summary>A cushion full of springs. It throws the bouncy goo from bumper to bumper, high over everything.</summary>
public sealed class PinballCushion : Component
{
    const float Hop = 0.42f, HigherEachTime = 1.12f;

    public required Vector2[] way;

    /// <summary>They stand on all places of the way but the last.</summary>
    public required GameObject[] bumpers;

    /// <summary>A springy door among them. While it is open he flies another way.</summary>
    public Collider2D? door;

    public required Vector2[] wayPastDoor;
    public required GameObject look;
    public required AudioSource boing;

    bool isFlying;

    public void Wobble()
    {
        boing.Pitch = 0.8f;
        boing.Play();
        look.PunchScale(0.2f, 0.5f);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo") return;
        Wobble();
        if (!isFlying && other.GameObject.Name == GooKind.Bouncy && other.Body is { } body) StartRoutine(Throw(body));
    }

    IEnumerator<Wait> Throw(Rigidbody2D body)
    {
        isFlying = true;
        yield return Wait.For(Flight.Along(door is { IsTrigger: true } ? wayPastDoor : way, body, Hop, Hit));
        isFlying = false;
    }

    void Hit(int place)
    {
        boing.Pitch = MathF.Pow(HigherEachTime, place + 1);
        boing.Play();
        if (place < bumpers.Length) bumpers[place].PunchScale(0.25f, 0.6f);
    }
}
