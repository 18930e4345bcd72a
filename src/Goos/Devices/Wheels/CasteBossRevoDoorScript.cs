namespace Pao.Goos;

/// <summary>
/// A dial with four pictures. Each press turns it to the next, round and round. At the right one it switches its targets on.
/// </summary>
public sealed class CasteBossRevoDoorScript : Component, ISignals
{
    public const int Places = 4;

    public int wantedID = 1;

    /// <summary>At the right picture it turns no more.</summary>
    public bool staysThere = true;

    public required List<GameObject> target;
    public required Clip turnSound, rightSound;

    /// <summary>From 1; 0 before the first press.</summary>
    public int curID { get; private set; }

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll(target);

    public void Activate()
    {
        if (staysThere && curID == wantedID)
        {
            GameObject.PunchScale(0.1f, 0.5f);
            return;
        }
        curID = curID % Places + 1;
        GameObject.RotateBy(-360f / Places, 0.5f, Ease.OutBack);
        Sound.Play(curID == wantedID ? rightSound : turnSound);
        if (curID == wantedID) target.Send(Messages.Activate);
    }

    /// <summary>Only presses count.</summary>
    public void Deactivate()
    {
    }
}
