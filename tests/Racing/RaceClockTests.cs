using Pao.Racing;

namespace Pao.Tests.Racing;

public class RaceClockTests
{
    [Theory]
    [InlineData(90, 10)]
    [InlineData(105, 7)]
    [InlineData(120, 5)]
    [InlineData(150, 0)]
    [InlineData(210, 0)]
    [InlineData(211, RaceClockController.SuperSlow)]
    public void A_fast_race_gives_candies_and_a_very_slow_one_something_else(float seconds, int candies)
    {
        var clock = new RaceClockController { averageTime = 120, raceTime = seconds };
        Assert.Equal(candies, clock.CalculateTimeCandies());
    }

    [Fact]
    public void The_time_reads_as_minutes_seconds_and_sixtieths() => Assert.Equal("01:15:30", RaceClockController.PrintTime(75.5f));
}
