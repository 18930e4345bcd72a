/*
 * Lets a piece dance while its music plays: Update copies the player's state into a parameter, and
 * the two transitions made by Learn follow it.
 */
namespace Pao.Rooms.LivingRoom;

/// <summary>Can't stand still while there is music.</summary>
[Requires(typeof(Animator))]
public sealed class Dancing : Component
{
    const string Still = "still", Dance = "dance", Music = "music";

    public required AudioSource music;

    Animator Animator => field ??= Need<Animator>();

    /// <summary>
    /// Compares state names, so it depends on the name Learn gives the dance.
    /// </summary>
    public bool IsDancing => Animator.CurrentState == Dance;

    /// <summary>For scenes.</summary>
    internal void Learn(Animation dance)
    {
        Animator plan = Need<Animator>();
        plan.State(Still).To(Dance).When(Music).Fade(0.2f);
        plan.State(Dance, dance).To(Still).Unless(Music).Fade(0.3f);
    }

    protected override void Update() => Animator.Set(Music, music.IsPlaying);
}
