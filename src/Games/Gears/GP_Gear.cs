namespace Pao.Games.Gears;

/// <summary>
/// A wheel to play with, without teeth that push: it turns while a chain of wheels that touch leads to a driver. A finger carries it.
/// </summary>
public sealed class GP_Gear : Physics2dDrag, ITurns
{
    public enum GearType { Driver, Normal, End }

    public enum Size { Small, Medium, Big }

    /// <summary>No chain is longer. A ring of wheels without its driver comes to rest by it.</summary>
    const int Longest = 12;

    public GearType type;
    public Size size;

    /// <summary>Which way it turns: 1 is counter-clockwise.</summary>
    public int rotatingDir;

    /// <summary>Who touches it. Some touch twice, with rim and hub.</summary>
    readonly List<GP_Gear> connectedGears = [];

    /// <summary>How many wheels there are between it and the driver.</summary>
    int way = Longest;

    /// <summary>Where it hung at first.</summary>
    Vector3 home;

    /// <summary>Degrees a second.</summary>
    public int baseSpeed => 60 - 20 * (int)size;

    public bool isDriven => way < Longest;

    public bool IsTurning => isDriven && type != GearType.End;

    public override void On_DragStart(Gesture gesture)
    {
        base.On_DragStart(gesture);
        this.StopTweens();
    }

    /// <summary>The driver is nailed to the wall.</summary>
    public override void On_Drag(Gesture gesture)
    {
        if (type != GearType.Driver) base.On_Drag(gesture);
    }

    public override void On_DragEnd(Gesture gesture)
    {
        base.On_DragEnd(gesture);
        if (this.IsCovered()) this.MoveTo(home, 0.5f, Ease.OutQuad);
    }

    /// <summary>Takes over from the neighbour that is nearest to a driver, and turns against it.</summary>
    void DriverAdjacent()
    {
        GP_Gear? nearest = connectedGears.MinBy(gear => gear.way);
        way = nearest is null ? Longest : Math.Min(nearest.way + 1, Longest);
        rotatingDir = isDriven ? -nearest!.rotatingDir : 0;
    }

    protected override void Start()
    {
        home = Position;
        if (type == GearType.Driver) way = 0;
    }

    protected override void Update()
    {
        if (type != GearType.Driver) DriverAdjacent();
        if (IsTurning) GameObject.LocalAngle += baseSpeed * rotatingDir * Time.Delta;
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.Get<GP_Gear>() is { } gear) connectedGears.Add(gear);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other.Get<GP_Gear>() is { } gear) connectedGears.Remove(gear);
    }
}
