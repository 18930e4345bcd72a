/*
 * Defines short sound effects as formulas and gathers them in one RecipeBook tied to the peak's
 * sounds folder. A Recipe pairs a name and the Effect kind with a lambda that returns the samples.
 * Building the book only stores these lambdas, so no sound is computed until one of them is
 * called. Inside a lambda the layers are made first, given their loudness with Times, Swell or
 * Shape, moved to their starting second with At, and joined by Mix or Repeat.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class GooPeakSounds
{
    /// <summary>
    /// A duration is written several times within a recipe: as the length of Noise or Throat, as
    /// the last time in Line, and again in Swell or Shape, so change them together. In bush the
    /// tone of 0.16 s starts at 0.34 and so ends with the noise at 0.5, while its pitch, 150 - 300
    /// * t, falls only to 102. Where bells are picked with [i], as in hare and belt, the Repeat
    /// count must not exceed the number of note names, or the index runs past the array once the
    /// lambda is called.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Goos/Peak/sounds",
        new Recipe("flower", Effect, () => Mix(Bell(Music.Hz("G5"), 1.1f).Times(0.6f), Bell(Music.Hz("D6"), 0.9f).Times(0.25f).At(0.05f))),
        new Recipe("bush", Effect, () => Mix(
            Noise(0.5f, 5).Band(Line((0, 900), (0.15f, 2200), (0.5f, 500)), 2).Times(Swell(0.5f)),
            Tone(0.16f, t => 150 - 300 * t).Times(Decay(0.06f)).Times(0.7f).At(0.34f))),
        new Recipe("penguin", Effect, () => Repeat(2, i => Throat(0.32f, Line((0, 330 + 60 * i), (0.12f, 520 + 60 * i), (0.32f, 300)),
            Line((0, 420), (0.12f, 880), (0.32f, 450)), Line((0, 1300), (0.32f, 1000)), 2900, 0.1f)
            .Shape((0, 0), (0.06f, 1), (0.32f, 0)).At(0.36f * i))),
        new Recipe("rope", Effect, () => Repeat(7, i => Throat(0.16f, Line((0, 300 + 70 * i), (0.08f, 420 + 70 * i), (0.16f, 340 + 70 * i)),
            Always(600), Always(1500), 2700, 0.1f).Times(Swell(0.16f)).At(0.1f * i))),
        new Recipe("door-open", Effect, () => Mix(
            Throat(0.9f, Line((0, 170), (0.3f, 290), (0.9f, 150)), Line((0, 350), (0.3f, 760), (0.9f, 380)),
                Line((0, 900), (0.9f, 1100)), 2600, 0.15f)
                .Shape((0, 0), (0.2f, 1), (0.9f, 0)),
            Noise(0.5f, 3).Band(Line((0, 500), (0.5f, 1300)), 2).Times(Swell(0.5f)).Times(0.4f).At(0.2f))),
        new Recipe("door-close", Effect, () => Mix(
            Noise(0.4f, 3).Band(Line((0, 1300), (0.4f, 500)), 2).Times(Swell(0.4f)).Times(0.4f),
            Throat(0.6f, Line((0, 200), (0.6f, 120)), Line((0, 420), (0.6f, 320)), Line((0, 900), (0.6f, 800)), 2400, 0.2f)
                .Shape((0, 0), (0.15f, 0.8f), (0.6f, 0)).At(0.2f))),
        new Recipe("gale", Effect, () => Mix(
            Noise(2.4f, 9).Band(Line((0, 500), (0.8f, 1300), (1.6f, 700), (2.4f, 500)), 1.4f).Shape((0, 0.4f), (0.8f, 1), (2.4f, 0.4f)),
            Whistle(Line((0, 520), (0.8f, 760), (1.6f, 600), (2.4f, 520)), 2.4f).Shape((0, 0), (0.8f, 0.2f), (2.4f, 0)))),
        new Recipe("tap", Effect, () => Mix(
            Repeat(5, i => Tone(0.1f, t => 500 + 120 * (i % 3) + 1500 * t).Times(Swell(0.1f)).At(0.11f * i)),
            Noise(0.7f, 4).Band(Line((0, 900), (0.7f, 2200)), 1.5f).Times(Swell(0.7f)).Times(0.4f))),
        new Recipe("gush", Effect, () => Mix(
            Noise(1.8f, 6).Band(Line((0, 500), (0.5f, 1800), (1.8f, 900)), 1).Times(Swell(1.8f)).Times(0.5f),
            Repeat(12, i => Tone(0.12f, t => 320 + 40 * i + 1400 * t).Times(Swell(0.12f)).Times(0.6f).At(0.13f * i)))),
        new Recipe("hare", Effect, () => Mix(
            Repeat(4, i => Throat(0.14f, Line((0, 520 + 40 * i), (0.14f, 680 + 40 * i)), Always(600), Always(1700), 3200, 0.08f)
                .Times(Swell(0.14f)).At(0.16f * i)),
            Repeat(3, i => Bell(Music.Hz(new[] { "G5", "C6", "E6" }[i]), 0.9f).Times(0.5f).At(0.6f + 0.12f * i)))),
        new Recipe("boom", Effect, () => Mix(
            Noise(0.6f, 8).Band(Line((0, 350), (0.3f, 1100), (0.6f, 400)), 1.5f).Times(Swell(0.6f)), Wood(240).Times(0.5f))),
        new Recipe("belt", Effect, () => Mix(
            Noise(0.8f, 6).Band(Line((0, 500), (0.4f, 1500), (0.8f, 700)), 1.2f).Times(Swell(0.8f)).Times(0.6f),
            Repeat(3, i => Bell(Music.Hz(new[] { "G5", "B5", "D6" }[i]), 0.7f).Times(0.4f).At(0.14f * i)))));
}
