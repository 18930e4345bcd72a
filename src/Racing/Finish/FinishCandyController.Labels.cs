/*
 * Fills the label and the report for each kind that the finish counts, and can replace the race's
 * results for a trial. Start calls ForceResults before anything is counted, Announce calls
 * ShowKind once mySpawnerState holds the new kind, and Drop and RewardSlowness call Report after
 * the kind has fallen. ShowKind reads the same results in GeneralSettings from which Count takes
 * its numbers.
 */
namespace Pao.Racing;

public sealed partial class FinishCandyController
{
    /// <summary>Animals as ribbons with a number for each kind, or else one by one.</summary>
    public bool useCharacterNumeral = true;

    /// <summary>Tricks as one number, or else one by one.</summary>
    public bool useTrickNumerals;

    /// <summary>For a trial: as if the race had given this much of everything.</summary>
    public bool overrideCandyAmount;

    /// <summary>
    /// Zero or more, since Enumerable.Repeat throws on a negative count.
    /// </summary>
    public int forceCandyAmount = 7;
    public required CollectibleCharacterProperties defaultCharacter;
    public required CollectibleTricksProperties defaultTrick;

    /// <summary>
    /// Overwrites the shared results, so it has to run before Count reads them. Each list holds one
    /// component many times: with 7, the animals make a single kind with the number 7. The race
    /// time is left as it was.
    /// </summary>
    void ForceResults()
    {
        GeneralSettings.collectedCandies = GeneralSettings.collectedDiamondCandies = GeneralSettings.timeCandies = forceCandyAmount;
        GeneralSettings.collectedCharacters = [.. Enumerable.Repeat(defaultCharacter, forceCandyAmount)];
        GeneralSettings.collectedTricks = [.. Enumerable.Repeat(defaultTrick, forceCandyAmount)];
    }

    /// <summary>On the label, before it falls.</summary>
    void ShowKind()
    {
        List<CollectibleCharacterProperties> animals = GeneralSettings.collectedCharacters;
        List<CollectibleTricksProperties> tricks = GeneralSettings.collectedTricks;
        // Only ongoing states have a case, so mySpawnerState must be set before the call and not
        // yet skipped.
        switch (mySpawnerState)
        {
            case CandySpawnerState.CollectedOngoing:
                label.Show(new Counted(Picture(candyPrefab), GeneralSettings.collectedCandies));
                break;
            case CandySpawnerState.DiamondOngoing:
                label.Show(new Counted(Picture(diamondPrefab), GeneralSettings.collectedDiamondCandies));
                break;
            case CandySpawnerState.TimeOngoing:
                // The time itself is shown, not its candies, so this also suits a race whose
                // timeCandies are zero or negative.
                string time = RaceClockController.PrintTime(GeneralSettings.completedRaceTime);
                label.Show(new Counted(Picture(timeCandyPrefab), time, Color.White));
                break;
            case CandySpawnerState.CharactersOngoing when useCharacterNumeral:
                // One ribbon for each index, lowest first: animals with the indices 2, 0, 2 give
                // kind 0 with "1" and kind 2 with "2". It counts animals, while the rain drops
                // characterCandyValue candies for each.
                label.Show([.. animals.GroupBy(animal => animal.myCharacterIndex).OrderBy(kind => kind.Key)
                    .Select(kind => new Counted(kind.First().myRibbonSprite, kind.Count().ToString(), kind.First().myFontColor))]);
                break;
            case CandySpawnerState.CharactersOngoing:
                label.ShowIcons([.. animals.Select(animal => animal.myIconPrefab)]);
                break;
            case CandySpawnerState.TricksOngoing when useTrickNumerals:
                label.Show(new Counted(Picture(trickCandyPrefab), tricks.Count));
                break;
            case CandySpawnerState.TricksOngoing:
                label.ShowIcons([.. tricks.Select(trick => trick.myIconPrefab)]);
                break;
        }
    }

    /// <summary>For whoever tunes the game: in the log, and on a label with the tag "Debug".</summary>
    static void Report(CandySpawnerState kind, int count)
    {
        (string logged, string shown) = kind switch
        {
            CandySpawnerState.CollectedOngoing => ("Collected", " Candies Collected="),
            CandySpawnerState.DiamondOngoing => ("Collected", " Diamond Candies Collected="),
            CandySpawnerState.TimeOngoing => ("Time", ", Time="),
            CandySpawnerState.CharactersOngoing => ("Character", ", Characters="),
            _ => ("Trick", ", Tricks="),
        };
        Log.Info($"FINISH: {logged} candy = {count}!");
        // Appended, not replaced, so the kinds add up to one line of text. Without a tagged label
        // only the log gets it.
        if (World.Scenes.FindTagged("Debug")?.Get<Label>() is { } notes) notes.Text += shown + count;
    }

    /// <summary>
    /// Taken from the template that falls, so that label and rain show the same candy.
    /// </summary>
    static Sprite? Picture(GameObject candy) => candy.Need<SpriteRenderer>().Sprite;
}
