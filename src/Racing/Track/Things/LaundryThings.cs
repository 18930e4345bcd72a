/*
 * Makes the five templates of the laundry land with a ThingBuilder and returns them as LandThings.
 * Flower, peg and dryer each get a looping rest animation and an act that a tap or a vehicle sets
 * off; the flower has a third animation for the time after. The dryer also carries a wind zone and
 * visible gusts as children, so that they go wherever it is placed.
 */
namespace Pao.Racing;

/// <summary>On washing day: flowers of foam, a clothes-peg that snaps, and a hair dryer that helps along.</summary>
static class LaundryThings
{
    const string Drawing = "laundry-things";

    static readonly Animation nod = new Animation("nod").Rotate("small", (0, -4), (1, 5), (2, -4)).Loop();

    /// <summary>
    /// The fluff swells to 1.3 and is gone at 0.3 seconds, while the stalk rocks on until 0.9.
    /// </summary>
    static readonly Animation puff = new Animation("puff").Sound(0, "bubbles").Rotate("small", (0, 0), (0.15f, 16), (0.5f, -8), (0.9f, 0))
        .Scale("puff", (0, 1), (0.12f, 1.3f), (0.3f, 0));

    /// <summary>
    /// Repeats the sway of nod key by key, but holds the fluff at size zero. Without that track the
    /// flower could show its fluff again after the act.
    /// </summary>
    static readonly Animation bare = new Animation("bare").Scale("puff", (0, 0)).Rotate("small", (0, -4), (1, 5), (2, -4)).Loop();

    static readonly Animation lurk = new Animation("lurk").Rotate("jaw-up", (0, 0), (1.4f, 7), (2.8f, 0)).Loop();

    /// <summary>
    /// The jaw shuts at 0.2, 0.43 and 0.66 seconds. The third bite starts the jump, which peaks at
    /// 0.85 and lands at 1.05, just when the squash begins; these times must be changed together.
    /// </summary>
    static readonly Animation snap = new Animation("snap").Sound(0.1f, "peg")
        .Rotate("jaw-up", (0, 0), (0.12f, 30), (0.2f, -2, Ease.InQuad), (0.35f, 30), (0.43f, -2, Ease.InQuad), (0.58f, 34),
            (0.66f, -2, Ease.InQuad), (0.8f, 0))
        .Move("middle", Axis.Y, (0.66f, 0), (0.85f, 0.7f, Ease.OutQuad), (1.05f, 0, Ease.InQuad)).Squash("middle", 1.05f, 0.15f);

    static readonly Animation blow = new Animation("blow").Rotate("dryer", (0, -2), (0.1f, 2), (0.2f, -2)).Loop();

    static readonly Animation roar = new Animation("roar").Sound(0, "dryer")
        .Rotate("dryer", (0, 0), (0.25f, 18, Ease.OutBack), (0.9f, 16), (1.2f, 0)).Scale("dryer", (0, 1), (0.2f, 1.15f), (1.2f, 1));

    public static LandThings Make(ThingBuilder things)
    {
        // The bubbles come before the flower because myPuff is required, and can be hung on it
        // only once it exists. They end up 1.7 above its foot.
        ParticleSystem bubbles = MakeBubbles(things);
        var foam = things.Make(new DandelionBehaviour { isDepletable = true, myPuff = bubbles }, Drawing, "small", nod, puff, bare);
        bubbles.GameObject.SetParent(foam.GameObject, keepWorldPlace: false);
        bubbles.LocalPosition = new Vector3(0, 1.7f, 0);
        foam.AnswersVehicles();

        var peg = things.Make(new TouchableObjectBehaviour(), Drawing, "middle", lurk, snap);
        peg.AnswersVehicles();

        var dryer = things.Make(new TouchableObjectBehaviour(), Drawing, "large", blow, roar);
        dryer.AnswersVehicles();
        GameObject wind = things.Scene.Add("wind", dryer.GameObject);
        // Offset by 4 and 7 wide, the zone covers x from 0.5 to 7.5, which is ahead of the dryer,
        // and heights from -0.5 to 4.5.
        wind.Add(new BoxCollider2D { Size = new Vector2(7, 5), Offset = new Vector2(4, 2), IsTrigger = true });
        wind.Add<WindForceAreaBehaviour>();
        GameObject gusts = things.Scene.Add("gusts", dryer.GameObject);
        gusts.LocalPosition = new Vector3(2.2f, 2.4f, 0);
        // These stream steadily, five at a time unit, instead of in one burst. They fade in and
        // out, and are painted one order above the dryer.
        gusts.Add(new ParticleSystem
        {
            Sprite = things.Scene.Sprite($"Track/{Drawing}.svg", "gust"),
            Rate = 5,
            Speed = (5, 8),
            Direction = (-6, 10),
            Lifetime = (0.7f, 1),
            Size = (0.8f, 1.5f),
            AlphaOverLife = [0, 0.8f, 0],
            Area = new Vector2(0.2f, 1.4f),
            SortingOrder = PaintOrders.Things + 1,
        });
        return new(foam.GameObject, peg.GameObject, dryer.GameObject, things.Make(Drawing, "backdrop", PaintOrders.Backdrop),
            Wayside.MakeLine(things));
    }

    /// <summary>
    /// The bubbles start in an upward fan, are slowed by drag and then rise on negative gravity.
    /// They don't play by themselves, but wait for DandelionBehaviour.React.
    /// </summary>
    static ParticleSystem MakeBubbles(ThingBuilder things) => things.Scene.Add("bubbles").Add(new ParticleSystem
    {
        Sprite = things.Scene.Sprite($"Track/{Drawing}.svg", "bubble"),
        SingleBurst = 9,
        PlaysByItself = false,
        Speed = (0.8f, 2),
        Direction = (20, 160),
        Gravity = -0.6f,
        Drag = 1.2f,
        Sway = 0.6f,
        Lifetime = (1.4f, 2.6f),
        Size = (0.15f, 0.45f),
        AlphaOverLife = [1, 1, 0],
        SortingOrder = PaintOrders.Candy,
    });
}
