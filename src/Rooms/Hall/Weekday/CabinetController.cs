namespace Pao.Rooms.Hall;

/// <summary>The little cabinet in which a day of the week lives.</summary>
public sealed class CabinetController : Component
{
    public WeekdayController weekdayController = null!;
    public required Animator doorAnim;
    public required AudioSource openDoorSound, closeDoorSound;

    public bool isClosed { get; private set; } = true;

    /// <summary>Off while the sign is on its way: a tap does nothing then.</summary>
    public bool isActive { get; private set; } = true;

    public void OnCabinetTap()
    {
        if (!isActive) return;
        if (isClosed)
        {
            doorAnim.Trigger("Open");
            openDoorSound.Play();
            isClosed = isActive = false;
            weekdayController.ShowWeekDay();
        }
        else
        {
            CloseCabinetDoors();
            weekdayController.HideWeekDay();
        }
    }

    public void ResetCabinetButton() => isActive = true;

    public void CloseCabinetDoors()
    {
        doorAnim.Trigger("Close");
        closeDoorSound.Play();
        isClosed = true;
    }

    internal void WaitForSign() => isActive = false;

    /// <summary>Switched off in the middle, the doors have fallen shut.</summary>
    protected override void OnEnable() => isClosed = isActive = true;
}
