/*
 * Makes the sounds of the sliding puzzle and the tune that plays with it. Unlike recipes that lean
 * on private helpers, these spell out every layer in their own lambda, so a change to one leaves
 * the others alone. Each lambda builds its layers from time zero, moves them with At and mixes
 * them when Make is called. Book and Tunes are separate public static fields because each
 * RecipeBook stands for one folder, and RecipeBook.All picks up both.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Several recipes tell a small story whose parts are timed by hand. In candles the breath lasts
/// until 1.2, the blow runs from 1.4 to 2.1 and the three flames return at 2.8, 3.0 and 3.2. In
/// rocket twelve ticks end just before the rush at 1.1. Lengthening an early part means moving the
/// later offsets too.
/// </summary>
static class SlidingPuzzleSounds
{
    /// <summary>
    /// In alive the array holds semitones above C6, turned into a ratio by 2 to the power n / 12;
    /// 12 gives exactly the octave. The f in 12f matters, as integer division would flatten every
    /// step below 12 to the first note, and the nine entries must match the nine repeats. In
    /// applause i * 5 % 7 bunches the claps: starts are either 0.010 or 0.101 seconds apart, giving
    /// clusters of three or four. i * 7 % 23 runs through 23 different bands twice in 46 claps, and
    /// the sine lifts the level from a half to full in the middle.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/SlidingPuzzle/sounds",
        // A wooden tile slides and meets its neighbour.
        new("slide", Effect, () => Mix(
            Noise(0.16f, 3).Band(Line((0, 700), (0.16f, 1500)), 1.2f).Low(3500).Shape((0, 0), (0.03f, 0.6f), (0.16f, 0)),
            Struck(620, 0.14f, (1, 1, 0.03f), (2.3f, 0.4f, 0.015f)).At(0.13f),
            Tone(0.08f, t => 140 + 90 * Exp(-t * 60)).Times(Decay(0.03f)).At(0.13f))),
        // One that has nowhere to go rattles in its place.
        new("wedged", Background, () => Repeat(3, i => Mix(
            Struck(i % 2 == 0 ? 310 : 270, 0.1f, (1, 1, 0.025f), (2.3f, 0.3f, 0.01f)),
            Noise(0.05f, i + 2).Band(700, 1.2f).Times(Swell(0.05f)).Times(0.3f)).Times(1 - 0.25f * i).At(0.08f * i)).Low(1800)),
        // She breathes in twice, and then it can't be stopped.
        new("sneeze", Effect, () => Mix(
            Throat(0.17f, Line((0, 430), (0.17f, 640)), Line((0, 500), (0.17f, 850)), Always(1500), 3300, 0.3f)
                .Times(Swell(0.17f)).Times(0.45f),
            Throat(0.2f, Line((0, 520), (0.2f, 860)), Line((0, 550), (0.2f, 950)), Always(1600), 3300, 0.3f).Times(Swell(0.2f))
                .Times(0.6f).At(0.21f),
            Noise(0.3f, 5).Band(Line((0, 3200), (0.08f, 2400), (0.3f, 900)), 0.8f).Low(4800)
                .Shape((0, 0), (0.02f, 1.3f), (0.12f, 0.7f), (0.3f, 0)).At(0.47f),
            Throat(0.3f, Line((0, 980), (0.3f, 380)), Line((0, 420), (0.3f, 330)), Line((0, 1700), (0.3f, 900)), 3300, 0.15f)
                .Shape((0, 0), (0.03f, 1), (0.3f, 0)).At(0.52f)).Room(0.12f)),
        // Colour runs back into the picture.
        new("alive", Background, () => Mix(
            Repeat(9, i => Bell(Hz("C6") * Pow(2, new[] { 0, 2, 4, 7, 9, 12, 14, 16, 19 }[i] / 12f), 0.7f)
                .Times(0.14f + 0.02f * i).At(0.06f * i)),
            Tone(0.9f, Line((0, 260), (0.9f, 780))).Times(Swell(0.9f)).Times(0.35f)).Room(0.2f)),
        new("burner", Background, () => Repeat(2, i => Noise(0.7f, i + 4).Band(Line((0, 300), (0.15f, 900), (0.7f, 420)), 0.8f).Low(2200)
            .Shape((0, 0), (0.08f, 1), (0.5f, 0.7f), (0.7f, 0)).At(0.95f * i))),
        new("rocket", Background, () => Mix(
            Repeat(12, i => Struck(180 + 12 * i, 0.1f, (1, 1, 0.03f), (2.6f, 0.4f, 0.01f)).Times(0.7f).At(0.09f * i)),
            Noise(1.9f, 8).Band(Line((0, 220), (1.9f, 1500)), 0.8f).Low(2600).Shape((0, 0), (0.2f, 1), (1.2f, 0.6f), (1.9f, 0)).At(1.1f),
            Tone(1.8f, Line((0, 120), (1.8f, 720))).Times(Swell(1.8f)).Times(0.4f).At(1.15f))),
        // A deep breath; three candles go out, and light up again by themselves.
        new("candles", Background, () => Mix(
            Noise(1.2f, 7).Band(Line((0, 600), (1.2f, 1700)), 1.5f).Shape((0, 0.4f), (0.9f, 0.8f), (1.2f, 0)),
            Noise(0.7f, 6).Band(Line((0, 1300), (0.7f, 700)), 1).Low(3000).Shape((0, 0), (0.1f, 1), (0.5f, 0.8f), (0.7f, 0)).At(1.4f),
            Repeat(3,
                i => Mix(Noise(0.12f, i + 11).Band(2100, 1.5f).Times(Decay(0.03f)), Bell(Hz("G5") * (1 + 0.25f * i), 0.5f).Times(0.5f))
                    .At(2.8f + 0.2f * i)))),
        new("whale", Background, () => Mix(
            Throat(1.7f, Line((0, 95), (0.6f, 190), (1.1f, 150), (1.7f, 260)), Line((0, 260), (0.8f, 420), (1.7f, 300)), Always(760), 2000,
                0.03f).Shape((0, 0), (0.05f, 0.6f), (0.8f, 1), (1.7f, 0)),
            Noise(0.9f, 2).Band(Line((0, 900), (0.2f, 2300), (0.9f, 1100)), 0.9f).Low(3800).Shape((0, 0), (0.07f, 1), (0.9f, 0)).Times(0.8f)
                .At(1.2f)).Room(0.3f)),
        new("tea", Background, () => Mix(
            Bell(Hz("A5"), 0.6f).Times(0.6f).At(1.02f), Bell(Hz("E6"), 0.5f).Times(0.4f).At(1.32f),
            Repeat(7, i => Tone(0.09f, t => 420 + 45 * i + 900 * t).Times(Swell(0.09f)).Times(0.7f).At(0.1f * i)))),
        new("next", Background,
            () => Mix(Marimba(Hz("E5"), 0.4f), Marimba(Hz("G5"), 0.4f).At(0.14f), Marimba(Hz("B5"), 0.7f).At(0.28f)).Room(0.1f)),
        new("stuck", Effect, () =>
            Repeat(5, i => Struck(i % 2 == 0 ? 520 : 610, 0.1f, (1, 1, 0.025f), (2.4f, 0.4f, 0.012f)).At(0.09f * i))),
        new("squeak", Effect, () => Repeat(2,
            i => Throat(0.1f, Line((0, 1000 + 150 * i), (0.05f, 1350), (0.1f, 1050)), Always(800), Always(2400), 3800, 0.05f)
            .Times(Swell(0.1f)).At(0.13f * i))),
        new("bust", Effect, () => Mix(Struck(330, 0.5f, (1, 1, 0.12f), (2.7f, 0.5f, 0.05f), (5.1f, 0.2f, 0.02f)),
            Throat(0.35f, Line((0, 210), (0.12f, 270), (0.35f, 160)), Line((0, 300), (0.1f, 750), (0.35f, 400)), Always(1100), 2500, 0.05f)
                .Times(Swell(0.35f)).At(0.16f)).Room(0.2f)),
        new("applause", Effect, () => Repeat(46, i => Noise(0.07f, i + 1).Band(900 + 37 * (i * 7 % 23), 1.4f).Times(Decay(0.014f))
            .Times(0.5f + 0.5f * Sin(PI * i / 46)).At(0.036f * i + 0.013f * (i * 5 % 7))).Room(0.3f)));

    /// <summary>
    /// Each of the three parts adds up to the 32 beats given to Tune: eight bars of four, where a
    /// bare note or dash counts one and :2 or :.5 sets another length. A part that falls short or
    /// runs over no longer lines up with the others. A line starting with a bar sign continues the
    /// part above it. The single entry says new Recipe in full because a bare new(...) would be
    /// taken for the params array itself and would not compile.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Games/SlidingPuzzle/music",
        new Recipe("gallery", SoundKind.Music, () => Tune(92, 32, """
            pluck   .45  E5:.5 G5:.5 A5 - E5 | D5:.5 E5:.5 G5 - D5 | C5:.5 E5:.5 G5 A5 G5 | E5:3 - | F5:.5 A5:.5 C6 - A5
                | G5:.5 A5:.5 E5 - C5 | D5:.5 F5:.5 E5 D5 B4 | C5:3 -
            marimba .22  - C4+E4 - G4 | - B3+D4 - G4 | - A3+C4 - E4 | - G3+C4 - E4 | - A3+F4 - C5 | - G3+E4 - C5 | - G3+F4 - B4
                | - G3+E4 - C4
            bass    .5   C3:2 G2:2 | G2:2 D3:2 | A2:2 E3:2 | C3:2 G2:2 | F2:2 C3:2 | C3:2 G2:2 | G2:2 D3:2 | C3:2 G2:2
            """)));
}
