using Pao.Games.TrickyCups;

namespace Pao.Tests;

public sealed class TrickyCupsTests : IDisposable
{
    readonly Stage stage = Stage.Open<TrickyCupsScene>();

    public void Dispose() => stage.Dispose();

    static TrickyCupsController Game => World.Scenes.Find<TrickyCupsController>()!;

    static TrickyCup Empty => Game.cups.Find(cup => cup != Game._activeCup)!;

    [Fact]
    public void Each_ball_makes_the_next_round_faster_and_a_wrong_cup_begins_anew_without_ending_the_search()
    {
        AwaitShuffle();
        Touch(Game._activeCup!);
        Assert.Equal((2, 0.95f), (Game.CurrentRound, Game.DifficultyMultiplier));
        stage.Wait(2.2f);
        Assert.True(Game.isShuffling);

        AwaitShuffle();
        Touch(Empty);
        Assert.Equal((1, 1f), (Game.CurrentRound, Game.DifficultyMultiplier));
        stage.Wait(3);
        Assert.False(Game.isShuffling);
        Touch(Game._activeCup!);
        Assert.Equal(2, Game.CurrentRound);
    }

    [Fact]
    public void An_empty_cup_has_its_say_before_it_comes_down()
    {
        AwaitShuffle();
        Touch(Empty);
        while (Game.audioSource.IsPlaying)
        {
            Assert.Equal(Game.emptyAudio, Game.audioSource.Clip);
            stage.Frame();
        }
    }

    /// <summary>Two that begin alike would be twice as loud.</summary>
    [Fact]
    public void A_lifted_cup_sounds_once()
    {
        AwaitShuffle();
        int sounds = 0;
        World.Current.Mixer.Ordered = (_, order) => sounds += order.Kind is OrderKind.Start or OrderKind.OneShot ? 1 : 0;
        Empty.OnPointerDown(default);
        Assert.Equal(1, sounds);
    }

    /// <summary>Not the octopus, whose arms only reach around there.</summary>
    [Fact]
    public void Who_taps_right_beside_a_cup_lifts_it()
    {
        AwaitShuffle();
        RectF cup = Game._activeCup!.cupFg.Need<TouchArea>().ScreenArea(Camera.Main!)!.Value;
        stage.Tap(cup.X + 10, cup.Far - 50);
        Assert.Equal(2, Game.CurrentRound);
    }

    [Fact]
    public void Swaps_leave_the_cups_in_their_three_places_and_touches_meanwhile_lift_none()
    {
        Vector3[] places = Places();
        stage.Wait(4);
        Assert.True(Game.isShuffling);
        foreach (TrickyCup cup in Game.cups) Touch(cup);
        Assert.Equal(1, Game.CurrentRound);
        AwaitShuffle();
        Assert.Equal(places, Places());
        Assert.All(Game.cups, cup => Assert.Equal(cup._liftStartPos, cup.cupFg.LocalPosition));

        static Vector3[] Places() => [.. Game.cups.Select(cup => cup.GameObject.LocalPosition).OrderBy(place => place.X)];
    }

    [Fact]
    public void A_cup_that_was_lifted_late_is_down_again_when_the_next_round_begins()
    {
        AwaitShuffle();
        Touch(Game._activeCup!);
        stage.Wait(1.7f);
        TrickyCup late = Empty;
        Touch(late);
        stage.Wait(1);
        Assert.True(Game.isShuffling);
        Assert.Equal(late._liftStartPos, late.cupFg.LocalPosition);
    }

    [Fact]
    public void Now_and_then_the_ball_is_under_the_hat_and_the_cups_play_on_as_fast_as_before()
    {
        var trick = World.Scenes.Find<HatTrick>()!;
        for (int evening = 0; evening < 2; evening++)
        {
            while (!trick.IsUnderHat)
            {
                AwaitShuffle();
                if (!trick.IsUnderHat) Touch(Game._activeCup!);
                stage.Wait(2.5f);
            }
            Assert.DoesNotContain(Game.cups, cup => cup.ball.IsActive);
            int round = Game.CurrentRound;
            Touch(Game.cups[0]);
            Vector2 hat = ScriptedFinger.PlaceOf(trick.GameObject);
            if (evening == 0) stage.Tap(hat.X, hat.Y);
            else stage.Drag(hat, hat + new Vector2(300, 150));
            stage.Wait(3);
            Assert.True(World.Scenes.Find("hat-ball")!.IsActiveInHierarchy);
            stage.Wait(1);
            Assert.Contains(Game.cups, cup => cup.ball.IsActive);
            Assert.Equal((5 + 4 * evening, 5 + 4 * evening), (round, Game.CurrentRound));
        }
    }

    void Touch(TrickyCup cup)
    {
        stage.Tap(cup.cupFg);
        stage.Frame(2);
    }

    void AwaitShuffle()
    {
        stage.Frame(2);
        while (Game.isShuffling) stage.Frame();
    }
}
