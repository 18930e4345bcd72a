namespace Pao.Games.ChristmasRace;

/// <summary>Ground that slides by exactly as fast as what stands on it.</summary>
[Requires(typeof(MeshRenderer))]
public sealed class Road : Component
{
    /// <summary>The length of one tile, in world units.</summary>
    public float tile = 1;

    Material _material = null!;

    protected override void Awake() => _material = Need<MeshRenderer>().OwnMaterial;

    protected override void Update() =>
        _material.TextureOffset = new Vector2(0, (_material.TextureOffset.Y - Game.Instance!.Way / tile) % 1);
}
