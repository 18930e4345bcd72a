using Pao.Goos;

namespace Pao.Tests;

public sealed class SignalTests
{
    sealed class Worm : Component
    {
        public readonly List<string> heard = [];

        void Activate() => heard.Add("on");
        void Deactivate() => heard.Add("off");
        void Nudge(string how) => heard.Add(how);
    }

    [Fact]
    public void A_name_that_nobody_answers_is_found_before_anybody_plays()
    {
        using Stage stage = Stage.Open(scene =>
        {
            GameObject worm = scene.Add("worm").Add<Worm>().GameObject;
            scene.Add(new MessageScript { message = "Activate", targetObject = worm });
            scene.Add(new ConverterScript { target = worm, activationTo = " Activate", deactivationTo = "  " });
            scene.Add(new TriggerGateScript { targets = [worm, scene.Add("stone")] });
        });
        Assert.Equal(3, Unheard.Messages().Length);
    }

    [Fact]
    public void A_gate_opens_while_enough_are_on()
    {
        Worm worm = null!;
        TriggerGateScript gate = null!;
        using Stage stage = Stage.Open(scene =>
        {
            worm = scene.Add<Worm>();
            gate = scene.Add(new TriggerGateScript { targets = [worm.GameObject], activationThreshold = 2 });
        });
        foreach (char signal in "+++--")
            gate.GameObject.SendMessage(signal == '+' ? Messages.Activate : Messages.Deactivate);
        Assert.Equal(["on", "on", "off"], worm.heard);
    }

    [Theory]
    [InlineData(true, "1 2 1 2 1"), InlineData(false, "1 2")]
    public void Each_signal_goes_to_the_next_in_a_row_which_may_begin_anew(bool isTurnaround, string heard)
    {
        Worm[] row = null!;
        SequencerScript sequencer = null!;
        using Stage stage = Stage.Open(scene =>
        {
            row = [scene.Add("1").Add<Worm>(), scene.Add("2").Add<Worm>()];
            sequencer = scene.Add(new SequencerScript
            {
                sequenceArray = [.. row.Select(worm => worm.GameObject)],
                isTurnaround = isTurnaround,
            });
        });
        var told = new List<string>();
        for (int signal = 0; signal < 5; signal++)
        {
            sequencer.Activate();
            told.AddRange(row.Where(worm => worm.heard.Remove("on")).Select(worm => worm.Name));
        }
        Assert.Equal(heard, string.Join(' ', told));
    }

    [Fact]
    public void Whoever_leaves_a_level_tells_it_nothing_any_more()
    {
        Worm worm = null!;
        using Stage stage = Stage.Open(scene =>
        {
            GameObject level = scene.Add("level"), button = scene.Add("button", level);
            worm = scene.Add("worm", level).Add<Worm>();
            button.Add(new CircleCollider2D { Radius = 1, IsTrigger = true });
            button.Add(new TriggerScript2 { targets = [worm.GameObject] });
        });
        Things.Ball("goo", 0, 0).GameObject.Tag = "Goo";
        stage.Steps(2);
        worm.GameObject.Parent!.IsActive = false;
        stage.Steps(2);
        Assert.Equal(["on"], worm.heard);
    }

    [Fact]
    public void A_relay_without_a_target_keeps_the_first_visitor_that_fits()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.Add(new MessageScript { message = "Activate", requiredTagOnTriggerEnter = "Goo" })
                .GameObject.Add(new CircleCollider2D { Radius = 1, IsTrigger = true });
        });
        Worm[] visitors = [.. new[] { "", "Goo", "Goo" }.Select(tag =>
        {
            GameObject ball = Things.Ball("visitor", 0, 0).GameObject;
            ball.Tag = tag;
            Worm worm = ball.Add<Worm>();
            stage.Steps(2);
            return worm;
        })];
        Assert.Equal([0, 2, 0], visitors.Select(v => v.heard.Count));
    }

    [Fact]
    public void When_all_is_off_it_acts_once()
    {
        Worm worm = null!;
        GameObject[] webs = null!;
        using Stage stage = Stage.Open(scene =>
        {
            worm = scene.Add<Worm>();
            webs = [scene.Add("web"), scene.Add("web")];
            scene.Add(new TriggerOnAllDisabled
            {
                triggerObjects = [.. webs],
                triggerTarget = worm.GameObject,
                commandName = "Nudge",
                commandParameter = "softly",
            });
        });
        for (int round = 0; round < 2; round++)
            foreach (GameObject web in webs)
            {
                web.IsActive = false;
                stage.Frame();
                Assert.Equal(round > 0 || web == webs[1] ? 1 : 0, worm.heard.Count);
            }
        Assert.Equal(["softly"], worm.heard);
    }

    /// <summary>Signals come at the given seconds; what the target hears is noted with the time.</summary>
    [Theory]
    [InlineData("looping", "", "on 1, off 2, on 4, off 5")]
    [InlineData("looping", "off 0.5", "on 1, off 2")]
    [InlineData("once", "off 0.5, off 1.5", "on 1, off 2")]
    [InlineData("late", "on 0.5, on 1, off 2", "on 1.5, on 2, off 3")]
    [InlineData("asleep", "on 0.5, off 2", "off 2")]
    public void A_timer_puts_signals_off(string kind, string signals, string expected)
    {
        Worm worm = null!;
        TimerScript timer = null!;
        using Stage stage = Stage.Open(scene =>
        {
            worm = scene.Add<Worm>();
            timer = scene.Add(new TimerScript
            {
                target = worm.GameObject,
                isLoopOnce = kind == "once",
                isActive = kind != "asleep",
                isLoopingTimer = kind != "late",
                startsByItself = kind != "late",
            });
        });
        var heard = new List<string>();
        for (int tenth = 1; tenth <= 55; tenth++)
        {
            float now = tenth / 10f;
            foreach (string signal in signals.Split(", ", StringSplitOptions.RemoveEmptyEntries))
                if (signal.EndsWith(FormattableString.Invariant($" {now}"), StringComparison.Ordinal))
                    timer.GameObject.SendMessage(signal.StartsWith("on", StringComparison.Ordinal) ? Messages.Activate
                        : Messages.Deactivate);
            heard.AddRange(worm.heard.Select(what => FormattableString.Invariant($"{what} {MathF.Round(2 * now - 0.2f) / 2}")));
            worm.heard.Clear();
            stage.Wait(0.1f);
        }
        Assert.Equal(expected, string.Join(", ", heard));
    }
}
