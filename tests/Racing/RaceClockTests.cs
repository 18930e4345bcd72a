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
        using var stage = new Stage();
        var clock = new RaceClockController { averageTime = 120, raceTime = seconds, raceStartEffectPrefab = new GameObject("star") };
        Assert.Equal(candies, clock.CalculateTimeCandies());
    }

    [Fact]
    public void The_time_reads_as_minutes_seconds_and_sixtieths() => Assert.Equal("01:15:30", RaceClockController.PrintTime(75.5f));

    [Fact]
    public void Sand_stands_still_from_the_goal_on_also_when_the_glass_is_turning()
    {
        using Stage stage = Stage.Open(scene => scene.Add(new HourglassController
        {
            fullHourglassTime = 1,
            sandUpper = scene.Add("upper"),
            sandLower = scene.Add("lower"),
        }));
        HourglassController glass = World.Scenes.Find<HourglassController>()!;
        glass.StartCounting();
        stage.Wait(1.1f);
        glass.StopCounting();
        stage.Wait(0.5f);
        Assert.Equal(1, glass.sandLower.LocalScale.Y);
    }
}
