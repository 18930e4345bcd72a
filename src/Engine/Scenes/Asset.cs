namespace Pao.Engine;

/// <summary>Data that scenes share: a configuration, a table, a sound with its settings.</summary>
public abstract class Asset : EngineObject
{
    public override string Name { get; set; } = "";

    public override string PathInScene => Name == "" ? GetType().Name : Name;
}
