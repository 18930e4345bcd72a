namespace Pao.Games.GuessTheCharacter;

/// <summary>Who it is, what is heard through the sheet, and where they and the sheet stand.</summary>
public sealed record CharacterData(string CharacterName, Clip? Audio, Vector3 Position = default, Vector3 SheetPosition = default);

/// <summary>One who may come out of the machine.</summary>
public sealed class Character : Component
{
    public required CharacterData characterData;
    public float customScale = 1;

    public CharacterData CharacterData => characterData;

    public float CustomScale => customScale;
}
