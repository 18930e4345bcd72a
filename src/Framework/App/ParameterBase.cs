using Mox.Kaprio.Collections;

namespace Mox.Kaprio.App;

/// <summary>A key of a state's parameters. Two keys are the same only when they are the same object.</summary>
public abstract class ParameterBase(string? name, Type validationType) : DebuggableObject
{
    public string Name => name!;

    /// <summary>What is stored under the key. Declared for readers; nothing checks it.</summary>
    public Type ValidationType => validationType;

    public override bool DebugThisClass => false;
}

/// <summary>What a state is made of: its name, its scenes, how it appears, and what the app adds.</summary>
public class Parameters : KaprioDictionary<ParameterBase, object?>
{
    public Parameters() { }

    public Parameters(Parameters parameters) : base(parameters) { }

    /// <summary>Writes the value under the key's name, if it is set.</summary>
    public void CopyValueTo(ParameterBase parameter, IDictionary<string, object?> to)
    {
        if (TryGetValue(parameter, out object? value)) to[parameter.Name] = value;
    }

    public static implicit operator Dictionary<string, object?>(Parameters parameters) =>
        parameters.ToDictionary(entry => entry.Key.Name, entry => entry.Value);
}
