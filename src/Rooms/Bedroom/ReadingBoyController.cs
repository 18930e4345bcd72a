namespace Pao.Rooms.Bedroom;

/// <summary>A boy who reads by day and sleeps at night, with the book on his nose.</summary>
/// <remarks>His animator should keep its state while his room is off.</remarks>
public sealed class ReadingBoyController : ThrowBookScript
{
    const string Sleeps = "ReadingBoy_Sleeps", Idle = "ReadingBoy_Idle";
    const float LiftHeight = 0.5f, LiftTime = 0.3f, LowerTime = 0.1f;

    bool isSleeping;

    /// <summary>Named by how he sees it: at first he holds the book so that it looks right to us.</summary>
    bool bookIsUpsideDown = true;

    public void OnReadingBoyClicked()
    {
        if (isSleeping) Animator.Trigger("Snores");
        else ThrowBook();
    }

    /// <summary>Whoever is busy with something else stays awake or asleep until the next evening or morning.</summary>
    public void ToggleSleep(string time)
    {
        string clip = Animator.CurrentAnimation;
        if (time == DayNightEventManager.Day && clip == Sleeps && isSleeping) Fall("WakeUp", asleep: false);
        else if (time == DayNightEventManager.Night && clip == Idle && !isSleeping) Fall("GoToSleep", asleep: true);
    }

    protected override void Awake()
    {
        base.Awake();
        if (DayNightEventManager.IsNight) Fall("Sleep", asleep: true);
    }

    protected override void OnEnable()
    {
        DayNightEventManager.ChangeTimeOfDay += ToggleSleep;
        // It may have become night while his room was off.
        ToggleSleep(DayNightEventManager.TimeOfDay);
    }

    protected override void OnDisable() => DayNightEventManager.ChangeTimeOfDay -= ToggleSleep;

    protected override void OnTweenBookDownEnd()
    {
        base.OnTweenBookDownEnd();
        ToggleBookDir();
    }

    void Fall(string trigger, bool asleep)
    {
        Animator.Trigger(trigger);
        isSleeping = asleep;
    }

    // The animations call these.
    internal void ToggleBookDir() => bookIsUpsideDown = !bookIsUpsideDown;

    internal void CheckBookDir() => book.LocalRotation = bookIsUpsideDown ? Quaternion.Identity : Angles.Euler(180, 0, 0);

    internal void ResetBookDir() => book.LocalRotation = Quaternion.Identity;

    internal void LiftBook() => book.MoveTo(Axis.Y, bookStartPos.Y + LiftHeight, LiftTime, space: Space.Local);

    internal void LowerBook() => book.MoveTo(Axis.Y, bookStartPos.Y, LowerTime, space: Space.Local);
}
