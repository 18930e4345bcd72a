namespace Pao.Rooms.Meadow;

/// <summary>Something on a line that swings to its music until it is touched again.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class BanderollController : Component
{
    /// <summary>The animator's switch.</summary>
    public const string Swing = "Swing";

    bool isSwinging;
    AudioSource audio = null!;
    Animator animator = null!;

    public void OnBanderollTapped()
    {
        isSwinging = !isSwinging;
        animator.Set(Swing, isSwinging);
        if (isSwinging) audio.Play();
        else audio.Stop();
    }

    protected override void Awake() => (audio, animator) = (Need<AudioSource>(), Need<Animator>());

    /// <summary>Its music has stopped and its animator starts anew, so it hangs still too.</summary>
    protected override void OnDisable() => isSwinging = false;

    protected override void OnDestroy()
    {
        if (audio != null) audio.Stop();
    }
}
