namespace Pao.Rooms.Jetty;

/// <summary>Two doors that slide apart and together. They can be turned back on the way.</summary>
public sealed class ElevatorDoorController : Component
{
    const int Opening = 1, Closing = -1;

    public required GameObject doorLeft, doorRight;

    /// <summary>How far each of them slides, and how far in a second.</summary>
    public float doorOffset, speed = 100;

    /// <summary>Its animator has the trigger "OnClick".</summary>
    public required GameObject buttons;

    float startPosLeft, startPosRight, endPosLeft, endPosRight;
    bool isMoving;
    int direction = Closing;

    public bool IsClosed => !isMoving && direction == Closing;

    public void OpenDoors() => Move(Opening);

    public void CloseDoors() => Move(Closing);

    public void ClickDoors() => Move(-direction);

    public IEnumerator<Wait> DelayedCloseDoors(int seconds)
    {
        yield return Wait.Seconds(seconds);
        CloseDoors();
    }

    public void ShowButtons()
    {
        buttons.IsActive = true;
        buttons.Need<Animator>().Trigger(CloseButtonController.Clicked);
    }

    public void HideButtons() => buttons.Need<Animator>().Trigger(CloseButtonController.Clicked);

    protected override void Start()
    {
        (startPosLeft, startPosRight) = (doorLeft.LocalPosition.X, doorRight.LocalPosition.X);
        (endPosLeft, endPosRight) = (startPosLeft - doorOffset, startPosRight + doorOffset);
    }

    /// <summary>The left door says how far they are; the right one mirrors it.</summary>
    protected override void Update()
    {
        if (!isMoving) return;
        float place = Math.Clamp(doorLeft.LocalPosition.X - direction * speed * Time.Delta, endPosLeft, startPosLeft);
        Place(doorLeft, place);
        Place(doorRight, startPosRight + startPosLeft - place);
        isMoving = place != (direction == Opening ? endPosLeft : startPosLeft);
    }

    void Move(int direction) => (isMoving, this.direction) = (true, direction);

    static void Place(GameObject door, float x) => door.LocalPosition = door.LocalPosition with { X = x };
}
