namespace Pao.Tests;

public sealed class LogTests
{
    [Fact]
    public void A_full_disk_behind_the_output_ends_nothing()
    {
        TextWriter usual = Console.Out;
        var heard = new List<string>();
        void Listen(LogEntry entry) => heard.Add(entry.Text);
        Log.Written += Listen;
        Console.SetOut(new StreamWriter("/dev/full") { AutoFlush = true });
        Log.Info("still here");
        Console.SetOut(usual);
        Log.Written -= Listen;
        Assert.Equal(["still here"], heard);
    }
}
