using Pao.Rooms;
using Pao.Rooms.Bedroom;
using Pao.Rooms.Props;

namespace Pao.Tests;

public sealed class BedroomTests : IDisposable
{
    static readonly string[] views = ["view-sea", "view-space", "view-jungle"];

    Stage stage = null!;
    Artwork room = null!;

    public BedroomTests() => Open();

    PAORoomCurtainController Curtain => room.Piece("curtain").Need<PAORoomCurtainController>();

    string View => views.Single(view => room.Piece(view).IsActive);

    public void Dispose()
    {
        if (DayNightEventManager.IsNight) ChangeTimeOfDay();
        Preferences.DeleteAll();
        stage.Dispose();
    }

    [Fact]
    public void Every_closing_brings_the_next_view_and_all_is_remembered()
    {
        Assert.Equal(("view-sea", false), (View, Curtain.curtainIsOpen));
        Assert.Equal(0, Preferences.GetInt("roomViewNum", -1));
        float closed = WidthOfCurtain();
        foreach (string view in (string[])["view-sea", "view-space", "view-jungle", "view-sea"])
        {
            TapCurtain();
            Assert.Equal((view, true), (View, Curtain.curtainIsOpen));
            Assert.True(WidthOfCurtain() < closed / 2 && IsHeard(view));
            if (view == "view-jungle") break;
            TapCurtain();
            Assert.Equal(closed, WidthOfCurtain(), 0.01f);
            Assert.False(IsHeard(View));
        }

        OpenAgain();
        stage.Frame(5);
        Assert.Equal(("view-jungle", true), (View, Curtain.curtainIsOpen));
        Assert.True(WidthOfCurtain() < closed / 2 && IsHeard("view-jungle"));
        TapCurtain();
        Assert.Equal(("view-sea", 0), (View, Preferences.GetInt("roomViewNum", -1)));

        OpenAgain();
        stage.Frame(5);
        Assert.Equal(("view-sea", false), (View, Curtain.curtainIsOpen));
    }

    [Fact]
    public void Two_fingers_of_one_hand_open_the_curtain()
    {
        Vector2 place = ScriptedFinger.PlaceOf(room.Piece("curtain"));
        stage.Press(place.X, place.Y);
        stage.Finger(1).Press(place);
        Assert.True(Curtain.curtainIsOpen);
    }

    [Theory]
    [InlineData(7, "view-space")]
    [InlineData(-1, "view-sea")]
    public void A_view_number_of_another_curtain_does_no_harm(int stored, string shown)
    {
        Preferences.SetInt("roomViewNum", stored);
        OpenAgain();
        Assert.Equal(shown, View);
    }

    [Fact]
    public void The_curtain_stays_as_it_is_while_the_room_is_off()
    {
        TapCurtain();
        float open = WidthOfCurtain();
        SwitchRoomOffAndOn();
        Assert.Equal(open, WidthOfCurtain(), 0.01f);
        Assert.True(IsHeard("view-sea"));
    }

    [Theory]
    [InlineData("mouse"), InlineData("rainbow-ride")]
    public void A_mouse_is_heard_only_while_the_curtain_is_open(string piece)
    {
        GameObject mouse = room.Piece(piece);
        Assert.False(IsHeardWithin(13));
        TapCurtain();
        Assert.True(IsHeardWithin(13));

        bool IsHeardWithin(float seconds)
        {
            for (int i = 0; i < seconds * 60; i++)
            {
                stage.Frame();
                if (mouse.GetAllInChildren<AudioSource>().Exists(voice => voice.IsPlaying)) return true;
            }
            return false;
        }
    }

    [Theory]
    [InlineData("boy", "boy-book")]
    [InlineData("croc", "croc-book")]
    [InlineData("rabbit", "rabbit-book")]
    public void Every_reader_throws_the_book_and_catches_it_upside_down(string reader, string thrown)
    {
        GameObject book = room.Piece(thrown);
        float start = book.Position.Y, highest = start;
        stage.Tap(room.Piece(reader));
        for (int i = 0; i < 70; i++)
        {
            if (i == 20) stage.Tap(room.Piece(reader));
            stage.Frame();
            highest = Math.Max(highest, book.Position.Y);
        }
        Assert.Equal(start + 4, highest, 0.1f);
        Assert.Equal(start, book.Position.Y, 0.2f);
        Assert.Equal(180, Math.Abs(book.LocalRotation.AngleZ()), 0.5f);
    }

    [Fact]
    public void The_crocodile_waits_for_its_book_also_after_it_was_left_in_the_middle_of_a_throw()
    {
        GameObject croc = room.Piece("croc");
        stage.Tap(croc);
        stage.Wait(0.3f);
        room.GameObject.IsActive = false;
        stage.Wait(2);
        room.GameObject.IsActive = true;
        stage.Wait(4);
        stage.Tap(croc);
        stage.Wait(0.5f);
        Assert.Equal("toss", croc.Need<Animator>().CurrentAnimation);
    }

    [Fact]
    public void The_boy_sleeps_at_night_and_only_snores()
    {
        GameObject boy = room.Piece("boy"), book = room.Piece("boy-book"), nose = room.Piece("boy-nose");
        ChangeTimeOfDay();
        stage.Wait(4);
        Assert.Equal("ReadingBoy_Sleeps", boy.Need<Animator>().CurrentAnimation);
        Assert.Equal(nose.Position.Y, book.Position.Y, 0.3f);

        float asleep = book.Position.Y;
        stage.Tap(boy);
        stage.Wait(0.6f);
        Assert.InRange(book.Position.Y, asleep + 0.3f, asleep + 0.8f);
        stage.Wait(2);

        ChangeTimeOfDay();
        stage.Wait(4);
        Assert.Equal("ReadingBoy_Idle", boy.Need<Animator>().CurrentAnimation);
        Assert.True(book.Position.Y < nose.Position.Y - 0.8f);
    }

    [Fact]
    public void Who_throws_when_night_comes_stays_awake_until_he_is_looked_for_again()
    {
        Animator boy = room.Piece("boy").Need<Animator>();
        stage.Tap(boy.GameObject);
        stage.Frame(5);
        ChangeTimeOfDay();
        stage.Wait(4);
        Assert.Equal("ReadingBoy_Idle", boy.CurrentAnimation);
        SwitchRoomOffAndOn();
        stage.Wait(4);
        Assert.Equal("ReadingBoy_Sleeps", boy.CurrentAnimation);
    }

    [Fact]
    public void Everything_answers_and_after_wild_taps_everything_comes_to_rest()
    {
        List<Prop> props = room.GameObject.GetAllInChildren<Prop>();
        Assert.True(props.Count >= 18);
        string[] visible = Visible();
        foreach (Prop prop in props.Where(prop => prop.GameObject.IsActiveInHierarchy && prop.Name is not "twig" and not "rainbow-ride"))
        {
            Vector3 view = Camera.Main!.Position;
            stage.Tap(prop.GameObject);
            Assert.True(!prop.IsResting && prop.IsSounding, $"{prop} should answer");
            Assert.Equal(view, Camera.Main!.Position);
        }
        var random = new Random(5);
        for (int i = 0; i < 100; i++)
        {
            stage.Tap(random.Next(Screen.Width), random.Next(Screen.Height));
            stage.Frame(random.Next(20));
        }
        if (Curtain.curtainIsOpen) TapCurtain();
        stage.Wait(12);
        Assert.All(props, prop => Assert.True(prop.IsResting, $"{prop} should rest"));
        Assert.Equal(visible, Visible());
    }

    void Open()
    {
        stage = Stage.Open<BedroomScene>();
        room = World.Scenes.Find<Artwork>()!;
    }

    void OpenAgain()
    {
        stage.Dispose();
        Open();
    }

    void TapCurtain()
    {
        stage.Tap(room.Piece("curtain"));
        stage.Wait(1);
    }

    void SwitchRoomOffAndOn()
    {
        room.GameObject.IsActive = false;
        stage.Frame(3);
        room.GameObject.IsActive = true;
        stage.Frame(3);
    }

    void ChangeTimeOfDay()
    {
        var daySwitch = new GameObject("switch").Add(
            new DayNightEventManager { click = new Clip(1), switchToDayEffect = new Clip(1), switchToNightEffect = new Clip(1) });
        daySwitch.OnPointerDown(default);
        daySwitch.GameObject.Destroy();
    }

    float WidthOfCurtain() => room.Piece("drape-left").LocalScale.X;

    bool IsHeard(string view) => room.Piece(view).Need<AudioSource>().IsPlaying;

    /// <summary>But for what comes and goes by itself, and the story outside.</summary>
    string[] Visible() =>
    [
        .. room.GameObject.SelfAndDescendants()
            .Where(o => o.IsActiveInHierarchy && !o.Name.StartsWith("cover-") && !o.IsWithin(room.Piece("layer-view"))
                && !o.IsWithin(room.Piece("curtain"))).Select(o => o.Name),
    ];
}
