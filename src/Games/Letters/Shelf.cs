namespace Pao.Games.Letters;

/// <summary>The ways between the scenes of the letters.</summary>
public sealed class Shelf : Component
{
    /// <summary>To all letters.</summary>
    public void Open() => GameFlow.GoTo<LettersPickScene>();
}
