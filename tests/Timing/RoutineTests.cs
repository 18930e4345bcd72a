/*
 * Checks when the routines and delayed calls of a component run, and what ends them. Open builds a
 * stage with one Player, whose Play and Tick note frame numbers. The tests move time on by whole
 * frames and compare the notes with what the waits and delays come to.
 */
namespace Pao.Tests;

public sealed class RoutineTests
{
    sealed class Player : Component
    {
        public readonly List<string> notes = [];

        public IEnumerator<Wait> Play(Wait rest, int times = 1)
        {
            notes.Add("begin");
            for (int i = 0; i < times; i++)
            {
                yield return rest;
                notes.Add($"{Time.Frame}");
            }
            notes.Add("end");
        }

        public void Tick() => notes.Add($"tick {Time.Frame}");
    }

    static Player Open(out Stage stage)
    {
        Player? player = null;
        stage = Stage.Open(scene => player = scene.Add("player").Add<Player>());
        return player!;
    }

    /// <summary>
    /// The last number is the frames a wait should take at 60 a second: 0.5 s is 30, at half speed
    /// 60, and in real time 30 even when the time scale is 0. A wait of 0 s still costs one frame.
    /// </summary>
    public static TheoryData<Wait, float, int> Waits => new()
    {
        { Wait.Frame, 1, 1 },
        { Wait.Seconds(0), 1, 1 },
        { Wait.Seconds(0.5f), 1, 30 },
        { Wait.Seconds(0.5f), 0.5f, 60 },
        { Wait.RealSeconds(0.5f), 0, 30 },
        { Wait.EndOfFrame, 1, 1 },
    };

    [Theory]
    [MemberData(nameof(Waits))]
    public void Waits_last_as_long_as_they_say(Wait wait, float timeScale, int frames)
    {
        Player player = Open(out Stage stage);
        using var _ = stage;
        Time.Scale = timeScale;
        int start = Time.Frame;
        player.StartRoutine(player.Play(wait));
        // StartRoutine itself runs the routine up to its first wait, before a frame has passed.
        Assert.Equal(["begin"], player.notes);
        stage.Frame(frames + 1);
        Assert.Equal(["begin", $"{start + frames}", "end"], player.notes);
    }

    [Fact]
    public void Routines_outlive_a_disabled_component_but_not_an_inactive_object()
    {
        Player player = Open(out Stage stage);
        using var _ = stage;
        Routine routine = player.StartRoutine(player.Play(Wait.Frame, 100));
        player.Enabled = false;
        stage.Frame(2);
        Assert.Equal(3, player.notes.Count);
        // Switching the object off ends the routine for good: 98 of its 100 rounds are left, yet
        // switching it on again adds no note.
        player.GameObject.IsActive = false;
        player.GameObject.IsActive = true;
        stage.Frame(2);
        Assert.Equal(3, player.notes.Count);
        Assert.True(routine.IsDone);
    }

    [Fact]
    public void A_routine_runs_others_inside_it_and_stops_by_name()
    {
        Player player = Open(out Stage stage);
        using var _ = stage;
        player.StartRoutine(Outer());
        stage.Frame(2);
        Assert.Equal("outer end", player.notes[^1]);

        // A direct call may leave out the second argument of Play, but by name this gives no
        // routine and one error.
        Routine? byName = player.StartRoutine(nameof(Player.Play), Wait.Frame);
        Assert.Null(byName);
        Assert.Single(stage.TakeErrors());

        IEnumerator<Wait> Outer()
        {
            yield return Wait.For(player.Play(Wait.Frame));
            player.notes.Add("outer end");
        }
    }

    [Fact]
    public void Delayed_calls_go_on_while_inactive_and_end_when_cancelled()
    {
        Player player = Open(out Stage stage);
        using var _ = stage;
        int start = Time.Frame;
        player.CallLater(nameof(Player.Tick), 0.1f);
        player.CallRepeatedly(nameof(Player.Tick), 0.2f, 0.1f);
        player.GameObject.IsActive = false;
        stage.Frame(19);
        // 0.1 s is 6 frames: the single call comes at 6, the repeated one first after 0.2 s at 12,
        // then at 18. The next would be at 24.
        Assert.Equal([$"tick {start + 6}", $"tick {start + 12}", $"tick {start + 18}"], player.notes);
        player.CancelCalls(nameof(Player.Tick));
        Assert.False(player.IsCallPending());
        stage.Frame(20);
        Assert.Equal(3, player.notes.Count);
    }
}
