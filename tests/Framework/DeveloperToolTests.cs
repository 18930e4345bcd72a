using Mox.Kaprio;
using Mox.Kaprio.App;
using Mox.Kaprio.Cheats;
using Mox.Kaprio.SceneSelector;

namespace Pao.Tests;

public sealed class DeveloperToolTests : IDisposable
{
    public DeveloperToolTests() => Resources.Add("Preconfigured/AppConfig", () => new AppConfig
    {
        _mainScene = new("Assets/Hub.scena"), _keptScenes = [], _bundleVersion = "77",
    });

    [Fact]
    public void A_release_build_keeps_no_tools()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.Add<RemoveFromRelease>();
            scene.Add<RemoveFromRelease>();
            scene.Add<CheatsOpenButton>();
            scene.Add<Cheats>();
        });
        Assert.StartsWith("Reinitializing single reference.", Assert.Single(stage.TakeErrors()));
        Assert.Null(World.Scenes.Find<Cheats>());
        Assert.Equal(["Cheats"], World.Scenes.Active.Roots.Select(root => root.Name));
        Assert.True(RemoveFromRelease.Instance == null);
    }

    [Fact]
    public void A_cheat_runs_from_its_button_closes_the_window_and_is_remembered()
    {
        using var stage = new Stage();
        // Before the end of its first frame the window still stands.
        Cheats cheats = new GameObject("cheats").Add<Cheats>();
        cheats.OpenCheats_OnCheatPressed();
        GameObject[] buttons = [.. World.Scenes.FindAll<Button>().Select(button => button.GameObject)];
        Assert.Equal(["Cheats", "Grow =B=", "Close"], buttons.Select(button => button.Name));
        buttons[1].Need<Button>().OnClick.Invoke();
        Assert.Equal((1, true, true, false),
            (cheats.Uses, CheatsWindow.CheatsUsed.Value, CheatsWindow.BreakingCheatUsed.Value, cheats.showCheats.Value));
        stage.Frame();
        Assert.Empty(World.Scenes.FindAll<Button>());
    }

    [Fact]
    public void The_list_of_scenes_opens_each_and_the_cross_comes_back()
    {
        using var stage = new Stage(new SceneList().Add(() => new EmptyScene("Assets/v1.2/Room.blue.scena")));
        World.Scenes.Load(new SceneSelectorScene());
        stage.Frame(2);
        SceneSelectorElement entry = Assert.Single(World.Scenes.FindAll<SceneSelectorElement>());
        Assert.Equal("Room", entry.SceneSelectorButtonText.Text);

        stage.Tap(entry.GameObject);
        stage.Frame(2);
        Assert.Equal("Assets/v1.2/Room.blue.scena", World.Scenes.All[0].Path);
        stage.Tap(World.Scenes.Find<SceneSelectorCloseButton>()!.GameObject);
        stage.Frame(2);
        Assert.Equal(["SceneSelector"], World.Scenes.All.Select(scene => scene.Name));
        Assert.Null(World.Scenes.Find<SceneSelectorCloseButton>());
    }

    [Theory]
    [InlineData(false, "three")]
    [InlineData(true, "one two three")]
    public void A_file_log_keeps_its_run_or_its_last_line(bool appendable, string kept)
    {
        using var folder = new TemporaryFolder();
        string before = DataFolder.Path;
        DataFolder.Path = folder.Path;
        File.WriteAllText(folder.File("log.txt"), "of an earlier run");
        var log = new DebugToFile("log.txt", appendable: appendable);
        foreach (string line in (string[])["one", "two", "three"]) log.Log(line);
        DataFolder.Path = before;
        Assert.Equal(kept, string.Join(' ', File.ReadAllLines(folder.File("log.txt"))));
    }

    [Fact]
    public void The_version_stands_where_the_text_wants_it()
    {
        Label label = null!;
        using Stage stage = Stage.Open(scene =>
        {
            label = scene.Add<Label>();
            label.GameObject.Add(new AppVersionTextSetter { versionText = "Pao<br>%U!" });
        });
        Assert.Matches(@"^Pao\n[\d.]+ \(77\)!$", label.Text);
    }

    public void Dispose() => Resources.Remove("Preconfigured/AppConfig");

    sealed class Cheats : CheatsWindow
    {
        public int Uses { get; private set; }

        protected override void ListCheats(List<Cheat> cheats) => cheats.Add(new Cheat { Title = "Grow", Logic = () => Uses++ });
    }
}
