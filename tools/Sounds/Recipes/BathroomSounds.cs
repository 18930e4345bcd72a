/*
 * Holds recipes for short effects, loops and one piece of music, each a function that computes its
 * samples only when called. Book composes them from shared generators and from the small helpers
 * below it, which return sample arrays that can be scaled, delayed with At and mixed. Larger
 * helpers rest on smaller ones: Splash uses Bubbles, Bubbles and Drips use Bubble, and Dip uses
 * Bubble and Peep. Loops with a beat end in Lasting, which cuts off the tail of the last stroke.
 * Times are in seconds and pitches in hertz.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// A member declared here hides a statically imported one of the same name, so Voice and Min mean
/// the versions in this class. Renaming or removing one can silently bind its callers to another.
/// </summary>
static class BathroomSounds
{
    /// <summary>
    /// In a beat loop, strokes times step must equal the length given to Lasting: train has 8
    /// strokes of 0.16 s, so 1.28 s, and tractor 12 of 0.11 s, so 1.32 s. The tremolo of
    /// tractor-wheels runs 10 times a second, 12 whole turns in 1.2 s, and so meets its own start.
    /// In spin the square term slows the ticks: the first gap is 0.064 s, the last 0.16 s. Passing
    /// i + 1 to Noise gives repeated strokes different noise. In letters-bathe the fifth splash
    /// starts at 1.26 s, before the notes set in at 1.6 s.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Rooms/Bathroom/sounds",
        new("bubble-pops", Effect, () => Tone(0.06f, t => 700 + 14000 * t).Times(Decay(0.014f))),
        new("splash", Effect, () => Splash(1)),
        new("scrub", Effect, () =>
            Repeat(6, i => Noise(0.12f, i + 1).Band(i % 2 == 0 ? 1900 : 1350, 1.2f).Times(Swell(0.12f)).At(0.15f * i)).Low(4000)),
        new("octopus", Effect, () =>
            Mix(Voice(0.2f, 210, 190, 320, 800), Voice(0.5f, 200, 330, 340, 900).At(0.27f), Bubbles(6).Times(0.25f).At(0.1f)).Room(0.1f)),
        new("valve", Effect, () => Repeat(3, i => Voice(0.14f, 520 + 90 * i, 640 + 90 * i, 1100, 2200).Times(0.8f).At(0.16f * i))),
        new("gurgle", Effect, () => Mix(
            Repeat(11, i => Bubble(130 + 190 * Chance(i), 0.14f).At(0.075f * (i + Chance(i + 30)))),
            Noise(0.9f).Band(t => 500 + 250 * Sin(Tau * 7 * t), 3).Times(Swell(0.9f)).Times(0.6f)).Room(0.1f)),
        new("eel", Background, () => Mix(
            Tone(0.7f, t => 300 + 900 * t + 160 * Sin(Tau * 23 * t)).Times(Swell(0.7f)).Times(0.6f), Bell(Hz("E6"), 0.7f).Times(0.3f),
            Bubble(500, 0.12f).At(0.5f))),
        new("spin", Effect, () =>
            Repeat(14, i => Struck(Hz(((string[])["C5", "E5", "G5", "A5"])[i % 4]), 0.3f, (1, 0.8f, 0.06f), (3.9f, 0.2f, 0.02f))
                .Times(1 - i / 20f).At(0.004f * i * i + 0.06f * i))),

        new("whistle", Effect, () => Mix(Toot(0.22f), Toot(0.7f).At(0.32f)).Room(0.2f)),
        new("train", Background, () => Repeat(8, i => Mix(
            Noise(0.15f, i + 1).Band(i % 4 == 0 ? 700 : 1100, 0.8f).Times(Decay(0.045f)).Times(i % 4 == 0 ? 1 : 0.6f),
            Thump(i % 4 == 0 ? 90 : 120).Times(0.4f)).At(0.16f * i)).Lasting(1.28f)),

        // The letters take a run-up of a fifth of a second each.
        new("letters-bathe", Effect, () => Mix(
            Repeat(5, i => Mix(Tone(0.3f, Line((0, 500 + 90 * i), (0.3f, 240 + 60 * i))).Times(Swell(0.3f)).Times(0.4f),
                Splash(i + 2).Times(0.7f).At(0.46f)).At(0.2f * i)),
            Repeat(5, i => Mix(Marimba(Hz(Scale[i]), 0.6f), Bell(Hz(Scale[i]), 1).Times(0.4f)).At(1.6f + 0.18f * i))).Room(0.2f)),

        new("ball", Effect, () =>
            Mix(Tone(0.09f, t => 280 + 9000 * t).Times(Decay(0.026f)).Times(0.6f), Boing(190).At(0.65f), Boing(220).At(1.35f))),
        new("boing", Effect, () => Boing(200)),
        new("gulp", Effect, () => Mix(Thump(150), Voice(0.24f, 260, 110, 420, 800).At(0.04f), Bubble(170, 0.16f).At(0.22f))),
        new("applause", Effect, () => Repeat(26, i => Noise(0.05f, i + 1).Band(1000 + 900 * Chance(i), 1.2f).Times(Decay(0.011f))
            .Times(0.5f + 0.5f * Chance(i + 40)).At(0.042f * (i + Chance(i + 80)))).Room(0.25f)),
        new("nupsa", Effect, () => Repeat(3, i => Voice(0.16f, 190 - 14 * i, 150 - 12 * i, 620, 1050).At(0.19f * i)).Room(0.12f)),
        new("desk-bell", Effect, () => Mix(Bell(Hz("C7"), 0.9f), Bell(Hz("C7"), 0.9f).Times(0.8f).At(0.22f)).Low(7000)),

        new("switch", Effect, () => Mix(Click(1500), Click(980).At(0.07f))),
        new("giraffe", Effect, () => Mix(Voice(0.3f, 240, 420, 330, 900), Voice(0.45f, 430, 350, 420, 1100).At(0.34f)).Room(0.1f)),
        new("mouse", Effect, () => Mix(Peep(0.13f, 1500, 2300), Peep(0.3f, 2400, 1500).At(0.15f), Splash(3).Times(0.35f).At(0.42f))),
        new("towel", Effect, () => Mix(Noise(0.3f).Band(Line((0, 500), (0.3f, 1500)), 1).Times(Swell(0.3f)),
            Bubble(620, 0.09f).Times(0.5f).At(0.75f), Bubble(760, 0.09f).Times(0.4f).At(1.1f)).Room(0.15f)),

        new("oink", Effect, () =>
            Repeat(2, i => Throat(0.2f, Line((0, 130), (0.2f, 190 + 30 * i)), Always(520), Always(1250), 2400, 0.25f, 0.35f)
                .Times(Swell(0.2f)).Full().At(0.27f * i))),
        new("mat-blub", Effect,
            () => Repeat(3, i => Mix(Voice(0.16f, 150, 210, 300, 700), Bubble(260 + 40 * i, 0.1f).Times(0.5f).At(0.12f)).At(0.27f * i))),
        new("mat-flop", Effect, () => Mix(Noise(0.14f).Band(700, 0.8f).Times(Decay(0.03f)), Thump(110))),
        new("snake", Effect, () => Mix(Noise(0.75f).Band(Line((0, 3000), (0.75f, 3800)), 2).Low(5500).Times(Swell(0.75f)),
            Voice(0.3f, 420, 560, 340, 1500).Times(0.4f).At(0.85f)).Room(0.1f)),
        new("lid", Effect, () => Mix(Click(520), Thump(160).Times(0.6f), Click(600).Times(0.4f).At(0.09f))),
        new("periscope", Effect, () => Mix(Ping(), Ping().Times(0.35f).At(0.5f), Bubbles(7).Times(0.3f).At(0.1f)).Room(0.4f)),
        new("flush", Effect, () => Mix(
            Noise(1.4f).Band(Line((0, 1500), (0.5f, 900), (1.4f, 350)), 0.8f).Low(2800).Shape((0, 0), (0.1f, 1), (0.7f, 0.7f), (1.4f, 0)),
            Bubbles(9).Times(0.4f).At(0.7f))),
        new("sock", Effect, () => Repeat(5, i => Voice(i == 4 ? 0.42f : 0.13f, 300 + 70 * Sin(2.1f * i), i == 4 ? 210 : 330, 560, 1300)
            .At(i == 4 ? 0.85f : 0.2f * i)).Room(0.08f)),
        new("tractor", Background,
            () => Repeat(12, i => Mix(Thump(i % 3 == 0 ? 78 : 92), Noise(0.05f, i + 1).Band(600, 1).Times(Decay(0.012f)).Times(0.5f))
                .At(0.11f * i)).Lasting(1.32f)),
        new("tractor-wheels", Background, () => Mix(
            Noise(1.2f).Band(300, 1.1f).Times(t => 0.6f + 0.4f * Sin(Tau * 10 * t)),
            Repeat(12, i => Thump(i % 2 == 0 ? 130 : 150).Times(0.3f).At(0.1f * i))).Lasting(1.2f)),

        new("hand-print", Effect,
            () => Mix(Noise(0.12f).Band(900, 0.8f).Times(Decay(0.022f)), Thump(140).Times(0.7f), Bubble(420, 0.1f).Times(0.5f).At(0.09f))),
        new("hand-turn", Effect,
            () => Mix(Bubble(300, 0.14f), Marimba(Hz("D5"), 0.4f).Times(0.5f).At(0.1f), Marimba(Hz("G5"), 0.5f).Times(0.5f).At(0.19f))),
        new("bucket-yellow", Effect, () => Dip(1500)), new("bucket-pink", Effect, () => Dip(1800)),
        new("bucket-blue", Effect, () => Dip(1250)),
        new("cord", Effect, () => Mix(Click(700), Click(480).Times(0.7f).At(0.12f),
            Tone(0.2f, Line((0, 500), (0.2f, 800))).Times(Swell(0.2f)).Times(0.3f).At(0.14f))),
        new("shower", Effect, () => Mix(
            Throat(0.45f, Line((0, 300), (0.15f, 520), (0.45f, 430)), Always(700), Always(1500), 2600, 0.1f, 0.2f)
                .Times(Swell(0.45f)).Full().Times(0.7f),
            Noise(1.8f).Band(t => 1500 + 500 * Sin(Tau * 1.25f * t), 0.7f).Low(4200).Shape((0, 0), (0.12f, 1), (1.5f, 0.8f), (1.8f, 0))
                .Times(0.8f).At(0.4f), Bubbles(12).Times(0.4f).At(0.9f), Bubbles(8).Times(0.3f).At(1.7f))),

        new("drips", Background, () => Drips(9, 9.5f).Room(0.45f)),
        new("night-drips", Background,
            () => Mix(Drips(4, 12), Repeat(2, i => Throat(1.3f, Always(62), Always(280), Line((0, 500), (1.3f, 800)), 1300, 0.25f, 0.25f)
                .Times(Swell(1.3f)).Full().Times(0.25f).At(4 + 3.4f * i))).Room(0.45f)));

    /// <summary>
    /// Sixteen bars of four beats, 64 in all, last about 36.9 s at 104 a minute. Only the sum of
    /// beats keeps the parts together, not the bar signs: a bell phrase is a rest of 14 beats and
    /// two notes, 16 in all, four times over. The shaker plays eight bars and then needs its -:32
    /// to fill the second half. A line that starts with a bar sign carries on the part above it.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Rooms/Bathroom/music",
        new Recipe("bath-train", SoundKind.Music, () => Tune(104, 64, """
            marimba .45 G4 B4 D5 - | E5 D5 B4:2 | C5 E5 D5 B4 | A4:3 - | G4 B4 D5 - | G5 F#5 E5:2 | D5 B4 A4 F#4 | G4:3 - | E5 - E5 D5
                | C5 E5 G5:2 | D5 - D5 C5 | B4 D5 G5:2 | C5 E5 A5 G5 | F#5 D5 A4 C5 | B4 G4 A4 F#4 | G4:3 -
            pluck   .28 G3 D4+B3 D3 D4+B3 | G3 D4+B3 D3 D4+B3 | C3 G3+E4 G3 G3+E4 | D3 A3+F#4 A3 A3+F#4 | G3 D4+B3 D3 D4+B3
                | C3 G3+E4 G3 G3+E4 | D3 A3+F#4 A3 A3+C4 | G3 D4+B3 D3 D4+B3 | C3 G3+E4 G3 G3+E4 | C3 G3+E4 G3 G3+E4 | G3 D4+B3 D3 D4+B3
                | G3 D4+B3 D3 D4+B3 | A3 E4+C4 E3 E4+C4 | D3 A3+F#4 A3 A3+F#4 | G3 D4+B3 D3 A3+F#4 | G3 D4+B3 D3 D4+B3
            shaker  .12 -:0.5 G4 G4 G4 G4:0.5 | -:0.5 G4 G4 G4 G4:0.5 | -:0.5 G4 G4 G4 G4:0.5 | -:0.5 G4 G4 G4 G4:0.5
                | -:0.5 G4 G4 G4 G4:0.5 | -:0.5 G4 G4 G4 G4:0.5 | -:0.5 G4 G4 G4 G4:0.5 | -:0.5 G4 G4 G4 G4:0.5 | -:32
            bell    .1  -:14 | A5 D6 | -:14 | G5 B5 | -:14 | D6 B5 | -:14 | G5 D6
            """).LoopInRoom(0.25f)));

    /// <summary>
    /// The notes for the five letters of letters-bathe, which indexes them from 0 to 4; a shorter
    /// list would make that recipe fail. A new array is built on each read.
    /// </summary>
    static string[] Scale => ["G4", "B4", "D5", "E5", "G5"];

    /// <summary>
    /// The noise band jumps from 600 to 2100 Hz in 0.07 s and sinks to 800, while the loudness
    /// peaks at 0.03 s. The seed changes only the noise; the seven bubbles that follow at 0.12 s do
    /// not depend on it.
    /// </summary>
    static float[] Splash(int seed) => Mix(
        Noise(0.5f, seed).Band(Line((0, 600), (0.07f, 2100), (0.5f, 800)), 0.8f).Low(3800)
            .Shape((0, 0), (0.03f, 1), (0.18f, 0.35f), (0.5f, 0)), Bubbles(7).Times(0.45f).At(0.12f));

    /// <summary>A brush goes into the paint, and somebody says so.</summary>
    static float[] Dip(float pitch) => Mix(Bubble(pitch / 5, 0.13f), Peep(0.12f, pitch, pitch * 1.4f).Times(0.5f).At(0.12f),
        Peep(0.16f, pitch * 1.5f, pitch * 1.2f).Times(0.5f).At(0.26f));

    /// <summary>
    /// Bubbles last 0.08 s but start roughly 0.06 s apart, so neighbours tend to overlap. A larger
    /// count therefore makes the sound longer, not denser. Pitch and start use different arguments
    /// to Chance, i and i + 20, so that one is not tied to the other.
    /// </summary>
    static float[] Bubbles(int count) => Repeat(count, i => Bubble(380 + 520 * Chance(i), 0.08f).At(0.06f * (i + Chance(i + 20))));

    /// <summary>
    /// The pitch climbs one octave whatever the length, because t / seconds runs from 0 to 1:
    /// Bubble(170, 0.16f) goes from 170 to 340 Hz. The decay scales with the length too, so short
    /// and long bubbles keep the same character. seconds must be above zero.
    /// </summary>
    static float[] Bubble(float pitch, float seconds) => Tone(seconds, t => pitch * (1 + t / seconds)).Times(Decay(seconds / 4));

    /// <summary>
    /// The silent array comes first so that the loop keeps its full length after the last drop.
    /// Each drop has a slot of seconds * 0.94 / count: with 9 drops in 9.5 s that is about 0.99 s,
    /// so drop 4 falls at 3.97 s plus its random shift. Min(i, 1) is 0 for the first drop, which
    /// pins it to the very start, and 1 for the rest.
    /// </summary>
    static float[] Drips(int count, float seconds) => Mix([new float[(int)(seconds * Rate)],
        .. Enumerable.Range(0, count).Select(i => Bubble(700 + 500 * Chance(i), 0.09f).Times(0.4f + 0.6f * Chance(i + 9))
            .At(seconds * 0.94f * (i + 0.6f * Chance(i + 5) * Min(i, 1)) / count))]);

    /// <summary>
    /// Pitch glides in a straight line while the two resonances, open and front, stay put. The
    /// shape needs its points in order, so seconds * 0.7 must be more than 0.03; the shortest call
    /// here, 0.13 s, puts that point at 0.091.
    /// </summary>
    static float[] Voice(float seconds, float from, float to, float open, float front) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(open), Always(front), 2700, 0.06f)
            .Shape((0, 0), (0.03f, 1), (seconds * 0.7f, 0.8f), (seconds, 0)).Full();

    /// <summary>
    /// The glide may go either way: mouse first rises from 1500 to 2300 Hz, then falls from 2400 to
    /// 1500.
    /// </summary>
    static float[] Peep(float seconds, float from, float to) => Tone(seconds, Line((0, from), (seconds, to))).Times(Swell(seconds));

    /// <summary>
    /// Three whistles form a G major chord, the upper two softer so that the lowest leads.
    /// </summary>
    static float[] Toot(float seconds) =>
        Mix(Whistle(Hz("G5"), seconds), Whistle(Hz("B5"), seconds).Times(0.8f), Whistle(Hz("D6"), seconds).Times(0.5f));

    /// <summary>
    /// The pitch starts low, overshoots and settles: Boing(200) goes from 160 to 230 Hz in 0.08 s,
    /// then back to 200. Both resonances swing together nine times a second, between 240 and 880
    /// and between 700 and 1900 Hz, which makes the wobble.
    /// </summary>
    static float[] Boing(float pitch) => Throat(0.5f, Line((0, pitch * 0.8f), (0.08f, pitch * 1.15f), (0.5f, pitch)),
        t => 560 + 320 * Sin(Tau * 9 * t), t => 1300 + 600 * Sin(Tau * 9 * t), 2600, 0, 0).Times(Decay(0.14f)).Full();

    /// <summary>
    /// The pitch starts at twice the given value and drops fast: Thump(150) begins at 300 Hz and is
    /// near 155 after 0.1 s. The 0.2 s it lasts is longer than the steps of the beat loops, so
    /// their last stroke spills over the end until Lasting cuts it.
    /// </summary>
    static float[] Thump(float pitch) => Tone(0.2f, t => pitch * (1 + Exp(-t * 35))).Times(Decay(0.045f));

    /// <summary>
    /// Partials at 1, 2.3 and 4.1 times the pitch are no whole multiples, so it sounds like a hard
    /// object rather than a note. The higher ones are quieter and shorter.
    /// </summary>
    static float[] Click(float pitch) => Struck(pitch, 0.14f, (1, 0.8f, 0.022f), (2.3f, 0.3f, 0.01f), (4.1f, 0.12f, 0.005f));

    /// <summary>What submarines hear.</summary>
    static float[] Ping() => Tone(0.9f, Always(1180)).Times(Decay(0.2f));

    /// <summary>Cut to the beat, so that it can go round.</summary>
    static float[] Lasting(this float[] sound, float seconds) => sound[..Min(sound.Length, (int)(seconds * Rate))];

    /// <summary>
    /// MathF.Min, which the static using brings in, returns a float, and a float cannot end the
    /// range in Lasting. This version hides it and keeps the result an int.
    /// </summary>
    static int Min(int a, int b) => Math.Min(a, b);
}
