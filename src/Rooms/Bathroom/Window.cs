/*
 * Builds the animations of the ball and of Nupsa, and teaches each animator when to play them. The
 * two drive each other: Bounce calls NupsaBall at 0.3 and 1.6 s, which sends Nupsa into Wait and
 * Jump, and Jump sends the ball back at 2.1 s. The key times of one therefore depend on those of
 * the other.
 */
namespace Pao.Rooms.Bathroom;

/// <summary>Nupsa catches with her mouth, since she has most of that.</summary>
static class Window
{
    /// <summary>Where the ball is when it is seen no more, on the floor, and between her teeth: from its place in the office.</summary>
    const float Above = 7.6f, Floor = -3.1f, Mouth = 2.9f;

    /// <summary>
    /// The jump begins at 1.6 s and shows the catching mouth 0.3 s later, at 1.9 s, just when the
    /// ball reaches Mouth. Moving one of these times alone parts the ball from her teeth.
    /// </summary>
    public static readonly Animation Bounce = new Animation("bounce")
        .At(0.3f, nameof(NupsaBall.NupsaCrouches)).At(1.6f, nameof(NupsaBall.NupsaJumps))
        .Show("ball-sprite", (0, false), (0.25f, true))
        .Move("ball-sprite", Axis.Y, (0.2f, Above), (0.65f, Floor, Ease.InQuad), (1, 1, Ease.OutQuad), (1.35f, Floor, Ease.InQuad),
            (1.9f, Mouth, Ease.OutQuad))
        .Hit(0.65f).Hit(1.35f).Rotate("ball-sprite", (0, 0), (1.9f, 700, Ease.Linear));

    /// <summary>
    /// Keeps the ball hidden for as long as Caught waits for its trigger.
    /// </summary>
    static readonly Animation Gone = new Animation("gone").Show("ball-sprite", (0, false));

    /// <summary>
    /// Ends at 1.9 s as Bounce does, because NupsaBall uses the length of a single animation for
    /// its sideways move both ways.
    /// </summary>
    static readonly Animation BounceBack = new Animation("bounce-back")
        .Sound(0.5f, "boing").Sound(1.3f, "boing")
        .Show("ball-sprite", (0, true), (1.88f, false))
        .Move("ball-sprite", Axis.Y, (0, Mouth), (0.5f, Floor, Ease.InQuad), (0.9f, 0.8f, Ease.OutQuad), (1.3f, Floor, Ease.InQuad),
            (1.9f, Above, Ease.OutQuad))
        .Hit(0.5f).Hit(1.3f).Rotate("ball-sprite", (0, 0), (1.9f, -700, Ease.Linear));

    /// <summary>
    /// Body, head and eyes are back at their first values by 6.4 s, so the loop closes without a
    /// jerk.
    /// </summary>
    static readonly Animation Look = new Animation("look")
        .Scale("", Axis.Y, (0, 1), (1.6f, 1.015f), (3.2f, 1), (4.8f, 1.015f), (6.4f, 1))
        .Rotate("nupsa-head", (0, 0), (2, 0), (2.4f, 4), (3.6f, 4), (4, -3), (5.2f, -3), (5.6f, 0))
        .Move("nupsa-eyes", Axis.X, (2, 0), (2.2f, -0.05f), (3.6f, -0.05f), (3.8f, 0.05f), (5.2f, 0.05f), (5.4f, 0), (6.4f, 0)).Loop();

    /// <summary>
    /// Ends crouching at -0.9, the height from which Jump starts.
    /// </summary>
    static readonly Animation Wait = new Animation("wait")
        .Move("", Axis.Y, (0, 0), (0.3f, -0.85f, Ease.OutQuad), (0.6f, -0.7f), (0.8f, -0.85f), (1, -0.7f), (1.2f, -0.9f))
        .Move("nupsa-eyes", Axis.Y, (0, 0), (0.3f, 0.06f));

    /// <summary>
    /// The ball is sent off at 2.1 s, the moment nupsa-catch is hidden, and the hands return at 2.5
    /// s together with their sound.
    /// </summary>
    static readonly Animation Jump = new Animation("jump")
        .At(0, nameof(NupsaInWindowController.HideHandsOnWindow)).At(0.32f, nameof(NupsaInWindowController.PlayCatchSound))
        .At(0.9f, nameof(NupsaInWindowController.PlayApplauseSound)).At(2.1f, nameof(NupsaInWindowController.BounceBackBall))
        .At(2.5f, nameof(NupsaInWindowController.PlayReappearSound)).At(2.5f, nameof(NupsaInWindowController.ShowHandsOnWindow))
        .Move("", Axis.Y, (0, -0.9f), (0.3f, 0.45f, Ease.OutQuad), (0.6f, -0.15f, Ease.InQuad), (0.75f, 0.05f), (0.9f, 0), (2.4f, 0),
            (2.55f, -0.12f), (2.75f, 0))
        .Show("nupsa-gape", (0, true), (0.38f, false), (2, true), (2.3f, false))
        .Show("nupsa-catch", (0, false), (0.3f, true), (2.1f, false))
        .Move("nupsa-catch", Axis.Y, (0.32f, 0), (0.4f, 0.26f), (2, 0.26f), (2.08f, 0))
        .Move("nupsa-muzzle", Axis.Y, (0, 0.2f), (0.2f, 0.4f), (0.32f, 0.4f), (0.4f, 0.12f), (2, 0.12f), (2.08f, 0.4f), (2.25f, 0.4f),
            (2.35f, 0))
        .Scale("nupsa-muzzle", Axis.X, (0.32f, 1), (0.42f, 1.14f, Ease.OutBack), (1.95f, 1.12f), (2.1f, 0.94f), (2.4f, 1))
        .Rotate("nupsa-head", (0.9f, 0), (1.05f, 8), (1.25f, -8), (1.45f, 8), (1.65f, -8), (1.85f, 0), (2.05f, -10), (2.4f, 0))
        .Scale("nupsa-eyes", Axis.Y, (0.3f, 1), (0.4f, 0.3f), (1.9f, 0.3f), (2.05f, 1.2f), (2.4f, 1))
        .Move("nupsa-cap", Axis.Y, (0.3f, 0), (0.45f, 0.25f, Ease.OutQuad), (0.7f, 0, Ease.InQuad));

    /// <summary>
    /// Bouncing and Returning lead on without a trigger; Resting and Caught wait for one, which
    /// NupsaBall sets.
    /// </summary>
    public static void TeachBall(Animator ball)
    {
        ball.State("Resting").To("Bouncing").When("Bounce");
        ball.State("Bouncing", Bounce).To("Caught");
        ball.State("Caught", Gone).To("Returning").When("BounceBack");
        ball.State("Returning", BounceBack).To("Resting");
    }

    /// <summary>
    /// Both triggers work from any state. A jump leads back to Looking by itself, but Waiting lasts
    /// until a trigger comes.
    /// </summary>
    public static void TeachNupsa(Animator nupsa)
    {
        nupsa.State("Looking", Look);
        nupsa.State("Waiting", Wait);
        nupsa.State("Jumping", Jump).To("Looking").Fade(0.2f);
        nupsa.FromAnyTo("Waiting").When("Wait").Fade(0.1f);
        nupsa.FromAnyTo("Jumping").When("Jump").Fade(0.05f);
    }

    /// <summary>
    /// Flattens the ball at the given time and lets it spring back. The keys reach from 0.05 s
    /// before to 0.25 s after, so hits must be 0.3 s apart: the one at 0.65 ends at 0.9, before the
    /// one at 1.35 starts at 1.3.
    /// </summary>
    static Animation Hit(this Animation animation, float time) => animation
        .Scale("ball-sprite", Axis.Y, (time - 0.05f, 1), (time, 0.7f), (time + 0.12f, 1.1f), (time + 0.25f, 1));
}
