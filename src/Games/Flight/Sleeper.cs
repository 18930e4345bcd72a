namespace Pao.Games.Flight;

/// <summary>
/// Lies in the way, fast asleep, and makes room without waking up when the bird comes close. Who is hit all the same sits up, has
/// forgotten it a moment later, and sleeps lighter on the next flight.
/// </summary>
public sealed class Sleeper : Component
{
    const float Sees = 3.4f, Haste = 0.16f, Kindness = 0.5f;

    /// <summary>Without any help, and at most.</summary>
    const float Room = 0.55f, AllRoom = 1.6f;

    /// <summary>After so many bumps nobody is hard any more.</summary>
    const int Patience = 3;

    /// <summary>How far it floats up, and which part of its height it gives up.</summary>
    public float lift, duck;

    public Animator figure = null!;

    Vector3 home;
    float room, speed;

    protected override void Start()
    {
        home = LocalPosition;
        Get<Collider2D>()!.Enabled = GameControl.instance.bumps < Patience;
    }

    protected override void Update()
    {
        Bird bird = Bird.instance;
        bool isClose = !bird.isDead && MathF.Abs(Position.X - bird.Position.X) < Sees;
        float wanted = isClose ? MathF.Min(Room + Kindness * GameControl.instance.bumps, AllRoom) : 0;
        if (wanted == room && speed == 0) return;
        room = Damping.Towards(wanted, room, ref speed, Haste, Time.Delta);
        if (MathF.Abs(wanted - room) < 0.001f) (room, speed) = (wanted, 0);
        LocalPosition = home + new Vector3(0, lift * room, 0);
        LocalScale = new Vector3(1 + duck * room / 3, 1 - duck * room, 1);
    }

    protected override void OnCollisionEnter2D(Collision2D collision) => figure.Play(FlightActs.Woken);
}
