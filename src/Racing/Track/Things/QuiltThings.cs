/*
 * Makes the templates of the quilt land and returns them as LandThings. Flower and toes are
 * touchable things with a rest animation and an act. The wool is built differently, in MakeWool,
 * because physics moves it instead of an animation: a still holder keeps the place while the ball
 * inside it rolls.
 */
namespace Pao.Racing;

/// <summary>Beside the quilt: flowers of buttons, wool that runs away, and the toes of somebody very large.</summary>
static class QuiltThings
{
    const string Drawing = "quilt-things";

    static readonly Animation nod = new Animation("nod").Rotate("small", (0, -3), (1.2f, 3), (2.4f, -3)).Loop();

    /// <summary>
    /// Two whole turns end at 720, which looks like 0, so the jump back at 1.401 seconds can't be
    /// seen and leaves nothing to unwind.
    /// </summary>
    static readonly Animation spin = new Animation("spin").Sound(0, "button")
        .Rotate("small-head", (0, 0), (1.4f, 720, Ease.OutCubic), (1.401f, 0)).Swing("small", 9, 1.4f);

    static readonly Animation sleep = new Animation("sleep").Scale("blanket", Axis.Y, (0, 1), (1.8f, 1.03f), (3.6f, 1)).Loop();

    /// <summary>
    /// Each toe starts 0.06 seconds after its neighbour, from 0 for the first to 0.24 for the
    /// fifth, so the wriggle runs along the foot. The sigh comes at 1.3, after the last toe has
    /// come to rest at 1.2.
    /// </summary>
    static readonly Animation tickle = new Animation("tickle").Sound(0, "giggle")
        .Rotate("toe-1", (0, 0), (0.1f, 14), (0.25f, -8), (0.4f, 14), (0.55f, -8), (0.8f, 0))
        .Rotate("toe-2", (0.06f, 0), (0.16f, 12), (0.31f, -9), (0.46f, 12), (0.61f, -9), (0.9f, 0))
        .Rotate("toe-3", (0.12f, 0), (0.22f, 10), (0.37f, -10), (0.52f, 10), (0.67f, -10), (1, 0))
        .Rotate("toe-4", (0.18f, 0), (0.28f, 9), (0.43f, -12), (0.58f, 9), (0.73f, -12), (1.1f, 0))
        .Rotate("toe-5", (0.24f, 0), (0.34f, 8), (0.49f, -18), (0.64f, 8), (0.79f, -18), (1.2f, 0))
        .Squash("large", 1.1f, 0.08f).Sound(1.3f, "giant-sigh").Lasts(1.7f);

    static readonly Color[] buttons =
        [new(0xFF, 0xE0, 0x8F), new(0xA9, 0xD6, 0xC4), new(0xA6, 0xD3, 0xDC), new(0xF5, 0x8E, 0x6C), Color.White];

    public static LandThings Make(ThingBuilder things)
    {
        var flower = things.Make(new TouchableObjectBehaviour(), Drawing, "small", nod, spin);
        // Only the head is tinted, and the stalk keeps its drawn colour. The colour is picked in
        // Start, so each copy gets its own. The drawing must have a piece of this name.
        flower.GameObject.FindAnywhere("small-head")!.Add(new RandomColorBehaviour { myColors = buttons });
        flower.AnswersVehicles();

        var toes = things.Make(new TouchableObjectBehaviour(), Drawing, "large", sleep, tickle);
        toes.AnswersVehicles();
        return new(flower.GameObject, MakeWool(things), toes.GameObject, things.Make(Drawing, "backdrop", PaintOrders.Backdrop),
            Wayside.MakeBalloons(things));
    }

    static GameObject MakeWool(ThingBuilder things)
    {
        const float radius = 0.84f;
        // The drawn piece becomes the rolling body, and the empty object around it stays where it
        // was put.
        GameObject place = things.Make(Drawing, "middle"), ball = place.Children[0];
        // Raised by its own radius, the ball touches the ground at height 0 instead of being half
        // sunk in it.
        ball.LocalPosition = new Vector3(0, radius, 0);
        ball.Add(new Rigidbody2D { Mass = 2, AngularDrag = 0.3f });
        ball.Add(new CircleCollider2D { Radius = radius });
        // In a layer that vehicles meet, which the ball itself is not.
        things.Scene.Add("feeler", ball).Add(new CircleCollider2D { Radius = radius + 0.6f, IsTrigger = true, Density = 0 });
        ball.AddOnTap(new TouchableRollableBehaviour
        {
            tapAudio = things.Sound("wool"),
            myDestroyEffect = CommonThings.Burst(things, "spark", 9),
        }, r => r.Tap());
        return place;
    }
}
