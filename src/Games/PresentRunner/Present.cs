namespace Pao.Games.PresentRunner;

/// <summary>
/// A present over the road, lent by its pool until it is caught or left behind. Its bow was tied so well that it took it for wings.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class Present : Component
{
    public enum PresentColor { Green, Red, Yellow }

    public PresentColor Color;

    AudioSource Audio => field ??= Need<AudioSource>();

    public PresentPool PoolToReturnTo { get; private set; } = null!;

    public PresentManager PresentManager { get; private set; } = null!;

    public GameObject Player { get; private set; } = null!;

    public void Initialize(PresentPool pool, PresentManager manager, GameObject player)
    {
        (PoolToReturnTo, PresentManager, Player) = (pool, manager, player);
    }

    public void ReturnToPool() => PresentManager.ReturnToPool(this, PoolToReturnTo);

    public void PlayCollectionSound()
    {
        Audio.Pitch = Chance.Float(0.8f, 1.05f);
        Audio.Play();
    }
}
