/*
 * Checks that messages sent by name reach the right methods on the right objects. Door and
 * TrapDoor write what they hear into their own list, which the tests compare, while failed sends
 * are counted through stage.TakeErrors.
 */
namespace Pao.Tests;

public sealed class MessageTests
{
    class Door : Component
    {
        public readonly List<string> heard = [];

        protected virtual void Open() => heard.Add("door");
        void Knock(float loudness) => heard.Add($"knock {loudness}");
        IEnumerator<Wait> Creak(float seconds)
        {
            heard.Add("creak");
            yield return Wait.Seconds(seconds);
            heard.Add("quiet");
        }
    }

    sealed class TrapDoor : Door
    {
        protected override void Open() => heard.Add("trap door");
    }

    [Fact]
    public void Messages_find_private_methods_overrides_and_routines()
    {
        // The door is disabled, and messages reach it nevertheless.
        TrapDoor? door = null;
        using Stage stage = Stage.Open(scene => door = scene.Add("house").Add(new TrapDoor { Enabled = false }));
        GameObject house = door!.GameObject;

        house.SendMessage("Open", "ignored");
        // Knock is private to the base class and takes a float, so the search must go up to Door
        // and the int 2 must be converted.
        house.SendMessage("Knock", 2);
        house.SendMessage("Creak", 0.1f);
        house.SendMessage("Sing", required: false);
        Assert.Equal(["trap door", "knock 2", "creak"], door.heard);
        // The routine ran to its first yield within SendMessage. "quiet" follows only once its 0.1
        // seconds have passed.
        stage.Wait(0.1f);
        Assert.Equal("quiet", door.heard[^1]);

        // Both fail, with no such method and with text for a float. A count of two also proves
        // that the optional "Sing" above logged nothing.
        house.SendMessage("Sing");
        house.SendMessage("Knock", "x");
        Assert.Equal(2, stage.TakeErrors().Length);
    }

    [Fact]
    public void Messages_travel_down_to_active_objects_and_up()
    {
        Door? house = null, room = null, attic = null;
        using Stage stage = Stage.Open(scene =>
        {
            house = scene.Add("house").Add<Door>();
            room = scene.Add("room", house.GameObject).Add<Door>();
            attic = scene.Add("attic", house.GameObject).Add<Door>();
            attic.GameObject.IsActive = false;
        });
        house!.GameObject.BroadcastMessage("Open");
        Assert.Equal((1, 1, 0), (house.heard.Count, room!.heard.Count, attic!.heard.Count));
        // The room hears its own message and passes it up to the house, but not to its sibling.
        room.GameObject.SendMessageUpwards("Open");
        Assert.Equal((2, 2, 0), (house.heard.Count, room.heard.Count, attic.heard.Count));
    }
}
