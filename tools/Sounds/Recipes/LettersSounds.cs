/*
 * Builds the effects and the music for a letters game as two recipe books. A row of notes is
 * turned into numbered stroke recipes, and the other effects are written out one by one. Static
 * fields are initialised from top to bottom, so the notes have to stand above the book that reads
 * them.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>Under a blanket: soft, near and a little secret.</summary>
static class LettersSounds
{
    /// <summary>
    /// Position gives the name: C4 becomes stroke-1 and C5 stroke-5. Adding a note adds a recipe,
    /// and reordering changes which note a name plays. Moved below Book, this would still be null
    /// when Select reads it, and the class would fail to load.
    /// </summary>
    static readonly string[] strokes = ["C4", "E4", "G4", "A4", "C5"];

    /// <summary>
    /// Strokes add a quiet octave 0.02 seconds late. In munch the odd bites come 0.03 late, so the
    /// chewing limps a little.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/Letters/sounds",
    [
        .. strokes.Select((note, i) => new Recipe($"stroke-{i + 1}", Effect,
            () => Mix(Pluck(Hz(note), 1.2f), Pluck(Hz(note) * 2, 0.8f).Times(0.25f).At(0.02f)).Room(0.12f))),
        new("here", Effect, () => Mix(Chirp(0.12f, 520, 700), Chirp(0.16f, 560, 820).At(0.17f)).Room(0.08f)),
        new("page", Effect, () => Noise(0.5f, 4).Band(Line((0, 600), (0.3f, 2600), (0.5f, 1200)), 0.8f).Low(3800)
            .Times(Swell(0.5f)).Room(0.08f)),
        new("block", Effect, () => Mix(Tone(0.15f, t => 330 * (1 + 0.4f * Exp(-t * 60))).Times(Decay(0.035f)),
            Noise(0.04f, 2).Band(1800, 1).Times(Decay(0.01f)).Times(0.4f)).Room(0.08f)),
        new("jar", Effect, () =>
            Repeat(9, i => Tone(0.09f, t => 240 + 45 * i + 2600 * t).Times(Decay(0.03f)).Times(0.8f).At(0.14f * i)).Room(0.12f)),
        new("munch", Effect, () => Repeat(10, i => Noise(0.12f, i + 3).Band(700 + 90 * (i % 3), 0.9f).Low(2800).Times(Decay(0.035f))
            .At(0.2f * i + 0.03f * (i % 2))).Room(0.08f)),
    ]);

    /// <summary>
    /// Both voices fill 64 beats, 16 bars of four; the whistle rests for the first bar.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Games/Letters/music",
        new Recipe("under-the-blanket", SoundKind.Music, () => Tune(84, 64, """
            pluck   .3  C4 G4 E4 G4 | A3 E4 C4 E4 | F3 C4 A3 C4 | G3 D4 B3 D4 | C4 G4 E4 G4 | A3 E4 C4 E4 | F3 C4 G3 D4 | C4:2 E4:2
                | F3 C4 A3 C4 | C4 G4 E4 G4 | D4 A4 F4 A4 | G3 D4 B3 D4 | E4 B4 G4 B4 | A3 E4 C4 E4 | F3 C4 G3 B3 | C4:4
            whistle .14 -:4 | E5:2 D5 C5 | A4:3 - | B4:2 D5:2 | G5:3 - | E5:2 C5:2 | A4:2 B4:2 | C5:3 - | A5:2 G5 F5 | E5:3 - | F5:2 E5 D5
                | D5:3 - | G5:2 F5 E5 | C5:3 - | A4:2 B4:2 | C5:3 -
            """)));

    /// <summary>
    /// Glides in a straight line between the two pitches, and is kept at 0.6.
    /// </summary>
    static float[] Chirp(float seconds, float from, float to) =>
        Tone(seconds, Line((0, from), (seconds, to))).Times(Swell(seconds)).Times(0.6f);
}
