using Mox.Kaprio.Seasons;
using static Mox.Kaprio.Seasons.ETimedEvents;
using static Mox.Kaprio.Seasons.FlexibleDateConstants;

namespace Pao.Shell.Content;

/// <summary>A Nordic year: its seasons, and the events that props and rooms dress up for.</summary>
static class YearTable
{
    readonly record struct Event(ETimedEvents Id, int Rank, (int Month, int Day) First, (int Month, int Day) Last);

    /// <summary>Where several are in force, a day outranks a festival, a festival a month, and each of them the season.</summary>
    const int Month = 1, Festival = 2, Day = 3;

    /// <summary>Feasts that move have the range of all their possible dates.</summary>
    static readonly Event[] events =
    [
        new(February, Month, (2, 1), (2, LAST_VALUE_NUM)),
        new(August, Month, (8, 1), (8, 31)),

        new(Easter, Festival, (3, 20), (4, 26)),        // from the earliest Good Friday to the latest Easter Monday
        new(MayDay, Festival, (4, 30), (5, 1)),         // with the evening before
        new(Midsummer, Festival, (6, 19), (6, 26)),     // a Friday and Saturday
        new(AllSaintsDay, Festival, (10, 31), (11, 6)), // a Saturday
        new(Christmas, Festival, (12, 1), (1, 13)),     // from the calendar's first door until the tree is thrown out

        new(IndependenceDay, Day, (12, 6), (12, 6)),
        new(Lucia, Day, (12, 13), (12, 13)),
        new(NewYear, Day, (12, 31), (1, 1)),
        .. Enumerable.Range(1, 25).Select(day => new Event(Christmas + day, Day, (12, day), (12, day))),
    ];

    /// <summary>Each season lasts until the minute in which the next one begins, so that there is no moment without one.</summary>
    static readonly (ETimedEvents Id, int MonthBefore, int LastMonth)[] seasons =
        [(Spring, 2, 5), (Summer, 5, 8), (Autumn, 8, 11), (Winter, 11, 2)];

    public static void Register()
    {
        foreach ((ETimedEvents id, int monthBefore, int lastMonth) in seasons)
            Resources.Add($"TimedEvents/Seasons/{id}", () => new SeasonDefinition
            {
                TimedEventID = id,
                EventTime = new DateRange(EndOf(monthBefore, LAST_VALUE_NUM), EndOf(lastMonth, LAST_VALUE_NUM)),
            });
        foreach (Event one in events)
            Resources.Add($"TimedEvents/Events/{one.Id}", () => new EventDefinition(one.Rank)
            {
                TimedEventID = one.Id,
                EventTime =
                    new DateRange(new FlexibleDate(REPEAT_ANY_NUM, one.First.Month, one.First.Day, 0, 0),
                        EndOf(one.Last.Month, one.Last.Day)),
            });
    }

    static FlexibleDate EndOf(int month, int day) => new(REPEAT_ANY_NUM, month, day, 23, 59);
}
