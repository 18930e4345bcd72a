using Pao.Rooms.Props;

namespace Pao.Rooms.Meadow;

public sealed class MeadowScene : HubRoom
{
    protected override string Drawing => "meadow.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room) => room.GameObject.Add<Invitation>();
}
