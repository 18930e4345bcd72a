using Mox.Kaprio.App;

namespace Pao.Rooms.Kitchen;

/// <summary>Does its first act by itself, once, for whoever comes in.</summary>
public sealed class Greeting : Component
{
    const float Pause = 0.8f;

    protected override void Start() => StartRoutine(Greet());

    IEnumerator<Wait> Greet()
    {
        while (AppFlowManager.Instance is { IsLoading: true }) yield return Wait.Frame;
        yield return Wait.Seconds(Pause);
        Prop self = Need<Prop>();
        if (self.IsResting) self.Tap();
    }
}
