using Pao.Games.Birthday;
using Pao.Games.Climbing;
using Pao.Games.Counting;
using Pao.Games.FruitCatch;
using Pao.Games.JuiceBar;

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
