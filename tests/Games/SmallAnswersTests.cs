using Pao.Games.Birthday;
using Pao.Games.Climbing;
using Pao.Games.Counting;
using Pao.Games.FruitCatch;
using Pao.Games.JuiceBar;
using Pao.Games.Memory;
using Pao.Play;

namespace Pao.Tests;

/// <summary>Things beside the game: a child touches them all the same.</summary>
public sealed class SmallAnswersTests
{
    [Fact]
    public void Hearts_and_plate_answer_at_supper() => EachAnswers<FruitCatchScene>("heart-1", "heart-5", "plate");

    [Fact]
    public void The_kiosk_answers() => EachAnswers<JuiceBarScene>("awning", "strawberry", "lemon");

    [Fact]
    public void Drum_and_carriage_answer_beside_the_cannon() => EachAnswers<MathShootingScene>("drum", "carriage");

    [Fact]
    public void The_mirror_answers() => EachAnswers<BirthdayScene>("bulbs");

    [Fact]
    public void Apple_counter_and_leaves_swing()
    {
        using Stage stage = Stage.Open<ClimbingScene>();
        stage.Wait(7);
        Swings(stage, World.Scenes.Find("apples")!);
        Swings(stage, World.Scenes.Find<Neighbours>()!.settled.First(thing => thing.Name.StartsWith("leaves")));
    }

    [Fact]
    public void A_wish_swings_over_its_guest()
    {
        using Stage stage = Stage.Open<JuiceBarGameScene>();
        stage.Wait(6);
        Swings(stage, World.Scenes.FindAll<JuiceBarCustomerSeat>().First(seat => seat.customer.IsActive).orderContainer);
    }

    [Theory]
    [InlineData("Band", "moon")]
    [InlineData("LettersPick", "snail")]
    [InlineData("LettersTracing", "jar")]
    [InlineData("MemoryGame", "basket")]
    [InlineData("Playground", "parcel")]
    [InlineData("SlidingPuzzle", "poster")]
    public void What_hangs_or_sits_there_swings(string scene, string piece)
    {
        using var stage = new Stage(AllScenes.List());
        World.Scenes.Load(scene);
        stage.Wait(4);
        Swings(stage, World.Scenes.Find(piece)!);
    }

    [Fact]
    public void An_open_card_swings_while_its_partner_is_looked_for()
    {
        using Stage stage = Stage.Open<MemoryGameScene>();
        stage.Wait(1);
        CardScript card = World.Scenes.FindAll<CardScript>()[0];
        stage.Tap(card.GameObject);
        stage.Wait(2);
        float tilt = card.GameObject.LocalAngle;
        stage.Tap(card.GameObject);
        stage.Frame(3);
        Assert.True(card.revealed && MathF.Abs(card.GameObject.LocalAngle - tilt) > 1);
    }

    [Theory, InlineData("barrel"), InlineData("carriage")]
    public void The_cannon_itself_fires_too(string piece)
    {
        using Stage stage = Stage.Open<MathShootingScene>();
        stage.Wait(4);
        var cannon = World.Scenes.Find<MathShootingCannon>()!;
        Assert.True(cannon.canLaunch);
        stage.Tap(World.Scenes.Find(piece)!);
        Assert.False(cannon.canLaunch);
    }

    [Fact]
    public void A_guest_who_waits_says_the_wish_again_when_it_is_tapped()
    {
        using Stage stage = Stage.Open<MathOrderScene>();
        stage.Wait(20);
        var table = World.Scenes.Find<MathOrderController>()!;
        AudioSource voice = table.Need<AudioSource>();
        Assert.False(voice.IsPlaying);
        stage.Tap(table.chars[0].orderAmountNumbersParent.Parent!);
        Assert.True(voice.IsPlaying);
    }

    static void Swings(Stage stage, GameObject thing)
    {
        stage.Tap(thing);
        stage.Frame(3);
        Assert.True(MathF.Abs(thing.LocalAngle) > 1, $"{thing} should answer");
    }

    static void EachAnswers<T>(params string[] pieces) where T : Scene, new()
    {
        using Stage stage = Stage.Open<T>();
        stage.Wait(3);
        if (World.Scenes.Find("nav-dress-up") is { } wardrobe)
        {
            stage.Tap(wardrobe);
            stage.Wait(5);
        }
        foreach (string piece in pieces)
        {
            Prop prop = World.Scenes.Find(piece)!.Need<Prop>();
            stage.Tap(prop.GameObject);
            stage.Frame(3);
            Assert.True(!prop.IsResting && prop.IsSounding, $"{piece} should answer");
        }
    }
}
