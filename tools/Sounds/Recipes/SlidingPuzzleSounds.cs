using static System.MathF;
using static Pao.Tools.Sounds.Instruments;
using static Pao.Tools.Sounds.Music;
using static Pao.Tools.Sounds.SoundKind;
using static Pao.Tools.Sounds.Synth;

namespace Pao.Tools.Sounds;

static class SlidingPuzzleSounds
{
    public static readonly RecipeBook Book = new("src/Games/SlidingPuzzle/sounds",
        // A wooden tile slides and meets its neighbour.
        new("slide", Effect, () => Mix(
            Noise(0.16f, 3).Band(Line((0, 700), (0.16f, 1500)), 1.2f).Low(3500).Shape((0, 0), (0.03f, 0.6f), (0.16f, 0)),
            Struck(620, 0.14f, (1, 1, 0.03f), (2.3f, 0.4f, 0.015f)).At(0.13f), Tone(0.08f, t => 140 + 90 * Exp(-t * 60)).Times(Decay(0.03f)).At(0.13f))),
        // She breathes in twice, and then it can't be stopped.
        new("sneeze", Effect, () => Mix(
            Throat(0.17f, Line((0, 430), (0.17f, 640)), Line((0, 500), (0.17f, 850)), Always(1500), 3300, 0.3f).Times(Swell(0.17f)).Times(0.45f),
            Throat(0.2f, Line((0, 520), (0.2f, 860)), Line((0, 550), (0.2f, 950)), Always(1600), 3300, 0.3f).Times(Swell(0.2f)).Times(0.6f).At(0.21f),
            Noise(0.3f, 5).Band(Line((0, 3200), (0.08f, 2400), (0.3f, 900)), 0.8f).Low(4800).Shape((0, 0), (0.02f, 1.3f), (0.12f, 0.7f), (0.3f, 0)).At(0.47f),
            Throat(0.3f, Line((0, 980), (0.3f, 380)), Line((0, 420), (0.3f, 330)), Line((0, 1700), (0.3f, 900)), 3300, 0.15f).Shape((0, 0), (0.03f, 1), (0.3f, 0)).At(0.52f)).Room(0.12f)),
        // Colour runs back into the picture.
        new("alive", Background, () => Mix(
            Repeat(9, i => Bell(Hz("C6") * Pow(2, new[] { 0, 2, 4, 7, 9, 12, 14, 16, 19 }[i] / 12f), 0.7f).Times(0.14f + 0.02f * i).At(0.06f * i)),
            Tone(0.9f, Line((0, 260), (0.9f, 780))).Times(Swell(0.9f)).Times(0.35f)).Room(0.2f)),
        new("next", Background, () => Mix(Marimba(Hz("E5"), 0.4f), Marimba(Hz("G5"), 0.4f).At(0.14f), Marimba(Hz("B5"), 0.7f).At(0.28f)).Room(0.1f)),
        new("stuck", Effect, () => Repeat(5, i => Struck(i % 2 == 0 ? 520 : 610, 0.1f, (1, 1, 0.025f), (2.4f, 0.4f, 0.012f)).At(0.09f * i))),
        new("squeak", Effect, () => Repeat(2, i => Throat(0.1f, Line((0, 1000 + 150 * i), (0.05f, 1350), (0.1f, 1050)), Always(800), Always(2400), 3800, 0.05f)
            .Times(Swell(0.1f)).At(0.13f * i))),
        new("bust", Effect, () => Mix(Struck(330, 0.5f, (1, 1, 0.12f), (2.7f, 0.5f, 0.05f), (5.1f, 0.2f, 0.02f)),
            Throat(0.35f, Line((0, 210), (0.12f, 270), (0.35f, 160)), Line((0, 300), (0.1f, 750), (0.35f, 400)), Always(1100), 2500, 0.05f).Times(Swell(0.35f)).At(0.16f)).Room(0.2f)),
        new("applause", Effect, () => Repeat(46, i => Noise(0.07f, i + 1).Band(900 + 37 * (i * 7 % 23), 1.4f).Times(Decay(0.014f))
            .Times(0.5f + 0.5f * Sin(PI * i / 46)).At(0.036f * i + 0.013f * (i * 5 % 7))).Room(0.3f)));

    public static readonly RecipeBook Tunes = new("src/Games/SlidingPuzzle/music",
        new Recipe("gallery", SoundKind.Music, () => Tune(92, 32, """
            pluck   .45  E5:.5 G5:.5 A5 - E5 | D5:.5 E5:.5 G5 - D5 | C5:.5 E5:.5 G5 A5 G5 | E5:3 - | F5:.5 A5:.5 C6 - A5 | G5:.5 A5:.5 E5 - C5 | D5:.5 F5:.5 E5 D5 B4 | C5:3 -
            marimba .22  - C4+E4 - G4 | - B3+D4 - G4 | - A3+C4 - E4 | - G3+C4 - E4 | - A3+F4 - C5 | - G3+E4 - C5 | - G3+F4 - B4 | - G3+E4 - C4
            bass    .5   C3:2 G2:2 | G2:2 D3:2 | A2:2 E3:2 | C3:2 G2:2 | F2:2 C3:2 | C3:2 G2:2 | G2:2 D3:2 | C3:2 G2:2
            """)));
}
