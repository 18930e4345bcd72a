namespace Pao.Shell;

/// <summary>
/// Something in a room that lives quietly and answers each tap with an act, then comes to rest by itself:
/// <code>
/// room.Prop("toaster", Toaster.Rest, Toaster.Pop);
/// </code>
/// A tap in the middle of an act goes straight on to the next one, so it may be tapped as fast as a child can.
/// </summary>
/// <remarks>Acts begin and end in the pose that was drawn. They sound by <see cref="PropAnimations.Sound"/>.</remarks>
[Requires(typeof(Animator)), Requires(typeof(Noises))]
public sealed class Prop : Component
{
    /// <summary>The state to which more acts, of other components, lead back.</summary>
    public const string Rest = "rest";

    const string Beckoning = "beckoning";

    /// <summary>How long it takes to forget what it was doing.</summary>
    const float Fade = 0.1f, Return = 0.25f;

    /// <summary>A small hop: "touch me".</summary>
    static readonly Animation hop = new Animation("hop")
        .Scale("", Axis.Y, (0, 1), (0.14f, 0.93f), (0.3f, 1.07f), (0.46f, 0.98f), (0.6f, 1))
        .Scale("", Axis.X, (0, 1), (0.14f, 1.05f), (0.3f, 0.96f), (0.46f, 1.01f), (0.6f, 1))
        .Rotate("", (0, 0), (0.25f, 2.5f), (0.42f, -1.5f), (0.6f, 0));

    public string[] acts = [];

    /// <summary>After a rest it begins with its first act again: a door that has closed can only open.</summary>
    public bool startsOver;

    int next;

    Animator Animator => field ??= Need<Animator>();
    Noises Noises => field ??= Need<Noises>();

    public bool IsResting => Animator.CurrentState is Rest or Beckoning;

    public bool IsSounding => Noises.IsPlaying;

    /// <summary>Tells the animator what there is. For scenes: see <see cref="PropPieces.Prop"/>.</summary>
    public void Learn(Animation? rest, Animation[] learned)
    {
        Animator plan = Need<Animator>();
        plan.State(Rest, rest);
        plan.State(Beckoning, hop).To(Rest).Fade(Return);
        foreach (Animation act in learned) plan.State(act.Name, act).To(Rest).Fade(Return);
        acts = [.. learned.Select(act => act.Name)];
    }

    public void Tap()
    {
        if (startsOver && IsResting) next = 0;
        Noises.Stop();
        Animator.Play(acts[next], Fade);
        next = (next + 1) % acts.Length;
    }

    /// <summary>Shows that it can be touched, unless it is busy.</summary>
    public void Beckon()
    {
        if (IsResting) Animator.Play(Beckoning, Fade);
    }
}
