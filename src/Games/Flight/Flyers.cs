/*
 * Builds the bird, the mouse and the sender from the pieces of one artwork and wires up their
 * components. Hang moves a piece out of the artwork onto a scene object, and later lookups of that
 * piece meet it where it now hangs. AddMouse has to run first: AddBird takes the component it
 * returns and searches for the "hand" and "roof" that it adds. Teach describes the bird's
 * animation states, which are switched by names that Bird declares.
 */
using Mox.Kaprio;

namespace Pao.Games.Flight;

/// <summary>Puts together who sends, who brings and who waits for the letter.</summary>
sealed class Flyers(SceneBuilder scene, Artwork post, GameObject land)
{
    const float Ground = -3.95f, MouseAt = 169.3f;

    static readonly Vector3 start = new(-4, 0.3f, -1);

    public Bird AddBird(HiiriAnimReveiver mouse)
    {
        // The letter's place hangs on tilt, so the envelope leans with the bird. The heap hangs on
        // the bird itself and stays level.
        GameObject bird = scene.Add("Bird_bullfinch"), tilt = scene.Add("tilt", bird), feet = scene.Add("letter's place", tilt);
        bird.LocalPosition = start;
        feet.LocalPosition = new Vector3(0.1f, -0.25f, 0);
        Hang("envelope", feet, Vector3.Zero, 0.7f);
        Hang("bullfinch", tilt, Vector3.Zero, 0.66f);
        // Hang switches on whatever it hangs, so the heap has to be switched off afterwards.
        Hang("heap", bird, new Vector3(0.15f, -0.75f, 0), 1).IsActive = false;

        bird.Add(new Rigidbody2D { GravityScale = 0.42f, Drag = 1, IsSmooth = true });
        bird.Add(new CircleCollider2D { Radius = 0.48f });
        bird.Add<Animator>(Teach);
        ParticleSystem puff = AddPuff(bird);
        return bird.Add(new Bird
        {
            hiiriAnim = mouse.Need<Animator>(),
            hiiriLeftHand = post.Piece("mouse-hand-left").Find("hand")!,
            kirjekuori = post.Piece("envelope"),
            tilt = tilt,
            heap = post.Piece("heap"),
            puff = puff,
            audioBirdFlapWings = new SimpleAudio(scene.Sound("flap-1"), scene.Sound("flap-2")) { pitch = new RangedFloat(0.95f, 1.08f) },
            roof = post.Piece("home").Find("roof")!,
            audioBirdHit = [scene.Sound("hit-1"), scene.Sound("hit-2"), scene.Sound("hit-3")],
            hop = scene.Sound("snow"),
            collectItemAudio = Speaker("light"),
        });
    }

    public HiiriAnimReveiver AddMouse(Artwork night)
    {
        GameObject garden = scene.Add("mouse's garden", land);
        (garden.LocalPosition, garden.LocalScale) = (new Vector3(MouseAt, Ground, 0), new Vector3(1.2f));
        // Read before the loop, because Hang overwrites the matchbox's own place and "tucked"
        // comes after it. The matchbox lands on the garden's origin, and the others keep their
        // drawn distance from it.
        Vector3 drawnAt = post.Piece("matchbox").LocalPosition;
        foreach (string piece in (string[])["home", "mouse", "matchbox", "tucked"])
            Hang(piece, garden, post.Piece(piece).LocalPosition - drawnAt, 1);
        post.Piece("home").LocalPosition = new Vector3(4.5f, 0, 0);
        post.Piece("mouse").LocalPosition -= new Vector3(0, 0.3f, 0);
        // Counted from the house, inside a garden scaled by 1.2: the roof is 1.2 * (4.5 - 2.5) =
        // 2.4 to the right of the garden's origin and 1.2 * 4.05 = 4.86 above it.
        scene.Add("roof", post.Piece("home")).LocalPosition = new Vector3(-2.5f, 4.05f, 0);
        post.Piece("tucked").IsActive = false;
        scene.Add("hand", post.Piece("mouse-hand-left")).LocalPosition = new Vector3(-0.62f, 0.62f, 0);

        garden.Add<Animator>(a =>
        {
            a.State(HiiriAnimReveiver.Sleepless, FlightActs.Awake).To("Catch").When(HiiriAnimReveiver.GetEnvelope);
            a.State("Catch", FlightActs.Catch).To("TuckedIn");
            // No transition leads out of here. WaitAwake brings her back by playing the first
            // state directly.
            a.State("TuckedIn", FlightActs.TuckedIn);
        });
        var mouse = garden.Add(new HiiriAnimReveiver
        {
            complaint = garden.AddSound(scene.Sound("flight-awake")),
            kirjekuori = post.Piece("envelope"),
            moonAwake = night.Piece("moon-awake"),
            moonAsleep = night.Piece("moon-asleep"),
            joy = scene.Sound("flight-joy"),
        });
        garden.HopOnPress().OnPress(mouse, m => m.Complain());
        return mouse;
    }

    /// <summary>Silke wrote the letter, and waves until he is out of sight.</summary>
    public void AddSender()
    {
        Hang("postbox", land, new Vector3(-6.1f, Ground, 0), 0.9f).HopOnPress();
        GameObject place = scene.Add("sender's place", land);
        place.LocalPosition = new Vector3(-8, Ground - 0.3f, 0);
        scene.Friend("silke", place).Face(right: true);
    }

    public AudioSource Speaker(string sound) =>
        scene.Add(sound).AddSound(scene.Sound(sound));

    static void Teach(Animator bird)
    {
        AnimatorState glides = bird.State("glide", FlightActs.Glide), flaps = bird.State("flap", FlightActs.Flap);
        // A crash or a throw may interrupt gliding and flapping alike, so both get the same two
        // ways out.
        foreach (AnimatorState flies in (AnimatorState[])[glides, flaps])
        {
            flies.To("upended").When(Bird.Crashed).Fade(0.3f);
            flies.To("throw").When(Bird.ThrowEnvelope);
        }
        glides.To("flap").When(Bird.Flap);
        flaps.To("glide");
        // Needs both the end of the throw and AfterThrow. From "proud" he glides on once
        // AfterThrow is cleared, or settles down when Roosts is set.
        bird.State("throw", FlightActs.Throw).To("proud").When(Bird.AfterThrow).AtEnd();
        AnimatorState proud = bird.State("proud", FlightActs.Proud);
        proud.To("glide").Unless(Bird.AfterThrow);
        proud.To("roost").When(Bird.Roosts).Fade(0.2f);
        bird.State("roost", FlightActs.Roost).To("glide").Unless(Bird.Roosts);
        bird.State("upended", FlightActs.Upended).To("glide").Unless(Bird.Crashed);
    }

    ParticleSystem AddPuff(GameObject bird)
    {
        GameObject place = scene.Add("snow puff", bird);
        place.LocalPosition = new Vector3(0, -0.5f, 0);
        // With no rate, no loop and no start of its own it stays still until Bird, which is handed
        // it, plays it.
        return place.Add(new ParticleSystem
        {
            Sprite = scene.Sprite("post.svg", "snow-puff"),
            Rate = 0,
            Loops = false,
            PlaysByItself = false,
            Speed = (1.5f, 4),
            Direction = (40, 160),
            Gravity = 5,
            Lifetime = (0.4f, 0.8f),
            Size = (0.15f, 0.45f),
            SizeOverLife = [0.6f, 1, 0],
        });
    }

    GameObject Hang(string piece, GameObject on, Vector3 place, float size)
    {
        GameObject thing = post.Piece(piece);
        // The parent comes first, since place and size are meant relative to it.
        thing.SetParent(on);
        (thing.LocalPosition, thing.LocalScale, thing.IsActive) = (place, new Vector3(size), true);
        return thing;
    }
}
