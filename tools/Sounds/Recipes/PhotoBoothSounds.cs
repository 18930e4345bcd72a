/*
 * Describes the noises and the tune of a photo booth as recipes, each with a name, a kind and a
 * lambda that returns the samples. The synthesis sits inside the lambdas, so writing a recipe down
 * does not itself build its sound. Most lambdas layer short parts with Mix or Repeat and place
 * them with At, in seconds from the start. Clack is the one local building block, shared by the
 * shutter and the switch.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class PhotoBoothSounds
{
    /// <summary>
    /// Repeat counts from 0, which is why i can index the note arrays; the count must not exceed
    /// the array length. The string[] cast is needed because a collection expression has no type of
    /// its own to index. Sweeps in t are tied to their length: touch goes from 620 to 386 in 0.09
    /// s, but past about 0.24 s the same formula would drop below zero. In fall the thud starts at
    /// 0.52, just after the 0.5 s whistle, and sinks from 180 towards 90.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/PhotoBooth/sounds",
        new("shutter", Effect, () => Mix(Clack(1900), Clack(1200).At(0.09f),
            Noise(0.5f).Band(Line((0, 5200), (0.5f, 1800)), 1).Times(Decay(0.12f)).Times(0.4f).At(0.1f))),
        new("trash", Effect, () => Mix(
            Repeat(9, i => Noise(0.05f, i + 1).Band(1500 + 2200 * Chance(i), 1.2f).Times(Decay(0.014f)).At(0.035f * i)),
            Tone(0.3f, Line((0, 420), (0.3f, 140))).Times(Decay(0.1f)).At(0.3f),
            Struck(520, 0.3f, (1, 0.6f, 0.05f), (2.7f, 0.4f, 0.03f)).At(0.42f))),
        new("switch", Effect, () =>
            Mix(Repeat(6, i => Clack(900 + 130 * i).Times(0.5f).At(0.045f * i)), Bell(Hz("E6"), 0.5f).Times(0.3f).At(0.3f))),
        new("save", Effect, () => Mix(
            Noise(1).Band(t => 900 + 300 * Sin(Tau * 13 * t), 2).Times(Swell(1)).Times(0.6f),
            Repeat(4, i => Pluck(Hz(((string[])["G4", "B4", "D5", "G5"])[i]), 0.8f, 0.5f, i + 1).Times(0.7f).At(0.25f * i))).Room(0.15f)),
        new("curtain", Effect, () => Mix(
            Noise(1.1f).Band(Line((0, 700), (0.6f, 2000), (1.1f, 900)), 0.8f).Low(4200).Times(Swell(1.1f)),
            Repeat(12, i => Struck(2200 + 500 * Chance(i), 0.08f, (1, 0.5f, 0.012f)).Times(0.3f).At(0.07f * i)))),
        new("pluck", Effect, () => Tone(0.13f, t => 260 + 5200 * t).Times(Decay(0.035f))),
        new("wiggle", Effect, () => Repeat(3, i => Marimba(Hz(((string[])["C5", "E5", "D5"])[i]), 0.25f).Times(0.6f).At(0.07f * i))),
        new("touch", Effect, () => Tone(0.09f, t => 620 - 2600 * t).Times(Decay(0.025f))),
        new("fall", Effect, () => Mix(Whistle(Line((0, 1000), (0.5f, 330)), 0.5f).Times(0.7f),
            Tone(0.2f, t => 90 * (1 + Exp(-t * 30))).Times(Decay(0.06f)).At(0.52f))),
        new("peep", Effect, () =>
            Repeat(3, i => Whistle(Line((0, 1500 + 150 * i), (0.09f, 2000 + 150 * i)), 0.09f).At(0.13f * i)).Room(0.1f)),
        new("paper", Effect, () => Noise(0.35f).Band(Line((0, 2600), (0.35f, 1300)), 1).Times(Swell(0.35f))),
        new("knock", Effect, () => Mix(
            Repeat(3, i => Struck(310, 0.14f, (1, 1, 0.03f), (2.2f, 0.4f, 0.02f)).At(0.14f * i)),
            Throat(0.3f, Line((0, 420), (0.3f, 560)), Always(600), Always(1500), 2600, 0.1f).Times(Swell(0.3f)).Times(0.5f).At(0.55f))));

    /// <summary>
    /// The 64 beats at 132 a minute last about 29 s. Each of the four parts fills 16 bars of four
    /// beats: A4 C5 E5:2 counts 1 + 1 + 2, and a dash is a beat of rest. A row that begins with a
    /// bar line carries on the part above it, so changing a length in one part shifts it against
    /// the others.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Games/PhotoBooth/music",
        new Recipe("cabinet-foxtrot", SoundKind.Music, () => Tune(132, 64, """
            whistle .3  A4 C5 E5:2 | D5 C5 B4:2 | C5 B4 A4 G#4 | A4:3 - | D5 F5 A5:2 | G5 F5 E5:2 | F5 E5 D5 C5 | B4:3 - | A4 C5 E5:2
                | D5 C5 B4:2 | C5 E5 A5 G5 | F5:3 - | E5 D5 C5 D5 | E5 C5 A4:2 | B4 C5 B4 G#4 | A4:3 -
            marimba .3  - A3+E4 - A3+E4 | - G#3+E4 - G#3+E4 | - A3+E4 - E3+G#4 | - A3+E4 - A3+E4 | - D4+F4 - D4+F4 | - C4+E4 - C4+E4
                | - D4+F4 - D4+F4 | - E4+G#4 - E4+G#4 | - A3+E4 - A3+E4 | - G#3+E4 - G#3+E4 | - A3+E4 - C4+E4 | - D4+F4 - D4+F4
                | - A3+E4 - A3+E4 | - A3+E4 - A3+E4 | - E4+G#4 - E4+G#4 | - A3+E4 - A3+E4
            bass    .6  A2:2 E2:2 | E2:2 B2:2 | A2:2 E2:2 | A2:2 E2:2 | D3:2 A2:2 | C3:2 G2:2 | D3:2 A2:2 | E2:2 B2:2 | A2:2 E2:2
                | E2:2 B2:2 | A2:2 C3:2 | D3:2 A2:2 | A2:2 E2:2 | A2:2 E2:2 | E2:2 B2:2 | A2:4
            shaker  .12 - C4 - C4 | - C4 - C4 | - C4 - C4 | - C4 C4 C4 | - C4 - C4 | - C4 - C4 | - C4 - C4 | - C4 C4 C4 | - C4 - C4
                | - C4 - C4 | - C4 - C4 | - C4 C4 C4 | - C4 - C4 | - C4 - C4 | - C4 - C4 | - C4 C4 C4
            """)));

    /// <summary>
    /// Pitch sets the whole colour, while the length stays at 0.12 s. The switch climbs by passing
    /// 900 to 1550 in steps of 130.
    /// </summary>
    static float[] Clack(float pitch) => Struck(pitch, 0.12f, (1, 1, 0.012f), (2.3f, 0.6f, 0.008f), (3.7f, 0.3f, 0.005f));
}
