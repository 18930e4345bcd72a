namespace Pao.Shell;

/// <summary>Starts and stops an animation that goes round and round, with its sound: a merry-go-round, a fan.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class ToggleLoopingAnimation : Component
{
    Animator animator = null!;
    AudioSource audioLoop = null!;
    bool isPlaying;

    public void ToggleAnimation()
    {
        Log.Info("Toggle Animation fired", this);
        Switch(!isPlaying);
    }

    public void SetAnimSpeed(float speed) => animator.Speed = speed;

    protected override void Awake()
    {
        animator = Need<Animator>();
        audioLoop = Need<AudioSource>();
        animator.Speed = 0;
    }

    protected override void OnDisable() => Switch(false);

    void Switch(bool on)
    {
        isPlaying = on;
        animator.Speed = on ? 1 : 0;
        if (on) audioLoop.Play();
        else audioLoop.Pause();
    }
}
