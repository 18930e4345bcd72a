using System.Diagnostics;

namespace Pao.Tests;

public class EndSignalsTests
{
    [Fact]
    public void A_computer_that_shuts_down_lets_the_app_end_by_itself()
    {
        using var stage = new Stage();
        using var signals = new EndSignals(stage.World);
        using var kill = Process.Start("kill", ["-TERM", $"{Environment.ProcessId}"]);
        Assert.True(SpinWait.SpinUntil(() => stage.World.IsQuitRequested, TimeSpan.FromSeconds(20)));
    }
}
