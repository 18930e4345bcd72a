using Mox.Kaprio.Analytics;

namespace Pao.Rooms.Sandbox;

/// <summary>A squirrel that bathes in mud, and gets dirtier each time.</summary>
[Requires(typeof(Animator))]
public sealed class MudJumper : Component
{
    public required ParticleLauncher particleLauncher;
    public required ParticleDecalPool decalPool;

    /// <summary>What shows after the first, the second and the third jump.</summary>
    public required List<GameObject> dirtOnSquirrel_1, dirtOnSquirrel_2, dirtOnSquirrel_3;

    readonly List<GameObject> dirtOnSquirrel = [];
    int interactionCount, dirtLevel;

    public void Jump()
    {
        Need<Animator>().Trigger("Jump");
        IncreaseInteractionCount();
    }

    public void IncreaseInteractionCount() => interactionCount++;

    /// <summary>Called by the animation as it dives in.</summary>
    public void FireSplat()
    {
        if (decalPool.isWashing) return;
        particleLauncher.FireSplat();
        GetDirtier();
    }

    public void HideDirtOnSquirrel()
    {
        foreach (GameObject dirt in dirtOnSquirrel) dirt.IsActive = false;
        dirtOnSquirrel.Clear();
        dirtLevel = 0;
    }

    public void OnSequenceLeaveView() => SendAnalyticEvents();

    protected override void OnApplicationPause(bool paused)
    {
        if (paused) SendAnalyticEvents();
    }

    protected override void OnApplicationQuit() => SendAnalyticEvents();

    /// <summary>The towel is clean again too.</summary>
    protected override void OnDisable() => HideDirtOnSquirrel();

    void GetDirtier()
    {
        List<GameObject>[] levels = [dirtOnSquirrel_1, dirtOnSquirrel_2, dirtOnSquirrel_3];
        if (dirtLevel == levels.Length) return;
        foreach (GameObject dirt in levels[dirtLevel++])
        {
            dirt.IsActive = true;
            dirtOnSquirrel.Add(dirt);
        }
    }

    void SendAnalyticEvents()
    {
        if (interactionCount == 0) return;
        Analytics.Event("sequenceCompleted", ("contentName", "seq_mudpot_squirrel"), ("scoreNumber", interactionCount));
        interactionCount = 0;
    }
}
