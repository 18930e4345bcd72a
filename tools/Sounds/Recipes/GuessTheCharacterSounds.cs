/*
 * Makes the animal calls, stage noises and march of a guessing game, as two books: Book for
 * effects and Tunes for music. The calls live in voices, and Book runs through that table twice,
 * once for the plain recipe and once for the muffled one, so a new animal gets both by adding one
 * row. Each recipe calls the voice anew when it runs, so the two variants share the formula and
 * not a buffer. The march is written as text of 32 beats, eight bars of four for each instrument.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class GuessTheCharacterSounds
{
    /// <summary>
    /// Name is also the stem of the muffled recipe's name, so ko gives ko and ko-muffled. This
    /// table must stay above Book, because Book's initializer reads it at once and would find null
    /// otherwise. In groda the third croak is longer, 0.45 s against 0.24, and the same choice is
    /// repeated in Swell so that the envelope fits the sound. In gris the pitch arches from 110 to
    /// 170 halfway and back within each 0.2 s, and i + 1 makes the last argument differ between
    /// grunts.
    /// </summary>
    static readonly (string Name, Func<float[]> Call)[] voices =
    [
        ("ko", () => Throat(1.3f, Line((0, 120), (0.3f, 165), (0.9f, 150), (1.3f, 105)),
            Line((0, 260), (0.35f, 620), (1, 560), (1.3f, 350)), Line((0, 750), (0.35f, 1050), (1.3f, 850)), 2000, 0.06f, 0.05f)
            .Shape((0, 0), (0.12f, 0.7f), (0.4f, 1), (1, 0.8f), (1.3f, 0))),
        ("tupp", () =>
            Mix(Crow(0.14f, 480, 620), Crow(0.14f, 560, 640).At(0.17f), Crow(0.16f, 620, 760).At(0.34f), Crow(0.6f, 900, 540).At(0.53f))),
        ("elefant", () => Throat(1.1f, Line((0, 330), (0.12f, 560), (0.5f, 620), (0.8f, 540), (1.1f, 360)),
            Line((0, 600), (0.2f, 1100), (1.1f, 700)), Always(1900), 3000, 0.2f, 0.4f)
            .Shape((0, 0), (0.07f, 1), (0.8f, 0.9f), (1.1f, 0))),
        ("groda", () => Repeat(3, i => Throat(i == 2 ? 0.45f : 0.24f, t => 78 + 70 * t, Always(640), Always(1250), 2400, 0.05f, 0.1f)
            .Times(Swell(i == 2 ? 0.45f : 0.24f)).At(0.34f * i))),
        ("gris", () => Repeat(3,
            i => Throat(0.2f, t => 110 + 60 * Sin(PI * t / 0.2f), Always(480), Line((0, 1100), (0.2f, 1700)), 2500, 0.45f, 0.45f, i + 1)
                .Times(Swell(0.2f)).At(0.3f * i))),
        ("katt", () => Throat(1, Line((0, 420), (0.3f, 640), (0.7f, 560), (1, 360)), Line((0, 320), (0.35f, 900), (1, 420)),
            Line((0, 2200), (0.35f, 1500), (1, 950)), 3200, 0.05f)
            .Shape((0, 0), (0.1f, 0.7f), (0.35f, 1), (0.75f, 0.7f), (1, 0))),
    ];

    /// <summary>
    /// Several recipes depend on timing between layers. In machine the knocks sit at 0.065 + 0.13 *
    /// i, halfway between the thumps, so both steps must change together. In pop the whoosh ends at
    /// 0.5, before the thump at 0.6 and the bell at 0.62. In slurp the closing tone waits until
    /// 0.88, after the 0.85 s of whoosh, and falls from 700 to 350. Lamp's bells fade as 0.5, 0.4,
    /// 0.3 and 0.2, and a sixth one would have no loudness left.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/GuessTheCharacter/sounds",
    [
        .. voices.Select(voice => new Recipe(voice.Name, Effect, () => voice.Call().Full().Room(0.12f))),
        // The same ones, with a sheet over their heads.
        .. voices.Select(voice => new Recipe($"{voice.Name}-muffled", Effect, () => voice.Call().Full().Low(800))),
        new("machine", Effect, () => Mix(Repeat(9, i => Thump(85 + 12 * i).Times(0.7f).At(0.13f * i)),
            Repeat(9, i => Wood(400 + 50 * (i % 3)).Times(0.5f).At(0.065f + 0.13f * i)),
            Whistle(Line((0, 300), (1.15f, 1100)), 1.15f).Times(0.25f))),
        new("pop", Effect, () => Mix(Tone(0.16f, t => 240 + 2900 * t).Times(Decay(0.07f)), Whoosh(0.45f, 1500, 600).Times(0.5f).At(0.05f),
            Thump(110).At(0.6f), Bell(Hz("G5"), 0.8f).Times(0.3f).At(0.62f))),
        new("slurp", Effect, () => Mix(Whoosh(0.85f, 400, 2400), Tone(0.8f, Line((0, 200), (0.8f, 900))).Times(Swell(0.8f)).Times(0.4f),
            Tone(0.1f, t => 700 - 3500 * t).Times(Decay(0.04f)).At(0.88f))),
        new("knock", Effect, () => Mix(Bell(320, 0.5f).Times(0.5f), Wood(260), Voice(0.16f, 170, 210, 420, 900).At(0.1f),
            Voice(0.2f, 160, 190, 420, 900).At(0.3f))),
        new("hem-1", Effect, () => Mix(Whoosh(0.7f, 700, 1600).Times(0.5f), Whistle(Line((0, 420), (0.8f, 840)), 0.8f).Times(0.6f))),
        new("hem-2", Effect, () => Mix(Whoosh(0.7f, 900, 2000).Times(0.5f), Whistle(Line((0, 560), (0.8f, 1120)), 0.8f).Times(0.6f))),
        new("sheet", Effect, () =>
            Mix(Whoosh(0.6f, 600, 2400), Repeat(3, i => Whoosh(0.12f, 1600, 900).Times(0.6f).At(0.25f + 0.14f * i)))),
        new("lid", Effect, () => Mix(Tone(0.12f, t => 300 + 2600 * t).Times(Decay(0.05f)), Wood(480).Times(0.6f).At(0.05f))),
        new("duck", Effect, () => Repeat(2, i => Throat(0.17f, Line((0, 330), (0.17f, 250)), Always(950), Always(1700), 2700, 0.05f, 0.15f)
            .Times(Swell(0.17f)).Full().At(0.26f * i))),
        new("socks", Effect, () =>
            Mix(Tone(0.2f, t => 260 + 1800 * t).Times(Swell(0.2f)), Thump(150).Times(0.7f).At(0.4f), Thump(190).Times(0.4f).At(0.7f))),
        new("lamp", Effect, () =>
            Mix(Wood(900).Times(0.5f), Repeat(4, i => Bell(Hz(i % 2 == 0 ? "E6" : "B5"), 0.6f).Times(0.5f - 0.1f * i).At(0.28f * i)))),
        new("curtsy", Effect, () => Mix(Whoosh(0.4f, 900, 1900).Times(0.5f), Marimba(Hz("E5"), 0.5f).At(0.1f),
            Marimba(Hz("C5"), 0.5f).At(0.28f), Marimba(Hz("G5"), 0.7f).At(0.5f))),
    ]);

    /// <summary>A sly little march for whoever waits behind a curtain.</summary>
    public static readonly RecipeBook Tunes =
        new("src/Games/GuessTheCharacter/music", new Recipe("who-is-it", SoundKind.Music, () => Tune(116, 32, """
        bass      .8  C3 - G2 - | C3 - E3 - | F3 - C3 - | G2 - B2 - | C3 - G2 - | A2 - E3 - | D3 - G2 - | C3 G2 C3 -
        accordion .16 - E4+G4 - E4+G4 | - E4+G4 - E4+G4 | - F4+A4 - F4+A4 | - F4+B4 - F4+B4 | - E4+G4 - E4+G4 | - C4+E4 - C4+E4
            | - F4+A4 - F4+B4 | - E4+G4 - E4+G4
        whistle   .2  G4 - G4:.5 A4:.5 G4 | E4 - C5:2 | A4 - A4:.5 B4:.5 A4 | F4 - D5:2 | C5 B4 A4 G4 | E5 - C5:2 | D5:.5 C5:.5 B4 A4 B4
            | C5:2 - -
        shaker    .1  - G4 - G4 | - G4 - G4 | - G4 - G4 | - G4 - G4 | - G4 - G4 | - G4 - G4 | - G4 - G4 | - G4 G4 G4
        """)));

    /// <summary>
    /// One syllable of the cockerel, with the pitch sliding straight from from to to. The rise is
    /// fixed at 0.03 s and the next point lies at 0.7 of the length, so seconds must stay above
    /// about 0.043 to keep the points in order. In tupp three short ones rise, and the last slides
    /// from 900 down to 540.
    /// </summary>
    static float[] Crow(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(950), Always(1900), 3000, 0.08f, 0.15f)
        .Shape((0, 0), (0.03f, 1), (seconds * 0.7f, 0.9f), (seconds, 0));
}
