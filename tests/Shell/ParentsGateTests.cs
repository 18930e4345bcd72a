/*
 * Answers a parents' gate by tapping its keys and checks when it passes, begins anew or closes.
 * The constructor builds the gate, asks the question and waits a second, so a test begins with the
 * gate open. The field passed counts how often OnPassed is raised.
 */
namespace Pao.Tests;

public sealed class ParentsGateTests : IDisposable
{
    readonly Stage stage;
    ParentsGate gate = null!;
    int passed;

    public ParentsGateTests()
    {
        stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            gate = ParentsGate.Build(scene);
            (gate.first, gate.second) = ((7, 8), (7, 8));
            gate.OnPassed.AddListener(() => passed++);
        });
        gate.Ask();
        stage.Wait(1);
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Who_can_multiply_passes_once()
    {
        // Needs factors of one digit: 7x8= has them at positions 0 and 2, and the product 56 is
        // tapped as key-5 and key-6.
        string product = $"{(gate.Question[0] - '0') * (gate.Question[2] - '0')}";
        Tap("key-9");
        Tap("sponge");
        // The sponge must wipe out the 9, or it would spoil the product typed next.
        Assert.Equal((0, ""), (passed, gate.Answer));
        foreach (char digit in product) Tap($"key-{digit}");
        Assert.Equal((1, true), (passed, gate.IsPassed));
        Tap("key-1");
        stage.Wait(2);
        Assert.Equal((1, false), (passed, gate.IsOpen));
    }

    [Fact]
    public void Who_only_guesses_begins_anew_and_is_then_left_alone()
    {
        for (int i = 0; i < 3; i++)
        {
            Assert.Equal((true, ""), (gate.IsOpen, gate.Answer));
            Tap("key-1");
            // 11 is never right, as 7 and 8 only give 49, 56 or 64. Two wrong answers empty the
            // field, the third closes the gate.
            Tap("key-1");
            stage.Wait(1.5f);
        }
        Assert.Equal((0, false), (passed, gate.IsOpen));
    }

    [Theory]
    [InlineData(1500, 810)]
    [InlineData(60, 60)]
    public void A_child_leaves_by_the_cross_or_beside_it(float x, float y)
    {
        stage.Tap(x, y);
        stage.Wait(1);
        Assert.Equal((0, false), (passed, gate.IsOpen));
        gate.Ask();
        stage.Wait(1);
        Assert.Equal((true, ""), (gate.IsOpen, gate.Answer));
    }

    void Tap(string piece) => stage.Tap(World.Scenes.Find(piece)!);
}
