/*
 * Makes the snowfield's animals, sledges, snow and weather, along with its tune. The recipes are
 * lambdas run by Make; they mix basic tones and noise with the private helpers at the end, which
 * build on one another: Squeak calls Voice, which shapes a Throat, while Fall is a Whistle on a
 * curve. Crunch and Flump supply most of the snow, so tuning either changes many recipes at once.
 * Book and Tunes are public static fields so that RecipeBook.All finds them, one for each folder.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// In each Shape of this class the times rise from 0 to the length of its sound and the level ends
/// at 0. Whoever changes a length has to move the last point with it, or the sound is cut off or
/// goes quiet early.
/// </summary>
static class SnowfieldSounds
{
    /// <summary>
    /// In frost and frosty-night the wind turns on a 6-second cycle, so 12 seconds hold two whole
    /// turns: the noise starts and ends at the same band and at its lowest level, 0.08, with peaks
    /// of 0.48 at 3 and 9. A length that isn't a multiple of 6 would break that match. In
    /// ride-sledge the band plunges from 2600 to 700 between 1.3 and 1.4 while the level drops to
    /// 0.15 by 1.45; these belong together as one jolt. Arrays indexed by i alone, as in
    /// tree-grows, need one note per repeat, or making the sound throws.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Rooms/Snowfield/sounds",
        new("toss", Effect, () => Tone(0.4f, Line((0, 320), (0.4f, 1100))).Times(Swell(0.4f))),
        new("star-falls", Background, () => Repeat(9, i => Bell(2100 - 130 * i, 0.7f).Times(0.5f).At(0.11f * i)).Room(0.4f)),
        new("snow-rustle", Effect, () => Crunch(0.3f, 9, 1400)),
        new("dive-1", Effect, () => Mix(Fall(0.5f, 900, 260), Flump().At(0.3f))),
        new("dive-2", Effect, () => Mix(Repeat(4, i => Fall(0.35f, 1000 - 120 * i, 300).Times(0.6f).At(0.08f * i)), Flump().At(0.4f))),
        new("sign-up", Effect, () => Mix(Crunch(0.25f, 7, 1100), Wobble(0.5f, 190, 150).At(0.1f))),
        new("sign-down", Effect, () => Mix(Fall(0.35f, 520, 170).Times(0.7f), Flump().At(0.25f))),

        new("hare", Effect, () => Mix(Squeak(0.12f, 900, 1300), Squeak(0.12f, 1000, 1400).At(0.2f),
            Repeat(5, i => Noise(0.05f, i + 1).Band(2600, 2).Times(Decay(0.014f)).At(0.5f + 0.09f * i))).Room(0.12f)),
        new("fox", Effect, () => Mix(Noise(0.5f).Band(Line((0, 700), (0.5f, 2400)), 2.5f)
            .Shape((0, 0), (0.1f, 0.8f), (0.45f, 1), (0.5f, 0)),
            Voice(0.6f, 380, 300, 800, 1300).At(0.65f)).Room(0.1f)),
        new("moose", Effect, () => Mix(
            Throat(1.1f, Line((0, 110), (0.4f, 190), (1.1f, 95)), Line((0, 300), (0.5f, 620), (1.1f, 320)), Always(950), 1700, 0.08f, 0.1f)
            .Shape((0, 0), (0.15f, 1), (0.8f, 0.8f), (1.1f, 0)).Full(),
            Repeat(4, i => Bell(1500 + 180 * (i % 2), 0.5f).Times(0.13f).At(0.5f + 0.13f * i))).Room(0.25f)),
        new("bear", Effect, () => Throat(1.6f, Line((0, 130), (0.6f, 230), (1.6f, 80)), Line((0, 320), (0.7f, 900), (1.6f, 340)),
            Line((0, 800), (0.7f, 1300), (1.6f, 700)), 1800, 0.15f, 0.05f)
            .Shape((0, 0), (0.4f, 1), (1.1f, 0.7f), (1.6f, 0)).Full().Room(0.2f)),
        new("penguin", Effect, () => Mix(Throat(0.3f, Line((0, 330), (0.3f, 280)), Always(900), Always(1700), 3000, 0.08f, 0.3f)
            .Times(Swell(0.3f)).Full(),
            Throat(0.5f, Line((0, 360), (0.5f, 240)), Always(950), Always(1600), 3000, 0.08f, 0.3f).Times(Swell(0.5f)).Full()
                .At(0.36f)).Room(0.2f)),
        new("hedgehog", Effect, () => Mix(Repeat(4, i => Noise(0.09f, i + 1).Band(1900 + 200 * i, 2.5f).Times(Swell(0.09f)).At(0.13f * i)),
            Squeak(0.3f, 620, 980).At(0.62f)).Room(0.1f)),

        new("ride-falls", Effect, () => Fall(0.6f, 1500, 420).Times(0.5f)),
        new("flump", Effect, () => Flump()),
        new("crash", Effect, () => Mix(Flump(), Crunch(0.6f, 16, 1000),
            Repeat(3, i => Tone(0.14f, Line((0, 240 + 70 * i), (0.14f, 180))).Times(Decay(0.05f)).At(0.5f + 0.13f * i)))),
        new("ride-sledge", Effect, () => Mix(Noise(2.2f).Band(Line((0, 900), (1.3f, 2600), (1.4f, 700), (2.2f, 1500)), 1.2f)
            .Shape((0, 0), (0.5f, 0.5f), (1.3f, 1), (1.45f, 0.15f), (2.2f, 0)),
            Repeat(14, i => Bell(i % 2 == 0 ? 1760 : 2093, 0.4f).Times(0.14f).At(0.15f * i)))),
        new("ride-banana", Effect, () => Mix(Fall(1.4f, 500, 1500).Times(0.5f), Fall(0.8f, 1700, 300).Times(0.6f).At(1.45f),
            Noise(1.4f).Band(1300, 1).Times(Swell(1.4f)).Times(0.3f))),
        new("ride-slipper", Effect, () => Repeat(9, i =>
            Mix(Noise(0.12f, i + 1).Band(500, 1).Times(Decay(0.04f)), Tone(0.1f, Always(140 + 14 * i)).Times(Decay(0.03f))).At(0.16f * i))),
        new("rider-hen", Effect, () =>
            Mix(Repeat(4, i => Voice(0.13f, 420, 480, 800, 1500).At(0.2f * i)), Voice(0.8f, 520, 820, 900, 1700).At(0.85f)).Room(0.12f)),
        new("rider-snail", Effect, () => Mix(Squeak(0.7f, 500, 900), Squeak(0.5f, 1100, 1400).At(0.8f)).Room(0.12f)),
        new("rider-pig", Effect, () => Mix(Throat(0.22f, Always(170), Always(500), Always(1300), 2400, 0.2f, 0.4f)
            .Times(Swell(0.22f)).Full(),
            Throat(0.9f, Line((0, 500), (0.5f, 900), (0.9f, 700)), Always(700), Always(2100), 3200, 0.08f)
                .Shape((0, 0), (0.1f, 1), (0.7f, 0.8f), (0.9f, 0)).Full().At(0.35f)).Room(0.12f)),

        new("crunch", Effect, () =>
            Repeat(6, i => Noise(0.05f, i + 1).Band(1500 + 1500 * Chance(i), 1.3f).Times(Decay(0.012f)).At(0.022f * i)).Low(4500)),
        new("burp", Effect, () => Throat(0.55f, Line((0, 150), (0.2f, 180), (0.55f, 110)), Line((0, 500), (0.3f, 800), (0.55f, 400)),
            Always(1100), 2300, 0.1f, 0.5f).Shape((0, 0), (0.04f, 1), (0.4f, 0.8f), (0.55f, 0)).Full()),
        new("biscuit-pop", Effect, () => Tone(0.1f, t => 320 + 6000 * t).Times(Decay(0.03f))),
        new("tree-grows", Effect, () => Mix(Fall(0.5f, 700, 200).Times(0.7f),
            Repeat(7, i => Marimba(Hz(new[] { "C4", "E4", "G4", "C5", "E5", "G5", "C6" }[i]), 0.4f).Times(0.6f).At(0.7f + 0.12f * i)))),

        new("tree-shake", Effect,
            () => Repeat(16, i => Noise(0.07f, i + 1).Band(2000 + 1500 * Chance(i), 1.6f).Times(Decay(0.018f)).At(0.026f * i)).Low(5000)),
        new("owl", Effect, () =>
            Mix(Hoo(0.14f, 420, 520), Repeat(5, i => Hoo(0.1f, 430 - 14 * i, 400).Times(0.7f).At(0.25f + 0.12f * i))).Room(0.2f)),
        new("owl-thanks", Effect, () => Mix(Hoo(0.25f, 330, 360), Hoo(0.6f, 390, 300).At(0.32f)).Room(0.25f)),
        new("snow-up", Effect, () => Mix(Crunch(0.3f, 8, 1100), Fall(0.6f, 300, 900).Times(0.5f))),
        new("bird", Effect, () => Mix(Whistle(Line((0, 1500), (0.3f, 1350)), 0.35f),
            Whistle(Line((0, 1350), (0.4f, 1150)), 0.45f).At(0.45f), Whistle(Line((0, 1500), (0.15f, 1900)), 0.2f).At(1.05f)).Room(0.25f)),
        new("bird-pff", Effect, () =>
            Mix(Noise(0.3f).Band(Line((0, 2600), (0.3f, 900)), 1.2f).Times(Decay(0.09f)), Squeak(0.12f, 1300, 900).Times(0.5f).At(0.2f))),
        new("straw", Effect, () =>
            Repeat(18, i => Noise(0.05f, i + 1).Band(3000 + 1500 * Chance(i), 2).Times(Decay(0.01f)).At(0.03f * i)).Low(5000)),
        new("flower-opens", Effect, () => Mix(Repeat(4, i => Bell(Hz(new[] { "E5", "G5", "B5", "E6" }[i]), 0.8f).Times(0.4f).At(0.08f * i)),
            Buzz(0.7f, 210, 270).Times(0.6f).At(0.5f)).Room(0.2f)),
        new("flower-closes", Effect, () => Mix(Repeat(3, i => Bell(Hz(new[] { "B5", "G5", "E5" }[i]), 0.7f).Times(0.4f).At(0.08f * i)),
            Buzz(0.5f, 230, 130).Times(0.6f).At(0.2f)).Room(0.2f)),

        new("lid", Effect, () => Mix(Noise(0.15f).Band(700, 1).Times(Decay(0.03f)), Tone(0.12f, Always(230)).Times(Decay(0.03f)))),
        new("whisper", Effect, () => Mix(Squeak(0.12f, 520, 640), Squeak(0.4f, 700, 520).At(0.2f),
            Noise(0.6f).Band(3200, 2).Shape((0, 0), (0.1f, 0.6f), (0.5f, 0.5f), (0.6f, 0)).Low(4200).At(0.75f)).Room(0.1f)),
        new("steps", Effect, () => Repeat(8, i => Crunch(0.12f, 4, 1100 + 250 * (i % 2)).At(0.2f * i))),
        new("snowman", Effect, () => Mix(Crunch(0.25f, 7, 1200), Tone(0.12f, t => 260 + 4000 * t).Times(Decay(0.035f)).At(0.12f),
            Bell(Hz("G5"), 0.6f).Times(0.3f).At(0.2f))),
        new("vipsu", Effect, () =>
            Mix(Squeak(0.15f, 420, 560), Squeak(0.15f, 470, 620).At(0.2f), Squeak(0.4f, 560, 760).At(0.4f)).Room(0.1f)),
        new("angel", Effect, () => Mix(Noise(0.34f).Band(Line((0, 900), (0.34f, 2000)), 1.3f).Times(Swell(0.34f)),
            Noise(0.34f, 2).Band(Line((0, 2000), (0.34f, 900)), 1.3f).Times(Swell(0.34f)).Times(0.8f).At(0.4f)).Low(3500)),

        // The gramophone dances to 132 steps a minute.
        new("ice-polka", Effect, () => Tune(132, 32, """
            bell    .3  E5:.5 E5:.5 E5 G5 E5 | D5:.5 D5:.5 D5 F5 D5 | C5 E5 G5 C6 | B5:.5 A5:.5 G5 G5:2 | E5:.5 E5:.5 E5 G5 E5
                | F5:.5 F5:.5 F5 A5 F5 | G5 F5 E5 D5 | C5 G5 C5:2
            bass    .7  C3 - G2 - | G2 - D3 - | C3 - E3 - | G2 - D3 - | C3 - G2 - | F2 - C3 - | G2 - G2 - | C3 G2 C3 -
            pluck   .3  - E4+G4 - E4+G4 | - F4+B4 - F4+B4 | - E4+G4 - E4+G4 | - F4+B4 - F4+B4 | - E4+G4 - E4+G4 | - F4+A4 - F4+A4
                | - F4+B4 - F4+B4 | - E4+G4 E4+G4 -
            shaker  .1  C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4
            """).Room(0.2f)),

        new("frost", Background, () => Mix(
            Noise(12).Band(t => 700 + 350 * Sin(Tau * t / 6), 0.8f).Times(t => 0.2f * (1.4f - Cos(Tau * t / 6))),
            Repeat(3, i => Whistle(Line((0, 2300), (0.15f, 2000)), 0.18f).Times(0.3f).At(2 + 0.3f * i)),
            Repeat(5, i => Bell(1700 + 300 * Chance(i), 1).Times(0.08f).At(5 + 1.1f * i))).Room(0.35f)),
        new("frosty-night", Background, () => Mix(
            Noise(12).Band(t => 480 + 220 * Sin(Tau * t / 6), 0.9f).Times(t => 0.2f * (1.4f - Cos(Tau * t / 6))),
            Hoo(0.3f, 330, 350).Times(0.35f).At(3), Hoo(0.7f, 360, 300).Times(0.35f).At(3.5f),
            Repeat(7, i => Bell(Hz(new[] { "E6", "B5", "G5" }[i % 3]), 1.6f).Times(0.07f).At(0.4f + 1.5f * i))).Room(0.5f)));

    /// <summary>
    /// All four parts fill the 64 beats given to Tune, sixteen bars of four. The whistle plays 32
    /// beats, rests for 16 and plays 16 more; the bell does the reverse, resting for 32, playing
    /// through the whistle's pause and resting again. Moving either rest makes the two overlap or
    /// leaves a hole. The text is a raw string, so the indentation of the closing quotes is
    /// stripped from each line, and no line may be indented less than that.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Rooms/Snowfield/music",
        new Recipe("sleigh", SoundKind.Music, () => Tune(104, 64, """
            whistle .13 G5:2 E5 G5 | A5:2 G5:2 | E5:2 D5 E5 | G5:4 | F5:2 D5 F5 | G5:2 E5:2 | D5 E5 F5 D5 | E5:4 | -:16 | A5:2 F5 A5
                | G5:2 E5:2 | D5 E5 D5 B4 | C5:4
            pluck   .34 C3 G3 E4 G3 | F2 C4 A3 C4 | C3 G3 E4 G3 | G2 D4 B3 D4 | F2 C4 A3 C4 | C3 G3 E4 G3 | G2 D4 B3 D4 | C3 G3 E4 G3
                | A2 E3 C4 E4 | F2 C4 A3 C4 | C3 G3 E4 G3 | G2 D4 B3 D4 | F2 C4 A3 C4 | C3 G3 E4 G3 | G2 D4 B3 D4 | C3 G3 E4:2
            bell    .1  -:32 | E5 C5 A4 C5 | A5 F5 C5 F5 | G5 E5 C5 E5 | B4 D5 G5:2 | -:16
            shaker  .08 C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4
                | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4
            """).LoopInRoom(0.3f)));

    /// <summary>Snow under a boot.</summary>
    static float[] Crunch(float seconds, int grains, float pitch) =>
        Repeat(grains, i => Noise(0.07f, i + 1).Band(pitch * (0.8f + 0.7f * Chance(i)), 1.8f).Times(Decay(0.018f)).At(seconds * i / grains))
            .Low(4000);

    /// <summary>
    /// The thud starts at 170 and falls towards 85, reaching about 89 after a tenth of a second.
    /// The dives, sign-down, flump and crash all land with it, so a change here is heard in each of
    /// them.
    /// </summary>
    static float[] Flump() => Mix(Tone(0.25f, t => 85 * (1 + Exp(-t * 30))).Times(Decay(0.06f)),
        Noise(0.4f).Band(700, 0.8f).Times(Decay(0.09f)).Times(0.6f)).Low(3000);

    /// <summary>
    /// Moves by equal ratios in equal times, which the ear hears as an even glide: Fall(0.5f, 900,
    /// 260) is at about 484 halfway, not 580. It rises as well when to is the larger, as in
    /// snow-up. Neither pitch may be zero, since the curve divides by from and can't reach zero by
    /// ratios.
    /// </summary>
    static float[] Fall(float seconds, float from, float to) => Whistle(t => from * Pow(to / from, t / seconds), seconds);

    /// <summary>
    /// Here by is a rate per second, not a target pitch: Wobble(0.5f, 190, 150) drifts up to 265.
    /// The shake of 50 either side, 13 times a second, fades to about 2.5 by then, so the sign
    /// seems to settle.
    /// </summary>
    static float[] Wobble(float seconds, float from, float by) =>
        Tone(seconds, t => from + by * t + 50 * Exp(-t * 6) * Sin(Tau * 13 * t)).Times(Decay(0.14f));

    /// <summary>
    /// Fixes the two resonances so that the small creatures share one timbre and differ only in
    /// length and glide; from may be above to, as at the end of whisper.
    /// </summary>
    static float[] Squeak(float seconds, float from, float to) => Voice(seconds, from, to, 420, 2300);

    /// <summary>
    /// The resonances stay put while the pitch glides. The level falls to 0.7 at 70% of the length,
    /// a point that must come after the attack at 0.03, so seconds has to exceed about 0.043; the
    /// shortest call here is 0.12.
    /// </summary>
    static float[] Voice(float seconds, float from, float to, float open, float front) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(open), Always(front), 3400, 0.06f)
            .Shape((0, 0), (0.03f, 1), (seconds * 0.7f, 0.7f), (seconds, 0)).Full();

    /// <summary>
    /// Built like Voice but with low, fixed resonances and a softer attack of 0.04, which needs
    /// more than about 0.057 seconds; the shortest call is 0.1. In owl the repeated hoots start at
    /// 430, 416, 402, 388 and 374 and all end at 400, so they turn from falling to rising.
    /// </summary>
    static float[] Hoo(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(340), Always(760), 2300, 0.05f)
            .Shape((0, 0), (0.04f, 1), (seconds * 0.7f, 0.7f), (seconds, 0)).Full();

    /// <summary>
    /// Swell shapes the whole length, so there is no attack time to respect. The direction of the
    /// glide carries the meaning: 210 to 270 as the flower opens, 230 down to 130 as it closes.
    /// </summary>
    static float[] Buzz(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(600), Always(1500), 2600, 0.1f, 0.1f).Times(Swell(seconds)).Full().Low(3000);
}
