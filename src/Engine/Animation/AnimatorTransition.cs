namespace Pao.Engine;

/// <summary>The way from one state to the next: at the end of the animation, unless it says when.</summary>
public sealed class AnimatorTransition
{
    readonly record struct Condition(string Parameter, float Limit, Func<float, float, bool> Holds);

    readonly List<Condition> conditions = [];
    readonly AnimatorPlan plan;
    float? share;

    internal AnimatorTransition(string target, AnimatorPlan plan) => (Target, this.plan) = (target, plan);

    internal string Target { get; }

    internal float FadeSeconds { get; private set; }

    /// <summary>A trigger or a switch that is on.</summary>
    public AnimatorTransition When(string parameter) => Add(parameter, 0, static (value, _) => value != 0);

    public AnimatorTransition Unless(string parameter) => Add(parameter, 0, static (value, _) => value == 0);

    public AnimatorTransition WhenEqual(string parameter, float to) => Add(parameter, to, static (value, limit) => value == limit);

    public AnimatorTransition WhenAbove(string parameter, float limit) => Add(parameter, limit, static (value, limit) => value > limit);

    public AnimatorTransition WhenBelow(string parameter, float limit) => Add(parameter, limit, static (value, limit) => value < limit);

    /// <summary>Not before this share of the animation; a looping animation comes by there once a round.</summary>
    public AnimatorTransition After(float share)
    {
        this.share = share;
        return this;
    }

    public AnimatorTransition AtEnd() => After(1);

    /// <summary>Blends over from the pose it is in.</summary>
    public AnimatorTransition Fade(float seconds)
    {
        FadeSeconds = seconds;
        return this;
    }

    /// <summary>Whether it is time. Uses up the triggers that it waited for.</summary>
    internal bool IsDue(AnimationTime time, AnimatorParameters parameters, bool needsTrigger)
    {
        if (share is { } at ? !time.HasReached(at) : conditions.Count == 0 && !time.HasReached(1)) return false;
        bool hasTrigger = false;
        foreach (Condition condition in conditions)
        {
            if (!condition.Holds(parameters.Get(condition.Parameter), condition.Limit)) return false;
            hasTrigger |= parameters.IsTriggered(condition.Parameter);
        }
        if (needsTrigger && !hasTrigger) return false;
        foreach (Condition condition in conditions) parameters.UseUp(condition.Parameter);
        return true;
    }

    AnimatorTransition Add(string parameter, float limit, Func<float, float, bool> holds)
    {
        plan.Know(parameter);
        conditions.Add(new Condition(parameter, limit, holds));
        return this;
    }
}
