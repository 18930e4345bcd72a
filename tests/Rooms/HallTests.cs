using Pao.Rooms;
using Pao.Rooms.Hall;
using Pao.Rooms.Props;

namespace Pao.Tests;

public sealed class HallTests : IDisposable
{
    readonly Stage stage = Stage.Open<HallScene>();
    readonly Artwork room = World.Scenes.Find<Artwork>()!;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Everything_answers_a_tap_at_once_with_a_sound_and_comes_to_rest()
    {
        List<Prop> props = room.GameObject.GetAllInChildren<Prop>();
        foreach (Prop prop in props)
        {
            stage.Tap(prop.GameObject);
            Assert.True(!prop.IsResting && prop.IsSounding, $"{prop} should answer");
            stage.Wait(6);
            Assert.True(prop.IsResting, $"{prop} should rest");
        }
    }

    [Fact]
    public void A_day_jumps_out_says_its_name_and_flies_when_it_is_lifted_high_enough()
    {
        GameObject sign = room.Piece("weekday"), hatch = room.Piece("hatch-left");
        CabinetController cabinet = room.Piece("weekday-cabinet").Need<CabinetController>();
        WeekdayController day = sign.Need<WeekdayController>();
        stage.Tap(cabinet.GameObject);
        cabinet.OnCabinetTap();
        Assert.False(cabinet.isClosed);
        stage.Wait(1.5f);
        Assert.False(hatch.IsActive);

        stage.Tap(sign);
        Assert.True(day.readOutLoudSound.IsPlaying);

        Lift(2);
        Assert.Equal(0, sign.LocalPosition.Y, 0.01f);
        Assert.False(cabinet.isClosed);

        Lift(5);
        Assert.True(cabinet.isClosed);
        stage.Finger(1).Press(ScriptedFinger.PlaceOf(sign));
        stage.Finger(1).MoveTo(stage.Finger(1).Position + new Vector2(30, 0)); // Too late to catch it.
        cabinet.OnCabinetTap();
        Assert.True(cabinet.isClosed, "Nobody is home yet.");
        stage.Wait(0.2f);
        Assert.InRange(sign.LocalPosition.Y, 5.01f, 5.5f);
        Assert.Equal(0.8f, sign.LocalScale.X, 0.05f);
        stage.Wait(1);
        stage.Finger(1).Release();
        Assert.Equal((Vector3.Zero, Vector3.One), (sign.LocalPosition, sign.LocalScale));
        Assert.True(hatch.IsActive && !room.Piece("weekday-body").IsActive);
        stage.Tap(cabinet.GameObject);
        Assert.False(cabinet.isClosed);

        void Lift(float units)
        {
            Vector2 start = ScriptedFinger.PlaceOf(sign);
            stage.Drag(start, start + new Vector2(0, units * Screen.Height / HubRoom.View));
        }
    }

    [Theory]
    [InlineData("2026-11-30", "monday", false)]
    [InlineData("2026-12-01", "tuesday", true)]
    [InlineData("2027-01-06", "wednesday", true)]
    [InlineData("2027-01-07", "thursday", false)]
    [InlineData("2027-01-01", "friday", true)]
    [InlineData("2027-01-02", "saturday", true)]
    [InlineData("2027-01-03", "sunday", true)]
    public void The_cabinet_holds_today_and_in_Advent_a_calendar_hangs_there(string date, string name, bool isAdvent)
    {
        Calendar.TravelTo(DateTime.Parse(date));
        using Stage thatDay = Stage.Open<HallScene>();
        Calendar.TravelTo(null);
        var hall = World.Scenes.Find<Artwork>()!;
        WeekdayController day = hall.Piece("weekday").Need<WeekdayController>();
        Assert.Equal((Letters($"{name}-first"), Letters($"{name}-remaining")), (day.firstLetter.Sprite, day.remainingLetters.Sprite));
        Assert.EndsWith(name, day.readOutLoudSound.Clip!.Name);
        Assert.Equal(isAdvent, hall.Piece("calendar").IsActive);

        Sprite? Letters(string piece) => hall.Piece(piece).Need<SpriteRenderer>().Sprite;
    }

    [Fact]
    public void The_weekday_cabinet_works_again_after_it_was_left_in_the_middle()
    {
        CabinetController cabinet = room.Piece("weekday-cabinet").Need<CabinetController>();
        stage.Tap(cabinet.GameObject);
        stage.Wait(0.3f);
        room.GameObject.IsActive = false;
        stage.Wait(1);
        room.GameObject.IsActive = true;
        stage.Frame();
        Assert.True(cabinet.isClosed && room.Piece("hatch-left").IsActive);
        stage.Tap(cabinet.GameObject);
        Assert.False(cabinet.isClosed);
    }

    [Fact]
    public void Another_weather_comes_out_of_the_cupboard_each_time()
    {
        CabinetWeatherController cupboard = room.Piece("weather-cabinet").Need<CabinetWeatherController>();
        for (int opening = 1; opening <= cupboard.weatherConditions.Count + 1; opening++)
        {
            int expected = opening % cupboard.weatherConditions.Count;
            stage.Tap(cupboard.GameObject);
            stage.Wait(0.5f);
            Assert.Equal([expected], Enumerable.Range(0, cupboard.weatherConditions.Count)
                .Where(i => cupboard.weatherConditions[i].IsPlaying && cupboard.weatherSounds[i].IsPlaying));
            stage.Tap(cupboard.GameObject);
            Assert.DoesNotContain(cupboard.weatherConditions, weather => weather.IsPlaying);
        }
    }

    [Fact]
    public void Two_fingers_play_the_stairs_without_taking_each_others_keys()
    {
        PianoMainController piano = room.Piece("stairs").Need<PianoMainController>();
        Vector2 first = ScriptedFinger.PlaceOf(Key(1).GameObject), second = ScriptedFinger.PlaceOf(Key(2).GameObject),
            third = ScriptedFinger.PlaceOf(Key(3).GameObject);
        float rest = room.Piece("key-1-picture").LocalPosition.Y;

        stage.Finger().Press(first);
        stage.Finger(1).Press(third);
        Assert.Equal([1, 3], Pressed());
        Assert.Equal(rest - 0.2f, room.Piece("key-1-picture").LocalPosition.Y, 0.001f);

        stage.Finger().MoveTo(second);
        Assert.Equal([2, 3], Pressed());
        int playing = Key(3).Need<AudioSource>().SamplePosition;
        stage.Finger().MoveTo(third);
        Assert.Equal([3], Pressed());
        Assert.True(Key(3).Need<AudioSource>().SamplePosition > playing, "A held key isn't played again.");
        stage.Finger(2).Press(third);
        Assert.True(Key(3).Need<AudioSource>().SamplePosition < playing, "Unless somebody strikes it.");
        stage.Finger(2).Release();
        Assert.Equal([3], Pressed());

        stage.Finger().Release();
        Assert.Equal([3], Pressed());
        stage.Finger(1).Release();
        Assert.Empty(Pressed());
        Assert.False(piano.pianoIsActive);

        PianoController Key(int number) => room.Piece($"key-{number}").Need<PianoController>();
        IEnumerable<int> Pressed() => Enumerable.Range(1, 8).Where(number => Key(number).GetIsPressed());
    }

    [Fact]
    public void A_finger_that_runs_along_the_boots_makes_each_squeak()
    {
        PianoKey[] boots = [.. Enumerable.Range(1, 5).Select(i => room.Piece($"boot-{i}").GetInChildren<PianoKey>()!)];
        float view = Camera.Main!.Position.X;
        stage.Finger().Press(ScriptedFinger.PlaceOf(boots[0].GameObject));
        // Another one that comes and goes changes nothing.
        stage.Finger(1).Press(ScriptedFinger.PlaceOf(boots[4].GameObject));
        stage.Finger(1).Release();
        foreach (PianoKey boot in boots)
        {
            stage.Finger().MoveTo(ScriptedFinger.PlaceOf(boot.GameObject), 0.1f);
            stage.Frame();
            Assert.True(boot.Need<AudioSource>().IsPlaying);
            Assert.Equal([boot], boots.Where(b => b.graphics.AnchoredPosition.Y < 0));
        }
        stage.Release();
        Assert.DoesNotContain(boots, boot => boot.graphics.AnchoredPosition.Y < 0);
        Assert.Equal(view, Camera.Main!.Position.X);
    }

    [Fact]
    public void Another_animal_answers_the_phone_each_time_and_may_finish()
    {
        GameObject phone = room.Piece("phone");
        foreach (string animal in (string[])["cow", "frog", "sheep", "pig", "cow"])
        {
            stage.Tap(phone);
            stage.Wait(1.2f);
            Assert.True(room.Piece("phone-" + animal).IsActive);
            stage.Tap(phone);
            stage.Wait(0.5f);
            Assert.True(room.Piece("phone-" + animal).IsActive, "It isn't interrupted.");
            stage.Wait(2);
            Assert.False(room.Piece("phone-" + animal).IsActive);
        }
    }
}
