/*
 * Builds the animator's states: three looping ways to ride, chosen by the value of movement, and
 * two moves that play once. Hit and collect break in from any state; both moves then lead to
 * straight, from where movement brings back a lean if it isn't 0.
 */
namespace Pao.Games.ChristmasRace;

/// <summary>How the armchair behaves.</summary>
static class Ride
{
    static readonly (string State, int Movement, float Lean)[] ways = [("straight", 0, 0), ("left", -1, 9), ("right", 1, -9)];

    public static void Teach(Animator animator)
    {
        foreach ((string state, int movement, float lean) in ways)
        {
            AnimatorState way = animator.State(state, Go(state, lean));
            // Each way is linked to both others, so a change from left (-1) to right (1) needn't
            // pass through straight. Its own value is skipped, so no way leads to itself.
            foreach (var other in ways)
                if (other.Movement != movement)
                    way.To(other.State).WhenEqual("movement", other.Movement).Fade(0.14f);
        }
        animator.State("hop", Hop()).To("straight").AtEnd().Fade(0.1f);
        animator.State("somersault", Somersault()).To("straight").AtEnd().Fade(0.1f);
        animator.FromAnyTo("somersault").When("hit");
        animator.FromAnyTo("hop").When("collect");
    }

    /// <summary>
    /// The lean is held for the whole half second while the driver turns back by half of it: 9 for
    /// the chair gives -4.5 for the driver. Each track ends on the value it starts with, so the
    /// loop doesn't jump.
    /// </summary>
    static Animation Go(string name, float lean) => new Animation(name).Rotate("whole", (0, lean), (0.5f, lean))
        .Move("whole", Axis.Y, (0, 0), (0.12f, 0.07f), (0.25f, 0), (0.37f, 0.04f), (0.5f, 0))
        .Rotate("scarf", (0, 0), (0.12f, 14), (0.25f, -4), (0.37f, 10), (0.5f, 0)).Rotate("driver", (0, -lean / 2), (0.5f, -lean / 2))
        .Rotate("ear-1", (0, 0), (0.25f, 7), (0.5f, 0)).Rotate("ear-2", (0, 0), (0.25f, -7), (0.5f, 0)).Loop();

    /// <summary>
    /// Height and width change against each other: 1.1 by 0.93 at 0.2 seconds, 0.84 by 1.12 at
    /// 0.48. The single turn key of 0 keeps the chair upright, also when the hop starts from a
    /// lean.
    /// </summary>
    static Animation Hop() => new Animation("hop").Hop("whole", 0, 0.45f, 1.1f)
        .Scale("whole", Axis.Y, (0, 1), (0.2f, 1.1f), (0.48f, 0.84f), (0.65f, 1))
        .Scale("whole", Axis.X, (0, 1), (0.2f, 0.93f), (0.48f, 1.12f), (0.65f, 1))
        .Rotate("whole", (0, 0)).Rotate("ear-1", (0, 0), (0.3f, 40), (0.65f, 0)).Rotate("ear-2", (0, 0), (0.3f, -40), (0.65f, 0));

    /// <summary>It turns around its runners, so these rise by more than its height.</summary>
    static Animation Somersault() => new Animation("somersault")
        .Move("whole", Axis.Y, (0, 0), (0.45f, 5.6f, Ease.OutSine), (0.9f, 0, Ease.InSine), (1.05f, 0.4f, Ease.OutQuad),
            (1.2f, 0, Ease.InQuad))
        .Rotate("whole", (0, 0), (0.9f, 360, Ease.InOutSine), (1.5f, 360))
        .Scale("whole", Axis.Y, (0, 1), (0.88f, 1), (0.95f, 0.72f), (1.1f, 1.06f), (1.25f, 0.94f), (1.5f, 1))
        .Scale("whole", Axis.X, (0, 1), (0.88f, 1), (0.95f, 1.2f), (1.1f, 0.97f), (1.25f, 1.04f), (1.5f, 1))
        .Rotate("driver", (0.9f, 0), (1, 14), (1.2f, -12), (1.4f, 6), (1.5f, 0));
}
