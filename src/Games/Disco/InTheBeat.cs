namespace Pao.Games.Disco;

/// <summary>
/// Keeps dances in time with the music, however fast that and the animator go. In these animations a second is a beat, and a dance
/// lasts four.
/// </summary>
[Requires(typeof(Animator))]
public sealed class InTheBeat : Component
{
    public const float BeatsPerMinute = 80, Bar = 4;

    const string Pace = "Beat", Phase = "Phase";

    public required AudioSource music;

    /// <summary>A state that goes with the music; a dance joins in the middle of its bar.</summary>
    public static AnimatorState Add(Animator animator, Animation moves)
    {
        AnimatorState state = animator.State(moves.Name, moves).SpeedBy(Pace);
        return moves.IsLooping ? state.StartAt(Phase) : state;
    }

    protected override void Update()
    {
        Animator animator = Need<Animator>();
        animator.Set(Pace, BeatsPerMinute / 60 * music.Pitch / animator.Speed);
        animator.Set(Phase, music.Time * BeatsPerMinute / 60 / Bar % 1);
    }
}
