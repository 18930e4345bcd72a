namespace Pao.Rooms.Bathroom;

/// <summary>
/// A ball that comes bouncing from the middle of the screen to Nupsa's window, and back again. Its animations move it up and down, this
/// moves it sideways.
/// </summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class NupsaBall : Component
{
    public required GameObject ballSprite;

    /// <summary>Its length is that of both ways.</summary>
    public required Animation bounceAnimation;

    public required NupsaInWindowController nupsaInWindow;

    Vector3 originalPosition;
    bool isBouncing;

    public void BounceToWindow()
    {
        if (isBouncing) return;
        isBouncing = true;
        AdjustBallSpritePos();
        ballSprite.MoveTo(Axis.X, originalPosition.X, bounceAnimation.Length, Ease.InOutQuad, Space.Local);
        Need<Animator>().Trigger("Bounce");
        Need<AudioSource>().Play();
    }

    public void BounceBack()
    {
        Need<Animator>().Trigger("BounceBack");
        ballSprite.MoveTo(Axis.X, GetScreenMiddle().X, bounceAnimation.Length, Ease.OutQuad, Space.Local).Then(ResetBall);
    }

    protected override void Awake() => originalPosition = ballSprite.LocalPosition;

    protected override void OnDisable()
    {
        ballSprite.StopTweens();
        ResetBall();
    }

    internal void NupsaCrouches() => nupsaInWindow.WaitForBall();

    internal void NupsaJumps() => nupsaInWindow.JumpForBall();

    void ResetBall()
    {
        MoveSpriteTo(originalPosition.X);
        isBouncing = false;
    }

    void AdjustBallSpritePos() => MoveSpriteTo(GetScreenMiddle().X);

    /// <summary>Its height is left to the animation.</summary>
    void MoveSpriteTo(float x) => ballSprite.LocalPosition = ballSprite.LocalPosition with { X = x };

    /// <summary>In the space in which the ball moves.</summary>
    Vector3 GetScreenMiddle()
    {
        Camera camera = Camera.Main!;
        return GameObject.ToLocal(camera.ScreenToWorld(new Vector2(Screen.Width / 2, Screen.Height / 2), camera.Near));
    }
}
