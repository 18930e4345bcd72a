/*
 * Makes the race's effects, its running noises and its polka, in two books whose lambdas
 * synthesise on demand. The two sledge noises come from Motor, which sets 16 pops 0.125 s apart
 * over a bed of noise and bells and cuts the result to exactly two seconds, dropping whatever
 * rings longer. The noise beds first pass through Around, which lets them repeat without a click.
 * The polka is a plain score of 64 beats, about 25 s at its tempo, and its three parts must each
 * fill all 16 bars.
 */
namespace Pao.Tools.Sounds;

/// <summary>An armchair on runners, and a small dragon with hot food in his stomach.</summary>
static class ChristmasRaceSounds
{
    /// <summary>
    /// In "sideways" the scraping wavers three times a second, which is six whole waves in its two
    /// seconds, so the loop closes; a rate such as 3.2 would leave a jump at the seam. In
    /// "tap-dance" each of the 32 characters takes 0.125 s, four seconds in all. A dash yields an
    /// empty sound and still uses up its index, which keeps later steps in time, and every fourth
    /// step is struck at full strength.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/ChristmasRace/sounds",
        new("forward", Background, () => Motor(t => 1)),
        new("sideways", Background,
            () => Mix(Motor(t => 0.7f), Around(Noise(2, 5).Band(2300, 1.2f)).Times(t => 0.5f + 0.2f * MathF.Sin(MathF.Tau * 3 * t)))),

        new("present", Effect, () => Mix(Tone(0.09f, t => 300 + 4500 * t).Times(Decay(0.04f)),
            Noise(0.25f, 3).Band(3000, 1).Times(Decay(0.08f)).Times(0.6f).At(0.04f),
            Bell(Hz("D6"), 0.9f).Times(0.6f).At(0.06f), Bell(Hz("A6"), 0.9f).Times(0.4f).At(0.14f))),
        new("shoe", Effect, () => Mix(Thump(120).Times(0.8f), Wood(700).At(0.02f), Bell(Hz("F#5"), 0.8f).Times(0.4f).At(0.04f))),
        new("snowman", Effect, () => Mix(Puff(0.5f), Thump(80), Struck(480, 0.7f, (1, 0.5f, 0.14f), (2.7f, 0.4f, 0.1f), (4.3f, 0.2f, 0.06f))
            .At(0.55f), Voice(0.3f, 520, 760, 420, 900).At(0.1f))),
        new("walrus", Effect, () =>
            Mix(Puff(0.4f), Repeat(7, i => Tone(0.1f, t => 240 + 70 * (i % 4) + 3000 * t).Times(Decay(0.035f)).At(0.1f + 0.07f * i)),
                Voice(0.7f, 110, 75, 450, 850).At(0.25f))),
        new("penguin", Effect, () => Mix(Puff(0.4f), Struck(1700, 0.6f, (1, 0.6f, 0.08f), (2.4f, 0.4f, 0.05f)).Times(0.7f).At(0.08f),
            Repeat(2, i => Voice(0.16f, 420, 330, 800, 1500).At(0.2f + 0.22f * i)))),
        new("bear", Effect, () =>
            Mix(Puff(0.3f), Repeat(5, i => Bell(140 + 50 * (i * 3 % 5), 0.6f).Times(0.7f - 0.1f * i).At(0.04f + 0.09f * i)),
                Voice(0.6f, 95, 150, 430, 900).At(0.2f))),
        new("puff", Effect, () => Mix(Voice(0.22f, 190, 120, 420, 850), Puff(0.35f).Times(0.6f).At(0.16f))),
        new("gulp", Effect, () => Mix(Tone(0.14f, t => 420 - 1900 * t).Times(Decay(0.06f)),
            Noise(1.1f, 4).Band(Line((0, 300), (1.1f, 1500)), 0.8f).Times(Swell(1.1f)).At(0.4f), Thump(60).At(0.75f))),
        new("shiver", Background, () => Repeat(9, i => Wood(1500 + 250 * (i % 2)).Times(0.6f).At(0.065f * i))),
        new("finish", Effect with { IsShort = false },
            () => Mix(Repeat(3, i => Mix(Bell(Hz("D5"), 1.8f), Bell(Hz("A4"), 1.8f).Times(0.6f)).At(0.32f * i)),
                SleighBells(0.8f, 3).Times(0.5f).At(0.9f)).Room(0.2f)),
        new("tap-dance", Effect with { IsShort = false }, () => Mix([.. "x-xxx-x-x-xxx-xxx-xxx-x-xxxxxx--".Select((step, i) =>
            step == 'x' ? Wood(620 + 190 * (i * 5 % 6)).Times(i % 4 == 0 ? 1 : 0.7f).At(0.125f * i) : [])])));

    /// <summary>A polka in a great hurry: tuba and clarinet would like to rest, but nobody has taught the sledge to brake.</summary>
    public static readonly RecipeBook Tunes =
        new("src/Games/ChristmasRace/music", new Recipe("race-polka", SoundKind.Music, () => Tune(152, 64, """
        accordion .2  D5:.5 E5:.5 F#5:.5 G5:.5 A5 F#5 | B5:.5 A5:.5 G5:.5 B5:.5 A5 F#5 | G5:.5 F#5:.5 E5:.5 G5:.5 F#5:.5 E5:.5 D5
            | E5:.5 F#5:.5 E5:.5 C#5:.5 A4:2 | D5:.5 E5:.5 F#5:.5 G5:.5 A5 F#5 | B5:.5 A5:.5 G5:.5 B5:.5 A5 F#5
            | G5:.5 E5:.5 C#5:.5 E5:.5 A5:.5 G5:.5 E5:.5 C#5:.5 | D5 F#5 D5:2 | B4:.5 D5:.5 G5 G5:.5 F#5:.5 E5
            | A4:.5 D5:.5 F#5 F#5:.5 E5:.5 D5 | C#5:.5 E5:.5 A5 G5:.5 E5:.5 C#5 | D5:.5 F#5:.5 A5 D6:2 | B5:.5 B5:.5 G5 B5:.5 A5:.5 G5
            | A5:.5 A5:.5 F#5 A5:.5 G5:.5 F#5 | E5:.5 F#5:.5 G5:.5 E5:.5 C#5 A4 | D5 A4 D5:2
        bass      .8  D3 A2 D3 A2 | G2 D3 D3 A2 | G2 D3 D3 A2 | A2 E3 A2 C#3 | D3 A2 D3 A2 | G2 D3 D3 A2 | A2 E3 A2 E3 | D3 A2 D3:2
            | G2 D3 G2 D3 | D3 A2 D3 A2 | A2 E3 A2 E3 | D3 A2 D3 A2 | G2 D3 G2 D3 | D3 A2 D3 A2 | A2 E3 A2 E3 | D3 A2 D3:2
        pluck     .22 -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 -:.5 D4+F#4:.5
            | -:.5 D4+G4:.5 -:.5 D4+G4:.5 -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 | -:.5 D4+G4:.5 -:.5 D4+G4:.5 -:.5 D4+F#4:.5 -:.5 D4+F#4:.5
            | -:.5 C#4+E4:.5 -:.5 C#4+E4:.5 -:.5 C#4+E4:.5 -:.5 C#4+E4:.5 | -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 -:.5 D4+F#4:.5
            | -:.5 D4+G4:.5 -:.5 D4+G4:.5 -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 | -:.5 C#4+E4:.5 -:.5 C#4+E4:.5 -:.5 C#4+E4:.5 -:.5 C#4+E4:.5
            | -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 D4+F#4:2 | -:.5 D4+G4:.5 -:.5 D4+G4:.5 -:.5 D4+G4:.5 -:.5 D4+G4:.5
            | -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 | -:.5 C#4+E4:.5 -:.5 C#4+E4:.5 -:.5 C#4+E4:.5 -:.5 C#4+E4:.5
            | -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 | -:.5 D4+G4:.5 -:.5 D4+G4:.5 -:.5 D4+G4:.5 -:.5 D4+G4:.5
            | -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 | -:.5 C#4+E4:.5 -:.5 C#4+E4:.5 -:.5 C#4+E4:.5 -:.5 C#4+E4:.5
            | -:.5 D4+F#4:.5 -:.5 D4+F#4:.5 D4+F#4:2
        """)));

    /// <summary>Two seconds of small explosions that go round without a seam, and the bells of the harness.</summary>
    static float[] Motor(Func<float, float> loudness) => Mix(
        Repeat(16, i => Tone(0.12f, t => 95 + 60 * Synth.Chance(i) - 250 * t).Times(Decay(0.03f)).At(i * 0.125f)),
        Around(Noise(2, 9).Band(420, 0.8f)).Times(0.6f),
        Repeat(8, i => SleighBells(0.2f, i % 2).Times(0.22f).At(i * 0.25f)))[..(2 * Rate)].Times(t => loudness(t));

    /// <summary>Its end becomes its beginning.</summary>
    static float[] Around(float[] sound)
    {
        // The sound is laid over a copy of itself moved by half its length. It needs at least two
        // samples, since half is divided by below.
        int half = sound.Length / 2;
        return [.. sound.Select((value, i) =>
        {
            // Runs from 1 at the first sample down to 0 in the middle and back to about 1 at the
            // end: the share that the moved copy has. Without the cast, whole-number division
            // would make it 0 nearly everywhere.
            float share = MathF.Abs(i - half) / (float)half;
            // The result starts on sound[half] and ends close to sound[half - 1], which were
            // neighbours, so the loop has no step. The moved copy jumps from the old end to the
            // old beginning near the middle, where its weight is about nothing. The roots keep the
            // noise equally strong throughout, as their squares add up to 1: halfway through the
            // fade both weights are 0.71, where plain halves would leave a dip.
            return value * MathF.Sqrt(1 - share) + sound[(i + half) % sound.Length] * MathF.Sqrt(share);
        })];
    }

    /// <summary>
    /// The noise sinks from 900 to 350 Hz over the whole length, and the decay follows the length
    /// too: a puff of 0.4 s gets 0.1 s. The seed is fixed, so puffs differ only by their length.
    /// </summary>
    static float[] Puff(float seconds) => Noise(seconds, 6).Band(Line((0, 900), (seconds, 350)), 0.7f).Times(Decay(seconds / 4));
}
