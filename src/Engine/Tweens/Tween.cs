namespace Pao.Engine;

/// <summary>
/// A change that takes its time, started on the thing that changes:
/// <c>lid.RotateTo(-30, 0.4f, Ease.OutBack).Delay(0.1f).Then(this, nameof(Steam));</c>
/// A newer one of the same property replaces it, and it ends with the thing. A routine can wait for it.
/// </summary>
/// <remarks>
/// It goes on while its object is inactive. Asking for the same change again while it runs changes nothing, so a tap may be repeated;
/// what should follow does so once.
/// </remarks>
public abstract class Tween : ICompletion
{
    const int Forever = int.MaxValue;

    /// <summary>Sums of frame times must not cost a frame.</summary>
    const float Grace = 0.0005f;

    readonly EngineObject owner;
    readonly Ease ease;
    float seconds, delay, speed, time;
    int legs = 1;
    bool isRealTime, isOver;
    Tween? same;
    Action? then;

    private protected Tween(EngineObject owner, float seconds, Ease? ease)
    {
        ArgumentNullException.ThrowIfNull((object)owner);
        (this.owner, this.seconds, this.ease) = (owner, seconds, ease ?? Ease.OutExpo);
        Target = Tweens.ObjectOf(owner);
    }

    public string? Name { get; private set; }

    /// <summary>True once it has reached its end, was stopped or replaced, or its object is gone.</summary>
    public bool IsDone => isOver && same is not { IsDone: false };

    public bool IsPaused { get; private set; }

    internal GameObject Target { get; }

    internal bool IsOver => isOver;

    internal bool HasBegun { get; private set; }

    internal bool IsDelayed => delay > 0;

    private protected bool TurnsBack { get; private set; }

    public Tween Delay(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>Takes as long as the way needs at so many units (or degrees) a second.</summary>
    public Tween AtSpeed(float unitsPerSecond)
    {
        speed = unitsPerSecond;
        return this;
    }

    /// <summary>Begins again from the start each time.</summary>
    public Tween Loop(int times = Forever)
    {
        legs = times;
        return this;
    }

    /// <summary>There and back again; each way takes the given time.</summary>
    public Tween PingPong(int times = Forever)
    {
        legs = times == Forever ? Forever : times * 2;
        TurnsBack = true;
        return this;
    }

    /// <summary>Goes on while game time stands still.</summary>
    public Tween InRealTime()
    {
        isRealTime = true;
        return this;
    }

    /// <summary>A name to stop or pause it by.</summary>
    public Tween Named(string name)
    {
        Name = name;
        return this;
    }

    /// <summary>What follows when it has reached its end, unless the action's own object is gone by then.</summary>
    public Tween Then(Action action)
    {
        then += action.Target is not EngineObject receiver ? action : () =>
        {
            if (receiver != null) action();
        };
        return this;
    }

    public Tween Then(Component receiver, string method, object? argument = null) =>
        Then(() => NamedMethods.Call(receiver, method, argument));

    /// <summary>Leaves everything as it is now; only a knock or a tremble comes to rest. What should follow doesn't.</summary>
    public virtual void Stop() => isOver = true;

    public void Pause() => IsPaused = true;

    public void Resume() => IsPaused = false;

    internal void Advance()
    {
        if (owner.IsDestroyed) Stop();
        if (!isOver && !IsPaused) time += isRealTime ? Time.UnscaledDelta : Time.Delta;
    }

    /// <summary>Begins once its delay is over.</summary>
    internal void BeginIfDue(List<Tween> others)
    {
        if (HasBegun || isOver || IsPaused || time < delay - Grace) return;
        foreach (Tween other in others)
        {
            if (!other.HasBegun || other.isOver || !ReferenceEquals(other.Target, Target) || !ChangesSameAs(other)) continue;
            if (IsRepeatOf(other))
            {
                same = other;
                other.then ??= then;
                Stop();
                return;
            }
            Replace(other);
        }
        HasBegun = true;
        time = Math.Max(0, time - delay);
        Begin();
        if (speed > 0) seconds = Distance / speed;
        else if (seconds <= 0) Step(); // the next one begins where this one ends, also in the same frame
    }

    internal void Step()
    {
        if (owner.IsDestroyed) Stop(); // By what followed another one in this frame.
        if (!HasBegun || isOver || IsPaused) return;
        if (seconds <= 0 || legs != Forever && time >= legs * seconds - Grace)
        {
            isOver = true;
            Apply(TurnsBack ? 0 : 1);
            Lifecycle.Guard(static tween => tween.then?.Invoke(), this, "What follows a tween");
            return;
        }
        // An endless one must not grow into numbers too large to be smooth.
        if (legs == Forever) time %= seconds * 2;
        int leg = (int)(time / seconds);
        float share = time / seconds - leg;
        Apply(ease.At(TurnsBack && leg % 2 == 1 ? 1 - share : share));
    }

    /// <summary>How far it goes, in what <see cref="AtSpeed"/> counts.</summary>
    private protected abstract float Distance { get; }

    /// <summary>Reads where things stand.</summary>
    private protected abstract void Begin();

    /// <param name="share">0 is the start and 1 the end; some easings go beyond.</param>
    private protected abstract void Apply(float share);

    private protected abstract bool ChangesSameAs(Tween other);

    private protected virtual bool IsRepeatOf(Tween other) => other.GetType() == GetType()
        && (other.seconds == seconds || speed > 0) && other.speed == speed && ReferenceEquals(other.ease, ease)
        && other.legs == legs && other.TurnsBack == TurnsBack && other.Name == Name;

    private protected virtual void Replace(Tween older) => older.Stop();

    public override string ToString() => $"{GetType().Name} of {owner}";
}
