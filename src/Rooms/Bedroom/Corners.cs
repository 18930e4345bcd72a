/*
 * Holds the short animations of the bedroom's small props, each a chain of sounds and keys on
 * named pieces with times in seconds. BedroomScene hands them to the props when it furnishes the
 * room. Those that serve several props are methods which build piece or sound names from their
 * argument, and Blink and Pull add the keys that are repeated for bulbs and drawers.
 */
namespace Pao.Rooms.Bedroom;

/// <summary>What lies, stands and hangs around.</summary>
static class Corners
{
    public static readonly Animation Plump = new Animation("plump").Sound(0, "pillow").Squash("", 0, 0.25f);

    /// <summary>
    /// The feather is shown only from 0.1 to 3 s, the same span as its flight, so its return to the
    /// start is never seen. It tilts to 30 and -30 degrees in turn as it drifts right and left.
    /// </summary>
    public static readonly Animation Feather = new Animation("feather")
        .Sound(0, "pillow")
        .Squash("", 0, 0.25f)
        .Show("feather", (0, false), (0.1f, true), (3, false))
        .Move("feather", (0.1f, 0, 0), (0.5f, 0.4f, 1.1f, Ease.OutQuad), (1.1f, -0.3f, 0.8f), (1.7f, 0.4f, 0.45f), (2.3f, -0.2f, 0.1f),
            (3, 0.2f, -0.3f))
        .Rotate("feather", (0.1f, 0), (0.5f, 30), (1.1f, -30), (1.7f, 30), (2.3f, -30), (3, 0));

    /// <summary>Three drawers, three notes. The sock has been there for ever.</summary>
    public static readonly Animation Drawers = new Animation("drawers")
        .Sound(0, "drawer-1").Sound(0.2f, "drawer-2").Sound(0.4f, "drawer-3")
        .Pull("drawer-1", 0).Pull("drawer-2", 0.2f).Pull("drawer-3", 0.4f).Swing("sock", 12);

    /// <summary>A giraffe who always wants to be a little taller.</summary>
    public static readonly Animation Stretch = new Animation("stretch")
        .Sound(0, "giraffe-grows").Sound(2.3f, "giraffe-shrinks")
        .Scale("giraffe", Axis.Y, (0, 1), (0.15f, 0.96f), (0.9f, 1.5f, Ease.OutBack), (2.3f, 1.5f), (2.7f, 1, Ease.InOutQuad))
        .Move("giraffe-head", Axis.Y, (0, 0), (0.15f, -0.09f), (0.9f, 1.13f, Ease.OutBack), (2.3f, 1.13f), (2.7f, 0, Ease.InOutQuad))
        .Rotate("giraffe-head", (0.9f, 0), (1.2f, 14), (1.5f, 14), (1.8f, -14), (2.1f, -14), (2.3f, 0));

    /// <summary>
    /// Two hops, the second lower, meet at 0.55 s. The turn reaches -270 degrees there and -360 at
    /// 0.95 s, so the dice lands upright. BedroomScene waits 1.1 s before it opens a game, which
    /// must stay longer than this.
    /// </summary>
    public static readonly Animation Throw = new Animation("throw").Sound(0, "dice")
        .Hop("dice-body", 0, 0.55f, 1.9f).Hop("dice-body", 0.55f, 0.95f, 0.7f).Squash("dice-body", 0.95f, 0.1f)
        .Rotate("dice-body", (0, 0), (0.55f, -270, Ease.Linear), (0.95f, -360, Ease.OutSine));

    /// <summary>
    /// The second bulb starts 0.15 s after the first, so they dim by turns: the first at 0.1, 0.4
    /// and 0.7 s, the second at 0.25, 0.55 and 0.85 s.
    /// </summary>
    public static Animation Twinkle(string lights) => new Animation("twinkle")
        .Sound(0, "twinkle")
        .Swing("", 3, 1.8f)
        .Blink(lights + "-1", 0).Blink(lights + "-2", 0.15f);

    /// <summary>
    /// Two stretches, the second smaller, while it leans one way and then the other; all is back in
    /// place by 1 s.
    /// </summary>
    public static readonly Animation Owl = new Animation("owl")
        .Sound(0, "owl")
        .Scale("", Axis.Y, (0, 1), (0.15f, 1.15f, Ease.OutBack), (0.4f, 1), (0.55f, 1.12f), (0.9f, 1))
        .Rotate("", (0, 0), (0.2f, 10), (0.6f, -10), (1, 0));

    public static readonly Animation Sway = new Animation("sway").Sound(0, "twinkle").Swing("", 14);

    public static readonly Animation Rustle = new Animation("rustle").Sound(0, "page-turn").Swing("", 7);

    /// <summary>It lets go of one leaf, and has another at once.</summary>
    public static readonly Animation Leaf = new Animation("leaf")
        .Sound(0, "page-turn").Sound(0.1f, "drawer-1")
        .Swing("branch", 14, 1.8f).Squash("jug", 0, 0.08f)
        .Show("leaf", (0, false), (0.1f, true), (2.8f, false))
        .Move("leaf", (0.1f, 0, 0), (0.8f, 0.5f, -0.7f), (1.5f, -0.2f, -1.6f), (2.2f, 0.4f, -2.6f), (2.8f, 0.1f, -3.4f))
        .Rotate("leaf", (0.1f, 0), (0.8f, -50), (1.5f, 40), (2.2f, -50), (2.8f, 10))
        .Fade("leaf", (0.1f, 1), (2.4f, 1), (2.8f, 0));

    /// <summary>
    /// It starts and ends at 0 degrees, so that its 6 seconds can be repeated without a jerk. The
    /// loop is added where the twig is furnished.
    /// </summary>
    public static readonly Animation Wind = new Animation("wind").Rotate("", (0, 0), (1.6f, 3), (3.1f, -1), (4.4f, 2), (6, 0));

    /// <summary>A fish on dry land.</summary>
    public static Animation Flop(int fish) => new Animation("flop")
        .Sound(0, $"slipper-{fish}").Sound(0.5f, $"slipper-{fish}")
        .Hop("", 0, 0.42f, 0.7f).Hop("", 0.42f, 0.82f, 0.45f)
        .Rotate("", (0, 0), (0.2f, -22), (0.42f, 8), (0.62f, 18), (0.82f, -4), (0.95f, 0))
        .Squash("", 0.82f, 0.12f);

    /// <summary>
    /// Three dips to 0.15, each 0.3 s after the last. The closing key at 1.8 s matches the length
    /// of the swing in Twinkle, and time must stay below 0.9 to keep the keys in order.
    /// </summary>
    static Animation Blink(this Animation animation, string bulbs, float time) => animation.Fade(bulbs,
        (time, 1), (time + 0.1f, 0.15f), (time + 0.3f, 1), (time + 0.4f, 0.15f), (time + 0.6f, 1), (time + 0.7f, 0.15f), (time + 0.9f, 1),
        (1.8f, 1));

    /// <summary>
    /// Moving down a little and growing by 6 percent makes the drawer seem to come forward. It is
    /// out from time + 0.1 to time + 0.4 and shut at time + 0.6: drawer-3, pulled at 0.4, opens
    /// just as drawer-1 starts to close, and is shut at 1 s.
    /// </summary>
    static Animation Pull(this Animation animation, string drawer, float time) => animation
        .Move(drawer, Axis.Y, (time, 0), (time + 0.1f, -0.08f, Ease.OutBack), (time + 0.4f, -0.08f), (time + 0.6f, 0))
        .Scale(drawer, (time, 1), (time + 0.1f, 1.06f, Ease.OutBack), (time + 0.4f, 1.06f), (time + 0.6f, 1));
}
