namespace Pao.Shell;

/// <summary>
/// Lets a looping state begin anywhere in its round each time:
/// <c>a.State("Sway", sway).Does(new RandomizeCycleOffset())</c>
/// </summary>
public class RandomizeCycleOffset() : StateBehaviour(State.OnEnter)
{
    public const string Parameter = "CycleOffset";

    public sealed override void Execute(Animator animator) => animator.Set(Parameter, animator.Length * Share);

    protected virtual float Share => Chance.Float();
}

/// <summary>The same within a range.</summary>
public sealed class RandomizeCycleOffsetParameter(RangedFloat randomRange) : RandomizeCycleOffset
{
    protected override float Share => randomRange.Value;
}
