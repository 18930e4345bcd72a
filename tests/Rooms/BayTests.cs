using Mox.Kaprio;
using Pao.Rooms.Jetty;

namespace Pao.Tests;

public sealed class BayTests : IDisposable
{
    readonly TemporaryFolder folder = new();
    readonly string usualFolder = DataFolder.Path;
    Stage stage = null!;
    Artwork room = null!;

    public BayTests() => DataFolder.Path = folder.Path;

    WindBlowingBoat Boat => room.Piece("sailboat").Need<WindBlowingBoat>();

    GameObject Cloud => room.Piece("wind");

    string WhoIsWhere => string.Join(' ', new[] { "waiting-left", "aboard", "waiting-right" }.Where(pig => room.Piece(pig).IsActive));

    public void Dispose()
    {
        stage.Dispose();
        DataFolder.Path = usualFolder;
        folder.Dispose();
    }

    [Fact]
    public void The_pig_is_heard_where_it_lands_and_not_where_the_bay_is_out_of_sight()
    {
        Enter();
        AudioSource shore = Boat.shoreRight.audio;
        Place(-Boat.shoreRight.Position.X);
        Assert.Equal(1, Loudness());
        Place(-70);
        Assert.Equal(0, Loudness());

        void Place(float x)
        {
            room.GameObject.Parent!.Position = new Vector3(x, 0, 0);
            stage.Frame(2);
        }

        float Loudness()
        {
            Boat.shoreRight.PlayShoreSound();
            return shore.Mute ? 0 : shore.Volume * (shore.Group?.Volume ?? 1);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-70)]
    public void The_wind_takes_a_pig_across_wherever_the_room_stands(float shift)
    {
        Enter();
        Assert.Equal("waiting-left", WhoIsWhere);
        GameObject canvas = room.GameObject.Parent!;
        canvas.Position += new Vector3(shift, 0, 0);
        stage.Wait(5);
        Assert.Equal("aboard", WhoIsWhere);

        Blow(from: -6);
        Assert.Equal("waiting-right", WhoIsWhere);
        Assert.InRange(Boat.Position.X, Boat.shoreLeft.Position.X + 3, Boat.shoreRight.Position.X);

        // Nobody waits on the left, so the boat comes back for the pig by itself.
        Blow(from: 6);
        Assert.Equal("waiting-right", WhoIsWhere);
        Blow(from: -6);
        Assert.Equal("aboard", WhoIsWhere);
    }

    [Fact]
    public void Left_in_the_middle_of_a_puff_or_in_a_hand_the_cloud_is_at_home_again_and_can_puff()
    {
        Enter();
        Vector3 home = Cloud.LocalPosition;
        var wind = Cloud.Need<WindBlowingCloudController>();
        Look(Cloud);
        Vector2 place = ScriptedFinger.PlaceOf(Cloud);
        stage.Press(place.X, place.Y);
        stage.MoveTo(place.X - 300, place.Y - 200, 0.3f);
        Assert.True(wind.audio.IsPlaying);
        Assert.True(Vector3.Distance(home, Cloud.LocalPosition) > 3);
        LeaveAndComeBack();
        Assert.Equal(home, Cloud.LocalPosition);
        Assert.False(wind.audio.IsPlaying);
        stage.Release();
        stage.Wait(1);

        for (int i = 0; i < 2; i++)
        {
            wind.Alert();
            stage.Wait(0.7f);
            Assert.True(room.Piece("breath").IsActive);
            LeaveAndComeBack();
        }

        stage.Drag(place, place - new Vector2(300, 200));
        stage.Wait(8);
        Assert.False(room.Piece("breath").IsActive);
        wind.Alert();
        stage.Wait(0.7f);
        Assert.True(room.Piece("breath").IsActive);

        void LeaveAndComeBack()
        {
            room.GameObject.IsActive = false;
            stage.Frame();
            room.GameObject.IsActive = true;
            stage.Frame();
        }
    }

    [Fact]
    public void The_cloud_goes_on_with_the_first_finger_when_another_one_slid_over_it()
    {
        Enter();
        Look(Cloud);
        ScriptedFinger first = stage.Finger(), second = stage.Finger(1);
        first.Press(ScriptedFinger.PlaceOf(Cloud));
        first.MoveTo(new(900, 300), 0.3f);
        second.Press(ScriptedFinger.PlaceOf(Cloud));
        second.MoveTo(second.Position + new Vector2(40, 0), 0.1f);
        second.Release();
        first.MoveTo(new(600, 350), 0.3f);
        stage.Wait(6);
        Assert.Equal(0, Vector2.Distance(first.Position, Camera.Main!.WorldToScreen(Cloud.Position).ToVector2()), 30f);
    }

    [Fact]
    public void The_cloud_stays_with_whoever_took_it_last()
    {
        Enter();
        Look(Cloud);
        ScriptedFinger first = stage.Finger(), second = stage.Finger(1);
        first.Press(ScriptedFinger.PlaceOf(Cloud));
        first.MoveTo(new(900, 300), 0.3f);
        second.Press(ScriptedFinger.PlaceOf(Cloud));
        second.MoveTo(new(700, 400), 0.3f);
        first.MoveTo(new(1200, 200), 0.3f);
        first.Release();
        second.MoveTo(new(600, 350), 0.3f);
        stage.Wait(6);
        Assert.Equal(0, Vector2.Distance(second.Position, Camera.Main!.WorldToScreen(Cloud.Position).ToVector2()), 30f);
    }

    [Fact]
    public void The_sail_shows_the_six_newest_drawings_one_after_the_other_and_skips_none_for_a_damaged_one()
    {
        for (int width = 1; width <= 8; width++)
        {
            string file = folder.File($"PAO-teckning-20260101-{width}.jpg");
            byte[] content = width == 5 ? [] : Images.ToJpeg(new Picture(width, 1, () => new byte[width * 4]));
            if (width == 8)
            {
                PictureKeeper.Hold(file, () => content); // just left, and not written yet
                continue;
            }
            File.WriteAllBytes(file, content);
            File.SetLastWriteTimeUtc(file, DateTime.UnixEpoch.AddDays(width));
        }
        Enter();
        Assert.False(room.Piece("default-sail").IsActive);
        var seen = new List<int> { Shown() };
        for (int tap = 0; tap < 6; tap++)
        {
            stage.Tap(room.Piece("sail"));
            Load();
            seen.Add(Shown());
        }
        Assert.Equal([8, 7, 6, 6, 4, 3, 8], seen);
        Assert.NotEmpty(stage.TakeErrors());
        PictureKeeper.Write(folder.File("PAO-teckning-20260101-8.jpg"));

        int Shown() => World.Scenes.Find<UGC_Drawing>()!.Need<RawImage>().Picture!.Width;
    }

    [Theory]
    [InlineData("shore-left", 2880, 770)]
    [InlineData("shore-right", 4060, 780)]
    public void A_shore_answers_where_the_boat_lands_too(string shore, float x, float y)
    {
        Enter();
        Vector3 place = room.Place(x, y);
        Camera.Main!.Position = Camera.Main.Position with { X = place.X };
        Vector3 point = Camera.Main.WorldToScreen(place);
        Assert.True(Picking.At(new Vector2(point.X, point.Y))!.IsWithin(room.Piece(shore)));
    }

    [Theory]
    [InlineData(-6)]
    [InlineData(6)]
    public void Whichever_way_the_sail_turns_the_drawing_on_it_is_not_mirrored(float wind)
    {
        File.WriteAllBytes(folder.File("PAO-teckning.jpg"), Images.ToJpeg(Texture.White.Take()));
        Enter();
        Blow(from: wind);
        Assert.Equal(MathF.Sign(-wind), room.Piece("sail").LocalScale.X);
        Assert.True(World.Scenes.Find<UGC_Drawing>()!.GameObject.WorldMatrix.M11 > 0);
    }

    void Enter()
    {
        stage = Stage.Open<JettyScene>();
        room = World.Scenes.Find<Artwork>()!;
        Look(Boat.GameObject);
        Load();
    }

    /// <summary>Pictures are read while play goes on.</summary>
    void Load()
    {
        stage.Frame();
        stage.World.Background.Finish();
        stage.Frame();
    }

    void Blow(float from)
    {
        Cloud.Position = Cloud.Position with { X = Boat.Position.X + from };
        stage.Wait(0.1f);
        for (int i = 0; i < 60; i++)
        {
            Cloud.Position = Cloud.Position with { X = Boat.Position.X + from };
            stage.Wait(0.1f);
        }
    }

    static void Look(GameObject piece) => Camera.Main!.Position = Camera.Main.Position with { X = piece.Position.X };
}
