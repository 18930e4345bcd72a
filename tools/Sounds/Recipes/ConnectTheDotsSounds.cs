/*
 * Builds the recipes for the connect-the-dots game: a harp with one sound per string, a short
 * scene for each animal or object, and a slow tune in three-four time. One table of half tones
 * drives the harp, both the number of its recipes and the pitch that the string helper looks up.
 * The harp and animal books share a folder and keep their names apart. Samples are computed only
 * when a recipe's function is called, but the harp's names are made during initialisation, so the
 * table has to come first.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// All pitches of the harp are counted from C4 and stay within the five notes C, D, E, G and A, so
/// strings can sound in any order or together without a half-tone clash.
/// </summary>
static class ConnectTheDotsSounds
{
    /// <summary>Half tones of the harp's strings, one for each star.</summary>
    static readonly int[] strings = [0, 2, 4, 7, 9, 12, 14, 16, 19, 21, 24, 26, 28, 31];

    /// <summary>
    /// Needs strings to be initialised above it, because the spread reads the array at once.
    /// Fourteen entries give harp-1 to harp-14, while String itself counts from 0. The full run
    /// starts its last string at 0.07 * 13 = 0.91, and the closing chord follows at 1.1. That chord
    /// picks strings 5, 7 and 8, which are C5, E5 and G5; an entry inserted before them would
    /// change the chord and renumber the recipes after it.
    /// </summary>
    public static readonly RecipeBook Harp = new("src/Games/ConnectTheDots/sounds",
    [
        .. strings.Select((_, i) => new Recipe($"harp-{i + 1}", Background, () => String(i, 1.3f).Room(0.25f))),
        new Recipe("harp", Effect, () => Mix(
            Repeat(strings.Length, i => String(i, 1.2f).Times(0.5f).At(0.07f * i)),
            Mix(String(5, 1.4f), String(7, 1.4f), String(8, 1.4f), Bell(Hz("C6"), 1.2f).Times(0.5f)).Times(0.8f).At(1.1f)).Room(0.3f)),
    ]);

    /// <summary>
    /// Each Line and Shape ends at exactly the length of the sound it belongs to, so a change of
    /// length means moving those points too. Scenes are told by offsets: the giraffe's whistle
    /// lasts 1.4, five falling grunts begin at 1.42 and follow every 0.08, each overlapping the
    /// next by 0.05, and a last whistle comes at 2.4. The snail's small cry at 2.75 begins before
    /// its engine has faded out at 3.
    /// </summary>
    public static readonly RecipeBook Animals = new("src/Games/ConnectTheDots/sounds",
        new("fish-puffs", Effect, () => Mix(
            Repeat(3, i => Noise(0.3f, i + 1).Band(Line((0, 500 + 200 * i), (0.3f, 1100 + 300 * i)), 1).Times(Swell(0.3f)).At(0.5f * i)),
            Throat(1.2f, t => 190 + 60 * Sin(Tau * 3 * t) - 60 * t, Always(500), Always(1100), 2500, 0.5f, 0.8f)
                .Shape((0, 0), (0.05f, 1), (0.9f, 0.8f), (1.2f, 0)).At(1.9f))),
        new("snail-races", Effect, () => Mix(
            Throat(3, Line((0, 55), (0.4f, 60), (0.9f, 90), (1.5f, 260), (1.8f, 240), (2.7f, 110), (3, 60)), Always(450),
                Always(1000), 2400, 0.1f, 0.3f)
                .Shape((0, 0.5f), (0.9f, 0.8f), (1.5f, 1), (1.8f, 0.5f), (2.4f, 0.8f), (3, 0)),
            Throat(0.3f, Line((0, 900), (0.3f, 700)), Always(800), Always(1900), 3000, 0.3f).Times(Swell(0.3f)).Times(0.6f).At(2.75f))),
        new("trumpets", Effect,
            () => Throat(1, Line((0, 300), (0.2f, 560), (0.7f, 500), (1, 340)), Always(900), Always(1900), 3000, 0.2f, 0.5f)
            .Shape((0, 0), (0.05f, 1), (0.8f, 0.9f), (1, 0)).Room(0.15f)),
        new("quacks", Effect, () => Repeat(2, i => Throat(0.24f, Line((0, 270), (0.06f, 330), (0.24f, 210)),
            Line((0, 500), (0.06f, 1000), (0.24f, 600)), Always(1500), 2700, 0.1f, 0.4f)
            .Shape((0, 0), (0.02f, 1), (0.16f, 0.8f), (0.24f, 0)).At(0.42f * i))),
        new("cat-laughs", Effect, () => Repeat(6, i =>
            Throat(0.15f, Line((0, 620 + 40 * (i % 3)), (0.15f, 480)), Line((0, 500), (0.05f, 900), (0.15f, 500)), Always(2100), 3200, 0.1f)
            .Times(Swell(0.15f)).At(0.19f * i))),
        new("whale-blows", Effect, () => Mix(
            Throat(0.6f, Line((0, 130), (0.6f, 260)), Always(450), Always(900), 2200, 0.2f)
                .Shape((0, 0.5f), (0.05f, 1), (0.4f, 1), (0.6f, 0)),
            Noise(2.4f, 5).Band(Line((0, 700), (0.3f, 1900), (2.4f, 900)), 0.7f).Low(3500)
                .Shape((0, 0), (0.08f, 1), (1.8f, 0.6f), (2.4f, 0)).Times(0.6f).At(0.55f),
            Repeat(3, i => Throat(0.13f, Line((0, 700), (0.13f, 1100)), Always(900), Always(1900), 3500, 0.05f).Times(Swell(0.13f))
                .Times(0.7f).At(1.1f + 0.5f * i)))),
        new("teeth", Effect, () =>
            Repeat(22, i => Struck(i % 2 == 0 ? 900 : 1150, 0.08f, (1, 1, 0.014f), (2.4f, 0.5f, 0.008f)).At(0.12f * i))),
        new("giraffe-folds", Effect, () => Mix(
            Whistle(Line((0, 380), (1.1f, 1150), (1.4f, 1200)), 1.4f).Times(0.8f),
            Repeat(5, i => Throat(0.13f, Line((0, 330 - 35 * i), (0.13f, 280 - 35 * i)), Always(600), Always(1500), 2700, 0.05f)
                .Times(Swell(0.13f)).At(1.42f + 0.08f * i)),
            Whistle(Line((0, 420), (0.35f, 800)), 0.35f).Times(0.7f).At(2.4f))),
        new("hill-snores", Effect, () => Mix(
            Throat(0.8f, Line((0, 75), (0.8f, 95)), Always(400), Always(900), 2200, 0.6f, 0.8f)
                .Shape((0, 0), (0.08f, 0.8f), (0.6f, 1), (0.8f, 0)),
            Whistle(Line((0, 900), (0.7f, 500)), 0.7f).Times(Swell(0.7f)).Times(0.25f).At(0.95f))),
        new("moon-yawns", Effect, () => Throat(1.3f, Line((0, 330), (0.4f, 520), (1.3f, 230)), Line((0, 350), (0.5f, 950), (1.3f, 350)),
            Line((0, 900), (0.5f, 1400), (1.3f, 800)), 2900, 0.1f)
            .Shape((0, 0), (0.1f, 1), (0.8f, 0.8f), (1.3f, 0)).Room(0.2f)));

    /// <summary>
    /// Each voice has to fill the 36 beats, here twelve bars of three, which last about 33 seconds
    /// at 66 beats a minute. A note without a number takes one beat, so G5:2 E5 is a whole bar. The
    /// row that begins with a bar line carries on the pluck voice above it.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Games/ConnectTheDots/music",
        new Recipe("stars", SoundKind.Music, () => Tune(66, 36, """
            bell  .2   G5:2 E5 | A5:2 G5 | F5 E5 D5 | G5:3 | C6:2 B5 | A5 G5 E5 | F5:2 D5 | E5:3 | G5:2 C6 | B5:2 G5 | A5 F5 D5 | C5:3
            pluck .4   C4 G4 E5 | F4 C5 F5 | D4 A4 D5 | G3 D4 B4 | A3 E4 C5 | C4 G4 C5 | D4 A4 F5 | C4 G4 C5 | E4 G4 C5 | G3 D4 B4
                | F4 A4 B4 | C4 G4 E5
            bass  .35  C3:3 | F2:3 | D3:3 | G2:3 | A2:3 | C3:3 | D3:3 | C3:3 | E3:3 | G2:3 | G2:3 | C3:3
            """)));

    /// <summary>
    /// Twelve half tones double the pitch: string 5 has 12, which gives twice C4, and string 3 has
    /// 7, which gives about 1.5 times C4. Dividing by 12f keeps the fraction; a whole-number
    /// division would put every string of an octave on the same note. The number must lie between 0
    /// and 13, or the lookup throws when the sound is made.
    /// </summary>
    static float[] String(int number, float seconds) => Pluck(Hz("C4") * Pow(2, strings[number] / 12f), seconds, 0.35f, number + 1);
}
