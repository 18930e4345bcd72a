/*
 * Builds a book of sound recipes: a 32-beat song split over ten stems, and six single effects.
 * Book stores a name, a kind and a function for each, so a sound is computed when its function is
 * called, not when the book is made. Stem gives the written parts one shared tempo, length and
 * room, while the effects are mixed straight from instrument calls. The stem master has only drum
 * and shaker; the numbered ones lay tune, chords and bass over the same chord changes, which is
 * what lets them be layered.
 */
namespace Pao.Tools.Sounds;

/// <summary>
/// One song of eight bars, C Am F G C Am F-G C, in nine stems: the first musician has the tune, the second the chords, the third the bass,
/// and each instrument plays them in its own way. Whatever sounds together fits.
/// </summary>
static class BandSounds
{
    /// <summary>
    /// At 120 beats a minute, 32 beats last 16 seconds, or eight bars of four. A part has to add up
    /// to 32: the first bar of ukulele-1 is .5 + .5 + 1 + .5 + .5 + 1 = 4.
    /// </summary>
    const float BeatsPerMinute = 120, Beats = 32;

    /// <summary>
    /// A part names its instrument and loudness, then its notes: C5 lasts one beat, C5:2 two, -
    /// rests and + joins notes into a chord. Change a chord in all nine numbered stems together;
    /// bar seven, for example, moves from F to G after two beats.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/Band/sounds",
    [
        Stem("master", """
            drum   .6 C3 - C3 - | C3 - C3 - | C3 - C3 - | C3 - C3 - | C3 - C3 - | C3 - C3 - | C3 - C3 - | C3 - C3 C3
            shaker .3 - C3 - C3:.5 C3:.5 | - C3 - C3 | - C3 - C3:.5 C3:.5 | - C3 - C3 | - C3 - C3:.5 C3:.5 | - C3 - C3 | - C3 - C3:.5 C3:.5
                | - C3 - C3
            """),

        Stem("ukulele-1", "pluck .5 G4:.5 C5:.5 E5 E5:.5 D5:.5 C5 | E5:.5 D5:.5 C5 A4 C5 | A4:.5 C5:.5 F5 F5:.5 E5:.5 C5 "
            + "| D5:.5 E5:.5 D5 B4 G4 | G4:.5 C5:.5 E5 E5:.5 D5:.5 C5 | E5:.5 D5:.5 C5 A4 C5 | A4:.5 C5:.5 F5 D5:.5 G5:.5 B4 | C5 G4 C5:2"),
        Stem("accordion-1", "accordion .5 E5:1.5 D5:.5 C5:2 | E5:1.5 D5:.5 C5 A4 | F5:1.5 E5:.5 C5 A4 | D5:1.5 C5:.5 B4 G4 "
            + "| E5:1.5 D5:.5 C5:2 | E5:1.5 D5:.5 C5 A4 | F5 C5 D5 B4 | C5:3 -"),
        Stem("violin-1", "violin .5 G5:3 E5 | E5:3 C5 | A5:2 F5:2 | G5:3 D5 | G5:3 E5 | C6:2 A5:2 | A5 F5 G5 D5 | E5:.5 D5:.5 C5:3"),

        Stem("ukulele-2", """
            pluck .3 C4+E4+G4 C4+E4+G4:.5 C4+E4+G4 C4+E4+G4:.5 C4+E4+G4 | C4+E4+A4 C4+E4+A4:.5 C4+E4+A4 C4+E4+A4:.5 C4+E4+A4
                | C4+F4+A4 C4+F4+A4:.5 C4+F4+A4 C4+F4+A4:.5 C4+F4+A4 | B3+D4+G4 B3+D4+G4:.5 B3+D4+G4 B3+D4+G4:.5 B3+D4+G4
                | C4+E4+G4 C4+E4+G4:.5 C4+E4+G4 C4+E4+G4:.5 C4+E4+G4 | C4+E4+A4 C4+E4+A4:.5 C4+E4+A4 C4+E4+A4:.5 C4+E4+A4
                | C4+F4+A4 C4+F4+A4 B3+D4+G4 B3+D4+G4 | C4+E4+G4 C4+E4+G4:.5 C4+E4+G4:.5 C4+E4+G4:2
            """),
        Stem("accordion-2", "accordion .3 - C4+E4+G4:.5 -:.5 - C4+E4+G4:.5 -:.5 | - C4+E4+A4:.5 -:.5 - C4+E4+A4:.5 -:.5 "
            + "| - C4+F4+A4:.5 -:.5 - C4+F4+A4:.5 -:.5 | - B3+D4+G4:.5 -:.5 - B3+D4+G4:.5 -:.5 "
            + "| - C4+E4+G4:.5 -:.5 - C4+E4+G4:.5 -:.5 | - C4+E4+A4:.5 -:.5 - C4+E4+A4:.5 -:.5 "
            + "| - C4+F4+A4:.5 -:.5 - B3+D4+G4:.5 -:.5 | - C4+E4+G4:.5 -:.5 C4+E4+G4 -"),
        Stem("violin-2", "violin .35 E4+G4:4 | E4+A4:4 | F4+A4:4 | D4+G4:4 | E4+G4:4 | E4+A4:4 | F4+A4:2 D4+G4:2 | E4+G4:4"),

        Stem("ukulele-3", "pluck .6 C3 G3 E3 G3 | A2 E3 C3 E3 | F2 C3 A2 C3 | G2 D3 B2 D3 | C3 G3 E3 G3 | A2 E3 C3 E3 | F2 C3 G2 D3 "
            + "| C3 G2 C3:2"),
        Stem("accordion-3", "accordion .5 C3 - G2 - | A2 - E3 - | F2 - C3 - | G2 - D3 - | C3 - G2 - | A2 - E3 - | F2 - G2 - | C3 G2 C3 -"),
        Stem("violin-3", "violin .5 C3:3 B2 | A2:3 G2 | F2:3 F2 | G2:2 A2 B2 | C3:3 B2 | A2:3 G2 | F2:2 G2:2 | C3:4"),

        new("ukulele", Effect,
            () => Repeat(4, i => Pluck(Hz(((string[])["G4", "C4", "E4", "A4"])[i]), 0.9f, 0.4f, i + 1).At(0.05f * i)).Room(0.1f)),
        new("accordion", Effect, () => Mix(Accordion(Hz("C4"), 0.5f), Accordion(Hz("E4"), 0.5f), Accordion(Hz("G4"), 0.5f)).Room(0.1f)),
        new("violin", Effect, () => Mix(Violin(Hz("G4"), 0.3f), Violin(Hz("E5"), 0.5f).At(0.25f)).Room(0.15f)),
        new("shutters", Effect, () => Mix(Throat(0.25f, Line((0, 140), (0.25f, 230)), Always(640), Always(1350), 2300, 0.02f, 0.25f)
            .Times(Swell(0.25f)).Full().Times(0.4f), Wood(380).At(0.22f), Wood(450).At(0.27f)).Room(0.2f)),
        new("snore", Effect, () =>
            Mix(Wood(420).Times(0.5f), Throat(0.8f, Line((0, 80), (0.8f, 62)), Always(420), Always(1000), 2100, 0.3f, 0.3f)
                .Times(Swell(0.8f)).Full().At(0.1f)).Low(2200)),
        new("hooray", Effect, () => Mix(Voice(0.18f, 330, 390, 500, 1100), Voice(0.5f, 392, 523, 750, 1300).At(0.2f)).Room(0.2f)),
    ]);

    /// <summary>
    /// Tempo, length and room are fixed here rather than passed in, so that no stem can drift from
    /// the others or sound as if played elsewhere.
    /// </summary>
    static Recipe Stem(string name, string part) => new(name, SoundKind.Music, () => Tune(BeatsPerMinute, Beats, part).LoopInRoom(0.12f));
}
