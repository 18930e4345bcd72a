using Pao.Games.MusicTiles;

namespace Pao.Tests;

public sealed class MusicTilesTests : IDisposable
{
    readonly Stage stage = Stage.Open<MusicTilesScene>();

    static GameController Game => World.Scenes.Find<GameController>()!;

    static MusicTile Next => Game.songTiles[Game.tapTileIndex];

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]
    [InlineData(2, 0.7f)]
    [InlineData(3, -1)]
    public void Who_keeps_the_beat_meets_every_candle_at_the_same_height_and_fills_the_star(int song, float speed)
    {
        Begin(song, speed);
        WaitFor(() => Next.LocalPosition.Y < -5);
        float height = Next.LocalPosition.Y;
        double beginning = Time.Now, beats = 0;
        while (true)
        {
            MusicTile tile = Next;
            Assert.Equal(height, tile.LocalPosition.Y, 0.1f);
            stage.Finger().Press(MiddleOf(tile));
            Assert.True(tile.GetHitStatus());
            Assert.True(tile.audioSource.IsPlaying);
            stage.Release();
            if (Game.tapTileIndex == Game.songTiles.Count) break;
            beats += tile.GetBeats();
            double due = beginning + beats * 60 / Game.beatsPerMinute;
            WaitFor(() => Time.Now > due - Stage.FrameTime / 2);
        }
        Assert.Equal(Game.tapsTotal, Game.tapsCorrect);
        WaitFor(() => !Game.songIsPlaying);
        stage.Wait(5.2f);
        Assert.Equal("100", Game.endAnimation.counter.Need<Label>().Text);
        Assert.Null(ScriptedFinger.FindPlace(Game.replayButton, out _)); // some still hammer at the candles
        stage.Wait(0.5f);

        stage.Tap(Game.replayButton);
        stage.Wait(1.2f);
        Assert.True(Game.songIsPlaying);
        Assert.All(Game.songTiles, tile => Assert.True(tile is { isActive: true, wasHit: false }));
    }

    [Fact]
    public void Nothing_of_a_candle_covers_the_mitten_that_shows_the_way()
    {
        GameObject mitten = Next.pointingHand;
        Assert.Same(mitten, mitten.Parent!.Children.Last(part => part.Get<SpriteRenderer>() is not null));
    }

    [Fact]
    public void The_start_button_leaves_at_the_first_touch_and_the_first_candle_is_there()
    {
        WaitFor(() => ScriptedFinger.FindPlace(Game.startButton, out _) is not null);
        stage.Tap(Game.startButton);
        Assert.Equal(Next.tileGraphic, Game.NextMove);
        stage.Wait(1);
        Assert.Null(ScriptedFinger.FindPlace(Game.startButton, out _));
    }

    [Fact]
    public void A_candle_sounds_in_the_frame_in_which_it_is_touched()
    {
        Begin(0, 0);
        WaitFor(() => Next.LocalPosition.Y < -5);
        stage.Press(MiddleOf(Next).X, MiddleOf(Next).Y);
        var heard = new float[(int)(Stage.FrameTime * Mixer.Rate)];
        Sound.Mixer.GetOutput(heard);
        int silence = Array.FindIndex(heard, sample => MathF.Abs(sample) > 0.01f);
        Assert.InRange(silence, 0, Mixer.Rate * 5 / 1000);
    }

    [Fact]
    public void Wrong_touches_stop_the_music_and_cost_points()
    {
        Begin(0, 0);
        WaitFor(() => Next.LocalPosition.Y < -7);
        MusicTile first = Next, second = Game.songTiles[1], third = Game.songTiles[2];
        stage.Tap(MiddleOf(first).X, MiddleOf(first).Y);
        stage.Tap(MiddleOf(first).X, MiddleOf(first).Y);
        Assert.True(first.audioSource.IsPlaying);
        stage.Tap(MiddleOf(third).X, MiddleOf(third).Y);
        Assert.False(first.audioSource.IsPlaying);
        Assert.True(third.wrongHitIsAnimating && !third.wasHit);
        stage.Tap(900, 100);
        Assert.True(Game.bgIsAnimating);
        stage.Tap(MiddleOf(second).X, MiddleOf(second).Y);
        Assert.Equal((4, 1.5f), (Game.tapsTotal, Game.tapsCorrect));
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.35f)]
    public void Who_hammers_on_the_right_candle_loses_nothing(float pause)
    {
        Begin(0, 0);
        WaitFor(() => Next.LocalPosition.Y < -5);
        MusicTile first = Next;
        for (int i = 0; i < 4; i++)
        {
            stage.Tap(MiddleOf(first).X, MiddleOf(first).Y);
            stage.Wait(pause);
        }
        Assert.True(first.audioSource.IsPlaying);
        Assert.Equal(1, Game.tapsTotal);
    }

    [Fact]
    public void A_candle_is_lit_at_its_wick_too()
    {
        Begin(0, 0);
        WaitFor(() => Next.LocalPosition.Y < -7);
        MusicTile first = Next;
        stage.Finger().Tap(MiddleOf(first) + new Vector2(0, 100 * (first.GetHeight() / 2 + 0.6f)));
        Assert.True(first.GetHitStatus());
    }

    [Fact]
    public void Another_song_can_be_chosen_at_any_moment_and_waits_to_be_started()
    {
        Begin(3, 1);
        WaitFor(() => !Game.songIsPlaying);
        Assert.Equal(0, Game.tapsCorrect);
        stage.Wait(2);
        stage.Tap(Game.replayButton);
        stage.Tap(Game.songBtns[2].GameObject);
        stage.Wait(3);
        Assert.False(Game.songIsPlaying);
        Assert.False(Game.replayButton.IsActive);
        Assert.Equal((168, 1.5f), (Game.beatsPerMinute, Sound.Mixer.Parameters["masterPitch"]));
        stage.Tap(Game.startButton);
        Assert.True(Game.songIsPlaying);
    }

    [Fact]
    public void The_short_sound_buffer_is_only_borrowed()
    {
        Assert.Equal(256, Sound.Mixer.BufferFrames);
        stage.Load(_ => { });
        Assert.Equal(2048, Sound.Mixer.BufferFrames);
    }

    [Theory]
    [InlineData(3, 6, 2, 3)]
    [InlineData(4, 4, 2, 2)]
    [InlineData(4, 3, 3, 1)]
    [InlineData(6, 5, 5, 1)]
    public void Dancers_sway_as_it_suits_bar_and_candle(int beatsPerBar, int beats, int sways, int beatsPerSway)
    {
        DancerController dancer = Game.dancers[0];
        dancer.InitializeVars(beatsPerBar, 120, "dancer");
        dancer.Dance(beats);
        List<float> sides = [dancer.newRot];
        double start = Time.Now;
        WaitFor(() =>
        {
            if (dancer.newRot != sides[^1]) sides.Add(dancer.newRot);
            return dancer.checkForReset;
        });
        Assert.Equal(sways, sides.Count);
        Assert.Equal(sways * beatsPerSway * 0.5, Time.Now - start, 0.1);
    }

    void Begin(int song, float speed)
    {
        if (song > 0) stage.Tap(Game.songBtns[song].GameObject);
        stage.Wait(0.7f);
        Game.UpdateSpeed(speed);
        stage.Tap(Game.startButton);
    }

    void WaitFor(Func<bool> condition)
    {
        for (double end = Time.Now + 120; !condition(); stage.Frame()) Assert.True(Time.Now < end);
    }

    static Vector2 MiddleOf(MusicTile tile)
    {
        Vector3 place = Camera.Main!.WorldToScreen(tile.Position + new Vector3(0, tile.GetHeight() / 2, 0));
        return new Vector2(place.X, place.Y);
    }
}
