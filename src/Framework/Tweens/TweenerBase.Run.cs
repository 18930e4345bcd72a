using Mox.Kaprio.Easings;

namespace Mox.Kaprio.TweenIT;

public abstract partial class TweenerBase
{
    /// <summary>Sums of frame times must not cost a frame.</summary>
    const float Grace = 0.0005f;

    double _currentLoopTime;
    float _delayLeft;
    bool _hasBegun, _finished, _loopDirectionBack, _endAfterLoop, _reversed;

    public bool IsRunning { get; private set; }

    /// <summary>In seconds of real time.</summary>
    public static double TimeSinceStartup() => Time.UnscaledNow;

    /// <summary>How much of its own time passes between two moments of real time.</summary>
    public double DetermineDeltaTime(double lastFrameTime, double timeNow) =>
        (timeNow - lastFrameTime) * (_obeyTimescale ? Time.Scale : 1);

    public virtual void Run() => Run(reversed: false);

    /// <summary>Goes on from where it is; after its end from the beginning.</summary>
    /// <param name="reversed">Runs from the end of the change to its start.</param>
    public void Run(bool reversed)
    {
        Log("Run reversed: " + reversed);
        if (IsRunning)
        {
            LogWarning("Tween is already running. Stop and reset if you want to play it again.");
            return;
        }
        _reversed = reversed;
        _delayLeft = _currentDelay;
        _hasBegun = false;
        OnRunTween(reversed);
        IsRunning = true;
    }

    public void Run(bool reversed, float fromProgress)
    {
        Reset(fromProgress);
        Run(reversed);
    }

    /// <summary>Stops it and puts everything back to a progress between 0 and 1. What was never on still stands as it was made.</summary>
    public void Reset(float toProgress)
    {
        Stop();
        if (!_hasWoken) return;
        (_currentDelay, _currentDuration) = (_varyingDelay, _varyingDuration);
        RestoreValues();
        Rewind();
        _currentLoopTime = _currentDuration * toProgress;
        OnResetTween(toProgress);
        UpdateTween(toProgress, _easing!.Evaluate(toProgress));
    }

    /// <summary>Runs in this direction from now on. In the middle of the other one it turns on the spot.</summary>
    protected void RunTowards(bool reversed)
    {
        if (IsRunning && reversed != _reversed) _currentLoopTime = _currentDuration - _currentLoopTime;
        Stop();
        Run(reversed);
    }

    /// <summary>Leaves everything as it is now.</summary>
    public void Stop() => IsRunning = _finished = false;

    protected sealed override void Update()
    {
        if (!IsRunning) return;
        float seconds = _obeyTimescale ? Time.Delta : Time.UnscaledDelta;
        if (_finished) Complete();
        else if (seconds <= 0) return;
        else if (_hasBegun) Step(seconds);
        else if ((_delayLeft -= seconds) <= Grace) Begin();
    }

    void Begin()
    {
        _hasBegun = true;
        StartCallback.Invoke(this);
        BeginLoop();
    }

    void BeginLoop()
    {
        OnLoopStarting();
        LoopStartingCallback.Invoke(this);
    }

    void Step(float seconds)
    {
        // One that takes no time is at its end at once.
        ShowProgress(_currentDuration > 0 ? Math.Min(_currentLoopTime / _currentDuration, 1) : 1);
        if (_currentLoopTime < _currentDuration) _currentLoopTime = Math.Min(_currentLoopTime + seconds, _currentDuration);
        else if (_currentDuration > 0) EndLoop();
        if (_currentDuration <= 0 || _loopingType == ELoopingType.None && _currentLoopTime >= _currentDuration) _finished = true;
    }

    void ShowProgress(double progress)
    {
        bool isOnWayBack = IsPingPong && _loopDirectionBack;
        if (_reversed != isOnWayBack) progress = 1 - progress;
        EasingDefinition easing = isOnWayBack && _pingPongEasingBackCurve is { EasingType: not EEasingType.None } back ? back : _easing!;
        UpdateTween(progress, easing.Evaluate(progress));
    }

    void EndLoop()
    {
        if (IsPingPong)
        {
            if (_endAfterLoop) _finished = true;
            else (_loopDirectionBack, _endAfterLoop) = (!_loopDirectionBack, _pingPongEndAfterOneLoop);
        }
        OnLoopEnd();
        _currentLoopTime = 0;
        if (!_endAfterLoop && !_finished) BeginLoop();
    }

    void Complete()
    {
        // First, so that a listener can run it again.
        Stop();
        Rewind();
        CompletedCallback.Invoke(this);
    }

    void Rewind()
    {
        _currentLoopTime = 0;
        _loopDirectionBack = _endAfterLoop = false;
    }
}
