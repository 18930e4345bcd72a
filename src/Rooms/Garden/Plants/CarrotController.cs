namespace Pao.Rooms.Garden;

/// <summary>Can be pulled out, and then has to grow again.</summary>
public sealed class CarrotController : Component
{
    /// <summary>The sounds of pulling and of growing.</summary>
    public required SimpleAudio carrotSounds;

    public bool isVisible = true;

    Animator anim = null!;
    AudioSource audioSource = null!;
    bool readyToGrow;

    public void OnCarrotTapped()
    {
        if (isVisible)
        {
            isVisible = false;
            anim.Trigger("Disappear");
            audioSource.Play(carrotSounds, 0);
        }
        else if (readyToGrow)
        {
            audioSource.Play(carrotSounds, 1);
            anim.Trigger("Regrow");
        }
    }

    /// <summary>The carrot is gone, and another may grow.</summary>
    public void SetCarrotToGrowState() => readyToGrow = true;

    /// <summary>The carrot has grown again.</summary>
    public void ResetCarrot() => (isVisible, readyToGrow) = (true, false);

    protected override void Awake()
    {
        anim = Need<Animator>();
        audioSource = Need<AudioSource>();
    }

    protected override void OnEnable()
    {
        readyToGrow = !isVisible;
        anim.Play(isVisible ? "CarrotHalf_Idle" : "CarrotHalf_WaitsToGrow");
    }

    protected override void OnDisable() => audioSource.Stop();
}
