namespace Pao.Rooms.Garden;

/// <summary>Can be pulled out, and then has to grow again.</summary>
public sealed class CarrotController : Component
{
    /// <summary>The sounds of pulling and of growing.</summary>
    public required SimpleAudio carrotSounds;

    public bool isVisible = true;

    bool readyToGrow;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void OnCarrotTapped()
    {
        if (isVisible)
        {
            isVisible = false;
            Animator.Trigger("Disappear");
            Audio.Play(carrotSounds, 0);
        }
        else if (readyToGrow)
        {
            Audio.Play(carrotSounds, 1);
            Animator.Trigger("Regrow");
        }
    }

    /// <summary>The carrot is gone, and another may grow.</summary>
    public void SetCarrotToGrowState() => readyToGrow = true;

    /// <summary>The carrot has grown again.</summary>
    public void ResetCarrot() => (isVisible, readyToGrow) = (true, false);

    protected override void OnEnable()
    {
        readyToGrow = !isVisible;
        Animator.Play(isVisible ? "CarrotHalf_Idle" : "CarrotHalf_WaitsToGrow");
    }

    protected override void OnDisable() => Audio.Stop();
}
