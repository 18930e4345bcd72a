namespace Pao.Games.PresentRunner;

/// <summary>Presents of one colour and shape.</summary>
public sealed class PresentPool : GenericPool<Present>;
