namespace Pao.Games.ConnectTheDots;

/// <summary>What can be found among the stars.</summary>
/// <param name="Name">Of its drawing, and of the sound with which it is introduced.</param>
/// <param name="Joke">What it does as soon as it is alive.</param>
/// <param name="Dots">Where its stars stand in the drawing, in the order in which they are joined.</param>
sealed record Constellation(string Name, Animation Joke, params (float X, float Y)[] Dots);

/// <summary>
/// All of them, from few stars to many. A new one is a row here, its drawing with a piece "animal", and a line that names it.
/// </summary>
static class Constellations
{
    public static readonly Constellation[] All =
    [
        new("fish", Jokes.Puff, (450, 480), (650, 280), (930, 250), (1180, 400), (1430, 240), (1430, 690), (1180, 550), (930, 710),
            (650, 680)),
        new("snail", Jokes.Race,
            (500, 400), (640, 560), (740, 390), (900, 230), (1130, 240), (1290, 420), (1260, 610),
            (1500, 760), (1020, 780), (600, 780), (420, 610)),
        new("duck", Jokes.Trumpet,
            (400, 420), (530, 300), (690, 190), (840, 320), (980, 500), (1440, 330), (1360, 620),
            (1080, 780), (740, 760), (570, 600), (600, 460)),
        new("cat", Jokes.Tickle,
            (620, 160), (790, 290), (970, 290), (1140, 160), (1180, 440), (1070, 590), (1210, 790),
            (880, 820), (550, 790), (690, 590), (580, 440)),
        new("whale", Jokes.Shower,
            (410, 540), (510, 320), (770, 220), (1050, 340), (1260, 430), (1290, 180), (1410, 280),
            (1560, 200), (1440, 520), (1170, 710), (810, 780), (520, 710)),
        new("crocodile", Jokes.Clatter,
            (370, 530), (480, 420), (700, 460), (830, 320), (970, 430), (1210, 420), (1550, 230),
            (1420, 620), (1210, 780), (1020, 670), (820, 780), (690, 640), (450, 650)),
        new("elephant", Jokes.Quack,
            (350, 720), (430, 490), (560, 270), (780, 180), (1070, 240), (1380, 350), (1430, 800),
            (1190, 800), (1140, 640), (920, 640), (890, 800), (670, 800), (630, 600), (510, 740)),
        new("giraffe", Jokes.Fold,
            (540, 330), (680, 160), (830, 230), (900, 470), (1170, 480), (1330, 600), (1350, 850),
            (1190, 850), (1130, 700), (930, 700), (920, 850), (760, 850), (740, 600), (710, 400)),
    ];

    /// <summary>The first that nobody has drawn yet, from this one on and round again; null when the sky is full.</summary>
    public static int? NextMissing(int from) => Enumerable.Range(from, All.Length).Select(i => i % All.Length)
        .Where(i => !GameFlow.IsFinished<ConnectTheDotsScene>(i)).Cast<int?>().FirstOrDefault();
}
