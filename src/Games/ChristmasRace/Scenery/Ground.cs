namespace Pao.Games.ChristmasRace;

/// <summary>Snow beside the road, in the colour that the package gives it.</summary>
[Requires(typeof(MeshRenderer))]
public sealed class Ground : Component
{
    protected override void Update() => Need<MeshRenderer>().Color = Game.Instance!.gamePackage.groundMaterial.color;
}
