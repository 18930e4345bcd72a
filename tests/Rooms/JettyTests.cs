using Pao.Rooms;
using Pao.Rooms.Jetty;
using Pao.Rooms.Props;

namespace Pao.Tests;

public sealed class JettyTests : IDisposable
{
    readonly ScriptedPlatform platform = new() { IsOnline = true };
    readonly Stage stage;
    readonly Artwork room;

    public JettyTests()
    {
        Platform.Device = platform;
        stage = Stage.Open<JettyScene>();
        room = World.Scenes.Find<Artwork>()!;
    }

    ElevatorDoorController Lift => room.Piece("lift").Need<ElevatorDoorController>();

    float Gap => room.Piece("door-right").Position.X - room.Piece("door-left").Position.X;

    public void Dispose()
    {
        stage.Dispose();
        Platform.Device = new ScriptedPlatform();
    }

    [Fact]
    public void After_a_hundred_wild_taps_everything_is_where_it_was()
    {
        // By then the pig has gone aboard.
        stage.Wait(5);
        string[] visible = Visible();
        var places = room.GameObject.SelfAndDescendants()
            .Where(o => o.GetInParents<Animator>() is not null && o.Get<Blinking>() is null)
            .ToDictionary(o => o, o => o.LocalScale);
        foreach (Prop prop in room.GameObject.GetAllInChildren<Prop>())
            foreach (string _ in prop.acts)
            {
                prop.Tap();
                stage.Frame(2);
            }
        var random = new Random(3);
        for (int i = 0; i < 100; i++)
        {
            stage.Tap(random.Next(Screen.Width), random.Next(Screen.Height));
            stage.Frame(random.Next(20));
        }
        stage.Wait(12);
        if (room.Piece("lantern").Need<Lamp>().IsOn) stage.Tap(room.Piece("lantern"));
        stage.Wait(1);
        Assert.Equal(visible, Visible());
        Assert.True(Lift.IsClosed);
        Assert.All(places, place => Assert.InRange(Vector3.Distance(place.Value, place.Key.LocalScale), 0, 0.2f));
    }

    [Fact]
    public void Who_is_touched_in_the_water_changes_places_with_who_stands_above()
    {
        GameObject penguin = room.Piece("penguin-wing"), gull = room.Piece("gull");
        Assert.True(penguin.Position.Y < gull.Position.Y);
        stage.Tap(room.Piece("penguin-place"));
        stage.Wait(1.5f);
        Assert.True(penguin.Position.Y > gull.Position.Y);
        stage.Wait(4);
        Assert.True(penguin.Position.Y < gull.Position.Y);
    }

    [Fact]
    public void The_lift_turns_back_where_it_is_and_closes_by_itself()
    {
        GameObject button = room.Piece("button");
        float closed = Gap, offset = Lift.doorOffset;
        button.Need<CloseButtonController>().onClick();
        stage.Wait(0.3f);
        float halfway = Gap;
        Assert.InRange(halfway, closed + 0.5f, closed + offset);
        button.Need<CloseButtonController>().onClick();
        stage.Frame(2);
        Assert.True(Gap < halfway);
        stage.Wait(1);
        Assert.Equal(closed, Gap, 0.001f);

        LookAt(room.Piece("lift"));
        stage.Tap(room.Piece("lift"));
        stage.Wait(2);
        Assert.Equal(closed + 2 * offset, Gap, 0.001f);
        Vector3 passenger = Camera.Main!.WorldToScreen(room.Piece("octopus-cap").Position);
        Assert.True(Picking.At(new Vector2(passenger.X, passenger.Y))!.IsWithin(room.Piece("octopus")));
        stage.Wait(9);
        Assert.Equal(closed, Gap, 0.001f);
    }

    [Fact]
    public void Props_play_one_state_after_the_other()
    {
        Animator tower = room.Piece("music-tower").Need<Animator>(), angler = room.Piece("angler").Need<Animator>();
        Assert.Equal(["0", "1", "2", "0"], States(tower, room.Piece("music-tower").Need<SequenceInteractable>().PlayAnimationByIndex, 4));
        Assert.Equal(["0", "1", "2", "3", "4", "0"],
            States(angler, room.Piece("angler").Need<TilkkuSequenceController>().PlayAnimation, 6));

        string[] States(Animator animator, Action play, int times) => [.. Enumerable.Range(0, times).Select(_ =>
        {
            play();
            stage.Frame(3);
            return animator.CurrentState;
        })];
    }

    [Fact]
    public void Each_haul_has_its_sound_and_no_tap_disturbs_it()
    {
        GameObject ship = room.Piece("ship");
        var anchor = ship.Need<ShipAnchorController>();
        string[] hauls = ["boot", "clock", "plug"];
        var seen = new List<int>();
        for (int i = 0; i < 4; i++)
        {
            anchor.OnAnchorTapped();
            stage.Wait(1);
            anchor.OnAnchorTapped();
            stage.Wait(1.55f);
            int haul = Array.FindIndex(hauls, thing => room.Piece(thing).IsActive);
            Assert.True(anchor.effectSounds[haul].IsPlaying);
            seen.Add(haul);
            stage.Wait(3);
        }
        Assert.Equal([(seen[0] + 1) % 3, (seen[0] + 2) % 3, seen[0]], seen[1..]);
    }

    [Fact]
    public void The_sleigh_takes_a_ride_and_waits_in_its_picture_for_the_next()
    {
        GameObject sleigh = room.Piece("sleigh");
        Vector3 home = sleigh.LocalPosition;
        var picture = room.Piece("easel").Need<OrvikPicController>();
        picture.OnClick();
        stage.Wait(2);
        Assert.True(Vector3.Distance(home, sleigh.LocalPosition) > 3);
        room.GameObject.IsActive = false;
        stage.Frame();
        room.GameObject.IsActive = true;
        stage.Frame();
        Assert.Equal(0, Vector3.Distance(home, sleigh.LocalPosition), 0.001f);
        picture.OnClick();
        stage.Wait(2);
        Assert.True(Vector3.Distance(home, sleigh.LocalPosition) > 3);
    }

    [Fact]
    public void The_mast_shows_whether_there_is_a_network()
    {
        Assert.True(room.Piece("signal").IsActive);
        platform.IsOnline = false;
        stage.Wait(5.1f);
        Assert.False(room.Piece("signal").IsActive);
        platform.IsOnline = true;
        stage.Wait(5.1f);
        Assert.True(room.Piece("signal").IsActive);
    }

    static void LookAt(GameObject piece) => Camera.Main!.Position = Camera.Main.Position with { X = piece.Position.X };

    string[] Visible() => [.. room.GameObject.SelfAndDescendants().Where(o => o.IsActive).Select(o => o.Name)];
}
