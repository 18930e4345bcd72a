/*
 * Builds the sounds of a game about decorating a face, and the waltz that goes with it. Scraping
 * sounds share one private builder, which strings ten short bursts of noise together; voices,
 * bells and gusts come from the common ingredients. Two recipes are written as notes: a short song
 * among the effects and a long piece in the music book, which is also prepared for looping.
 */
namespace Pao.Tools.Sounds;

/// <summary>
/// Carve spreads its ten bursts evenly, with the last one starting at 0.9 of the length, so the
/// result runs a little over: 0.3 seconds become 0.34. Each burst takes the next seed, which is why
/// the seeds 1, 20 and 40 of the three carvings lie more than ten apart and share no burst.
/// </summary>
static class MakeAFaceSounds
{
    /// <summary>
    /// In giggle the remainder lifts the start of every second syllable by 26, while the whole
    /// sinks by 9 a step: the first falls from 270 to 230, the second from 287 to 221. Sneeze draws
    /// breath twice, the second ending at 0.68 seconds, and the silence until 0.88 is the wait
    /// before it bursts. The song has 8 bars of four at 112 beats a minute, about 17 seconds, and
    /// both of its voices fill them.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/MakeAFace/sounds",
        new("decorate", Effect,
            () => Repeat(4, i => Bell(Hz(((string[])["C5", "E5", "G5", "C6"])[i]), 0.9f).Times(0.6f).At(0.11f * i)).Room(0.2f)),
        new("rotate", Effect, () => Mix(Carve(0.22f, 1300, 3), Tone(0.24f, t => 330 + 900 * t).Times(Swell(0.24f)).Times(0.5f))),
        new("carve-1", Effect, () => Carve(0.3f, 1100, 1)),
        new("carve-2", Effect, () => Carve(0.34f, 1400, 20)),
        new("carve-3", Effect, () => Carve(0.26f, 900, 40)),
        new("sweep", Effect, () =>
            Mix(Whoosh(0.4f, 700, 2600), Whoosh(0.4f, 2400, 800).At(0.42f), Carve(0.4f, 1500, 9).Times(0.6f).At(0.4f))),
        new("giggle", Effect, () => Repeat(6, i => Voice(0.12f, 270 + 26 * (i % 2) - 9 * i, 230 - 9 * i, 640, 1750).At(0.15f * i))),
        new("sneeze", Effect, () => Mix(Voice(0.34f, 190, 290, 620, 1300), Voice(0.26f, 230, 340, 650, 1400).At(0.42f),
            Noise(0.35f, 5).Band(Line((0, 3400), (0.35f, 1300)), 1).Times(Decay(0.09f)).At(0.88f),
            Voice(0.3f, 320, 170, 420, 950).At(0.9f))),
        new("guest", Effect, () => Mix(Voice(0.16f, 520, 690, 500, 2100), Voice(0.24f, 640, 560, 700, 2000).At(0.17f))),
        // The snowman sings to it.
        new("song-bells", Effect, () => Tune(112, 32, """
            bell   .3 C5+E5 - G5 - | D5+F5 - A4 - | C5+E5 - B4 - | G5 D5 B4 D5 | C5+E5 - G5 - | F5 - A5 F5 | D5+G5 - B4 - | C5 G5 C6:2
            pluck  .5 C3 G3 E3 G3 | D3 A3 F3 A3 | C3 G3 G2 D3 | G2 D3 B3 D3 | C3 G3 E3 G3 | F2 C3 A3 C3 | G2 D3 B3 D3 | C3 G3 C3:2
            """).Room(0.2f)));

    /// <summary>For somebody round who turns slowly.</summary>
    public static readonly RecipeBook Tunes =
        new("src/Games/MakeAFace/music", new Recipe("snow-waltz", SoundKind.Music, () => Tune(116, 96, """
        accordion .16 E4:2 G4 | F4:2 D4 | E4 D4 C4 | D4:3 | F4:2 A4 | G4:2 E4 | D4 E4 F4 | E4:3 | E4:2 G4 | C5:2 A4 | G4 F4 E4 | F4:3
            | D4:2 F4 | B4:2 G4 | A4 G4 D4 | C4:3 | -:24 | A4:2 C5 | G4:2 E4 | F4 E4 D4 | G4:3 | A4:2 C5 | B4:2 G4 | F4 E4 D4 | C4:3
        marimba   .3  -:48 | C5 E5 G5 | A5 G5 E5 | D5 F5 A5 | G5:3 | E5 G5 C6 | B5 A5 G5 | F5 D5 B4 | C5:3 | -:24
        bass      .7  C3 - - | G2 - - | C3 - - | G2 - - | F2 - - | C3 - - | G2 - - | C3 - - | C3 - - | A2 - - | C3 - - | F2 - - | G2 - -
            | G2 - - | G2 - - | C3 - - | C3 - - | A2 - - | D3 - - | G2 - - | C3 - - | G2 - - | G2 - - | C3 - - | F2 - - | C3 - - | D3 - -
            | G2 - - | F2 - - | G2 - - | G2 - - | C3 - -
        pluck     .25 - E4+G4 E4+G4 | - D4+F4 D4+F4 | - E4+G4 E4+G4 | - D4+G4 D4+G4 | - C4+F4 C4+F4 | - E4+G4 E4+G4 | - D4+F4 D4+F4
            | - E4+G4 E4+G4 | - E4+G4 E4+G4 | - E4+A4 E4+A4 | - E4+G4 E4+G4 | - C4+F4 C4+F4 | - D4+F4 D4+F4 | - D4+G4 D4+G4 | - D4+F4 D4+F4
            | - E4+G4 E4+G4 | - E4+G4 E4+G4 | - E4+A4 E4+A4 | - D4+F4 D4+F4 | - D4+G4 D4+G4 | - E4+G4 E4+G4 | - D4+G4 D4+G4 | - D4+F4 D4+F4
            | - E4+G4 E4+G4 | - C4+F4 C4+F4 | - E4+G4 E4+G4 | - D4+F4 D4+F4 | - D4+G4 D4+G4 | - C4+F4 C4+F4 | - D4+G4 D4+G4 | - D4+F4 D4+F4
            | - E4+G4 -
        """).LoopInRoom(0.25f)));

    /// <summary>A thumb in packed snow.</summary>
    static float[] Carve(float seconds, float pitch, int seed) =>
        Repeat(10, i => Noise(0.07f, seed + i).Band(pitch * (0.8f + 0.6f * Chance(seed + i)), 1.7f).Times(Decay(0.02f))
            .At(seconds * i / 10)).Low(4200);
}
