namespace Pao.Games.PresentRunner;

/// <summary>A piece of the track. When it has been passed, it makes room for another one far ahead.</summary>
public sealed class Platform : Component
{
    /// <summary>The kind of piece.</summary>
    public int Index = -1;

    GameObject? player;
    PlatformManager platformManager = null!;
    float offset;

    public void Initialize(GameObject player, PlatformManager manager) => (this.player, platformManager) = (player, manager);

    public void DisablePlatform()
    {
        SpawnNext();
        platformManager.ReturnToPool(this);
    }

    public void SpawnNext() => platformManager.SpawnPlatform(offset);

    protected override void Update()
    {
        if (player is null) return;
        float despawnDistance = player.Position.X - platformManager.DespawnRange;
        if (Position.X >= despawnDistance) return;
        offset = despawnDistance - Position.X;
        DisablePlatform();
    }
}
