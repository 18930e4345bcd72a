/*
 * Builds keyframed animations for the named pieces of a drawing and wires them into an animator as
 * states. Teach is the way in: it opens the "body" layer, adds rest, the bearings for feelings,
 * walking, sitting, sleeping and jumping, and then hands the same animator to Poses, Dances and
 * Gestures. Rest is the hub, since the states added here all lead back to it. A character's
 * manners replace the shared animations of the same name, so those names serve as lookup keys as
 * well as labels.
 */
namespace Pao.Shell.Characters;

/// <summary>
/// What every character can do, written once for all: their drawings have the same pieces. Angles turn against the clock, so +90
/// brings a hanging arm forward.
/// </summary>
public static class Moves
{
    /// <summary>How far a leg swings to either side.</summary>
    internal const float Step = 32;

    /// <summary>Switches of the animator that stay on.</summary>
    internal static readonly string[] Lasting = ["Walking", "Sitting", "Sleeping", "Dancing", "Pointing", "Eating", "Pose", "DanceMove"];

    internal static readonly string[] DanceParts = ["DanceBase0", "DanceBase1", "DanceBase2"];

    /// <summary>
    /// Fade lengths: Quick for setting off and for stopping a walk or jump, Soft for settling back
    /// from a feeling, a seat or sleep.
    /// </summary>
    const float Quick = 0.12f, Soft = 0.22f;

    /// <summary>
    /// Each animation's name is also the name of its state and the key by which a manner replaces
    /// it, so it has to stay unique. The looping ones end on the angles they began with, as in 0,
    /// 0.22 and 0.44 seconds for joy, because otherwise the figure would jerk at each repeat.
    /// </summary>
    static readonly (Feeling Feeling, Animation Bearing)[] bearings =
    [
        (Feeling.Joy, new Animation("rejoice")
            .Rotate("arm-near", (0, -112), (0.22f, -128), (0.44f, -112)).Rotate("fore-arm-near", (0, -18), (0.22f, 6), (0.44f, -18))
            .Rotate("arm-far", (0, 112), (0.22f, 128), (0.44f, 112)).Rotate("fore-arm-far", (0, 18), (0.22f, -6), (0.44f, 18))
            .Hop("figure", 0, 0.44f, 0.22f)
            .Scale("shadow", (0, 1), (0.22f, 0.9f), (0.44f, 1))
            .Rotate("tail", (0, -20), (0.11f, 20), (0.22f, -20), (0.33f, 20), (0.44f, -20)).Loop()),
        (Feeling.Surprise, new Animation("start back")
            .Rotate("torso", (0, 0), (0.1f, 9, Ease.OutQuad), (0.5f, 4)).Move("figure", (0, 0, 0), (0.1f, -0.06f, 0.3f), (0.24f, -0.1f, 0))
            .Rotate("arm-near", (0, 0), (0.12f, -70), (0.5f, -48)).Rotate("fore-arm-near", (0, 0), (0.12f, -80), (0.5f, -95))
            .Rotate("arm-far", (0, 0), (0.12f, 50), (0.5f, 34)).Rotate("fore-arm-far", (0, 0), (0.12f, 100), (0.5f, 110))),
        (Feeling.Sadness, new Animation("droop")
            .Rotate("torso", (0, -3), (1.5f, -5), (3, -3)).Scale("body", Axis.Y, (0, 0.97f), (1.5f, 0.95f), (3, 0.97f))
            .Move("neck", Axis.Y, (0, -0.08f), (1.5f, -0.13f), (3, -0.08f)).Rotate("tail", (0, 30))
            .Rotate("arm-near", (0, 10)).Rotate("arm-far", (0, -8)).Loop()),
        (Feeling.Disgust, new Animation("shrink back")
            .Rotate("torso", (0, 0), (0.14f, 8), (0.6f, 6))
            .Rotate("arm-near", (0, 0), (0.2f, 48)).Rotate("fore-arm-near", (0, 0), (0.2f, 75))
            .Rotate("arm-far", (0, 0), (0.2f, 30)).Rotate("fore-arm-far", (0, 0), (0.2f, 60))),
        (Feeling.Fondness, new Animation("melt")
            .Rotate("torso", (0, -3), (0.9f, 3), (1.8f, -3)).Rotate("arm-near", (0, 66)).Rotate("fore-arm-near", (0, 76))
            .Rotate("arm-far", (0, -66)).Rotate("fore-arm-far", (0, -76))
            .Rotate("tail", (0, -14), (0.45f, 14), (0.9f, -14), (1.35f, 14), (1.8f, -14)).Loop()),
    ];

    /// <summary>
    /// The tracks share one clock: the figure is squashed to 0.84 at 0.12, the hop spans 0.14 to
    /// 0.66, and the landing squashes it again at 0.7. The shadow is smallest at 0.4, midway
    /// through the hop, so a change to the hop's times needs the shadow and leg keys moved too.
    /// Width grows while height shrinks.
    /// </summary>
    static readonly Animation jump = new Animation("jump")
        .Scale("figure", Axis.Y, (0, 1), (0.12f, 0.84f), (0.24f, 1.1f), (0.5f, 1), (0.62f, 1.06f), (0.7f, 0.86f), (0.86f, 1.03f), (1, 1))
        .Scale("figure", Axis.X, (0, 1), (0.12f, 1.1f), (0.24f, 0.94f), (0.5f, 1), (0.62f, 0.97f), (0.7f, 1.1f), (0.86f, 0.98f), (1, 1))
        .Hop("figure", 0.14f, 0.66f, 1.7f)
        .Scale("shadow", (0, 1), (0.14f, 1), (0.4f, 0.6f, Ease.OutQuad), (0.66f, 1, Ease.InQuad))
        .Rotate("leg-near", (0, 0), (0.14f, 0), (0.4f, -30), (0.66f, 0)).Rotate("leg-far", (0, 0), (0.14f, 0), (0.4f, 30), (0.66f, 0))
        .Rotate("arm-near", (0, 0), (0.12f, 20), (0.36f, -120), (0.66f, -90), (0.8f, 0))
        .Rotate("arm-far", (0, 0), (0.12f, -20), (0.36f, 120), (0.66f, 90), (0.8f, 0))
        .Rotate("tail", (0, 0), (0.3f, 40), (0.6f, -30), (0.8f, 0));

    /// <summary>What everybody does when nothing happens. Characters add to it in <see cref="Manners"/>.</summary>
    internal static Animation Breathe(float seconds = 2.8f)
    {
        // The chest is fullest at half time. The tail turns at 0.3 and 0.6 of the length instead,
        // so it doesn't move in step with the breath; for 2.8 seconds that is 0.84 and 1.68
        // against 1.4.
        float half = seconds / 2;
        return new Animation("breathe")
            .Scale("body", Axis.Y, (0, 1), (half, 1.02f), (seconds, 1)).Scale("body", Axis.X, (0, 1), (half, 1.012f), (seconds, 1))
            .Move("neck", Axis.Y, (0, 0), (half, 0.045f), (seconds, 0))
            .Rotate("arm-near", (0, 0), (half, -3), (seconds, 0)).Rotate("arm-far", (0, 0), (half, 3), (seconds, 0))
            .Rotate("tail", (0, -4), (seconds * 0.3f, 8), (seconds * 0.6f, -6), (seconds, -4)).Loop();
    }

    /// <param name="seconds">For two steps.</param>
    /// <param name="bounce">How high the figure goes between them.</param>
    /// <param name="arms">How far they swing.</param>
    internal static Animation Walk(float seconds = 0.5f, float bounce = 0.14f, float arms = 34, float sway = 3)
    {
        // The legs are furthest apart at 0, half and the end, and there the figure is lowest; at
        // the quarters they pass each other and it is highest. With the defaults it is at -0.04 at
        // 0 seconds and at 0.14 - 0.04 = 0.10 at 0.125. The arms swing against the legs, and the
        // head takes back the torso's sway: -5 + 3 and 3 - 3 add up to -2, as do -5 and 3.
        float half = seconds / 2, quarter = seconds / 4;
        return new Animation("walk")
            .Rotate("leg-near", (0, Step), (half, -Step), (seconds, Step)).Rotate("leg-far", (0, -Step), (half, Step), (seconds, -Step))
            .Rotate("arm-near", (0, -arms), (half, arms), (seconds, -arms)).Rotate("fore-arm-near", (0, 12), (half, 36), (seconds, 12))
            .Rotate("arm-far", (0, arms), (half, -arms), (seconds, arms)).Rotate("fore-arm-far", (0, 36), (half, 12), (seconds, 36))
            .Move("figure", Axis.Y, (0, -0.04f), (quarter, bounce - 0.04f), (half, -0.04f), (half + quarter, bounce - 0.04f),
                (seconds, -0.04f))
            .Rotate("torso", (0, -5), (quarter, -5 + sway), (half, -5), (half + quarter, -5 - sway), (seconds, -5))
            .Rotate("head", (0, 3), (quarter, 3 - sway), (half, 3), (half + quarter, 3 + sway), (seconds, 3))
            .Rotate("tail", (0, -12), (half, 14), (seconds, -12)).Loop();
    }

    /// <summary>Sitting on the ground, awake and asleep.</summary>
    /// <param name="drop">How far the body comes down.</param>
    /// <param name="legs">How far the hips come down.</param>
    /// <param name="spread">How far the legs turn to the sides.</param>
    internal static Animation[] Seat(float drop = 0.72f, float legs = 0.56f, float spread = 60) =>
    [
        Legs(new Animation("sit"), drop, legs, spread)
            .Rotate("torso", (0, 1.5f), (1.5f, -1), (3, 1.5f)).Scale("body", Axis.Y, (0, 1), (1.5f, 1.02f), (3, 1)).Loop(),
        Legs(new Animation("doze"), drop, legs, spread)
            .Rotate("torso", (0, -4), (1.7f, -7), (3.4f, -4)).Scale("body", Axis.Y, (0, 0.98f), (1.7f, 1.05f), (3.4f, 0.98f))
            .Move("neck", Axis.Y, (0, -0.05f), (1.7f, 0.06f), (3.4f, -0.05f)).Loop(),
    ];

    /// <summary>
    /// Single keys at time 0 give a fixed pose, and the caller lays the moving tracks over it. The
    /// legs are lowered by their own amount, apart from the torso, and mirrored in shift and turn.
    /// Sitting and dozing share this, so they keep the same seat.
    /// </summary>
    static Animation Legs(Animation seat, float drop, float legs, float spread) => seat
        .Move("torso", Axis.Y, (0, -drop)).Move("leg-near", (0, -0.12f, -legs)).Move("leg-far", (0, 0.12f, -legs))
        .Rotate("leg-near", (0, -spread)).Rotate("leg-far", (0, spread));

    /// <summary>The body's states first; gestures lie over them. Games may add states and triggers of their own afterwards.</summary>
    internal static void Teach(Animator animator, Animation[] manners)
    {
        // The match is by the animation's name and not the state's: a manner for the "sleep" state
        // must be called "doze", and one for "rest" must be called "breathe". Without a match the
        // shared animation stays.
        Animation Own(Animation usual) => Array.Find(manners, own => own.Name == usual.Name) ?? usual;

        // Adds the ways out that rest and the bearings have in common, so a figure with a feeling
        // can set off without passing through rest. Walk, sit, sleep and the poses are named here
        // before their states are added further down.
        void MayLeave(AnimatorState standing)
        {
            foreach ((string state, string when) in (ReadOnlySpan<(string, string)>)
                [("walk", "Walking"), ("sit", "Sitting"), ("sleep", "Sleeping"), ("dance", "Dancing")])
                standing.To(state).When(when).Fade(Quick);
            // Poses count from 1, so a "Pose" of 0 matches none. The names must agree with those
            // that Poses.Teach gives.
            for (int pose = 1; pose <= Poses.All.Length; pose++) standing.To($"pose-{pose}").WhenEqual("Pose", pose).Fade(Quick);
        }

        animator.Layer("body");
        AnimatorState rest = animator.State("rest", Own(Breathe()));
        MayLeave(rest);
        foreach ((Feeling feeling, Animation bearing) in bearings)
        {
            // Only rest leads into a bearing, so a change from joy to sadness goes through rest:
            // joy lets go because the value differs, then rest picks sadness.
            rest.To(bearing.Name).WhenEqual("Feeling", (float)feeling).Fade(Quick);
            AnimatorState moved = animator.State(bearing.Name, Own(bearing));
            MayLeave(moved);
            if (feeling == Feeling.Fondness) moved.FarArmInFront();
            // Above and below together mean any other value, so the bearing holds only while
            // "Feeling" equals its own number.
            moved.To("rest").WhenAbove("Feeling", (float)feeling).Fade(Soft);
            moved.To("rest").WhenBelow("Feeling", (float)feeling).Fade(Soft);
        }
        animator.State("walk", Own(Walk())).To("rest").Unless("Walking").Fade(Quick);
        Animation[] seat = Seat();
        animator.State("sit", Own(seat[0])).To("rest").Unless("Sitting").Fade(Soft);
        animator.State("sleep", Own(seat[1])).To("rest").Unless("Sleeping").Fade(Soft);
        animator.State("jump", Own(jump)).To("rest").Fade(Quick);
        // A jump may break into any state, with a shorter fade than the others because the crouch
        // is already deepest at 0.12 seconds. The way back has no condition; if "Walking" is still
        // on, rest then leads on to the walk.
        animator.FromAnyTo("jump").When("Jump").Fade(0.05f);
        // Poses adds its states without opening a layer, so this must run while "body" is the
        // current one, before the layer below is opened.
        Poses.Teach(animator, Own);
        Dances.Teach(animator, Own);
        // Only a character with a manner of this name gets the extra layer, which plays it beside
        // whatever the body does.
        if (Array.Find(manners, own => own.Name == Manners.Always) is { } always)
        {
            animator.Layer(Manners.Always);
            animator.State(Manners.Always, always);
        }
        Gestures.Teach(animator, Own);
    }
}
