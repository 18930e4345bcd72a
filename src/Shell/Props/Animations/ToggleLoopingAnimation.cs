namespace Pao.Shell;

/// <summary>Starts and stops an animation that goes round and round, with its sound: a merry-go-round, a fan.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class ToggleLoopingAnimation : Component
{
    bool isPlaying;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void ToggleAnimation()
    {
        Log.Info("Toggle Animation fired", this);
        Switch(!isPlaying);
    }

    public void SetAnimSpeed(float speed) => Animator.Speed = speed;

    protected override void Awake() => Animator.Speed = 0;

    protected override void OnDisable() => Switch(false);

    void Switch(bool on)
    {
        isPlaying = on;
        Animator.Speed = on ? 1 : 0;
        if (on) Audio.Play();
        else Audio.Pause();
    }
}
