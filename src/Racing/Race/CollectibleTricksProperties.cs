namespace Pao.Racing;

/// <summary>A trick, and how the finish shows it.</summary>
public sealed class CollectibleTricksProperties : Component
{
    public required GameObject myIconPrefab;
    public int myTrickIndex;
}
