using Pao.Goos;

namespace Pao.Tests;

public sealed class ProgressTests
{
    [Fact]
    public void Every_level_that_can_be_played_can_be_reached()
    {
        Assert.All(Level.Names,
            level => Assert.NotEqual(LevelConfigScript.State.WorldSelect, LevelConfigScript.GetWorldFromLevelName(level)));

        var reached = new List<string>();
        for (string? level = LevelConfigScript.FirstLevel; level is not null; level = LevelConfigScript.NextLevelName(level))
            reached.Add(level);
        Assert.Equal(Level.Names, reached.Order());
    }

    [Fact]
    public void Only_what_is_better_or_new_is_noted()
    {
        DataStorage.ClearGameData();
        Assert.Equal([true, false, true], new[] { 40f, 50, 30 }.Select(time => DataStorage.SetRecordTime("forest_05", time)));
        Assert.Equal(30, DataStorage.GetRecordTime("forest_05"));

        DataStorage.PassLevel("forest_05");
        DataStorage.ClearLastLevelPassedButNotOnMap();
        DataStorage.PassLevel("forest_05");
        Assert.Equal("", DataStorage.GetLastLevelPassedButNotOnMap());
    }

    [Fact]
    public void Beginning_anew_leaves_the_rest_of_the_app_alone()
    {
        Preferences.SetString("a photo", "of Nuli");
        DataStorage.PassLevel("beach_chase");
        DataStorage.CollectCollectable("hybrid_13");
        DataStorage.ClearGameData();
        Assert.False(DataStorage.IsLevelPassed("beach_chase") || DataStorage.IsCollectableCollected("hybrid_13"));
        Assert.Equal("of Nuli", Preferences.GetString("a photo"));
    }

    [Fact]
    public void What_the_first_version_kept_is_mended_once_and_nothing_newer_is_touched()
    {
        PatchConversionScript.CreateTestData();
        PatchConversionScript.CheckPatch();
        Assert.True(DataStorage.IsLevelPassed("forest_05"));
        Assert.False(DataStorage.IsLevelPassed("forest_06"));

        DataStorage.ClearGameData();
        var told = new List<string>();
        void Listen(LogEntry entry) => told.Add(entry.Text);
        Log.Written += Listen;
        PatchConversionScript.CheckPatch();
        Log.Written -= Listen;
        Assert.DoesNotContain("PATCHING", told); // a new child has nothing old

        DataStorage.ClearGameData();
        DataStorage.PassLevel("forest_00");
        DataStorage.UnlockLevel("forest_01");
        PatchConversionScript.CheckPatch();
        Assert.False(DataStorage.IsLevelPassed("forest_01"));
        DataStorage.ClearGameData();
    }
}
