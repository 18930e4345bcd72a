namespace Pao.Goos;

/// <summary>A cushion full of springs. It throws the bouncy goo from bumper to bumper, high over everything.</summary>
public sealed class JumpBoyncy : Component
{
    const float Hop = 0.42f, HigherEachTime = 1.12f;

    public Vector2[] way = [];

    /// <summary>They stand on all places of the way but the last.</summary>
    public GameObject[] bumpers = [];

    /// <summary>A springy door among them. While it is open he flies another way.</summary>
    public Collider2D? door;

    public Vector2[] wayPastDoor = [];
    public GameObject look = null!;
    public AudioSource boing = null!;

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
        if (!isFlying && other.GameObject.Name == "BouncyGoo" && other.Body is { } body) StartRoutine(Throw(body));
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

public static class PinballBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line with corners: from the cushion over all bumpers to where he lands.</param>
        /// <param name="into">The mark on which he lands, if there is something.</param>
        /// <param name="door">One that closes his way at one of the bumpers.</param>
        /// <param name="pastDoor">His way from the cushion while it is open.</param>
        public void Pinball(string mark, string? into = null, GameObject? door = null, string? pastDoor = null)
        {
            Vector2[] way = level.Plan.Line(mark);
            string cushion = level.Plan.AddSpot(mark + " cushion", way[0]), landing = into ?? level.Landing(way, mark);
            string past = pastDoor is null ? landing : level.Landing(level.Plan.Line(pastDoor), pastDoor);
            level.Riddle.When(cushion, "BouncyGoo", (now, goo) =>
                now.Move(goo, door is not null && now.IsOpen(door.Name) ? past : landing));

            GameObject spring = level.Scene.Add(cushion, level.Things);
            spring.Position = new Vector3(way[0], 0);
            GameObject look = level.Look("cushion", spring);
            level.Area(spring);
            var script = spring.Add<JumpBoyncy>(j =>
            {
                (j.way, j.look) = (way[1..], look);
                j.bumpers = [.. way[1..^1].Select(Bumper)];
                (j.door, j.wayPastDoor) = (door?.Get<BoxCollider2D>(), pastDoor is null ? [] : level.Plan.Line(pastDoor)[1..]);
                (j.boing = spring.Add<AudioSource>()).Clip = level.Sound("spring");
            });
            look.OnTap(script, j => j.Wobble());

            GameObject Bumper(Vector2 place, int i)
            {
                GameObject bumper = level.Scene.Add($"{mark} bumper {i + 1}", level.Things);
                bumper.Position = new Vector3(place, 0);
                // A door is a bumper, too.
                if (door is null || Vector2.Distance(place, level.Plan.Spot(door.Name)) > 1) level.Look("bumper", bumper);
                return bumper;
            }
        }

        string Landing(Vector2[] way, string mark)
        {
            string landing = level.Plan.AddSpot(mark + " landing", way[^1]);
            level.Riddle.AddSpot(landing);
            return landing;
        }
    }
}
