using Pao.Goos;

namespace Pao.Tests;

/// <summary>Every level that is built, thought through to its end.</summary>
public class GooLevelTests
{
    /// <summary>Whatever notices goos there: a feeler before it, a shape elsewhere, a barrel that lies on a stone's groove.</summary>
    [Theory]
    [InlineData("forest_10", "mushroom"), InlineData("castle_05", "rack"), InlineData("beach_10", "groove stone")]
    public void A_thing_answers_a_finger_where_one_sees_it(string level, string name)
    {
        using Stage stage = LevelStage.Open(level);
        stage.Wait(1);
        GameObject thing = World.Scenes.Find(name)!;
        BoundingBox seen = thing.GetInChildren<SpriteRenderer>()!.Bounds;
        Vector2 middle = Camera.Main!.WorldToScreen((seen.Min + seen.Max) / 2).ToVector2();
        Assert.True((Picking.At(middle)?.GetInParents<IPointerClick>() as Component)?.GameObject.IsWithin(thing));
    }

    /// <summary>By a button that shines in the dark, and before a wheel that does.</summary>
    [Theory]
    [InlineData(GooKind.Sturdy), InlineData(GooKind.Gooey)]
    public void A_lamp_takes_no_touches_from_a_goo_in_its_light(string name)
    {
        using Stage stage = LevelStage.Open("darkforest_11");
        stage.Wait(1);
        GameObject goo = World.Scenes.Find(name)!;
        Assert.True(Picking.At(Camera.Main!.WorldToScreen(goo.Position).ToVector2())?.IsWithin(goo));
    }

    [Fact]
    public void Only_developers_hear_who_gets_into_the_bath_counted()
    {
        using Stage stage = LevelStage.Open("forest_05");
        var heard = new List<string?>();
        World.Current.Mixer.Ordered = (_, order) => heard.Add(order.Clip?.Name);
        World.Scenes.Load(new LevelScene("forest_06"));
        stage.Wait(0.5f);
        Assert.DoesNotContain("clink", heard);
    }

    public static TheoryData<string> Names => [.. Level.Names];

    [Theory]
    [MemberData(nameof(Names))]
    public void It_can_be_won_from_wherever_a_child_gets_to_and_has_no_gate_too_many(string level)
    {
        using Stage stage = LevelStage.Open(level);
        Assert.Empty(LevelReport.Faults(World.Scenes.Find<LevelPlay>()!.riddle));
    }

    /// <summary>The riddle knows spots and gates; whether the goos really get there, only play can show.</summary>
    /// <remarks>One level for each kind of thing that goos do.</remarks>
    [Theory]
    [InlineData("forest_04"), InlineData("forest_05"), InlineData("forest_06")]
    [InlineData("forest_07"), InlineData("forest_08"), InlineData("forest_10"), InlineData("forest_12"), InlineData("beach_09")]
    [InlineData("castle_02"), InlineData("castle_04"), InlineData("castle_08"), InlineData("castle_09")]
    [InlineData("castle_11"), InlineData("castle_13"), InlineData("castle_14")]
    [InlineData("coastcastle_01"), InlineData("coastcastle_04"), InlineData("coastcastle_05")]
    [InlineData("coastcastle_02"), InlineData("coastcastle_07"), InlineData("coastcastle_10")]
    [InlineData("hybrid_03"), InlineData("hybrid_06"), InlineData("hybrid_13")]
    [InlineData("darkforest_11"), InlineData("darkforest_12"), InlineData("temple_04")]
    [InlineData("autumn_05"), InlineData("autumn_06"), InlineData("autumn_07"), InlineData("autumn_08"), InlineData("autumn_11")]
    [InlineData("autumn_13"), InlineData("autumn_14")]
    public void The_answer_works_with_real_goos(string level)
    {
        using Stage stage = LevelStage.Open(level);
        var lostSounds = new LostSounds();
        var unseen = new UnseenParticles(stage);
        Win(new PlayingChild(() => stage.Frame()));
        lostSounds.AssertNone();
        unseen.AssertNone();
    }

    /// <summary>The last ones of each world, where most is to be seen, and one whose bath is hidden at first.</summary>
    static readonly string[] closing =
    [
        "forest_11", "forest_puzzle", "beach_chase", "beach_puzzle", "castle_chase", "castle_puzzle", "coastcastle_15",
        "coast_castle_puzzle", "darkforest_15", "dark_forest_puzzle", "temple_12", "temple_puzzle", "autumn_15", "autumn_puzzle",
        "hybrid_chase", "hybrid_puzzle", "hybrid_13",
    ];

    public static TheoryData<string> Closing => [.. closing];

    public static TheoryData<string> Others => [.. Level.Names.Except(closing)];

    [Theory]
    [MemberData(nameof(Closing))]
    public void A_closing_picture_can_be_reached_and_the_buttons_cover_no_face_in_it(string level)
    {
        using var hiddenFaces = new HiddenFaces();
        using Stage stage = LevelStage.Open(level);
        var unseen = new UnseenParticles(stage);
        var child = new PlayingChild(() =>
        {
            stage.Frame();
            hiddenFaces.Look();
        });
        Win(child);
        child.Wait(HiddenFaces.TimeToGather);
        Assert.Empty(hiddenFaces.Faults);
        unseen.AssertNone();
    }

    /// <summary>A level that lacks a place for them says so with <see cref="GameKit.buttonsAtSide"/>.</summary>
    [Theory]
    [MemberData(nameof(Others))]
    public void The_buttons_after_a_bath_cover_no_face(string level)
    {
        using var hiddenFaces = new HiddenFaces();
        using Stage stage = LevelStage.Open(level);
        if (World.Scenes.Find<Darkness>() is { } night) night.Air = Color.White; // at night faces are no ink
        if (World.Scenes.Find("crystal") is { } crystal) crystal.IsActive = false; // its edges are, and yet it is no face
        GoalScript bath = World.Scenes.Find<GoalScript>()!;
        foreach (GameObject goo in bath.goos) goo.Position = bath.Position;
        GUIScript frame = World.Scenes.Find<GUIScript>()!;
        GameObject[] buttons = [frame.kit.again, frame.toMap, frame.kit.next];
        frame.ShowMenu();
        frame.kit.Offer(buttons); // without the time to be glad
        stage.Wait(1);
        Assert.Empty(hiddenFaces.FindFacesBehind(buttons));
    }

    static void Win(PlayingChild child)
    {
        GoalScript goal = World.Scenes.Find<LevelPlay>()!.goal;
        for (int move = 0; move < 60 && !goal.levelFinished; move++) child.Play(1);
        Assert.True(goal.levelFinished);
    }

    [Theory]
    [InlineData("temple_08", "curtain-3"), InlineData("temple_12", "paw"), InlineData("autumn_14", "dovre")]
    public void What_a_level_has_drawn_itself_bars_the_whole_doorway(string level, string gate)
    {
        using Stage stage = LevelStage.Open(level);
        Vector2[] doorway = World.Scenes.Find<LevelPlay>()!.plan.Line(gate);
        foreach (float at in (float[])[0.2f, 0.5f, 0.8f])
            Assert.NotNull(Physics2D.OverlapPoint(Vector2.Lerp(doorway[0], doorway[^1], at), triggers: false));
    }

    /// <summary>Corners that somebody can squeeze into, though the riddle knows no way out of them.</summary>
    [Theory]
    [InlineData("temple_12", GooKind.Bouncy, 960, 125, 1330, 125)]
    [InlineData("temple_04", GooKind.Bouncy, 1320, 300, 1320, 110), InlineData("temple_07", GooKind.Sturdy, 1320, 500, 1320, 690)]
    [InlineData("autumn_16", GooKind.Bouncy, 850, 690, 560, 690)]
    public void Whoever_is_dragged_into_a_corner_has_a_way_from_there(string level, string who, int x, int y, int toX, int toY)
    {
        using Stage stage = LevelStage.Open(level);
        GameObject goo = World.Scenes.Find(who)!;
        goo.Position = Place(x, y);
        stage.Wait(0.3f);
        LevelStage.Drag(stage, goo, Place(toX, toY), 4);
        Assert.NotNull(World.Scenes.Find<LevelPlay>()!.NextMove);

        static Vector3 Place(int x, int y) => new Vector3(x - 960, 540 - y, 0) / LevelPlan.Unit;
    }

    /// <summary>The shoved oar had shut her in between itself, the wall and the bath: no pull towards the bath got her out.</summary>
    [Theory]
    [InlineData(0, 1), InlineData(1, -1)]
    public void Whoever_lies_between_a_shoved_oar_and_the_bath_comes_out(int end, int away)
    {
        using Stage stage = LevelStage.Open("coastcastle_11");
        GameObject sturdy = World.Scenes.Find(GooKind.Sturdy)!;
        Vector2[] slot = World.Scenes.Find<LevelPlay>()!.plan.Line("oar");
        World.Scenes.Find("oar")!.Position = new Vector3(slot[end], 0);
        sturdy.Position = new Vector3(LevelPlan.ToGame(new(563, 495 - 100 * away)), 0);
        stage.Wait(1);
        float before = sturdy.Position.Y;
        LevelStage.Drag(stage, sturdy, sturdy.Position + new Vector3(0, 6 * away, 0));
        Assert.InRange((sturdy.Position.Y - before) * away, 2, 7);
    }

    /// <summary>Threads of the sticky one, which still hung where she had slept, pulled her off again whatever a child did.</summary>
    [Theory]
    [InlineData(2), InlineData(3)]
    public void Who_is_put_on_a_button_stays_there(int seed)
    {
        using Stage stage = LevelStage.Open("castle_07");
        var child = new PlayingChild(() => stage.Frame(), seed);
        GoalScript goal = World.Scenes.Find<LevelPlay>()!.goal;
        for (int move = 0; move < 20 && !goal.levelFinished; move++) child.Play(1);
        Assert.True(goal.levelFinished);
    }

    [Fact]
    public void Whoever_is_in_the_bath_has_arrived_even_where_it_touches_a_doorstep()
    {
        using Stage stage = LevelStage.Open("temple_09");
        LevelPlay play = World.Scenes.Find<LevelPlay>()!;
        Vector2 doorstep = play.plan.Spot("gate side 1");
        Assert.InRange(Vector2.Distance(doorstep, play.plan.Spot(LevelBuilder.Bath)), 0, play.plan.Reach(LevelBuilder.Bath));
        Situation now = play.riddle.See([.. GooKind.All.Select(_ => doorstep)]);
        Assert.True(now.IsPressed(LevelBuilder.Bath, GooKind.All.Length));
    }

    [Fact]
    public void Whoever_builds_a_level_is_told_of_marks_on_which_nothing_stands()
    {
        using var stage = new Stage();
        World.Scenes.Load(new LevelScene(new Forest05()));
        stage.Frame();
        string[] errors = stage.TakeErrors();
        Assert.Contains(errors, error => error.Contains("'button-1' of forest_05.svg"));
        Assert.DoesNotContain(errors, error => error.Contains("Goo'") || error.Contains("'bath'"));
    }

    /// <summary>Forgets what its drawing has marks for.</summary>
    sealed class Forest05 : Level
    {
        public override void Build(LevelBuilder level) { }
    }

    [Fact]
    public void A_small_drawing_fills_the_screen_and_fingers_find_the_goos_there()
    {
        using Stage stage = LevelStage.Open("forest_01");
        var drawing = World.Scenes.Find("forest_01")!.Need<Artwork>();
        Assert.Equal(new Vector2(0, Screen.Height), OnScreen(drawing.Place(0, 0)));
        Assert.Equal(new Vector2(Screen.Width, 0), OnScreen(drawing.Place(1440, 810)));
        GameObject goo = World.Scenes.Find("BouncyGoo")!;
        Vector3 before = goo.Position;
        stage.Drag(OnScreen(before), OnScreen(before + new Vector3(0, 3, 0)));
        Assert.InRange(goo.Position.Y - before.Y, 1, 4);

        static Vector2 OnScreen(Vector3 place) => Vector2.Round(Camera.Main!.WorldToScreen(place).ToVector2());
    }

    [Fact]
    public void A_door_shivers_when_a_finger_pokes_it_and_stays_shut()
    {
        using Stage stage = LevelStage.Open("forest_05");
        stage.Wait(1);
        GameObject door = World.Scenes.Find<DoorScript2>()!.GameObject;
        float atRest = door.Children[0].LocalAngle;
        stage.Tap(door);
        stage.Wait(0.1f);
        Assert.NotEqual(atRest, door.Children[0].LocalAngle, 0.01f);
        Assert.False(door.Need<Collider2D>().IsTrigger);
        stage.Wait(1);
        Assert.Equal(atRest, door.Children[0].LocalAngle, 0.01f);
    }

    [Fact]
    public void Whoever_bumps_into_the_sleeping_ox_sees_his_dream_stir()
    {
        using Stage stage = LevelStage.Open("autumn_14");
        stage.Wait(4);
        GameObject dream = World.Scenes.Find("dovre-dream")!, goo = World.Scenes.Find(GooKind.Gooey)!;
        Vector3 atRest = dream.LocalScale;
        LevelStage.Drag(stage, goo, goo.Position + new Vector3(9, 0, 0));
        Assert.NotEqual(atRest, dream.LocalScale);
    }

    [Fact]
    public void The_flower_with_the_cold_sneezes_again_and_again()
    {
        using Stage stage = LevelStage.Open("forest_11");
        GameObject wind = World.Scenes.Find<BlowerScript>()!.wind;
        int sneezes = 0;
        for (int frame = 0; frame < 6 * 60; frame++)
        {
            bool wasBlowing = wind.IsActive;
            stage.Frame();
            if (wind.IsActive && !wasBlowing) sneezes++;
        }
        Assert.InRange(sneezes, 2, 3);
    }

    [Fact]
    public void A_flower_scatters_tiny_ones_for_a_finger_and_for_a_goo()
    {
        using Stage stage = LevelStage.Open("forest_05");
        FlowerScript flower = World.Scenes.Find<FlowerScript>()!;
        stage.Tap(flower.GameObject);
        stage.Wait(0.1f);
        Assert.True(flower.blossoms.Count > 0);
        stage.Wait(1.2f);
        Assert.Equal(0, flower.blossoms.Count);
        World.Scenes.Find(GooKind.Bouncy)!.Position = flower.Position;
        stage.Wait(0.1f);
        Assert.True(flower.blossoms.Count > 0);
    }
}
