/*
 * Synthesises a creature's growls, giggle, step and snore for the folder src/Goos/Grumlo/sounds.
 * The three growls share one helper that wavers a low voice and drops two bubbles into it, and the
 * third adds two more bubbles near its end.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>The shaggy one: his growl is a tummy that nobody has fed since breakfast.</summary>
static class GooGrumloSounds
{
    /// <summary>
    /// In growl-3 the added bubbles start at 0.85 and 0.97, so the second begins just as the first,
    /// 0.12 s long, ends.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Goos/Grumlo/sounds",
        new Recipe("growl-1", Effect, () => Tummy(1, 70, 120, 62)),
        new Recipe("growl-2", Effect, () => Tummy(2, 95, 66, 110)),
        new Recipe("growl-3", Effect, () => Mix(Tummy(3, 60, 130, 90), Bubble(260).At(0.85f), Bubble(340).At(0.97f))),
        new Recipe("giggle", Effect, () => Repeat(4, i =>
            Throat(0.1f, Line((0, 760 + 50 * i), (0.1f, 620 + 50 * i)), Always(900), Always(2300), 3900, 0.04f)
                .Times(Swell(0.1f)).At(0.12f * i))),
        new Recipe("step", Effect, () => Mix(
            Tone(0.2f, t => 75 * (1 + Exp(-t * 40))).Times(Decay(0.06f)), Noise(0.2f, 5).Band(700, 1).Times(Swell(0.2f)).Times(0.3f))),
        new Recipe("snore", Effect, () => Mix(
            Throat(1.3f, Line((0, 52), (1.3f, 70)), Always(300), Always(750), 1400, 0.35f, 0.4f).Times(Swell(1.3f)),
            Tone(0.9f, Line((0, 300), (0.9f, 190))).Times(Swell(0.9f)).Times(0.2f).At(1.5f))));

    /// <summary>
    /// The tremor swings the loudness between 0.3 and 1, thirteen times a second. The seed goes to
    /// the voice and also tunes the bubbles: 1 gives 210 and 250, 3 gives 270 and 290.
    /// </summary>
    static float[] Tummy(int seed, float from, float middle, float to) => Mix(
        Throat(1.1f, Line((0, from), (0.5f, middle), (1.1f, to)), Line((0, 260), (0.5f, 620), (1.1f, 300)), Always(800),
            1500, 0.12f, 0.35f, seed)
            .Times(t => 0.65f + 0.35f * Sin(Tau * 13 * t)).Shape((0, 0), (0.1f, 1), (0.8f, 0.8f), (1.1f, 0)),
        Bubble(180 + 30 * seed).At(0.3f), Bubble(230 + 20 * seed).At(0.55f));

    /// <summary>
    /// The pitch rises by 228 over the 0.12 s, whatever it starts from.
    /// </summary>
    static float[] Bubble(float pitch) => Tone(0.12f, t => pitch + 1900 * t).Times(Swell(0.12f)).Times(0.6f);
}
