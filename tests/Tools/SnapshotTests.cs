using System.Diagnostics;

namespace Pao.Tests;

public sealed class SnapshotTests
{
    [Theory]
    [InlineData("There is no option '--scen'. The nearest is '--scene'.", "--scen", "Kitchen")]
    [InlineData("There is no scene 'kitchn'. The nearest is 'Kitchen'.", "--scene", "kitchn")]
    [InlineData("There is no command 'tpa'. The nearest is 'tap'.", "--scene", "Slope", "--do", "tpa 400 300")]
    [InlineData("There is no piece 'sledg'. The nearest is 'sledge'.", "--scene", "Slope", "--do", "tap sledg")]
    public void Whoever_mistypes_reads_one_line_that_names_the_nearest(string line, params string[] arguments)
    {
        VirtualScreen.StartIfNeeded();
        using Process tool = Process.Start(
            new ProcessStartInfo("dotnet", ["exec", Path.Combine(AppContext.BaseDirectory, "Snapshot.dll"), .. arguments])
            {
                RedirectStandardError = true,
            })!;
        Assert.Equal(line, tool.StandardError.ReadToEnd().Trim());
        tool.WaitForExit();
        Assert.Equal(1, tool.ExitCode);
    }
}
