using Mox.Kaprio.Analytics;
using Pao.Games.SlidingPuzzle;
using Pao.Play;

namespace Pao.Tests;

public sealed class SlidingPuzzleTests : IDisposable
{
    readonly Stage stage = new(AllScenes.Games());
    readonly SlidingPuzzleGameFlow flow;

    public SlidingPuzzleTests()
    {
        World.Scenes.Load("SlidingPuzzle");
        stage.Frame();
        flow = World.Scenes.Find<SlidingPuzzleGameFlow>()!;
    }

    SlidingPuzzleController Puzzle => flow.Puzzle;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void All_pictures_can_be_put_together_again_and_again()
    {
        var reported = new List<object?>();
        Analytics.OnAnalyticsEvent += Note;
        for (int round = 0; round < 2; round++)
        {
            for (int i = 0; i < flow.puzzles.Count; i++)
            {
                WaitForShuffle();
                Assert.Equal(5 * (i + 2) - 3, Puzzle.timesToShuffle);
                Assert.True(Solve() > 3, "It was hardly mixed up.");
                Assert.True(Puzzle.picture.world.IsActive);
                Assert.Equal(i + 1, flow.kit.acorns.Ripe);
                stage.Wait(4);
                stage.Tap(i < flow.puzzles.Count - 1 ? flow.kit.next : flow.kit.again);
                stage.Frame(2);
            }
            Assert.Equal((false, 1), (flow.ending.IsActive, flow.bust.LocalScale.X)); // it had made room for the friends
        }
        Analytics.OnAnalyticsEvent -= Note;
        Assert.Equal([1, 2, 3, 4, 5, 1, 2, 3, 4, 5], reported);

        void Note(string name, IDictionary<string, object?> data) => reported.Add(data["levelNumber"]);
    }

    [Fact]
    public void Whoever_thanks_at_the_end_has_one_voice_and_is_heard_out()
    {
        flow.index = flow.puzzles.Count - 1;
        flow.Complete();
        foreach (float pause in (float[])[flow.outroClip.Length - 0.3f, 0.5f])
        {
            stage.Wait(pause);
            stage.Tap(flow.character.GameObject);
        }
        Assert.Equal((flow.outroVO, false), (flow.character.face.Speech?.Clip, flow.character.IsTalking));
    }

    [Fact]
    public void No_frame_shows_the_wall_behind_a_new_picture()
    {
        flow.ResetPuzzle();
        Assert.Equal(Puzzle.gridSize * Puzzle.gridSize, Puzzle.grid.Count(tile => tile.GameObject.IsActiveInHierarchy));
    }

    [Fact]
    public void Only_tiles_beside_the_gap_move_and_one_at_a_time()
    {
        WaitForShuffle();
        SlidingPuzzlePiece empty = Puzzle.Empty;
        GameObject corner = Puzzle.grid[1 - empty.place.X, 1 - empty.place.Y].GameObject,
            beside = Puzzle.grid[1 - empty.place.X, empty.place.Y].GameObject;
        stage.Tap(corner);
        Assert.True(Puzzle.allowedToMove);
        stage.Tap(beside);
        Vector3 before = corner.LocalPosition;
        stage.Tap(corner);
        Assert.Equal(before, corner.LocalPosition);
        stage.Wait(1);
        Assert.True(Puzzle.allowedToMove);
    }

    [Fact]
    public void A_tile_that_cant_move_wriggles_and_ends_exactly_where_it_stood()
    {
        WaitForShuffle();
        Place empty = Puzzle.Empty.place;
        GameObject corner = Puzzle.grid[1 - empty.X, 1 - empty.Y].GameObject, beside = Puzzle.grid[1 - empty.X, empty.Y].GameObject;
        Vector3 stood = corner.LocalPosition;
        for (int tap = 0; tap < 10; tap++) stage.Tap(corner);
        Assert.NotEqual(0, corner.LocalAngle);
        stage.Tap(beside);
        stage.Wait(1);
        Assert.Equal((stood, 0), (corner.LocalPosition, corner.LocalAngle));
    }

    [Theory]
    [InlineData(12)] // on four places, these lead round to the whole picture again
    [InlineData(24)]
    public void A_mixed_picture_is_never_whole(int turns)
    {
        flow.puzzles[0].Need<SlidingPuzzleController>().slidingTimeShuffle = 0.02f;
        flow.ResetPuzzle();
        Puzzle.StopAllRoutines();
        Puzzle.StartRoutine(Puzzle.Shuffle(turns));
        WaitForShuffle();
        Assert.False(Puzzle.CompareGrids(Puzzle.grid, Puzzle.correctGridOrder));
    }

    [Fact]
    public void What_is_chosen_in_the_menu_holds_until_the_game_is_left()
    {
        GameFlow.GoTo<SlidingPuzzleMenuScene>();
        stage.Frame(2);
        stage.Tap(World.Scenes.Find("little")!);
        stage.Wait(1);
        Assert.Equal(3, World.Scenes.Find<SlidingPuzzleGameFlow>()!.Puzzle.timesToShuffle);

        World.Scenes.Load("SlidingPuzzle");
        stage.Frame(2);
        Assert.Equal(7, World.Scenes.Find<SlidingPuzzleGameFlow>()!.Puzzle.timesToShuffle);
    }

    /// <summary>A small child taps whatever smiles, as fast as it can.</summary>
    [Fact]
    public void The_little_picture_leads_to_the_menu_only_if_a_second_tap_means_it()
    {
        GameObject picture = World.Scenes.Find("mess")!;
        for (int tap = 0; tap < 8; tap++)
        {
            stage.Tap(picture);
            stage.Wait(0.2f);
        }
        stage.Wait(3);
        stage.Tap(picture);
        stage.Wait(0.6f);
        Vector2 place = ScriptedFinger.PlaceOf(picture);
        stage.Drag(place, Screen.Size / 2, 0.2f); // who pulls at it wants the picture
        stage.Wait(0.8f);
        Assert.Equal("SlidingPuzzle", World.Scenes.Active.Name);
        stage.Tap(picture);
        stage.Wait(1);
        Assert.Equal("SlidingPuzzleMenu", World.Scenes.Active.Name);
    }

    /// <summary>Which never takes a move straight back.</summary>
    void WaitForShuffle()
    {
        List<Place> gaps = [];
        for (int i = 0; i < 1200 && !Puzzle.allowedToMove; i++)
        {
            stage.Frame();
            if (gaps.Count == 0 || gaps[^1] != Puzzle.Empty.place) gaps.Add(Puzzle.Empty.place);
        }
        Assert.True(Puzzle.allowedToMove);
        Assert.DoesNotContain(gaps.Zip(gaps.Skip(2)), moves => moves.First == moves.Second);
    }

    /// <summary>As the hand shows, in so many taps.</summary>
    int Solve()
    {
        int taps = 0;
        for (; Puzzle.NextMove() is { } hint; taps++)
        {
            stage.Tap(hint.What);
            stage.Wait(0.3f);
        }
        Assert.True(Puzzle.CompareGrids(Puzzle.grid, Puzzle.correctGridOrder));
        return taps;
    }
}
