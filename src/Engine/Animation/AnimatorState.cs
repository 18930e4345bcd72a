namespace Pao.Engine;

/// <summary>One of the things an <see cref="Animator"/> can be doing.</summary>
public sealed class AnimatorState
{
    readonly List<AnimatorTransition> transitions = [];

    internal AnimatorState(string name, Animation? animation, AnimatorPlan plan) => (Name, Animation, Plan) = (name, animation, plan);

    public string Name { get; }

    internal Animation? Animation { get; }

    internal float Pace { get; private set; } = 1;

    /// <summary>The parameter that multiplies the pace.</summary>
    internal string? PaceParameter { get; private set; }

    /// <summary>The parameter that says where in the animation it starts, from 0 to 1.</summary>
    internal string? Offset { get; private set; }

    internal Action<AnimatorLayer>? Entered { get; private set; }

    internal Action<AnimatorLayer>? Updated { get; private set; }

    internal Action<AnimatorLayer>? Left { get; private set; }

    internal List<AnimatorTransition> Transitions => transitions;

    AnimatorPlan Plan { get; }

    /// <summary>What comes next. Earlier ones are tried first.</summary>
    public AnimatorTransition To(string state)
    {
        var transition = new AnimatorTransition(state, Plan);
        transitions.Add(transition);
        return transition;
    }

    public AnimatorState Speed(float speed)
    {
        Pace = speed;
        return this;
    }

    /// <summary>Lets a parameter say how fast it goes; 1 is as written.</summary>
    public AnimatorState SpeedBy(string parameter)
    {
        PaceParameter = parameter;
        Plan.Parameters.TryAdd(parameter, 1);
        return this;
    }

    /// <summary>Lets a parameter (0 to 1) say where in the animation it starts, so that neighbours don't move in step.</summary>
    public AnimatorState StartAt(string parameter)
    {
        Offset = parameter;
        Plan.Know(parameter);
        return this;
    }

    /// <summary>Copies of the animator share this code, so it finds its things through what it is given.</summary>
    public AnimatorState OnEnter(Action<AnimatorLayer> action)
    {
        Entered += action;
        return this;
    }

    /// <summary>In every frame of the state.</summary>
    public AnimatorState OnUpdate(Action<AnimatorLayer> action)
    {
        Updated += action;
        return this;
    }

    public AnimatorState OnLeave(Action<AnimatorLayer> action)
    {
        Left += action;
        return this;
    }
}
