namespace Pao.Goos;

/// <summary>
/// A button beside a rooted door. As long as the roots hold it only makes the door rattle; without them it is like any other.
/// </summary>
public sealed class RootDoorButton : TriggerScript2
{
    const float Growing = 5;

    public required FlameRootsRevolvingDoor rootsOnButton;
    public required FreeTurningRevolverRoots revolveri;

    /// <summary>Somebody lies on it, whatever that does.</summary>
    public bool IsActive => isActivated;

    public void ActiveItems() => targets.Send(Messages.Activate);

    public void DeActiveItems() => targets.Send(Messages.Deactivate, required: false);

    protected override void TriggerOff()
    {
        base.TriggerOff();
        if (rootsOnButton.purged) CallLater(nameof(GrowBack), Growing);
    }

    protected override void TellTargets(bool isOn)
    {
        if (rootsOnButton.purged && isOn) ActiveItems();
        else if (rootsOnButton.purged) DeActiveItems();
        else if (isOn) revolveri.JammDoor();
        else if (!rootsOnButton.IsPulled) revolveri.ShutDoor();
    }

    void GrowBack()
    {
        if (!revolveri.IsMachineOn) rootsOnButton.ReturnRootsforDoor();
    }
}
