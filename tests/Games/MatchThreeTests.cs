using Pao.Games.MatchThree;

namespace Pao.Tests;

public sealed class MatchThreeTests : IDisposable
{
    readonly Stage stage = Stage.Open<MatchThreeScene>();
    readonly Match3Manager board;

    /// <summary>With all six kinds of food.</summary>
    public MatchThreeTests()
    {
        GameFlow.GoTo<MatchThreeScene>(4);
        stage.Frame();
        board = World.Scenes.Find<Match3Manager>()!;
    }

    Match3GameMode Mode => board.gameMode;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_new_board_has_no_line_but_a_move()
    {
        for (int i = 0; i < 20; i++)
        {
            Assert.DoesNotContain(Seen(), tile => IsInLine(tile));
            Assert.NotNull(board.NextMove());
            board.ShuffleBoardInstant();
        }
    }

    [Fact]
    public void Dragging_each_shown_move_plays_to_the_end_and_offers_another_game()
    {
        GameKit kit = World.Scenes.Find<GameKit>()!;
        for (int moves = 12; moves > 0; moves--)
        {
            Assert.Equal(moves, Mode.value);
            Move();
            Assert.True(board.IsShifting);
            Settle();
            Assert.All(board.tiles, tile => Assert.False(tile.IsEmpty));
            Assert.DoesNotContain(Seen(), tile => IsInLine(tile));
        }
        Assert.True(board.score >= 1200);
        stage.Wait(9);
        Assert.Equal(5 * 7 - 3, World.Scenes.FindAll<Mouse>().Count()); // where the buttons stand, nobody moves in
        Assert.All(board.tiles, tile => Assert.True(tile.IsEmpty));
        stage.Tap(kit.again);
        stage.Wait(2);
        Assert.Equal((12, 0, false), (Mode.value, board.score, kit.again.IsActive));
        Move();
        Assert.Equal(11, Mode.value);
    }

    [Fact]
    public void Taps_select_deselect_and_swap_neighbours_only_for_a_line()
    {
        LayOut("abcdefa", "bcdefab", "aabacde", "cdaefbc", "efbcdea");
        Match3Tile far = board.tiles[5, 0], start = board.tiles[2, 1], goal = board.tiles[2, 2];
        stage.Tap(far.GameObject);
        Assert.True(far.isSelected && far.Need<AudioSource>().IsPlaying);
        stage.Tap(far.GameObject);
        Assert.True(Match3Tile.previousSelected is null);
        stage.Wait(0.2f);
        foreach (int finger in (int[])[0, 1]) stage.Finger(finger).Press(At(far.GameObject) + new Vector2(30 * finger, 0)); // of one hand
        foreach (int finger in (int[])[0, 1]) stage.Finger(finger).Release();
        Assert.True(far.isSelected);
        stage.Tap(start.GameObject);
        Assert.Equal((false, true, 12), (far.isSelected, start.isSelected, Mode.value));
        stage.Tap(board.tiles[3, 1].GameObject);
        Assert.Equal((false, 12), (board.IsShifting, Mode.value));
        stage.Tap(start.GameObject);
        stage.Tap(goal.GameObject);
        Assert.Equal((true, 11), (board.IsShifting, Mode.value));
    }

    /// <summary>Rows from the top; the swap brings the lowest "a" up.</summary>
    [Theory]
    [InlineData("bcdefbc", "cdefbcd", "aabacde", 300)]
    [InlineData("bcdefbc", "cdefbcd", "aabaacd", 800)]
    [InlineData("bcafbcd", "cdaefbc", "aabcdef", 200)]
    public void Longer_and_crossing_lines_count_more(string top, string upper, string middle, int score)
    {
        LayOut(top, upper, middle, "efaefbc", "dcfbcde");
        stage.Tap(board.tiles[2, 1].GameObject);
        stage.Tap(board.tiles[2, 2].GameObject);
        stage.Wait(0.55f);
        Assert.Equal(score, board.score);
    }

    [Fact]
    public void A_second_swap_must_wait_until_the_first_has_come_to_rest()
    {
        Move();
        board.DeselectAll();
        foreach (Match3Tile tile in Seen().TakeWhile(_ => board.IsShifting)) stage.Tap(tile.GameObject);
        Assert.Equal(11, Mode.value);
        Settle();
        Move();
        Assert.Equal(10, Mode.value);
    }

    [Fact]
    public void A_second_finger_loses_its_tile_when_the_first_makes_a_swap()
    {
        Hint move = board.NextMove()!.Value;
        Match3Tile held = Seen().First(tile => tile.GameObject != move.What && tile.GameObject != move.To);
        stage.Finger(1).Press(At(held.GameObject));
        stage.Finger(1).MoveTo(At(held.GameObject) + new Vector2(0, 50), 0.1f);
        stage.Finger().Press(At(move.What));
        stage.Finger().MoveTo(At(move.To!), 0.2f);
        stage.Finger(1).MoveTo(At(held.GameObject) + new Vector2(0, 80), 0.1f);
        Assert.NotEqual(Vector3.Zero, held.render.LocalPosition);
        stage.Finger().Release();
        Settle();
        stage.Finger(1).Release();
        stage.Wait(0.5f);
        Assert.All(board.tiles, tile => Assert.Equal(Vector3.Zero, tile.render.LocalPosition));
        Assert.Equal(11, Mode.value);
    }

    [Theory]
    [InlineData(0.3f)]
    [InlineData(0.7f)]
    [InlineData(1.1f)]
    [InlineData(4f)]
    [InlineData(5.5f)]
    public void It_can_be_left_at_any_moment(float seconds)
    {
        Mode.value = 1;
        Move();
        stage.Wait(seconds);
        stage.Load(_ => { });
        stage.Wait(3);
        Assert.False(board != null);
    }

    [Fact]
    public void The_last_move_is_cleared_before_the_game_ends()
    {
        Mode.value = 1;
        bool hasEnded = false;
        Mode.OnEnd.AddListener(() => hasEnded = true);
        Move();
        while (board.IsShifting)
        {
            Assert.False(hasEnded);
            stage.Frame();
        }
        stage.Frame(2);
        Assert.True(hasEnded && board.score > 0);
    }

    [Fact]
    public void A_board_without_a_move_is_shuffled()
    {
        LayOut("abcdefa", "cdefabc", "efabcde", "abcdefa", "cdefabc");
        Assert.Null(board.NextMove());
        board.CheckBoardForPossibleMoves(0.005f, instant: false);
        Assert.True(board.IsShifting);
        stage.Wait(2);
        Assert.False(board.IsShifting);
        Assert.NotNull(board.NextMove());
    }

    [Fact]
    public void Shuffling_ends_even_if_chance_never_brings_a_move()
    {
        board.characters =
            [.. Enumerable.Range(0, 200).Select(i => new Sprite { Name = $"{i}", Texture = Texture.White, Size = Vector2.One })];
        board.ShuffleBoardInstant();
        Assert.NotNull(board.NextMove());
    }

    [Fact]
    public void Against_the_clock_the_last_swap_is_still_cleared()
    {
        (Mode.mode, Mode.value) = (Match3GameMode.Modes.Time, 1);
        Mode.StopAllRoutines();
        Mode.StartRoutine("CountSeconds");
        stage.Wait(0.5f);
        Move();
        stage.Wait(0.35f);
        Assert.Equal((0f, true), (Mode.value, board.IsShifting));
        Settle();
        Assert.Contains(Seen(), tile => !tile.IsEmpty);
        stage.Wait(2);
        Assert.All(board.tiles, tile => Assert.True(tile.IsEmpty));
    }

    [Fact]
    public void Tips_and_the_hand_leave_the_selection_alone()
    {
        Hint move = board.NextMove()!.Value;
        stage.Tap(move.What);
        stage.Wait(2 * board.timeToTip + 5);
        Assert.Same(move.What.Get<Match3Tile>(), Match3Tile.previousSelected);
        stage.Tap(move.To!);
        Assert.Equal(11, Mode.value);
        Settle();

        move = board.NextMove()!.Value;
        stage.Finger().Press(At(move.What));
        stage.Finger().MoveTo(At(move.What) + (At(move.To!) - At(move.What)) / 2, 0.2f);
        stage.Wait(2 * board.timeToTip);
        stage.Finger().MoveTo(At(move.To!), 0.2f);
        stage.Finger().Release();
        Assert.Equal(10, Mode.value);
    }

    [Fact]
    public void More_kinds_of_food_come_until_the_last_market_day_and_then_it_begins_anew()
    {
        int[] kinds = [3, 4, 4, 5, 6];
        for (int level = 0; level < kinds.Length; level++)
        {
            GameFlow.GoTo<MatchThreeScene>(level);
            stage.Wait(0.1f);
            Match3Manager table = World.Scenes.Find<Match3Manager>()!;
            Assert.Equal(kinds[level], table.characters.Count);
            table.gameMode.StopGame();
            stage.Wait(8);
            stage.Tap(World.Scenes.Find<GameKit>()!.next);
            stage.Wait(0.5f);
            Assert.Equal((level + 1) % kinds.Length, GameFlow.Level);
        }
    }

    [Fact]
    public void One_day_ends_when_the_sun_is_down_and_the_next_one_begins_with_a_sunrise()
    {
        GameFlow.GoTo<MatchThreeScene>(2);
        stage.Wait(1);
        GameObject sun = World.Scenes.Find("sun")!;
        GameKit kit = World.Scenes.Find<GameKit>()!;
        float noon = sun.LocalPosition.Y;
        stage.Wait(30);
        Assert.False(kit.IsOver);
        stage.Wait(38);
        Assert.True(kit.IsOver && kit.next.IsActive && sun.LocalPosition.Y < noon - 2);
        stage.Tap(kit.again);
        stage.Wait(3);
        Assert.Equal(noon, sun.LocalPosition.Y, 0.3f);
        Assert.False(kit.IsOver);
    }

    [Fact]
    public void An_idle_board_gives_tips_unless_they_are_off()
    {
        List<string> tips = [];
        Log.Written += entry =>
        {
            if (entry.Text.StartsWith("Displaying tip", StringComparison.Ordinal)) tips.Add(entry.Text);
        };
        stage.Wait(board.timeToTip + 0.1f);
        Assert.Single(tips);
        board.enableTip = false;
        stage.Wait(10);
        Assert.Single(tips);
    }

    void Move()
    {
        Hint move = board.NextMove()!.Value;
        Vector2 from = At(move.What), to = At(move.To!);
        stage.Drag(from, to, 0.2f);
    }

    void Settle()
    {
        for (int i = 0; board.IsShifting; i++)
        {
            Assert.True(i < 3000);
            stage.Frame();
        }
    }

    static Vector2 At(GameObject thing)
    {
        Vector3 place = Camera.Main!.WorldToScreen(thing.Position);
        return new Vector2(place.X, place.Y);
    }

    IEnumerable<Match3Tile> Seen() => board.tiles.Where(tile => tile.Need<Collider2D>().Enabled);

    static bool IsInLine(Match3Tile tile) =>
        tile.ReturnMatchAlong([Vector2.UnitX, -Vector2.UnitX]).Count > 1
            || tile.ReturnMatchAlong([Vector2.UnitY, -Vector2.UnitY]).Count > 1;

    void LayOut(params string[] rows)
    {
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
                board.tiles[x, rows.Length - 1 - y].Picture = board.characters[rows[y][x] - 'a'];
    }
}
