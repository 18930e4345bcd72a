using Mox.Kaprio.Zuzerovavev;
using Pao.Rooms.Meadow;
using Pao.Rooms.Props;

namespace Pao.Tests;

public sealed class MeadowTests : IDisposable
{
    readonly Stage stage;
    readonly Artwork room;

    public MeadowTests()
    {
        Calendar.TravelTo(new DateTime(2026, 5, 4));
        stage = Stage.Open<MeadowScene>();
        room = World.Scenes.Find<Artwork>()!;
    }

    public void Dispose()
    {
        stage.Dispose();
        Calendar.TravelTo(null);
    }

    [Fact]
    public void The_bee_answers_in_flight_and_flies_on()
    {
        Animator bee = room.Piece("bee-body").Need<Animator>();
        string atRest = bee.CurrentState;
        Vector3 before = bee.Position;
        for (int i = 0; i < 4; i++)
        {
            stage.Tap(bee.GameObject);
            stage.Wait(0.2f);
            Assert.NotEqual(atRest, bee.CurrentState);
            stage.Wait(2.5f);
            Assert.Equal(atRest, bee.CurrentState);
        }
        Assert.True(Vector3.Distance(before, bee.Position) > 0.5f);
    }

    [Fact]
    public void The_light_of_the_night_is_before_the_meadow_in_the_hub_too()
    {
        float eye = new ContentSequenceManagerCamera()._cameraZ;
        GameObject light = room.Piece("night-wisp");
        Assert.True(eye + light.Need<MoveAlongFinger>().zOffset <= 0);
        Assert.NotNull(light.Get<ScrollDepth>()); // it stays within its room
    }

    [Fact]
    public void Everything_answers_and_comes_to_rest()
    {
        List<Prop> props = room.GameObject.GetAllInChildren<Prop>();
        string[] visible = Visible();
        for (int round = 0; round < 2; round++)
            foreach (Prop prop in props)
            {
                stage.Tap(prop.GameObject);
                Assert.True(!prop.IsResting && prop.IsSounding, $"{prop} should answer");
            }
        stage.Wait(8);
        Assert.All(props, prop => Assert.True(prop.IsResting, $"{prop} should rest"));
        Assert.Equal(visible, Visible());
    }

    [Fact]
    public void The_balloon_is_back_eleven_seconds_and_a_half_after_a_tap()
    {
        GameObject balloon = room.Piece("balloon");
        Vector3 home = balloon.Position, size = balloon.LocalScale;
        stage.Tap(balloon);
        stage.Wait(4.5f);
        Vector3 landed = balloon.Position;
        Assert.True(Vector3.Distance(home, landed) > 3 && balloon.LocalScale.X < 0.6f);
        stage.Tap(balloon);
        stage.Wait(4);
        Assert.Equal(0, Vector3.Distance(landed, balloon.Position), 0.001f);
        stage.Wait(3.2f);
        Assert.False(balloon.Need<Balloon>().IsAway);
        Assert.Equal(0, Vector3.Distance(home, balloon.Position) + Vector3.Distance(size, balloon.LocalScale), 0.001f);
        Assert.Equal(0, balloon.LocalAngle, 0.1f);
    }

    [Fact]
    public void Flowers_fly_for_most_of_the_music_then_the_window_bangs_shut()
    {
        var window = room.Piece("window").Need<OrvikHouseWindow_Controller>();
        float music = window.flowerSound.Clip!.Length;
        stage.Tap(room.Piece("teapot"));
        stage.Wait(0.8f * music - 0.1f);
        Assert.True(window.IsOpen && !window.windowSpriteRenderer.FlipX && window.psList.All(flowers => flowers.IsPlaying));
        stage.Wait(0.2f);
        Assert.DoesNotContain(window.psList, flowers => flowers.IsPlaying);
        stage.Wait(0.2f * music + 0.2f);
        Assert.False(window.doorSound.IsPlaying);
        stage.Wait(0.1f);
        Assert.True(window.doorSound.IsPlaying && window.IsOpen);
        stage.Wait(0.2f);
        Assert.True(!window.IsOpen && window.windowSpriteRenderer.FlipX);
    }

    [Fact]
    public void Who_leaves_while_all_dance_finds_the_meadow_ready_again()
    {
        var window = room.Piece("window").Need<OrvikHouseWindow_Controller>();
        AudioSource polka = room.Piece("laundry").Need<AudioSource>();
        stage.Tap(room.Piece("teapot"));
        stage.Tap(room.Piece("laundry"));
        stage.Wait(1);
        Assert.True(window.IsOpen && polka.IsPlaying);
        room.GameObject.IsActive = false;
        stage.Wait(1);
        room.GameObject.IsActive = true;
        stage.Wait(1);
        Assert.False(window.IsOpen || polka.IsPlaying);

        stage.Tap(room.Piece("teapot"));
        stage.Tap(room.Piece("laundry"));
        Assert.True(window.IsOpen && polka.IsPlaying);
        stage.Tap(room.Piece("laundry"));
        Assert.False(polka.IsPlaying);
    }

    string[] Visible() => [.. room.GameObject.SelfAndDescendants().Where(o => o.IsActive).Select(o => o.Name)];
}
