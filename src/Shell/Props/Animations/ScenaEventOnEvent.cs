namespace Pao.Shell;

/// <summary>
/// Does what is bound to it when its object's animator enters, plays or leaves a state. <see cref="AnimatorStateExtensions.Raises"/>
/// adds it.
/// </summary>
public sealed class ScenaEventOnEvent : Component
{
    public string stateName = "";
    public StateBehaviour.State condition;

    public SceneEvent scenaEvent { get; } = new();

    /// <summary>Copies of an animator share the code of their states, so each looks for the events on its own object.</summary>
    internal static void Execute(AnimatorLayer layer, StateBehaviour.State moment)
    {
        IReadOnlyList<Component> components = layer.Animator.GameObject.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is ScenaEventOnEvent e && e.condition == moment && e.stateName == layer.State)
                e.scenaEvent.Invoke();
    }
}
