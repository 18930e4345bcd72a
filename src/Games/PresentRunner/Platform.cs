namespace Pao.Games.PresentRunner;

/// <summary>A piece of the track. When it has been passed, it makes room for another one far ahead.</summary>
public sealed class Platform : Component
{
    /// <summary>The kind of piece.</summary>
    public int Index = -1;

    GameObject? _player;
    PlatformManager _platformManager = null!;
    float _offset;

    public void Initialize(GameObject player, PlatformManager manager) => (_player, _platformManager) = (player, manager);

    public void DisablePlatform()
    {
        SpawnNext();
        _platformManager.ReturnToPool(this);
    }

    public void SpawnNext() => _platformManager.SpawnPlatform(_offset);

    protected override void Update()
    {
        if (_player is null) return;
        float despawnDistance = _player.Position.X - _platformManager.DespawnRange;
        if (Position.X >= despawnDistance) return;
        _offset = despawnDistance - Position.X;
        DisablePlatform();
    }
}
