/*
 * Each call picks an index into the triggers, by default avoiding the last one, and sets that
 * trigger on the animator found in Awake.
 */
namespace Pao.Shell;

/// <summary>Sets one of several triggers of the animator on its object or below it.</summary>
public sealed class TriggerRandomAnimation : Component
{
    public bool preventTwiceInARow = true;

    public List<string> triggers = [];

    Animator? anim;
    int prevIndex = -1;

    public void TriggerAnimation()
    {
        if (triggers.Count == 0)
        {
            Log.Error(Name + ": Zero Triggers Set!", this);
            return;
        }
        // -1 matches no index, so the first call, or any when repeats are allowed, has nothing to
        // avoid.
        int nextIndex = RandomIndex.Other(triggers.Count, preventTwiceInARow ? prevIndex : -1);
        anim?.Trigger(triggers[nextIndex]);
        prevIndex = nextIndex;
    }

    protected override void Awake()
    {
        anim = GameObject.GetInChildren<Animator>();
        if (anim == null) Log.Error(Name + ": Animator Not Found!", this);
    }
}
