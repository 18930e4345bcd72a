using Pao.Games.Letters;
using Pao.Play;
using static Pao.Tests.Audio.Hearing;

namespace Pao.Tests;

public class LettersTests
{
    public static TheoryData<int> Levels => [.. Enumerable.Range(0, Alphabet.Letters.Length)];

    static GameManager Book => World.Scenes.Find<GameManager>()!;

    static PathTracer Tracer => World.Scenes.Find<PathTracer>()!;

    /// <summary>A child follows the hand, stroke after stroke, and watches what the letter turns into.</summary>
    [Theory]
    [MemberData(nameof(Levels))]
    public void Every_letter_can_be_traced(int index)
    {
        using Stage stage = Open(index);
        var child = new PlayingChild(() => stage.Frame());
        for (int moves = 0; moves < 40 && DataManager.IsPoemLocked(index + 1); moves++) child.Play(1);
        Assert.False(DataManager.IsPoemLocked(index + 1));
        Assert.Equal(1, DataManager.UnlockedCount);
        stage.Wait(7);
    }

    [Fact]
    public void Strokes_must_come_in_their_order_and_be_finished_by_one_finger()
    {
        using Stage stage = Open(0);
        Games.Letters.Shape letter = Tracer.shape!;
        Trace(stage, letter.paths[1], 1);
        Assert.Equal(0, letter.GetCurrentPathIndex());
        Trace(stage, letter.paths[0], 0.5f);
        stage.Wait(1);
        Assert.Equal((0, 0f), (letter.GetCurrentPathIndex(), letter.paths[0].FillAmount));
        Trace(stage, letter.paths[0], 0.9f);
        stage.Wait(1);
        Assert.Equal((1, 1f), (letter.GetCurrentPathIndex(), letter.paths[0].FillAmount));
    }

    [Theory]
    [InlineData(0.2f, true)]
    [InlineData(0.8f, false)]
    public void A_finger_that_slips_off_for_a_moment_goes_on_where_it_was(float pause, bool goesOn)
    {
        using Stage stage = Open(0);
        Games.Letters.Path[] strokes = [.. Tracer.Paths];
        Trace(stage, strokes[0], 1);
        Trace(stage, strokes[1], 0.5f);
        stage.Wait(pause);
        Trace(stage, strokes[1], 1, from: 0.5f);
        stage.Wait(1);
        Assert.Equal((true, goesOn), (strokes[0].completed, strokes[1].completed));
    }

    /// <summary>A loose contact may lose the finger again right after that.</summary>
    [Fact]
    public void A_stroke_that_was_finished_after_a_slip_stays_done()
    {
        using Stage stage = Open(0);
        Games.Letters.Path stroke = Tracer.Paths.First();
        Trace(stage, stroke, 0.7f);
        Trace(stage, stroke, 0.95f, from: 0.7f);
        Trace(stage, stroke, 0.75f, from: 0.75f);
        stage.Wait(1);
        Assert.Equal((true, 1f), (stroke.completed, stroke.FillAmount));
    }

    [Fact]
    public void A_hand_that_rests_where_a_stroke_begins_leaves_it_to_another_one()
    {
        using Stage stage = Open(0);
        Games.Letters.Path first = Tracer.Paths.First();
        Vector3 start = Camera.Main!.WorldToScreen(first.Beginning);
        stage.Press(start.X, start.Y);
        stage.Wait(1.2f);
        stage.MoveTo(start.X + 25, start.Y, 0.1f);
        Trace(stage, first, 1, finger: 1);
        Assert.True(first.completed);
    }

    [Fact]
    public void The_dots_above_a_letter_may_come_first_and_in_any_order()
    {
        using Stage stage = Open(27);
        Games.Letters.Path[] strokes = [.. Tracer.Paths];
        foreach (int i in (int[])[4, 0, 3, 1]) Trace(stage, strokes[i], 1);
        Assert.True(DataManager.IsPoemLocked(28));
        Trace(stage, strokes[2], 1);
        Assert.False(DataManager.IsPoemLocked(28));
    }

    [Fact]
    public void A_stroke_that_fails_empties_those_that_are_bound_to_it_one_after_the_other()
    {
        using Stage stage = Open(4);
        Games.Letters.Path[] strokes = [.. Tracer.Paths];
        for (int i = 0; i < 3; i++) Trace(stage, strokes[i], 1);
        stage.Wait(1);
        strokes[1].failCancelPrevious = strokes[2].failCancelPrevious = true;
        Trace(stage, strokes[3], 0.5f);
        stage.Wait(0.4f);
        Assert.Equal((1, 1f, 1f), (Tracer.shape!.GetCurrentPathIndex(), strokes[1].FillAmount, strokes[2].FillAmount));
        stage.Wait(1.3f);
        Assert.Equal((1f, 0f, 0f), (strokes[0].FillAmount, strokes[1].FillAmount, strokes[2].FillAmount));
    }

    [Fact]
    public void After_three_wrong_moves_a_finger_may_stray()
    {
        using Stage stage = Open(8);
        Vector3 top = Camera.Main!.WorldToScreen(Tracer.shape!.paths[0].Beginning);
        var start = new Vector2(top.X, top.Y);
        for (int i = 0; i < 4; i++)
        {
            Assert.True(DataManager.IsPoemLocked(9));
            var finger = new ScriptedFinger(() => stage.Frame());
            finger.Press(start);
            finger.MoveTo(start + new Vector2(160, -200), 0.4f);
            finger.MoveTo(start + new Vector2(160, -520), 0.6f);
            finger.Release();
        }
        Assert.False(DataManager.IsPoemLocked(9));
    }

    [Theory]
    [InlineData(5, 6, 0, 1)]
    [InlineData(28, 6, 24, 5)]
    [InlineData(28, 4, 28, 5)]
    public void A_cake_grows_with_the_letters_and_is_eaten_at_a_touch(int traced, int threshold, int lettersAtLastCake, int layers)
    {
        using Stage stage = Open(traced);
        for (int id = 1; id <= traced; id++) DataManager.SavePoemLockedStatus(id, false);
        DataManager.LettersAtLastCake = lettersAtLastCake;
        GameFlow.GoTo<LettersTracingScene>(traced);
        stage.Frame();
        Book.cakeRewardThreshold = threshold;
        stage.Wait(2);
        while (Tracer.shape!.CurrentPath is { } path) Trace(stage, path, 1);
        var cake = World.Scenes.Find<Cake>()!;
        for (int i = 0; i < 30 && !cake.IsCakeRewardPlaying; i++) stage.Wait(1);
        Assert.Equal(layers, cake.layers.Count(layer => layer.IsActive));
        stage.Wait(3);
        stage.Tap(cake.plate);
        stage.Wait(5);
        Assert.False(cake.IsCakeRewardPlaying);
    }

    [Fact]
    public void Whoever_turns_the_page_while_the_jar_rises_hears_one_fanfare()
    {
        using Stage stage = Open(5);
        for (int id = 1; id <= 5; id++) DataManager.SavePoemLockedStatus(id, false);
        GameFlow.GoTo<LettersTracingScene>(5);
        stage.Wait(2);
        while (Tracer.shape!.CurrentPath is { } path) Trace(stage, path, 1);
        for (int i = 0; i < 20 && Book.currentGameState == GameManager.GameState.Tracing; i++) stage.Wait(0.5f);
        Book.BackForTracing();
        stage.Wait(1.4f);
        Book.NextShape();
        stage.Wait(2.8f);
        Assert.True(World.Scenes.Find<Cake>()!.IsCakeRewardPlaying);
        Assert.False(World.Scenes.Find<GameKit>()!.Need<AudioSource>().IsPlaying);
    }

    [Fact]
    public void Whoever_begins_a_letter_again_after_its_reward_is_shown_its_stroke()
    {
        using Stage stage = Open(0);
        foreach (Games.Letters.Path stroke in Tracer.Paths) Trace(stage, stroke, 1);
        for (int i = 0; i < 20 && Book.currentGameState == GameManager.GameState.Tracing; i++) stage.Wait(0.5f);
        Book.BackForTracing();
        Assert.Equal(Book.nextBtn.GameObject, Book.NextMove()?.What);
        Games.Letters.Path first = Tracer.Paths.First();
        Trace(stage, first, 0.4f);
        Assert.Equal(first.starter, Book.NextMove()?.What);
    }

    [Fact]
    public void A_letter_that_is_traced_anew_runs_dry_stroke_by_stroke()
    {
        using Stage stage = Open(0);
        Games.Letters.Path[] strokes = [.. Tracer.Paths];
        foreach (Games.Letters.Path stroke in strokes) Trace(stage, stroke, 1);
        stage.Wait(0.5f);
        Tracer.ResetShape();
        stage.Wait(0.75f);
        Assert.Equal([1, 0.5f, 0], strokes.Select(stroke => MathF.Round(stroke.FillAmount, 1)));
    }

    [Fact]
    public void Each_stroke_sounds_higher_than_the_one_before()
    {
        using Stage stage = Open(0);
        foreach (AudioSource other in World.Scenes.FindAll<AudioSource>()) other.Mute = true;
        World.Scenes.Find<StrokeNotes>()!.notes = [.. Enumerable.Range(3, StrokeNotes.Count).Select(i => Tone(i * 100, 0.4f))];
        Games.Letters.Path[] strokes = [.. Tracer.Paths];
        Assert.Equal([300, 400, 500], strokes.Select(Hear));
        Book.ResetShape();
        Assert.Equal(300, Hear(strokes[0]));

        double Hear(Games.Letters.Path stroke)
        {
            stage.Wait(0.5f);
            Trace(stage, stroke, 1);
            stage.Wait(0.15f);
            return Math.Round(Sound.Mixer.Newest(0.1f).Pitch() / 50) * 50;
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Both_ways_back_lead_from_a_letter_to_the_tray_also_while_its_word_is_said(bool byKey)
    {
        using Stage stage = Open(0);
        foreach (Games.Letters.Path stroke in Tracer.Paths) Trace(stage, stroke, 1);
        if (byKey) Input.Push(Microsoft.Xna.Framework.Input.Keys.Escape, isDown: true);
        else stage.Tap(Book.shelf);
        stage.Wait(1);
        Assert.NotNull(World.Scenes.Find<ShapesTable>());
    }

    [Fact]
    public void The_tune_goes_on_from_page_to_page_and_stays_silent_once_it_is_switched_off()
    {
        using Stage stage = Open(0);
        stage.Wait(3);
        int before = Tune().SamplePosition;
        GameFlow.GoTo<LettersPickScene>();
        stage.Wait(0.5f);
        Assert.True(Tune().SamplePosition >= before);

        World.Scenes.Find<MusicToggle>()!.ToggleMusic();
        GameFlow.GoTo<LettersScene>();
        stage.Wait(0.5f);
        bool isSilent = Tune().Mute;
        GameFlow.GoTo<LettersPickScene>();
        stage.Wait(0.5f);
        World.Scenes.Find<MusicToggle>()!.ToggleMusic();
        Assert.Equal((true, false), (isSilent, Tune().Mute));

        static AudioSource Tune() => World.Scenes.Find("under-the-blanket")!.Need<AudioSource>();
    }

    [Fact]
    public void The_back_key_can_ask_whoever_wants_to_leave_the_app()
    {
        ParentsGate gate = null!;
        using Stage stage = Stage.Open(scene =>
        {
            gate = ParentsGate.Build(scene);
            gate.GameObject.Name = EscapeEvent.ExitDialog;
            scene.Add(new EscapeEvent { leaveTheApplication = true });
        });
        Assert.False(gate.IsOpen);
        Input.Push(Microsoft.Xna.Framework.Input.Keys.Escape, isDown: true);
        stage.Frame();
        Assert.True(gate.IsOpen);
    }

    [Fact]
    public void A_cake_that_nobody_stayed_for_waits_until_it_is_eaten()
    {
        using Stage stage = Open(0);
        for (int id = 1; id <= 6; id++) DataManager.SavePoemLockedStatus(id, false);
        Assert.True(Return().IsCakeRewardPlaying);
        Cake cake = Return();
        Assert.True(cake.IsCakeRewardPlaying);
        stage.Tap(cake.plate);
        stage.Wait(5);
        Assert.False(Return().IsCakeRewardPlaying);

        Cake Return()
        {
            GameFlow.GoTo<LettersTracingScene>(2);
            stage.Wait(4);
            return World.Scenes.Find<Cake>()!;
        }
    }

    [Fact]
    public void A_star_stays_until_a_grown_up_takes_it_away()
    {
        using Stage stage = Open(0);
        DataManager.SavePoemLockedStatus(1, false);
        GameFlow.GoTo<LettersPickScene>();
        stage.Wait(2);
        Assert.True(Star().IsActive);
        World.Scenes.Find<ShapesTable>()!.AskToReset();
        stage.Wait(1);
        World.Scenes.Find<ParentsGate>()!.AnswerRightly();
        stage.Wait(2);
        Assert.Equal((false, 0), (Star().IsActive, DataManager.UnlockedCount));

        // There is nothing left to take away, which can be heard.
        ShapesTable table = World.Scenes.Find<ShapesTable>()!;
        table.AskToReset();
        Assert.True(AudioSources.instance.IsPlayingOn2());

        static GameObject Star() => World.Scenes.Find("Shape-1")!.Need<TableShape>().starImage;
    }

    [Fact]
    public void A_picture_that_acts_laughs_at_a_tap()
    {
        using Stage stage = Open(0);
        foreach (Games.Letters.Path stroke in Tracer.Paths) Trace(stage, stroke, 1);
        for (int i = 0; i < 20 && Book.currentGameState == GameManager.GameState.Tracing; i++) stage.Wait(0.25f);
        stage.Wait(2);
        GameObject picture = World.Scenes.Find<Reward>()!.GameObject;
        Assert.False(picture.IsTweening());
        stage.Tap(Book.RewardContainer);
        Assert.True(picture.IsTweening());
    }

    [Fact]
    public void The_books_cover_and_its_pages_can_be_turned_and_its_blocks_be_taken()
    {
        using var stage = new Stage(AllScenes.Games());
        DataManager.ResetGame();
        World.Scenes.Load("Letters");
        stage.Wait(1);
        stage.Drag(new Vector2(1300, 500), new Vector2(450, 500));
        stage.Wait(3);
        Assert.Equal("LettersPick", World.Scenes.Active.Name);

        stage.Drag(ScriptedFinger.PlaceOf(World.Scenes.Find("Shape-3")!), new Vector2(960, 40));
        stage.Wait(2);
        Assert.Equal("C", Book.Letter.Code);

        stage.Drag(new Vector2(1350, 500), new Vector2(1050, 600)); // That only strokes the picture.
        stage.Wait(2);
        Assert.Equal("C", Book.Letter.Code);
        stage.Drag(new Vector2(1550, 200), new Vector2(500, 200));
        stage.Wait(2);
        Assert.Equal("D", Book.Letter.Code);
        stage.Drag(new Vector2(1350, 500), new Vector2(700, 500));
        stage.Wait(2);
        Assert.Equal("E", Book.Letter.Code);
    }

    [Fact]
    public void Who_misses_the_letter_or_has_a_brother_can_write_on()
    {
        using Stage stage = Open(4);
        DataManager.SavePoemLockedStatus(5, false); // It was written before, so that its picture may be asked for.
        Vector2 start = OnScreen(Tracer.Paths.First().Beginning);
        stage.Drag(new Vector2(1040, 500), new Vector2(800, 480)); // across the fold
        stage.Drag(ScriptedFinger.PlaceOf(World.Scenes.Find("shelf")!), start);
        stage.Drag(ScriptedFinger.PlaceOf(Book.prevBtn.GameObject), start);
        Trace(stage, Tracer.Paths.First(), 1);

        Vector2 next = OnScreen(Tracer.shape!.CurrentPath!.Beginning);
        stage.Press(next.X, next.Y);
        stage.Finger(1).Drag(new Vector2(1550, 200), new Vector2(500, 200), 0.5f);
        stage.Finger(1).Tap(new Vector2(1600, 200)); // beside the picture
        stage.Wait(1);
        Assert.Equal(("E", true, true), (Book.Letter.Code, Tracer.IsTracing, Tracer.Paths.First().completed));
    }

    static Stage Open(int index)
    {
        var stage = new Stage(AllScenes.Games());
        DataManager.ResetGame();
        GameFlow.GoTo<LettersTracingScene>(index);
        stage.Wait(2);
        return stage;
    }

    static void Trace(Stage stage, Games.Letters.Path path, float share, int finger = 0, float from = 0)
    {
        var tracing = new ScriptedFinger(() => stage.Frame(), finger);
        tracing.Press(PlaceAt(from));
        for (float at = from; at < share; at += 0.04f) tracing.MoveTo(PlaceAt(at));
        tracing.MoveTo(PlaceAt(share));
        tracing.Release();

        Vector2 PlaceAt(float at) => OnScreen(path.GameObject.ToWorld(path.stroke.Line.PositionAt(at)));
    }

    static Vector2 OnScreen(Vector3 place)
    {
        Vector3 screen = Camera.Main!.WorldToScreen(place);
        return new Vector2(screen.X, screen.Y);
    }
}
