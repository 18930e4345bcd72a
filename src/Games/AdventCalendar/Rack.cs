namespace Pao.Games.AdventCalendar;

/// <summary>All of one kind that the bear can wear. The shelf shows one thing at a time.</summary>
/// <param name="Trigger">What the bear does when he gets one.</param>
public sealed record Rack(string Trigger)
{
    /// <summary>In the order of the shelf, and those that the calendar hasn't given yet.</summary>
    public readonly List<GameObject> items = [], gifts = [];

    /// <summary>The same things on the bear, by the same names. Shoes are there twice.</summary>
    public readonly List<GameObject> worn = [];

    public CollisionZone target = null!;

    /// <summary>Which of the items is on the shelf.</summary>
    public int number;

    public void Wear(string name)
    {
        foreach (GameObject thing in worn) thing.IsActive = thing.Name == name;
    }
}
