namespace Pao.Goos;

/// <summary>Each signal goes to the next in a row.</summary>
public sealed class SequencerScript : Component, ISignals
{
    public List<GameObject> sequenceArray = [];

    /// <summary>After the last one the first follows.</summary>
    public bool isTurnaround = true;

    int triggerCount;
    double lockedUntil;

    public int sequenceCounter { get; private set; }

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll(sequenceArray);

    public void Activate()
    {
        triggerCount++;
        if (Time.Now < lockedUntil || triggerCount < triggerLimit) return;
        if (isTurnaround && sequenceCounter == sequenceArray.Count) sequenceCounter = 0;
        if (sequenceCounter == sequenceArray.Count) return;
        lockedUntil = Time.Now + forceDelayTime;
        sequenceArray[sequenceCounter++].Send(Messages.Activate);
    }

    public void Deactivate() => triggerCount--;

    // No scene sets these.
    public int triggerLimit = 1;

    /// <summary>So many seconds must lie between two steps.</summary>
    public float forceDelayTime;
}
