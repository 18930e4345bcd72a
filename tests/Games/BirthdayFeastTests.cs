using Pao.Games.Birthday;
using Pao.Shell.Characters;
using Guest = Pao.Games.Birthday.Character;

namespace Pao.Tests;

public sealed class BirthdayFeastTests : IDisposable
{
    readonly Stage stage = Stage.Open<BirthdayScene>();

    public BirthdayFeastTests() => Go("feast");

    static GameController Party => GameController.Instance!;

    static FeastTray Tray => FeastTray.Instance!;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Every_dish_is_served_and_does_something_of_its_own_to_whoever_eats_it()
    {
        var served = new HashSet<string>();
        var effects = new HashSet<string>();
        for (int i = 0; i < Tray.foods.Count; i++)
        {
            Guest guest = Party.allCharacters[i % 3];
            FeastFood food = Serve();
            served.Add(food.Name);
            Feed(food, guest);
            Assert.Same(guest, GameController.selectedCharacter);
            stage.Wait(1.8f);
            effects.Add(guest.Animator.Layers.Single(layer => layer.Name == "meals").AnimationName);
            Assert.Null(GameController.selectedCharacter);
            stage.Wait(2.5f);
        }
        Assert.Equal(Tray.foods.Count, served.Count);
        Assert.True(effects.Count >= 4, string.Join(", ", effects));
    }

    [Fact]
    public void The_lid_can_be_lifted()
    {
        Vector2 lid = ScriptedFinger.PlaceOf(Tray.GameObject);
        stage.Drag(lid, lid + new Vector2(0, 250));
        stage.Wait(1.5f);
        Assert.True(Tray.IsOpen);
        Assert.True(Tray.Food.IsActiveAndEnabled);
    }

    /// <summary>The lid leaves with the others, and hears of the finger only then.</summary>
    [Fact]
    public void A_lid_that_is_held_as_the_guests_leave_the_table_stays_down()
    {
        Vector2 lid = ScriptedFinger.PlaceOf(Tray.GameObject);
        ScriptedFinger holding = stage.Finger(1);
        holding.Press(lid);
        holding.MoveTo(lid + new Vector2(0, 150), 0.3f);
        Go("dress-up");
        stage.Wait(1);
        holding.Release();
        Go("feast");
        Assert.False(Tray.IsOpen);
        Serve();
    }

    [Fact]
    public void Who_pulls_at_the_plate_feeds_with_what_lies_on_it()
    {
        FeastFood food = Serve();
        Guest guest = Party.allCharacters[1];
        stage.Drag(ScriptedFinger.PlaceOf(Tray.GameObject), MouthOf(guest));
        Assert.Same(guest, GameController.selectedCharacter);
        Assert.False(food.GameObject.IsActive);
        stage.Wait(5);
        Assert.False(Tray.IsOpen);
        Assert.NotSame(food, Serve());
        stage.Tap(Tray.GameObject);
        Assert.False(Tray.IsOpen);
    }

    [Theory]
    [InlineData(1, 2.4f, true)]
    [InlineData(2, 5.8f, true)]
    [InlineData(0, 1.6f, false)]
    public void Who_lets_go_on_the_way_to_the_mouth_feeds_too(int guest, float height, bool isEaten)
    {
        FeastFood food = Serve();
        Vector3 place = Camera.Main!.WorldToScreen(Party.allCharacters[guest].Position + new Vector3(0, height, 0));
        stage.Drag(ScriptedFinger.PlaceOf(food.GameObject), new Vector2(place.X, place.Y));
        Assert.Equal(isEaten, !food.GameObject.IsActive);
    }

    [Fact]
    public void Another_finger_feeds_nobody()
    {
        FeastFood food = Serve();
        ScriptedFinger holding = stage.Finger(), other = stage.Finger(1);
        holding.Press(ScriptedFinger.PlaceOf(food.GameObject));
        holding.MoveTo(MouthOf(Party.allCharacters[2]), 0.4f);
        Assert.Equal(Feeling.Appetite, Party.allCharacters[2].Actor.Feeling);
        other.Drag(new Vector2(300, 300), new Vector2(500, 300), 0.3f);
        Assert.True(food.IsHeld);
        holding.MoveTo(new Vector2(100, 900), 0.4f);
        Assert.Equal(Feeling.Calm, Party.allCharacters[2].Actor.Feeling);
        holding.Release();
        stage.Frame(2);
        Assert.True(food.IsActiveAndEnabled);
        Assert.True(Tray.IsOpen);
    }

    [Fact]
    public void What_nobody_wants_makes_room_for_the_next_and_what_was_left_is_served_again()
    {
        FeastFood first = Serve();
        stage.Tap(850, 380); // on its open lid
        stage.Wait(1);
        Assert.False(first.GameObject.IsActive);
        FeastFood second = Serve();
        Assert.NotSame(first, second);
        Go("dress-up");
        Go("feast");
        Assert.False(Tray.IsOpen);
        Assert.Same(second, Serve());
    }

    [Fact]
    public void Every_third_meal_ends_with_a_burp()
    {
        Guest nuli = Party.allCharacters[1];
        for (int meal = 1; meal <= 6; meal++)
        {
            Feed(Serve(), nuli);
            stage.Wait(1.9f);
            Assert.Equal(meal % 3 == 0, nuli.Animator.IsSet("Eating"));
            stage.Wait(2);
        }
    }

    [Fact]
    public void Nobody_goes_on_chewing_elsewhere()
    {
        Guest silke = Party.allCharacters[0];
        Feed(Serve(), silke);
        stage.Wait(1);
        Assert.True(silke.Animator.IsSet("Eating"));
        Go("dress-up");
        Assert.False(silke.Animator.IsSet("Eating"));
        Assert.Null(GameController.selectedCharacter);
        Go("feast");
        Feed(Serve(), silke);
        stage.Wait(2);
        Assert.False(silke.Animator.IsSet("Eating"));
    }

    FeastFood Serve()
    {
        stage.Tap(Tray.GameObject);
        stage.Wait(0.8f);
        Assert.True(Tray.Food.IsActiveAndEnabled);
        return Tray.Food;
    }

    void Feed(FeastFood food, Guest guest) => stage.Drag(ScriptedFinger.PlaceOf(food.GameObject), MouthOf(guest));

    static Vector2 MouthOf(Guest guest)
    {
        Vector3 place = Camera.Main!.WorldToScreen(guest.Mouth.Position);
        return new Vector2(place.X, place.Y);
    }

    void Go(string set)
    {
        stage.Tap(Party.sets.Find(s => s.Name == set)!.navigationButton!);
        stage.Wait(3.5f);
    }
}
