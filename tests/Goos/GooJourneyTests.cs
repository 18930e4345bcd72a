using Mox.Kaprio;
using Mox.Kaprio.App;
using Pao.Play;
using Pao.Goos;
using Pao.Goos.Journey;
using Pao.Tests.Audio;

namespace Pao.Tests;

public sealed class GooJourneyTests
{
    static SceneList Scenes => new SceneList().Add<LogoScene>().Add<ComicScene>().Add<MapScene>().Add<WorldsScene>()
        .Add(WorldMapScene.All()).Add(LevelScene.All());

    /// <summary>From the hole in the hedge through the story to the map, into the first level, to the bath, and back to the map.</summary>
    [Fact]
    public void A_child_finds_the_way_to_the_bath_and_to_the_next_level_alone()
    {
        DataStorage.ClearGameData();
        using AppStage app = AppStage.AtHub(Scenes);
        var child = new PlayingChild(() => app.Stage.Frame());
        PAOAppFlowUtils.OpenActivity(new SceneReference(new LogoScene().Path));
        PlayUntil(() => AppStage.Loaded.EndsWith("forest_00"), 90);
        PlayUntil(() => DataStorage.IsLevelPassed("forest_00"), 60);
        app.Stage.Wait(4);
        Assert.Equal("forest_00", DataStorage.GetLastLevelPassedButNotOnMap());

        app.Stage.Tap(World.Scenes.Find<GUIScript>()!.toMap);
        app.Settle();
        app.Stage.Wait(3);
        var map = World.Scenes.Find<LevelMapManagerScript>()!;
        Assert.Equal("forest_01", map.Next!.levelName);
        Assert.True(map.Next.awake.IsActive);
        Assert.Equal("", DataStorage.GetLastLevelPassedButNotOnMap()); // or it would open again at each visit
        app.Stage.Tap(map.Next.GameObject);
        app.Stage.Wait(3);
        app.Settle();
        Assert.EndsWith("forest_01", AppStage.Loaded);

        // The back key lets night fall and morning come. The way home leads from there to the map, and on to the hub.
        var pause = World.Scenes.Find<PauseMenuButtonScript>()!;
        foreach (bool isNight in (bool[])[true, false, true])
        {
            app.PressEscape();
            Assert.Equal(isNight, pause.IsPaused);
        }
        app.Stage.Wait(0.5f);
        app.Stage.Tap(pause.buttons.Children[^1]);
        app.Settle();
        Assert.Equal("Boot map_level_select_mox_2023", AppStage.Loaded);
        app.PressEscape();
        app.Settle();
        Assert.Equal("Boot Hub", AppStage.Loaded);

        void PlayUntil(Func<bool> isThere, float seconds)
        {
            double end = Time.UnscaledNow + seconds;
            while (!isThere())
            {
                Assert.True(Time.UnscaledNow < end, $"in {AppStage.Loaded}");
                if (World.Scenes.Find<GameKit>() is null || AppStage.Flow.IsLoading) child.Wait(0.5f);
                else child.Play(1);
            }
            app.Settle();
        }
    }

    [Fact]
    public void At_the_entrance_each_of_the_four_comes_up_with_its_own_voice()
    {
        using AppStage app = AppStage.AtHub(Scenes);
        PAOAppFlowUtils.OpenActivity(new SceneReference(new LogoScene().Path));
        app.Settle();
        MusicControl.Instance!.GameObject.Destroy();
        GameObject[] goos = World.Scenes.Find<LogoFade>()!.goos;
        for (int come = 1; come <= goos.Length; come++)
        {
            app.Stage.Wait(come == 1 ? 0.5f : 0.7f);
            Assert.Equal(come, goos.Count(goo => goo.IsActive));
            Assert.True(Sound.Mixer.Newest(0.4f).Max() > 0.01f, $"number {come} is silent");
        }
    }

    /// <summary>While they still come up, and once their letters fade already.</summary>
    [Theory]
    [InlineData(1), InlineData(3.5f)]
    public void Whoever_taps_the_tub_at_the_entrance_is_soon_in_the_story(float later)
    {
        DataStorage.ClearGameData();
        using AppStage app = AppStage.AtHub(Scenes);
        PAOAppFlowUtils.OpenActivity(new SceneReference(new LogoScene().Path));
        app.Settle();
        app.Stage.Wait(later);
        app.Stage.Tap(World.Scenes.Find("tub")!);
        app.Stage.Wait(0.7f);
        app.Settle();
        Assert.Equal("Boot intro_comic", AppStage.Loaded);
    }

    [Fact]
    public void An_impatient_child_taps_its_way_through_the_story_and_keeps_its_own_towel()
    {
        DataStorage.ClearGameData();
        using AppStage app = AppStage.AtHub(Scenes);
        PAOAppFlowUtils.OpenActivity(new SceneReference(new ComicScene().Path));
        app.Settle();
        app.Stage.Wait(2);
        Vector2 arrow = ScriptedFinger.PlaceOf(World.Scenes.Find<GameKit>()!.next);
        for (int taps = 0; taps < 40; taps++)
        {
            app.Stage.Tap(arrow.X, arrow.Y);
            app.Stage.Wait(0.88f);
        }
        Assert.Equal((0, "Boot map_level_select_mox_2023"), (PlayerPrefsDataFile.SaveSlot, AppStage.Loaded));
    }

    [Fact]
    public void A_level_begins_anew_as_often_as_one_likes_and_goes_on_to_the_next()
    {
        DataStorage.ClearGameData();
        using AppStage app = AppStage.AtHub(Scenes);
        PAOAppFlowUtils.OpenActivity(new SceneReference(LevelLoadAnimation.PathOf("forest_00")));
        app.Settle();
        for (int i = 0; i < 2; i++)
        {
            GoalScript before = World.Scenes.Find<GoalScript>()!;
            World.Scenes.Find<GUIScript>()!.ReloadLevel();
            app.Settle();
            Assert.NotEqual(before, World.Scenes.Find<GoalScript>());
            Assert.Equal("Boot forest_00", AppStage.Loaded);
        }
        World.Scenes.Find<GUIScript>()!.LoadNextLevel();
        app.Settle();
        Assert.Equal("Boot forest_01", AppStage.Loaded);
        World.Scenes.Find<GUIScript>()!.GoToMap();
        app.Settle();
        Assert.Equal("Boot map_level_select_mox_2023", AppStage.Loaded);
        Assert.Equal(2, AppStage.Flow.StateHistory.Length);
    }

    [Fact]
    public void The_ways_from_world_to_world_cross_the_folds_of_the_book_in_sight()
    {
        using Stage stage = Stage.Open<MapScene>();
        List<string> road = [.. World.Scenes.Find("road")!.Children.Select(piece => piece.Name)];
        Assert.InRange(road.FindLastIndex(name => name.StartsWith("fold")), 0, road.FindIndex(name => name.StartsWith("dot")));
    }

    [Fact]
    public void A_stone_that_sleeps_only_snores()
    {
        DataStorage.ClearGameData();
        using Stage stage = Stage.Open<MapScene>();
        stage.Wait(0.5f);
        LevelMapButtonScript[] stones = [.. World.Scenes.FindAll<LevelMapButtonScript>()];
        Assert.Single(stones, s => s.stone.IsUnlocked);
        stones.First(s => !s.stone.IsUnlocked).LoadLevel();
        stage.Wait(4);
        Assert.IsType<MapScene>(World.Scenes.Active);
    }

    /// <summary>Whoever leaves before the bath finds it there again.</summary>
    [Fact]
    public void A_crystal_is_kept_once_all_lie_in_the_bath()
    {
        DataStorage.ClearGameData();
        using var stage = new Stage(LevelScene.All());
        World.Scenes.Load(new LevelScene("forest_00"));
        stage.Wait(0.5f);
        CollectableScript crystal = World.Scenes.Find<CollectableScript>()!;
        Rigidbody2D goo = World.Scenes.Find(GooKind.Bouncy)!.Need<Rigidbody2D>();
        goo.Position = crystal.Position;
        stage.Wait(0.2f);
        Assert.True(crystal.CollectiblePickedUpFirstTime);
        Assert.False(DataStorage.IsCollectableCollected("forest_00"));
        World.Scenes.Find<GUIScript>()!.ShowMenu();
        Assert.True(DataStorage.IsCollectableCollected("forest_00"));

        World.Scenes.Load(new LevelScene("forest_00"));
        stage.Frame(2);
        Assert.True(World.Scenes.Find<CollectableScript>() is { CollectibleWasPickedNowOrBefore: true,
            CollectiblePickedUpFirstTime: false });
    }

    [Fact]
    public void Grumlo_waits_on_the_map_where_he_was_met()
    {
        DataStorage.ClearGameData();
        using var stage = new Stage(LevelScene.All());
        World.Scenes.Load(new LevelScene("castle_13"));
        stage.Frame(2);
        World.Scenes.Load(new MapScene());
        stage.Frame(2);
        GrumloScript grumlo = World.Scenes.Find<GrumloScript>()!;
        Assert.Equal("castle_13", grumlo.GameObject.GetInParents<LevelStone>()!.levelName);
        DataStorage.SetLastLoadedLevel("castle_13");
        World.Scenes.Load(new MapScene());
        stage.Frame(2);
        float distance = Vector3.Distance(World.Scenes.Find<GrumloScript>()!.Position, World.Scenes.Find("pram")!.Position);
        Assert.True(distance > 1.5f, "The pram hides him.");
        DataStorage.ClearGameData();
    }

    /// <summary>There the bath comes last.</summary>
    [Fact]
    public void A_picture_is_timed_from_its_beginning()
    {
        DataStorage.ClearGameData();
        using var stage = new Stage(LevelScene.All());
        World.Scenes.Load(new LevelScene("forest_puzzle"));
        stage.Wait(2);
        GoalScript bath = World.Scenes.FindAll<GoalScript>(includeInactive: true)[0];
        bath.GameObject.IsActive = true;
        foreach (GameObject goo in World.Scenes.FindAllTagged("Goo")) goo.Need<Rigidbody2D>().Position = bath.Position;
        stage.Wait(0.3f);
        Assert.InRange(DataStorage.GetRecordTime("forest_puzzle"), 1.9f, 2.4f);
    }

    [Theory]
    [InlineData("false")]
    [InlineData("true")]
    public void Only_developers_can_cheat_and_before_the_first_level_there_is_none(string isDeveloper)
    {
        const string setting = "PAO_DEVELOPER";
        DataStorage.ClearGameData();
        DataStorage.DevMode = true;
        Environment.SetEnvironmentVariable(setting, isDeveloper);
        try
        {
            using var stage = new Stage(LevelScene.All());
            World.Scenes.Load(new LevelScene("forest_00"));
            stage.Frame(2);
            Assert.True(DataStorage.IsLevelUnlocked("beach_05"));
            if (World.Scenes.Find<CheatsOpenButton>() is { } opener)
            {
                stage.Tap(opener.GameObject);
                stage.Tap(World.Scenes.Find("Pass it and play the one before")!);
                stage.Frame(2);
            }
            Assert.Equal(isDeveloper == "true", DataStorage.IsLevelPassed("forest_00"));
            Assert.Equal("forest_00", World.Scenes.Active.Name);
        }
        finally
        {
            Environment.SetEnvironmentVariable(setting, null);
            DataStorage.DevMode = false;
            DataStorage.ClearGameData();
        }
    }

    [Fact]
    public void Grown_ups_can_silence_the_music_and_begin_anew_once_they_are_sure()
    {
        DataStorage.ClearGameData();
        DataStorage.PassLevel("forest_00");
        DataStorage.SetLastLoadedLevel("castle_05");
        using AppStage app = AppStage.AtHub(Scenes);
        PAOAppFlowUtils.OpenActivity(new SceneReference(new MapScene().Path));
        app.Settle();
        app.Stage.Wait(3);
        OptionsMenu options = World.Scenes.FindAll<OptionsMenu>(includeInactive: true)[0];
        AudioSource music = MusicControl.Instance!.primaryAud;
        Assert.True(music.Volume > 0.4f);
        BooleanPreference silence = options.GameObject.GetInChildren<BooleanPreference>(includeInactive: true)!;
        silence.Toggle();
        app.Stage.Wait(3);
        Assert.Equal(0, music.Volume, 0.01f);
        silence.Toggle();

        options.Open();
        var bin = options.GameObject.GetInChildren<DeletePlayerPrefsDataFile>(includeInactive: true)!;
        bin.DeleteSaveFile();
        Assert.True(DataStorage.IsLevelPassed("forest_00"));
        bin.DeleteSaveFile();
        app.Settle();
        Assert.False(DataStorage.IsLevelPassed("forest_00"));
        LevelStone first = World.Scenes.Find<LevelMapManagerScript>()!.Next!;
        Assert.Equal("forest_00", first.levelName);
        Assert.InRange(ScriptedFinger.PlaceOf(first.GameObject).X, 0, Screen.Width);
    }

    /// <summary>It opens where the last level stands.</summary>
    [Fact]
    public void Wherever_the_book_opens_the_way_to_the_cards_covers_no_face()
    {
        DataStorage.ClearGameData();
        using var hiddenFaces = new HiddenFaces();
        using Stage stage = Stage.Open<MapScene>();
        MapScroller book = World.Scenes.Find<MapScroller>()!;
        Assert.All(World.Scenes.Find<LevelMapManagerScript>()!.buttons, level =>
        {
            book.LookAt(level.LocalPosition.X);
            stage.Frame();
            Assert.Empty(hiddenFaces.FindFacesBehind([World.Scenes.Find("worlds")!]));
        });
    }
}
