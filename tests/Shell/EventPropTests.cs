namespace Pao.Tests;

public sealed class EventPropTests
{
    [Fact]
    public void A_periodical_event_begins_its_period_anew_when_it_is_switched_on()
    {
        var times = new List<double>();
        using Stage stage = Stage.Open(_ => { });
        PeriodicalEvent cuckoo = new GameObject("cuckoo").Add(new PeriodicalEvent { Frequency = 3 });
        cuckoo.Event.AddListener(() => times.Add(Math.Round(Time.Now)));
        stage.Wait(4);
        cuckoo.Enabled = false;
        stage.Wait(1);
        cuckoo.Enabled = true;
        stage.Wait(4);
        Assert.Equal([3, 8], times);
    }

    [Fact]
    public void The_life_of_an_object_can_be_heard()
    {
        var calls = new List<string>();
        GameObject room = null!;
        using Stage stage = Stage.Open(scene =>
        {
            GameObjectEvents events = scene.Add<GameObjectEvents>();
            events.awake.AddListener(() => calls.Add("awake"));
            events.onEnable.AddListener(() => calls.Add("on"));
            events.start.AddListener(() => calls.Add("start"));
            events.onDisable.AddListener(() => calls.Add("off"));
            room = events.GameObject;
        });
        room.IsActive = false;
        room.IsActive = true;
        stage.Frame();
        Assert.Equal(["awake", "on", "start", "off", "on"], calls);
    }

    [Theory]
    [InlineData(true, "half", "last", "eaten", "left last", "first", "whole", "half")]
    [InlineData(false, "half", "last", "eaten")]
    public void A_cake_is_eaten_tap_by_tap(bool lastToFirst, params string[] heard)
    {
        var calls = new List<string>();
        SimpleStateMachineController cake = null!;
        using Stage stage = Stage.Open(scene =>
        {
            GameObject plate = scene.Add("plate");
            foreach (string state in (string[])["whole", "half", "eaten"]) scene.Add(state, plate);
            plate.Add<StateMachine>();
            cake = plate.Add(new SimpleStateMachineController { lastToFirst = lastToFirst });
        });
        StateMachine machine = cake.Need<StateMachine>();
        string Shown() => Assert.Single(machine.GameObject.Children, state => state.IsActive).Name;
        Assert.Equal(("whole", true), (Shown(), machine.AtFirst));

        machine.OnStateEntered.AddListener(state => calls.Add(state.Name));
        machine.OnFirstStateEntered.AddListener(() => calls.Add("first"));
        machine.OnLastStateEntered.AddListener(() => calls.Add("last"));
        machine.OnLastStateExited.AddListener(() => calls.Add("left last"));
        for (int i = 0; i < 4; i++)
        {
            cake.NextState();
            Assert.Equal(machine.CurrentState!.Name, Shown());
        }
        Assert.Equal(heard, calls);
    }
}
