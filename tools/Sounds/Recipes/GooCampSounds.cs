/*
 * Synthesises the effects for the folder src/Goos/DarkAutumn/sounds: sleepy voices, popping corn,
 * cracks, doors and rustling. The table holds lambdas that return finished samples, and three
 * private helpers supply the voices and pops that recur with different numbers. Several recipes
 * differ only in what they pass to the yawn helper, so a change there is heard in all of them.
 * Scattered sounds take their times and strengths from Chance, called with shifted values of the
 * loop index.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// The helpers keep no state and depend on their arguments alone, so their place below the table
/// does not matter: the lambdas call them and the table's initialiser does not.
/// </summary>
static class GooCampSounds
{
    /// <summary>
    /// Ranges of i given to Chance are kept apart so that one draw is not reused for two purposes:
    /// popcorn uses 0 to 25 for loudness and 60 to 85 and 90 to 115 for time. Multiplying two draws
    /// crowds the pops towards the start, if they lie between 0 and 1: 0.5 and 0.5 give 1.9 * 0.25,
    /// about 0.48 s, not 0.95. In eldur the rising voice ends at 0.5 s, and the noise burst and
    /// falling voice both start at 0.52, so they must move together to stay one sneeze.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Goos/DarkAutumn/sounds",
        new Recipe("flower", Effect, () => Mix(Pop(1), Marimba(Music.Hz("C5"), 0.7f).Times(0.9f))),
        new Recipe("bush", Effect,
            () => Repeat(4, i => Mix(Noise(0.06f, i + 3).High(1800).Times(Swell(0.06f)), Giggle(i).Times(0.7f)).At(0.09f * i))),
        new Recipe("potato", Effect, () => Mix(
            Repeat(9, i => Noise(0.05f, i + 9).High(3000).Times(Swell(0.05f)).Times(0.7f).At(0.035f * i)),
            Throat(0.8f, Line((0, 150), (0.4f, 230), (0.8f, 130)), Line((0, 350), (0.4f, 950), (0.8f, 400)),
                Line((0, 900), (0.8f, 1200)), 2400, 0.15f)
                .Shape((0, 0), (0.2f, 1), (0.8f, 0)).At(0.15f))),
        new Recipe("eldur", Effect, () => Mix(
            Throat(0.5f, Line((0, 300), (0.5f, 520)), Line((0, 500), (0.5f, 900)), Line((0, 1300), (0.5f, 1700)), 3000, 0.25f)
                .Shape((0, 0), (0.4f, 1), (0.5f, 0)),
            Noise(0.5f, 4).Band(Line((0, 3200), (0.5f, 1400)), 1).Times(Decay(0.12f)).At(0.52f),
            Throat(0.25f, Line((0, 620), (0.25f, 380)), Line((0, 900), (0.25f, 500)), Line((0, 1700), (0.25f, 1500)), 3000, 0.2f)
                .Times(Swell(0.25f)).At(0.52f),
            Repeat(6, i => Bell(Music.Hz(new[] { "G5", "B5", "D6" }[i % 3]), 0.4f).Times(0.25f).At(0.6f + 0.06f * i)))),
        new Recipe("nuli", Effect, () => Yawn(300, 430, 2600)),
        new Recipe("pytt", Effect, () => Mix(Yawn(420, 640, 3300),
            Repeat(4, i => Tone(0.1f, t => 380 + 60 * i + 1500 * t).Times(Swell(0.1f)).Times(0.6f).At(0.6f + 0.09f * i)))),
        new Recipe("dovre", Effect, () => Yawn(130, 190, 2200)),
        new Recipe("silke", Effect, () => Yawn(520, 760, 3500)),
        new Recipe("rassel", Effect,
            () => Mix(Yawn(210, 300, 2500).Times(0.7f), Repeat(3, i => Whistle(Music.Hz("E5"), 0.12f).Times(0.5f).At(0.65f + 0.15f * i)))),
        new Recipe("tirra", Effect, () => Repeat(3, i => Throat(0.22f, Line((0, 480 + 60 * i), (0.1f, 760 + 60 * i), (0.22f, 520)),
            Line((0, 500), (0.1f, 1100), (0.22f, 600)), Always(1900), 3200, 0.1f).Times(Swell(0.22f)).At(0.2f * i))),
        new Recipe("rattle", Effect,
            () => Repeat(4, i => Struck(900 + 260 * (i % 3), 0.16f, (1, 0.7f, 0.03f), (2.7f, 0.4f, 0.015f)).At(0.045f * i))),
        new Recipe("popcorn", Effect, () => Mix(Thump(80),
            Repeat(26, i => Pop(i + 1).Times(0.5f + 0.5f * Chance(i)).At(1.9f * Chance(i + 60) * Chance(i + 90))))),
        new Recipe("laugh", Effect, () => Repeat(5,
            i => Throat(0.14f, Line((0, 330 - 16 * i), (0.14f, 250 - 12 * i)), Always(750), Always(1400), 2600, 0.3f)
            .Times(Swell(0.14f)).At(0.13f * i))),
        new Recipe("crumble", Effect, () => Repeat(12, i =>
            Noise(0.07f, i + 1).Band(1100 + 2200 * Chance(i), 2).Times(Decay(0.016f)).Times(2).At(0.6f * Chance(i + 20)))),
        new Recipe("sneeze", Effect, () => Mix(
            Noise(0.4f, 4).Band(Line((0, 3200), (0.4f, 1400)), 1).Times(Decay(0.11f)),
            Throat(0.28f, Line((0, 640), (0.28f, 360)), Line((0, 900), (0.28f, 500)), Line((0, 1700), (0.28f, 1500)), 3000, 0.2f)
                .Times(Swell(0.28f)),
            Repeat(6, i => Noise(0.05f, i + 3).Band(2000 + 250 * i, 3).Times(Decay(0.015f)).Times(0.9f).At(0.2f * i)))),
        new Recipe("puff", Effect, () => Mix(Thump(95), Whoosh(0.5f, 900, 300),
            Repeat(6, i => Noise(0.03f, i + 2).Band(1400 + 300 * i, 2).Times(Decay(0.01f)).Times(1.5f).At(0.08f + 0.05f * i)))),
        new Recipe("door-open", Effect, () => Mix(
            Tone(0.5f, t => 420 + 500 * t + 30 * Sin(Tau * 23 * t)).Times(Swell(0.5f)).Times(0.5f),
            Wood(420).At(0.42f), Wood(560).At(0.5f))),
        new Recipe("door-close", Effect, () => Mix(
            Tone(0.35f, t => 700 - 700 * t + 30 * Sin(Tau * 23 * t)).Times(Swell(0.35f)).Times(0.5f), Wood(330).At(0.3f))),
        new Recipe("crack", Effect,
            () => Repeat(5, i => Noise(0.05f, i + 1).Band(1500 + 400 * i, 2).Times(Decay(0.012f)).Times(2).At(0.045f * i))),
        new Recipe("break", Effect, () => Mix(Thump(90),
            Repeat(12, i => Noise(0.06f, i + 1).Band(900 + 2400 * Chance(i), 2).Times(Decay(0.014f)).Times(2).At(0.5f * Chance(i + 20))))));

    /// <summary>
    /// Pitch climbs from low to high at 0.35 s, then sinks to 0.8 * low, a little under where it
    /// began: 300 and 430 end at 240. The length is fixed at 0.9 s, and callers time their
    /// additions by it, as pytt does with chirps from 0.6 s over the fading tail. Among the present
    /// callers a higher low goes with a higher size, from 130 with 2200 to 520 with 3500.
    /// </summary>
    static float[] Yawn(float low, float high, float size) => Throat(0.9f, Line((0, low), (0.35f, high), (0.9f, 0.8f * low)),
        Line((0, 350), (0.3f, 950), (0.9f, 400)), Line((0, 1000), (0.9f, 900)), size, 0.12f).Shape((0, 0), (0.2f, 1), (0.9f, 0));

    /// <summary>
    /// The seed alters only the noise click; the tone is the same for each pop, rising from 280 to
    /// about 316 in 0.09 s. That is why popcorn passes i + 1.
    /// </summary>
    static float[] Pop(int seed) =>
        Mix(Tone(0.09f, t => 280 + 4500 * t * t).Times(Decay(0.03f)), Noise(0.03f, seed).Band(2200, 1).Times(Decay(0.008f)));

    /// <summary>
    /// A larger i starts higher but glides less, since the start gains 40 a step and the end 30:
    /// 420 to 560 for 0, 540 to 650 for 3. From i = 14 the glide would no longer rise.
    /// </summary>
    static float[] Giggle(int i) =>
        Throat(0.12f, Line((0, 420 + 40 * i), (0.12f, 560 + 30 * i)), Always(700), Always(1700), 3100, 0.15f).Times(Swell(0.12f));
}
