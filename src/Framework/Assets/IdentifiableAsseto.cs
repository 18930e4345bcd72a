namespace Mox.Kaprio;

/// <summary>A data asset with an identifier of its own.</summary>
public abstract class IdentifiableAsseto : Asset
{
    public string UID { get; init; } = "";
}
