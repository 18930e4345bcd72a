using System.Reflection;
using Mox.Kaprio;
using Mox.Kaprio.App;
using Pao.Goos;
using Pao.Goos.Journey;

namespace Pao.Tests;

public sealed class GooWorldsTests
{
    static SceneList Scenes => new SceneList().Add<MapScene>().Add<WorldsScene>().Add(WorldMapScene.All()).Add(LevelScene.All());

    static LevelSelectMenuScript Menu => World.Scenes.Find<LevelSelectMenuScript>()!;

    /// <summary>Wherever a child goes on, everything can still be reached, and no fork leads past a world's end.</summary>
    [Fact]
    public void No_fork_strands_a_child()
    {
        string[] road = [.. GooWorld.All.SelectMany(world => world.Levels).Select(level => level.Scene).Where(Level.Exists)];
        foreach ((int i, string level) in road.Index())
        {
            string[] followers = LevelConfigScript.GetFollowingLevels(level);
            Assert.Equal(i == road.Length - 1, followers.Length == 0);
            Assert.All(followers, follower => Assert.True(Array.IndexOf(road, follower) > i, $"{level} leads back to {follower}"));
            if (followers.Length > 0) Assert.Equal(road[i + 1], followers[0]);
            string last = GooWorld.Of(level)!.LastLevel;
            if (level != last) Assert.All(followers, follower => Assert.True(Array.IndexOf(road, follower) <= Array.IndexOf(road, last)));
        }
        Assert.All(GooWorld.All.SelectMany(world => world.Forks),
            fork => Assert.Contains(fork.To, LevelConfigScript.GetFollowingLevels(fork.From)));
    }

    [Fact]
    public void Whoever_builds_a_world_is_told_what_it_lacks_and_where_that_belongs()
    {
        var unbuilt = new GooWorld(LevelConfigScript.State.Inferno, "Unbuilt", "map_unbuilt");
        Assert.Contains("src/Goos/Unbuilt/page.svg", Assert.Throws<FileNotFoundException>(() => unbuilt.Page).Message);
    }

    [Fact]
    public void A_child_stuck_at_a_hard_level_takes_the_other_way_and_can_come_back()
    {
        PassUntil("beach_08");
        DataStorage.ClearLastLevelPassedButNotOnMap();
        foreach (string beyond in (string[])["beach_12", "beach_13"]) DataStorage.PassLevel(beyond);
        DataStorage.SetLastLoadedLevel("beach_13");
        using Stage stage = Stage.Open<MapScene>();
        stage.Wait(0.5f);
        List<LevelMapButtonScript> stones = World.Scenes.Find<LevelMapManagerScript>()!.buttons;
        Assert.True(Stone("beach_09").stone.IsUnlocked && !Stone("beach_10").stone.IsUnlocked);
        List<LevelMapButtonScript> route = RouteFinder.Find(Stone("beach_13"), Stone("beach_09"))!;
        Assert.Equal(["beach_13", "beach_12", "beach_08", "beach_09"], route.Select(stone => stone.levelName));
        Assert.Null(RouteFinder.Find(Stone("beach_13"), Stone("castle_05")));

        // The hand points past the level that wasn't won.
        DataStorage.SetLastLoadedLevel("beach_09");
        World.Scenes.Load(new MapScene());
        stage.Wait(0.5f);
        Assert.Equal("beach_14", World.Scenes.Find<LevelMapManagerScript>()!.Next!.levelName);

        LevelMapButtonScript Stone(string level) => stones.Find(stone => stone.levelName == level)!;
    }

    /// <summary>Whoever took the shorter way at a fork has left a level behind.</summary>
    [Theory]
    [InlineData(LevelLoadAnimation.mainMenu, "beach_08", "castle_02", "castle_03")]
    [InlineData("B2_map_coast_castle", "coastcastle_08", "coastcastle_14", "coast_castle_puzzle")]
    public void The_hand_points_at_a_level_in_sight_or_pulls_the_map_to_one(string map, string fork, string last, string next)
    {
        PassUntil(fork);
        DataStorage.PassLevel(last);
        DataStorage.SetLastLoadedLevel(last);
        using var stage = new Stage(Scenes);
        World.Scenes.Load(LevelLoadAnimation.PathOf(map));
        stage.Wait(3);
        GuidingHand hand = World.Scenes.Find<GameKit>()!.hand;
        Assert.Equal(next, hand.Next!.Value.What.Get<LevelStone>()?.levelName);

        for (int i = 0; i < 12; i++) stage.Drag(new Vector2(200, 200), new Vector2(1700, 985), 0.2f); // back to where all is washed
        stage.Wait(3);
        Assert.True(IsPulled());
        var child = new PlayingChild(() => stage.Frame());
        for (int i = 0; i < 40 && IsPulled(); i++) child.Play(1);
        Assert.False(IsPulled());

        bool IsPulled() => hand.Next is { } hint && hint.What.Get<LevelStone>() is null;
    }

    [Fact]
    public void From_the_worlds_a_child_opens_a_card_plays_a_level_and_comes_back()
    {
        PassUntil("beach_03");
        using AppStage app = AppStage.AtHub(Scenes);
        Open(app, LevelLoadAnimation.mainMenu);
        app.Stage.Tap(World.Scenes.Find("worlds")!);
        Arrive(app, "map_levelselect", 5);
        Assert.Equal("Beach", Menu.selectedLevelButton.GameObject.Name);

        // Only snores, and stands there as large as before.
        var asleep = (WorldButton)Menu.buttons[2];
        World.Scenes.Find<AnimateMapToCenter>()!.Center(asleep.GameObject);
        app.Stage.Wait(2);
        float size = asleep.picture.LossyScale.X;
        app.Stage.Tap(asleep.picture.Parent!);
        app.Stage.Wait(3);
        Assert.Equal(size, asleep.picture.LossyScale.X, 0.001f);
        Assert.Equal("Beach", Menu.selectedLevelButton.GameObject.Name);

        var forest = (WorldButton)Menu.buttons[0];
        forest.LoadLevel();
        app.Stage.Wait(3);
        Assert.True(forest.panel!.IsOpen);
        app.Stage.Tap(1688, 172); // a towel, behind the card
        Assert.Equal(0, PlayerPrefsDataFile.SaveSlot);
        app.PressEscape();
        Assert.False(forest.panel.IsOpen);
        app.Settle();
        Assert.EndsWith("map_levelselect", AppStage.Loaded);
        app.Stage.Wait(0.5f);
        Assert.All(forest.panel.goos, goo => Assert.False(goo.Figure.IsActiveInHierarchy));

        app.Stage.Tap(Menu.goo); // in where they stand, not where somebody played last
        app.Stage.Wait(3);
        app.Stage.Tap(forest.panel.levelButtons[4].GameObject);
        app.Stage.Wait(0.4f);
        Assert.All(forest.panel.goos, goo => Assert.NotEqual(goo.Figure.LocalScale.X, goo.Figure.LocalScale.Y)); // they hop
        app.Stage.Wait(6);
        app.Settle();
        Assert.EndsWith("forest_04", AppStage.Loaded);
        World.Scenes.Find<GUIScript>()!.GoToMap();
        app.Settle();
        Assert.EndsWith("map_levelselect", AppStage.Loaded);
        Assert.All(World.Scenes.FindAll<LevelMapSizeScript>(), card => Assert.Equal(Vector3.Zero, card.LocalPosition)); // one unfolds now
        app.Stage.Wait(3);
        WorldActivationScript panel = ((WorldButton)Menu.buttons[0]).panel!;
        Assert.True(panel.IsOpen);
        Assert.Equal("forest_04", panel.currentLevel.stone.levelName);
    }

    [Fact]
    public void An_open_card_shows_once_what_the_newest_level_has_opened()
    {
        PassUntil("forest_04");
        using var stage = new Stage(Scenes);
        World.Scenes.Load(new WorldsScene());
        stage.Wait(6);
        Menu.selectedLevelButton.LoadLevel();
        LevelStone next = ((WorldButton)Menu.selectedLevelButton).panel!.levelButtons[5].stone;
        stage.Wait(1.3f);
        Assert.True(next.asleep.IsActive);
        stage.Wait(1.5f);
        Assert.True(next.awake.IsActive && !next.asleep.IsActive);
        Assert.Equal("", DataStorage.GetLastLevelPassedButNotOnMap());
        Assert.Equal(1.4f, World.Scenes.Find<MenuSfxScript>()!.Need<AudioSource>().Pitch, 0.01f); // the third plop, two steps up
    }

    [Theory]
    [InlineData(LevelLoadAnimation.mainMenu, "forest_04", "forest_05")]
    [InlineData("B1_map_dark_forest", "darkforest_10", "darkforest_11", "darkforest_12")]
    public void What_a_level_has_opened_wakes_once_before_everybody(string map, string passed, params string[] opened)
    {
        PassUntil(passed);
        DataStorage.UnlockLevel(opened[0]); // somebody has been there already
        using var stage = new Stage(Scenes);
        foreach (bool isNew in (bool[])[true, false])
        {
            World.Scenes.Load(LevelLoadAnimation.PathOf(map));
            stage.Wait(0.3f);
            LevelStone[] stones = [.. World.Scenes.FindAll<LevelStone>().Where(stone => opened.Contains(stone.levelName))];
            Assert.Equal(opened.Length, stones.Length);
            Assert.All(stones, stone => Assert.Equal(!isNew, stone.awake.IsActive));
            stage.Wait(1.5f);
            Assert.All(stones, stone => Assert.True(stone.awake.IsActive));
        }
    }

    [Fact]
    public void A_stone_does_not_fall_asleep_again_when_a_second_way_opens()
    {
        PassUntil("darkforest_11");
        using var stage = new Stage(Scenes);
        World.Scenes.Load(LevelLoadAnimation.PathOf("B1_map_dark_forest"));
        stage.Wait(0.3f);
        Assert.True(((StoneButton)Menu.buttons[11]).stone.awake.IsActive);
    }

    [Fact]
    public void On_a_map_that_has_nothing_new_the_goos_set_out_at_once()
    {
        PassUntil("darkforest_05");
        DataStorage.ClearLastLevelPassedButNotOnMap();
        using var stage = new Stage(Scenes);
        World.Scenes.Load(LevelLoadAnimation.PathOf("B1_map_dark_forest"));
        stage.Wait(0.3f);
        Menu.buttons[0].LoadLevel();
        Assert.True(Menu.IsWalking);
    }

    /// <summary>Somebody looks for other worlds while the goos still roll there.</summary>
    [Fact]
    public void A_card_opens_with_its_levels_wherever_a_swipe_has_led()
    {
        PassUntil("temple_03");
        using var stage = new Stage(Scenes);
        World.Scenes.Load(new WorldsScene());
        stage.Wait(6);
        var forest = (WorldButton)Menu.buttons[0];
        forest.LoadLevel();
        while (Menu.selectedLevelButton != forest) stage.Frame();
        for (int i = 0; i < 2; i++) stage.Drag(new Vector2(1500, 400), new Vector2(700, 400), 0.1f);
        stage.Wait(4);
        Assert.True(forest.panel!.IsOpen && forest.GameObject.IsActive);
        Assert.Equal(forest, Menu.buttons[World.Scenes.Find<AnimateMapToCenter>()!.currentCenter]);
        Assert.True(forest.picture.GetInChildren<Artwork>()!.GameObject.IsActive);
    }

    [Fact]
    public void A_card_is_pulled_off_its_line_and_a_swipe_that_begins_on_a_towel_calls_no_other_child()
    {
        PassUntil("forest_04");
        using var stage = new Stage(Scenes);
        World.Scenes.Load(new WorldsScene());
        stage.Wait(6);
        stage.Drag(new Vector2(1688, 172), new Vector2(1100, 190));
        Assert.Equal(0, PlayerPrefsDataFile.SaveSlot);
        stage.Drag(new Vector2(960, 680), new Vector2(1000, 300));
        stage.Wait(3);
        Assert.True(((WorldButton)Menu.buttons[0]).panel!.IsOpen);
    }

    [Fact]
    public void Who_pulls_the_soft_ones_to_the_next_level_does_not_get_the_last_one_again()
    {
        PassUntil("forest_04");
        using var stage = new Stage(Scenes);
        World.Scenes.Load(new MapScene());
        stage.Wait(3);
        var map = World.Scenes.Find<LevelMapManagerScript>()!;
        Vector2 pram = ScriptedFinger.PlaceOf(map.playerIndicator);
        stage.Drag(pram, pram - new Vector2(0, 280));
        Assert.NotNull(World.Scenes.Find<GameKit>()!.hand.Next); // else they are on their way

        World.Scenes.Load(new WorldsScene());
        stage.Wait(6);
        stage.Tap(960, 680);
        stage.Wait(3);
        WorldActivationScript panel = ((WorldButton)Menu.buttons[0]).panel!;
        stage.Drag(ScriptedFinger.PlaceOf(panel.goos[0].Figure), ScriptedFinger.PlaceOf(panel.Next!.GameObject));
        Assert.Equal("forest_05", panel.Next?.stone.levelName);
    }

    [Fact]
    public void Who_has_leafed_to_another_world_still_sees_it_while_the_pram_comes()
    {
        PassUntil("temple_03");
        using var stage = new Stage(Scenes);
        World.Scenes.Load(new MapScene());
        stage.Wait(1);
        World.Scenes.Find<MapScroller>()!.LookAt(0);
        stage.Frame();
        GameObject stone = World.Scenes.Find("forest_01")!;
        stage.Tap(stone);
        for (int i = 0; i < 20; i++)
        {
            stage.Wait(0.1f);
            Assert.True(Screen.Bounds.Contains(ScriptedFinger.PlaceOf(stone)), "All worlds whirl past.");
        }
    }

    [Fact]
    public void The_pram_hurries_on_a_long_way_also_when_it_is_called_again()
    {
        PassUntil("darkforest_15");
        using var stage = new Stage(Scenes);
        World.Scenes.Load(new WorldMapScene(GooWorld.Of("darkforest_15")!));
        stage.Wait(2);
        for (int taps = 0; taps < 2; taps++)
        {
            Menu.buttons[0].LoadLevel();
            stage.Wait(2.35f);
        }
        Assert.Equal(Menu.buttons[0], Menu.selectedLevelButton);
    }

    [Theory]
    [InlineData("forest_03", "map_levelselect")]
    [InlineData("forest_12", "forest_puzzle")]
    public void The_piece_under_a_world_leads_to_its_puzzle_once_that_is_open(string played, string arrival)
    {
        PassUntil(played);
        using AppStage app = AppStage.AtHub(Scenes);
        Open(app, "map_levelselect");
        app.Stage.Wait(6);
        app.Stage.Tap(1190, 172);
        app.Stage.Wait(1);
        app.Settle();
        Assert.EndsWith(arrival, AppStage.Loaded);
    }

    [Fact]
    public void In_the_tower_the_goos_climb_along_the_stairs_to_a_level()
    {
        PassUntil("coastcastle_09");
        using AppStage app = AppStage.AtHub(Scenes);
        Open(app, "B2_map_coast_castle");
        app.Stage.Wait(3);
        float height = Camera.Main!.Position.Y;
        LevelButton target = Menu.buttons.Find(button => button.GameObject.Name == "coastcastle_06")!;
        target.LoadLevel();
        app.Stage.Wait(1);
        Assert.True(Camera.Main!.Position.Y < height);
        app.Stage.Wait(4);
        app.Settle();
        Assert.EndsWith("coastcastle_06", AppStage.Loaded);
    }

    /// <summary>The page stays under the newest finger. Else it would run away from both.</summary>
    [Theory]
    [InlineData(LevelLoadAnimation.mainMenu), InlineData("map_levelselect"), InlineData("B1_map_dark_forest")]
    public void Two_hands_that_push_a_map_move_it_no_further_than_one(string map)
    {
        PassUntil("darkforest_08");
        using AppStage app = AppStage.AtHub(Scenes);
        Open(app, map);
        app.Stage.Wait(2);
        float[] ways = [Push(1), Push(2)];
        Assert.InRange(ways[0], 1.5f, 3.5f);
        Assert.Equal(ways[0], ways[1], 0.4f);

        float Push(int hands)
        {
            float before = Place();
            ScriptedFinger[] fingers = [.. Enumerable.Range(0, hands).Select(app.Stage.Finger)];
            foreach ((int i, ScriptedFinger finger) in fingers.Index()) finger.Press(new Vector2(700 + 500 * i, 985));
            for (int step = 1; step <= 30; step++)
            {
                foreach ((int i, ScriptedFinger finger) in fingers.Index()) finger.MoveTo(new Vector2(700 + 500 * i - 10 * step, 985));
                app.Stage.Frame();
            }
            float way = MathF.Abs(Place() - before);
            foreach (ScriptedFinger finger in fingers) finger.Release();
            app.Stage.Wait(3);
            return way;
        }

        float Place() => map == "map_levelselect" ? World.Scenes.Find("line")!.Position.X : Camera.Main!.Position.X;
    }

    [Fact]
    public void Behind_the_tower_the_sun_follows_whoever_looks_up_and_its_gull_flies_off_and_comes_back()
    {
        using var stage = new Stage(Scenes);
        World.Scenes.Load(new WorldMapScene(GooWorld.Of("coastcastle_01")!));
        stage.Wait(1);
        GameObject sun = World.Scenes.Find("far-sun")!, gull = World.Scenes.Find("gull")!, ground = World.Scenes.Find("background")!;
        (float eye, float height) = (Camera.Main!.Position.Y, sun.Position.Y);
        stage.Drag(new Vector2(300, 1000), new Vector2(300, 100));
        Assert.InRange((sun.Position.Y - height) / (Camera.Main!.Position.Y - eye), 0.3f, 0.5f);
        Assert.True(sun.Need<SpriteRenderer>().SortKey(Camera.Main).CompareTo(ground.Need<SpriteRenderer>().SortKey(Camera.Main)) > 0);

        Vector3 home = gull.Position;
        for (int time = 0; time < 2; time++)
        {
            stage.Tap(gull);
            stage.Wait(2);
            Assert.False(gull.IsActive);
            stage.Wait(2);
            Assert.Equal(home, gull.Position);
        }
    }

    [Fact]
    public void On_the_large_stone_of_a_puzzle_the_goos_grow_and_its_tag_shows_the_piece()
    {
        PassUntil("coastcastle_14");
        using Stage stage = new(Scenes);
        World.Scenes.Load(new WorldMapScene(GooWorld.Of("coastcastle_14")!));
        stage.Wait(4);
        (float size, GameObject piece) = (Menu.goo.LocalScale.X, World.Scenes.Find<LevelBubbleScript>()!.puzzle);
        Assert.False(piece.IsActive);
        Menu.SelectedButton(Menu.buttons.Find(button => button.GameObject.Name == "coast_castle_puzzle")!, enters: false);
        stage.Wait(4);
        Assert.True(piece.IsActive);
        Assert.InRange(Menu.goo.LocalScale.X, 1.2f * size, 1.5f * size);
    }

    [Theory]
    [InlineData("map_levelselect", "sturdy", "forest_07")]
    [InlineData("B2_map_coast_castle", "pram", "coastcastle_03")]
    public void Whoever_taps_the_goos_goes_in_where_they_stand(string map, string goos, string level)
    {
        PassUntil(level);
        using AppStage app = AppStage.AtHub(Scenes);
        Open(app, map);
        app.Stage.Wait(3);
        if (goos == "sturdy") Menu.buttons[0].LoadLevel();
        app.Stage.Wait(3);
        app.Stage.Tap(World.Scenes.Find(goos)!);
        app.Stage.Wait(3);
        app.Settle();
        Assert.EndsWith(level, AppStage.Loaded);
    }

    [Fact]
    public void The_way_back_leads_from_map_to_map_and_home()
    {
        PassUntil("coastcastle_03");
        using AppStage app = AppStage.AtHub(Scenes);
        Open(app, LevelLoadAnimation.mainMenu);
        app.Stage.Tap(World.Scenes.Find("worlds")!);
        Arrive(app, "map_levelselect", 6);
        Menu.selectedLevelButton.LoadLevel();
        app.Stage.Wait(1);
        Arrive(app, "B2_map_coast_castle", 4);
        Menu.selectedLevelButton.LoadLevel();
        app.Stage.Wait(1);
        Arrive(app, "coastcastle_03", 1);
        World.Scenes.Find<GUIScript>()!.GoToMap();
        foreach (string place in (string[])["B2_map_coast_castle", "map_levelselect", LevelLoadAnimation.mainMenu, "Hub"])
        {
            Arrive(app, place, 2);
            app.PressEscape();
        }
    }

    /// <summary>Once only, and nobody is kept from playing by a world that somebody left while it woke.</summary>
    [Fact]
    public void A_new_world_wakes_before_everybody()
    {
        PassUntil(GooWorld.All[0].LastLevel);
        using var stage = new Stage(Scenes);
        foreach (bool isNew in (bool[])[true, false])
        {
            World.Scenes.Load(new WorldsScene());
            stage.Wait(0.5f);
            var beach = (WorldButton)Menu.buttons[1];
            Assert.Equal(isNew, beach.veil.IsActive);
            Assert.Equal(isNew, WorldButton.IsAnyWaking);
            Menu.buttons[0].LoadLevel();
            Assert.Equal(!isNew, Menu.IsWalking);
        }
    }

    /// <summary>While the bushes are closed nobody would see it.</summary>
    [Fact]
    public void The_cards_fly_to_their_line_before_everybody()
    {
        PassUntil("forest_03");
        using AppStage app = AppStage.AtHub(Scenes);
        Open(app, LevelLoadAnimation.mainMenu);
        app.Stage.Tap(World.Scenes.Find("worlds")!);
        Arrive(app, "map_levelselect", 0);
        GameObject card = World.Scenes.Find<LevelMapSizeScript>()!.GameObject;
        Assert.True(card.LocalPosition.Length() > 5);
        app.Stage.Wait(2);
        Assert.Equal(0, card.LocalPosition.Length(), 0.01f);
    }

    [Fact]
    public void A_level_opens_like_a_film_but_nobody_leaves_it_so()
    {
        PassUntil("forest_03");
        using AppStage app = AppStage.AtHub(Scenes);
        Open(app, LevelLoadAnimation.mainMenu);
        World.Scenes.Find<LevelMapManagerScript>()!.Honk();
        Assert.True(ShowsBars(5));
        AppStage.Flow.Back();
        Assert.False(ShowsBars(3));
        Assert.EndsWith(LevelLoadAnimation.mainMenu, AppStage.Loaded);

        bool ShowsBars(float seconds)
        {
            bool isShown = false;
            for (float time = 0; time < seconds; time += Stage.FrameTime)
            {
                app.Stage.Frame();
                isShown |= World.Scenes.Find<LevelStartObjectEnabled>() is { letterboxBars.IsActive: true };
            }
            return isShown;
        }
    }

    /// <summary>On a slow machine somebody taps while the bushes still open.</summary>
    [Fact]
    public void A_level_chosen_during_a_load_begins_after_it()
    {
        PassUntil("forest_03");
        using AppStage app = AppStage.AtHub(Scenes);
        Open(app, LevelLoadAnimation.mainMenu);
        FieldInfo isLoading = typeof(AppFlowManager).GetField("_isLoading", BindingFlags.Instance | BindingFlags.NonPublic)!;
        World.Scenes.Find<LevelMapManagerScript>()!.Honk();
        isLoading.SetValue(AppStage.Flow, true);
        app.Stage.Wait(2);
        isLoading.SetValue(AppStage.Flow, false);
        app.Stage.Wait(0.5f);
        app.Settle();
        Assert.EndsWith("forest_03", AppStage.Loaded);
    }

    [Fact]
    public void A_worlds_end_announces_the_next_one_once()
    {
        DataStorage.ClearGameData();
        using var stage = new Stage(Scenes);
        foreach (bool isNew in (bool[])[true, false])
        {
            World.Scenes.Load(new LevelScene(GooWorld.All[0].LastLevel));
            stage.Wait(0.5f);
            GUIScript frame = World.Scenes.Find<GUIScript>()!;
            frame.ShowMenu();
            stage.Wait(4);
            if (isNew) stage.Tap(frame.kit.next); // too early
            Assert.True(frame.kit.next.IsActive);
            stage.Wait(3);
            Assert.Equal(isNew, frame.kit.next.Get<SqueezeEffect>() is not null);
            Assert.True(DataStorage.IsLevelUnlocked("beach_01"));
        }
    }

    static void PassUntil(string last)
    {
        DataStorage.ClearGameData();
        foreach (string level in GooWorld.All.SelectMany(world => world.Levels).Select(level => level.Scene))
        {
            DataStorage.PassLevel(level);
            DataStorage.SetLastLoadedLevel(level);
            if (level == last) return;
        }
    }

    static void Open(AppStage app, string scene)
    {
        PAOAppFlowUtils.OpenActivity(new SceneReference(LevelLoadAnimation.PathOf(scene)));
        app.Settle();
        app.Stage.Wait(2);
    }

    static void Arrive(AppStage app, string scene, float seconds)
    {
        app.Stage.Wait(0.2f);
        app.Settle();
        app.Stage.Wait(seconds);
        Assert.EndsWith(scene, AppStage.Loaded);
    }
}
