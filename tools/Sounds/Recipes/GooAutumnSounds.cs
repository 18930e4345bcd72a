/*
 * Lists the effects of an autumn scene in one recipe book, from leaves and animals to doors and
 * falling stones. Each recipe holds a lambda that computes the samples: noise moved through a band
 * for air and rustling, Wood for knocks, Tone for squeaks and Throat for voices. Repeat hands its
 * index to pitch, loudness and start time, which turns one short sound into a pattern. Honk is the
 * one helper, shared by the two door recipes.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class GooAutumnSounds
{
    /// <summary>
    /// In crumble, i * 7 % 9 runs 0, 7, 5, 3, 1, 8, 6, 4, 2, 0, so the knocks jump between 200 and
    /// 760 in a scattered order that is the same on every run, while 1 - 0.08f * i lowers them from
    /// 1 to 0.28. In echo, Pow(0.5f, i) halves each call, 1, 0.5, 0.25 and 0.125, and the spacing
    /// of 0.36 s is longer than the call of 0.3 s, so a gap remains between them. In bee a slow
    /// sway of 70 carries a faster flutter of 12.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Goos/Autumn/sounds",
        new Recipe("flower", Effect, () => Mix(
            Pluck(Music.Hz("G4"), 0.8f, 0.7f), Pluck(Music.Hz("D5"), 0.7f, 0.6f, 2).Times(0.4f).At(0.03f))),
        new Recipe("bush", Effect, () => Mix(
            Noise(0.4f, 4).Band(Line((0, 400), (0.2f, 900), (0.4f, 500)), 2).Times(Swell(0.4f)), Wood(300).Times(0.3f).At(0.15f))),
        new Recipe("leaf", Effect, () => Mix(
            Noise(0.7f, 3).Band(Line((0, 1500), (0.2f, 3200), (0.7f, 1300)), 1).Shape((0, 0), (0.05f, 0.7f), (0.7f, 0)),
            Repeat(9, i =>
                Noise(0.05f, 20 + i).Band(Line((0, 2100 + 300 * (i % 4)), (0.05f, 1500)), 2).Times(Decay(0.02f)).At(0.03f + 0.06f * i)))),
        new Recipe("hedgehog", Effect, () => Repeat(3, i =>
            Noise(0.12f, 6 + i).Band(Line((0, 900), (0.12f, 1900)), 3).Times(Swell(0.12f)).At(0.17f * i))),
        new Recipe("snail", Effect, () => Tone(0.8f, t => 260 + 240 * t + 14 * Sin(Tau * 6 * t)).Times(Swell(0.8f))),
        new Recipe("boot", Effect, () => Mix(
            Wood(240).Times(0.8f), Repeat(2, i => Tone(0.12f, t => 1150 + 900 * t).Times(Swell(0.12f)).Times(0.5f).At(0.16f + 0.16f * i)))),
        new Recipe("dormouse", Effect, () => Mix(
            Noise(0.6f, 9).Band(Line((0, 300), (0.5f, 800), (0.6f, 500)), 3).Times(Swell(0.6f)),
            Tone(0.6f, t => 620 - 420 * t).Times(Swell(0.6f)).Times(0.5f).At(0.65f))),
        new Recipe("bee", Effect, () => Tone(0.9f, t => 210 + 70 * Sin(Tau * 1.6f * t) + 12 * Sin(Tau * 30 * t)).Times(Swell(0.9f))),
        new Recipe("clack", Effect, () => Repeat(5, i => Wood(520 + 60 * i).Times(0.5f + 0.1f * i).At(0.035f * i))),
        new Recipe("echo", Effect, () => Repeat(4, i => Throat(0.3f, Line((0, 330), (0.1f, 420), (0.3f, 300)), Line((0, 500), (0.3f, 700)),
            Line((0, 1900), (0.3f, 1100)), 2700, 0.1f).Shape((0, 0), (0.05f, 1), (0.3f, 0)).Times(Pow(0.5f, i)).At(0.36f * i))),
        new Recipe("snowball", Effect, () => Mix(
            Noise(0.3f, 12).Band(Line((0, 2600), (0.3f, 1500)), 2).Times(Swell(0.3f)), Repeat(3, i =>
                Tone(0.09f, t => 900 - 120 * i + 3000 * t).Times(Swell(0.09f)).Times(0.6f).At(0.3f + 0.13f * i)))),
        new Recipe("twang", Effect, () => Mix(Tone(0.8f, t => 150 + 45 * Sin(Tau * 11 * t) * Exp(-4 * t)).Times(Decay(0.25f)),
            Noise(0.5f, 5).Band(2400, 1).Times(Decay(0.12f)).Times(0.5f))),
        new Recipe("giggle", Effect, () => Repeat(4, i => Throat(0.1f, Line((0, 260 + 30 * i), (0.1f, 210)), Line((0, 600), (0.1f, 450)),
            Line((0, 1300), (0.1f, 1000))).Shape((0, 0), (0.02f, 1), (0.1f, 0)).At(0.13f * i))),
        new Recipe("bonk", Effect, () => Mix(Wood(140), Wood(95).At(0.02f),
            Tone(0.4f, t => 420 - 300 * t + 30 * Sin(Tau * 9 * t)).Times(Swell(0.4f)).Times(0.4f).At(0.1f))),
        new Recipe("crumble", Effect, () => Mix(Wood(90), Repeat(10, i => Wood(200 + 70 * (i * 7 % 9)).Times(1 - 0.08f * i).At(0.05f * i)),
            Noise(0.6f, 7).Low(1500).Times(Decay(0.15f)))),
        new Recipe("mill", Effect, () => Mix(Wood(260), Wood(180).Times(0.7f).At(0.08f),
            Noise(0.8f, 3).Band(Line((0, 300), (0.8f, 700)), 3).Times(Swell(0.8f)).Times(0.5f))),
        new Recipe("web", Effect,
            () => Mix(Noise(0.25f, 6).Band(900, 2).Times(Swell(0.25f)), Pluck(Music.Hz("C4"), 0.5f, 0.3f).Times(0.5f))),
        new Recipe("patter", Effect, () => Repeat(8, i => Wood(700 + 80 * (i % 3)).Times(0.5f).At(0.07f * i))),
        new Recipe("good-night", Effect,
            () => Mix(Throat(0.9f, Line((0, 420), (0.3f, 520), (0.9f, 240)), Line((0, 400), (0.3f, 800), (0.9f, 350)),
            Line((0, 1400), (0.9f, 900)), 2600, 0.1f).Shape((0, 0), (0.2f, 1), (0.9f, 0)),
            Marimba(Music.Hz("G4"), 0.6f).Times(0.4f).At(0.8f))),
        new Recipe("rumble", Effect, () =>
            Mix(Noise(2.4f, 5).Low(260).Times(Swell(2.4f)).Times(2), Repeat(8, i => Thump(70 + 9 * (i % 3)).Times(0.6f).At(0.27f * i)))),
        new Recipe("dovre", Effect, () => Throat(1.5f, Line((0, 95), (0.6f, 150), (1.5f, 80)), Line((0, 280), (0.6f, 700), (1.5f, 300)),
            Line((0, 800), (0.6f, 1100), (1.5f, 700)), 2200, 0.12f).Shape((0, 0), (0.3f, 1), (1, 0.7f), (1.5f, 0))),
        new Recipe("door-open", Effect, () => Repeat(3, i => Honk(300 + 45 * i).At(0.16f * i))),
        new Recipe("door-close", Effect, () => Repeat(2, i => Honk(330 - 70 * i).At(0.2f * i))),
        new Recipe("stamp", Effect, () => Mix(Wood(110), Wood(170).Times(0.6f).At(0.05f), Wood(420).Times(0.4f).At(0.2f))),
        new Recipe("peep", Effect, () => Repeat(2, i => Tone(0.11f, t => 1900 + 260 * i + 2600 * t).Times(Swell(0.11f)).At(0.14f * i))));

    /// <summary>
    /// The pitch jumps up by 30 percent within 0.07 s and returns, so 300 goes to 390 and back. The
    /// length is fixed at 0.2 s, and callers space the honks against it: door-open starts one every
    /// 0.16 s with rising pitch, 300, 345 and 390, so they overlap slightly, while door-close puts
    /// 330 and 260 end to end at 0.2 s. The envelope returns to 0 exactly at the end, so
    /// neighbouring honks join without a click.
    /// </summary>
    static float[] Honk(float hz) =>
        Throat(0.2f, Line((0, hz), (0.07f, hz * 1.3f), (0.2f, hz)), Line((0, 700), (0.2f, 900)), Line((0, 1500), (0.2f, 1300)), 2600, 0.08f)
            .Shape((0, 0), (0.03f, 1), (0.14f, 0.8f), (0.2f, 0));
}
