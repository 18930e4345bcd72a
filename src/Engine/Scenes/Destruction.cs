namespace Pao.Engine;

/// <summary>What is to be destroyed at the end of a frame.</summary>
sealed class Destruction
{
    readonly List<(EngineObject Victim, double Due)> doomed = [];

    public void Add(EngineObject victim, float after) => doomed.Add((victim, after > 0 ? Time.Now + after : 0));

    public void Run()
    {
        int kept = 0;
        for (int i = 0; i < doomed.Count; i++)
            if (doomed[i].Due <= Time.Now) Lifecycle.Destroy(doomed[i].Victim);
            else doomed[kept++] = doomed[i];
        doomed.RemoveRange(kept, doomed.Count - kept);
    }
}
