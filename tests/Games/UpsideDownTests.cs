using Pao.Games.UpsideDown;
using Pao.Play;

namespace Pao.Tests;

public class UpsideDownTests
{
    static EndlessRunnerController Game => EndlessRunnerController.instance;

    static EndlessRunnerPlayerController Player => EndlessRunnerPlayerController.instance;

    static GameObject Eldur => Player.rigidbodies[0].GameObject;

    [Fact]
    public void A_touch_lets_him_fall_to_the_ceiling_where_he_stands_upside_down_and_the_next_one_back()
    {
        using Stage stage = OpenEmpty();
        float floor = Eldur.Position.Y;
        for (int i = 0; i < 2; i++)
        {
            stage.Tap(900, 500);
            stage.Wait(1.2f);
            Assert.Equal(-floor, Eldur.Position.Y, 0.02f);
            Assert.Equal((-1f, true), (Eldur.LocalScale.Y, Player.flipped));
            stage.Tap(900, 500);
            stage.Wait(1.2f);
            Assert.Equal(floor, Eldur.Position.Y, 0.02f);
            Assert.Equal((1f, false), (Eldur.LocalScale.Y, Player.flipped));
        }
    }

    [Fact]
    public void He_is_turned_by_a_tap_on_himself_and_where_the_hand_points()
    {
        using Stage stage = OpenEmpty();
        foreach (bool isAbove in new[] { true, false })
        {
            Vector3 place = Camera.Main!.WorldToScreen(Eldur.Position);
            stage.Tap(place.X, place.Y);
            stage.Wait(1.2f);
            Assert.Equal(isAbove, Player.flipped);
        }
    }

    [Fact]
    public void Things_light_stars_and_obstacles_put_one_out_each_but_never_more_than_there_are()
    {
        using Stage stage = OpenEmpty();
        Meet(stage, Game.obstacles[0]);
        Assert.Equal(0, Game.score);
        Meet(stage, Game.pickables[0]);
        Meet(stage, Game.pickables[1]);
        Assert.Equal((2, 2), (Game.score, Shining));
        Meet(stage, Game.obstacles[1]);
        Assert.Equal((1, 1), (Game.score, Shining));
    }

    [Fact]
    public void In_the_snow_globe_nothing_hurts_for_five_seconds_from_the_last_one_on()
    {
        using Stage stage = OpenEmpty();
        GameObject globe = Game.pickables.Single(thing => thing.Name.Contains("Power"));
        Meet(stage, globe);
        stage.Wait(2.5f);
        Meet(stage, globe);
        Assert.Equal(2, Game.score);
        stage.Wait(2.5f);
        Meet(stage, Game.obstacles[0]);
        Assert.Equal((2, true), (Game.score, EndlessRunnerCollisionChecker.powerupEnabled));
        stage.Wait(2.5f);
        Assert.False(EndlessRunnerCollisionChecker.powerupEnabled || Player.powerUpGraphics.IsActive);
        Meet(stage, Game.obstacles[0]);
        Assert.Equal(1, Game.score);
    }

    [Fact]
    public void Whoever_leaves_in_the_snow_globe_comes_back_without_it()
    {
        using (Stage stage = OpenEmpty()) Meet(stage, Game.pickables.Single(thing => thing.Name.Contains("Power")));
        Assert.True(EndlessRunnerCollisionChecker.powerupEnabled);
        using Stage again = OpenEmpty();
        Assert.False(EndlessRunnerCollisionChecker.powerupEnabled);
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(20, 10, 30)]
    [InlineData(60, 100, 100)]
    public void As_many_things_as_wished_can_be_picked_up(int percent, int least, int most)
    {
        using Stage stage = OpenEmpty();
        Game.pickableChancePercent = percent;
        Game.spawnQ.Clear();
        IEnumerator<Wait> choosing = Game.RandomSpawnGenerator();
        int found = 0;
        for (int i = 0; i < 300; i++)
        {
            choosing.MoveNext();
            if (Game.spawnQ.Dequeue().Name.Contains("Pickable")) found++;
        }
        Assert.InRange(found / 3f, least, most);
        for (int i = 0; i < 20; i++) choosing.MoveNext();
        Assert.Equal(5, Game.spawnQ.Count);
    }

    /// <summary>It must be won by luck, and a hall that is never left must not fill up.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Somebody_who_only_taps_gets_to_the_party(int seed)
    {
        using var stage = new Stage(new SceneList().Add<JouluRunnerScene>().Add<JouluRunnerOutroScene>());
        World.Scenes.Load(new JouluRunnerScene());
        stage.Frame();
        Chance.Seed(seed);
        var random = new Random(seed);
        int most = 0;
        for (int taps = 0; taps < 200 && World.Scenes.Active.Name == "JouluRunner"; taps++)
        {
            stage.Tap(random.Next(300, 1900), random.Next(1080));
            stage.Wait(0.3f + 2 * random.NextSingle());
            if (World.Scenes.Find<EndlessRunnerController>() is { } game)
                most = Math.Max(most, game.objectSpawnPoints.Sum(place => place.Children.Count));
        }
        Assert.Equal("JouluRunnerOutro", World.Scenes.Active.Name);
        Assert.InRange(most, 1, 12);
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(2.6f)]
    [InlineData(3.2f)]
    public void He_can_be_called_home_on_his_way_to_the_party(float seconds)
    {
        using AppStage app = AppStage.AtHub(AllScenes.Games());
        app.OpenGame(typeof(DefaultLoadingScreen), "JouluRunner");
        app.Settle();
        Player.StartRoutine(Player.Ending());
        app.Stage.Wait(seconds);
        app.PressEscape();
        app.Settle();
        app.Stage.Wait(5);
        Assert.Equal(("Boot Hub", "Hub"), (AppStage.Loaded, AppStage.Stack));
    }

    static int Shining => EndlessRunnerUI.instance.UIScoresImages.Count(lamp => lamp.Color == Color.White);

    /// <summary>A hall in which nothing comes by itself.</summary>
    static Stage OpenEmpty()
    {
        Stage stage = Stage.Open<JouluRunnerScene>();
        Game.Enabled = true;
        stage.Wait(0.5f);
        Game.StopRoutine(nameof(EndlessRunnerController.Spawner));
        Game.StopRoutine(nameof(EndlessRunnerController.RandomSpawnGenerator));
        return stage;
    }

    static void Meet(Stage stage, GameObject template)
    {
        GameObject place = Game.objectSpawnPoints[0];
        template.Copy(place, place.Position with { X = Eldur.Position.X + 2.5f }).IsActive = true;
        stage.Wait(0.6f);
    }
}
