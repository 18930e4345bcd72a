using Mox.Kaprio;
using Pao.Goos;
using Pao.Goos.Journey;

namespace Pao.Tests;

public sealed class GooOptionsTests
{
    [Fact]
    public void Eleven_presses_wake_all_levels_until_the_game_is_entered_anew()
    {
        DataStorage.ClearGameData();
        using AppStage app = AppStage.AtHub(new SceneList().Add<LogoScene>().Add<MapScene>());
        Stage stage = app.Stage;
        Open<MapScene>();
        World.Scenes.FindAll<OptionsMenu>(includeInactive: true)[0].Open();
        var seal = World.Scenes.Find<DevModeButtonCounter>()!;
        for (int press = 1; press <= 11; press++)
        {
            Assert.False(seal.devModeDialog.IsActive);
            stage.Tap(seal.GameObject);
        }
        stage.Frame();
        stage.Tap(seal.devModeDialog.Find("asleep")!);
        app.Settle();
        Assert.True(World.Scenes.Find<LevelMapManagerScript>()!.buttons.TrueForAll(stone => stone.stone.IsUnlocked));

        Open<LogoScene>();
        Assert.False(DataStorage.IsLevelUnlocked("beach_05"));

        void Open<T>() where T : Scene, new()
        {
            PAOAppFlowUtils.OpenActivity(new SceneReference(new T().Path));
            app.Settle();
        }
    }

    [Fact]
    public void The_back_key_leads_from_the_parents_gate_to_the_map_and_only_then_home()
    {
        using AppStage app = AppStage.AtHub(new SceneList().Add<MapScene>());
        PAOAppFlowUtils.OpenActivity(new SceneReference(new MapScene().Path));
        app.Settle();
        app.Stage.Tap(World.Scenes.Find("lock")!);
        app.Stage.Wait(1);
        Assert.NotNull(World.Scenes.Find<ParentsGate>());
        foreach (string place in (string[])["Boot map_level_select_mox_2023", "Boot Hub"])
        {
            app.PressEscape();
            app.Stage.Wait(1);
            app.Settle();
            Assert.Equal(place, AppStage.Loaded);
            Assert.Null(World.Scenes.Find<ParentsGate>());
        }
    }

    [Fact]
    public void Loudness_and_rate_are_heard_at_once_and_remembered()
    {
        try
        {
            using var stage = new Stage(new SceneList().Add<MapScene>());
            foreach (bool isFirst in (bool[])[true, false])
            {
                World.Scenes.Load(new MapScene());
                stage.Wait(0.5f);
                World.Scenes.FindAll<OptionsMenu>(includeInactive: true)[0].Open();
                stage.Frame(2);
                if (isFirst)
                {
                    for (int i = 0; i < 4; i++) stage.Tap(World.Scenes.Find("quieter")!);
                    for (int i = 0; i < 3; i++) stage.Tap(World.Scenes.Find("fewer")!);
                }
                Assert.Equal(0.6f, World.Scenes.Find<Scrollbar>()!.Value, 0.001f);
                Assert.Equal(0.6f, Sound.Volume, 0.001f);
                Assert.Equal("30", World.Scenes.Find<SidewaysSelection>()!.label.Text);
                Assert.Equal(30, Graphics.TargetFrameRate);
            }
        }
        finally
        {
            Preferences.Delete(MusicControl.Sounds);
            Preferences.Delete(SetFramerateScript.Key);
            Graphics.TargetFrameRate = 60;
        }
    }

    [Fact]
    public void A_child_pushes_the_snail_and_the_music_follows_also_at_the_next_visit()
    {
        using var stage = new Stage(new SceneList().Add<MapScene>());
        World.Scenes.Load(new MapScene());
        stage.Wait(3);
        Assert.Equal(0.5f, MusicControl.Instance!.primaryAud.Volume, 0.001f);
        Vector2 snail = ScriptedFinger.PlaceOf(World.Scenes.Find("snail")!);
        stage.Drag(snail, snail with { X = 0 });
        World.Scenes.Load(new MapScene());
        stage.Wait(3);
        Assert.Equal(0, MusicControl.Instance.primaryAud.Volume);
        snail = ScriptedFinger.PlaceOf(World.Scenes.Find("snail")!);
        stage.Drag(snail, snail + new Vector2(900, 0));
        Assert.Equal(0.5f, MusicControl.Instance.primaryAud.Volume, 0.001f);
    }

    [Theory]
    [InlineData(false, 2, 2)]
    [InlineData(true, 2, 0)]
    [InlineData(true, 0, 1)]
    public void Beyond_the_last_choice_comes_the_first_or_nothing(bool loops, int from, int expected)
    {
        using Stage stage = Stage.Open(scene => scene.Add(new SidewaysSelection
        {
            options = ["a", "b", "c"],
            loopOptions = loops,
            label = scene.Add<Label>(),
        }));
        stage.Frame();
        var selection = World.Scenes.Find<SidewaysSelection>()!;
        selection.value = from;
        int changes = 0;
        selection.OnValueChanged.AddListener(_ => changes++);
        selection.MoveRight();
        Assert.Equal((expected, expected == from ? 0 : 1), (selection.value, changes));
        Assert.Equal("abc"[expected].ToString(), selection.label.Text);
    }

    [Fact]
    public void Two_who_play_together_see_who_holds_whom()
    {
        using Stage stage = GooRoom.Open(kind => new Vector2(GooKind.IndexOf(kind.Name) * 5 - 7, 0));
        SimpleTouchManager manager = World.Scenes.Find<SimpleTouchManager>()!;
        PlayerNumberScript[] players = [.. manager.grabbers.Select(grabber => grabber.GameObject.Get<PlayerNumberScript>()!)];
        stage.Finger(0).Press(GooRoom.OnScreen(GooRoom.PlaceOf(GooKind.Bouncy)));
        stage.Wait(0.5f);
        Assert.All(players, player => Assert.False(player.tag.IsActive));
        stage.Finger(1).Press(GooRoom.OnScreen(GooRoom.PlaceOf(GooKind.Sticky)));
        stage.Wait(2);
        Assert.Equal(2, players.Count(player => player.tag.IsActive));
        Assert.All(players.Where(player => player.tag.IsActive),
            player => Assert.Equal(player.grabber.targetObject!.Position.X, player.tag.Position.X, 0.1f));
        stage.Finger(0).Release();
        stage.Frame(2);
        Assert.All(players, player => Assert.False(player.tag.IsActive));
    }

    [Fact]
    public void The_moon_can_be_pushed_aside_and_comes_back_with_the_crystal()
    {
        DataStorage.ClearGameData();
        using var stage = new Stage(LevelScene.All());
        World.Scenes.Load(new LevelScene("forest_05"));
        stage.Wait(0.5f);
        GameObject moon = World.Scenes.Find<PauseMenuButtonScript>()!.GameObject;
        float usual = moon.Position.X;
        stage.Tap(World.Scenes.Find("bead")!);
        stage.Wait(2);
        Assert.True(moon.Position.X > usual + 2);
        World.Scenes.Find(GooKind.Bouncy)!.Need<Rigidbody2D>().Position = World.Scenes.Find<CollectableScript>()!.Position;
        stage.Wait(2);
        Assert.Equal(usual, moon.Position.X, 0.01f);
    }
}
