/*
 * Builds the switched-off templates for candies, crystal, ramp and finish. The constructor makes
 * them all in one go through a ThingBuilder and hands them out as properties. Its local MakeCandy
 * gives each candy one of two burst templates to show when it is collected, so those bursts have
 * to be made first. The animations are shared static plans that address drawn pieces by name, so a
 * piece renamed in the drawing must be renamed here too.
 */
namespace Pao.Racing;

/// <summary>What every track has: candies, crystals, and books to jump from.</summary>
sealed class CommonThings
{
    const string Drawing = "common";

    const float WinnerX = 7;

    static readonly Animation bob = new Animation("bob").Move("candy", Axis.Y, (0, 0), (0.7f, 0.12f), (1.4f, 0))
        .Rotate("candy", (0, -5), (0.7f, 5), (1.4f, -5)).Loop();

    static readonly Animation glint = new Animation("glint").Move("crystal", Axis.Y, (0, 0), (1, 0.15f), (2, 0))
        .Scale("crystal", (0, 1), (0.1f, 1.08f), (0.3f, 1), (2, 1)).Loop();

    /// <summary>
    /// The crystal swells to 1.35, shrinks and is gone at 0.95 seconds. The last key holds it at
    /// nothing until 3, so it doesn't come back as soon as it has burst.
    /// </summary>
    static readonly Animation burst = new Animation("burst").Sound(0, "crystal")
        .Scale("crystal", (0, 1), (0.1f, 1.35f), (0.25f, 0.9f), (0.8f, 0.8f), (0.95f, 0, Ease.InBack), (3, 0));

    static readonly Animation flutter = new Animation("flutter").Scale("ramp-ribbon", Axis.Y, (0, 1), (0.3f, 0.75f), (0.6f, 1))
        .Rotate("ramp-ribbon", (0, -6), (0.3f, 8), (0.6f, -6)).Loop();

    static readonly Animation wave = new Animation("wave").Scale("goal-cloth", Axis.Y, (0, 1), (0.8f, 0.93f), (1.6f, 1))
        .Rotate("goal-cake", (0, -2), (0.8f, 2), (1.6f, -2)).Loop();

    /// <summary>
    /// The snail chews during the first 1.2 seconds and its eyes swing mostly after that. Both
    /// tracks end at 2.6 on the angle they began with, so the loop closes without a jerk.
    /// </summary>
    static readonly Animation eat = new Animation("eat")
        .Rotate("winner-snail", (0, 0), (0.4f, -7), (0.55f, -5), (0.7f, -7), (0.85f, -5), (1.2f, 0), (2.6f, 0))
        .Rotate("winner-eyes", (0, 0), (1.4f, 6), (2, -6), (2.6f, 0)).Loop();

    static readonly Animation boast = new Animation("boast").Sound(0, "snail")
        .Hop("winner-snail", 0, 0.4f, 0.5f)
        .Rotate("winner-eyes", (0, 0), (0.2f, 20), (0.5f, -20), (0.8f, 0)).Squash("winner-snail", 0.4f, 0.15f);

    /// <summary>What vehicles roll up on, and fly off from.</summary>
    static readonly Vector2[] slope = [new(0, -0.08f), new(1.2f, 0.2f), new(3.4f, 1.1f), new(4.1f, -0.3f)];

    public CommonThings(ThingBuilder things)
    {
        GameObject shards = Burst(things, "shard", 5), sparks = Burst(things, "spark", 7);
        Candy = MakeCandy(CandyType.RedCandy);
        AnimalCandy = MakeCandy(CandyType.CharacterCandy).Need<CollectibleItemBehaviour>();

        // The generic Make puts its things at PaintOrders.Things, so PutAt has to move the crystal
        // to the order of the candies afterwards.
        Crystal = things.Make(new TouchableDiamondBehaviour
        {
            isDepletable = true,
            spawnPrefab = MakeCandy(CandyType.DiamondCandy, "shard"),
            spawnAmount = 4,
        }, Drawing, "crystal", glint, burst).GameObject.PutAt(PaintOrders.Candy);

        Ramp = things.Make(Drawing, "ramp");
        Ramp.Add<AnimationPlayer>().Add(flutter);
        GameObject pages = things.Scene.Add(Ground.Name, Ramp);
        // The edge starts 0.08 below the ground, so that wheels meet no step, climbs to 1.1 at x =
        // 3.4 and drops to -0.3 at x = 4.1, below the ground again.
        pages.Add(new EdgeCollider2D { Points = slope, Material = Ground.Material });
        pages.Add(new EffectOnCollisionOverrideEffect { collisionEffect = Burst(things, "scrap", 5, "air", size: 0.35f) });

        Goal = things.Make(Drawing, "goal");
        Goal.Add<AnimationPlayer>().Add(wave);
        // Centred at a height of 10 and 30 tall, it reaches from -5 to 25, so a vehicle that flies
        // over the finish still crosses it.
        Goal.Add(new BoxCollider2D { Size = new Vector2(1, 30), Offset = new Vector2(0, 10), IsTrigger = true });
        Goal.Add<FinishLineBehaviour>();
        GameObject winner = things.Make(new TouchableObjectBehaviour(), Drawing, "winner", eat, boast).GameObject;
        // Make leaves the winner switched off, so it is switched on here; otherwise a copied goal
        // would stand there without its snail. It still shows only while the goal is on.
        winner.SetParent(Goal, keepWorldPlace: false);
        (winner.LocalPosition, winner.IsActive) = (new Vector3(WinnerX, 0, 0), true);

        GameObject MakeCandy(CandyType type, string piece = "candy")
        {
            GameObject candy = things.Make(Drawing, piece, PaintOrders.Candy);
            // The bob animation moves a piece called "candy", which the shard of the crystal
            // doesn't have.
            if (piece == "candy") candy.Add<AnimationPlayer>().Add(bob);
            candy.Add(new CircleCollider2D { Radius = 0.5f, IsTrigger = true });
            candy.Add(new CollectibleItemBehaviour { myType = type, myCollectEffect = type == CandyType.DiamondCandy ? shards : sparks });
            candy.AddOnTap<TouchableCandyBehaviour>(c => c.Tap());
            return candy;
        }
    }

    public GameObject Candy { get; }

    public CollectibleItemBehaviour AnimalCandy { get; }

    public GameObject Crystal { get; }

    public GameObject Ramp { get; }

    /// <summary>With the snail, which is always there already.</summary>
    public GameObject Goal { get; }

    /// <summary>Small things that fly off in all directions, once.</summary>
    public static GameObject Burst(ThingBuilder things, string piece, int count, string drawing = Drawing, float size = 0.5f)
    {
        // The template stays off so that it doesn't fly apart itself; a copy has to be switched
        // on.
        GameObject burst = things.Scene.Add($"{piece}s", null);
        burst.IsActive = false;
        burst.Add(new ParticleSystem
        {
            Sprite = things.Scene.Sprite($"Track/{drawing}.svg", piece),
            SingleBurst = count,
            Speed = (2, 5),
            Direction = (0, 360),
            Drag = 3,
            Lifetime = (0.5f, 0.8f),
            Size = (size * 0.5f, size),
            Angle = (0, 360),
            Spin = (-200, 200),
            SizeOverLife = [0.5f, 1, 0.8f, 0],
            SortingOrder = PaintOrders.Candy,
        });
        // The longest particle lives 0.8 seconds, so a lifeTime of 1 doesn't cut the burst short.
        burst.Add(new SuicidalBehaviour { lifeTime = 1 });
        return burst;
    }
}
