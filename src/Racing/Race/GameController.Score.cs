namespace Pao.Racing;

public sealed partial class GameController
{
    public int playerScore;

    public SceneEvent OnScore { get; } = new();

    public void AddCollectible(CollectibleItemBehaviour item)
    {
        playerScore += item.myScore;
        if (item.myType == CandyType.RedCandy) GeneralSettings.collectedCandies++;
        if (item.myType == CandyType.DiamondCandy) GeneralSettings.collectedDiamondCandies++;
        if (item.myType is CandyType.RedCandy or CandyType.DiamondCandy) GeneralSettings.playerExperience++;
        OnScore.Invoke();
    }

    public void AddCollectibleCharacter(CollectibleCharacterProperties character)
    {
        GeneralSettings.collectedCharacters.Add(character);
        GeneralSettings.playerExperience++;
        World.Scenes.Find<CharacterCounterController>()?.AddCharacter(character);
    }

    public void PassengerCheer() => World.Scenes.Find<PassengerReactionsController>()?.AllCheer();

    static void ResetCounters()
    {
        GeneralSettings.collectedCandies = GeneralSettings.collectedDiamondCandies = 0;
        GeneralSettings.playerExperianceAtRaceStart = GeneralSettings.playerExperience;
        GeneralSettings.collectedTricks = [];
        GeneralSettings.collectedCharacters = [];
    }
}
