namespace Pao.Engine;

/// <summary>Steps that run over many frames: an iterator that yields <see cref="Wait"/>s.</summary>
public sealed class Routine : ICompletion
{
    readonly Stack<IEnumerator<Wait>> steps = new();
    Wait wait;
    double due;
    int since;
    bool isStepping, isOver;

    internal Routine(Component owner, IEnumerator<Wait> first, string? name)
    {
        (Owner, Name) = (owner, name);
        steps.Push(first);
    }

    /// <summary>It also ends with its owner.</summary>
    public bool IsDone => isOver || Owner.IsDestroyed;

    internal Component Owner { get; }

    internal string? Name { get; }

    /// <summary>Called from within the routine itself, its present stretch still runs to the next wait.</summary>
    public void Stop() => isOver = true;

    internal bool Runs(IEnumerator<Wait> iterator) => steps.Contains(iterator);

    internal bool WaitsFor(Wait.Kind moment) => wait.What == moment;

    internal bool IsDue() => wait.What switch
    {
        Wait.Kind.Frame => Time.Frame > since,
        Wait.Kind.Seconds => Time.Frame > since && Time.Now >= due,
        Wait.Kind.RealSeconds => Time.Frame > since && Time.UnscaledNow >= due,
        Wait.Kind.Completion => ((ICompletion)wait.Target!).IsDone,
        Wait.Kind.Condition => Time.Frame > since && ((Func<bool>)wait.Target!)(),
        _ => true,
    };

    /// <summary>Runs to the next wait.</summary>
    internal void Step()
    {
        if (isStepping) return;
        isStepping = true;
        try
        {
            while (!IsDone && !Advance()) { }
        }
        catch (Exception e)
        {
            isOver = true;
            Log.Error(e, $"A routine of {Owner}", Owner);
        }
        isStepping = false;
    }

    /// <summary>False when it should go on at once: one part has ended or a new one begins.</summary>
    bool Advance()
    {
        if (!steps.Peek().MoveNext())
        {
            steps.Pop();
            isOver |= steps.Count == 0;
            return false;
        }
        wait = steps.Peek().Current;
        if (wait.What == Wait.Kind.Steps)
        {
            steps.Push((IEnumerator<Wait>)wait.Target!);
            return false;
        }
        since = Time.Frame;
        // Half a millisecond of grace: sums of frame times must not cost a frame.
        due = (wait.What == Wait.Kind.RealSeconds ? Time.UnscaledNow : Time.Now) + wait.Length - 0.0005;
        return true;
    }
}
