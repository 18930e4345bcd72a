namespace Pao.Rooms.Bathroom;

/// <summary>Nupsa from next door looks in at the window and catches balls. Her animations call most of this.</summary>
[Requires(typeof(Animator))]
public sealed class NupsaInWindowController : Component
{
    public GameObject nupsasHandsOnWindow = null!;
    public NupsaBall nupsaBall = null!;
    public AudioSource catchSound = null!, applauseSound = null!, reappearSound = null!;

    public void WaitForBall() => Get<Animator>()!.Trigger("Wait");

    public void JumpForBall() => Get<Animator>()!.Trigger("Jump");

    protected override void OnDisable() => ShowHandsOnWindow();

    void HideHandsOnWindow() => nupsasHandsOnWindow.IsActive = false;

    void ShowHandsOnWindow() => nupsasHandsOnWindow.IsActive = true;

    void BounceBackBall() => nupsaBall.BounceBack();

    void PlayCatchSound() => catchSound.Play();

    void PlayApplauseSound() => applauseSound.Play();

    void PlayReappearSound() => reappearSound.Play();
}
