using Mox.Kaprio;
using Mox.Kaprio.App;
using Mox.Kaprio.Collections;
using Mox.Kaprio.Seasons;

namespace Pao.Tests;

public sealed class BaseTests
{
    sealed class Single : MonoSingleReference<Single>;

    [Fact]
    public void A_second_single_component_fails_and_leaves_the_first_registered()
    {
        using (Stage stage = Stage.Open(scene => scene.Add("first").Add<Single>()))
        {
            GameObject second = new("second");
            second.Add<Single>();
            Assert.Contains("Instance already exists on first new refrerence would be on second", Assert.Single(stage.TakeErrors()));
            second.DestroyNow();
            Assert.Equal("first", Single.Instance?.Name);
        }
        Assert.True(Single.Instance == null);
    }

    [Fact]
    public void One_faulty_listener_does_not_silence_the_others()
    {
        using var stage = new Stage();
        var heard = new List<int>();
        Action? listeners = () => heard.Add(1);
        listeners += () => throw new InvalidOperationException("deaf");
        listeners += () => heard.Add(3);

        listeners.InvokeWithCatch();
        Assert.Equal([1, 3], heard);
        listeners.DynamicInvokeWithCatch();
        Assert.Equal([1, 3, 1], heard);
        Assert.Contains("deaf", Assert.Single(stage.TakeErrors()));
        Assert.Throws<InvalidOperationException>(() => listeners.InvokeIfNotNull());
    }

    [Fact]
    public void Records_are_refused_when_present_and_queues_keep_the_newest()
    {
        using var stage = new Stage();
        var parameters = new Parameters();
        parameters.AddRecord(StateParameter.LEVEL_NAME, "one");
        parameters.AddRecord(StateParameter.LEVEL_NAME, "two");
        Assert.Equal("one", parameters[StateParameter.LEVEL_NAME]);
        Assert.StartsWith("Trying to add already existing key Mox.Kaprio.App.StateParameter", Assert.Single(stage.TakeErrors()));

        var queue = new LimitedQueue<int>(6);
        for (int i = 0; i < 10; i++) queue.Enqueue(i);
        Assert.Equal([4, 5, 6, 7, 8, 9], queue);
        Assert.Throws<ArgumentException>(() => new StateParameter("#MOX#own", typeof(int)));
    }

    [Fact]
    public void An_entry_is_read_as_what_is_asked_for()
    {
        var entries = new KaprioDictionary<string, object?> { ["number"] = "12", ["nothing"] = null };
        Assert.True(entries.TryGetValue("number", out int number) && number == 12);
        Assert.True(entries.TryGetValue("nothing", out string? text) && text is null);
        Assert.Throws<InvalidCastException>(() => entries.TryGetValue("nothing", out int _));
        Assert.True(!new Dictionary<string, int>().TryGetValue("number", out int missing, 5) && missing == 5);
    }

    [Theory]
    [InlineData("2025-12-24", true)]
    [InlineData("2026-01-03", true)]
    [InlineData("2026-01-07", false)]
    [InlineData("2025-12-19", false)]
    public void A_yearly_range_runs_over_the_new_year(string day, bool inside)
    {
        var christmas = new DateRange(new FlexibleDate(-1, 12, 20, 0, 0), new FlexibleDate(-1, 1, 6, 0, 0));
        Assert.Equal(inside, christmas.IsWithinRange(DateTime.Parse(day)));
    }

    [Theory]
    [InlineData(2024, 29)]
    [InlineData(2023, 28)]
    public void The_last_day_of_a_month_follows_the_year(int year, int day) =>
        Assert.Equal(day, FlexibleDate.GetComparableDateTime(new FlexibleDate(-1, 2, -4, 8, 0), new DateTime(year, 6, 1)).Day);
}
