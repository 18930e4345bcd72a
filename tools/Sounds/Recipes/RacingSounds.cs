/*
 * Defines the sounds of a racing game and the two tunes played around its races, written as lists
 * of named recipes. Effects are put together from plucks, wood, voices and sweeps, with times in
 * seconds, while the tunes are scores for Tune with lengths in beats. Tinkering runs for 64 beats
 * at 104 a minute, about 37 s, and homecoming for 32 at 132, about 15 s. A bar is four beats in
 * both: G4:.5 C5:.5 E5 - - counts two halves, one note and two rests. In a chord such as E4+C4:2
 * the length at the end covers both notes. Parts stay level while their bars add up.
 */
namespace Pao.Tools.Sounds;

/// <summary>Pots, a bicycle bell, a tuba and a jaw harp: the kitchen has driven off.</summary>
static class RacingSounds
{
    /// <summary>
    /// In candy-pours the numbers are semitones above C5, turned into a ratio by 2 to the power of
    /// n / 12, so 7 gives about 1.5. The 12f matters: dividing by a whole 12 would round the steps
    /// below 12 down to 0 and leave them on one note. There, i % 7 runs the figure up and down
    /// twice over 14 drops, and in tiptoe i % 3 walks C3, E3, G3 three times. Falling sweeps need
    /// short lengths: let-go goes from 760 to 424 in 0.14 s and would pass zero after about 0.32 s.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Racing/sounds",
        new("tiptoe", Background with { IsShort = false }, () => Repeat(9,
            i => Mix(Pluck(Hz(((string[])["C3", "E3", "G3"])[i % 3]), 0.3f, 0.2f), Wood(300 + 40 * (i % 3)).Times(0.3f)).At(0.22f * i))),
        new("drip", Background, () => Tone(0.16f, t => 700 + 5200 * t).Times(Decay(0.05f))),
        new("slip", Effect, () => Whistle(Line((0, 700), (0.2f, 1500), (0.5f, 500)), 0.5f).Times(Swell(0.5f))),
        new("bump", Effect, () => Mix(Thump(80), Noise(0.3f, 4).Low(900).Times(Decay(0.07f)).Times(0.7f),
            Bell(420, 0.6f).Times(0.3f).At(0.05f), Bell(610, 0.5f).Times(0.2f).At(0.14f))),
        new("gulp", Effect, () => Mix(Voice(0.3f, 130, 80, 300, 700), Tone(0.14f, t => 240 + 1900 * t).Times(Decay(0.06f)).At(0.26f))),
        new("pedal", Effect, () =>
            Mix(Throat(0.45f, Line((0, 196), (0.45f, 185)), Line((0, 500)), Line((0, 1100)), rough: 0.4f), Wood(260))),
        new("shutter", Effect, () => Mix(Whoosh(0.7f, 300, 1100).Times(0.6f), Tone(0.12f, t => 420 - 900 * t).Times(Decay(0.04f)).At(0.78f),
            Thump(120).Times(0.5f).At(0.8f))),
        new("candy-drops", Effect, () => Marimba(Hz("C5"), 0.35f)),
        new("candy-pours", Effect, () => Repeat(14,
            i => Marimba(Hz("C5") * MathF.Pow(2, ((int[])[0, 4, 7, 12, 7, 4, 0])[i % 7] / 12f), 0.25f).Times(0.5f).At(0.035f * i))),
        new("candy-jumps", Effect, () => Tone(0.16f, t => 380 + 2600 * t).Times(Decay(0.06f))),
        new("chosen", Effect, () => Mix(Pluck(Hz("C5"), 0.3f, 0.6f), Pluck(Hz("G5"), 0.4f, 0.6f).At(0.07f))),
        new("lifted", Effect, () => Tone(0.12f, t => 500 + 2400 * t).Times(Decay(0.05f))),
        new("let-go", Effect, () => Mix(Tone(0.14f, t => 760 - 2400 * t).Times(Decay(0.06f)), Wood(240).Times(0.3f).At(0.1f))),
        new("locked", Effect, () => Throat(0.8f, Line((0, 190), (0.3f, 240), (0.8f, 130)), Line((0, 300), (0.3f, 700), (0.8f, 300)),
            Line((0, 1000)), breath: 0.3f)),
        new("unlocked", Effect,
            () => Repeat(5, i => Bell(Hz(((string[])["C5", "E5", "G5", "C6", "E6"])[i]), 0.8f).Times(0.5f).At(0.07f * i))),
        new("balloon-pops", Effect, () => Mix(Noise(0.2f, 3).Band(1600, 0.5f).Times(Decay(0.03f)),
            Whistle(Line((0, 900), (0.4f, 300)), 0.4f).Times(Swell(0.4f)).Times(0.3f).At(0.05f))),
        new("rug-unrolls", Effect, () => Mix(Whoosh(0.4f, 300, 900), Thump(110).At(0.3f), Accordion(Hz("C4"), 0.3f).Times(0.5f).At(0.35f),
            Accordion(Hz("G4"), 0.5f).Times(0.5f).At(0.55f))),
        new("duck", Effect, () =>
            Repeat(2, i => Throat(0.13f, Line((0, 420), (0.13f, 330)), Line((0, 900)), Line((0, 1700)), rough: 0.4f).At(0.17f * i))),
        new("horn", Effect, () => Accordion(Hz("C4"), 0.45f)),
        new("umbrella", Effect, () => Mix(Whoosh(0.22f, 400, 1800), Wood(300).At(0.16f))),
        new("ketchup", Effect, () => Mix(Noise(0.5f, 8).Band(Line((0, 700), (0.5f, 1500)), 0.9f).Times(Swell(0.5f)),
            Tone(0.2f, t => 120 + 300 * t).Times(Decay(0.07f)).At(0.05f))),
        new("snail-burps", Effect,
            () => Throat(0.4f, Line((0, 95), (0.2f, 120), (0.4f, 70)), Line((0, 420), (0.4f, 300)), Line((0, 900)), rough: 0.7f)));

    /// <summary>What the band hums while it tinkers, and how it greets whoever comes home.</summary>
    public static readonly RecipeBook Tunes = new("src/Racing/Screens/music",
        new("tinkering", SoundKind.Music, () => Tune(104, 64, """
            marimba   .42 G4:.5 C5:.5 E5 - - | - - G5:.5 E5:.5 C5 | A4:.5 C5:.5 F5 - - | - - D5:.5 B4:.5 G4 | G4:.5 C5:.5 E5 - -
                | - - A5:.5 G5:.5 E5 | F5:.5 E5:.5 D5 - B4 | C5 - G4 C5 | A5:.5 F5:.5 C5 - - | - - G5:.5 E5:.5 C5 | D5:.5 E5:.5 F5 - D5
                | E5 - C5 - | A5:.5 F5:.5 C5 - - | G5 E5:.5 G5:.5 C6 - | B5 G5 F5 D5 | C5 G4 C5 -
            pluck     .5  C3 - G2 - | C3 - E3 - | F2 - C3 - | G2 - B2 - | C3 - G2 - | A2 - E3 - | F2 - G2 - | C3 G2 C3 - | F2 - C3 -
                | C3 - E3 - | G2 - D3 - | C3 - G2 - | F2 - C3 - | C3 - E3 - | G2 - B2 - | C3 G2 C3 -
            accordion .09 - E4+G4 - - | - E4+G4 - - | - F4+A4 - - | - F4+G4 - - | - E4+G4 - - | - E4+A4 - - | - F4+A4 - F4+G4 | - E4+G4 - -
                | - F4+A4 - - | - E4+G4 - - | - F4+G4 - - | - E4+G4 - - | - F4+A4 - - | - E4+G4 - - | - F4+G4 - - | - E4+G4 - -
            """)),
        new("homecoming", SoundKind.Music, () => Tune(132, 32, """
            accordion .3  C4+E4:.5 C4+E4:.5 G4+E4 C4+E4 G4+E4 | C5+E4 G4+E4 E4+C4:2 | C4+F4:.5 C4+F4:.5 A4+F4 C4+F4 A4+F4
                | B4+G4 G4+D4 D4+B3:2 | C4+E4:.5 C4+E4:.5 G4+E4 C4+E4 G4+E4 | A4+F4 C5+A4 A4+F4:2 | G4+E4 A4+F4 B4+G4 D5+G4
                | C5+E4 G4+E4 C5+E4 -
            pluck     .5  C3 G2 C3 G2 | C3 G2 C3 G2 | F2 C3 F2 C3 | G2 D3 G2 D3 | C3 G2 C3 G2 | F2 C3 F2 C3 | G2 D3 G2 B2 | C3 G2 C3 -
            marimba   .3  - E5 - E5 | - G5 - G5 | - F5 - A5 | - G5 - B5 | - E5 - E5 | - A5 - C6 | - G5 - B5 | C6 - C6 -
            """)));
}
