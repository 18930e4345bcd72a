using Mox.Kaprio;

namespace Mox.Kaprio;

/// <summary>Sets a trigger of its animator when a finger that came down on it leaves.</summary>
public sealed class GenericTouchController : TouchTriggerBase, IHearsTouches
{
    void IHearsTouches.OnTouchUp(Gesture gesture) => React(gesture);
}

/// <summary>Sets a trigger of its animator as soon as a finger comes down on it.</summary>
public sealed class GenericTouchStartController : TouchTriggerBase, IHearsTouches
{
    void IHearsTouches.OnTouchStart(Gesture gesture) => React(gesture);
}

public abstract class TouchTriggerBase : Component
{
    /// <summary>Names of triggers; each touch sets one of them.</summary>
    public List<string> triggers = [];

    public bool preventTwiceInARow;

    Animator? anim;
    int lastIndex = -1;

    protected override void Awake()
    {
        TouchArea.Ensure(GameObject);
        anim = Get<Animator>();
        if (anim == null) LogUtils.LogError(Name + ": Animator Not Found!", this);
    }

    protected void React(Gesture gesture)
    {
        if (gesture.Picked != GameObject || anim == null) return;
        if (triggers.Count == 0)
        {
            LogUtils.LogError(Name + ": Zero Triggers Set!", this);
            return;
        }
        lastIndex = RandomIndex.Other(triggers.Count, preventTwiceInARow ? lastIndex : -1);
        anim.Trigger(triggers[lastIndex]);
    }
}
