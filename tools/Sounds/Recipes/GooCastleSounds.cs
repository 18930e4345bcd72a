/*
 * Synthesises the sounds for the folder src/Goos/Castle/sounds, where most of the tuned parts come
 * from a small pipe organ built out of whistles. Each table entry is a lambda that layers organ
 * notes, bells, knocks, filtered noise and voices, and returns the mixed samples. The organ helper
 * stacks a note with its double at 0.4 and its triple at 0.15, then puts one swell over the sum so
 * that the three partials rise and fade as one. Its balance therefore colours many recipes at
 * once, from the gears to the fanfare. Only the snore is marked Background; the others are
 * effects.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// The place of Room in a chain matters. In cuckoo and fanfare it follows Repeat, so the whole
/// phrase gets one shared echo; in kettle it sits on the second whistle alone and before At, so the
/// first whistle stays dry. Low in log-giggle likewise covers all four giggles at once. Moving such
/// a call inside the loop changes what it works on and runs it once per repeat.
/// </summary>
static class GooCastleSounds
{
    /// <summary>
    /// Patterns to keep when editing: throne holds each note for 1.6 - 0.2 * i from 0.2 * i, so the
    /// three pipes enter in turn yet all stop at 1.6 s. The answer in kettle follows the first
    /// curve at about a third of its pitch, 900 to 300 and 1500 to 500. In break, i * 5 % 7
    /// shuffles the knocks without chance, giving 250, 700, 520, 340 and so on. In doors-dance
    /// fourteen notes go twice through seven by i % 7, with a knock on every second one.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Goos/Castle/sounds",
        new Recipe("flower", Effect, () => Mix(Bell(Music.Hz("C5"), 1.1f).Times(0.6f), Organ("C5", 0.4f).Times(0.4f))),
        new Recipe("bush", Effect, () => Mix(
            Noise(0.35f, 3).Band(Line((0, 400), (0.2f, 900), (0.35f, 400)), 1.5f).Times(Swell(0.35f)),
            Pluck(Music.Hz("G4"), 0.4f, 0.3f).Times(0.4f))),
        new Recipe("kettle", Effect, () => Mix(
            Whistle(Line((0, 900), (0.5f, 1500), (0.9f, 1650), (1.3f, 1100)), 1.3f).Shape((0, 0), (0.4f, 0.8f), (1, 0.8f), (1.3f, 0)),
            Noise(1.3f, 4).Band(3200, 1).Times(Swell(1.3f)).Times(0.25f),
            // The castle, which it takes for its grandmother, whistles back.
            Whistle(Line((0, 300), (0.5f, 500), (0.9f, 550), (1.3f, 370)), 1.3f).Times(Swell(1.3f)).Times(0.5f).Room(0.7f).At(1.6f))),
        new Recipe("castle-snore", Background, () => Mix(
            Throat(1.1f, Line((0, 62), (1.1f, 78)), Always(330), Always(800), 1500, 0.3f, 0.4f).Times(Swell(1.1f)),
            Whistle(Line((0, 700), (1, 420)), 1).Times(Swell(1)).Times(0.12f).At(1.3f))),
        new Recipe("castle-wakes", Effect, () => Mix(
            Bell(Music.Hz("E5"), 0.9f), Bell(Music.Hz("C5"), 1.2f).At(0.22f),
            Throat(0.9f, Line((0, 90), (0.3f, 170), (0.9f, 100)), Line((0, 350), (0.3f, 850), (0.9f, 450)),
                Line((0, 900), (0.9f, 1200)), 1800, 0.12f)
                .Shape((0, 0), (0.1f, 1), (0.9f, 0)).At(0.5f))),
        new Recipe("gear-turns", Effect, () => Mix(
            Repeat(8, i => Wood(i % 2 == 0 ? 620 : 480).Times(0.55f).At(0.15f * i)),
            Repeat(4, i => Organ(new[] { "C4", "G4", "E4", "G4" }[i], 0.27f).Times(0.35f).At(0.3f * i)))),
        new Recipe("gear-end", Effect, () => Mix(Tone(0.25f, t => 120 * (1 + Exp(-t * 30))).Times(Decay(0.07f)), Wood(340),
            Bell(Music.Hz("G5"), 0.6f).Times(0.3f).At(0.08f))),
        new Recipe("pipe-in", Effect,
            () => Repeat(4, i => Tone(0.12f, t => 500 - 70 * i + 900 * t).Times(Swell(0.12f)).At(0.07f * i)).Room(0.4f)),
        new Recipe("pipe-out", Effect,
            () => Mix(Tone(0.16f, t => 260 + 3400 * t).Times(Swell(0.16f)), Organ("C6", 0.3f).Times(0.5f).At(0.14f)).Room(0.3f)),
        new Recipe("belt", Effect, () => Mix(
            Noise(0.8f, 6).Band(Line((0, 300), (0.4f, 800), (0.8f, 450)), 1.2f).Times(Swell(0.8f)),
            Repeat(3, i => Organ(new[] { "C5", "E5", "G5" }[i], 0.3f).Times(0.6f).At(0.16f * i)))),
        new Recipe("log-giggle", Effect, () => Repeat(4,
            i => Throat(0.12f, Line((0, 360 + 30 * i), (0.12f, 470 + 30 * i)), Always(520), Always(1300), 2600, 0.08f)
            .Times(Swell(0.12f)).At(0.15f * i)).Low(1400)),
        new Recipe("chest", Effect, () => Mix(Wood(210),
            Throat(0.6f, Line((0, 95), (0.6f, 70)), Line((0, 300), (0.3f, 560), (0.6f, 320)), Always(900), 1700, 0.15f, 0.2f)
            .Shape((0, 0), (0.08f, 1), (0.6f, 0)).At(0.06f))),
        new Recipe("crack", Effect, () => Mix(Wood(420), Wood(300).At(0.05f), Noise(0.2f, 2).Band(1500, 1).Times(Decay(0.04f)))),
        new Recipe("break", Effect, () => Repeat(9, i => Wood(250 + 90 * (i * 5 % 7)).Times(1 - 0.08f * i).At(0.045f * i))),
        new Recipe("broom", Effect, () =>
            Repeat(3, i => Noise(0.3f, 8 + i).Band(Line((0, 1200), (0.15f, 2800), (0.3f, 1600)), 1).Times(Swell(0.3f)).At(0.22f * i))),
        new Recipe("dial", Effect,
            () => Mix(Repeat(4, i => Wood(500 + 40 * i).Times(0.7f).At(0.09f * i)), Organ("E5", 0.25f).Times(0.5f).At(0.4f))),
        new Recipe("dial-right", Effect, () => Mix(
            Repeat(4, i => Wood(500 + 40 * i).Times(0.5f).At(0.09f * i)),
            Repeat(3, i => Organ(new[] { "C5", "E5", "G5" }[i], 0.35f).At(0.4f + 0.12f * i)))),
        new Recipe("cuckoo", Effect, () => Repeat(2, i => Mix(Organ("G5", 0.3f), Organ("E5", 0.5f).At(0.32f)).At(0.95f * i)).Room(0.3f)),
        new Recipe("window", Effect, () => Mix(Organ("G5", 0.25f), Organ("C6", 0.4f).At(0.16f)).Room(0.3f)),
        new Recipe("fizz", Effect, () => Mix(
            Noise(0.6f, 5).Band(Line((0, 3000), (0.6f, 5200)), 2).Times(Swell(0.6f)).Times(0.5f),
            Repeat(5, i => Organ(new[] { "C6", "D6", "E6", "G6", "C7" }[i], 0.12f).Times(0.5f).At(0.1f * i)))),
        new Recipe("pop", Effect, () => Mix(
            Tone(0.3f, t => 90 + 900 * t).Times(Decay(0.08f)), Organ("C4", 0.7f).Times(0.4f).At(0.05f),
            Noise(0.9f, 8).Band(Line((0, 700), (0.1f, 2600), (0.9f, 1200)), 1).Times(Decay(0.25f)))),
        new Recipe("crumble", Effect, () => Repeat(8, i => Wood(200 + 70 * (i * 3 % 5)).Times(1 - 0.1f * i).At(0.06f * i))),
        new Recipe("steam-on", Effect, () => Mix(
            Whistle(Line((0, 500), (0.5f, 1250), (1.4f, 1320)), 1.4f).Shape((0, 0), (0.5f, 0.9f), (1.2f, 0.9f), (1.4f, 0)),
            Noise(1.4f, 4).Band(3000, 1).Times(Swell(1.4f)).Times(0.25f))),
        new Recipe("puff", Effect, () => Mix(
            Noise(0.4f, 7).Band(Line((0, 1200), (0.1f, 2600), (0.4f, 900)), 1).Times(Swell(0.4f)), Organ("G5", 0.25f).Times(0.5f))),
        new Recipe("crystal-there", Effect,
            () => Repeat(4, i => Bell(Music.Hz(new[] { "C5", "G5", "C6", "E6" }[i]), 1.2f).Times(0.6f).At(0.14f * i))),
        new Recipe("doors-dance", Effect, () => Mix(
            Repeat(14, i => Organ(new[] { "C5", "E5", "G5", "E5", "F5", "A5", "G5" }[i % 7], 0.3f).At(0.3f * i)),
            Repeat(7, i => Wood(i % 2 == 0 ? 240 : 330).Times(0.8f).At(0.6f * i)))),
        new Recipe("bubble", Effect,
            () => Repeat(5, i => Tone(0.16f, t => 300 + 90 * i + 1500 * t).Times(Swell(0.16f)).At(0.13f * i)).Room(0.4f)),
        new Recipe("throne", Effect, () => Repeat(3, i => Organ(new[] { "C4", "E4", "G4" }[i], 1.6f - 0.2f * i).Times(0.7f).At(0.2f * i))),
        new Recipe("fanfare", Effect, () => Repeat(6, i =>
            Organ(new[] { "G4", "C5", "E5", "G5", "E5", "C6" }[i], i == 5 ? 0.9f : 0.24f).At(0.17f * i)).Room(0.3f)),
        new Recipe("lever", Effect, () => Mix(Wood(300), Wood(520).At(0.09f), Bell(Music.Hz("D5"), 0.6f).Times(0.4f).At(0.12f))));

    /// <summary>One pipe of a barrel organ.</summary>
    static float[] Organ(string note, float seconds) => Mix(
        Whistle(Music.Hz(note), seconds), Whistle(Music.Hz(note) * 2, seconds).Times(0.4f),
        Whistle(Music.Hz(note) * 3, seconds).Times(0.15f)).Times(Swell(seconds));
}
