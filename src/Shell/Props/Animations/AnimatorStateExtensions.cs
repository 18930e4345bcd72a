/*
 * Hooks code to the moments of an animator's state: Does runs a StateBehaviour, Raises returns an
 * event to bind, and both register through On.
 */
namespace Pao.Shell;

public static class AnimatorStateExtensions
{
    public static AnimatorState Does(this AnimatorState state, StateBehaviour behaviour)
    {
        // Execute only sets the parameter; this makes the state begin there. Subclasses with a
        // range match too.
        if (behaviour is RandomizeCycleOffset) state.StartAt(RandomizeCycleOffset.Parameter);
        return state.On(behaviour.condition, layer => behaviour.Execute(layer.Animator));
    }

    /// <summary>An event to bind: <c>a.State("Open", open).Raises(a, StateBehaviour.State.OnEnter).Add(lamp, l => l.Toggle())</c></summary>
    public static SceneEvent Raises(this AnimatorState state, Animator animator, StateBehaviour.State condition)
    {
        // The callback holds no component: it searches the object of the animator that is playing,
        // so a copy raises its own events.
        state.On(condition, layer => ScenaEventOnEvent.Execute(layer, condition));
        return animator.GameObject.Add(new ScenaEventOnEvent { stateName = state.Name, condition = condition }).scenaEvent;
    }

    static AnimatorState On(this AnimatorState state, StateBehaviour.State moment, Action<AnimatorLayer> action) => moment switch
    {
        StateBehaviour.State.OnEnter => state.OnEnter(action),
        StateBehaviour.State.OnUpdate => state.OnUpdate(action),
        _ => state.OnLeave(action),
    };
}
