using Pao.Goos;

namespace Pao.Tests;

public class ConveyorTests
{
    /// <summary>"+" is a signal that begins, "-" one that ends.</summary>
    [Theory]
    [InlineData("", 4), InlineData("+", 0), InlineData("+-", 4), InlineData("++-", 0)]
    [InlineData("", 0, "halted"), InlineData("+", 4, "halted"), InlineData("+-", 0, "halted")]
    [InlineData("+-", 0, "once"), InlineData("+-+-", 0, "once")]
    [InlineData("+-", -4, "turns"), InlineData("+-+-", 4, "turns")]
    public void Signals_halt_a_belt_or_start_it_or_turn_it_round_with_its_ribs(string signals, float speed, string kind = "")
    {
        using var stage = new Stage();
        GameObject belt = new("belt");
        var conveyor = belt.Add(new ConveyorScript2
        {
            isHaltedByDefault = kind == "halted",
            isOneUseOnly = kind == "once",
            toggleReverseOnActivation = kind == "turns",
            belt = belt.Add<BoxCollider2D>(),
            turnSound = new Clip(1),
        });
        foreach (char signal in signals) belt.SendMessage(signal == '+' ? Messages.Activate : Messages.Deactivate);
        Assert.Equal(speed, conveyor.Speed);

        GameObject ribs = new("ribs"), rib = new("rib", ribs) { LocalPosition = new Vector3(5, 0, 0) };
        ribs.Add(new ConvoTilingScript { conveyor = conveyor, length = 10 });
        stage.Frame();
        Assert.Equal(5 + speed * Stage.FrameTime, rib.LocalPosition.X, 0.001f);
    }

    [Theory]
    [InlineData(0.5f, true), InlineData(1.5f, false)]
    public void A_button_turns_the_draughts_for_whoever_lies_on_it_and_not_for_who_brushes_past(float beside, bool turns)
    {
        using Stage stage = LevelStage.Open("autumn_34");
        var draught = World.Scenes.Find("draught-1")!.Need<ConveyorScript>();
        bool wasReverse = draught.isReverse;
        World.Scenes.Find(GooKind.Bouncy)!.Position = World.Scenes.Find("damper-2")!.Position + new Vector3(beside, 0, 0);
        stage.Wait(0.2f);
        Assert.Equal(turns, draught.isReverse != wasReverse);
    }
}
