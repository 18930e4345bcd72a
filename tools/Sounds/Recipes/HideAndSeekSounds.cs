/*
 * Builds the laughs, curtain noises and tune of one game. Book turns each entry of animals into a
 * laugh recipe, and all-found lets the same animals laugh together, so a change to a pitch or size
 * reaches both. Laugh does the voice work for these and for giggle and muffled, while the other
 * effects combine shared synth calls directly. Tunes holds the music under a path of its own.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// The animals array has to be initialised before Book, because the spread in Book enumerates it
/// while the class is being set up; all-found reads it only when its lambda runs.
/// </summary>
static class HideAndSeekSounds
{
    /// <summary>How high each laughs, and how large the throat is.</summary>
    static readonly (string Name, float Pitch, float Size)[] animals =
        [("elephant", 170, 2100), ("moose", 135, 2300), ("giraffe", 330, 3100), ("hippo", 110, 1900), ("crocodile", 235, 2700)];

    /// <summary>
    /// The parts of curtain-closes are timed against each other: the whoosh lasts 1.6 s, fourteen
    /// thumps start from 1.5 to 2.8 s, and five marimba strokes fall from 1500 to 740 Hz between
    /// 2.35 and 2.59 s. Where a Repeat indexes a note array directly, as in again, its count must
    /// not exceed the array's length; glitter wraps with i % 5 instead.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/HideAndSeek/sounds",
    [
        .. animals.Select(a => new Recipe($"{a.Name}-laughs", Effect, () => Laugh(5, a.Pitch, a.Size, 0.15f).Full().Room(0.12f))),
        new("giggle", Effect, () => Laugh(4, 390, 3000, 0.11f).Full().Low(2600).Times(0.8f)),
        new("muffled", Effect, () => Laugh(4, 180, 2000, 0.15f).Full().Low(700)),
        new("found", Effect, () => Mix(Wood(900).Times(0.5f), Bell(Hz("E5"), 0.9f).At(0.04f), Bell(Hz("B5"), 1).At(0.13f)).Room(0.15f)),
        new("click", Effect, () => Mix(Wood(1500).Times(0.7f), Wood(900).At(0.06f), Struck(1900, 0.5f, (1, 0.25f, 0.12f)).At(0.08f))),
        new("rattle", Effect, () =>
            Repeat(6, i => Marimba(1300 + 700 * Chance(i), 0.2f).Times(0.6f).At(0.07f * i + 0.03f * Chance(i + 9)))),
        new("again", Effect, () =>
            Mix(Wood(1200), Repeat(3, i => Pluck(Hz(((string[])["A4", "C5", "E5"])[i]), 0.6f).At(0.08f + 0.1f * i)))),
        // Behind the curtain heavy feet run, and something falls that shouldn't.
        new("curtain-closes", Effect, () => Mix(Whoosh(1.6f, 500, 1300).Times(0.8f),
            Repeat(14, i => Thump(70 + 30 * (i % 3)).Times(0.55f).At(1.5f + 0.1f * i)),
            Repeat(5, i => Marimba(1500 - 190 * i, 0.3f).Times(0.45f).At(2.35f + 0.06f * i))).Room(0.15f)),
        new("curtain-opens", Effect, () => Mix(Whoosh(1.7f, 1300, 600).Times(0.8f),
            Repeat(4, i => Pluck(Hz(((string[])["E4", "G4", "B4", "E5"])[i]), 0.7f).At(0.5f + 0.22f * i)))),
        new("all-found", Effect, () =>
            Mix([.. animals.Select((a, i) => Laugh(8, a.Pitch, a.Size, 0.14f + 0.012f * i).Full().Times(0.45f).At(0.12f * i))]).Room(0.2f)),
        new("glitter", Effect,
            () => Repeat(16, i => Bell(Hz(((string[])["E6", "B5", "G5", "D6", "A5"])[i % 5]), 0.7f).Times(0.3f - 0.014f * i).At(0.09f * i))
                .Room(0.3f)),
    ]);

    /// <summary>On tiptoe through a dark shop.</summary>
    public static readonly RecipeBook Tunes =
        new("src/Games/HideAndSeek/music", new Recipe("on-tiptoe", SoundKind.Music, () => Tune(96, 32, """
        bass    .8  E3 - B2 - | E3 - G2 - | A2 - E3 - | B2 - F#3 - | E3 - B2 - | C3 - G2 - | A2 - B2 - | E3 - B2 -
        pluck   .45 E4:.5 -:.5 G4:.5 -:.5 B4:.5 A#4:.5 B4 | - - G4:.5 F#4:.5 E4 | A4:.5 -:.5 C5:.5 -:.5 E5:.5 D#5:.5 E5
            | - - D#5:.5 C5:.5 B4 | E4:.5 -:.5 G4:.5 -:.5 B4:.5 A#4:.5 B4 | C5:.5 B4:.5 G4 - E4 | A4:.5 G4:.5 F#4:.5 E4:.5 D#4 F#4
            | E4 - E5:.5 -:.5 -
        marimba .3  - E5:.25 -:.75 - E5:.25 -:.75 | - B4:.25 -:.75 - B4:.25 -:.75 | - C5:.25 -:.75 - C5:.25 -:.75
            | - D#5:.25 -:.75 - D#5:.25 -:.75 | - E5:.25 -:.75 - E5:.25 -:.75 | - G5:.25 -:.75 - G5:.25 -:.75
            | - C5:.25 -:.75 - D#5:.25 -:.75 | - E5:.25 -:.75 - B4:.25 -:.75
        """)));

    /// <summary>
    /// Each syllable starts 1.05 paces after the last, which leaves a small gap. Pitch and loudness
    /// sink with i: Laugh(5, 170, ...) slides from 212.5 to 170 Hz first and from 178.5 to 142.8 Hz
    /// last, at 0.76 of the gain. Min holds the squared sine at its end once t passes pace, so it
    /// can't swell again. An i of 17 would make the gain negative.
    /// </summary>
    static float[] Laugh(int times, float pitch, float size, float pace) => Repeat(times, i =>
        Throat(pace, Line((0, pitch * (1.25f - 0.05f * i)), (pace, pitch * (1 - 0.04f * i))), Always(560), Always(1500),
            size, 0.07f, 0.03f, i + 1)
            .Times(t => Pow(Sin(PI * Min(t / pace, 1)), 2) * (1 - 0.06f * i)).At(pace * 1.05f * i));
}
