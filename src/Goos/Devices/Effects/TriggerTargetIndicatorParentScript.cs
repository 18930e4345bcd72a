namespace Pao.Goos;

/// <summary>Sends a spark to everything that a button opens, each time it goes on.</summary>
public sealed class TriggerTargetIndicatorParentScript : Component
{
    public required TriggerScript2 button;
    public required TriggerTargetIndicatorScript proto;

    readonly List<TriggerTargetIndicatorScript> indicators = [];

    public void Activate() => SeekOn();

    /// <summary>Sparks that are still on their way go out.</summary>
    public void Deactivate() => SeekOff();

    public void SeekOn()
    {
        foreach (TriggerTargetIndicatorScript indicator in indicators) indicator.SeekOn();
    }

    public void SeekOff()
    {
        foreach (TriggerTargetIndicatorScript indicator in indicators) indicator.SeekOff();
    }

    /// <summary>From now on they fly there.</summary>
    public void SetTargets(List<GameObject> targets)
    {
        foreach (TriggerTargetIndicatorScript indicator in indicators) indicator.GameObject.Destroy();
        indicators.Clear();
        foreach (GameObject target in targets)
        {
            if (target == null) continue;
            var indicator = proto.GameObject.Copy(GameObject).Need<TriggerTargetIndicatorScript>();
            indicator.SetTarget(target);
            indicators.Add(indicator);
        }
    }

    protected override void Start() => SetTargets(button.targets);
}
