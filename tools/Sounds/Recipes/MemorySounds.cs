/*
 * Builds the effects, background sounds and one tune of the memory game as recipes, each a name, a
 * kind and a lambda that computes the samples. Nothing is synthesised while the two books are
 * built; the work waits until a recipe's lambda is called. Cloth sounds share Flap, whose noise,
 * colour and fading stretch with the length asked for, while its attack stays at 0.012 s.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class MemorySounds
{
    /// <summary>
    /// Starting times carry the rhythm here. In "squirrel" the extra 0.12 s from i = 3 on gives
    /// starts at 0, 0.1, 0.2, 0.42, 0.52 and 0.62, so six squeaks fall into two groups of three. In
    /// "pegs", pitch and delay draw on different Chance indices, so that one does not follow the
    /// other.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/Memory/sounds",
        new("flip", Effect, () => Mix(Flap(0.22f, 1), Flap(0.16f, 2).Times(0.6f).At(0.13f),
            Tone(0.08f, t => 380 + 3000 * t).Times(Decay(0.03f)).Times(0.25f).At(0.1f))),
        new("found", Background, () => Mix(
            Repeat(5, i => Flap(0.18f, i + 3).Times(0.9f - 0.1f * i).At(0.1f * i)),
            Noise(0.5f, 9).Band(Line((0, 500), (0.5f, 1500)), 1).Times(Swell(0.5f)).Times(0.7f).At(0.35f),
            Tone(0.2f, t => 90 + 110 * Exp(-t * 30)).Times(Decay(0.07f)).At(0.92f), Flap(0.2f, 8).Times(0.7f).At(0.92f))),
        new("wobble", Effect, () => Mix(
            Throat(1.4f, t => 210 + 70 * Sin(Tau * 2.3f * t) * Exp(-t), t => 420 + 130 * Sin(Tau * 2.3f * t), Always(1100), 2400, 0.05f)
                .Shape((0, 0), (0.08f, 1), (0.9f, 0.5f), (1.4f, 0)),
            Repeat(4, i => Flap(0.2f, i + 20).Times(0.3f).At(0.3f * i))).Room(0.08f)),
        new("giggle", Effect, () => Repeat(5,
            i => Throat(0.11f, Line((0, 420 + 40 * i), (0.11f, 330 + 40 * i)), Always(780), Always(1700), 3000, 0.08f)
            .Times(Swell(0.11f)).Times(1 - 0.1f * i).At(0.13f * i)).Room(0.1f)),
        new("squirrel", Effect, () => Repeat(6,
            i => Throat(0.06f, Line((0, 900), (0.06f, 620 + 30 * i)), Always(900), Always(2600), 3800, 0.12f)
            .Times(Swell(0.06f)).At(i * 0.1f + (i > 2 ? 0.12f : 0))).Room(0.06f)),
        new("pegs", Effect, () => Repeat(7, i => Wood(620 + 340 * Chance(i)).Times(1 - 0.1f * i).At(0.05f * i + 0.03f * Chance(i + 9)))),
        new("house", Effect, () => Mix(Tone(0.3f, Line((0, 300), (0.17f, 620), (0.3f, 420))).Times(Swell(0.3f)).Times(0.5f),
            Tone(0.2f, t => 85 * (1 + Exp(-t * 30))).Times(Decay(0.06f)).At(0.34f), Bell(Hz("A5"), 0.5f).Times(0.2f).At(0.36f))));

    /// <summary>
    /// A note without a number lasts one beat, "-" rests and "+" joins notes. All four parts must
    /// fill the 48 beats, 16 bars of three; the whistle rests for 24 and enters in bar nine.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Games/Memory/music",
        new Recipe("washing-day", SoundKind.Music, () => Tune(126, 48, """
            pluck   .5   C5:2 E5 | G5:2 E5 | A5:2 G5 | E5:3 | F5:2 A5 | G5:2 E5 | D5:2 E5 | D5:3 | C5:2 E5 | G5:2 C6 | B5:2 A5 | G5:3
                | A5:2 F5 | G5:2 E5 | D5:2 B4 | C5:3
            marimba .22  - E4+G4 E4+G4 | - E4+G4 E4+G4 | - F4+A4 F4+A4 | - E4+G4 E4+G4 | - F4+A4 F4+A4 | - E4+G4 E4+G4 | - F4+A4 F4+A4
                | - F4+B4 F4+B4 | - E4+G4 E4+G4 | - E4+G4 E4+G4 | - F4+A4 F4+A4 | - E4+G4 E4+G4 | - F4+A4 F4+A4 | - E4+G4 E4+G4
                | - F4+B4 F4+B4 | - E4+G4 E4+G4
            bass    .6   C3:3 | C3:3 | F3:3 | C3:3 | F3:3 | C3:3 | D3:3 | G3:3 | C3:3 | E3:3 | F3:3 | C3:3 | F3:3 | C3:3 | G3:3 | C3:3
            whistle .16  -:24 | E5:2 G5 | C6:3 | D6:2 C6 | B5:3 | C6:2 A5 | E5:3 | F5:2 D5 | E5:3
            """)));

    /// <summary>A cloth in the wind.</summary>
    static float[] Flap(float seconds, int seed) => Mix(
        Noise(seconds, seed).Band(Line((0, 320), (seconds * 0.3f, 1300), (seconds, 500)), 0.8f).Low(3200)
            .Shape((0, 0), (0.012f, 1), (seconds * 0.4f, 0.35f), (seconds, 0)),
        Tone(seconds, t => 110 + 60 * Exp(-t * 40)).Times(Decay(0.03f)).Times(0.6f));
}
