using Pao.Rooms;
using Pao.Rooms.Attic;
using Pao.Rooms.Props;

namespace Pao.Tests;

public sealed class AtticTests : IDisposable
{
    readonly Stage stage = Stage.Open<AtticScene>();
    readonly Artwork room = World.Scenes.Find<Artwork>()!;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Whatever_was_put_away_answers_with_all_its_acts_and_comes_to_rest()
    {
        List<Prop> props = room.GameObject.GetAllInChildren<Prop>();
        Assert.True(props.Count >= 13);
        string[] visible = Visible();
        foreach (Prop prop in props)
            foreach (string act in prop.acts)
            {
                LookAt(prop.GameObject);
                stage.Tap(prop.GameObject);
                Assert.True(!prop.IsResting && prop.IsSounding, $"{prop} should answer with {act}");
            }
        if (room.Piece("jelly").Need<Lamp>().IsOn) stage.Tap(room.Piece("jelly"));
        stage.Wait(8);
        Assert.All(props, prop => Assert.True(prop.IsResting, $"{prop} should rest"));
        Assert.Equal(visible, Visible());
    }

    [Fact]
    public void The_lampshade_shines_by_itself_at_night()
    {
        Lamp lamp = room.Piece("jelly").Need<Lamp>();
        Assert.False(lamp.IsOn);
        lamp.ToggleDayNightState(DayNightEventManager.Night);
        stage.Wait(0.5f);
        Assert.Equal(255, lamp.glow!.Color.A);
    }

    [Fact]
    public void The_jack_can_be_pulled_by_his_head_and_springs_back()
    {
        GameObject head = room.Piece("jack-head"), spring = room.Piece("jack-spring");
        World.Scenes.Find<RoomView>()!.Enabled = false;
        LookAt(head);
        stage.Frame(2);
        Vector3 home = head.Position;
        Vector2 place = ScriptedFinger.PlaceOf(head);
        stage.Press(place.X, place.Y);
        stage.MoveTo(place.X - 300, place.Y + 200, 0.4f);
        stage.Wait(0.6f);
        Assert.True(Vector3.Distance(home, head.Position) > 2.5f);
        Assert.True(Vector3.Distance(spring.ToWorld(new Vector3(0, 0.54f, 0)), head.Position) < 0.2f, "The spring reaches his neck.");
        Assert.True(spring.Need<AudioSource>() is { IsPlaying: true, Pitch: > 2 });
        stage.Release();
        stage.Wait(2);
        Assert.True(Vector3.Distance(home, head.Position) < 0.02f);
    }

    static void LookAt(GameObject piece) => Camera.Main!.Position = Camera.Main.Position with { X = piece.Position.X };

    string[] Visible() => [.. room.GameObject.SelfAndDescendants().Where(o => o.IsActive).Select(o => o.Name)];
}
