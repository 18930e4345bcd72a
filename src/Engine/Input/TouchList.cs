using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>
/// The touches of this frame, from what was reported since the last one. A finger begins or ends at most once a frame and the rest
/// waits for the next, so a click shorter than a frame is still seen to begin and to end.
/// </summary>
sealed class TouchList
{
    readonly List<Touch> reports = [], touches = [], moves = [];

    public ReadOnlySpan<Touch> Touches => CollectionsMarshal.AsSpan(touches);

    public ReadOnlySpan<Touch> Moves => CollectionsMarshal.AsSpan(moves);

    /// <summary>Off, further fingers count only once the first has left.</summary>
    public bool AllowsSeveral { get; set; } = true;

    public void Report(Touch touch) => reports.Add(touch);

    public void Advance()
    {
        moves.Clear();
        touches.RemoveAll(static touch => touch.IsOver);
        foreach (ref Touch touch in CollectionsMarshal.AsSpan(touches))
            touch = touch with { Phase = TouchPhase.Stationary };

        int waiting = 0;
        for (int i = 0; i < reports.Count; i++)
            if (!Take(reports[i]))
                reports[waiting++] = reports[i];
        reports.RemoveRange(waiting, reports.Count - waiting);
    }

    public void CancelAll()
    {
        reports.Clear();
        foreach (Touch touch in touches)
            if (!touch.IsOver)
                reports.Add(touch with { Phase = TouchPhase.Canceled });
    }

    /// <summary>False when it has to wait for the next frame.</summary>
    bool Take(Touch report)
    {
        foreach (ref Touch touch in CollectionsMarshal.AsSpan(touches))
        {
            if (touch.Finger != report.Finger) continue;
            if (touch.Phase is not (TouchPhase.Moved or TouchPhase.Stationary)) return false;
            if (report.Phase == TouchPhase.Began)
            {
                // Its end got lost on the way.
                touch = touch with { Phase = TouchPhase.Canceled };
                return false;
            }
            if (report.Phase == TouchPhase.Moved && report.Position != touch.Position) moves.Add(report);
            if (report.IsOver || report.Position != touch.Position) touch = report;
            return true;
        }
        if (report.Phase == TouchPhase.Began && (AllowsSeveral || touches.TrueForAll(static touch => touch.IsOver))) touches.Add(report);
        return true;
    }
}
