using Pao.Goos;
using Pao.Goos.Journey;

namespace Pao.Tests;

public sealed class TowelTests : IDisposable
{
    readonly TemporaryFolder folder = new();
    readonly string usual = DataFolder.Path;

    public TowelTests() => DataFolder.Path = folder.Path;

    string Second => Path.Combine(folder.Path, "Vomsa-Save", "PlayerPrefs-02");

    public void Dispose()
    {
        DataFolder.Path = usual;
        folder.Dispose();
    }

    [Fact]
    public void Siblings_play_in_turn_and_nobody_loses_anything()
    {
        // Won before there were towels.
        DataStorage.PassLevel("forest_05");
        DataStorage.SetRecordTime("forest_05", 40);
        Preferences.SetFloat("record_time_forest_06", float.NaN); // damaged
        DataStorage.SetLastLoadedLevel("forest_05");
        Preferences.SetFloat("MusicVolume", 0.5f);

        PlayerPrefsDataFile.SaveSlot = 1;
        Assert.False(DataStorage.IsLevelPassed("forest_05"));
        Assert.Equal("", DataStorage.GetLastLoadedLevel());
        Assert.Equal(0.5f, Preferences.GetFloat("MusicVolume"));
        DataStorage.PassLevel("beach_03");
        Restart();
        Assert.Equal(1, PlayerPrefsDataFile.SaveSlot);
        Assert.True(DataStorage.IsLevelPassed("beach_03"));

        PlayerPrefsDataFile.SaveSlot = 0;
        Restart();
        Assert.True(DataStorage.IsLevelPassed("forest_05") && !DataStorage.IsLevelPassed("beach_03"));
        Assert.Equal(40, DataStorage.GetRecordTime("forest_05"));
        Assert.Equal("forest_05", DataStorage.GetLastLoadedLevel());

        PlayerPrefsDataFile.DeleteSaveSlot();
        PlayerPrefsDataFile.SaveSlot = 1;
        Assert.True(DataStorage.IsLevelPassed("beach_03"));
        PlayerPrefsDataFile.SaveSlot = 0;
        Assert.False(DataStorage.IsLevelPassed("forest_05"));
    }

    [Fact]
    public void If_a_sibling_can_not_take_its_turn_the_child_before_plays_on()
    {
        DataStorage.PassLevel("forest_05");
        // No file can be written there.
        File.WriteAllText(Path.Combine(folder.Path, "Vomsa-Save"), "");
        PlayerPrefsDataFile.SaveSlot = 1;
        AssertUnchanged();
        File.Delete(Path.Combine(folder.Path, "Vomsa-Save"));

        foreach (string damaged in (string[])["{\"forest_01_passed\":1,\"fore", "[1]", "null"])
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Second)!);
            File.WriteAllText(Second, damaged);
            PlayerPrefsDataFile.SaveSlot = 1;
            AssertUnchanged();
            Assert.Equal(damaged, File.ReadAllText(Directory.GetFiles(Path.GetDirectoryName(Second)!, "*damaged*").Single()));
            Directory.Delete(Path.GetDirectoryName(Second)!, recursive: true);
        }

        void AssertUnchanged()
        {
            Restart();
            Assert.Equal(0, PlayerPrefsDataFile.SaveSlot);
            Assert.True(DataStorage.IsLevelPassed("forest_05"));
        }
    }

    [Fact]
    public void A_sibling_whose_save_was_damaged_goes_on_from_the_one_before()
    {
        foreach (string level in (string[])["forest_01", "forest_02"])
        {
            PlayerPrefsDataFile.SaveSlot = 1;
            DataStorage.PassLevel(level);
            PlayerPrefsDataFile.SaveSlot = 0;
        }
        File.WriteAllText(Second, "{\"forest_01_passed\":1,\"fore");
        PlayerPrefsDataFile.SaveSlot = 1;
        Assert.Equal((1, true, false),
            (PlayerPrefsDataFile.SaveSlot, DataStorage.IsLevelPassed("forest_01"), DataStorage.IsLevelPassed("forest_02")));
    }

    [Theory]
    [InlineData("", -1)]
    [InlineData("{}", 0)]
    [InlineData("""{"forest_00_passed":1,"forest_01_passed":true,"forest_02_passed":1.0,"forest_03_passed":"1","forest_04_unlocked":1}""",
        0)]
    public void What_does_not_count_as_won(string json, float percentage) =>
        Assert.Equal(percentage, PlayerPrefsDataFile.SaveCompletionPercentage(json));

    [Fact]
    public void Whoever_has_passed_everything_has_all_of_it()
    {
        DataStorage.CompleteAllLevels();
        Assert.Equal(100, PlayerPrefsDataFile.SaveCompletionPercentage(PlayerPrefsDataFile.Load(0)));
    }

    [Fact]
    public void A_tap_on_a_towel_shows_that_childs_worlds()
    {
        DataStorage.CompleteAllLevels();
        using var stage = new Stage(new SceneList().Add<WorldsScene>());
        World.Scenes.Load(new WorldsScene());
        stage.Wait(2); // a world still wakes: nobody has to wait for that
        stage.Tap(World.Scenes.Find<Towels>()!.towels[2]);
        stage.Wait(2);
        Assert.Equal(2, PlayerPrefsDataFile.SaveSlot);
        Assert.True(((WorldButton)World.Scenes.Find<LevelSelectMenuScript>()!.buttons[1]).veil.IsActive);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1.2f)]
    public void A_finger_that_came_down_before_the_towels_takes_none(float secondsIntoLoad)
    {
        using AppStage app = AppStage.AtHub(new SceneList().Add<MapScene>().Add<WorldsScene>());
        World.Scenes.Load(new WorldsScene());
        app.Stage.Wait(2);
        Vector2 towel = ScriptedFinger.PlaceOf(World.Scenes.Find<Towels>()!.towels[2]);
        PAOAppFlowUtils.OpenActivity(new SceneReference(new MapScene().Path));
        app.Settle();
        app.Stage.Wait(1);
        LevelLoadAnimation.LoadLevel("map_levelselect");
        app.Stage.Wait(secondsIntoLoad);
        app.Stage.Press(towel.X, towel.Y);
        app.Settle();
        app.Stage.Wait(0.2f);
        app.Stage.Release();
        app.Stage.Wait(1);
        Assert.Equal((0, "Boot map_levelselect"), (PlayerPrefsDataFile.SaveSlot, AppStage.Loaded));
    }

    /// <summary>The app ends and reads everything anew.</summary>
    static void Restart() => Preferences.Close();
}
