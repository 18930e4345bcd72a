using Pao.Games.ConnectTheDots;
using Pao.Play;

namespace Pao.Tests;

public sealed class ConnectTheDotsTests : IDisposable
{
    readonly Stage stage = new(AllScenes.Games());
    readonly ConnectTheDotsController game;

    public ConnectTheDotsTests()
    {
        World.Scenes.Load("ConnectTheDots");
        stage.Frame();
        game = World.Scenes.Find<ConnectTheDotsController>()!;
    }

    public void Dispose() => stage.Dispose();

    /// <summary>A stroke over the stars of these numbers.</summary>
    [Theory]
    [InlineData(new[] { 1, 2, 3, 4 }, 4)]
    [InlineData(new[] { 1, 3, 4 }, 1)]
    [InlineData(new[] { 2, 3, 4 }, 1)]
    public void A_stroke_joins_only_the_next_star_each_time(int[] stroke, int reached)
    {
        Draw(stroke);
        Assert.Equal(stroke[0] == 1, game.picture.friend.Need<AudioSource>().Clip?.Name == $"number-{reached}");
        Assert.Equal(reached, game.GetLastConnected()!.DotIndex);
        // A line that leads nowhere is gone.
        Assert.Equal(reached - 1, game.dotArr.Count(dot => dot.line.Enabled));
    }

    [Theory]
    [InlineData(110, 2)]
    [InlineData(170, 1)]
    public void A_line_that_ends_beside_its_star_joins_it(float miss, int reached)
    {
        Vector3 first = Camera.Main!.WorldToScreen(game.dotArr[0].Position), second = Camera.Main!.WorldToScreen(game.dotArr[1].Position);
        stage.Drag(new Vector2(first.X, first.Y), new Vector2(second.X - miss, second.Y));
        Assert.Equal(reached, game.GetLastConnected()!.DotIndex);
        Assert.Equal(reached - 1, game.dotArr.Count(dot => dot.line.Enabled));
    }

    [Theory]
    [InlineData(0, 110, 2)]
    [InlineData(0, 170, 1)]
    [InlineData(1, 110, 1)]
    public void A_line_that_begins_beside_the_newest_star_begins_there(int from, float miss, int reached)
    {
        Vector3 start = Camera.Main!.WorldToScreen(game.dotArr[from].Position);
        Vector3 end = Camera.Main!.WorldToScreen(game.dotArr[from + 1].Position);
        stage.Drag(new Vector2(start.X - miss, start.Y), new Vector2(end.X, end.Y));
        Assert.Equal(reached, game.GetLastConnected()!.DotIndex);
    }

    [Theory]
    [InlineData(0.6f, 2)]
    [InlineData(0.9f, 1)]
    public void A_line_that_ends_between_two_stars_was_meant_for_the_nearer_one(float beyond, int reached)
    {
        Vector3 second = game.dotArr[1].Position;
        game.dotArr[2].Position = second + new Vector3(1.5f, 0, 0);
        Vector3 first = Camera.Main!.WorldToScreen(game.dotArr[0].Position), end = Camera.Main!.WorldToScreen(second + new Vector3(beyond, 0, 0));
        stage.Press(first.X, first.Y);
        stage.Finger().MoveTo(new Vector2(first.X, end.Y + 200));
        stage.Finger().MoveTo(new Vector2(end.X, end.Y + 200));
        stage.Finger().MoveTo(new Vector2(end.X, end.Y));
        stage.Release();
        Assert.Equal(reached, game.GetLastConnected()!.DotIndex);
    }

    [Fact]
    public void A_line_goes_on_from_the_newest_star_and_from_no_other()
    {
        Draw(1, 2);
        Draw(1, 2, 3);
        Assert.Equal(2, game.GetLastConnected()!.DotIndex);
        Draw(2, 3);
        Assert.Equal(3, game.GetLastConnected()!.DotIndex);
    }

    [Fact]
    public void Whoever_only_taps_the_stars_is_shown_a_stroke_until_they_draw_one()
    {
        Draw(1, 2);
        stage.Tap(game.dotArr[2].GameObject);
        Assert.True(game.dotArr[1].GameObject.IsTweening());
        stage.Tap(game.dotArr[3].GameObject);
        Assert.True(game.kit.hand.IsShowing);
        Draw(2, 3);
        Assert.False(game.kit.hand.IsShowing);
        Assert.Equal(3, game.GetLastConnected()!.DotIndex);
    }

    [Fact]
    public void A_flick_that_is_still_a_tap_joins_the_last_two()
    {
        int count = game.dotArr.Length;
        game.dotArr[^1].Position = game.dotArr[^2].Position + new Vector3(1.4f, 0, 0);
        Draw([.. Enumerable.Range(1, count - 1)]);
        Vector3 last = Camera.Main!.WorldToScreen(game.dotArr[^2].Position);
        Input.Push(0, TouchPhase.Began, new(last.X + 45, last.Y));
        Input.Push(0, TouchPhase.Moved, new(last.X + 100, last.Y));
        Input.Push(0, TouchPhase.Ended, new(last.X + 100, last.Y));
        stage.Frame(3);
        Assert.False(game.gameRunning);
    }

    [Fact]
    public void Whoever_hesitates_is_called_by_the_next_star_again_and_again()
    {
        Draw(1, 2);
        GameObject next = game.dotArr[2].GameObject;
        stage.Wait(4.8f);
        Assert.False(next.IsTweening());
        stage.Wait(0.4f);
        Assert.True(next.IsTweening());
        stage.Wait(2);
        Assert.False(next.IsTweening());
        stage.Wait(1);
        Assert.True(next.IsTweening());
    }

    [Fact]
    public void The_picture_comes_to_life_and_can_be_drawn_again_even_in_the_middle_of_it()
    {
        for (int round = 0; round < 2; round++)
        {
            Draw([.. game.dotArr.Select(dot => dot.DotIndex)]);
            Assert.False(game.gameRunning);
            stage.Wait(9.5f + 3 * round);
            Assert.True(game.picture.animal.GameObject.IsActive);
            Assert.DoesNotContain(game.dotArr, dot => dot.GameObject.IsActive);
            stage.Tap(game.kit.again);
            stage.Wait(4);
            Assert.False(game.picture.animal.GameObject.IsActive);
            Assert.All(game.dotArr, dot => Assert.True(dot.GameObject.IsActive));
        }
    }

    [Fact]
    public void The_last_star_says_its_number_too()
    {
        Draw([.. game.dotArr.Select(dot => dot.DotIndex)]);
        Assert.False(game.gameRunning);
        Assert.Equal($"number-{game.dotArr.Length}", game.picture.friend.Need<AudioSource>().Clip!.Name);
    }

    [Fact]
    public void The_near_view_follows_the_line_and_ends_with_the_picture()
    {
        Camera view = Camera.Main!;
        CameraFollowClamp camera = view.GameObject.Need<CameraFollowClamp>();
        stage.Tap(camera.plusButton);
        stage.Wait(4);
        Assert.Equal(camera.lowZoom169, view.OrthographicSize, 0.05f);
        Assert.Equal(-camera.bounds.X, view.Position.X, 0.05f);
        foreach (DotDrawLine dot in game.dotArr) dot.Connected = true;
        stage.Wait(4);
        Assert.Equal((camera.highZoom, 0), (MathF.Round(view.OrthographicSize, 1), MathF.Round(view.Position.X, 1)));
    }

    [Fact]
    public void A_hand_that_rests_on_a_star_keeps_nobody_from_drawing()
    {
        Vector3 first = Camera.Main!.WorldToScreen(game.dotArr[0].Position);
        stage.Press(first.X, first.Y);
        stage.MoveTo(first.X + 30, first.Y, 0.1f);
        stage.Wait(1.2f);
        DrawWith(1, 1, 2, 3);
        Assert.Equal(3, game.GetLastConnected()!.DotIndex);
    }

    void Draw(params int[] numbers) => DrawWith(0, numbers);

    void DrawWith(int number, params int[] numbers)
    {
        var finger = new ScriptedFinger(() => stage.Frame(), number);
        Vector2[] places =
            [.. numbers.Select(n => Camera.Main!.WorldToScreen(game.dotArr[n - 1].Position)).Select(p => new Vector2(p.X, p.Y))];
        finger.Press(places[0]);
        foreach (Vector2 place in places[1..]) finger.MoveTo(place, 0.3f);
        finger.Release();
        stage.Frame(2);
    }
}
