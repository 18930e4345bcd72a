using Mox.Kaprio;
using Mox.Kaprio.Easings;
using Mox.Kaprio.TweenIT;

namespace Pao.Tests;

public sealed class TweenerTests
{
    sealed class Probe : TweenerBase
    {
        public readonly List<double> Shown = [];
        public readonly List<string> Events = [];
        public int LoopEnds;

        public Probe()
        {
            _easing = new(EEasingType.Linear);
            StartCallback.AddListener(_ => Note("start"));
            LoopStartingCallback.AddListener(_ => Note("loop"));
            CompletedCallback.AddListener(_ => Note("completed"));
        }

        protected override void OnLoopEnd() => LoopEnds++;

        protected override void UpdateTween(double progress, double easedProgress) => Shown.Add(easedProgress);

        void Note(string what) => Events.Add($"{what} {Time.Now:0.0}");
    }

    static (Stage, Probe) Open(Action<Probe> setUp)
    {
        Stage stage = Stage.Open(scene => scene.Add(setUp));
        return (stage, World.Scenes.Find<Probe>()!);
    }

    [Fact]
    public void One_pass_waits_its_delay_and_rises_until_it_completes()
    {
        (Stage stage, Probe tween) = Open(t => (t._varyingDelay, t._varyingDuration) = (0.5f, 1));
        using var _ = stage;
        stage.Wait(1.3f);
        Assert.True(tween.IsRunning);
        stage.Wait(0.5f);
        Assert.False(tween.IsRunning);
        Assert.Equal(["start 0.5", "loop 0.5", "completed 1.5"], tween.Events);
        Assert.Equal(tween.Shown.Order(), tween.Shown);
        Assert.InRange(tween.Shown[^1], 0.97, 0.999);
    }

    [Fact]
    public void It_can_run_again_from_its_completed_event_without_a_jump()
    {
        (Stage stage, Probe tween) = Open(t => t._varyingDuration = 0.5f);
        using var _ = stage;
        bool again = true;
        tween.CompletedCallback.AddListener(t =>
        {
            if (again) t.Run(reversed: true);
            again = false;
        });
        stage.Wait(1.5f);
        Assert.False(tween.IsRunning);
        Assert.Equal(2, tween.Events.Count(e => e.StartsWith("completed")));
        Assert.All(tween.Shown.Zip(tween.Shown.Skip(1)), step => Assert.True(Math.Abs(step.Second - step.First) < 0.05));
        Assert.InRange(tween.Shown[^1], 0.001, 0.05);
    }

    [Fact]
    public void Loops_begin_anew_and_a_ping_pong_comes_back_by_its_own_easing()
    {
        (Stage stage, Probe loop) = Open(t => (t._varyingDuration, t._loopingType) = (0.5f, ELoopingType.Looping));
        using var _ = stage;
        stage.Wait(1.8f);
        Assert.Equal(["start 0.0", "loop 0.0", "loop 0.5", "loop 1.1", "loop 1.6"], loop.Events);
        Assert.Equal((3, 1), (loop.LoopEnds, loop.Shown.Max()));

        Probe there = new GameObject("there and back").Add(new Probe
        {
            _varyingDuration = 0.5f,
            _loopingType = ELoopingType.PingPong,
            _pingPongEndAfterOneLoop = true,
            _pingPongEasingBackCurve = new(EEasingType.QuadIn),
        });
        stage.Wait(1.2f);
        Assert.False(there.IsRunning);
        Assert.Equal(["start", "loop", "completed"], there.Events.Select(e => e.Split(' ')[0]));
        int peak = there.Shown.IndexOf(1);
        Assert.Equal(0.25, there.Shown[peak + 16], 0.02);
        Assert.Equal(0, there.Shown[^1]);
    }

    [Fact]
    public void It_rests_while_its_object_is_off_and_follows_the_game_time_if_told()
    {
        (Stage stage, Probe tween) = Open(t => t._varyingDuration = 1);
        using var _ = stage;
        stage.Wait(0.5f);
        tween.GameObject.IsActive = false;
        stage.Wait(3);
        tween.GameObject.IsActive = true;
        stage.Frame();
        Assert.Equal(0.5, tween.Shown[^1], 0.03);
        Time.Scale = 0;
        stage.Wait(1);
        Assert.Equal(0.5, tween.Shown[^1], 0.03);
        tween._obeyTimescale = false;
        stage.Wait(0.6f);
        Assert.False(tween.IsRunning);
    }

    [Fact]
    public void Run_while_running_changes_nothing_and_from_a_progress_starts_there()
    {
        (Stage stage, Probe tween) = Open(t => (t._varyingDuration, t._startWhenActivated) = (1, false));
        using var _ = stage;
        stage.Wait(0.2f);
        Assert.Equal([0], tween.Shown);
        tween.Run(reversed: true, 0.25f);
        Assert.Equal(0.25, tween.Shown[^1]);
        stage.Frame(3);
        tween.Run();
        Assert.Equal(0.75, tween.Shown[2], 0.001);
        stage.Wait(0.9f);
        Assert.Equal(0, tween.Shown[^1], 0.03);
    }

    [Fact]
    public void Switched_on_and_run_in_one_breath_it_runs()
    {
        using Stage stage = Stage.Open(scene => scene.Add(new Probe { _startWhenActivated = false }).GameObject.IsActive = false);
        Probe tween = World.Scenes.Find<Probe>(includeInactive: true)!;
        tween.GameObject.IsActive = true;
        tween.Run();
        stage.Wait(0.2f);
        Assert.True(tween.Shown[^1] > 0);
    }

    [Fact]
    public void No_duration_is_over_at_once_and_no_easing_moves_evenly()
    {
        (Stage stage, Probe tween) = Open(t => (t._varyingDuration, t._loopingType) = (0, ELoopingType.Looping));
        using var _ = stage;
        Probe plain = new GameObject("plain").Add(new Probe { _easing = null, _varyingDuration = 0.1f });
        stage.Frame(10);
        Assert.Equal((1, "completed 0.1"), (tween.Shown[^1], tween.Events[^1]));
        Assert.Contains(plain.Shown, progress => Math.Abs(progress - 0.5) < 0.01);
        Assert.StartsWith("completed", plain.Events[^1]);
    }

    [Fact]
    public void A_varying_number_stays_around_its_base()
    {
        float[] drawn = [.. Enumerable.Range(0, 200).Select(_ => (float)new VaryingFloat(2, 1))];
        Assert.All(drawn, value => Assert.InRange(value, 1.5f, 2.5f));
        Assert.True(drawn.Max() - drawn.Min() > 0.7f);
        Assert.Equal(2, (float)new VaryingFloat(2));
    }
}
