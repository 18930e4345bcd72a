namespace Pao.Engine;

/// <summary>
/// Moves an object and its pieces by animations, one for each state, and goes from state to state by parameters:
/// <code>
/// cook.Add&lt;Animator&gt;(a =&gt;
/// {
///     a.State("Idle", Breathe).To("Wave").When("Wave").Fade(0.1f);
///     a.State("Wave", Wave).To("Idle").Fade(0.2f);
/// });
/// animator.Trigger("Wave");
/// </code>
/// The first state is the one it starts in. What a state moved and the next doesn't name returns to how it was drawn.
/// </summary>
public sealed class Animator : Component
{
    [Copied] readonly AnimatorPlan plan = new();
    [Copied] readonly Dictionary<string, Animation> overrides = [];
    Puppet? puppet;
    AnimatorLayer[]? layers;
    AnimatorParameters? parameters;

    public float Speed { get; set; } = 1;

    /// <summary>Goes on while game time stands still.</summary>
    public bool InRealTime { get; set; }

    /// <summary>Goes on where it was after its object was off. Else it starts anew, with its first parameters.</summary>
    public bool KeepsState { get; set; }

    /// <summary>The state that it is in. A trigger acts in the frame's animation step, so the old state is read until then.</summary>
    public string CurrentState => Layers.Length > 0 ? Layers[0].State : "";

    public string CurrentAnimation => Layers.Length > 0 ? Layers[0].AnimationName : "";

    /// <summary>Of the present animation, in seconds.</summary>
    public float Length => Layers.Length > 0 ? Layers[0].Length : 0;

    /// <inheritdoc cref="AnimatorLayer.NormalizedTime"/>
    public float NormalizedTime => Layers.Length > 0 ? Layers[0].NormalizedTime : 0;

    /// <summary>From the lowest up: later ones win over earlier ones by their weight.</summary>
    public AnimatorLayer[] Layers => layers ??= [.. plan.Layers.Select((layer, i) => new AnimatorLayer(this, layer, Puppet, i))];

    Puppet Puppet => puppet ??= new Puppet(GameObject, plan.Layers.Count);

    AnimatorParameters Parameters => parameters ??= new AnimatorParameters(this, plan.Parameters);

    /// <summary>Adds a state to the topmost layer. Without an animation it does nothing.</summary>
    public AnimatorState State(string name, Animation? animation = null)
    {
        var state = new AnimatorState(name, animation, plan);
        TopLayer.States.Add(state);
        return state;
    }

    /// <summary>A way that leads there from every state of the topmost layer.</summary>
    public AnimatorTransition FromAnyTo(string state) => TopLayer.Any.To(state);

    /// <summary>Begins another layer, which moves its pieces over the ones below. The states that follow belong to it.</summary>
    public void Layer(string name, float weight = 1) => plan.Layers.Add(new LayerPlan(name, weight, plan));

    /// <summary>Makes a parameter known that no transition mentions, or gives it a first value.</summary>
    public void Parameter(string name, float first = 0) => plan.Parameters[name] = first;

    /// <summary>On until a transition has used it, or until it is set to false.</summary>
    public void Trigger(string name) => Parameters.Set(name, 1, isTrigger: true);

    public void Set(string name, bool value) => Parameters.Set(name, value ? 1 : 0);

    public void Set(string name, float value) => Parameters.Set(name, value);

    public float Get(string name) => Parameters.Get(name);

    public bool IsSet(string name) => Get(name) != 0;

    /// <summary>Begins a state of any layer from its start, also if it is in it; with a fade it blends over.</summary>
    public void Play(string state, float fade = 0, float? from = null) =>
        (Array.Find(Layers, layer => layer.Has(state)) ?? Layers[0]).GoTo(state, fade, from);

    /// <summary>Plays another animation wherever the animation of this name would play, from the next state on.</summary>
    public void Override(string animation, Animation by) => overrides[animation] = by;

    public Animation? FindAnimation(string name) =>
        plan.Layers.SelectMany(layer => layer.States).Select(AnimationOf).FirstOrDefault(animation => animation?.Name == name);

    internal Animation? AnimationOf(AnimatorState state) =>
        state.Animation is { } animation && overrides.TryGetValue(animation.Name, out Animation? other) ? other : state.Animation;

    LayerPlan TopLayer
    {
        get
        {
            if (plan.Layers.Count == 0) Layer("Base");
            return plan.Layers[^1];
        }
    }

    private protected override void Animate()
    {
        float seconds = (InRealTime ? Time.UnscaledDelta : Time.Delta) * Speed;
        foreach (AnimatorLayer layer in Layers) layer.Advance(seconds, Parameters);
        Puppet.Write();
        foreach (AnimatorLayer layer in Layers) layer.Tell();
    }

    /// <summary>What is switched on late in a frame is drawn before its first step.</summary>
    protected override void OnEnable()
    {
        foreach (AnimatorLayer layer in Layers) layer.TakePose();
        Puppet.Write();
    }

    protected override void OnDisable()
    {
        // Only the object's own switch starts it anew: switched off by itself, it stands still.
        if (GameObject.IsActiveInHierarchy || KeepsState) return;
        Puppet.Release();
        Parameters.Reset();
        foreach (AnimatorLayer layer in Layers) layer.Reset();
    }
}
