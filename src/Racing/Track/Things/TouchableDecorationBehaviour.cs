namespace Pao.Racing;

/// <summary>Hangs somewhere, swings when it is poked, and may come down.</summary>
[Requires(typeof(Hanging))]
public sealed class TouchableDecorationBehaviour : TouchableObjectBehaviour
{
    public bool dropDecorationOnTap = true;

    bool isDropped;

    public override void Reset()
    {
        base.Reset();
        isDropped = false;
    }

    protected override void React()
    {
        Perform();
        if (!dropDecorationOnTap || isDropped) return;
        isDropped = true;
        Need<Hanging>().ComeLoose();
    }
}
