using Mox.Kaprio;
using Mox.Kaprio.App.AppWide;

namespace Pao.Tests;

public sealed class TimerTests : IDisposable
{
    sealed class Owner : Component;

    readonly Stage stage = Stage.Open(_ => { });
    readonly Owner owner = new GameObject("owner").Add<Owner>();
    readonly List<string> done = [];

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Delayed_calls_come_in_time_and_a_faulty_one_is_logged()
    {
        owner.StartOnNextFrameAction(() => done.Add("next"));
        owner.StartDelayedAction(0, () => done.Add("zero"));
        owner.StartDelayedAction(0.5f, () => throw new InvalidOperationException("late"));
        owner.StartDelayedCoroutine(0.5f, CoroutineUtils.StartDelayed(0.5f, () => done.Add("routine")));
        owner.StartRoutine(PrivateUtils.FramesSkippedAction(() => done.Add("now"), 0));
        Assert.Equal(["now"], done);
        stage.Frame();
        Assert.Equal(["now", "next", "zero"], done);
        stage.Wait(0.9f);
        Assert.Equal(3, done.Count);
        stage.Wait(0.2f);
        Assert.Equal("routine", done[^1]);
        Assert.Contains("late", Assert.Single(stage.TakeErrors()));

        CoroutineUtils.ExecuteSynchronously(CoroutineUtils.StartDelayed(100, () => done.Add("at once")));
        Assert.Equal("at once", done[^1]);
    }

    [Fact]
    public void A_cooldown_ends_in_time_or_when_it_is_stopped()
    {
        AppWideCoroutineRunner.AWInit();
        var cooldown = new Cooldown(2);
        Assert.False(cooldown);
        cooldown.Start();
        stage.Wait(1);
        cooldown.Start();
        Assert.StartsWith("Trying to trigger cooldown when its already on.", Assert.Single(stage.TakeErrors()));
        Assert.True(cooldown);
        stage.Wait(1.1f);
        Assert.False(cooldown);

        cooldown.Start();
        AppWideCoroutineRunner.Instance!.StopAllRoutines();
        Assert.False(cooldown);
    }

    [Fact]
    public void A_looping_timer_tells_its_middle_and_its_turns()
    {
        var timer = new LoopingTimer(2);
        timer.OnTimerHalway += back => done.Add("half " + back);
        timer.OnTimerTurn += back => done.Add("turn " + back);
        for (int i = 0; i < 8; i++) timer.Update(0.25f);
        Assert.Equal(["half False"], done);
        Assert.Equal(1, timer.Progress);
        timer.Update(0.25f);
        Assert.Equal(["half False", "turn True"], done);
        Assert.Equal(0.875f, timer.Progress);

        done.Clear();
        timer.Update(5);
        Assert.Equal(["half True", "turn False"], done);
        Assert.Equal(3.25f / 2, timer.Progress);
    }
}
