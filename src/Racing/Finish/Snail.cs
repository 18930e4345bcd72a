/*
 * Animates the snail at the finish, which chews until it is tapped or gives its shell away. Teach
 * adds the component to a drawn piece and sets up three states: hide goes back to chew by itself,
 * while weep has no way out. FinishCandyController waits for GiveShellAway before it drops the
 * snail's candy.
 */
namespace Pao.Racing;

/// <summary>It is always there first, eating cake. Only who is slower still can beat it.</summary>
[Requires(typeof(Animator)), Requires(typeof(Noises))]
public sealed class Snail : Component
{
    /// <summary>
    /// Just after the shell has shrunk to nothing at 2.3 seconds in weep, so that the candy seems
    /// to come from it.
    /// </summary>
    const float Moved = 2.4f;

    static readonly Animation chew = new Animation("chew")
        .Swap("snail-smile", "snail-mouth", 1.2f, 1.5f, 1.8f, 2.1f)
        .Rotate("snail-eyes", (0, 0), (1, -8), (1.4f, 4), (2.2f, 0), (3, 0)).Loop();

    static readonly Animation hide = new Animation("hide").At(0, nameof(Noises.Play), "snail-burps")
        .Scale("snail-eyes", Axis.Y, (0, 1), (0.12f, 0.1f), (0.8f, 0.1f), (1.1f, 1, Ease.OutBack)).Squash("snail-shell", 0.1f, 0.12f);

    /// <summary>
    /// Two keys at one time make a jump: at 0.5 the tears go from -0.3 straight back to 0 and run
    /// again.
    /// </summary>
    static readonly Animation weep = new Animation("weep").At(0.1f, nameof(Noises.Play), "racing-slowest")
        .Show("snail-tears", (0, true), (6, true))
        .Move("snail-tears", Axis.Y, (0, 0), (0.5f, -0.3f), (0.5f, 0), (1, -0.3f), (1, 0), (1.5f, -0.3f), (1.5f, 0), (2, -0.3f))
        .Move("snail-shell", (1.2f, 0, 0), (1.7f, 1.5f, 4, Ease.OutQuad), (2.3f, 7, 5, Ease.InSine))
        .Scale("snail-shell", (1.7f, 1), (2.3f, 0));

    Animator Animator => field ??= Need<Animator>();

    public static Snail Teach(GameObject piece)
    {
        Snail snail = piece.Add<Snail>();
        // Add<Snail> comes first, because Snail requires the Animator that is fetched here.
        Animator plan = piece.Need<Animator>();
        plan.State("chew", chew);
        plan.State("hide", hide).To("chew").AtEnd().Fade(0.1f);
        plan.State("weep", weep);
        piece.OnTap(snail, s => s.Burp());
        return snail;
    }

    /// <summary>It weeps with joy, and its shell, a wheel of liquorice, goes to the winner. Steps of a routine.</summary>
    public IEnumerator<Wait> GiveShellAway()
    {
        Animator.Play("weep");
        yield return Wait.Seconds(Moved);
    }

    public void Burp()
    {
        // A tap during weep would otherwise break off the gift of the shell.
        if (Animator.CurrentState != "weep") Animator.Play("hide", 0.05f);
    }
}
