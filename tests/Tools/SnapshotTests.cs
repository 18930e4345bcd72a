/*
 * Runs the snapshot tool as a process of its own and checks its exit code, its errors and the
 * files it writes. Run starts Snapshot.dll from the folder of the tests and returns the code with
 * the trimmed error text. A mistyped argument must therefore give code 1 and exactly the one
 * expected line.
 */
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
        Assert.Equal((1, line), Run(arguments));
    }

    [Fact]
    public void What_a_touch_a_room_and_a_game_show_in_motion_is_written_as_sheets()
    {
        using var folder = new TemporaryFolder();
        string touch = Path.Combine(folder.Path, "touch.png"), pieces = Path.Combine(folder.Path, "pieces"),
            game = Path.Combine(folder.Path, "game");
        Assert.Equal((0, ""), Run("--scene", "Torch", "--do", $"wait 1; tap 960 540; film 0.5 {touch}; pieces {pieces}; watch {game} 10"));
        Assert.True(File.Exists(touch));
        Assert.NotEmpty(Directory.GetFiles(pieces));
        Assert.NotEmpty(Directory.GetFiles(game));
    }

    static (int ExitCode, string Errors) Run(params string[] arguments)
    {
        VirtualScreen.StartIfNeeded();
        using Process tool = Process.Start(
            new ProcessStartInfo("dotnet", ["exec", Path.Combine(AppContext.BaseDirectory, "Snapshot.dll"), .. arguments])
            {
                RedirectStandardError = true,
            })!;
        // Reading to the end comes before waiting: a tool that fills the pipe would otherwise
        // stand still while the test waits for its exit.
        string errors = tool.StandardError.ReadToEnd().Trim();
        tool.WaitForExit();
        return (tool.ExitCode, errors);
    }
}
