/*
 * Checks how Settings.Get chooses between an environment variable and settings.json, and what it
 * gives for bad text or a broken file. DataFolder.Path is shared by the whole process, so the
 * constructor points it at a temporary folder and Dispose puts the usual one back. xUnit makes a
 * new instance for each test, hence a fresh folder.
 */
using System.Text;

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
    public void A_setting_that_is_no_text_costs_only_itself()
    {
        File.WriteAllText(folder.File("settings.json"),
            """{ "test_town": "Ånge", "test_half": "\ud800", "test_key": "file" }""", Encoding.Latin1);
        Assert.Equal(("file", null), (Settings.Get("test_key"), Settings.Get("test_half")));
        Assert.EndsWith("nge", Settings.Get("test_town"));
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
