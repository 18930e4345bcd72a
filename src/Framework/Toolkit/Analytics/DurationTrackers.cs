/*
 * Measures active time for three kinds of component, whose base classes differ, so each keeps an
 * ActiveTime of its own and forwards to it. Enabling, disabling and pausing call Run, which banks
 * the running span and starts or stops the clock.
 */
namespace Mox.Kaprio.Timers;

/// <summary>Sums up how long a component was on, without the app's pauses.</summary>
public abstract class DurationTrackerBase : DebuggableKompo
{
    readonly ActiveTime time = new();

    public void Reset() => time.Reset();

    /// <summary>Adds what has passed so far to the sum.</summary>
    public void CumulateTime() => time.Cumulate();

    /// <summary>In seconds of real time.</summary>
    public float GetActiveDuration() => time.Sum;

    protected override void OnEnable() => time.Run(true);

    protected override void OnDisable() => time.Run(false);

    /// <summary>
    /// The end of a pause doesn't start the clock for a component that is switched off.
    /// </summary>
    protected override void OnApplicationPause(bool paused) => time.Run(!paused && IsActiveAndEnabled);
}

/// <summary>The same for the one component of its type.</summary>
public abstract class DurationTrackerSingleReferenceBase<DERIVED_TYPE> : DebuggableMonoSingleReference<DERIVED_TYPE>
    where DERIVED_TYPE : DurationTrackerSingleReferenceBase<DERIVED_TYPE>
{
    readonly ActiveTime time = new();

    public void Reset() => time.Reset();

    public void CumulateTime() => time.Cumulate();

    public float GetActiveDuration() => time.Sum;

    protected override void OnEnable() => time.Run(true);

    protected override void OnDisable() => time.Run(false);

    protected override void OnApplicationPause(bool paused) => time.Run(!paused && IsActiveAndEnabled);
}

/// <summary>The same as an app-wide system.</summary>
public abstract class AppWideDurationTrackerBase<DERIVED_CLASS> : AppWideKompo<DERIVED_CLASS>
    where DERIVED_CLASS : AppWideDurationTrackerBase<DERIVED_CLASS>, new()
{
    readonly ActiveTime time = new();

    public void Reset() => time.Reset();

    public void CumulateTime() => time.Cumulate();

    public float GetActiveDuration() => time.Sum;

    protected override void OnEnable() => time.Run(true);

    protected override void OnDisable() => time.Run(false);

    protected override void OnApplicationPause(bool paused) => time.Run(!paused && IsActiveAndEnabled);
}

sealed class ActiveTime
{
    double _cumulatedDuration;
    /// <summary>
    /// Null while the clock stands.
    /// </summary>
    double? _timerStarted;

    /// <summary>
    /// The subtraction comes before ??, so a stopped clock adds 0. With 10 banked and a start at
    /// 100, the sum at 103 is 13; stopped, it is 10.
    /// </summary>
    public float Sum => (float)(_cumulatedDuration + (Time.UnscaledNow - _timerStarted ?? 0));

    public void Run(bool isOn)
    {
        // Must come before the start is replaced, or the running span is lost. Thus a second
        // Run(true) in a row keeps the sum.
        _cumulatedDuration = Sum;
        _timerStarted = isOn ? Time.UnscaledNow : null;
    }

    /// <summary>
    /// Banks the running span without changing whether the clock runs.
    /// </summary>
    public void Cumulate() => Run(_timerStarted is not null);

    public void Reset()
    {
        _cumulatedDuration = 0;
        // A running clock goes on from now; a stopped one stays stopped.
        if (_timerStarted is not null) _timerStarted = Time.UnscaledNow;
    }
}
