namespace Pao.Games.TalkBack;

/// <summary>The echo itself: what it does when it is poked and kissed, and how it talks.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(Animator))]
public sealed class PumloController : Component
{
    const float Fade = 0.12f, TimeToGiggle = 0.8f, KissesStay = 1.6f;

    public required Clip[] giggleClip;
    public required Clip noseClip, jumpClip, startClip, kissClip, kiss2Clip;
    public required GameObject[] kisses;
    public PumloMicrophoneController recorder = null!;
    public bool isAnimating, kissesVisible;

    Routine? hiding;

    AudioSource Audio => field ??= Need<AudioSource>();
    Animator Animator => field ??= Need<Animator>();

    public SceneEvent OnReacted { get; } = new();

    public bool IsIdle => Animator.CurrentState == Acts.Idle;

    /// <summary>The echo talks only because nobody else did.</summary>
    bool IsChatting => Animator.CurrentState == Acts.Talk && IsCallPending(nameof(StopTalking));

    public void Begin() => CallLater(nameof(DelayedPlayStartClip), 1);

    public void DelayedPlayStartClip()
    {
        Audio.Clip = startClip;
        Audio.Play();
    }

    public void JumpAnim() => PlayAnim(Acts.Jump, jumpClip);

    public void NoseAnim() => PlayAnim(Acts.Nose, noseClip);

    public void MouthAnim() => PlayAnim(Acts.Kiss, null);

    /// <summary>Each kiss keeps all marks a little longer, and after the last one it giggles.</summary>
    public void CheekAnim()
    {
        if (recorder.recording) return;
        Audio.PlayOneShot(kissClip);
        ShowKisses(true);
        hiding?.Stop();
        hiding = StartRoutine(Blush());
    }

    public void KissSound() => Audio.PlayOneShot(kiss2Clip);

    public void ResetAnimState() => isAnimating = false;

    /// <summary>In the middle of something else it only squeaks, and while it listens it keeps quiet.</summary>
    public void PlayAnim(string animName, Clip? clip)
    {
        if (recorder.recording || Animator.CurrentState == Acts.Listen) return;
        if (!IsIdle && !IsChatting)
        {
            Audio.PlayOneShot(startClip);
            return;
        }
        Turn(animName);
        isAnimating = true;
        Audio.PlayOneShot(clip);
        OnReacted.Invoke();
    }

    /// <summary>Leaves whatever it was doing, and whoever waited for the end of that need not wait any more.</summary>
    public void Turn(string state)
    {
        CancelCalls(nameof(StopTalking));
        ResetAnimState();
        Audio.Stop();
        Animator.Play(state, Fade);
    }

    /// <summary>Says something of its own.</summary>
    public void Say(Clip? line)
    {
        Turn(Acts.Talk);
        Audio.PlayOneShot(line);
        CallLater(nameof(StopTalking), line?.Length ?? 0);
    }

    public void StopTalking()
    {
        if (Animator.CurrentState == Acts.Talk) Animator.Trigger(Acts.TalkingOver);
    }

    IEnumerator<Wait> Blush()
    {
        yield return Wait.Seconds(TimeToGiggle);
        PlayAnim(Acts.Cheek, Chance.Pick(giggleClip));
        yield return Wait.Seconds(KissesStay - TimeToGiggle);
        ShowKisses(false);
    }

    void ShowKisses(bool visible)
    {
        kissesVisible = visible;
        foreach (GameObject kiss in kisses) kiss.IsActive = visible;
    }
}
