using Mox.Kaprio.Analytics;
using Pao.Games.Counting;
using Pao.Play;
using Pao.Shell.Characters;

namespace Pao.Tests;

public sealed class CountingTests : IDisposable
{
    const string IntroDisabled = "mg_Math_intro_disabled";

    readonly Stage stage = new(AllScenes.Games());
    readonly List<object?> finished = [];

    public CountingTests() => Analytics.OnAnalyticsEvent += Note;

    static MathSortingController Harvest => MathSortingController.Instance!;

    static MathOrderController Table => MathOrderController.Instance!;

    static string Scene => World.Scenes.Active.Name;

    public void Dispose()
    {
        Analytics.OnAnalyticsEvent -= Note;
        stage.Dispose();
    }

    [Fact]
    public void The_cartoon_is_left_out_once_after_a_whole_round()
    {
        Preferences.SetInt(IntroDisabled, 1);
        Open("mg_Math_1");
        Assert.True(World.Scenes.Find("game") is { IsActiveInHierarchy: true });
        Assert.Equal(0, Preferences.GetInt(IntroDisabled));
        Open("mg_Math_1");
        Assert.Null(World.Scenes.Find("game"));
        stage.Wait(11);
        Assert.NotNull(World.Scenes.Find("game"));
    }

    [Theory, InlineData("mg_Math_1"), InlineData("mg_Math_3")]
    public void What_is_to_be_sorted_answers_a_tap(string scene)
    {
        Preferences.SetInt(IntroDisabled, 1);
        Open(scene);
        stage.Frame(3);
        GameObject item = World.Scenes.Find<SortingStage>()!.allObjects[0];
        float angle = item.LocalAngle;
        stage.Tap(item);
        stage.Frame(3);
        Assert.NotEqual(angle, item.LocalAngle, 1f);
        stage.Wait(1);
        Assert.Equal(angle, item.LocalAngle, 0.1f);
    }

    [Theory, InlineData("mg_Math_1"), InlineData("mg_Math_3")]
    public void What_falls_into_its_box_is_seen_above_the_rim(string scene)
    {
        Preferences.SetInt(IntroDisabled, 1);
        Open(scene);
        stage.Frame(3);
        GameObject item = World.Scenes.Find<SortingStage>()!.allObjects[0], home = item.Need<SortingItem>().Home;
        stage.Drag(ScreenPlace(item), ScreenPlace(home));
        var front = World.Scenes.Find(home.Name.Replace("box", "front"))!.Need<SpriteRenderer>();
        Assert.True(item.Need<SpriteRenderer>().SortingOrder < front.SortingOrder);
        Assert.True(item.Position.Y > front.Bounds.Max.Y);
    }

    /// <summary>Where food is taken lies over their picture, and must not take the touch.</summary>
    [Theory]
    [InlineData("mg_Math_2", "pytt", "torso")]
    [InlineData("mg_Math_4", "tirra", "mouth")]
    public void Who_is_hungry_answers_a_tap_anywhere(string scene, string guest, string part)
    {
        Open(scene);
        stage.Wait(2);
        Character hungry = World.Scenes.FindAll<Character>().First(character => character.Name == guest);
        Assert.Same(hungry.GameObject, Picking.At(ScreenPlace(hungry.Piece(part))));
    }

    [Fact]
    public void What_was_harvested_goes_into_its_own_box_only()
    {
        Preferences.SetInt(IntroDisabled, 1);
        Open("mg_Math_1");
        stage.Frame(3);
        GameObject[] all = [.. Harvest.allObjects];
        Assert.InRange(Harvest.carrots.Count, 3, 4);
        foreach (GameObject item in all)
            Assert.All(all, other => Assert.True(other == item || Vector3.Distance(item.Position, other.Position) >= 2));

        GameObject carrot = Harvest.carrots[0];
        Vector3 lay = carrot.Position;
        foreach (Vector2 place in (Vector2[])[ScreenPlace(Harvest.bubblegumBox), new(960, 650)])
        {
            stage.Drag(ScreenPlace(carrot), place);
            stage.Wait(1);
            Assert.Equal((lay, all.Length), (carrot.Position, Harvest.allObjects.Count));
        }

        foreach (GameObject item in all)
            stage.Drag(ScreenPlace(item), ScreenPlace(item.Name.Contains("Carrot") ? Harvest.carrotBox : Harvest.bubblegumBox));
        Assert.Empty(Harvest.allObjects);
        Assert.Equal(Harvest.carrots.Count, Harvest.carrotBox.Need<Crate>().Count);
        stage.Wait(4);
        Assert.True(Harvest.host.IsTalking, "The thanks should wait for the last number.");
        Assert.Empty(finished);
        stage.Wait(0.5f);
        Assert.Equal("mg_Math_1", Assert.Single(finished));
        Assert.Equal("mg_Math_2", Scene);
    }

    [Fact]
    public void Each_guest_gets_exactly_as_many_as_they_ordered()
    {
        Open("mg_Math_2");
        for (int guest = 0; guest < 2; guest++)
        {
            MathOrderController.Math_2_Character who = Table.chars[guest];
            Assert.Equal([1, 2, 3, 4, 5], who.plates.Select(p => p.objectCount).Order());
            MathOrderObject right = who.plates.Find(p => p.objectCount == who.orderAmount)!, wrong = who.plates.Find(p => p != right)!;

            // Refused, it sits before the guest for a moment, and nothing else is taken.
            stage.Drag(ScreenPlace(wrong.GameObject), ScreenPlace(who.completion));
            stage.Tap(right.GameObject);
            Assert.Equal(who.completion.Position, wrong.Position);
            stage.Wait(2.2f);
            Assert.Equal(wrong.startingPosition, wrong.Position);

            // Put down anywhere, it goes back; the next one that is carried or tapped is taken.
            stage.Drag(ScreenPlace(wrong.GameObject), new Vector2(1700, 600));
            Assert.Equal(wrong.startingPosition, wrong.Position);
            if (guest == 0) stage.Drag(ScreenPlace(right.GameObject), ScreenPlace(who.completion));
            else stage.Tap(right.GameObject);
            Assert.Equal(who.completion, right.GameObject.Parent);
            stage.Wait(0.5f + 1.2f * who.orderAmount + 5.8f);
            Assert.Equal((0, "mg_Math_2"), (finished.Count, Scene));
            stage.Wait(5);
        }
        Assert.Equal("mg_Math_2", Assert.Single(finished));
        Assert.NotEqual("mg_Math_2", Scene);
    }

    [Fact]
    public void The_right_plate_is_taken_also_while_another_childs_wrong_one_is_refused()
    {
        Open("mg_Math_2");
        MathOrderController.Math_2_Character who = Table.chars[0];
        MathOrderObject right = who.plates.Find(p => p.objectCount == who.orderAmount)!, wrong = who.plates.Find(p => p != right)!;
        ScriptedFinger one = stage.Finger(), other = stage.Finger(1);
        one.Press(ScreenPlace(wrong.GameObject));
        one.MoveTo(ScreenPlace(who.completion), 0.3f);
        other.Press(ScreenPlace(right.GameObject));
        other.MoveTo(new(960, 600), 0.1f);
        one.Release();
        other.MoveTo(ScreenPlace(who.completion), 0.3f);
        other.Release();
        Assert.Equal(who.completion, right.GameObject.Parent);
    }

    [Fact]
    public void A_plate_is_also_taken_that_is_held_out_to_the_guests_face()
    {
        Open("mg_Math_2");
        MathOrderController.Math_2_Character who = Table.chars[0];
        GameObject right = who.plates.Find(p => p.objectCount == who.orderAmount)!.GameObject;
        stage.Drag(ScreenPlace(right), new Vector2(960, 650));
        Assert.Equal(who.completion, right.Parent);
    }

    [Fact]
    public void The_hand_carries_no_plate_that_is_just_being_refused()
    {
        Open("mg_Math_2");
        MathOrderController.Math_2_Character who = Table.chars[0];
        who.charNum = 1; // How many the second one wants, a child finds out itself.
        GuidingHand hand = Table.kit.hand;
        Hint shown = Assert.NotNull(hand.Shown);
        who.orderAmount = shown.What.Need<MathOrderObject>().objectCount % 5 + 1;
        stage.Drag(ScreenPlace(shown.What), ScreenPlace(shown.To!));
        Assert.Equal(who.completion.Position, shown.What.Position);
        Assert.NotEqual(shown.What, hand.Shown?.What);
    }

    [Fact]
    public void A_plate_is_served_once_also_when_two_fingers_choose_it()
    {
        Open("mg_Math_2");
        MathOrderController.Math_2_Character who = Table.chars[0];
        GameObject right = who.plates.Find(p => p.objectCount == who.orderAmount)!.GameObject;
        stage.Finger(1).Press(ScreenPlace(right));
        stage.Tap(right);
        stage.Wait(5);
        stage.Finger(1).Release();
        stage.Wait(20);
        Assert.InRange(ScreenPlace(Table.chars[1].completion).X, 0, Screen.Width);
    }

    [Fact]
    public void Dovre_moves_his_mouth_with_every_line_of_the_cartoon()
    {
        Open("mg_Math_1");
        Character dovre = World.Scenes.Find<MathSortingIntro>()!.host;
        foreach (float pause in (float[])[1.5f, 5.5f, 2])
        {
            stage.Wait(pause);
            Assert.True(dovre.face.Speech is { IsPlaying: true });
        }
    }

    /// <summary>"I want…" and the number are two clips.</summary>
    [Fact]
    public void A_guest_moves_their_mouth_to_all_of_the_order()
    {
        Open("mg_Math_2");
        stage.Wait(1.4f);
        Character pytt = World.Scenes.FindAll<Character>().First(character => character.Name == "pytt");
        Assert.Equal(Table.carrotsNumSound.audioClips[Table.chars[0].orderAmount - 1], pytt.face.Speech?.Clip);
    }

    [Fact]
    public void A_guest_who_is_interrupted_closes_their_mouth()
    {
        Open("mg_Math_2");
        stage.Wait(0.3f);
        Character pytt = World.Scenes.FindAll<Character>().First(character => character.Name == "pytt");
        Assert.NotNull(pytt.face.Speech);
        Table.WrongPlateSound(0);
        stage.Frame();
        Assert.Null(pytt.face.Speech);
    }

    [Fact]
    public void A_guest_who_has_been_served_orders_nothing_more()
    {
        Open("mg_Math_2");
        stage.Wait(4);
        Table.GoToSirra();
        stage.Wait(3.5f);
        Table.chars[1].plates.Find(plate => plate.objectCount == Table.chars[1].orderAmount)!.BeforeCompletion();
        stage.Wait(0.8f);
        Assert.False(Table.Need<AudioSource>().IsPlaying);
    }

    [Fact]
    public void Eldur_moves_his_mouth_when_he_explains_the_cannon()
    {
        Open("mg_Math_4");
        stage.Wait(1.5f);
        Assert.True(MathShootingController.Instance!.gunner.IsTalking);
    }

    [Fact]
    public void The_cannon_fires_once_at_a_time_and_rests_when_all_is_eaten()
    {
        Open("mg_Math_4");
        var cannon = World.Scenes.Find<MathShootingCannon>()!;
        MathShootingController counter = MathShootingController.Instance!;
        Vector2 drum = ScriptedFinger.PlaceOf(World.Scenes.Find("drum")!);
        stage.Press(drum.X, drum.Y);
        Assert.False(cannon.canLaunch);
        stage.Release();
        cannon.Launch();
        stage.Wait(1.9f);
        Assert.False(cannon.canLaunch);
        stage.Wait(0.2f);
        Assert.True(cannon.canLaunch);

        for (int shots = 0; counter.running; shots++)
        {
            Assert.True(shots < 40, "Hardly anything arrives.");
            cannon.Launch();
            stage.Wait(2.3f);
        }
        Assert.Equal(("5", 5), (counter.counterText.Text, counter.eatenCounter));
        Assert.All(counter.trashCounterObjects, icon => Assert.Equal(Color.White, icon.Color));
        stage.Wait(3);
        Assert.False(cannon.canLaunch);
        Assert.Equal("mg_Math_4", Assert.Single(finished));

        // Whoever goes on has seen the cartoon.
        World.Scenes.FindAll<MathShootingOutro>(includeInactive: true)[0].GoToNextScene();
        stage.Frame(3);
        Assert.Equal("mg_Math_1", Scene);
        Assert.NotNull(World.Scenes.Find("game"));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.3f)]
    [InlineData(0.6f)]
    public void Whoever_fires_as_soon_as_it_is_loaded_never_misses_three_times_running(float reaction)
    {
        Open("mg_Math_4");
        var cannon = World.Scenes.Find<MathShootingCannon>()!;
        MathShootingController counter = MathShootingController.Instance!;
        for (int shot = 0, missed = 0; shot < 30; shot++)
        {
            while (!cannon.canLaunch) stage.Frame();
            stage.Wait(reaction);
            counter.eatenCounter = 0;
            cannon.Launch();
            stage.Wait(1.3f);
            missed = counter.eatenCounter > 0 ? 0 : missed + 1;
            Assert.InRange(missed, 0, 2);
        }
    }

    [Fact]
    public void Nobody_has_to_wait_for_the_volley_to_play_again()
    {
        Open("mg_Math_4");
        World.Scenes.Find<MathShootingSceneController>()!.StartOutro();
        stage.Wait(1);
        World.Scenes.Find<MathShootingOutro>()!.PopBubble();
        stage.Wait(0.7f);
        stage.Tap(World.Scenes.Find<GameKit>()!.again);
        stage.Wait(1.5f);
        Assert.Equal("mg_Math_1", Scene);
    }

    [Fact]
    public void Whoever_plays_again_hears_no_number_over_that()
    {
        Open("mg_Math_4");
        MathShootingController.Instance!.eatenCounter = 5;
        World.Scenes.Find<MathShootingSceneController>()!.StartOutro();
        stage.Wait(1);
        var end = World.Scenes.Find<MathShootingOutro>()!;
        stage.Tap(end.bubblegumBall);
        stage.Wait(3);
        stage.Tap(end.playAgainButton);
        stage.Wait(0.9f);
        Assert.Equal(end.againVO, end.gunner.Need<AudioSource>().Clip);
    }

    static Vector2 ScreenPlace(GameObject thing)
    {
        Vector3 place = Camera.Main!.WorldToScreen(thing.Position);
        return new Vector2(place.X, place.Y);
    }

    void Open(string scene)
    {
        World.Scenes.Load(scene);
        stage.Frame(2);
    }

    void Note(string name, IDictionary<string, object?> data)
    {
        if (name == "mg_Math") finished.Add(data["SceneFinishes"]);
    }
}
