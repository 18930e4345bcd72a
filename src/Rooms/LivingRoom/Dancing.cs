namespace Pao.Rooms.LivingRoom;

/// <summary>Can't stand still while there is music.</summary>
[Requires(typeof(Animator))]
public sealed class Dancing : Component
{
    const string Still = "still", Dance = "dance", Music = "music";

    public required AudioSource music;

    Animator animator = null!;

    public bool IsDancing => animator.CurrentState == Dance;

    /// <summary>For scenes.</summary>
    internal void Learn(Animation dance)
    {
        Animator plan = Need<Animator>();
        plan.State(Still).To(Dance).When(Music).Fade(0.2f);
        plan.State(Dance, dance).To(Still).Unless(Music).Fade(0.3f);
    }

    protected override void Awake() => animator = Need<Animator>();

    protected override void Update() => animator.Set(Music, music.IsPlaying);
}
