/*
 * Builds the recipes for the counting game: one book of short effects and one with a drum-led
 * tune. Most effects layer a pitched part with a burst of noise or a knock, and many repeat one
 * small sound while its pitch, volume or offset changes with the index. The drum helper gives the
 * effects a common low thud and is called with different lengths and pitches. Each sound sits in a
 * function that runs only when the recipe is asked for its samples, so the order of the fields
 * does not matter here.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>Everything is counted to a drum.</summary>
static class CountingSounds
{
    /// <summary>
    /// Volumes that fall with the index limit how far a Repeat can be extended: tumble uses 0.7 -
    /// 0.03 * i, which is 0.31 at its last drum and would drop below zero from i = 24. In
    /// stage-done the first three notes come every 0.22, but the fourth is put at 0.72 rather than
    /// 0.66 so that it lands on the big drum; its four names must match the Repeat count. Falling
    /// pitches end on a floor: pop starts at 700 + 120 = 820 and sinks towards 120, and bang starts
    /// at 238 and sinks towards 48.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/Counting/sounds",
        new("in-box", Effect, () => Mix(Drum(0.35f, 75), Struck(420, 0.2f, (1, 1, 0.05f), (2.7f, 0.3f, 0.02f)).At(0.02f),
            Marimba(Hz("C5"), 0.4f).Times(0.5f).At(0.04f))),
        new("not-there", Effect, () => Mix(Tone(0.22f, Line((0, 330), (0.22f, 180))).Times(Swell(0.22f)),
            Tone(0.26f, Line((0, 260), (0.26f, 140))).Times(Swell(0.26f)).At(0.2f)).Low(1200)),
        new("splash", Effect, () => Mix(
            Noise(0.5f, 5).Band(Line((0, 2600), (0.5f, 700)), 0.9f).Times(Decay(0.12f)), Drum(0.3f, 90).Times(0.5f),
            Repeat(4, i => Tone(0.09f, t => 420 + 110 * i + 4500 * t).Times(Decay(0.03f)).Times(0.5f).At(0.12f + 0.09f * i)))),
        new("knock", Effect, () => Mix(Drum(0.3f, 95), Noise(0.05f, 2).Band(1800, 1).Times(Decay(0.012f)).Times(0.5f))),
        new("stage-done", Effect, () => Mix(
            Repeat(6, i => Drum(0.3f, 80).Times(0.5f + 0.08f * i).At(0.11f * i)), Drum(0.6f, 55).At(0.72f),
            Repeat(4, i => Marimba(Hz(new[] { "C5", "E5", "G5", "C6" }[i]), 0.8f).At(i < 3 ? 0.22f * i : 0.72f))).Room(0.12f)),
        new("giggle", Effect, () =>
            Repeat(5, i => Throat(0.12f, Line((0, 470 + 35 * i), (0.12f, 360 + 35 * i)), Always(820), Always(1800), 3300, 0.08f)
                .Times(Swell(0.12f)).At(0.14f * i)).Room(0.1f)),
        new("rattle", Effect, () => Repeat(16, i => Struck(240 + 90 * Chance(i), 0.12f, (1, 1, 0.03f), (2.6f, 0.4f, 0.015f))
            .Times(0.3f + 0.04f * i).At(0.1f * i + 0.03f * Chance(i + 40))).Room(0.08f)),
        new("tumble", Effect, () => Mix(
            Noise(0.9f, 4).Band(Line((0, 1800), (0.9f, 300)), 1).Times(Swell(0.9f)),
            Repeat(14, i => Drum(0.25f, 70 + 60 * Chance(i)).Times(0.7f - 0.03f * i).At(0.6f + 0.1f * i + 0.05f * Chance(i + 9))))
                .Room(0.12f)),
        new("inflate", Effect, () => Mix(Tone(1.5f, t => 160 + 230 * t + 6 * Sin(Tau * 9 * t)).Times(Swell(1.5f)).Times(0.5f),
            Noise(1.5f, 6).Band(Line((0, 500), (1.5f, 1600)), 1).Times(Swell(1.5f)).Times(0.4f))),
        new("pop", Effect, () =>
            Mix(Noise(0.09f, 7).Band(1500, 0.7f).Times(Decay(0.015f)), Tone(0.14f, t => 700 * Exp(-t * 16) + 120).Times(Decay(0.04f)))),
        new("worm", Effect, () => Mix(Whistle(Line((0, 900), (0.25f, 420)), 0.25f).Times(Swell(0.25f)),
            Whistle(Line((0, 420), (0.2f, 1150)), 0.2f).Times(Swell(0.2f)).At(1.15f))),
        new("plate", Effect, () =>
            Mix(Bell(Hz("A5"), 0.5f).Times(0.4f), Struck(1250, 0.2f, (1, 0.7f, 0.05f), (1.6f, 0.4f, 0.03f)), Drum(0.2f, 120).Times(0.5f))),
        new("load", Effect, () =>
            Mix(Repeat(5, i => Struck(380 + 40 * i, 0.06f, (1, 1, 0.015f)).At(0.06f * i)), Drum(0.25f, 85).At(0.33f))),
        new("bang", Effect, () => Mix(Tone(0.6f, t => 48 + 190 * Exp(-t * 26)).Times(Decay(0.16f)), Noise(0.5f, 8).Low(1600)
            .Times(Decay(0.09f)).Times(0.8f), Noise(0.4f, 9).Band(4200, 1).Times(Decay(0.07f)).Times(0.15f).At(0.05f)).Room(0.2f)),
        new("swallow", Effect,
            () => Repeat(2, i => Tone(0.16f, Line((0, 190), (0.08f, 330), (0.16f, 120))).Times(Swell(0.16f)).At(0.2f * i))),
        new("burp", Effect, () => Throat(0.9f, t => 88 + 30 * Sin(PI * t / 0.9f) + 8 * Sin(Tau * 12 * t),
            Line((0, 360), (0.3f, 790), (0.9f, 400)),
            Line((0, 900), (0.4f, 1300), (0.9f, 800)), 2300, 0.14f,
            0.1f).Low(1800).Shape((0, 0), (0.05f, 1), (0.6f, 0.8f), (0.9f, 0)).Room(0.15f)),
        new("laughter", Effect, () => Repeat(8, i => Throat(0.16f, Line((0, 520 - 14 * i), (0.16f, 380 - 12 * i)),
            Line((0, 600), (0.08f, 900), (0.16f, 700)), Always(1500), 3000, 0.1f)
            .Times(Swell(0.16f)).Times(1 - 0.07f * i).At(0.17f * i)).Room(0.12f)));

    /// <summary>
    /// Every voice adds up to eight bars of four beats, the 32 given to Tune, or about 18 seconds
    /// at 104 beats a minute. Two halves fill one beat, so C3 - C3:.5 C3:.5 - is a full bar. Rests
    /// are written out, because leaving one away would shift everything after it in that voice. The
    /// drum voice is only a word in the score: the private Drum method below shapes the effects,
    /// and changing it leaves this tune as it is.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Games/Counting/music",
        new Recipe("one-two-three", SoundKind.Music, () => Tune(104, 32, """
            drum    .7   C3 - C3:.5 C3:.5 - | C3 - C3 - | C3 - C3:.5 C3:.5 - | C3 C3 C3 - | C3 - C3:.5 C3:.5 - | C3 - C3 -
                | C3 - C3:.5 C3:.5 - | C3 C3 C3 -
            shaker  .12  - C5 - C5 | - C5 - C5 | - C5 - C5 | - C5 - C5:.5 C5:.5 | - C5 - C5 | - C5 - C5 | - C5 - C5 | - C5 - C5:.5 C5:.5
            bass    .5   D2:2 A2:2 | G2:2 D2:2 | D2:2 A2:2 | A2:2 A2:2 | D2:2 A2:2 | G2:2 B2:2 | A2:2 E2:2 | D2:2 D2:2
            marimba .4   D4:.5 E4:.5 F#4 A4:2 | B4 A4 F#4:2 | D4:.5 E4:.5 F#4 A4 F#4 | E4:3 - | D4:.5 E4:.5 F#4 A4:2 | B4 D5 B4:2
                | A4 G4 E4 C#4 | D4:3 -
            """)));

    /// <summary>
    /// The pitch starts at 2.8 times the given value and drops quickly: a drum of 75 begins at 210,
    /// is near 89 after 0.05 seconds and then settles at 75. That fast fall makes the thump, and
    /// the short noise adds the stick. Decay stays at 0.11 whatever the length, so a longer drum
    /// gets more room to fade rather than a slower fade.
    /// </summary>
    static float[] Drum(float seconds, float pitch) => Mix(
        Tone(seconds, t => pitch * (1 + 1.8f * Exp(-t * 45))).Times(Decay(0.11f)),
        Noise(0.04f, 3).Band(900, 1).Times(Decay(0.01f)).Times(0.4f));
}
