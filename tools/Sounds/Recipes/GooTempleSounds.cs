/*
 * Holds the temple's sound effects as one RecipeBook of named formulas. Struck and plucked notes,
 * filtered noise and throat-like voices are layered with Mix or strung out with Repeat, and At
 * gives each layer its start in seconds. The recipes share no state and do not call each other, so
 * one can be changed without touching the rest. They are stored as lambdas and compute nothing
 * until called.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class GooTempleSounds
{
    /// <summary>
    /// In purr, 26 pulses of 0.1 s start 0.085 s apart, so they overlap slightly and end at about
    /// 2.2 s. Their loudness is 0.5 + 0.4 times a squared sine, which stays positive: it is 0.5 at
    /// i = 0 and 13 and nearly 0.9 at 6 and 7, giving two swells. Changing 26 without the 13 breaks
    /// that pattern. The beam-on and beam-off bells index their note arrays with i, so the Repeat
    /// counts of 4 and 3 must fit those arrays.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Goos/Temple/sounds",
        new Recipe("flower", Effect, () => Mix(Pluck(Music.Hz("D5"), 0.9f, 0.6f), Bell(Music.Hz("D6"), 0.7f).Times(0.2f))),
        new Recipe("bush", Effect, () => Mix(
            Noise(0.4f, 5).Band(Line((0, 700), (0.2f, 1700), (0.4f, 800)), 2).Times(Swell(0.4f)), Wood(420).Times(0.4f).At(0.12f))),
        new Recipe("cat", Effect, () => Throat(0.7f, Line((0, 420), (0.25f, 640), (0.7f, 380)), Line((0, 380), (0.25f, 950), (0.7f, 420)),
            Line((0, 2100), (0.3f, 1500), (0.7f, 1100)), 3300, 0.1f).Shape((0, 0), (0.12f, 1), (0.45f, 0.7f), (0.7f, 0))),
        new Recipe("pillar", Effect, () => Mix(
            Wood(240), Wood(310).Times(0.8f).At(0.13f), Noise(0.22f, 6).Band(Line((0, 500), (0.22f, 300)), 2).Times(0.3f))),
        new Recipe("curtain", Effect, () => Mix(Noise(0.5f, 9).Band(Line((0, 900), (0.5f, 3200)), 1.5f).Times(Swell(0.5f)),
            Repeat(5, i => Bell(2400 + 130 * i, 0.15f).Times(0.12f).At(0.07f * i)))),
        new Recipe("hourglass", Effect, () => Mix(
            Wood(180), Wood(260).At(0.35f), Noise(0.5f, 3).Band(Line((0, 2500), (0.5f, 900)), 2).Times(0.4f))),
        new Recipe("tick", Effect, () => Mix(
            Wood(700).Times(0.7f), Noise(0.35f, 4).Band(Line((0, 3000), (0.35f, 2600)), 2).Times(Swell(0.35f)).Times(0.2f))),
        new Recipe("hand", Effect, () => Mix(Wood(150), Throat(0.5f, Line((0, 170), (0.2f, 250), (0.5f, 180)), Line((0, 400), (0.5f, 600)),
            Line((0, 900), (0.5f, 1200)), 2600, 0.1f).Shape((0, 0), (0.1f, 0.8f), (0.5f, 0)).At(0.08f))),
        new Recipe("purr", Effect, () => Repeat(26, i =>
            Throat(0.1f, Line((0, 92), (0.1f, 74)), Line((0, 320), (0.1f, 260)), Line((0, 900), (0.1f, 700)), 2200, 0.08f)
            .Shape((0, 0), (0.02f, 1), (0.1f, 0)).Times(0.5f + 0.4f * Sin(i * PI / 13) * Sin(i * PI / 13)).At(0.085f * i))),
        new Recipe("tirra", Effect, () => Repeat(2, i => Throat(0.35f, Line((0, 520 + 130 * i), (0.15f, 820 + 130 * i), (0.35f, 560)),
            Line((0, 520), (0.15f, 1150), (0.35f, 620)), Always(1950), 3200, 0.1f).Times(Swell(0.35f)).At(0.38f * i))),
        new Recipe("dovre", Effect, () => Throat(1, Line((0, 120), (0.4f, 175), (1, 105)), Line((0, 360), (0.4f, 640), (1, 380)),
            Line((0, 850), (0.4f, 1150), (1, 800)), 2200, 0.15f).Shape((0, 0), (0.25f, 1), (0.7f, 0.7f), (1, 0))),
        new Recipe("beam-on", Effect,
            () => Repeat(4, i => Bell(Music.Hz(new[] { "D5", "F#5", "A5", "D6" }[i]), 0.9f).Times(0.45f).At(0.08f * i))),
        new Recipe("beam-off", Effect, () => Mix(
            Repeat(3, i => Bell(Music.Hz(new[] { "A5", "F#5", "D5" }[i]), 0.7f).Times(0.4f).At(0.09f * i)),
            Throat(0.8f, Line((0, 240), (0.8f, 130)), Line((0, 500), (0.8f, 330)), Line((0, 1100), (0.8f, 800)), 2500, 0.1f)
                .Shape((0, 0), (0.2f, 0.7f), (0.8f, 0)).At(0.2f))));
}
