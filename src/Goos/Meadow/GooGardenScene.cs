namespace Pao.Goos.Meadow;

/// <summary>Behind the door in the meadow's tree. Whatever burns, breaks or rolls away comes back.</summary>
public sealed class GooGardenScene : ToyRoomScene
{
    public override string Path => "Assets/mg_Rulpot/goo_garden.scena";

    protected override string Drawing => "garden.svg";

    protected override string[] Guests => ["Forest", "DarkForest", "DarkAutumn", "Beach", "Tower"];

    protected override void Furnish(LevelBuilder level)
    {
        level.FireCorner();
        level.Pan();
        level.Captive();
        level.Playground();
        level.RootedNook();
    }

    protected override void AddGates(Artwork stage, SceneBuilder scene)
    {
        AddGate(stage, scene, "gate", "goo_meadow");
        AddGate(stage, scene, "shed-door", "goo_shed");
    }
}
