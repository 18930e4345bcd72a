/*
 * Synthesises the effects for the folder src/Goos/Forest/sounds: animal voices, rustling leaves,
 * vines, an owl and a sunrise. Each lambda builds its sound from layers, where a voice is a throat
 * with a pitch curve and two further curves, and a Shape that fades it in and out. Leaves and
 * vines are runs of brief high-passed noise, some with loudness varied by Chance. The table is the
 * only member, and its recipes do not call one another.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Curves within one voice share their end time, as with the 1.5 s of tortoise, so a longer voice
/// needs its length, its three Lines and its Shape changed together.
/// </summary>
static class GooForestSounds
{
    /// <summary>
    /// In sneeze the drawn-in breath lasts 0.5 s, and both the noise and the falling voice start at
    /// exactly 0.5, which makes the burst. In vine-in the tone ends at 0.45 and the pop follows at
    /// 0.46. The first three hoots of owl last 0.28 s and stop before their curve reaches 349 at
    /// 0.4; the fourth lasts 0.7 and so relies on what Line gives past its last point. Both note
    /// arrays in sunrise need six entries for their six repeats.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Goos/Forest/sounds",
        new Recipe("flower", Effect, () => Mix(Whistle(Music.Hz("C5"), 0.45f).Times(0.7f), Bell(Music.Hz("C5"), 1).Times(0.5f))),
        new Recipe("bush", Effect,
            () => Repeat(5, i => Noise(0.09f, i + 3).High(1500).Times(Swell(0.09f)).Times(0.5f + 0.5f * Chance(i)).At(0.055f * i))),
        new Recipe("hedgehog", Effect, () => Mix(
            Throat(0.9f, Line((0, 420), (0.35f, 640), (0.9f, 300)), Line((0, 400), (0.35f, 950), (0.9f, 420)),
                Line((0, 1200), (0.4f, 1700), (0.9f, 1000)), 3300, 0.1f)
                .Shape((0, 0), (0.15f, 1), (0.6f, 0.7f), (0.9f, 0)),
            Repeat(3, i => Noise(0.06f, i).Band(2600, 3).Times(Swell(0.06f)).Times(0.8f).At(1 + 0.1f * i)))),
        new Recipe("tortoise", Effect, () =>
            Throat(1.5f, Line((0, 120), (0.6f, 175), (1.5f, 85)), Line((0, 320), (0.6f, 850), (1.5f, 330)),
                Line((0, 800), (0.6f, 1150), (1.5f, 700)), 2200, 0.14f, 0.05f)
                .Shape((0, 0), (0.25f, 1), (1, 0.7f), (1.5f, 0))),
        new Recipe("sneeze", Effect, () => Mix(
            Throat(0.5f, Line((0, 200), (0.45f, 420), (0.5f, 400)), Line((0, 300), (0.5f, 750)), Line((0, 1000), (0.5f, 1500)), 2600, 0.15f)
                .Shape((0, 0), (0.4f, 0.7f), (0.5f, 0)),
            Noise(0.9f, 2).Band(Line((0, 2600), (0.9f, 500)), 1).Times(Decay(0.25f)).Times(1.3f).At(0.5f),
            Throat(0.4f, Line((0, 480), (0.4f, 170)), Line((0, 950), (0.4f, 420)), Line((0, 1600), (0.4f, 900)), 2600, 0.2f)
                .Shape((0, 1), (0.4f, 0)).At(0.5f))),
        new Recipe("sunrise", Effect, () => Mix(
            Repeat(6, i => Whistle(Music.Hz(new[] { "C5", "E5", "G5", "C6", "E6", "G6" }[i]), 1.1f).Times(0.35f).At(0.28f * i)),
            Repeat(6, i => Bell(Music.Hz(new[] { "C4", "G4", "C5", "E5", "G5", "C6" }[i]), 1.6f).Times(0.4f).At(0.28f * i)))
                .Room(0.3f, 1.5f)),
        new Recipe("vine-slides", Effect, () => Mix(
            Repeat(10, i => Noise(0.12f, i + 4).High(1700).Times(Swell(0.12f)).Times(0.5f + 0.3f * Chance(i)).At(0.1f * i)),
            Tone(1.1f, t => 170 + 25 * Sin(Tau * 9 * t)).Times(Swell(1.1f)).Times(0.25f))),
        new Recipe("vine-in", Effect, () => Mix(
            Noise(0.5f, 7).Band(Line((0, 500), (0.4f, 2300), (0.5f, 2600)), 4).Times(Swell(0.5f)).Times(1.2f),
            Tone(0.45f, t => 240 + 900 * t * t).Times(Swell(0.45f)).Times(0.5f),
            Tone(0.07f, t => 500 + 6000 * t).Times(Decay(0.03f)).At(0.46f))),
        new Recipe("vine-out", Effect, () => Mix(
            Thump(105), Repeat(2, i => Noise(0.07f, i + 2).High(1500).Times(Swell(0.07f)).At(0.05f + 0.08f * i)),
            Throat(0.4f, Line((0, 210), (0.4f, 150)), Line((0, 600), (0.4f, 350)), Line((0, 1100), (0.4f, 800)))
                .Shape((0, 0), (0.08f, 0.7f), (0.4f, 0)).At(0.16f))),
        new Recipe("owl", Effect, () =>
            Repeat(4, i => Whistle(Line((0, 330), (0.12f, 392), (0.4f, 349)), i == 3 ? 0.7f : 0.28f).Low(900).At(0.36f * i)).Room(0.3f)),
        new Recipe("crack", Effect,
            () => Mix(Thump(110), Repeat(4, i => Wood(500 + 190 * i).At(0.03f * i)), Noise(0.12f, 8).Band(900, 1).Times(Decay(0.04f)))),
        new Recipe("break", Effect, () => Mix(Thump(70), Noise(0.5f, 9).Low(1800).Times(Decay(0.14f)),
            Repeat(9, i => Wood(330 + 420 * Chance(i + 2)).Times(0.7f).At(0.06f * i)))));
}
