namespace Pao.Tests;

public sealed class SettingsTests : IDisposable
{
    readonly TemporaryFolder folder = new();
    readonly string usual = DataFolder.Path;

    public SettingsTests() => DataFolder.Path = folder.Path;

    public void Dispose()
    {
        DataFolder.Path = usual;
        folder.Dispose();
    }

    [Fact]
    public void The_environment_comes_before_the_file()
    {
        File.WriteAllText(folder.File("settings.json"), """{ "test_key": "file", "test_port": 80 }""");
        Assert.Equal("80", Settings.Get("test_port"));
        Assert.Equal("file", Settings.Get("test_key"));
        Environment.SetEnvironmentVariable("PAO_TEST_KEY", "environment");
        Assert.Equal("environment", Settings.Get("test_key"));
        Environment.SetEnvironmentVariable("PAO_TEST_KEY", null);
    }

    [Fact]
    public void A_broken_file_is_reported_without_its_content()
    {
        var lines = new List<string>();
        void Listen(LogEntry entry) => lines.Add(entry.Text + entry.Exception);
        File.WriteAllText(folder.File("settings.json"), "{\n \"media_key\": hush }");
        Log.Written += Listen;
        Assert.Null(Settings.Get("media_key"));
        Log.Written -= Listen;
        Assert.Contains("line 2", Assert.Single(lines));
        Assert.DoesNotContain("hush", lines[0]);
    }
}
