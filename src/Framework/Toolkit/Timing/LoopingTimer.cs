namespace Mox.Kaprio;

/// <summary>Swings there and back, each way taking the same time. Its owner updates it.</summary>
/// <param name="randomizeStart">Begins up to half a way early or late, so that several don't swing in step.</param>
public sealed class LoopingTimer(float duration, bool randomizeStart = false)
{
    readonly float _duration = duration;
    float _timer = randomizeStart ? (Chance.Float() - 0.5f) * duration : 0;
    bool _returning, _didNotifyHalfway;

    /// <summary>At each end, with whether it is on its way back from now on.</summary>
    public event Action<bool>? OnTimerTurn;

    /// <summary>In the middle of each way, with whether it is on its way back.</summary>
    public event Action<bool>? OnTimerHalway;

    /// <summary>From 0 to 1 and back to 0.</summary>
    public float Progress => _returning ? 1 - _timer / _duration : _timer / _duration;

    /// <summary>Turns once at most; what remains of a long step goes into the next.</summary>
    public void Update(float deltaTime)
    {
        _timer += deltaTime;
        if (!_didNotifyHalfway && _duration * 0.5f <= _timer)
        {
            _didNotifyHalfway = true;
            OnTimerHalway.InvokeWithCatch(_returning);
        }
        if (_timer <= _duration) return;
        _didNotifyHalfway = false;
        _timer -= _duration;
        _returning = !_returning;
        OnTimerTurn.InvokeWithCatch(_returning);
    }
}
