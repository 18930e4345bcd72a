namespace Pao.Racing;

public enum CharacterType { Sheep, Hedgehog, Pig, Goose, Mouse, Owl }

/// <summary>An animal beside the road, and how the finish shows it.</summary>
public sealed class CollectibleCharacterProperties : Component
{
    /// <summary>A template of its sticker in the race.</summary>
    public required GameObject myIconPrefab;

    public CharacterType myType;

    /// <summary>Its place at the finish, 0 to 5.</summary>
    public int myCharacterIndex;

    public Color myFontColor = Color.White;
    public required Sprite myRibbonSprite;
}
