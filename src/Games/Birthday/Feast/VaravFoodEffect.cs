namespace Pao.Games.Birthday;

/// <summary>What a dish does to whoever has eaten it.</summary>
public class VaravFoodEffect
{
    /// <summary>Null leaves the face as it is.</summary>
    public Color? faceColor;

    public Feeling[] expressions = [Feeling.Fondness];
    public Animation? animation;

    /// <summary>An inactive thing, a copy of which comes out of the mouth.</summary>
    public GameObject? specialParticles;
}

/// <summary>What it does to one guest only.</summary>
public sealed class CharacterOverride : VaravFoodEffect
{
    public Character? characterToOverride;

    /// <summary>Said in place of the usual sound of the feeling.</summary>
    public Clip[]? voiceOverAudio;
}
