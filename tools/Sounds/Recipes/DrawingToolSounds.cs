/*
 * Builds the recipes for the drawing game: looping noises for the four tools, single effects for
 * the buttons and events around them, and a quiet tune. The tool sounds share one looping kind,
 * while the others are effects or background sounds. Most are layers of filtered noise, knocks and
 * short tones, placed by their offsets in seconds. The samples are computed when a recipe's
 * function is called, but the kind is handed over while the book is being created, so that field
 * has to be initialised before it.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Where many small noises must not sound like a ladder, remainders scatter them: i * 5 % 7 gives
/// 0, 5, 3, 1, 6, 4, 2 and then starts again. This works because 5 and 7 have no common divisor, so
/// all seven values come up before one returns. The result is the same on every run.
/// </summary>
static class DrawingToolSounds
{
    /// <summary>
    /// Shared by pencil, paintbrush, spray and eraser. Keep it above Book: the book copies its
    /// value into those recipes during initialisation, and below it they would get the type's
    /// default instead.
    /// </summary>
    static readonly SoundKind stroke = new(-30, "3", IsLoop: true);

    /// <summary>
    /// In the four loops the offset step equals the length of a piece, so each begins just as the
    /// last falls silent: pencil is 4 * 0.2 = 0.8 seconds, spray 3 * 0.4 = 1.2. Change both numbers
    /// together, or a gap or an overlap appears. Spray fades within 0.01 at both ends, and its
    /// volume wave takes exactly 0.4. In applause the claps grow from 0.4 to full volume at i = 30
    /// and sink again, with up to 0.078 added to each offset to break the beat. The shutter's
    /// second click is a Mix of its own, so one At moves both its parts.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/DrawingTool/sounds",
        // The tools as they are: they go on for as long as a finger moves. Each swells from silence, so that a loop has no seam.
        new("pencil", stroke, () => Repeat(4,
            i => Noise(0.2f, i + 2).Band(Line((0, 1900 + 250 * (i % 2)), (0.2f, 2600 - 300 * (i % 2))), 1.4f).Low(4200)
            .Times(Swell(0.2f)).At(0.2f * i))),
        new("paintbrush", stroke, () => Repeat(2, i => Mix(
            Noise(0.55f, i + 6).Band(Line((0, 500), (0.25f, 900), (0.55f, 450)), 0.8f).Low(1800).Times(Swell(0.55f)),
            Tone(0.3f, t => 210 + 60 * Sin(Tau * 7 * t)).Times(Swell(0.3f)).Times(0.08f).At(0.1f)).At(0.55f * i))),
        new("spray", stroke, () => Repeat(3,
            i => Noise(0.4f, i + 9).Band(3600, 0.7f).High(1400).Low(6500).Times(t => 0.75f + 0.25f * Sin(Tau * t / 0.4f))
            .Shape((0, 0), (0.01f, 1), (0.39f, 1), (0.4f, 0)).At(0.4f * i))),
        new("eraser", stroke, () => Repeat(2, i => Mix(
            Noise(0.3f, i + 14).Band(Line((0, 700), (0.3f, 1100)), 1.2f).Low(2500).Times(Swell(0.3f)),
            Throat(0.2f, Line((0, 420 + 60 * i), (0.2f, 560)), Always(600), Always(1800), 3400, 0.1f).Times(Swell(0.2f)).Times(0.16f)
                .At(0.05f)).At(0.3f * i))),

        new("tool", Effect, () => Mix(Marimba(Hz("G4"), 0.25f).Times(0.8f), Struck(900, 0.08f, (1, 1, 0.02f), (2.4f, 0.4f, 0.01f)))),
        new("stamp", Effect, () => Mix(
            Tone(0.16f, t => 90 + 170 * Exp(-t * 40)).Times(Decay(0.05f)), Struck(340, 0.1f, (1, 0.5f, 0.02f), (2.6f, 0.3f, 0.01f)),
            Noise(0.1f, 4).Band(700, 1).Times(Decay(0.02f)).Times(0.6f),
            Tone(0.09f, t => 300 + 2600 * t).Times(Decay(0.03f)).Times(0.5f).At(0.12f))),
        // The bin chews a picture, swallows and is content.
        new("trash", Effect, () => Mix(
            Repeat(9, i => Noise(0.09f, i + 3).Band(1500 + 130 * (i * 5 % 7), 1.2f).Times(Decay(0.02f))
                .Times(0.6f + 0.4f * Chance(i)).At(0.075f * i)),
            Tone(0.22f, Line((0, 170), (0.1f, 320), (0.22f, 120))).Times(Swell(0.22f)).At(0.75f),
            Throat(0.35f, Line((0, 150), (0.35f, 190)), Line((0, 400), (0.35f, 600)), Always(1100), 2500, 0.08f).Times(Swell(0.35f))
                .Times(0.7f).At(1.05f)).Room(0.08f)),
        new("paper", Effect, () => Mix(
            Noise(0.32f, 8).Band(Line((0, 1400), (0.32f, 3200)), 0.9f).Low(5000).Shape((0, 0), (0.05f, 1), (0.2f, 0.4f), (0.32f, 0)),
            Marimba(Hz("C5"), 0.3f).Times(0.5f).At(0.1f), Marimba(Hz("G5"), 0.5f).Times(0.5f).At(0.22f)).Room(0.08f)),
        new("folder", Background, () => Mix(
            Noise(0.5f, 2).Band(Line((0, 500), (0.3f, 1500), (0.5f, 700)), 0.9f).Low(3000).Times(Swell(0.5f)),
            Struck(210, 0.15f, (1, 1, 0.04f), (2.3f, 0.4f, 0.02f)).At(0.42f)).Room(0.08f)),
        new("shutter", Effect, () => Mix(
            Struck(1300, 0.05f, (1, 1, 0.01f), (2.7f, 0.6f, 0.006f)), Noise(0.05f, 5).Band(2500, 1).Times(Decay(0.012f)),
            Mix(Struck(800, 0.07f, (1, 1, 0.014f), (2.4f, 0.6f, 0.008f)), Noise(0.08f, 6).Band(1500, 1).Times(Decay(0.02f))).At(0.11f))),
        // Three knocks on a nail.
        new("hammer", Effect, () => Repeat(3, i => Mix(
            Struck(760 + 70 * i, 0.14f, (1, 1, 0.03f), (2.7f, 0.6f, 0.02f), (5.2f, 0.3f, 0.01f)),
            Tone(0.08f, t => 120 + 90 * Exp(-t * 60)).Times(Decay(0.03f))).At(0.17f * i)).Room(0.12f)),
        new("applause", Effect, () => Mix(
            Repeat(60, i => Noise(0.07f, i + 1).Band(900 + 37 * (i * 7 % 23), 1.4f).Times(Decay(0.014f))
                .Times(0.4f + 0.6f * Sin(PI * i / 60)).At(0.034f * i + 0.013f * (i * 5 % 7))),
            Repeat(3, i => Throat(0.5f, Line((0, 260 + 60 * i), (0.15f, 420 + 70 * i), (0.5f, 300 + 60 * i)),
                Line((0, 400), (0.12f, 800), (0.5f, 450)), Always(1300), 3200, 0.05f, seed: i + 1)
                .Times(Swell(0.5f)).Times(0.35f).At(0.2f + 0.5f * i))).Room(0.25f)),
        // Into the chest, and the lid falls.
        new("kept", Effect, () => Mix(
            Noise(0.3f, 9).Band(Line((0, 2400), (0.3f, 900)), 1).Low(4000).Times(Swell(0.3f)),
            Struck(180, 0.25f, (1, 1, 0.06f), (2.3f, 0.4f, 0.03f)).At(0.3f),
            Bell(Hz("E6"), 0.6f).Times(0.4f).At(0.45f), Bell(Hz("A6"), 0.7f).Times(0.35f).At(0.56f)).Room(0.12f)),
        new("heart", Background, () => Mix(
            Marimba(Hz("E5"), 0.4f), Marimba(Hz("A5"), 0.6f).At(0.12f),
            Tone(0.3f, Line((0, 420), (0.3f, 660))).Times(Swell(0.3f)).Times(0.4f)).Room(0.15f)),
        // The chest is full: its lid won't shut.
        new("full", Effect, () => Mix(
            Repeat(3, i => Struck(i % 2 == 0 ? 190 : 160, 0.12f, (1, 1, 0.04f), (2.3f, 0.4f, 0.02f)).At(0.16f * i)),
            Marimba(Hz("E4"), 0.25f).Times(0.5f).At(0.5f), Marimba(Hz("C4"), 0.4f).Times(0.6f).At(0.65f)).Low(1600)));

    /// <summary>
    /// The three voices each fill eight bars of four beats, 32 in all, which last about 29 seconds
    /// at 66 beats a minute. The marimba rests for two beats and then holds a pair of notes, joined
    /// by a plus sign, for the other two, so it enters in the middle of each bar while the bass is
    /// still sounding. A changed length in one voice has to be made up within the same bar, or that
    /// voice drifts from the others and the loop no longer closes together.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Games/DrawingTool/music",
        // Barely there: a pier, a little wind and a thumb piano.
        new Recipe("quiet-water", SoundKind.Music, () => Tune(66, 32, """
            pluck   .35  E4:2 G4 A4 | B4:3 - | A4:2 G4 E4 | D4:3 - | E4:2 G4 A4 | D5:3 B4 | A4 B4 G4 E4 | E4:3 -
            marimba .22  -:2 B3+E4:2 | -:2 B3+G4:2 | -:2 C4+E4:2 | -:2 A3+D4:2 | -:2 B3+E4:2 | -:2 B3+G4:2 | -:2 C4+E4:2 | -:2 B3+E4:2
            bass    .4   E2:4 | G2:4 | A2:4 | D3:4 | E2:4 | G2:4 | C3:2 D3:2 | E2:4
            """).LoopInRoom(0.3f)));
}
