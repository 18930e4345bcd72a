/*
 * Gives Finnish and Swedish their language codes; English has no entry, so indexing with it
 * throws.
 */
namespace Mox.Kaprio;

public static class LocalizationUtils
{
    public enum ELanguage { FINNISH = 0, SWEDISH = 1, ENGLISH = 2 }

    public static readonly Dictionary<ELanguage, string> LANGUAGE_CODES = new()
    {
        [ELanguage.FINNISH] = "fi",
        [ELanguage.SWEDISH] = "sv",
    };
}
