namespace Pao.Games.Flight;

/// <summary>A light that the bird takes along. Together they ring a little tune.</summary>
public sealed class FlappingCollectibleChecker : Component
{
    static readonly int[] tune = [0, 4, 7, 4, 9, 7, 4, 7, 12, 9, 7, 4, 2, 4, 0, 7];

    /// <summary>What is seen for a moment where it was.</summary>
    public required GameObject effectPrefab;

    bool isTaken;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (isTaken || other.GameObject.Name != "Bird_bullfinch" || Bird.instance.IsBirdDead()) return;
        isTaken = true;
        AudioSource chime = Bird.instance.collectItemAudio;
        chime.Pitch = MathF.Pow(2, tune[GameControl.instance.scoreCounter % tune.Length] / 12f);
        Bird.instance.PlayCollectItemAudio();
        GameControl.instance.UpdateScore();
        effectPrefab.Copy(GameObject.Parent, Position).IsActive = true;
        GameObject.Destroy();
    }
}
