using Mox.Kaprio.Seasons;
using static Mox.Kaprio.Seasons.ETimedEvents;

namespace Pao.Tests;

public sealed class YearTests : IDisposable
{
    readonly AppStage app = new();

    static TimedEventsManager Year => TimedEventsManager.Instance!;

    [Fact]
    public void Every_moment_has_a_season()
    {
        var noon = new DateTime(2027, 1, 1, 12, 0, 0);
        for (int day = 0; day < 2 * 365; day++)
            foreach (TimeSpan hour in (TimeSpan[])[new(-12, 0, 0), new(0), new(11, 59, 0), new(11, 59, 59)])
                Assert.Contains(Year.AllDefinitionsForDateTime(noon.AddDays(day) + hour), definition => definition.IsSeason);
    }

    [Theory]
    [InlineData("2028-02-29", Winter, February)]
    [InlineData("2026-03-01", Spring, Spring)]
    [InlineData("2035-03-25", Spring, Easter)]
    [InlineData("2038-04-25", Spring, Easter)]
    [InlineData("2026-06-19", Summer, Midsummer)]
    [InlineData("2026-07-10", Summer, Summer)]
    [InlineData("2026-11-30", Autumn, Autumn)]
    [InlineData("2026-12-24", Winter, ChristmasDay24)]
    [InlineData("2026-12-28", Winter, Christmas)]
    [InlineData("2027-01-13", Winter, Christmas)]
    [InlineData("2027-01-14", Winter, Winter)]
    public void The_date_decides_what_is_celebrated(string date, ETimedEvents season, ETimedEvents highest)
    {
        Calendar.TravelTo(DateTime.Parse(date));
        Year.UpdateDateAndTime(notify: true);
        Assert.Equal((season, highest), (Year.CurrentSeasonDefinition!.TimedEventID, Year.CurrentEventDefinition!.TimedEventID));
        // The snowfield comes when the other rooms turn white.
        Assert.Equal($"{season}", $"{SeasonController.ThreeMonthSeason(Calendar.Now)}", ignoreCase: true);
    }

    public void Dispose()
    {
        Calendar.TravelTo(null);
        app.Dispose();
    }
}
