namespace Mox.Kaprio.Seasons;

/// <summary>A season or an event of the year, and when it is in force.</summary>
public abstract class TimedEventDefinitionBase : Asset
{
    public ETimedEvents TimedEventID { get; init; }

    public DateRange EventTime { get; init; } = new();

    public abstract bool IsSeason { get; }

    /// <summary>The highest one decides how the hub looks.</summary>
    public abstract double Priority { get; }
}

public sealed class EventDefinition(double priority = -1) : TimedEventDefinitionBase
{
    public override bool IsSeason => false;

    public override double Priority => priority;
}

/// <summary>Ranks just above the events of priority 0.</summary>
public sealed class SeasonDefinition : TimedEventDefinitionBase
{
    public override bool IsSeason => true;

    public override double Priority => double.Epsilon;
}
