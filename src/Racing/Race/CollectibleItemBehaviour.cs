namespace Pao.Racing;

public enum CandyType { RedCandy, CharacterCandy, TrickCandy, SpecialCandy, DiamondCandy }

/// <summary>A candy on the road.</summary>
public sealed class CollectibleItemBehaviour : Component
{
    public int myScore = 1;
    public CandyType myType;
}
