namespace Pao.Rooms.Bedroom;

/// <summary>A reader whose animator throws and catches.</summary>
[Requires(typeof(Animator))]
public class ThrowBookScript : BookThrower
{
    protected Animator Animator => Need<Animator>();

    protected override void Throw() => Animator.Trigger("Throws");

    protected override void OnTweenBookDownEnd()
    {
        base.OnTweenBookDownEnd();
        Animator.Trigger("Catch");
    }
}
