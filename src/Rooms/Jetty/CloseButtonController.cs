namespace Pao.Rooms.Jetty;

/// <summary>The button beside a lift: whatever the doors do, they do the opposite.</summary>
public sealed class CloseButtonController : Component
{
    /// <summary>The trigger of everything that can be pressed on a lift.</summary>
    public const string Clicked = "OnClick";

    public required GameObject DoorTrigger, ButtonHolder;

    public void onClick()
    {
        ButtonHolder.Need<Animator>().Trigger(Clicked);
        DoorTrigger.Need<ElevatorDoorController>().ClickDoors();
    }
}
