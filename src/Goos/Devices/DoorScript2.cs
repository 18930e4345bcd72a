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

public static class DoorBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line from its hinge to its other end.</param>
        /// <param name="staysOpen">The kind one: opened once, open for ever.</param>
        /// <param name="leadsToBath">Otherwise the riddle needn't know it.</param>
        public GameObject Door(string mark, bool staysOpen = false, int limit = 1, bool leadsToBath = true)
        {
            if (leadsToBath) level.Riddle.AddGate(mark, staysOpen);
            GameObject door = level.Thing("door", mark);
            Collider2D solid = level.Bar(door);
            // The level's own piece stands upright, and yet it folds up along the doorway.
            if (level.Stage.Has(mark)) door.Children[0].SetParent(level.Scene.Add("folds", door));
            if (staysOpen) level.Riddle.Sign(Riddle.OpenedFor(mark), () => solid.IsTrigger);
            var player = door.Children[0].Add<AnimationPlayer>(DoorScript2.Animate);
            GameObject middle = level.Scene.Add("middle", door);
            middle.LocalPosition = new Vector3(level.Plan.Length(mark) / 2, 0, 0);
            level.Light(middle, 5);
            door.Add<DoorScript2>(d =>
            {
                (d.isOneUseOnly, d.triggerLimit, d.solid, d.doorObject) = (staysOpen, limit, solid, player);
                (d.openSound, d.closeSound) = (level.Sound("door-open"), level.Sound("door-close"));
            });
            return door;
        }
    }
}
