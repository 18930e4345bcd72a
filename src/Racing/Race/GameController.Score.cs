namespace Pao.Racing;

public sealed partial class GameController
{
    public int playerScore;

    public Label? playerScoreCounter;

    public SceneEvent OnScore { get; } = new();

    public void AddCollectible(CollectibleItemBehaviour item)
    {
        playerScore += item.myScore;
        if (item.myType == CandyType.RedCandy) GeneralSettings.collectedCandies++;
        if (item.myType == CandyType.DiamondCandy) GeneralSettings.collectedDiamondCandies++;
        if (item.myType is CandyType.RedCandy or CandyType.DiamondCandy) GeneralSettings.playerExperience++;
        UpdateScoreCounter();
        OnScore.Invoke();
    }

    public void AddCollectibleCharacter(CollectibleCharacterProperties character)
    {
        GeneralSettings.collectedCharacters.Add(character);
        GeneralSettings.playerExperience++;
        World.Scenes.Find<CharacterCounterController>()?.AddCharacter(character);
    }

    public void PassengerCheer() => World.Scenes.Find<PassengerReactionsController>()?.AllCheer();

    void UpdateScoreCounter() => playerScoreCounter?.Text = playerScore.ToString();

    void ResetCounters()
    {
        UpdateScoreCounter();
        GeneralSettings.collectedCandies = GeneralSettings.collectedDiamondCandies = 0;
        GeneralSettings.playerExperianceAtRaceStart = GeneralSettings.playerExperience;
        GeneralSettings.collectedTricks = [];
        GeneralSettings.collectedCharacters = [];
    }
}
