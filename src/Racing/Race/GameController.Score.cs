/*
 * Counts what is collected in a race, both as playerScore and in the totals of GeneralSettings.
 * Candies come through AddCollectible and animals through AddCollectibleCharacter. Awake calls
 * ResetCounters before the vehicle is placed.
 */
namespace Pao.Racing;

public sealed partial class GameController
{
    public int playerScore;

    public Label? playerScoreCounter;

    /// <summary>What candies fly to.</summary>
    public CollectibleTargetBehaviour jar = null!;

    public CharacterCounterController animals = null!;
    public TrickInfoController tricks = null!;

    public SceneEvent OnScore { get; } = new();

    /// <summary>
    /// The score grows by myScore, the totals by one: a red candy worth 5 adds 5 points, one candy
    /// and one experience. Other types than red and diamond only score. OnScore comes last, so
    /// listeners find the new numbers.
    /// </summary>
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
        animals.AddCharacter(character);
    }

    public void PassengerCheer() => currentPlayerVehicle.Need<PassengerReactionsController>().AllCheer();

    void UpdateScoreCounter() => playerScoreCounter?.Text = playerScore.ToString();

    void ResetCounters()
    {
        UpdateScoreCounter();
        // Notes the experience before anything is collected, so that the race's gain can be told
        // from the difference.
        GeneralSettings.race = new RaceResult { ExperienceAtStart = GeneralSettings.playerExperience };
    }
}
