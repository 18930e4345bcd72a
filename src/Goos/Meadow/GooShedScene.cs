namespace Pao.Goos.Meadow;

/// <summary>Beside the garden: doors, gears and other machines that are only there to be played with, and a loft above them.</summary>
public sealed class GooShedScene : ToyRoomScene
{
    public override string Path => "Assets/mg_Rulpot/goo_shed.scena";

    protected override string Drawing => "shed.svg";

    protected override string[] Guests => ["Castle", "Beach", "Autumn"];

    protected override void Furnish(LevelBuilder level)
    {
        level.Playpen();
        level.GearWork();
        level.Net();
        level.Ball();
        level.GrabberArm("burrow");
        level.SteamStream("kettle", button: "valve");
        level.Upstairs();
    }

    protected override void AddGates(Artwork stage, SceneBuilder scene)
    {
        AddGate(stage, scene, "gate", "goo_garden");
        AddGate(stage, scene, "hatch", "goo_shed");
    }
}
