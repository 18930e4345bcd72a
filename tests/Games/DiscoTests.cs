using Pao.Games.Disco;
using Pao.Shell.Characters;

namespace Pao.Tests;

public sealed class DiscoTests : IDisposable
{
    readonly Stage stage = Stage.Open<DiscoScene>();

    static DiscoBtnColorController Pads => World.Scenes.Find<DiscoBtnColorController>()!;

    static DiscoController Dancer => World.Scenes.Find<DiscoController>()!;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void The_dance_dresses_the_disco_ends_with_a_fall_and_can_begin_anew()
    {
        stage.Wait(1);
        for (int dance = 0; dance < 2; dance++)
        {
            Assert.NotEqual(Pads.buttons[0], Pads.selectedButton);
            Hit(22);
            Assert.Equal((220, "220"), (Pads.score, Pads.scoreTxt.Text));
            Assert.Equal([false, true, true, true], Dancer.accessories.Select(thing => thing.IsActive));
            Assert.True(Dancer.isBlinking && Dancer.igloo.IsOpen && Dancer.audioSourceMusic.IsPlaying);
            Color floor = Dancer.floor.Need<SpriteRenderer>().Color;
            stage.Wait(0.82f);
            Assert.NotEqual(floor, Dancer.floor.Need<SpriteRenderer>().Color);

            TapWrong();
            Assert.False(Dancer.audioSourceMusic.IsPlaying);
            stage.Wait(3);
            stage.Tap(Pads.btnAgain);
            stage.Wait(4.5f);
            Assert.Equal((0, true, false), (Pads.clickCount, Pads.startGame, Dancer.igloo.IsOpen));
            Assert.Equal([true, false, false, false], Dancer.accessories.Select(thing => thing.IsActive));
        }
    }

    [Fact]
    public void Dovre_is_silent_while_the_snowman_says_that_he_melts()
    {
        stage.Wait(4);
        Dancer.CountClicks(6);
        Assert.Equal((true, false), (Dancer.igloo.jockey.IsTalking, Dancer.Need<Character>().IsTalking));
    }

    [Fact]
    public void Dovre_shouts_over_a_scratched_record()
    {
        stage.Wait(4);
        Dancer.igloo.jockey.Scratch();
        Dancer.CountClicks(4);
        Assert.True(Dancer.Need<Character>().IsTalking);
    }

    [Fact]
    public void The_buttons_of_a_new_dance_have_forgotten_the_last_one()
    {
        stage.Wait(1);
        TapWrong();
        stage.Wait(3);
        stage.Tap(Pads.btnAgain);
        while (Pads.btnDanceBtn.LocalPosition.X < -15) stage.Frame();
        const int asleep = 3;
        Assert.All(Pads.buttons, button => Assert.Equal([asleep], Enumerable.Range(0, 4).Where(i => button.Children[i].IsActive)));

        stage.Wait(1);
        GameObject sleeper = Pads.buttons[1];
        Vector3 place = Camera.Main!.WorldToScreen(sleeper.Position);
        stage.Tap(place.X, place.Y + 40);
        stage.Frame(2);
        Assert.NotEqual(0, sleeper.LocalAngle);
        stage.Wait(2);
        Assert.Contains(true, Pads.btnState.Values);
    }

    /// <summary>By the time that a child has seen it, another button is lit.</summary>
    [Fact]
    public void Whoever_copies_the_hand_begins_to_dance_and_does_not_fall()
    {
        GameKit kit = World.Scenes.Find<GameKit>()!;
        Vector3? shown = null;
        for (int i = 0; i < 40 * 60; i++)
        {
            stage.Frame();
            if (kit.hand.ring.IsActive) shown = kit.view.WorldToScreen(kit.hand.ring.Position);
            else if (shown is { } place)
            {
                stage.Tap(place.X, place.Y);
                shown = null;
                stage.Wait(1);
                Assert.True(Dancer.audioSourceMusic.IsPlaying);
            }
        }
        Assert.True(Pads.clickCount > 0);
    }

    [Fact]
    public void No_button_wakes_up_after_a_fall_right_after_the_first_hit()
    {
        stage.Wait(1);
        stage.Tap(Pads.selectedButton!);
        stage.Tap(Pads.selectedButton!); // of small fingers
        Assert.True(Dancer.audioSourceMusic.IsPlaying);
        stage.Wait(0.5f);
        stage.Tap(Pads.selectedButton!);
        stage.Wait(3);
        Assert.DoesNotContain(true, Pads.btnState.Values);
        Assert.All(Pads.buttons, button => Assert.False(button.Need<TouchArea>().Enabled));
    }

    [Fact]
    public void A_hand_that_rests_on_the_screen_lets_another_finger_begin_again()
    {
        stage.Wait(1);
        TapWrong();
        stage.Wait(3);
        stage.Press(900, 200);
        stage.Finger(1).Tap(Pads.btnAgain);
        stage.Wait(4.5f);
        Assert.True(Pads.startGame);
        Assert.Contains(true, Pads.btnState.Values);
    }

    [Fact]
    public void A_finger_that_comes_a_moment_too_late_is_forgiven()
    {
        stage.Wait(1);
        Hit(1);
        GameObject late = Pads.selectedButton!;
        while (Pads.selectedButton == late) stage.Frame();
        stage.Frame(6);
        stage.Tap(late);
        Assert.True(Dancer.audioSourceMusic.IsPlaying);
        stage.Wait(0.5f);
        stage.Tap(late);
        Assert.False(Dancer.audioSourceMusic.IsPlaying);
    }

    /// <summary>Until the finger has seen that another button is lit, it goes on with the last one.</summary>
    [Theory]
    [InlineData(0.05f)]
    [InlineData(0.35f)]
    public void Who_hammers_on_the_right_buttons_dances_on_at_any_speed(float pause)
    {
        const float timeToSee = 0.5f;
        stage.Wait(1);
        GameObject aim = Pads.selectedButton!, lit = aim;
        double litAt = Time.Now;
        while (Pads.danceSpeed > 0.6f || Pads.clickCount < 15)
        {
            stage.Tap(aim);
            stage.Wait(pause);
            if (Pads.selectedButton != lit) (lit, litAt) = (Pads.selectedButton!, Time.Now);
            else if (Time.Now - litAt > timeToSee) aim = lit;
            Assert.True(Dancer.audioSourceMusic.IsPlaying);
        }
    }

    [Fact]
    public void Buttons_change_faster_with_every_hit()
    {
        stage.Wait(1);
        Pads.danceSpeedX = 0.15f;
        foreach (float expected in (float[])[1.47f, 1.41f, 1.32f, 1.2f, 1.05f, 0.87f, 0.828f, 0.78f, 0.726f, 0.666f, 0.6f, 0.6f])
        {
            Hit(1);
            Assert.Equal(expected, Pads.danceSpeed, 0.001f);
        }
    }

    [Fact]
    public void However_fast_the_music_gets_he_dances_in_its_beat()
    {
        stage.Wait(1);
        Hit(18);
        stage.Wait(5);
        Assert.True(Dancer.audioSourceMusic.Pitch > 2);
        AnimatorLayer dance = Array.Find(Dancer.Need<Animator>().Layers, layer => layer.Name == "disco")!;
        for (int i = 0; i < 5; i++)
        {
            stage.Wait(0.77f);
            Assert.Equal("dance", dance.State);
            float bars = Dancer.audioSourceMusic.Time * InTheBeat.BeatsPerMinute / 60 / InTheBeat.Bar, apart = dance.NormalizedTime - bars;
            Assert.Equal(0, apart - MathF.Round(apart), 0.05f);
        }
    }

    void Hit(int times)
    {
        for (int i = 0; i < times; i++)
        {
            stage.Tap(Pads.selectedButton!);
            while (Pads.clicked) stage.Frame();
        }
    }

    void TapWrong()
    {
        stage.Wait(0.5f);
        stage.Tap(Pads.buttons.First(button => button != Pads.selectedButton));
    }
}
