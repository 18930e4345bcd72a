namespace Pao.Racing;

/// <summary>Bears a few taps, and is used up then. Some also go by themselves.</summary>
public sealed class DepletableObjectBehaviour : TouchableObjectBehaviour
{
    public int tapLimit = 3;
    public bool destroyUponDepletion = true;

    /// <summary>A template of what is left of it.</summary>
    public required GameObject depletionEffectPrefab;

    /// <summary>Each interval counts as a tap.</summary>
    public bool timedDepletion;

    /// <summary>In seconds.</summary>
    public float depletionInterval = 1;

    int currentTapCount;

    public override void Reset()
    {
        base.Reset();
        currentTapCount = 0;
        GameObject.IsActive = true;
    }

    protected override void React()
    {
        if (currentTapCount >= tapLimit) return;
        Perform();
        if (++currentTapCount >= tapLimit) Deplete();
    }

    protected override void Start()
    {
        if (timedDepletion) StartRoutine(Wither());
    }

    IEnumerator<Wait> Wither()
    {
        while (currentTapCount <= tapLimit)
        {
            yield return Wait.Seconds(depletionInterval);
            currentTapCount++;
        }
        Deplete();
    }

    void Deplete()
    {
        StopAllRoutines();
        ShowEffect(depletionEffectPrefab, Position);
        if (!destroyUponDepletion) return;
        // What stands on the road comes again elsewhere. What was thrown there is gone.
        if (GameObject.GetInParents<PeriodicSpawnerBehaviour>() is null) GameObject.IsActive = false;
        else GameObject.Destroy();
    }
}
