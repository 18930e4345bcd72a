using Pao.Games.Memory;
using Pao.Play;

namespace Pao.Tests;

public sealed class MemoryTests : IDisposable
{
    readonly Stage stage = new(AllScenes.Games());

    static GridManager Board => World.Scenes.Find<GridManager>()!;

    static List<CardScript> Cards => Board.GameObject.GetAllInChildren<CardScript>();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(1, 6)]
    [InlineData(2, 12)]
    [InlineData(3, 20)]
    public void A_basket_can_be_hung_up_and_emptied_again(int level, int cards)
    {
        World.Scenes.Load("Memory");
        stage.Wait(1);
        stage.Tap(World.Scenes.Find($"basket-{level}")!);
        stage.Wait(0.5f);
        Assert.Equal((cards, cards / 2), (Cards.Count, Cards.Select(card => card.symbolIndex).Distinct().Count()));
        foreach (CardScript card in Cards)
        {
            Vector3 place = Camera.Main!.WorldToScreen(card.Position);
            Assert.True(place is { X: > 300 and < 1620, Y: > 80 and < 1000 }, $"{card} hangs at {place}");
        }

        foreach (IGrouping<int, CardScript> pair in Cards.GroupBy(card => card.symbolIndex).ToArray())
        {
            Assert.Equal(2, pair.Count());
            foreach (CardScript card in pair) stage.Tap(card.GameObject);
            stage.Wait(1.1f);
        }
        stage.Wait(1);
        Assert.Equal("MemoryEnd", World.Scenes.Active.Name);
        Assert.True(GameFlow.IsFinished<MemoryGameScene>(level));

        stage.Wait(3);
        stage.Tap(World.Scenes.Find<GameKit>()!.again);
        stage.Wait(0.2f);
        Assert.Equal("Memory", World.Scenes.Active.Name);
    }

    [Fact]
    public void Who_pulls_the_washing_out_of_a_basket_takes_that_one()
    {
        World.Scenes.Load("Memory");
        stage.Wait(1);
        Vector2 basket = ScriptedFinger.PlaceOf(World.Scenes.Find("basket-2")!);
        stage.Drag(basket, new Vector2(basket.X, 1000));
        stage.Wait(1);
        Assert.Equal(12, Cards.Count);
    }

    [Fact]
    public void A_wrong_pair_stays_open_for_a_moment_and_lets_no_third_card_in()
    {
        Open(level: 2);
        CardScript first = Cards[0], wrong = Cards.Find(card => card.symbolIndex != first.symbolIndex)!,
            third = Cards.Find(card => card != first && card != wrong)!;
        stage.Tap(first.GameObject);
        stage.Wait(1);
        // Open and at rest, it is no partner of its own.
        stage.Tap(first.GameObject);
        Assert.Null(Board.card2);
        stage.Tap(wrong.GameObject);
        stage.Tap(third.GameObject);
        Assert.False(third.revealed);
        stage.Wait(1.75f);
        Assert.True(first.revealed && wrong.revealed);
        stage.Wait(0.2f);
        Assert.False(first.revealed || wrong.revealed);

        // While they turn back, the next try may begin.
        stage.Tap(third.GameObject);
        Assert.True(third.revealed);
        stage.Wait(1.2f);
        Assert.Equal((false, 1f), (first.tweening, first.LocalScale.X));
        Assert.Equal(third, Board.card1);
    }

    [Fact]
    public void Two_pairs_found_in_a_hurry_do_not_end_the_game_early()
    {
        Open(level: 1);
        CardScript[][] pairs = [.. Cards.GroupBy(card => card.symbolIndex).Select(pair => pair.ToArray())];
        foreach (CardScript[] pair in pairs[..2])
        {
            foreach (CardScript card in pair) stage.Tap(card.GameObject);
            stage.Wait(1.02f);
        }
        stage.Wait(2);
        Assert.Equal((2, "MemoryGame"), (Cards.Count, World.Scenes.Active.Name));
    }

    [Fact]
    public void The_arm_keeps_to_itself_where_the_partner_of_an_open_card_hangs()
    {
        Open(level: 2);
        stage.Tap(Cards[0].GameObject);
        stage.Wait(1.2f);
        Hint hint = Board.NextMove()!.Value;
        Assert.Equal(Cards[0].symbolIndex, hint.What.Need<CardScript>().symbolIndex);
        Assert.NotEqual(Cards[0].GameObject, hint.What);
        stage.Wait(10);
        Assert.False(World.Scenes.Find<GameKit>()!.hand.IsShowing);
    }

    [Fact]
    public void Shuffling_leaves_nothing_in_its_place()
    {
        for (int length = 2; length < 9; length++)
        {
            int[] numbers = [.. Enumerable.Range(0, length)];
            GridManager.RandomizeBuiltinArray(numbers);
            Assert.All(numbers.Index(), entry => Assert.NotEqual(entry.Index, entry.Item));
            Assert.Equal(length, numbers.Distinct().Count());
        }
    }

    [Fact]
    public void A_cloth_that_is_pulled_off_the_line_turns_round()
    {
        Open(2);
        stage.Wait(2);
        CardScript card = Cards[0];
        Vector2 place = ScriptedFinger.PlaceOf(card.GameObject);
        stage.Drag(place, place with { Y = 40 });
        stage.Wait(1);
        Assert.True(card.revealed);
        Assert.Equal(card, Board.card1);
    }

    void Open(int level)
    {
        Preferences.SetInt(GridManager.LevelKey, level);
        World.Scenes.Load("MemoryGame");
        stage.Frame(2);
    }
}
