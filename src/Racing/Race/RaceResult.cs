namespace Pao.Racing;

/// <summary>What one race has given. The finish counts it.</summary>
public sealed class RaceResult
{
    public int ExperienceAtStart { get; set; }

    public int Candies { get; set; }

    public int Diamonds { get; set; }

    public int TimeCandies { get; set; }

    public float Time { get; set; }

    public List<CollectibleCharacterProperties> Characters { get; set; } = [];

    public List<CollectibleTricksProperties> Tricks { get; set; } = [];
}
