/*
 * Runs the weekday sign: it jumps out and in at the cabinet's request, reads its name when tapped,
 * and can be dragged. When a drag ends, the sign either flies off or goes back to where the drag
 * began. A flight locks both the sign and its cabinet, and ResetWeekday at its end brings the sign
 * home and unlocks them. Start must have stored the home position and scale before anything can
 * return there.
 */
namespace Pao.Rooms.Hall;

/// <summary>A day that jumps out of its cabinet, says its name, and flies away when a finger lifts it up.</summary>
[Requires(typeof(Draggable))]
public sealed class WeekdayController : Component
{
    public required CabinetController cabinetController;
    public required AudioSource weekdaySound, readOutLoudSound;

    /// <summary>The first letters and the rest of the words, day by day.</summary>
    public required List<Sprite> firstLetterSprites, remainingLetterSprites;

    /// <summary>The two pictures of the sign.</summary>
    public required SpriteRenderer firstLetter, remainingLetters;

    public float jumpOutDist = 5.5f;

    /// <summary>
    /// startPos and startScale are home; prevPos is where the latest drag began.
    /// </summary>
    Vector3 startPos, startScale, prevPos;
    int dayNum;
    bool isHeld;

    Animator Animator => field ??= Need<Animator>();

    public void OnWeekdayTap() => ReadWeekday();

    public void ShowWeekDay()
    {
        Animator.Trigger("JumpOut");
        weekdaySound.Play();
    }

    public void HideWeekDay() => Animator.Trigger("JumpIn");

    public void OnDragStart()
    {
        // Off during a flight: the drag is then not marked as held, and OnDragEnd ignores it too.
        if (!Need<Draggable>().Enabled) return;
        isHeld = true;
        prevPos = LocalPosition;
    }

    public void OnDragEnd()
    {
        if (!isHeld) return;
        isHeld = false;
        float rise = LocalPosition.Y - startPos.Y;
        if (rise > startPos.Y + 3 && rise < startPos.Y + 9) FlyOut();
        else LocalPosition = prevPos;
    }

    /// <summary>
    /// The animations in Weekday call it by name, since they reach this object and not the cabinet.
    /// </summary>
    public void ResetCabinetBtn() => cabinetController.ResetCabinetButton();

    public void ResetWeekday()
    {
        // Leads to the state "inside" directly, without the jump in, as the sign has already flown
        // away.
        Animator.Trigger("Reset");
        GoHome();
        cabinetController.ResetCabinetButton();
    }

    protected override void Start()
    {
        startPos = prevPos = LocalPosition;
        startScale = LocalScale;
        CheckForWeekday();
        firstLetter.Sprite = firstLetterSprites[dayNum];
        remainingLetters.Sprite = remainingLetterSprites[dayNum];
    }

    protected override void OnDisable()
    {
        isHeld = false;
        // The scale is zero until Start has run. Going home before that would put the sign at zero
        // position and size.
        if (startScale != Vector3.Zero) GoHome();
    }

    /// <summary>
    /// Index 1 holds today's pictures, because Weekday chooses them when it fills the lists.
    /// </summary>
    void CheckForWeekday() => dayNum = 1;

    void ReadWeekday()
    {
        Animator.Trigger("ReadOutLoud");
        readOutLoudSound.Play();
    }

    void FlyOut()
    {
        // In local units, like startPos: a sign at home height 1 flies to 6.5.
        float target = startPos.Y + jumpOutDist;
        Log.Info($"The weekday flies to {target}");
        // Nobody can catch it, or open its cabinet, before it is home.
        Need<Draggable>().Enabled = false;
        cabinetController.WaitForSign();
        GameObject.MoveTo(Axis.Y, target, 0.3f, space: Space.Local).Then(this, nameof(ResetWeekday));
        GameObject.ScaleTo(Axis.X, 0.8f, 0.2f);
        // Shuts the doors only. HideWeekDay would trigger the jump in and disturb the flight.
        cabinetController.CloseCabinetDoors();
    }

    void GoHome()
    {
        (LocalPosition, LocalScale) = (startPos, startScale);
        // Undoes the lock of FlyOut, also when the room is switched off in mid-flight.
        Need<Draggable>().Enabled = true;
    }
}
