/*
 * Describes the attic's sounds and its music as recipes, each a name, a kind and a function that
 * computes the samples. The lists are put together when the class is first used, including the
 * numbered families that come from Select, but the functions inside run only when a recipe is
 * rendered. Most recipes layer basic tones, noises and voices with Mix or Repeat, and the helpers
 * at the end hold the pieces that several of them share. Sin, Pow, Tau and the like come from
 * MathF, so the formulas stay in float.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Numbered families take their number from Select, and it goes into both the name and the sound.
/// Where such a family reads its notes from an array, the two must agree in length: "sock-1" to
/// "sock-6" look up index i - 1 in six notes, so a seventh sock without a seventh note would throw,
/// and not before it is rendered. Repeat counts from 0, which is why its arrays are read with i
/// itself.
/// </summary>
static class AtticSounds
{
    /// <summary>
    /// Has to stand before Book: static fields are initialised in the order of the text, and Book
    /// goes through this array while it is being built. Below it, the array would still be null.
    /// Its eight notes give "sitter-1" to "sitter-8".
    /// </summary>
    static readonly string[] scale = ["C4", "D4", "E4", "F4", "G4", "A4", "B4", "C5"];

    /// <summary>
    /// Rhythm comes from the formula inside At. In "pinwheel" the square term widens the gaps from
    /// about 0.05 to 0.15, so the wheel runs down; in "washing" the root narrows them, so the drum
    /// speeds up. "heart-full" plays four notes 0.14 apart, ending at 0.42, and resumes at 0.3 +
    /// 0.16 * 4 = 0.94 after a pause. In "sock-screams" Min stops the sine at half a turn, or the
    /// pitch would sink below its start after 0.9 s. "pigeons" and "creaks" mix in 500,000 zero
    /// samples, which can matter only by their length.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Rooms/Attic/sounds",
    [
        new("pop", Effect, () => Tone(0.09f, t => 280 + 9000 * t).Times(Decay(0.026f))),

        // Tin toys: a spring, a barrel organ with a tooth missing, dolls that come apart, sails, and a spider who laughs.
        new("jack-stretches", Background, () => Tone(0.5f, t => 150 + 12 * Sin(Tau * 6 * t)).Times(0.5f)),
        new("jack-boings", Effect, () => Tone(0.9f, t => 210 + 140 * Exp(-3 * t) * Sin(50 * t)).Times(Decay(0.3f))),
        new("merry-go-round", Background, () => Tune(208, 24, """
            marimba .5  G4 - E4 G4 - E4 | A4 - F4 - - F4 | G4 - E4 D4 - B3 | C4 - - - - -
            pluck   .4  C3 - - E3 - - | F3 - - F3 - - | G3 - - G3 - - | C3 - - G2 - -
            """).LoopInRoom(0.2f)),
        new("dolls", Effect, () => Mix(Creak(0.12f, 300, 420).Times(0.4f), Wood(620).At(0.1f), Wood(820).Times(0.7f).At(0.2f))),
        new("pinwheel", Effect, () => Repeat(16, i => Whoosh(0.09f, 700, 1500).Times(1 - i / 18f).At(0.05f * i + 0.0035f * i * i))),
        new("web-spider", Effect, () => Repeat(5, i => Voice(0.08f, 620 + 70 * (i % 3), 560, 800, 2200).Times(0.7f).At(0.11f * i))),

        // A picture, please.
        new("curtain", Effect, () =>
            Mix(Whoosh(0.35f, 900, 2400), Repeat(5, i => Struck(1900 + 500 * Chance(i), 0.06f, (1, 1, 0.012f)).Times(0.1f).At(0.05f * i)))),
        new("camera", Effect, () =>
            Mix(Wood(1300), Wood(700).At(0.07f), Tone(0.5f, Line((0, 900), (0.5f, 2600))).Times(Swell(0.5f)).Times(0.12f).At(0.12f))),
        new("strip", Effect, () => Repeat(14, i => Wood(500 + 30 * (i % 4)).Times(0.5f).At(0.08f * i))),
        new("tap-dance", Effect,
            () => Mix(Steps(0, 0.2f, 0.4f, 0.75f, 0.95f, 1.3f), Steps(0.1f, 0.3f, 0.65f, 0.85f).Times(0.6f)).Room(0.15f)),
        .. scale.Select((note, i) => new Recipe($"sitter-{i + 1}", Effect,
            () => Voice(0.95f, Hz(note), Hz(note), 420 + 50 * (i % 3), 900 + 160 * (i % 4)).Room(0.25f))),

        new("frame-1", Effect, () => Mix(Wood(380), Wood(300).Times(0.6f).At(0.08f))),
        new("frame-2", Effect, () => Mix(Wood(440), Wood(340).Times(0.5f).At(0.1f))),
        new("frame-sways", Background, () => Mix(Creak(0.3f, 90, 120).Times(0.4f), Wood(500).Times(0.5f).At(0.25f))),
        new("picture-grows", Effect,
            () => Mix(Tone(0.5f, Line((0, 300), (0.5f, 900))).Times(Swell(0.5f)).Times(0.5f), Bell(Hz("C6"), 0.8f).Times(0.5f).At(0.45f))
                .Room(0.2f)),

        // The heart fills up a scale, and then it can't hold any more.
        .. ((string[])["C4", "E4", "G4", "A4", "C5"]).Select((note, i) => new Recipe($"heart-{i + 1}", Effect, () => Mix(
            Thump(70), Thump(62).Times(0.7f).At(0.2f), Marimba(Hz(note), 0.9f).At(0.4f),
            Bell(2 * Hz(note), 1.1f).Times(0.4f).At(0.4f)).Room(0.15f))),
        new("heart-hums", Background,
            () => Mix(Tone(2, t => 131 + 3 * Sin(Tau * t)), Tone(2, t => 262 + 6 * Sin(Tau * t)).Times(0.5f)).Times(0.6f)),
        new("heart-full", Effect, () => Mix(
            Repeat(7, i => Mix(Marimba(Hz(((string[])["C4", "E4", "G4", "C5", "G4", "C5", "E5"])[i]), 0.8f),
                Pluck(Hz(((string[])["C3", "C3", "C3", "E3", "E3", "G3", "C4"])[i]), 1, 0.5f, i)).At(i < 4 ? 0.14f * i : 0.3f + 0.16f * i)),
            Repeat(3, i => Bell(Hz(((string[])["C6", "E6", "G6"])[i]), 1.8f).Times(0.5f).At(1.4f + 0.05f * i)),
            Repeat(5, i => Thump(75).Times(0.7f).At(0.5f * i))).Room(0.25f)),
        new("tilkku", Effect, () => Repeat(9,
            i => Voice(i is 4 or 8 ? 0.55f : 0.2f, Hz(((string[])["E5", "G5", "E5", "G5", "A5", "G5", "E5", "D5", "C5"])[i]),
                Hz(((string[])["E5", "G5", "E5", "G5", "A5", "G5", "E5", "D5", "C5"])[i]), 650, 1500)
            .At(0.24f * i + (i > 4 ? 0.4f : 0))).Room(0.15f)),

        new("heart-chews", Effect, () => Mix(Repeat(3, i => Bite(i).At(0.33f * i)), Thump(75).At(0.95f), Thump(65).Times(0.7f).At(1.2f))),
        new("heart-burps", Effect, () => Throat(0.8f, Line((0, 70), (0.25f, 115), (0.8f, 60)), Line((0, 350), (0.2f, 750), (0.8f, 420)),
            Always(1050), 1900, 0.08f, 0.12f)
            .Shape((0, 0), (0.05f, 1), (0.6f, 0.8f), (0.8f, 0)).Full().Room(0.1f)),

        // Toys.
        new("neigh", Effect, () =>
            Throat(0.9f, t => 620 - 260 * t / 0.9f + 60 * Sin(Tau * 11 * t), Line((0, 500), (0.9f, 750)), Always(1700), 2900, 0.1f, 0.03f)
            .Shape((0, 0), (0.05f, 1), (0.6f, 0.7f), (0.9f, 0)).Room(0.12f)),
        new("gallop", Effect, () =>
            Repeat(5, i => Mix(Wood(330), Wood(290).At(0.09f), Wood(360).At(0.18f)).Times(1 - 0.13f * i).At(0.45f * i))),
        new("munch", Effect, () => Repeat(4, i => Bite(i + 4).Times(0.9f).At(0.25f * i))),
        new("trunk-opens", Effect, () => Mix(Wood(420), Creak(0.5f, 60, 140).At(0.05f)).Room(0.2f)),
        new("trunk-shuts", Effect, () => Mix(Thump(90), Wood(300), Wood(340).Times(0.4f).At(0.1f)).Room(0.2f)),
        new("who-is-it", Effect, () =>
            Mix(Voice(0.2f, 300, 330, 340, 800), Voice(0.5f, 330, 480, 340, 900).At(0.28f), Squeak(0.18f, 900, 1300).Times(0.5f).At(1))
                .Room(0.25f)),
        new("whispers", Effect, () =>
            Repeat(9, i => Noise(0.13f, i + 1).Band(1400 + 1500 * Chance(i), 4).Times(Swell(0.13f)).At(0.19f * i + 0.05f * Chance(i + 20)))
                .Low(5000)),
        new("sucker-sniffs", Effect, () =>
            Repeat(3, i => Noise(0.2f, i + 1).Band(Line((0, 700 + 200 * i), (0.2f, 1500 + 300 * i)), 2).Times(Swell(0.2f)).At(0.26f * i))),
        new("sucker-sneezes", Effect,
            () => Mix(Noise(0.3f).Band(Line((0, 2600), (0.3f, 700)), 1).Times(Decay(0.08f)), Voice(0.3f, 420, 170, 700, 1500))),
        new("dust-mice", Effect,
            () => Repeat(8, i => Squeak(0.08f, 1500 + 300 * Chance(i), 1900 + 300 * Chance(i + 9)).Times(1 - 0.09f * i).At(0.14f * i))),
        new("sucker-flees", Effect,
            () => Mix(Voice(0.5f, 300, 560, 380, 1000), Repeat(6, i => Wood(240 + 10 * i).Times(0.6f).At(0.08f * i)))),
        .. Enumerable.Range(1, 5).Select(i => new Recipe($"pillow-{i}", Effect,
            () => Mix(Noise(0.3f, i).Low(600 + 90 * i).Times(Decay(0.07f)),
                Tone(0.22f, t => (90 + 18 * i) * (1 + 0.6f * t / 0.22f)).Times(Decay(0.06f)).Times(0.8f)))),

        // What hangs and what washes.
        new("moths-dine", Effect, () => Mix(Repeat(2, i => Bell(Hz(i == 0 ? "E7" : "C7"), 0.4f).Times(0.25f).At(0.1f * i)),
            Repeat(6, i => Bite(i + 9).Times(0.6f).At(0.35f + 0.2f * i)))),
        new("moths-knit", Effect, () => Repeat(10,
            i => Mix(Struck(i % 2 == 0 ? 1500 : 1750, 0.08f, (1, 0.8f, 0.012f)), Whoosh(0.06f, 1500, 2500).Times(0.2f)).At(0.1f * i))),
        .. Enumerable.Range(1, 6).Select(i => new Recipe($"sock-{i}", Effect, () =>
            Mix(Pluck(Hz(((string[])["C4", "D4", "E4", "G4", "A4", "C5"])[i - 1]), 0.9f, 0.4f, i), Whoosh(0.2f, 700, 1500).Times(0.25f))
                .Room(0.1f))),
        new("washing", Effect, () => Mix(
            Noise(2).Band(t => 500 + 350 * Sin(Tau * (2 + 2 * t) * t), 2).Times(0.7f),
            Repeat(14, i => Thump(95 + 5 * (i % 3)).Times(0.6f).At(1.7f * Sqrt(i / 14f)))).Shape((0, 0), (0.3f, 0.8f), (1.6f, 1), (2, 0))),
        new("machine-gulps", Effect, () => Mix(Tone(0.2f, Line((0, 130), (0.2f, 330))).Times(Swell(0.2f)),
            Tone(0.25f, Line((0, 110), (0.25f, 420))).Times(Swell(0.25f)).At(0.25f))),
        new("machine-slurps", Effect, () => Mix(Noise(0.35f).Band(Line((0, 500), (0.35f, 2300)), 3).Times(Swell(0.35f)),
            Tone(0.1f, Line((0, 500), (0.1f, 200))).Times(Decay(0.04f)).At(0.34f))),
        new("drawer", Effect, () => Mix(Noise(0.2f).Band(520, 1.5f).Times(Swell(0.2f)).Times(0.6f), Wood(360).At(0.17f))),
        new("peg", Effect, () => Mix(Wood(1500), Wood(900).Times(0.6f).At(0.05f))),
        new("sock-dangles", Background,
            () => Repeat(8, i => Whoosh(0.24f, 500 + 120 * (i % 3), 1000 + 200 * (i % 2)).Times(0.7f).At(0.25f * i))),
        .. Enumerable.Range(1, 3).Select(i => new Recipe($"sock-screams-{i}", Effect,
            () => Throat(1.1f, t => (430 + 90 * i) * (1 + 0.9f * Sin(PI * Min(1, t / 0.9f))) + 25 * Sin(Tau * 9 * t),
                Line((0, 500), (0.4f, 900), (1.1f, 350)), Always(1700 + 150 * i), 2900, 0.05f)
                .Shape((0, 0), (0.06f, 1), (0.6f, 0.8f), (1.1f, 0)).Room(0.25f))),
        new("soap-rattles", Effect,
            () => Repeat(8, i => Mix(Wood(700 + 60 * (i % 2)), Noise(0.04f, i + 1).Band(3200, 1).Times(0.2f)).Times(0.8f).At(0.05f * i))),
        new("sompa-cheers", Effect, () => Mix(Voice(0.2f, 500, 760, 380, 2100), Voice(0.45f, 760, 980, 420, 2300).At(0.25f),
            Repeat(3, i => Thump(120 + 10 * i).Times(0.4f).At(0.3f + 0.4f * i)))),
        .. Enumerable.Range(1, 3).Select(i => new Recipe($"rummage-{i}", Effect, () => Mix(Whoosh(0.25f, 700 + 150 * i, 1500),
            Thump(110 + 25 * i).Times(0.6f).At(0.1f), Squeak(0.08f, 900 + 200 * i, 1400).Times(0.25f).At(0.2f)))),
        new("yellow-sock-1", Effect, () => Mix(Voice(0.16f, 520, 700, 420, 2100), Voice(0.3f, 700, 560, 480, 2200).At(0.2f),
            Voice(0.2f, 620, 900, 420, 2300).Times(0.7f).At(0.62f))),
        new("yellow-sock-2", Effect, () =>
            Mix(Voice(0.25f, 170, 150, 480, 900), Voice(0.2f, 160, 190, 420, 1000).At(0.32f), Voice(0.5f, 190, 130, 560, 950).At(0.56f))),
        new("yellow-sock-3", Effect, () => Mix(Voice(0.35f, 520, 640, 380, 1500), Voice(0.35f, 660, 800, 380, 1800).At(0.4f),
            Tone(0.09f, t => 500 + 9000 * t).Times(Decay(0.03f)).At(0.95f), Bell(Hz("E6"), 0.6f).Times(0.4f).At(1.05f))),

        // What stands about.
        new("stork", Effect, () =>
            Repeat(15, i => Wood(720 + 18 * i).Times(0.6f + 0.4f * Sin(PI * (i + 1) / 16f)).At(0.062f * i)).Room(0.3f)),
        new("globe-turns", Effect,
            () => Mix(Whoosh(1.2f, 500, 1100), Repeat(12, i => Wood(900).Times(0.25f).At(1.3f * Pow(i / 12f, 1.6f))))),
        new("globe-whale", Effect, () => Mix(
            Tone(1.5f, t => 190 + 170 * Pow(Sin(PI * t / 1.5f), 2) + 4 * Sin(Tau * 5 * t))
                .Shape((0, 0), (0.08f, 0.7f), (0.8f, 1), (1.5f, 0)),
            Noise(0.6f).Band(2200, 0.8f).Times(Swell(0.6f)).Times(0.35f).At(0.9f)).Room(0.35f)),
        new("bottle-storm", Effect, () => Mix(
            Noise(2).Band(t => 650 + 400 * Sin(Tau * 1.4f * t), 1.3f).Times(0.6f), Bell(Hz("G5"), 0.8f).Times(0.4f).At(0.25f),
            Bell(Hz("G5"), 0.8f).Times(0.4f).At(0.95f)).Low(3500).Shape((0, 0), (0.2f, 1), (1.4f, 0.7f), (2, 0))),
        new("winter-glass", Effect,
            () => Repeat(10, i => Bell(Hz(((string[])["E6", "G6", "B6", "D7", "G7"])[i * 3 % 5]), 0.9f).Times(0.4f).At(0.12f * i))
                .Low(7000).Room(0.3f)),
        new("shovel", Effect, () =>
            Repeat(3, i => Noise(0.22f, i + 1).Band(Line((0, 2600), (0.22f, 1300)), 1.5f).Times(Swell(0.22f)).At(0.4f * i))),
        new("jelly", Effect, () => Repeat(3,
            i => Throat(0.32f, Line((0, 240 + 50 * i), (0.32f, 430 + 60 * i)), Line((0, 330), (0.32f, 700)), Always(1100), 2100, 0.03f)
                .Times(Swell(0.32f)).At(0.42f * i)).Room(0.25f)),

        new("pigeons", Background, () => Mix(Coo(0), Coo(0.9f).Times(0.8f), Coo(7.6f),
            Repeat(7, i => Whoosh(0.12f, 500, 1400).Times(0.5f - 0.05f * i).At(5 + 0.1f * i)), new float[500_000]).Room(0.3f)),
        new("creaks", Background, () => Mix(
            Creak(0.9f, 45, 70).Times(0.5f), Creak(0.5f, 80, 55).Times(0.4f).At(4.4f), Voice(0.3f, 330, 350, 340, 760).Times(0.4f).At(6.8f),
            Voice(0.6f, 360, 300, 340, 760).Times(0.4f).At(7.3f), new float[500_000]).Room(0.35f)),
    ]);

    /// <summary>
    /// The voices have to add up to the same 48 steps, the second number given to Tune. Bell, pluck
    /// and bass do it in 16 bars of 3, where a note without a number counts 1 and "D6:2" counts 2;
    /// the marimba does it with four times 9 steps of rest and 3 more. It therefore sounds only in
    /// bars 4, 8, 12 and 16, where the bell holds a long note. Whoever lengthens one voice must
    /// lengthen the others, and the 48 with them.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Rooms/Attic/music",
        new Recipe("music-box", SoundKind.Music, () => Tune(92, 48, """
            bell    .35 G5 C6 E6 | D6:2 B5 | C6 A5 F5 | G5:3 | A5 C6 F6 | E6:2 C6 | D6 B5 G5 | C6:3 | F6 E6 D6 | E6:2 G5 | A5 B5 C6
                | B5:2 G5 | A5 C6 F6 | E6 D6 C6 | D6 G5 B5 | C6:3
            pluck   .26 - E4+G4 E4+G4 | - F4+G4 F4+G4 | - F4+A4 F4+A4 | - E4+G4 E4+G4 | - F4+A4 F4+A4 | - E4+G4 E4+G4 | - F4+G4 F4+G4
                | - E4+G4 E4+G4 | - F4+A4 F4+A4 | - E4+G4 E4+G4 | - F4+A4 F4+A4 | - D4+G4 D4+G4 | - F4+A4 F4+A4 | - E4+G4 E4+A4
                | - F4+G4 F4+G4 | - E4+G4 E4+G4
            bass    .55 C3:3 | G2:3 | F2:3 | C3:3 | F2:3 | C3:3 | G2:3 | C3:3 | D3:3 | C3:3 | F2:3 | G2:3 | F2:3 | A2:3 | G2:3 | C3:2 G2
            marimba .16 -:9 | - C5 E5 | -:9 | - E5 G5 | -:9 | - D5 G5 | -:9 | - E5 C5
            """).LoopInRoom(0.3f)));

    /// <summary>
    /// Knocks at the given times, in turn at 520 and 610. The turn follows the place in the list
    /// and not the time, so the two calls in "tap-dance" both begin with the lower knock. The
    /// second call is quieter and puts its steps into the gaps of the first, such as 0.1 between 0
    /// and 0.2.
    /// </summary>
    static float[] Steps(params float[] times) => Mix([.. times.Select((time, i) => Wood(520 + 90 * (i % 2)).At(time))]);

    /// <summary>
    /// The seed picks the noise and also shifts the centre of the band, so bites with different
    /// seeds differ in grain and in colour. The callers keep apart: "heart-chews" uses 0 to 2,
    /// "munch" 4 to 7 and "moths-dine" 9 to 14, so no bite is heard in two of them. The decay is
    /// short against the 0.12 s of noise, which leaves a dry snap.
    /// </summary>
    static float[] Bite(int seed) => Noise(0.12f, seed + 1).Band(900 + 500 * Chance(seed), 1.2f).Times(Decay(0.03f));

    /// <summary>
    /// The pitch glides from one value to the other over the same time as the swell, so both end
    /// together. It may fall as well as rise: "rummage-1" goes from 1100 up to 1400, "rummage-3"
    /// from 1500 down to 1400.
    /// </summary>
    static float[] Squeak(float seconds, float from, float to) => Tone(seconds, Line((0, from), (seconds, to))).Times(Swell(seconds));

    /// <summary>
    /// A throat with a gliding pitch and two fixed resonances, so that the pitch alone moves, as in
    /// wood under load. The shape's points must stay in order of time, and the third lies at 0.8 of
    /// the length; a creak therefore has to last longer than 0.05 s to keep it behind the second at
    /// 0.04. The shortest in use, in "dolls", has 0.12 s and puts it at 0.096. Callers set the
    /// level afterwards with Times.
    /// </summary>
    static float[] Creak(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(640), Always(1350), 2300, 0.02f, 0.25f)
            .Shape((0, 0), (0.04f, 0.8f), (seconds * 0.8f, 1), (seconds, 0)).Full();

    /// <summary>
    /// Two calls, one rising from 290 to 330 and one falling from 340 to 280. The second starts at
    /// 0.34, which leaves 0.04 s of silence after the first, and the whole lasts 0.79 s. That is
    /// why "pigeons" can start its next coo at 0.9 without an overlap. The time is applied to the
    /// finished mix, so both calls move together.
    /// </summary>
    static float[] Coo(float time) => Mix(Voice(0.3f, 290, 330, 330, 640), Voice(0.45f, 340, 280, 330, 640).At(0.34f)).Times(0.6f).At(time);
}
