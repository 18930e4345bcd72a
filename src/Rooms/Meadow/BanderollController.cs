namespace Pao.Rooms.Meadow;

/// <summary>Something on a line that swings to its music until it is touched again.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class BanderollController : Component
{
    /// <summary>The animator's switch.</summary>
    public const string Swing = "Swing";

    bool isSwinging;

    AudioSource Audio => field ??= Need<AudioSource>();
    Animator Animator => field ??= Need<Animator>();

    public void OnBanderollTapped()
    {
        isSwinging = !isSwinging;
        Animator.Set(Swing, isSwinging);
        if (isSwinging) Audio.Play();
        else Audio.Stop();
    }

    /// <summary>Its music has stopped and its animator starts anew, so it hangs still too.</summary>
    protected override void OnDisable() => isSwinging = false;
}
