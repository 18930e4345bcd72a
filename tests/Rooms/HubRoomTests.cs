using Pao.Rooms;
using Pao.Shell.Characters;

namespace Pao.Tests;

public sealed class HubRoomTests
{
    sealed class VisitedRoom : HubRoom
    {
        protected override string Drawing => AppFiles.PathOf("Rooms", "Kitchen", "kitchen.svg");

        protected override void Furnish(SceneBuilder scene, Artwork room) => scene.Friend("pytt", 430, 830);
    }

    /// <summary>The hub takes over what hangs on its canvas, and nothing else.</summary>
    [Fact]
    public void A_friend_without_a_parent_stands_in_the_rooms_drawing_and_walks_in_it()
    {
        using Stage stage = Stage.Open<VisitedRoom>();
        GameObject canvas = World.Scenes.Find("MainCanvas")!;
        Character pytt = canvas.GetInChildren<Character>()!;
        Assert.Equal(Screen.FromDrawing(430, 830), pytt.LocalPosition);

        canvas.LocalPosition = new Vector3(5000, 0, 0);
        pytt.WalkTo(-4);
        stage.Wait(4);
        Assert.Equal(-4, pytt.LocalPosition.X);
    }
}
