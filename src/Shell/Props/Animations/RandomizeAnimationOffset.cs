namespace Pao.Shell;

/// <summary>
/// Lets a looping animation begin anywhere in its round, so that a row of flowers doesn't sway in step. The animator's state says
/// <c>StartAt(RandomizeAnimationOffset.Parameter)</c>.
/// </summary>
public sealed class RandomizeAnimationOffset : Component
{
    public const string Parameter = "RandomCycleOffset";

    /// <summary>Null is that of its object.</summary>
    public Animator? animator;

    public void RandomizeCycleOffset() => (animator == null ? Need<Animator>() : animator).Set(Parameter, Chance.Float());

    protected override void OnEnable() => RandomizeCycleOffset();
}
