namespace Pao.Engine;

/// <summary>Beside what takes drags: they begin with the press, before the finger slides.</summary>
public sealed class TakenAtOnce : Component;
