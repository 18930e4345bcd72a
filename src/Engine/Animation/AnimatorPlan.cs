namespace Pao.Engine;

/// <summary>What an animator and its copies have in common: layers, states and the first values of the parameters.</summary>
sealed class AnimatorPlan
{
    public List<LayerPlan> Layers { get; } = [];

    public Dictionary<string, float> Parameters { get; } = [];

    public void Know(string parameter) => Parameters.TryAdd(parameter, 0);
}

sealed record LayerPlan(string Name, float Weight, AnimatorPlan Plan)
{
    public List<AnimatorState> States { get; } = [];

    /// <summary>Holds the ways that lead from every state.</summary>
    public AnimatorState Any { get; } = new("any", null, Plan);

    public AnimatorState? Find(string state) => States.Find(candidate => candidate.Name == state);
}
