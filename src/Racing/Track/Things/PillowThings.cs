/*
 * Makes the templates of the bed land: a star, a slipper, a moon, a backdrop and a heap. Star and
 * slipper answer taps and vehicles alike, while the moon is only set up for taps. Its wink calls
 * MoonLight by method name at fixed moments, and MoonLight passes the call on to the lighting of
 * the race.
 */
namespace Pao.Racing;

/// <summary>In bed: stars that ring, a slipper that can't stay awake, and the moon on its string.</summary>
static class PillowThings
{
    const string Drawing = "pillows-things";

    static readonly Animation twinkle = new Animation("twinkle").Scale("star", (0, 0.95f), (0.7f, 1.06f), (1.4f, 0.95f))
        .Rotate("small", (0, -3), (0.7f, 3), (1.4f, -3)).Loop();

    /// <summary>
    /// After a full turn the angle jumps from 360 to 0 within a thousandth of a second. Both look
    /// the same, so nobody sees it, and the star needn't unwind when it goes back to rest.
    /// </summary>
    static readonly Animation chime = new Animation("chime").Sound(0, "star")
        .Rotate("star", (0, 0), (0.9f, 360, Ease.OutCubic), (0.901f, 0)).Scale("star", (0, 1), (0.15f, 1.4f), (0.9f, 1));

    static readonly Animation doze = new Animation("doze").Scale("upper", Axis.Y, (0, 1), (1.6f, 1.05f), (3.2f, 1)).Loop();

    static readonly Animation yawn = new Animation("yawn").Sound(0.1f, "yawn")
        .Rotate("upper", (0, 0), (0.7f, -26, Ease.OutQuad), (1.4f, -28), (1.7f, 2), (1.9f, 0))
        .Scale("upper", (0, 1), (0.7f, 1.08f), (1.4f, 1.08f), (1.7f, 1)).Squash("middle", 1.75f, 0.08f);

    static readonly Animation sway = new Animation("sway").Rotate("moon", (0, -3), (1.8f, 3), (3.6f, -3))
        .Rotate("string", (0, 5), (1.8f, -5), (3.6f, 5)).Loop();

    /// <summary>
    /// The string is pulled first and the moon follows 0.05 seconds later. The eye shuts at 0.25,
    /// the dark comes at 0.3, and both end at 1.2. GoOut and ComeBack must stay a pair, or the land
    /// would remain dark.
    /// </summary>
    static readonly Animation wink = new Animation("wink").Sound(0, "moon")
        .Move("string", Axis.Y, (0, 0), (0.15f, -0.4f), (0.4f, 0.1f), (0.6f, 0))
        .Move("moon", Axis.Y, (0.05f, 0), (0.2f, -0.3f), (0.5f, 0.1f), (0.8f, 0))
        .Swap("moon-open", "moon-wink", 0.25f, 1.2f)
        .At(0.3f, nameof(MoonLight.GoOut)).At(1.2f, nameof(MoonLight.ComeBack))
        .Rotate("cap", (0.2f, 0), (0.4f, 14), (0.7f, -8), (1, 0)).Lasts(1.4f);

    public static LandThings Make(ThingBuilder things)
    {
        var star = things.Make(new TouchableObjectBehaviour(), Drawing, "small", twinkle, chime);
        star.AnswersVehicles();
        var slipper = things.Make(new TouchableObjectBehaviour(), Drawing, "middle", doze, yawn);
        slipper.AnswersVehicles();
        var moon = things.Make(new TouchableObjectBehaviour(), Drawing, "large", sway, wink);
        // The wink finds GoOut and ComeBack on this component, so it has to sit on the same object
        // as the animator.
        moon.GameObject.Add<MoonLight>();
        return new(star.GameObject, slipper.GameObject, moon.GameObject, things.Make(Drawing, "backdrop", PaintOrders.Backdrop),
            Wayside.MakeHeap(things));
    }
}

/// <summary>While the moon shuts its eye, the whole land is dark.</summary>
public sealed class MoonLight : ScreenPart
{
    /// <summary>
    /// Nothing happens while there is no Race.
    /// </summary>
    public void GoOut() => Race?.Need<TunnelLightingController>().EnterTunnel();

    public void ComeBack() => Race?.Need<TunnelLightingController>().ExitTunnel();
}
