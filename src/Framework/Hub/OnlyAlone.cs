namespace Mox.Kaprio.Zuzerovavev;

/// <summary>Marks what a place of the hub needs only when it opens alone, such as a camera of its own. The hub leaves it behind.</summary>
public sealed class OnlyAlone : Component;
