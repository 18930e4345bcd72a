using Microsoft.Xna.Framework.Input;
using Pao.Games.Labyrinth;

namespace Pao.Tests;

public sealed class LabyrinthTests : IDisposable
{
    const float TimeToBegin = 8;

    readonly Stage stage = Stage.Open<LabyrinthScene>();

    static GameManager Game => World.Scenes.Find<GameManager>()!;

    static GoalController Goal => World.Scenes.Find<GoalController>()!;

    static PlayerController Ball => World.Scenes.Find<PlayerController>()!;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Arrow_keys_roll_the_ball_and_after_it_has_met_the_head_the_next_round_begins_anew()
    {
        stage.Wait(TimeToBegin);
        Input.Push(Keys.Right, isDown: true);
        stage.Wait(1);
        Input.Push(Keys.Right, isDown: false);
        Assert.True(Ball.Position.X > Game.spawnPoint.Position.X + 1);
        var child = new PlayingChild(() => stage.Frame());
        for (int move = 0; move < 100 && Ball._isPlayerReady; move++) child.Play(1);
        stage.Wait(7);
        Assert.True(Goal.snowmanHead.IsActive && !Goal.lonelyHead.IsActive && !Ball._isPlayerReady);
        Assert.False(Goal.tracks.Enabled, "It wears a hole into the snow.");

        // Where a lantern was lit before doesn't count any more.
        EventManager.TriggerEvent("SetSpawnPoint", new() { ["position"] = new Vector3(3, 1, 0) });
        stage.Tap(Game.restartButton);
        stage.Wait(7);
        Assert.True(Ball._isPlayerReady && !Goal.snowmanHead.IsActive && Goal.lonelyHead.IsActive && Goal.tracks.Enabled);
        Assert.True(Vector3.Distance(Game.spawnPoint.Position, Ball.Position) < 0.1f, $"{Ball.Position}");
        Assert.Equal(2, Ball.LocalScale.X, 3);
    }

    [Fact]
    public void A_bush_loses_its_snow_when_the_ball_rolls_into_it()
    {
        stage.Wait(TimeToBegin);
        Input.Push(Keys.Right, isDown: true);
        bool hasSnowed = false;
        for (int frame = 0; frame < 120; frame++)
        {
            stage.Frame();
            hasSnowed |= Ball.bushSnowParticles.IsPlaying;
        }
        Input.Push(Keys.Right, isDown: false);
        Assert.True(hasSnowed);
    }

    [Theory]
    [InlineData(Keys.Right, 1, 0)]
    [InlineData(Keys.Up, 0, 1)]
    public void The_board_by_itself_tilts_where_the_arrow_points(Keys arrow, int right, int away)
    {
        World.Scenes.Load(new TiltingBoardScene());
        stage.Wait(0.5f);
        Input.Push(arrow, isDown: true);
        stage.Wait(1);
        Input.Push(arrow, isDown: false);
        Vector3 ball = World.Scenes.Find("ball")!.Position;
        Assert.True(ball.X * right + ball.Z * away > 0.3f, $"{ball}");
        Assert.InRange(ball.Y, -3, 3);
    }

    [Fact]
    public void An_easy_round_has_no_holes()
    {
        Game.selector.difficulty = DifficultySelector.Difficulty.Easy;
        stage.Wait(TimeToBegin);
        Assert.Equal((true, false), (Game.levelEasy.IsActive, Game.holes.IsActive));
    }

    [Fact]
    public void Without_any_tilt_the_ball_stays_where_it_is()
    {
        stage.Wait(TimeToBegin + 3);
        Assert.True(Vector3.Distance(Game.spawnPoint.Position, Ball.Position) < 0.1f);
    }

    [Fact]
    public void Whoever_presses_anywhere_wins_the_first_page_by_luck()
    {
        int won = 0;
        for (int seed = 0; seed < 8; seed++)
        {
            OpenPage(0);
            stage.Wait(TimeToBegin);
            var random = new Random(seed);
            for (int press = 0; press < 40 && Ball._isPlayerReady; press++)
            {
                stage.Press(random.Next(300, 1800), random.Next(150, 700));
                stage.Wait(1);
                stage.Release();
            }
            if (!Ball._isPlayerReady) won++;
        }
        Assert.InRange(won, 7, 8);
    }

    [Fact]
    public void A_hole_gives_the_ball_back_at_the_last_lantern_and_is_mended_after_three_falls()
    {
        OpenPage(1);
        stage.Wait(TimeToBegin);
        Checkpoint lantern = World.Scenes.Find<Checkpoint>()!;
        Vector3 hole = World.Scenes.Find<Hole>()!.Position;
        PutBall(lantern.resetPosition.Position);
        Assert.True(lantern.lit.IsActive);
        for (int fall = 1; fall <= 3; fall++)
        {
            Assert.True(Game.holes.IsActive);
            PutBall(hole with { Y = 0.5f });
            stage.Wait(1.2f);
            Assert.True(Vector3.Distance(lantern.resetPosition.Position, Ball.Position) < 0.2f, $"fall {fall}: {Ball.Position}");
        }
        Assert.False(Game.holes.IsActive);
        PutBall(hole with { Y = 0.5f });
        stage.Wait(1);
        Assert.True(Ball.Position.Y > 0.3f);
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void From_wherever_the_ball_has_rolled_the_hand_leads_to_the_head(int level)
    {
        OpenPage(level);
        stage.Wait(TimeToBegin);
        GuidingHand hand = World.Scenes.Find<GameKit>()!.hand;
        Hole[] holes = [.. World.Scenes.FindAll<Hole>()];
        GameObject[] hedges = [.. World.Scenes.FindAllTagged("Bush")];
        var places = new List<Vector3> { Ball.Position with { Y = 0 } };
        for (int i = 0; i < places.Count; i++)
        {
            Ball.Position = places[i];
            for (int moves = 0; Vector3.Distance(Ball.Position, Goal.Position) > 1; moves++)
            {
                Assert.True(moves < 20, $"{places[i]}");
                Ball.Position = hand.Next!.Value.What.Position;
                Assert.True(IsFree(Ball.Position), $"{places[i]}");
            }
            foreach (Vector3 step in (Vector3[])[Vector3.Left, Vector3.Right, Vector3.Forward, Vector3.Backward])
                if (IsFree(places[i] + step) && !places.Exists(place => Vector3.Distance(place, places[i] + step) < 0.5f))
                    places.Add(places[i] + step);
        }
        Assert.InRange(places.Count, 60, 112);

        bool IsFree(Vector3 place) => MathF.Abs(place.X) < 8 && MathF.Abs(place.Z) < 3.5f
            && !holes.Any(hole => Vector3.Distance(hole.Position, place) < 1) && !hedges.Any(hedge => IsIn(hedge, place));

        static bool IsIn(GameObject hedge, Vector3 place)
        {
            Vector3 size = hedge.Need<BoxCollider3D>().Size / 2, way = place - hedge.Position;
            return MathF.Abs(way.X) < size.X && MathF.Abs(way.Z) < size.Z;
        }
    }

    [Fact]
    public void A_head_is_heard_out_when_it_says_thanks_for_its_tummy_though_the_page_turns()
    {
        stage.Wait(TimeToBegin);
        AudioSource thanks = World.Scenes.Find<AudioManager>()!.sounds.First(sound => sound.name == "BraJobbat").source!;
        PutBall(Goal.Position with { Y = 0.45f });
        stage.Wait(4);
        Assert.True(thanks.IsPlaying);
        GoalController page = Goal;
        Game.TurnPage();
        stage.Wait(1);
        Assert.True(page == null && thanks.IsPlaying);
    }

    [Fact]
    public void Whoever_plays_the_last_page_again_keeps_Silke_awake()
    {
        OpenPage(2);
        stage.Wait(TimeToBegin);
        PutBall(Goal.Position with { Y = 0.45f });
        stage.Wait(6);
        stage.Tap(Game.restartButton);
        Bedtime bedtime = World.Scenes.Find<Bedtime>()!;
        for (int frame = 0; frame < 180; frame++)
        {
            stage.Frame();
            Assert.False(bedtime.reader.IsTalking);
        }
    }

    [Fact]
    public void An_elephant_draws_the_ball_closer_for_a_moment()
    {
        OpenPage(2);
        stage.Wait(TimeToBegin);
        PutBall(Goal.Position + new Vector3(-4, 0.5f, 0));
        float start = Ball.Position.X;
        stage.Tap(Goal.lonelyHead);
        stage.Wait(1.5f);
        Assert.True(Ball.Position.X > start + 0.3f);
        Assert.Equal((0f, 0f), (Ball.speed_X, Ball.speed_Y));
    }

    void PutBall(Vector3 place)
    {
        Ball.Position = place;
        Ball.Need<Rigidbody3D>().Velocity = Vector3.Zero;
        stage.Frame(5);
    }

    void OpenPage(int level)
    {
        GameFlow.GoTo<LabyrinthScene>(level);
        stage.Wait(0.5f);
    }
}
