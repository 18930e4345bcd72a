/*
 * Builds the recipes for the find-the-difference game: a looping tune and a large set of short
 * effects, from curtains and applause to animal noises. The tune's accompaniment is written as
 * text from two tables with one entry per bar, while its melodies are typed out and passed from
 * one instrument to another halfway through. Small helpers shape the curtain, the cluck and the
 * hoot, which are needed more than once with other values. Both tables are read only when the
 * tune's function runs, and the effects do not use them.
 */
namespace Pao.Tools.Sounds;

/// <summary>A little theatre: an orchestra on tiptoe, a heavy curtain, and a noise for each joke.</summary>
static class FindTheDifferenceSounds
{
    /// <summary>
    /// Sixteen bars with two notes each. The score turns A2 E3 into A2 -:3 E3 -:3, so each note
    /// takes one beat and rests for three, and a bar has eight beats. The single space in an entry
    /// is what gets replaced, so each needs exactly one.
    /// </summary>
    static readonly string[] basses = ["A2 E3", "A2 E3", "G2 D3", "G2 D3", "F2 C3", "D3 A2", "E3 B2", "A2 E3", "C3 G2", "G2 D3", "A2 E3",
        "E3 B2", "F2 C3", "C3 G2", "E3 B2", "A2 E3"];
    /// <summary>
    /// One pair of notes for each bar, matched to basses by position only. Each table is joined on
    /// its own, so a missing entry would not throw; it would leave these voices a bar short and put
    /// later chords over the wrong bass. The shaker also takes its number of bars from here.
    /// </summary>
    static readonly string[] chords = ["C4+E4", "C4+E4", "B3+D4", "B3+D4", "A3+C4", "A3+D4", "G#3+B3", "A3+C4", "E4+G4", "D4+G4", "C4+E4",
        "B3+E4", "A3+C4", "G3+C4", "G#3+B3", "A3+C4"];

    /// <summary>
    /// All six voices must fill 128 beats, sixteen bars of eight, which last about 37 seconds at
    /// 208 beats a minute. The first pluck plays for 64 beats and then rests for 64, just where the
    /// whistle does the opposite. The marimba's first rest of 12 beats puts its answer into the
    /// pause at the end of the pluck's second bar. A chord bar counts 2 + 1 + 3 + 1 + 1 = 8.
    /// </summary>
    public static readonly RecipeBook Orchestra = new("src/Games/FindTheDifference/music",
        new Recipe("tiptoe", SoundKind.Music, () => Tune(208, 128, $"""
            pluck   .6  A4 - C5 - E5 - D5 C5 | B4 A4 - A4 - - - - | G4 - B4 - D5 - C5 B4 | A4 G4 - G4 - - - - | F4 - A4 - C5 - B4 A4
                | D5 - F5 - E5 - D5 - | E5 D5 C5 B4 G#4 - B4 - | A4 - E4 - A4 - - - | -:64
            marimba .5  -:12 E5 D#5 E5 - | -:12 D5 C#5 D5 - | -:30 E5 - | -:64
            whistle .22 -:64 | E5:3 D5 C5:2 E5:2 | D5:3 C5 B4:2 D5:2 | C5:3 B4 A4:2 C5:2 | B4:4 -:4 | A4:3 B4 C5:2 A4:2 | G4:2 C5:2 E5:4
                | E5 D5 C5 B4 G#4:2 B4:2 | A4:4 -:4
            bass    .5  {string.Join(" | ", basses.Select(bar => bar.Replace(" ", " -:3 ") + " -:3"))}
            pluck   .22 {string.Join(" | ", chords.Select(chord => $"-:2 {chord} -:3 {chord} -"))}
            shaker  .12 {string.Join(" | ", chords.Select(_ => "-:2 C4 -:3 C4 C4"))}
            """).LoopInRoom(0.15f)));

    /// <summary>
    /// Shutting and opening use the same Curtain with its two values swapped, so the sweep falls
    /// for one and rises for the other; the thump at 2.3 comes just before the cloth ends at 2.4.
    /// In bubbles, i * 5 % 6 gives 0, 5, 4, 3, 2, 1, so the starting pitch leaps from 260 to 660
    /// and then steps down by 80. The wobbles in baa and boing are in radians: 52 * t is a little
    /// over eight swings a second. The bells of curtain-opens are looked up by index, so the Repeat
    /// count must not exceed the four names.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/FindTheDifference/sounds",
        new("found", Effect, () =>
            Mix(Bell(Hz("E5"), 0.9f), Bell(Hz("B5"), 1.1f).Times(0.8f).At(0.09f), Marimba(Hz("E5"), 0.4f)).Room(0.15f)),
        new("applause", Background, () => Mix(
            Repeat(170, i => Noise(0.05f, i + 1).Band(Always(800 + 900 * Chance(i)), 0.9f).Times(Decay(0.012f))
                .Times(0.4f + 0.5f * Chance(i + 9)).At(0.2f + 2.6f * Chance(i + 400))),
            Voice(0.5f, 300, 520, 700, 1300).Times(0.4f).At(0.5f), Voice(0.6f, 240, 420, 600, 1100).Times(0.4f).At(0.9f)).Room(0.3f)),
        new("curtain-shuts", Effect, () => Mix(Curtain(2600, 700), Thump(58).At(2.3f)).Room(0.25f)),
        new("curtain-opens", Effect, () => Mix(Curtain(700, 2600),
            Repeat(4, i => Bell(Hz(((string[])["A4", "C5", "E5", "A5"])[i]), 0.9f).Times(0.4f).At(0.8f + 0.12f * i))).Room(0.25f)),
        new("cloth", Effect, () => Whoosh(0.35f, 500, 1500)),
        new("knock", Effect, () => Mix(Wood(420), Wood(560).Times(0.5f).At(0.07f))),
        new("swing", Effect, () => Mix(Whoosh(0.25f, 400, 900).Times(0.6f), Wood(230).Times(0.6f).At(0.1f))),
        new("star", Effect, () => Bell(Hz("A5"), 0.7f)),
        new("pop", Effect, () => Tone(0.1f, t => 300 + 5000 * t).Times(Decay(0.03f))),

        new("chomp", Effect, () => Repeat(3, i =>
            Mix(Noise(0.12f, i + 2).Band(Line((0, 2600), (0.12f, 900)), 0.9f).Times(Decay(0.03f)), Wood(300).Times(0.4f)).At(0.17f * i))),
        new("bubbles", Effect, () => Repeat(6, i => Tone(0.09f, t => 260 + 80 * (i * 5 % 6) + 3000 * t).Times(Decay(0.03f)).At(0.09f * i))),
        new("jingle", Effect, () => Mix(SleighBells(0.35f, 2), SleighBells(0.35f, 5).At(0.2f), SleighBells(0.4f, 7).At(0.4f))),
        new("whistle", Effect,
            () => Mix(Whistle(Line((0, 900), (0.3f, 1900)), 0.3f), Whistle(Line((0, 1900), (0.45f, 800)), 0.45f).At(0.36f))),
        new("squeak", Effect, () =>
            Repeat(3, i => Tone(0.09f, Line((0, 1700 + 150 * i), (0.09f, 2500))).Times(Swell(0.09f)).At(0.13f * i))),
        new("quack", Effect, () => Repeat(3, i => Throat(0.16f, Line((0, 330), (0.16f, 250)), Always(950), Always(1800), 3000, 0.1f, 0.7f)
            .Times(Swell(0.16f)).At(0.2f * i))),
        new("snap", Effect, () => Mix(Wood(700), Wood(900).At(0.02f),
            Throat(0.5f, Always(85), Always(420), Always(950), 2500, 0.2f, 0.7f).Times(Swell(0.5f)).Times(0.7f).At(0.18f))),
        new("baa", Effect, () => Throat(0.8f, t => 290 + 28 * MathF.Sin(52 * t), Always(820), Always(1700), 2800, 0.06f, 0.2f)
            .Shape((0, 0), (0.06f, 1), (0.6f, 0.8f), (0.8f, 0))),
        new("boing", Effect, () => Tone(0.7f, t => 190 + 90 * t + 70 * MathF.Exp(-4 * t) * MathF.Sin(58 * t)).Times(Decay(0.22f))),
        new("flap", Effect, () => Repeat(5, i => Whoosh(0.11f, 500 + 90 * i, 1600).At(0.1f * i))),
        new("slurp", Effect, () => Mix(Noise(0.5f, 3).Band(Line((0, 500), (0.5f, 2900)), 2).Times(Swell(0.5f)),
            Tone(0.08f, t => 500 + 5000 * t).Times(Decay(0.03f)).At(0.52f))),
        new("cluck", Effect, () =>
            Mix(Cluck(300, 0.1f), Cluck(300, 0.1f).At(0.16f), Cluck(320, 0.1f).At(0.32f), Cluck(520, 0.32f).At(0.5f))),
        new("splat", Effect, () => Mix(Noise(0.25f, 6).Band(Line((0, 2200), (0.25f, 400)), 0.8f).Times(Decay(0.07f)), Thump(90),
            Tone(0.1f, t => 300 + 3000 * t).Times(Decay(0.03f)).Times(0.6f).At(0.2f))),
        new("harrumph", Effect, () => Mix(Voice(0.22f, 130, 105, 400, 900), Voice(0.5f, 125, 165, 600, 1000).At(0.3f))),
        new("giggle", Effect, () => Repeat(6, i => Voice(0.1f, 430 + 50 * (i % 3), 360 + 50 * (i % 3), 650, 1900).At(0.13f * i))),
        new("snore", Effect, () => Mix(Throat(0.8f, Always(75), Always(450), Always(1000), 2500, 0.5f, 0.8f).Times(Swell(0.8f)),
            Whistle(Line((0, 1100), (0.7f, 600)), 0.7f).Times(0.4f).At(0.9f))),
        new("hoot", Effect, () => Mix(Hoot(0.22f), Hoot(0.5f).At(0.32f)).Room(0.25f)),
        new("oink", Effect, () => Repeat(3, i => Throat(0.17f, Line((0, 150), (0.17f, 230)), Always(550), Always(1500), 2600, 0.5f, 0.8f)
            .Times(Swell(0.17f)).At(0.22f * i))),
        new("hiss", Effect, () => Noise(0.9f, 4).Band(Always(5200), 1).Shape((0, 0), (0.1f, 1), (0.6f, 0.7f), (0.9f, 0))),
        new("bark", Effect, () =>
            Repeat(2, i => Throat(0.16f, Line((0, 280), (0.05f, 420), (0.16f, 240)), Line((0, 500), (0.06f, 1000), (0.16f, 500)),
                Always(1500), 2700, 0.15f, 0.6f).Shape((0, 0), (0.02f, 1), (0.16f, 0)).At(0.26f * i))));

    /// <summary>
    /// Two sweeps overlap: the first ends at 1.3, the second runs from 0.8 to 2.4. Fourteen faint
    /// ticks start with the second one and come every 0.09, the last at 1.97, while their pitch
    /// goes round 1500, 1700, 1900 and 2100. They ignore both parameters, so they are the same in
    /// either direction.
    /// </summary>
    static float[] Curtain(float from, float to) => Mix(
        Whoosh(1.3f, from, to), Whoosh(1.6f, from, to).Times(0.8f).At(0.8f),
        Repeat(14, i => Struck(1500 + 200 * (i % 4), 0.06f, (1, 0.3f, 0.01f)).Times(0.25f).At(0.8f + 0.09f * i)));

    /// <summary>
    /// The pitch climbs by a quarter over the whole length, from 300 to 375 or from 520 to 650.
    /// Used for three short clucks and one long, higher one.
    /// </summary>
    static float[] Cluck(float pitch, float seconds) =>
        Throat(seconds, Line((0, pitch), (seconds, pitch * 1.25f)), Always(800), Always(1700), 3000, 0.1f, 0.4f).Times(Swell(seconds));

    /// <summary>
    /// Sinks from 370 to 340 whatever the length, so a longer hoot falls more slowly. The recipe
    /// plays one of 0.22 and, after a pause of 0.1, one of 0.5.
    /// </summary>
    static float[] Hoot(float seconds) => Tone(seconds, Line((0, 370), (seconds, 340))).Times(Swell(seconds));
}
