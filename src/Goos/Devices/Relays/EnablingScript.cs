namespace Pao.Goos;

/// <summary>Puts something there, or takes it away, while enough signals say so.</summary>
public sealed class EnablingScript : Component
{
    public required GameObject target;
    public int triggerLimit = 1;

    /// <summary>Done once, done for ever.</summary>
    public bool isPermanent = true;

    public bool disableOnActivation;

    int triggerCount;

    public void Activate()
    {
        triggerCount++;
        if (triggerCount >= triggerLimit) target.IsActive = !disableOnActivation;
    }

    public void Deactivate()
    {
        triggerCount--;
        if (triggerCount < triggerLimit && !isPermanent) target.IsActive = disableOnActivation;
    }
}
