namespace Pao.Racing;

/// <summary>A tap bursts it, and candies come out one after the other.</summary>
public sealed class TouchableDiamondBehaviour : TouchableObjectBehaviour
{
    const float Pause = 0.2f, FlyDelay = 0.4f, Rest = 0.5f;

    /// <summary>How far from its middle they come out.</summary>
    public float spawnRange = 0.6f;

    protected override void React()
    {
        Perform();
        StartRoutine(Burst());
    }

    IEnumerator<Wait> Burst()
    {
        for (int i = 0; i < spawnAmount; i++)
        {
            var aside = new Vector3(Chance.Float(-spawnRange, spawnRange), Chance.Float(-spawnRange, spawnRange), 0);
            GameObject candy = spawnPrefab!.Copy(screen?.GameObject, Position + aside);
            candy.IsActive = true;
            candy.Need<CollectibleItemBehaviour>().CollectThisItemDelayed(FlyDelay);
            candy.Destroy(FlyDelay + 1);
            yield return Wait.Seconds(Pause);
        }
        yield return Wait.Seconds(Rest);
        GameObject.IsActive = false;
    }
}
