/*
 * Synthesises a set of short named sounds for the folder src/Goos/Beach/sounds from tones,
 * filtered noise, plucks, knocks and throat-like voices. The single static table pairs each name
 * with a lambda, so the recipe describes the sound and the samples are worked out when the lambda
 * is run. Inside a lambda, control runs outwards: a source makes samples, chained calls filter,
 * shape, scale and place them in time, and Mix or Repeat joins the layers. The recipes share no
 * mutable state, so one can be changed without touching another.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Times are in seconds, and the last point of a Line or Shape matches the length of its source:
/// bush has 0.35 s of noise and a Line ending at 0.35. Change both together, or the curve no longer
/// spans the sound.
/// </summary>
static class GooBeachSounds
{
    /// <summary>
    /// Layer starts are tuned against layer lengths. In pytt four 0.12 s chirps start at 0, 0.11,
    /// 0.22 and 0.33, so the last ends at 0.45 and the voice enters at 0.46. Formulas in i bound
    /// the repeat counts: gurgle starts at 420 - 34 * i with gain 1 - 0.07 * i, giving 148 and 0.44
    /// for the ninth, but a fourteenth would start below zero. Where notes come from an array
    /// indexed by i, as in starfish, the count must not exceed its length, or the lambda throws.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Goos/Beach/sounds",
        new Recipe("flower", Effect, () => Pluck(Music.Hz("C5"), 0.9f, 0.5f)),
        new Recipe("bush", Effect, () => Noise(0.35f, 2).Band(Line((0, 500), (0.2f, 1300), (0.35f, 600)), 2).Times(Swell(0.35f))),
        new Recipe("crab", Effect, () => Mix(
            Throat(0.6f, Line((0, 500), (0.3f, 760), (0.6f, 420)), Line((0, 400), (0.3f, 900), (0.6f, 450)),
                Line((0, 1500), (0.6f, 1300)), 3400, 0.08f)
                .Shape((0, 0), (0.1f, 1), (0.6f, 0)),
            Repeat(4, i => Wood(900 + 200 * (i % 2)).Times(0.6f).At(0.62f + 0.08f * i)))),
        new Recipe("pytt", Effect, () => Mix(
            Repeat(4, i => Tone(0.12f, t => 300 + 60 * (i % 2) + 1500 * t).Times(Swell(0.12f)).Times(0.7f).At(0.11f * i)),
            Throat(0.5f, Line((0, 420), (0.2f, 640), (0.5f, 560)), Line((0, 350), (0.2f, 850), (0.5f, 700)),
                Line((0, 2100), (0.5f, 1300)), 3100, 0.05f)
                .Shape((0, 0), (0.06f, 1), (0.5f, 0)).At(0.46f))),
        new Recipe("yum", Effect, () => Mix(
            Wood(420), Wood(300).At(0.12f),
            Throat(0.9f, Line((0, 170), (0.4f, 250), (0.9f, 150)), Line((0, 300), (0.4f, 700), (0.9f, 280)),
                Line((0, 900), (0.4f, 1150), (0.9f, 800)), 2500, 0.08f)
                .Shape((0, 0), (0.1f, 1), (0.9f, 0)).At(0.2f))),
        new Recipe("wave", Effect, () => Mix(
            Noise(2.6f, 12).Band(Line((0, 400), (0.8f, 1900), (1.2f, 1300), (2.6f, 350)), 1)
                .Shape((0, 0), (0.7f, 1), (1.1f, 0.6f), (1.7f, 0.8f), (2.6f, 0)),
            Repeat(6, i => Tone(0.08f, t => 600 + 70 * i + 1800 * t).Times(Swell(0.08f)).Times(0.25f).At(1.2f + 0.16f * i)))),
        new Recipe("starfish", Effect,
            () => Repeat(5, i => Pluck(Music.Hz(new[] { "C5", "E5", "G5", "E5", "C6" }[i]), 0.6f, 0.4f, i + 1).Times(0.7f).At(0.09f * i))),
        new Recipe("puff", Effect, () => Mix(
            Noise(1.3f, 7).Band(Line((0, 500), (0.15f, 1900), (1.3f, 600)), 1).Shape((0, 0), (0.08f, 1), (0.7f, 0.6f), (1.3f, 0)),
            Throat(0.6f, Line((0, 95), (0.6f, 140)), Line((0, 300), (0.6f, 600)), Line((0, 700), (0.6f, 900)), 1900, 0.2f)
                .Shape((0, 0.6f), (0.6f, 0)))),
        new Recipe("twang", Effect, () => Mix(
            Pluck(Music.Hz("E3"), 0.9f, 0.8f), Pluck(Music.Hz("B3"), 0.8f, 0.8f, 2).At(0.03f),
            Pluck(Music.Hz("F4"), 0.7f, 0.9f, 3).At(0.06f))),
        new Recipe("boing", Effect, () => Mix(
            Wood(300), Tone(0.6f, t => 150 + 260 * t + 60 * Sin(Tau * 11 * t)).Times(Decay(0.2f)))),
        new Recipe("fizz", Effect, () => Mix(
            Noise(0.6f, 5).Band(Line((0, 3000), (0.6f, 5200)), 2).Times(Swell(0.6f)).Times(0.6f),
            Repeat(5, i => Tone(0.07f, t => 700 + 90 * i + 2400 * t).Times(Swell(0.07f)).At(0.1f * i)))),
        new Recipe("pop", Effect, () => Mix(
            Tone(0.3f, t => 90 + 900 * t).Times(Decay(0.08f)),
            Noise(0.9f, 8).Band(Line((0, 700), (0.1f, 2600), (0.9f, 1200)), 1).Times(Decay(0.25f)))),
        new Recipe("crumble", Effect, () => Repeat(7, i =>
            Noise(0.2f, i + 3).Band(Line((0, 900 - 80 * i), (0.2f, 300)), 2).Times(Decay(0.06f)).At(0.07f * i))),
        new Recipe("patter", Effect, () => Repeat(8, i => Wood(700 + 160 * (i % 3)).Times(0.7f).At(0.08f * i))),
        new Recipe("good-night", Effect,
            () => Repeat(3, i => Pluck(Music.Hz(new[] { "G4", "E4", "C4" }[i]), 0.8f, 0.5f, i + 1).At(0.2f * i))),
        new Recipe("web", Effect, () => Tone(0.4f, t => 220 + 40 * Sin(Tau * 12 * t)).Times(Decay(0.12f))),
        new Recipe("gurgle", Effect,
            () => Repeat(9, i => Tone(0.14f, t => 420 - 34 * i + 1300 * t).Times(Swell(0.14f)).Times(1 - 0.07f * i).At(0.11f * i))));
}
