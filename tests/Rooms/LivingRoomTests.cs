using Mox.Kaprio.Analytics;
using Pao.Rooms;
using Pao.Rooms.LivingRoom;
using Pao.Rooms.Props;
using Pao.Shell.Media;

namespace Pao.Tests;

public sealed class LivingRoomTests : IDisposable
{
    readonly Stage stage = Stage.Open<LivingRoomScene>();
    readonly Artwork room = World.Scenes.Find<Artwork>()!;
    readonly List<IDictionary<string, object?>> stops = [];

    bool IsBookOpen => room.Piece("book").Need<Animator>().IsSet("Open");

    public LivingRoomTests() => Analytics.OnAnalyticsEvent += Note;

    public void Dispose()
    {
        Analytics.OnAnalyticsEvent -= Note;
        stage.Dispose();
    }

    [Fact]
    public void Everything_answers_a_tap_with_a_sound_and_comes_to_rest()
    {
        stage.Wait(5); // until a house comes by
        List<Prop> props = room.GameObject.GetAllInChildren<Prop>();
        string[] visible = Visible();
        foreach (Prop prop in props)
        {
            stage.Tap(prop.GameObject);
            Assert.True(!prop.IsResting && prop.IsSounding, $"{prop} should answer");
        }
        stage.Wait(12);
        Assert.All(props, prop => Assert.True(prop.IsResting, $"{prop} should rest"));
        Assert.Equal(visible, Visible());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-140)]
    public void The_lamp_s_cord_is_the_lamp_s(float pull)
    {
        stage.Wait(1);
        RectF cord = TouchArea.ScreenAreaOf(room.Piece("lamp-string"), Camera.Main!)!.Value;
        Vector2 knob = new(cord.Center.X, cord.Y + 12);
        stage.Drag(knob, knob + new Vector2(0, pull));
        Assert.False(room.Piece("lamp").Need<Prop>().IsResting);
    }

    [Fact]
    public void The_bird_drinks_then_blows_bubbles_then_drinks_again()
    {
        GameObject bird = room.Piece("bird");
        var drinker = bird.Need<CharacterDrinksController>();
        stage.Tap(bird);
        stage.Wait(2.6f);
        Assert.True(room.Piece("juice").LocalScale.Y < 0.1f, "The glass should be empty.");
        stage.Tap(bird);
        stage.Wait(3);
        Assert.Empty(drinker.bubbleList);
        Assert.Equal(1, room.Piece("juice").LocalScale.Y, 0.01f);
        Assert.True(room.Piece("carrot-body").IsActive, "Carrots show.");

        stage.Tap(bird);
        stage.Wait(3);
        Assert.Equal(20, drinker.bubbleList.Count);
        Bubble first = drinker.bubbleList[0];
        Assert.Contains(first.LocalScale.X, Enumerable.Range(6, 6).Select(tenths => tenths / 10f), new Nearly(0.02f));

        stage.Tap(bird);
        stage.Wait(5);
        Assert.False(room.Piece("juice").LocalScale.Y < 0.9f);
        stage.Tap(bird);
        for (int i = 0; i < 180; i++)
        {
            stage.Frame();
            Assert.InRange(drinker.bubbleList.Count, 19, 30);
        }
        Assert.True(first == null, "The oldest bubbles make room for new ones.");
        stage.Wait(21);
        Assert.Empty(drinker.bubbleList);
    }

    [Fact]
    public void A_finger_bursts_a_bubble()
    {
        var drinker = room.Piece("bird").Need<CharacterDrinksController>();
        drinker.StartBubbleGenerate();
        stage.Wait(3);
        int before = drinker.bubbleList.Count;
        stage.Tap(drinker.bubbleList[^1].GameObject);
        stage.Wait(0.2f);
        Assert.Equal(before - 1, drinker.bubbleList.Count);
    }

    [Fact]
    public void A_bird_that_was_left_with_an_empty_glass_can_drink_again()
    {
        GameObject bird = room.Piece("bird");
        stage.Tap(bird);
        stage.Wait(1);
        room.GameObject.IsActive = false;
        stage.Frame();
        room.GameObject.IsActive = true;
        stage.Wait(0.1f);
        stage.Tap(bird);
        stage.Wait(0.2f);
        Assert.Equal("Drinking", bird.Need<Animator>().CurrentState);
    }

    [Fact]
    public void The_television_minds_its_laces()
    {
        GameObject leg = room.Piece("tv-leg-1"), bow = room.Piece("tv-bow-1");
        Animator television = room.Piece("tv").Need<Animator>();
        leg.Need<TvLegController>().OnLegTapped();
        stage.Wait(0.6f);
        Assert.Equal("OhOh", television.CurrentState);
        leg.Need<TvLegController>().OnLegTapped(); // too early
        room.Piece("tv-leg-2").Need<TvLegController>().OnLegTapped();
        stage.Wait(2.5f);
        Assert.False(bow.IsActive);
        Assert.Equal("Rest", television.CurrentState);

        stage.Tap(leg);
        stage.Wait(0.7f);
        Assert.True(bow.IsActive);
        Assert.Equal("DoHappy", television.CurrentState);
    }

    [Fact]
    public void All_furniture_dances_to_the_gramophone_until_it_is_stopped()
    {
        List<Dancing> dancers = room.GameObject.GetAllInChildren<Dancing>();
        GameObject horn = room.Piece("gramophone-dance");
        AudioSource fire = World.Scenes.Find("embers")!.Need<AudioSource>();
        stage.Tap(horn);
        stage.Wait(1);
        Assert.Equal(0, fire.Volume);
        Assert.All(dancers, dancer => Assert.True(dancer.IsDancing, $"{dancer} should dance"));
        stage.Wait(5);
        stage.Tap(horn);
        stage.Wait(1);
        Assert.True(fire.Volume > 0.3f);
        Assert.All(dancers, dancer => Assert.False(dancer.IsDancing, $"{dancer} should stand still"));
        IDictionary<string, object?> stop = Assert.Single(stops);
        Assert.Equal("shoe-polka", stop["contentName"]);
        Assert.Equal(20, stop["playbackStoppedAtPercentage"]);

        stage.Tap(horn);
        stage.Wait(1);
        room.GameObject.IsActive = false;
        Assert.Equal(2, stops.Count);

        // Back in the room it plays and moves again.
        room.GameObject.IsActive = true;
        stage.Tap(horn);
        stage.Wait(1);
        Assert.Equal("Playing", room.Piece("gramophone").Need<Animator>().CurrentState);
    }

    [Theory]
    [InlineData(0, 0), InlineData(3, 0), InlineData(25, 20), InlineData(35, 40), InlineData(96, 100)]
    public void The_part_that_was_heard_is_told_in_steps_of_ten(float seconds, int percent) =>
        Assert.Equal(percent, room.Piece("gramophone").Need<MusicPlayerController>().GetPercentOfDuration(seconds, 100));

    [Fact]
    public void Snow_on_the_screen_follows_the_time()
    {
        GameObject noise = room.Piece("tv-screen").Find("noise")!;
        Material snow = noise.Need<RawImage>().Material!;
        World.Scenes.Find("PaoTV")!.IsActive = false; // Else the film's picture comes at some time, and ends the snow.
        stage.Wait(1);
        noise.IsActive = false;
        Assert.Equal(Vector2.Zero, snow.TextureOffset);
        stage.Wait(1);
        noise.IsActive = true;
        stage.Frame();
        Assert.Equal((float)(5 * stage.World.Clock.Now), snow.TextureOffset.Y, 0.01f);
    }

    [Fact]
    public void The_large_television_has_the_colours_of_the_room_by_day_and_by_night()
    {
        var daySwitch = new GameObject("switch").Add(
            new DayNightEventManager { click = new Clip(1), switchToDayEffect = new Clip(1), switchToNightEffect = new Clip(1) });
        var film = World.Scenes.Find<VistraLatestEpisode>()!;
        for (int i = 0; i < 2; i++)
        {
            daySwitch.OnPointerDown(default);
            film.BringPlayerToFront();
            stage.Wait(1);
            Assert.Equal(RoomLook.Palette, film.GameObject.GetInChildren<Artwork>()!.Palette);
            film.SendPlayerToBackground();
            stage.Wait(1);
        }
    }

    /// <summary>Another part comes up under a finger that goes on tapping.</summary>
    [Theory]
    [InlineData(2, 0.2f)]
    [InlineData(3, 0.05f)]
    [InlineData(4, 0.15f)]
    public void The_book_opens_however_often_it_is_tapped(int taps, float pause)
    {
        Vector2 moon = ScriptedFinger.PlaceOf(room.Piece("book-shut"));
        for (int i = 0; i < taps; i++)
        {
            stage.Tap(moon.X, moon.Y);
            stage.Wait(pause);
        }
        Assert.True(IsBookOpen);
        stage.Wait(2);
        stage.Tap(room.Piece("book-open"));
        Assert.False(IsBookOpen);
        stage.Wait(2);
        stage.Tap(room.Piece("book-shut"));
        Assert.True(IsBookOpen);
    }

    [Fact]
    public void A_finger_on_the_castles_king_doesnt_mean_the_picture_behind_him()
    {
        stage.Tap(room.Piece("book-shut"));
        stage.Wait(2);
        Vector3 king = Camera.Main!.WorldToScreen(room.Piece("book-king").Position);
        Assert.True(Picking.At(king.ToVector2())!.IsWithin(room.Piece("book-castle")));
    }

    [Fact]
    public void The_book_is_pulled_open_but_not_shut()
    {
        Vector2 corner = ScriptedFinger.PlaceOf(room.Piece("book-shut"));
        stage.Drag(corner, corner + new Vector2(40, 250));
        Assert.True(IsBookOpen);
        stage.Wait(2);
        Vector2 page = ScriptedFinger.PlaceOf(room.Piece("book-open"));
        stage.Drag(page, page + new Vector2(20, -200));
        Assert.True(IsBookOpen);
    }

    [Fact]
    public void Who_wipes_over_the_film_stays_in_the_room()
    {
        Camera view = World.Scenes.Find<RoomView>()!.camera;
        float before = view.Position.X;
        World.Scenes.Find<VistraLatestEpisode>()!.BringPlayerToFront();
        stage.Wait(1);
        stage.Drag(new(1400, 600), new(500, 600));
        stage.Wait(1);
        Assert.Equal(before, view.Position.X);
    }

    void Note(string name, IDictionary<string, object?> data)
    {
        if (name == "audioPlayerStop") stops.Add(data);
    }

    string[] Visible() => [.. room.GameObject.SelfAndDescendants().Where(o => o.IsActive && o.Name is not ("house" or "noise" or "preview"))
        .Select(o => o.Name)];

    sealed class Nearly(float distance) : IEqualityComparer<float>
    {
        public bool Equals(float a, float b) => Math.Abs(a - b) < distance;

        public int GetHashCode(float value) => 0;
    }
}
