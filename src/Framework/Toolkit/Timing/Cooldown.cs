using Mox.Kaprio.App.AppWide;

namespace Mox.Kaprio;

/// <summary>Is active for a while after each start. The load of another state ends it early.</summary>
public sealed class Cooldown(float duration) : DebuggableObject
{
    readonly float _duration = duration;
    Routine? _runningCoroutine;

    public override bool DebugThisClass => true;

    public bool IsActive => _runningCoroutine is { IsDone: false };

    public static implicit operator bool(Cooldown? cooldown) => cooldown is { IsActive: true };

    public void Start()
    {
        if (IsActive) LogError("Trying to trigger cooldown when its already on.");
        else _runningCoroutine = AppWideCoroutineRunner.Instance!.StartDelayedAction(_duration, null);
    }
}
