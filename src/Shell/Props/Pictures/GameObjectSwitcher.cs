namespace Pao.Shell;

/// <summary>
/// Shows one of several objects at a time, and plays its own object's sound at each change:
/// <c>pot.AddOnTap(new GameObjectSwitcher { gos = [tulip, cactus, sunflower] }, s => s.ChangeGo());</c>
/// </summary>
public sealed class GameObjectSwitcher : Component
{
    public required List<GameObject> gos;
    public int startAt;
    public bool randomizeOrder;

    int count, prevCount;

    public void ChangeGo()
    {
        prevCount = count;
        count = randomizeOrder ? RandomizeGo() : (count + 1) % gos.Count;
        gos[prevCount].IsActive = false;
        gos[count].IsActive = true;
        if (Get<AudioSource>() is { } audioSource) audioSource.Play();
    }

    public int RandomizeGo() => RandomIndex.Other(gos.Count, prevCount);

    protected override void Start()
    {
        foreach (GameObject go in gos) go.IsActive = false;
        count = startAt;
        gos[count].IsActive = true;
    }
}
