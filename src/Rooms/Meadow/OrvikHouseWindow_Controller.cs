namespace Pao.Rooms.Meadow;

/// <summary>A window opens, flowers fly out and the whole house dances, until the window bangs shut.</summary>
public sealed class OrvikHouseWindow_Controller : Component
{
    /// <summary>The switch of the house's animator.</summary>
    public const string Animate = "Animate";

    /// <summary>The part of the music that flowers fly to, and how long after it the window bangs and is shut.</summary>
    const float Flight = 0.8f, Bang = 0.35f, Shut = 0.5f;

    /// <summary>Drawn open. Closed it is mirrored around its hinge.</summary>
    public required SpriteRenderer windowSpriteRenderer;

    public required GameObject flowerParticlesHolder, houseMain;
    public required PathLine flowerPath;
    public required ParticleSystem[] psList;
    public required AudioSource doorSound, flowerSound;

    bool isOpen;
    float animationTime;

    Animator HouseAnimator => field ??= houseMain.Need<Animator>();

    public bool IsOpen => isOpen;

    public void OnTouchStart()
    {
        if (isOpen) return;
        isOpen = true;
        windowSpriteRenderer.FlipX = false;
        foreach (ParticleSystem flowers in psList)
        {
            flowers.IsEmitting = true;
            flowers.Play();
        }
        HouseAnimator.Set(Animate, true);
        flowerParticlesHolder.MoveAlong(flowerPath, Flight * animationTime, Ease.InSine);
        flowerSound.Play();
        CallLater(nameof(StopAnimations), Flight * animationTime);
        CallLater(nameof(PlayDoorSound), animationTime + Bang);
        CallLater(nameof(ResetWindow), animationTime + Shut);
    }

    protected override void Start() => animationTime = flowerSound.Clip!.Length;

    /// <summary>Who leaves in the middle of it finds the window shut and ready next time.</summary>
    protected override void OnDisable()
    {
        CancelCalls();
        if (!isOpen) return;
        StopAnimations();
        ResetWindow();
    }

    void StopAnimations()
    {
        foreach (ParticleSystem flowers in psList)
        {
            flowers.Stop();
            flowers.IsEmitting = false;
        }
        HouseAnimator.Set(Animate, false);
    }

    void PlayDoorSound() => doorSound.Play();

    void ResetWindow()
    {
        windowSpriteRenderer.FlipX = true;
        isOpen = false;
    }
}
