using Pao.Rooms.Snowfield;

namespace Pao.Tests;

public sealed class SnowfieldTests : IDisposable
{
    readonly Stage stage;
    readonly Artwork room;

    public SnowfieldTests()
    {
        Calendar.TravelTo(new DateTime(2026, 12, 5));
        stage = Stage.Open<SnowfieldScene>();
        room = World.Scenes.Find<Artwork>()!;
        stage.Wait(0.2f);
    }

    static Winter_1_CS_Controller Piles => World.Scenes.Find<Winter_1_CS_Controller>()!;

    static Winter_1_CS_Animal Under(int pile) => Piles.Spawnpoints[pile].Children[0].Need<Winter_1_CS_Animal>();

    public void Dispose()
    {
        stage.Dispose();
        Calendar.TravelTo(null);
    }

    [Fact]
    public void The_falling_star_can_be_seen() => Assert.NotNull(room.Piece("night-star").Get<SpriteRenderer>());

    [Fact]
    public void A_snowball_flies_to_the_present_and_another_one_grows()
    {
        GameObject ball = room.Piece("top-ball");
        Vector3 place = ball.Position;
        for (int i = 0; i < 3; i++)
        {
            stage.Tap(room.Piece("snowballs"));
            stage.Wait(0.42f);
            Assert.True(Vector3.Distance(ball.Position, room.Piece("flying-present").Position) < 1);
            stage.Wait(1.5f);
            Assert.True(Vector3.Distance(place, ball.Position) < 0.01f && Vector3.Distance(Vector3.One, ball.LocalScale) < 0.01f);
        }
    }

    [Fact]
    public void Four_different_animals_come_up_dive_and_make_room_for_others()
    {
        for (int deal = 0; deal < 5; deal++)
        {
            Winter_1_CS_Animal[] dealt = [.. Enumerable.Range(0, 4).Select(Under)];
            Assert.Equal(4, dealt.Distinct().Count());
            Assert.Equal(dealt.ToHashSet(), Piles.Animals.Where(animal => animal.GameObject.IsActive).ToHashSet());
            foreach (GameObject pile in Piles.Spawnpoints)
            {
                stage.Tap(pile);
                // A second time lifts nobody higher.
                stage.Tap(pile);
            }
            stage.Wait(1.5f);
            Assert.All(dealt, animal => Assert.Equal(6.5f, animal.animalGraphics.LocalPosition.Y, 0.01f));
            Assert.False(Piles.animalsReady);
            stage.Wait(2.8f);
            Assert.All(dealt, animal => Assert.Equal(0, animal.animalGraphics.LocalPosition.Y, 0.01f));
            stage.Wait(2.5f);
            Assert.True(Piles.animalsReady);
        }
    }

    [Fact]
    public void Nothing_lies_over_the_middle_of_what_opens_a_game()
    {
        List<OpenSceneOnButtonPress> ways = World.Scenes.FindAll<OpenSceneOnButtonPress>();
        Assert.NotEmpty(ways);
        foreach (GameObject prop in ways.Select(way => way.GameObject))
        {
            RectF area = prop.GetAllInChildren<ITouchable>().Select(part => part.ScreenArea(Camera.Main!)).OfType<RectF>()
                .MaxBy(part => part.Width * part.Height);
            GameObject? hit = Picking.At(area.Center);
            Assert.True(hit is not null && hit.IsWithin(prop), $"{hit} lies over {prop}.");
        }
    }

    [Fact]
    public void Only_a_finger_that_stays_on_its_pile_wakes_somebody()
    {
        stage.Drag(ScriptedFinger.PlaceOf(Piles.Spawnpoints[0]), ScriptedFinger.PlaceOf(Piles.Spawnpoints[1]));
        Assert.DoesNotContain(Piles.Animals, animal => animal.isUp);

        // Two children, each at a pile of their own.
        for (int child = 0; child < 2; child++) stage.Finger(child).Press(ScriptedFinger.PlaceOf(Piles.Spawnpoints[child]));
        for (int child = 0; child < 2; child++) stage.Finger(child).Release();
        Assert.True(Under(0).isUp && Under(1).isUp);
    }

    [Fact]
    public void The_sign_shows_the_footprints_that_were_touched_last()
    {
        stage.Wait(3);
        for (int pile = 0; pile < 3; pile++)
        {
            stage.Tap(Under(pile).footprints);
            Assert.True(Piles.signAnim.IsSet(Winter_1_CS_Controller.Toggle));
            Assert.Equal([Under(pile)], Piles.Animals.Where(animal => animal.footprintsCloseup.IsActive));
        }
        stage.Wait(1);
        stage.Tap(room.Piece("sign"));
        Assert.False(Piles.signAnim.IsSet(Winter_1_CS_Controller.Toggle));
    }

    [Theory]
    [InlineData("2026-12-01", "1")]
    [InlineData("2031-12-23", "23")]
    [InlineData("2026-12-25", "24")]
    [InlineData("2027-01-05", "24")]
    public void The_parcel_counts_the_days_of_any_december(string date, string shown)
    {
        Calendar.TravelTo(DateTime.Parse(date));
        Label label = World.Scenes.Find<XmasNumberController>()!.numberOfDay;
        var again = label.GameObject.Add(new XmasNumberController { numberOfDay = label });
        stage.Frame(2);
        again.Destroy();
        Assert.Equal(shown, label.Text);
    }

    [Fact]
    public void The_angel_appears_while_somebody_works_on_it_and_fades_afterwards()
    {
        SpriteRenderer angel = room.Piece("snow-angel").Need<SpriteRenderer>();
        Assert.Equal(0, angel.Color.A);
        stage.Tap(room.Piece("vipsu-place"));
        stage.Wait(2);
        int shown = angel.Color.A;
        Assert.InRange(shown / 255f, 0.3f, 0.45f);
        stage.Tap(room.Piece("vipsu-place"));
        stage.Wait(2);
        Assert.InRange(angel.Color.A, shown / 3, shown * 2 / 3);
        stage.Wait(5);
        Assert.Equal(0, angel.Color.A);
    }

    [Fact]
    public void A_ride_goes_down_the_hill_and_another_takes_its_place_however_often_it_is_tapped()
    {
        GameObject hill = room.Piece("ride-holder");
        for (int ride = 0; ride < 3; ride++)
        {
            GameObject before = hill.Children.Single(child => child.Name.StartsWith("ride-"));
            Vector3 top = hill.LocalPosition;
            stage.Tap(hill);
            stage.Wait(1);
            Assert.True(hill.LocalPosition.X > top.X + 2);
            stage.Tap(hill);
            stage.Wait(4.5f);
            Assert.True(before == null);
            Assert.Equal(0, Vector3.Distance(top, hill.LocalPosition), 0.01f);
        }
    }

    [Fact]
    public void All_biscuits_can_be_eaten_and_new_ones_are_baked()
    {
        int Left() => Enumerable.Range(1, 3).Count(i => room.Piece($"biscuit-{i}").IsActive);
        for (int round = 0; round < 3; round++)
        {
            for (int left = 2; left >= 0; left--)
            {
                stage.Tap(room.Piece("gingerbread"));
                stage.Wait(0.8f);
                Assert.Equal(left, Left());
            }
            stage.Wait(5);
            Assert.Equal(3, Left());
        }
    }

    [Fact]
    public void The_flower_sounds_of_opening_and_of_closing()
    {
        FlowerController flower = World.Scenes.Find<FlowerController>()!;
        for (int i = 0; i < 2; i++)
        {
            stage.Tap(flower.GameObject);
            Assert.True(flower.soundOpen.IsPlaying && !flower.soundClose.IsPlaying);
            stage.Wait(2.5f);
            stage.Tap(flower.GameObject);
            Assert.True(flower.soundClose.IsPlaying && !flower.soundOpen.IsPlaying);
            stage.Wait(2.5f);
        }
    }
}
