/*
 * Holds the recipes for switching between day and night and for the looping hub tune, in two books
 * with separate paths. The day switch plays a rising run of Notes and then Cockcrow; the night
 * switch plays a falling run and then Hoo twice. Fixed At offsets place these parts inside a Mix,
 * so lengthening one part means moving the later ones.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>What belongs to no room alone: the switch between day and night, and the tune of the whole hub.</summary>
static class HubSounds
{
    /// <summary>
    /// The click's strokes start at 0.05 + 0.05i + 0.006i² seconds, so the gaps grow from 0.056 to
    /// 0.14 s while the pitch falls from 1500 to 1020 Hz. At night the first Hoo ends at 1.07 s,
    /// just before the second at 1.15.
    /// </summary>
    public static readonly RecipeBook DayNight = new("src/Rooms/DayNight/sounds",
        // The coin whirls in its ring and slows down.
        new("switch-click", Background, () => Mix(
            Struck(520, 0.12f, (1, 0.8f, 0.02f), (2.3f, 0.3f, 0.01f)),
            Repeat(9, i => Struck(1500 - 60 * i, 0.05f, (1, 0.6f, 0.008f), (2.7f, 0.3f, 0.004f)).Times(1 - i * 0.08f)
                .At(0.05f + 0.05f * i + 0.006f * i * i))).Room(0.1f)),
        new("switch-to-day", Effect, () => Mix(
            Notes(0.1f, "C5", "E5", "G5", "C6"),
            Cockcrow().Times(0.5f).At(0.5f)).Room(0.2f)),
        new("switch-to-night", Effect, () => Mix(
            Notes(0.17f, "G5", "E5", "C5", "G4"),
            Hoo(0.22f, 350).At(0.85f), Hoo(0.5f, 330).At(1.15f)).Room(0.25f)));

    /// <summary>
    /// Each voice adds up to 64 beats. The whistle gets there with -:12 and a four-beat phrase,
    /// four times over; A3+C4 is one beat with two notes.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Rooms/Hub/music",
        new Recipe("stroll", SoundKind.Music, () => Tune(88, 64, """
            marimba .45 F4 A4 C5:2 | D5 C5 A4:2 | G4 Bb4 D5:2 | C5:3 - | F4 A4 C5:2 | F5 E5 C5:2 | D5 Bb4 G4:2 | F4:3 - | A4 C5 E5:2
                | F5 E5 D5:2 | Bb4 D5 F5:2 | E5:3 - | F5 C5 A4:2 | D5 A4 F4:2 | G4 A4 Bb4 C5 | F4:3 -
            pluck   .22 - A3+C4 - A3+C4 | - A3+D4 - A3+D4 | - Bb3+D4 - Bb3+D4 | - Bb3+E4 - Bb3+E4 | - A3+C4 - A3+C4 | - A3+C4 - A3+C4
                | - Bb3+D4 - Bb3+E4 | - A3+C4 - A3+C4 | - C4+E4 - C4+E4 | - A3+D4 - A3+D4 | - Bb3+D4 - Bb3+D4 | - Bb3+E4 - Bb3+E4
                | - A3+C4 - A3+C4 | - A3+D4 - A3+D4 | - Bb3+D4 - Bb3+E4 | - A3+C4 - A3+C4
            bass    .55 F2:2 C3:2 | D3:2 A2:2 | G2:2 D3:2 | C3:2 C3:2 | F2:2 C3:2 | A2:2 F2:2 | Bb2:2 C3:2 | F2:4 | A2:2 E3:2 | D3:2 A2:2
                | Bb2:2 F3:2 | C3:2 C3:2 | F2:2 C3:2 | D3:2 A2:2 | Bb2:2 C3:2 | F2:4
            whistle .07 -:12 | -:2 G5 A5 | -:12 | C6:2 A5:2 | -:12 | -:2 C6 Bb5 | -:12 | A5:2 F5:2
            """).LoopInRoom(0.25f)));

    /// <summary>
    /// The quieter bell lasts 0.5 s longer than the marimba stroke it doubles. Notes overlap,
    /// because apart moves only their starts.
    /// </summary>
    static float[] Notes(float apart, params string[] notes) => Repeat(notes.Length, i =>
        Mix(Marimba(Hz(notes[i]), 0.8f), Bell(Hz(notes[i]), 1.3f).Times(0.35f)).At(apart * i));

    /// <summary>Far away, and still half asleep.</summary>
    static float[] Cockcrow() => Throat(0.9f,
            Line((0, 520), (0.1f, 640), (0.16f, 560), (0.26f, 720), (0.4f, 900), (0.6f, 860), (0.9f, 560)),
            Line((0, 500), (0.4f, 950), (0.9f, 600)), Always(1900), 3000, 0.05f, 0.08f)
        .Shape((0, 0), (0.03f, 0.8f), (0.12f, 0.7f), (0.15f, 0.1f), (0.2f, 0.9f), (0.6f, 1), (0.9f, 0)).Low(3500);

    /// <summary>
    /// Scoops up from 0.92 of the pitch and sags to 0.9. Keep seconds above about 0.072, or the
    /// envelope point at seconds * 0.7 comes before the one at 0.05.
    /// </summary>
    static float[] Hoo(float seconds, float pitch) =>
        Throat(seconds, Line((0, pitch * 0.92f), (0.06f, pitch), (seconds, pitch * 0.9f)), Always(350), Always(760), 2300, 0.05f)
        .Shape((0, 0), (0.05f, 1), (seconds * 0.7f, 0.7f), (seconds, 0));
}
