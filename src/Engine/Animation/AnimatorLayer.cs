namespace Pao.Engine;

/// <summary>One layer of an <see cref="Animator"/> at work: the state that it is in.</summary>
public sealed class AnimatorLayer
{
    readonly LayerPlan plan;
    readonly Puppet puppet;
    readonly int index;
    readonly AnimationTime time = new();
    AnimatorState? state;
    float fadeSeconds, faded;
    bool hasEntered, startsByOffset;

    internal AnimatorLayer(Animator animator, LayerPlan plan, Puppet puppet, int index)
    {
        Animator = animator;
        this.plan = plan;
        this.puppet = puppet;
        this.index = index;
        Weight = plan.Weight;
        Reset();
    }

    public Animator Animator { get; }

    public string Name => plan.Name;

    /// <summary>How much it counts over the layers below, from 0 to 1.</summary>
    public float Weight { get; set; }

    public string State => state?.Name ?? "";

    public string AnimationName => time.Animation?.Name ?? "";

    /// <summary>Of the state's animation, in seconds.</summary>
    public float Length => time.Length;

    /// <summary>
    /// How often the animation has run since the state was entered: 0.5 is its middle, 2.1 the beginning of its third round.
    /// </summary>
    public float NormalizedTime => time.Share;

    public override string ToString() => $"state '{State}' of {Animator}";

    internal bool Has(string name) => plan.Find(name) is not null;

    internal void GoTo(string name, float fade, float? from = null)
    {
        if (plan.Find(name) is not { } next)
        {
            Log.Error($"{Animator} has no state '{name}', only: {string.Join(", ", plan.States.Select(s => s.Name))}.", Animator);
            return;
        }
        if (hasEntered) Lifecycle.Guard(state!.Left, this, "OnLeave");
        Begin(next, fade, from);
    }

    internal void Reset()
    {
        if (plan.States.Count > 0) Begin(plan.States[0], 0, null);
    }

    internal void Advance(float seconds, AnimatorParameters parameters)
    {
        if (state is null) return;
        Enter();
        if (FindWay(parameters) is { } way) GoTo(way.Target, way.FadeSeconds);
        Enter();

        time.Move(seconds * state.Pace * (state.PaceParameter is { } pace ? parameters.Get(pace) : 1));
        faded += seconds;
        TakePose();
    }

    /// <summary>Moves the pieces to where they are at this moment.</summary>
    internal void TakePose()
    {
        float fade = faded >= fadeSeconds ? 1 : Ease.InOutSine.At(faded / fadeSeconds);
        puppet.Aim(index, time.PoseTime, fade, Weight);
    }

    /// <summary>Once all layers have moved the pieces.</summary>
    internal void Tell()
    {
        time.CallEvents(Animator.GameObject);
        if (hasEntered) Lifecycle.Guard(state!.Updated, this, "OnUpdate");
    }

    void Begin(AnimatorState next, float fade, float? from)
    {
        state = next;
        hasEntered = false;
        (fadeSeconds, faded) = (fade, 0);
        Animation? animation = Animator.AnimationOf(next);
        startsByOffset = from is null && next.Offset is not null;
        time.Start(animation, from ?? 0);
        puppet.Begin(index, animation, restoreOthers: true);
    }

    void Enter()
    {
        if (hasEntered) return;
        hasEntered = true;
        AnimatorState entered = state!;
        Lifecycle.Guard(entered.Entered, this, "OnEnter");
        // Only now: entering may choose the offset.
        if (startsByOffset && hasEntered) time.Start(time.Animation, Animator.Get(entered.Offset!) % 1);
    }

    AnimatorTransition? FindWay(AnimatorParameters parameters)
    {
        foreach (AnimatorTransition way in plan.Any.Transitions)
            if (way.IsDue(time, parameters, needsTrigger: way.Target == State))
                return way;
        foreach (AnimatorTransition way in state!.Transitions)
            if (way.IsDue(time, parameters, needsTrigger: false))
                return way;
        return null;
    }
}
