/*
 * Describes the sounds and the music of the advent calendar as recipes, each a name, a kind and a
 * function that computes the samples. Filling the two books renders nothing, as the functions run
 * only when somebody calls them. The small helpers at the end build chimes, rustling and snoring
 * from basic tones and noise.
 */
namespace Pao.Tools.Sounds;

static class AdventCalendarSounds
{
    /// <summary>
    /// Times inside a recipe are chosen to fit together, so a changed length means moving what
    /// follows. In "locked-1" the snore starts at 0.25 and lasts 0.9, and the whistle comes in at
    /// 1.15, just as it ends. In "given" the marimba at 0.36 falls where a fourth chime would,
    /// three steps of 0.12 after the first.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/AdventCalendar/sounds",
        new("unlock", Effect, () =>
            Mix(Wood(430), Wood(470).At(0.16f), Wood(520).Times(0.8f).At(0.3f), Voice(0.35f, 300, 430, 400, 1900).Times(0.3f).At(0.4f))
                .Room(0.1f)),
        new("open", Effect, () => Mix(Chimes("C6 E6 G6 C7", 0.07f, 1.2f), Wood(300).Times(0.7f)).Room(0.25f)),
        new("give", Effect, () =>
            Mix(Whoosh(0.9f, 400, 2400).Times(0.5f), Chimes("G4 C5 D5 E5 G5 C6 D6 E6 G6", 0.1f, 1.4f).At(0.15f)).Room(0.3f)),
        new("given", Effect, () => Mix(Chimes("E6 G6 C7", 0.12f, 1), Marimba(Hz("C5"), 0.7f).At(0.36f)).Room(0.2f)),
        new("game", Effect, () =>
            Mix(Chimes("C5 G5 E5 C6", 0.12f, 1), Marimba(Hz("C4"), 0.6f), Marimba(Hz("G4"), 0.6f).At(0.24f)).Room(0.2f)),

        // Who knocks too early hears somebody sleeping, or turning over.
        new("locked-1", Effect, () => Mix(Wood(260), Snore(0.9f, 1).At(0.25f), Whistle(t => 900 - 500 * t, 0.6f).Times(0.25f).At(1.15f))),
        new("locked-2", Effect,
            () => Mix(Wood(260), Wood(240).At(0.12f), Voice(0.5f, 150, 110, 350, 800).At(0.35f), Snore(0.6f, 4).Times(0.7f).At(0.95f))),

        new("on-1", Effect, () => Mix(Rustle(2), Chimes("G5 C6", 0.1f, 0.7f).At(0.15f))),
        new("on-2", Effect, () => Mix(Rustle(5), Chimes("A5 D6", 0.1f, 0.7f).At(0.15f))),
        new("on-3", Effect, () => Mix(Rustle(9), Chimes("E5 B5", 0.1f, 0.7f).At(0.15f))),
        new("hat", Effect, () => Mix(Thump(150).Times(0.8f), Voice(0.35f, 180, 290, 450, 900).At(0.12f))),
        new("clothes", Effect, () => Mix(Whoosh(0.5f, 500, 1800).Times(0.6f), Voice(0.5f, 160, 250, 650, 1100).At(0.2f))),
        new("shoes", Effect, () => Repeat(4, i => Mix(Thump(110 + 20 * (i % 2)), Wood(330)).At(0.25f * i))),
        new("accessory", Effect, () => Repeat(3, i => Voice(0.14f, 230 + 30 * i, 190 + 30 * i, 500, 1000).At(0.17f * i))),
        new("drop", Effect, () =>
            Mix(Whistle(t => 1300 - 1100 * t, 0.55f).Times(0.5f), Thump(90).At(0.6f), Thump(110).Times(0.5f).At(0.78f))),
        new("undress", Effect, () => Mix(Whoosh(0.35f, 900, 2600), Rustle(3).At(0.2f), Bell(Hz("D6"), 0.6f).Times(0.5f),
            Voice(0.4f, 330, 220, 400, 1500).At(0.4f))));

    /// <summary>Snow that falls past lit windows.</summary>
    public static readonly RecipeBook Tunes =
        new("src/Games/AdventCalendar/music", new Recipe("lit-windows", SoundKind.Music, () => Tune(84, 24, """
        bass    .6  C3 - G2 | A2 - E3 | F2 - C3 | G2 - D3 | C3 - G2 | A2 - E3 | F2 - G2 | C3 - -
        pluck   .4  - E4+G4 E4+G4 | - C4+E4 C4+E4 | - A3+C4 A3+C4 | - B3+D4 B3+D4 | - E4+G4 E4+G4 | - C4+E4 C4+E4 | - A3+C4 B3+D4
            | - E4+G4 -
        bell    .3  G5 - E5 | C6 B5 A5 | A5 - F5 | D5 - - | G5 - E5 | C6 D6 E6 | A5 C6 B5 | C6 - -
        """)));

    /// <summary>
    /// Bells one after another, which ring on into each other when seconds is longer than apart.
    /// "E6 G6 C7" with 0.12 starts them at 0, 0.12 and 0.24. Names must be parted by exactly one
    /// space, since a second one would yield an empty note.
    /// </summary>
    static float[] Chimes(string notes, float apart, float seconds) =>
        Mix([.. notes.Split(' ').Select((note, i) => Bell(Hz(note), seconds).Times(0.6f).At(apart * i))]);

    /// <summary>
    /// The seed is all that tells one rustle from another; length, band and level are fixed.
    /// </summary>
    static float[] Rustle(int seed) => Noise(0.3f, seed).Band(2600, 0.8f).Times(Swell(0.3f)).Times(0.5f);

    /// <summary>
    /// The band's centre climbs from 300 to 700 over the breath. The sine makes the rattle: about
    /// 27 times a second (170 / 2π) it moves the level between 0.2 and 1 times the swell.
    /// </summary>
    static float[] Snore(float seconds, int seed) =>
        Noise(seconds, seed).Band(Line((0, 300), (seconds, 700)), 2).Times(t => Swell(seconds)(t) * (0.6f + 0.4f * MathF.Sin(170 * t)));
}
