/*
 * Holds the effects and a minuet for a game, as recipes whose lambdas compute the samples. Effects
 * mix noise bursts, gliding tones, throat sounds and tuned notes, with At placing each layer in
 * seconds, so one recipe can tell a small sequence. Chew supplies the closing bites of crunch and
 * slurp, and Steps the scale of moon and grows. The minuet is text for Tune: sixteen bars of three
 * beats in each part, which is the 48 passed with it.
 */
namespace Pao.Tools.Sounds;

static class FruitCatchSounds
{
    /// <summary>
    /// Semitones above the root for a five-note scale. They are floats, so Steps[i] / 12 in moon
    /// keeps its fraction; moon reads indices 0 to 4 and grows wraps at 5, so both depend on the
    /// length of five.
    /// </summary>
    static readonly float[] Steps = [0, 2, 4, 7, 9];

    /// <summary>
    /// In grows the whole-number division i / 5 adds an octave after each pass through Steps: i = 7
    /// takes Steps[2] = 4 plus one octave, 16 semitones above G3, which is B4. In slurp the factor
    /// 0.7 + 0.3 * sin keeps the noise between 0.4 and 1 of its swell, so it flutters without
    /// falling silent. In blow the bells wait until 1.3 s, well after the noise has ended at 0.5 s.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/FruitCatch/sounds",
        new("crunch", Effect, () => Mix(
            Repeat(9, i => Noise(0.05f, i + 1).Band(1400 + 1800 * Chance(i), 1.5f).Times(Decay(0.012f))
                .Times(1 - 0.08f * i).At(0.014f * i)),
            Thump(170).Times(0.5f), Chew(0.32f), Chew(0.56f))),
        new("slurp", Effect, () => Mix(
            Noise(0.24f, 4).Band(Line((0, 700), (0.24f, 2400)), 4).Times(t => Swell(0.24f)(t) * (0.7f + 0.3f * MathF.Sin(230 * t))),
            Tone(0.08f, t => 500 + 7000 * t).Times(Decay(0.03f)).At(0.2f), Chew(0.4f), Chew(0.62f))),
        // An angry buzz, and then what one does not do at table.
        new("wasp", Effect, () => Mix(
            Throat(0.35f, t => 210 + 40 * MathF.Sin(60 * t), Always(700), Always(2300), 3000, 0.1f, 0.2f).Full()
                .Times(Swell(0.35f)).Times(0.7f),
            Throat(0.6f, Line((0, 95), (0.2f, 120), (0.6f, 62)), Line((0, 500), (0.3f, 800), (0.6f, 350)), Always(1000), 2400, 0.2f, 0.6f)
                .Full()
                .Shape((0, 0), (0.04f, 1), (0.45f, 0.9f), (0.6f, 0)).At(0.34f))),
        new("bomliv", Effect, () => Mix(
            Repeat(3, i => Voice(0.1f, 480, 420, 800, 1700).Times(0.8f).At(0.13f * i)), Voice(0.5f, 520, 920, 950, 2000).At(0.42f),
            Tone(1, t => 300 + 500 * t).Times(Swell(1)).Times(0.2f).At(0.8f))),
        new("knock", Effect, () => Mix(Wood(300), Wood(320).At(0.16f), Wood(290).Times(0.8f).At(0.32f)).Room(0.1f)),
        new("teapot", Effect, () => Mix(
            Repeat(4, i => Wood(1500 + 90 * i).Times(0.4f).At(0.15f * i)),
            Whistle(Line((0, 900), (0.5f, 1500), (1, 1480)), 1).Times(0.5f).At(0.2f))),
        new("blow", Effect, () => Mix(Noise(0.5f, 2).Band(Line((0, 700), (0.5f, 1400)), 1.2f).Times(Swell(0.5f)),
            Repeat(3, i => Bell(Hz("G6") * (1 + 0.12f * i), 0.6f).Times(0.25f).At(1.3f + 0.12f * i)))),
        new("rustle", Effect, () =>
            Mix(Repeat(8, i => Noise(0.16f, i + 2).Band(2200 + 900 * Chance(i + 5), 1).Times(Swell(0.16f)).At(0.06f * i)),
                Thump(130).Times(0.4f).At(0.5f))),
        new("plop", Effect, () => Mix(Tone(0.12f, t => 320 + 2400 * t).Times(Decay(0.05f)), Marimba(Hz("D5"), 0.5f).Times(0.5f))),
        new("moon", Effect, () => Repeat(5, i => Bell(Hz("G5") * MathF.Pow(2, Steps[i] / 12), 1.2f).Times(0.5f).At(0.11f * i)).Room(0.3f)),
        new("grows", Effect, () => Mix(
            Repeat(12, i => Pluck(Hz("G3") * MathF.Pow(2, Steps[i % 5] / 12f + i / 5), 0.9f, 0.6f, i + 1).Times(0.6f).At(0.12f * i)),
            Noise(1.6f, 9).Band(Line((0, 300), (1.6f, 2600)), 1).Times(Swell(1.6f)).Times(0.3f),
            Repeat(5, i => Tone(0.1f, t => 400 + 90 * i + 2600 * t).Times(Decay(0.04f)).At(1.2f + 0.15f * i))).Room(0.2f)));

    /// <summary>A minuet for people who hold their cup with three fingers.</summary>
    public static readonly RecipeBook Tunes =
        new("src/Games/FruitCatch/music", new Recipe("minuet", SoundKind.Music, () => Tune(116, 48, """
        bass   .7  G2:2 D3 | G2:2 B2 | C3:2 E3 | D3:2 F#3 | E3:2 B2 | C3:2 A2 | D3:2 D2 | G2 D3 G2 | G2:2 D3 | F#2:2 A2 | E2:2 B2 | D3:2 C3
            | B2:2 G2 | C3:2 E3 | D3 D2 D3 | G2:2 -
        pluck  .35 - B3+D4 B3+D4 | - B3+D4 B3+D4 | - C4+E4 C4+E4 | - A3+D4 A3+D4 | - B3+E4 B3+E4 | - A3+E4 A3+E4 | - A3+C4 A3+C4
            | - B3+D4 - | - B3+D4 B3+D4 | - A3+D4 A3+D4 | - G3+B3 G3+B3 | - F#3+A3 F#3+A3 | - G3+D4 G3+D4 | - G3+E4 G3+E4 | - F#3+C4 F#3+C4
            | - G3+B3 -
        violin .22 D5 G4:.5 A4:.5 B4:.5 C5:.5 | D5 G4 G4 | E5 C5:.5 D5:.5 E5:.5 F#5:.5 | G5 D5:2 | B4 E5:.5 D5:.5 C5:.5 B4:.5 | C5 E5 A4
            | F#4 A4:.5 B4:.5 C5 | B4:2 - | G5 F#5:.5 E5:.5 D5 | A5 F#5 D5 | G5 E5:.5 D5:.5 B4 | A4:2 - | D5 D5:.5 E5:.5 D5
            | E5 C5:.5 D5:.5 E5 | D5 C5:.5 B4:.5 A4 | G4:2 -
        """)));

    /// <summary>
    /// Unlike the other generators it places itself, so callers pass the start time and add no At.
    /// The time also picks the second Noise argument, 32 for 0.32 and 56 for 0.56, which keeps the
    /// bites of one recipe from sharing a number.
    /// </summary>
    static float[] Chew(float time) => Noise(0.07f, (int)(time * 100)).Band(900, 1.5f).Times(Swell(0.07f)).Times(0.5f).At(time);
}
