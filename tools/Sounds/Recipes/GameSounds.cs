/*
 * Builds the sounds shared between games and those of the clock, as two recipe books. Kit turns
 * each note of ladder into a numbered recipe through Praise and stacks Chord calls into a fanfare;
 * the clock recipes are built directly from noise, struck and throat sounds.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>What all games share: praise, progress and buttons.</summary>
static class GameSounds
{
    /// <summary>
    /// Must stay above Kit: static fields are initialised in text order, and Kit walks this array
    /// while it is being built, so it would still be null further down. A note's position gives its
    /// number, so C5 is praise-1 and C6 is praise-6.
    /// </summary>
    static readonly string[] ladder = ["C5", "D5", "E5", "G5", "A5", "C6"];

    /// <summary>
    /// The sparkle in fanfare picks ladder[(i * 2 + 1) % 6], which cycles through D5, G5 and C6,
    /// and doubles them to sound an octave higher. The 6 is the length of ladder written out, so a
    /// shorter ladder would be overrun.
    /// </summary>
    public static readonly RecipeBook Kit = new("src/Shell/Games/sounds",
    [
        .. ladder.Select((note, i) => new Recipe($"praise-{i + 1}", Effect, () => Praise(note))),
        new("fanfare", Effect, () => Mix(
            Chord(0, 0.5f, "C5", "E5"), Chord(0.16f, 0.5f, "E5", "G5"), Chord(0.32f, 0.6f, "G5", "C6"), Chord(0.64f, 0.5f, "A5", "C6"),
            Chord(0.8f, 1.8f, "C5", "G5", "E6", "C6"),
            Repeat(10, i => Bell(Hz(ladder[(i * 2 + 1) % 6]) * 2, 0.5f).Times(0.09f).At(0.95f + 0.07f * i))).Room(0.22f)),
        new("acorn", Effect, () => Mix(
            Tone(0.1f, t => 330 + 4200 * t).Times(Decay(0.03f)), Struck(1250, 0.12f, (1, 0.5f, 0.02f), (2.4f, 0.2f, 0.01f)).At(0.07f),
            Marimba(Hz("G5"), 0.4f).Times(0.6f).At(0.09f)).Room(0.08f)),
        new("offer", Background,
            () => Mix(Tone(0.3f, Line((0, 260), (0.3f, 620))).Times(Swell(0.3f)).Times(0.6f), Marimba(Hz("E5"), 0.4f).At(0.26f))),
        new("choose", Effect, () => Mix(Marimba(Hz("C5"), 0.4f), Marimba(Hz("G5"), 0.5f).At(0.08f)).Room(0.1f)),
    ]);

    /// <summary>The mouse that eats the time.</summary>
    public static readonly RecipeBook Clock = new("src/Shell/Games/Clock/sounds",
        new("nibble", Effect, () => Repeat(4, i => Mix(
            Noise(0.05f, i + 3).Band(2600 + 300 * (i % 2), 1).Times(Decay(0.012f)),
            Struck(520 + 60 * (i % 3), 0.06f, (1, 0.5f, 0.012f)).Times(0.7f)).At(0.13f * i))),
        new("burp", Effect, () => Mix(
            Throat(0.55f, Line((0, 95), (0.12f, 130), (0.55f, 78)), Line((0, 420), (0.2f, 760), (0.55f, 480)),
                Always(1150), 2500, 0.05f, 0.5f)
                .Shape((0, 0), (0.05f, 1), (0.4f, 0.8f), (0.55f, 0)),
            Bell(Hz("E6"), 0.9f).Times(0.35f).At(0.62f), Bell(Hz("C6"), 1.1f).Times(0.35f).At(0.78f)).Room(0.12f)));

    /// <summary>A wooden note with a little star dust.</summary>
    static float[] Praise(string note) => Mix(
        Marimba(Hz(note), 0.6f), Marimba(Hz(note) * 1.5f, 0.5f).Times(0.6f).At(0.08f),
        Repeat(4, i => Bell(Hz(note) * (2 + 0.5f * i), 0.4f).Times(0.1f).At(0.1f + 0.05f * i))).Room(0.14f);

    /// <summary>
    /// Notes start together and the finished mix is shifted once by at. The last Pluck argument
    /// counts up from 1, so it differs for each string of the chord.
    /// </summary>
    static float[] Chord(float at, float seconds, params string[] notes) =>
        Mix([.. notes.Select((note, i) => Mix(Marimba(Hz(note), seconds).Times(0.6f), Pluck(Hz(note), seconds, 0.55f, i + 1).Times(0.5f)))])
            .At(at);
}
