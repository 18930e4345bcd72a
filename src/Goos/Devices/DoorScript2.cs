namespace Pao.Goos;

/// <summary>A door that opens when enough signals say so, and shuts again when they end.</summary>
public sealed class DoorScript2 : Component
{
    const string OpenDoor = "open_door", CloseDoor = "close_door";

    /// <summary>It curls up towards its hinge.</summary>
    static readonly Animation open = new Animation(OpenDoor).Scale("", Axis.X, (0, 1), (0.35f, 0.18f, Ease.OutBack)),
        close = new Animation(CloseDoor).Scale("", Axis.X, (0, 0.18f), (0.5f, 1, Ease.OutBack));

    public bool isOneUseOnly;

    /// <summary>Signals shut it, and it opens when they end.</summary>
    public bool isTurnedRound;

    public int triggerLimit = 1;
    public Collider2D solid = null!;
    public AnimationPlayer doorObject = null!;
    public Clip? openSound, closeSound;

    int triggerCount, activationCount;
    bool isOpen;

    public void Activate()
    {
        triggerCount++;
        if (triggerCount >= triggerLimit) Turn(!isTurnedRound);
    }

    public void Deactivate()
    {
        triggerCount--;
        if (triggerCount < triggerLimit) Turn(isTurnedRound);
    }

    void Turn(bool toOpen)
    {
        if (isOpen == toOpen || isOneUseOnly && activationCount > 0) return;
        activationCount++;
        (isOpen, solid.IsTrigger) = (toOpen, toOpen);
        doorObject.Play(toOpen ? OpenDoor : CloseDoor);
        Sound.Play(toOpen ? openSound : closeSound);
    }

    internal static void Animate(AnimationPlayer player) => player.Add(open, close).PlaysByItself = false;
}
