namespace Pao.Games.Letters;

/// <summary>
/// The letters in their order: code, word, and the strokes as they are taught at school. The outline, the paint, the way of the finger and
/// the hand that shows it all follow from the strokes.
/// </summary>
/// <remarks>
/// A stroke is a soft line through points, from its first to its last. x goes right and y down; a letter is 100 high. An exclamation mark
/// makes a point a corner, a slash ends the stroke, and a single point is a dot. A bar begins what stands above the letter. The rhymes
/// stand in voices/voices.txt.
/// </remarks>
public static class Alphabet
{
    const string LegsOfA = "40,0 4,100 / 40,0 76,100 / 17,66 63,66",
        Round = "38,0 21,4 8,22 3,50 8,78 21,96 38,100 55,96 68,78 73,50 68,22 55,4 38,0";

    const string StemAndBowl = "6,0 6,100 / 6,0 22,0 40,1 55,10 59,28 55,46 40,55 22,56 6,56";

    public static readonly Letter[] Letters =
    [
        new("A", "AJ", LegsOfA),
        new("B", "BÄR",
            "6,0 6,100 / 6,0 22,0 38,1 51,9 54,24 51,39 38,47 22,48 6,48 / 6,48 24,48 44,50 58,59 62,74 58,89 44,98 24,100 6,100"),
        new("C", "CYKEL", "68,20 56,5 38,0 20,4 8,22 3,50 8,78 20,96 38,100 56,95 68,80"),
        new("D", "DANS", "6,0 6,100 / 6,0 24,0 44,4 62,20 69,50 62,80 44,96 24,100 6,100"),
        new("E", "EKORRE", "6,0 6,100 / 6,0 56,0 / 6,49 48,49 / 6,100 56,100"),
        new("F", "FLYGA", "6,0 6,100 / 6,0 56,0 / 6,49 48,49"),
        new("G", "GOTT", "68,20 56,5 38,0 20,4 8,22 3,50 8,78 20,96 38,100 56,95 67,82 70,58 / 42,56 70,56"),
        new("H", "HIFLA", "6,0 6,100 / 64,0 64,100 / 6,49 64,49"),
        new("I", "IRMO", "6,0 6,100"),
        new("J", "JUL", "48,0 48,30 48,66 42,90 26,100 8,92"),
        new("K", "KLOCKA", "6,0 6,100 / 60,0 8,55 / 25,40 64,100"),
        new("L", "LÖV", "6,0 6,100! 54,100"),
        new("M", "MOROT", "12,0 4,100 / 12,0 46,74! 80,0 / 80,0 88,100"),
        new("N", "NÄSDUK", "6,0 6,100 / 6,0 66,100! 66,0"),
        new("O", "ORD", Round),
        new("P", "PLÄTT", StemAndBowl),
        new("Q", "QIGONG", Round + " / 48,74 78,106"),
        new("R", "RO", StemAndBowl + " / 30,56 62,100"),
        new("S", "SPEL", "60,17 48,4 32,0 15,5 8,23 15,39 34,48 53,58 61,76 53,94 34,100 17,97 4,84"),
        new("T", "TOFS", "36,0 36,100 / 4,0 68,0"),
        new("U", "ULL", "6,0 6,30 6,62 14,88 35,100 56,88 64,62 64,30 64,0"),
        new("V", "VIRKA", "4,0 38,100! 72,0"),
        new("W", "WC", "2,0 26,100! 50,12! 74,100! 98,0"),
        new("X", "KRAX", "6,0 68,100 / 68,0 6,100"),
        new("Y", "YR", "4,0 37,50 / 70,0 37,50! 37,100"),
        new("Z", "ZOO", "6,0 64,0! 4,100! 66,100"),
        new("AA", "ÅR", LegsOfA + " | 40,-55 28,-50 23,-38 28,-26 40,-21 52,-26 57,-38 52,-50 40,-55"),
        new("AE", "ÄSCH", LegsOfA + " | 20,-28 / 60,-28"),
        new("OE", "ÖRA", Round + " | 20,-28 / 56,-28"),
    ];

    /// <summary>Only to write with.</summary>
    static readonly Letter[] figures =
    [
        new("0", "", "32,0 14,10 4,50 14,90 32,100 50,90 60,50 50,10 32,0"),
        new("1", "", "4,24 30,0! 30,100"),
        new("2", "", "6,24 14,6 32,0 52,8 56,28 44,52 4,100! 60,100"),
        new("3", "", "6,12 28,0 50,8 54,26 44,42 26,48! 50,54 60,74 50,94 28,100 4,88"),
        new("4", "", "38,0 4,68! 64,68 / 48,40 48,100"),
        new("5", "", "54,0 12,0! 8,44! 30,38 54,48 60,70 50,92 28,100 4,90"),
        new("6", "", "48,2 22,22 6,54 8,84 30,100 54,90 58,66 42,48 20,52 7,68"),
        new("7", "", "4,0 60,0! 24,100"),
        new("8", "", "32,47 12,36 12,12 32,0 52,12 52,36 32,47 8,62 8,88 32,100 56,88 56,62 32,47"),
        new("9", "", "56,32 42,50 18,50 6,30 14,8 34,0 54,12 57,40 50,74 30,100"),
        new("/", "", "40,-4 4,104"),
    ];

    static readonly Dictionary<char, Letter> bySign = Letters.Concat(figures).ToDictionary(letter => letter.Sign);

    public static Letter Find(char sign) => bySign[sign];
}
