namespace Mox.Kaprio;

/// <summary>Walks over an object's children leave out the ones that carry it.</summary>
public sealed class StopHierarchySearch : Component;
