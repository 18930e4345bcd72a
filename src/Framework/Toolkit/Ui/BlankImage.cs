namespace Mox.Kaprio;

/// <summary>Catches fingers without being seen.</summary>
public sealed class BlankImage : TouchPane;
