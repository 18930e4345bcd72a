namespace Pao.Rooms.Jetty;

/// <summary>Drops its anchor, and each time something else comes up with it.</summary>
[Requires(typeof(Animator))]
public sealed class ShipAnchorController : Component
{
    /// <summary>The animator's trigger, and the number that says what comes up.</summary>
    public const string AnchorDown = "AnchorDown", AnimNum = "AnimNum";

    public int animationsCount;
    public required AudioSource anchorDownSound, anchorUpSound, splashSound;

    /// <summary>One for each animation.</summary>
    public required List<AudioSource> effectSounds;

    int currAnim;
    bool isAnimating;

    Animator Animator => field ??= Need<Animator>();

    public void OnAnchorTapped()
    {
        if (isAnimating) return;
        isAnimating = true;
        Animator.Trigger(AnchorDown);
        Animator.Set(AnimNum, currAnim);
        anchorDownSound.Play();
        currAnim = (currAnim + 1) % animationsCount;
    }

    protected override void Start() => currAnim = (int)(Chance.Float() * (animationsCount - 1));

    protected override void OnDisable() => isAnimating = false;

    // The animations call these.
    internal void ResetAnchorButton() => isAnimating = false;

    internal void PlaySplashSound() => splashSound.Play();

    internal void PlayAnchorUpSound() => anchorUpSound.Play();

    /// <summary>By now the next one's turn has come.</summary>
    internal void PlayEffectSound() => effectSounds[(currAnim + animationsCount - 1) % animationsCount].Play();
}
