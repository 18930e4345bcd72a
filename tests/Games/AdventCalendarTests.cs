using Pao.Games.AdventCalendar;
using Pao.Play;

namespace Pao.Tests;

public sealed class AdventCalendarTests : IDisposable
{
    const float TimeToOpen = 1.5f;

    /// <summary>Of the longest: three things.</summary>
    const float TimeToGive = 7.5f;

    public AdventCalendarTests() => Preferences.DeleteAll();

    static XmasCalendarController Board => World.Scenes.Find<XmasCalendarController>()!;

    static ControllerClothesDragging Bear => World.Scenes.Find<ControllerClothesDragging>()!;

    public void Dispose() => Calendar.TravelTo(null);

    [Theory]
    [InlineData("2026-12-01", 1, 1)]
    [InlineData("2026-12-13", 13, 13)]
    [InlineData("2031-12-24", 24, 24)]
    [InlineData("2026-12-25", 24, null)]
    [InlineData("2027-01-01", 24, null)]
    [InlineData("2027-06-25", 24, null)]
    [InlineData("2027-11-30", 24, null)]
    public void Doors_open_by_the_date_and_one_of_them_shines(string date, int open, int? today)
    {
        using Stage stage = OpenOn(date);
        Assert.Equal(open, Board.gifts.Count(gift => gift.giftState == GiftState.unlocked));
        Assert.All(Board.gifts.Take(open), gift => Assert.Equal(GiftState.unlocked, gift.giftState));
        Assert.Equal(today, Board.Today?.number);
        Assert.Equal(today is not null, Board.halo.IsActive);
    }

    [Fact]
    public void The_new_calendar_is_there_although_the_app_has_run_since_November()
    {
        TravelTo("2026-11-30");
        using AppStage app = AppStage.AtHub(AllScenes.Games());
        TravelTo("2026-12-01");
        app.OpenGame(typeof(DefaultLoadingScreen), "Calendar");
        app.Settle();
        Assert.Equal(1, Board.gifts.Count(gift => gift.giftState == GiftState.unlocked));
    }

    [Theory]
    [InlineData("2026-11-30", "2026-12-01", 1, GiftState.unlocked)]
    [InlineData("2026-12-23", "2026-12-24", 24, GiftState.opened)]
    [InlineData("2026-12-31", "2027-01-01", null, GiftState.opened)]
    public void Left_open_overnight_it_shows_the_new_day_and_still_leads_home(string evening, string morning, int? today, GiftState first)
    {
        TravelTo(evening);
        using AppStage app = AppStage.AtHub(AllScenes.Games());
        app.OpenGame(typeof(DefaultLoadingScreen), "Calendar");
        app.Settle();
        app.Stage.Tap(Board.gifts[0].GameObject);
        app.Stage.Wait(TimeToOpen);
        Assert.Equal(GiftState.opened, Board.gifts[0].giftState);

        TravelTo(morning);
        app.Stage.Wait(601);
        app.Settle();
        Assert.Equal((today, first), (Board.Today?.number, Board.gifts[0].giftState));
        app.PressEscape();
        app.Settle();
        Assert.Equal("Boot Hub", AppStage.Loaded);
    }

    [Fact]
    public void When_the_computer_has_slept_the_new_door_opens_at_once()
    {
        TravelTo("2026-12-10");
        using AppStage app = AppStage.AtHub(AllScenes.Games());
        app.OpenGame(typeof(DefaultLoadingScreen), "Calendar");
        app.Settle();
        TravelTo("2026-12-11");
        app.Stage.Frame();
        app.Settle();
        app.Stage.Tap(Board.gifts[10].GameObject);
        app.Stage.Wait(TimeToOpen);
        Assert.Equal((11, GiftState.opened), (Board.Today?.number, Board.gifts[10].giftState));
    }

    [Fact]
    public void Doors_that_were_shut_again_open_as_for_the_first_time()
    {
        using Stage stage = OpenOn("2026-12-13");
        XmasCalendarGift door = Board.gifts[2];
        for (int time = 0; time < 2; time++)
        {
            stage.Tap(door.GameObject);
            stage.Wait(TimeToOpen);
            Assert.Equal((GiftState.opened, true), (door.giftState, door.previewObject.IsActive));
            Board.ClearSaves();
            stage.Wait(0.5f);
            Assert.Equal((GiftState.unlocked, false), (door.giftState, door.previewObject.IsActive));
            Assert.Equal(GiftState.locked, Board.gifts[13].giftState);
        }
    }

    [Fact]
    public void Every_door_gives_the_bear_something_to_wear()
    {
        using Stage stage = OpenOn("2027-06-25");
        foreach (XmasCalendarGift door in Board.gifts)
        {
            stage.Tap(door.GameObject);
            stage.Wait(TimeToOpen);
            Assert.Equal(GiftState.opened, door.giftState);
            stage.Tap(door.GameObject);
            stage.Wait(TimeToGive);
            Assert.All(door.giftItems, thing => Assert.True(thing.IsActiveInHierarchy, $"Door {door.number} keeps its {thing.Name}."));
        }
        Assert.Equal([9, 9, 7, 9], [Bear.itemClothes.Count, Bear.itemHats.Count, Bear.itemShoes.Count, Bear.itemAccessories.Count]);
    }

    /// <summary>From the last to the first: what came before must not lie over the newest thing.</summary>
    [Theory]
    [InlineData("2026-12-24")]
    [InlineData("2026-12-25")]
    [InlineData("2027-01-03")]
    public void Doors_open_their_games_and_their_things_lie_on_the_shelf_afterwards(string date)
    {
        TravelTo(date);
        using AppStage app = AppStage.AtHub(AllScenes.Games());
        app.OpenGame(typeof(DefaultLoadingScreen), "Calendar");
        app.Settle();
        foreach ((int door, string game, string thing) in ((int, string, string)[])
            [(21, "Disco", "disco"), (17, "Labyrinth", "carrot"), (13, "Torch", "lucia"), (9, "HideAndSeek", "lampshade"),
                (5, "Flight", "letter")])
        {
            for (int tap = 0; tap < 2; tap++)
            {
                app.Stage.Tap(Board.gifts[door - 1].GameObject);
                app.Stage.Wait(TimeToOpen);
            }
            app.Settle();
            Assert.Equal($"Boot {game}", AppStage.Loaded);

            app.PressEscape();
            app.Settle();
            app.Stage.Wait(0.5f);
            Assert.Equal("Boot Calendar", AppStage.Loaded);
            Assert.Contains(
                Bear.itemClothes.Concat(Bear.itemHats).Concat(Bear.itemAccessories), item => item.Name == thing && item.IsActive);
        }
    }

    [Fact]
    public void Whoever_leaves_while_a_door_opens_finds_all_doors_working()
    {
        using Stage stage = OpenOn("2026-12-24");
        GameObject house = Board.GameObject;
        stage.Tap(Board.gifts[0].GameObject);
        house.IsActive = false;
        stage.Frame();
        house.IsActive = true;
        stage.Tap(Board.gifts[1].GameObject);
        stage.Wait(TimeToOpen);
        Assert.Equal(GiftState.opened, Board.gifts[1].giftState);
    }

    [Fact]
    public void The_bear_wears_what_is_dropped_where_it_belongs_and_the_rest_falls()
    {
        using Stage stage = OpenOn("2026-12-01");
        stage.Press(1880, 620); // A hand that only rests there.
        GameObject hat = Bear.itemHats[0], shoes = Bear.itemShoes[0];
        Drag(hat, Bear.hats.target.GameObject);
        Assert.Equal(["paper"], Bear.hats.worn.Where(thing => thing.IsActive).Select(thing => thing.Name));
        Assert.Equal(["cone"], Bear.itemHats.Where(thing => thing.IsActive).Select(thing => thing.Name));

        Drag(shoes, Bear.hats.target.GameObject);
        Assert.DoesNotContain(Bear.shoes.worn, thing => thing.IsActive);
        stage.Wait(2);
        Drag(Bear.itemShoes[1], Bear.shoes.target.GameObject);
        Assert.Equal(2, Bear.shoes.worn.Count(thing => thing.IsActive));

        // Who wants the hat below the hanger and misses it takes nothing off him.
        Drag(Bear.hanger, Bear.hats.target.GameObject);
        Assert.True(Bear.IsDressed);
        stage.Finger(1).Tap(Bear.hanger);
        Assert.False(Bear.IsDressed);

        void Drag(GameObject thing, GameObject to) => stage.Finger(1).Drag(OnScreen(thing), OnScreen(to), 0.5f);
    }

    [Fact]
    public void What_one_of_two_fingers_let_fall_keeps_nobody_from_the_shelves()
    {
        using Stage stage = OpenOn("2026-12-01");
        ScriptedFinger one = stage.Finger(), other = stage.Finger(1);
        Vector2 shelf = OnScreen(Bear.itemHats[0]);
        one.Press(shelf);
        other.Press(shelf);
        one.MoveTo(shelf - new Vector2(100, 0), 0.2f);
        other.MoveTo(shelf - new Vector2(150, 0), 0.2f);
        one.Release();
        stage.Wait(1.6f);
        other.Release();
        Assert.False(Bear.IsDressed);
        one.Tap(Bear.itemShoes[0]);
        stage.Wait(2);
        Assert.False(Bear.IsDressed);
        one.Drag(OnScreen(Bear.itemShoes[1]), OnScreen(Bear.shoes.target.GameObject), 0.5f);
        Assert.True(Bear.IsDressed);
    }

    [Fact]
    public void Two_children_dress_him_at_once_and_a_tap_takes_nothing_out_of_a_hand()
    {
        using Stage stage = OpenOn("2026-12-01");
        ScriptedFinger one = stage.Finger(), other = stage.Finger(1);
        GameObject hat = Bear.itemHats[0], shoes = Bear.itemShoes[0];
        one.Press(OnScreen(hat));
        one.MoveTo(OnScreen(Bear.hats.target.GameObject), 0.3f);
        other.Press(OnScreen(shoes));
        other.MoveTo(new(960, 300), 0.3f);
        stage.Finger(2).Tap(shoes);
        other.MoveTo(OnScreen(Bear.shoes.target.GameObject), 0.3f);
        one.Release();
        other.Release();
        Assert.Contains(Bear.hats.worn, thing => thing.IsActive);
        Assert.Contains(Bear.shoes.worn, thing => thing.IsActive);
    }

    [Fact]
    public void A_present_doesnt_take_the_childs_hat_out_of_its_hand()
    {
        using Stage stage = OpenOn("2026-12-01");
        GameObject hat = Bear.itemHats[0];
        Vector2 shelf = OnScreen(hat);
        stage.Press(shelf.X, shelf.Y);
        stage.MoveTo(shelf.X + 100, shelf.Y, 0.3f);
        Board.gifts[0].UnlockItems();
        Assert.True(hat.IsActive);
        stage.Release();
        stage.Wait(2);
        Assert.Equal(["pompom"], Bear.itemHats.Where(thing => thing.IsActive).Select(thing => thing.Name));
    }

    [Fact]
    public void A_door_can_be_pulled_open()
    {
        using Stage stage = OpenOn("2026-12-14");
        Vector2 door = OnScreen(Board.gifts[13].GameObject);
        stage.Drag(door, door - new Vector2(250, 0));
        stage.Wait(TimeToOpen);
        Assert.Equal(GiftState.opened, Board.gifts[13].giftState);
    }

    static void TravelTo(string date) =>
        Calendar.TravelTo(DateTime.Parse(date, System.Globalization.CultureInfo.InvariantCulture).AddHours(10));

    static Stage OpenOn(string date)
    {
        TravelTo(date);
        return Stage.Open<CalendarScene>();
    }

    static Vector2 OnScreen(GameObject thing)
    {
        Vector3 place = Camera.Main!.WorldToScreen(thing.Position);
        return new Vector2(place.X, place.Y);
    }
}
