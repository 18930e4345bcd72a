namespace Pao.Games.Flight;

/// <summary>
/// Lies in the way, fast asleep, and makes room without waking up when the bird comes close. Who is hit all the same sits up, has
/// forgotten it a moment later, and makes more room on the next flight.
/// </summary>
public sealed class Sleeper : Component
{
    const float Sees = 3.4f, Haste = 0.16f;

    /// <summary>How much room there is at first, and how much more after each bump.</summary>
    const float Room = 0.55f, Kindness = 0.5f;

    /// <summary>After so many bumps nobody is hard any more.</summary>
    const int Patience = 3;

    /// <summary>How far it floats up, and which part of its height it gives up.</summary>
    public float lift, duck;

    /// <summary>What is seen of it.</summary>
    public required GameObject shape;

    public required Animator figure;

    float most, room, speed;

    /// <summary>The bird only ever meets it when it has made room, so that is how large its collider is from the start.</summary>
    protected override void Start()
    {
        int bumps = Math.Min(GameControl.instance.bumps, Patience);
        most = Room + Kindness * bumps;
        BoxCollider2D body = Need<BoxCollider2D>();
        body.Enabled = bumps < Patience;
        Vector2 low = new(1, 1 - duck * most);
        (body.Size, body.Offset) = (body.Size * low, body.Offset * low + new Vector2(0, lift * most));
    }

    protected override void Update()
    {
        Bird bird = Bird.instance;
        float wanted = !bird.isDead && MathF.Abs(Position.X - bird.Position.X) < Sees ? most : 0;
        if (wanted == room && speed == 0) return;
        room = Damping.Towards(wanted, room, ref speed, Haste, Time.Delta);
        if (MathF.Abs(wanted - room) < 0.001f) (room, speed) = (wanted, 0);
        shape.LocalPosition = new Vector3(0, lift * room, 0);
        shape.LocalScale = new Vector3(1 + duck * room / 3, 1 - duck * room, 1);
    }

    protected override void OnCollisionEnter2D(Collision2D collision) => figure.Play(FlightActs.Woken);
}
