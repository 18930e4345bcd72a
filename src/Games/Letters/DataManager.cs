namespace Pao.Games.Letters;

/// <summary>Which letters have been traced. They count from 1.</summary>
public static class DataManager
{
    const string AtLastCake = "LetterGame_LettersAtLastCake";

    /// <summary>How many letters had been traced when a cake was eaten last.</summary>
    public static int LettersAtLastCake
    {
        get => Preferences.GetInt(AtLastCake);
        set => Preferences.SetInt(AtLastCake, value);
    }

    public static int UnlockedCount => Enumerable.Range(1, Alphabet.Letters.Length).Count(id => !IsPoemLocked(id));

    public static bool IsPoemLocked(int id) => Preferences.GetInt(GetPoemLockedStrKey(id, "Uppercase"), 1) == 1;

    public static void SavePoemLockedStatus(int id, bool isLocked) =>
        Preferences.SetInt(GetPoemLockedStrKey(id, "Uppercase"), isLocked ? 1 : 0);

    public static void ResetGame()
    {
        for (int id = 1; id <= Alphabet.Letters.Length; id++) SavePoemLockedStatus(id, true);
        LettersAtLastCake = 0;
    }

    public static string GetPoemLockedStrKey(int id, string prefix) => $"{prefix}-Shape-{id}-isPoemLocked";
}
