namespace Pao.Goos;

/// <summary>Sends a spark to everything that a button opens, each time it goes on.</summary>
public sealed class TriggerTargetIndicatorParentScript : Component
{
    public TriggerScript2 button = null!;
    public TriggerTargetIndicatorScript proto = null!;

    TriggerTargetIndicatorScript[] indicators = [];

    public void SeekOn()
    {
        foreach (TriggerTargetIndicatorScript indicator in indicators) indicator.SeekOn();
    }

    protected override void Start() => indicators = [.. button.targets.Where(target => target != null).Select(Aim)];

    TriggerTargetIndicatorScript Aim(GameObject target)
    {
        var indicator = proto.GameObject.Copy(GameObject).Need<TriggerTargetIndicatorScript>();
        indicator.target = target;
        return indicator;
    }
}
