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
    public bool isOpenByDefault;

    public int triggerLimit = 1;

    /// <summary>Lamps that count the signals. Those beyond the limit aren't seen.</summary>
    public required List<SpriteRenderer> indicators;

    public required Collider2D solid;
    public required AnimationPlayer doorObject;
    public required Clip openSound, closeSound;

    int triggerCount, activationCount;
    bool isOpen;

    public void Activate()
    {
        triggerCount++;
        UpdateIndicators();
        if (triggerCount >= triggerLimit) StartTheOperation();
    }

    public void Deactivate()
    {
        triggerCount--;
        UpdateIndicators();
        if (triggerCount < triggerLimit) Turn(isOpenByDefault);
    }

    protected override void Start()
    {
        Turn(isOpenByDefault);
        UpdateIndicators();
    }

    void StartTheOperation()
    {
        Turn(!isOpenByDefault);
        activationCount++;
    }

    void Turn(bool toOpen)
    {
        if (isOpen == toOpen || isOneUseOnly && activationCount > 0) return;
        (isOpen, solid.IsTrigger) = (toOpen, toOpen);
        doorObject.Play(toOpen ? OpenDoor : CloseDoor);
        Sound.Play(toOpen ? openSound : closeSound);
    }

    void UpdateIndicators()
    {
        for (int i = 0; i < indicators.Count; i++)
            (indicators[i].Color, indicators[i].Enabled) = (i < triggerCount ? onColor : offColor, i < triggerLimit);
    }

    internal static void Animate(AnimationPlayer player) => player.Add(open, close).PlaysByItself = false;

    // No scene sets these.
    public Color offColor = new(150, 128, 176), onColor = new(255, 214, 110);
}
