/*
 * WaitForBall and JumpForBall only set triggers; the jump animation in Window then calls the
 * internal methods at its own times, from hiding the hands to sending the ball back.
 */
namespace Pao.Rooms.Bathroom;

/// <summary>Nupsa from next door looks in at the window and catches balls. Her animations call most of this.</summary>
[Requires(typeof(Animator))]
public sealed class NupsaInWindowController : Component
{
    public required GameObject nupsasHandsOnWindow;
    public NupsaBall nupsaBall = null!;
    public required AudioSource catchSound, applauseSound, reappearSound;

    public void WaitForBall() => Need<Animator>().Trigger("Wait");

    public void JumpForBall() => Need<Animator>().Trigger("Jump");

    /// <summary>
    /// A jump cut short never reaches its call that brings the hands back, so they are shown here.
    /// </summary>
    protected override void OnDisable() => ShowHandsOnWindow();

    internal void HideHandsOnWindow() => nupsasHandsOnWindow.IsActive = false;

    internal void ShowHandsOnWindow() => nupsasHandsOnWindow.IsActive = true;

    internal void BounceBackBall() => nupsaBall.BounceBack();

    internal void PlayCatchSound() => catchSound.Play();

    internal void PlayApplauseSound() => applauseSound.Play();

    internal void PlayReappearSound() => reappearSound.Play();
}
