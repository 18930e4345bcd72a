namespace Pao.Shell;

/// <summary>
/// Something that a state of an animator does besides moving things:
/// <c>a.State("Sleep", sleep).Does(new SetTriggerOnEvent("Yawn", StateBehaviour.State.OnExit));</c>
/// </summary>
/// <remarks>Copies of the animator share it.</remarks>
public abstract class StateBehaviour(StateBehaviour.State condition)
{
    /// <summary>When it acts. OnUpdate is every frame of the state.</summary>
    public enum State { OnEnter, OnUpdate, OnExit }

    public State condition { get; } = condition;

    public abstract void Execute(Animator animator);
}

/// <summary>Sets a number to any from the least to the greatest.</summary>
public sealed class RandomParameterInt(
    string parameterName, int min, int max, StateBehaviour.State condition = StateBehaviour.State.OnEnter) : StateBehaviour(condition)
{
    public override void Execute(Animator animator) => animator.Set(parameterName, Chance.Next(min, max + 1));
}

public sealed class SetBoolOnEvent(string boolName, bool state, StateBehaviour.State condition = StateBehaviour.State.OnEnter)
    : StateBehaviour(condition)
{
    public override void Execute(Animator animator) => animator.Set(boolName, state);
}

public sealed class SetTriggerOnEvent(string triggerName, StateBehaviour.State condition = StateBehaviour.State.OnEnter)
    : StateBehaviour(condition)
{
    public override void Execute(Animator animator) => animator.Trigger(triggerName);
}
