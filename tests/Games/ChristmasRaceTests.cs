using Mox.Kaprio.Analytics;
using Pao.Games.ChristmasRace;
using Race = Pao.Games.ChristmasRace.Game;

namespace Pao.Tests;

public sealed class ChristmasRaceTests : IDisposable
{
    readonly Stage stage = Stage.Open<ChristmasRaceScene>();

    public void Dispose() => stage.Dispose();

    static Race Game => Race.Instance!;

    static ItemSpawner Road => Game._itemSpawner;

    /// <summary>Nothing comes by itself any more.</summary>
    void Start()
    {
        stage.Tap(World.Scenes.FindTagged("RacingStartScreen")!);
        stage.Wait(1);
        stage.Tap(960, 700);
        Road.minSpawnTime = Road.maxSpawnTime = 1e6f;
        stage.Wait(2);
        Clear();
    }

    static void Clear()
    {
        foreach (Item item in Road.Items.ToArray()) item.GameObject.Destroy();
    }

    static Vector3 Ahead(float way) => Game.Player.Position + new Vector3(0, 0, way);

    [Fact]
    public void Only_something_hot_and_then_a_touch_start_the_race()
    {
        stage.Tap(960, 700);
        stage.Wait(1);
        Assert.False(Game.IsRacing);
        stage.Tap(World.Scenes.FindTagged("RacingStartScreen")!);
        stage.Wait(1);
        Assert.Equal((true, false, 0), (Game.ReadyToStart, Game.IsRacing, Game.forwardSpeed));
        stage.Tap(960, 700);
        stage.Wait(1.1f);
        Assert.Equal(Game.StartingSpeed, Game.forwardSpeed);
    }

    [Fact]
    public void The_motor_calls_the_start_also_when_it_was_fed_before_Nuli_had_finished()
    {
        stage.Tap(World.Scenes.FindTagged("RacingStartScreen")!);
        stage.Wait(1);
        Assert.True(Game._audioPlayer._voice.IsPlaying && !Game.Player.motor.IsTalking);
        while (Game._audioPlayer._voice.IsPlaying) stage.Frame();
        stage.Frame(2);
        Assert.True(Game.Player.motor.IsTalking);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void It_follows_a_finger_to_the_edge_of_the_road(bool isHandOnTheScreen)
    {
        Start();
        if (isHandOnTheScreen) stage.Finger(1).Press(new Vector2(960, 300));
        float edge = Game.roadWidth - 1;
        foreach ((float finger, float expected) in ((float, float)[])[(1900, edge), (20, -edge)])
        {
            stage.Press(finger, 300);
            stage.Wait(2.5f);
            stage.Release();
            Assert.Equal(expected, Game.Player.Position.X, 3);
        }
    }

    [Fact]
    public void A_present_met_in_the_middle_of_a_crash_does_not_stop_the_race()
    {
        Start();
        Road.SpawnObstacle(Ahead(3));
        stage.Wait(0.3f);
        Assert.Equal((false, true), (Game.ControlEnabled, Game.Player.Protected));
        stage.Wait(0.5f);
        Road.SpawnCollectible(Ahead(0));
        stage.Wait(0.2f);
        Assert.Empty(Road.Items.OfType<Collectible>());
        stage.Wait(2.5f);
        Assert.Equal((true, Game.StartingSpeed), (Game.ControlEnabled, Game.forwardSpeed));
    }

    [Fact]
    public void A_crash_costs_a_shoe_that_is_worn_and_never_one_in_the_air()
    {
        Start();
        Road.SpawnCollectible(Ahead(3));
        stage.Wait(3);
        Assert.Equal(1, Game._collectibleDisplay.Collected);
        Road.SpawnCollectible(Ahead(3));
        stage.Wait(0.5f);
        Road.SpawnObstacle(Ahead(3));
        stage.Wait(0.4f);
        Assert.Equal(0, Game._collectibleDisplay.Collected);
        stage.Wait(2.5f);
        Assert.Equal(1, Game._collectibleDisplay.Collected);
    }

    [Fact]
    public void What_flies_about_after_a_crash_is_gone_in_the_end()
    {
        Start();
        int before = Game.GameObject.Children.Count;
        Road.SpawnCollectible(Ahead(3));
        stage.Wait(0.5f);
        Road.SpawnObstacle(Ahead(3));
        stage.Wait(0.5f);
        Assert.Equal(before + 2, Game.GameObject.Children.Count);
        stage.Wait(5);
        Assert.Equal(before, Game.GameObject.Children.Count);
    }

    [Fact]
    public void A_puff_silences_nobody()
    {
        Start();
        Road.SpawnObstacle(Ahead(3));
        AudioSource effect = Game._audioPlayer._effect;
        for (int frame = 0; frame < 60 && !effect.IsPlaying; frame++) stage.Frame();
        Clip? noise = effect.Clip;
        stage.Tap(960, 700);
        Assert.Equal((true, noise), (effect.IsPlaying, effect.Clip));
    }

    [Fact]
    public void The_last_shoe_clears_the_road_and_brings_the_finish()
    {
        Start();
        int reports = 0;
        Analytics.OnAnalyticsEvent += Count;
        for (int shoe = 0; shoe < 6; shoe++)
        {
            if (shoe == 5) Road.SpawnObstacle(Ahead(60));
            Road.SpawnCollectible(Ahead(3));
            stage.Wait(0.3f);
        }
        stage.Wait(1.6f);
        Assert.IsType<Finish>(Assert.Single(Road.Items));
        stage.Wait(8);
        Assert.Equal((0, false, 1), (Game.forwardSpeed, Game.ControlEnabled, reports));
        Analytics.OnAnalyticsEvent -= Count;
        Assert.True(World.Scenes.Find<GameKit>()!.IsOver);

        Race old = Game;
        stage.Wait(1.5f);
        stage.Tap(World.Scenes.Find<GameKit>()!.again);
        stage.Wait(1);
        Assert.NotSame(old, Game);
        Assert.Equal((0, 1f / Game.fixedTimeStep), (Game._collectibleDisplay.Collected, Time.FixedStep));

        void Count(string name, IDictionary<string, object?> data) => reports += name == "minigameCompleted" ? 1 : 0;
    }

    [Fact]
    public void Two_obstacles_follow_each_present_and_never_more_than_four()
    {
        (Road.collectibleBias, Road.ensureCollectibleEvery, Road.obstaclesAfterCollectible) = (0.5f, 5, 2);
        Road.initialSpawnCount = 0;
        Clear();
        stage.Frame();
        var gaps = new List<int>();
        int gap = 0;
        for (int i = 0; i < 300; i++)
        {
            Road.Spawn(new Vector3(0, 0, 100));
            bool isPresent = Assert.Single(Road.Items) is Collectible;
            if (isPresent) gaps.Add(gap);
            gap = isPresent ? 0 : gap + 1;
            Clear();
            stage.Frame();
        }
        Assert.Equal([2, 3, 4], gaps.Skip(1).Distinct().Order());
    }
}
