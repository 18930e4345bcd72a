/*
 * Holds the sound recipes of a playground, from lamps, boxes and pipes to animals and weather, and
 * a second book with its one tune. The recipes are lambdas that combine shared synthesis calls
 * with the small builders at the end of the class. Those builders return plain sample arrays, so a
 * recipe can scale, delay and layer them like any other sound. Levels and start times are mostly
 * set in the recipe, while a builder fixes the character, such as how a bang drops or a horn
 * holds.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Voice shapes its syllable by fractions of its length: the mouth starts at 0.7 of open, is widest
/// at 0.4 of the time and ends at 0.75 of open. With 0.5 s and 420 that gives 294, then 420 at 0.2
/// s, then 315. Its loudness peak is fixed at 0.03 s and must come before seconds * 0.7, so a voice
/// has to last more than about 0.043 s; the shortest here is 0.11. In toy-parade the whistle rests
/// for 32 beats and joins for the second half of the 64.
/// </summary>
static class PlaygroundSounds
{
    /// <summary>
    /// Starts and lengths depend on each other, so check the neighbours when changing one. In
    /// box-swallows the bites start at 0.15, 0.45 and 0.75, and the gulp follows at 1.1. In sun the
    /// first whistle falls from 900 to about 385 in 0.85 s, and the second waits until 1.6. The
    /// noise under sparrows rises from 0 to 0.08 and back in 5.5 s, so 11 s holds two whole swells
    /// and ends at zero. Leaves adds 50 and 100 to i so that brightness, level and start use
    /// separate Chance numbers.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Rooms/Playground/sounds",
        new("light-on", Effect, () => Mix(Struck(1900, 0.08f, (1, 1, 0.02f)),
            Tone(0.3f, Line((0, 500), (0.3f, 760))).Times(Swell(0.3f)).Times(0.4f))),
        new("light-off", Effect, () => Mix(Struck(1500, 0.08f, (1, 1, 0.02f)),
            Tone(0.35f, Line((0, 600), (0.35f, 300))).Times(Swell(0.35f)).Times(0.4f))),
        new("box-shoots", Effect, () => Mix(Boing(0.5f, 170, 420), Pop(300).Times(0.8f))),
        new("box-swallows", Effect, () => Mix(Bang(130), Repeat(3, i => Munch(i + 1).At(0.15f + 0.3f * i)),
            Throat(0.4f, Line((0, 150), (0.15f, 210), (0.4f, 110)), Line((0, 400), (0.2f, 800), (0.4f, 400)), Always(1000), 2400, 0.08f,
                0.2f).Shape((0, 0), (0.04f, 1), (0.4f, 0)).Full().At(1.1f)).Room(0.1f)),
        new("box-shakes", Effect,
            () => Mix(Repeat(6, i => Knock(240 + 50 * (i % 3)).At(0.11f * i)), Voice(0.3f, 520, 700, 700).Times(0.3f).At(0.15f))),
        new("box-empty", Effect, () => Mix(Knock(180), Voice(0.7f, 330, 210, 450).At(0.12f)).Room(0.35f)),

        new("garage-yawns", Effect, () => Mix(Repeat(7, i => Knock(170 + 22 * i).Times(0.35f).At(0.055f * i)),
            Throat(0.9f, Line((0, 130), (0.35f, 190), (0.9f, 85)), Line((0, 350), (0.4f, 850), (0.9f, 350)), Always(1000), 2300, 0.1f,
                0.15f).Shape((0, 0), (0.1f, 1), (0.9f, 0)).At(0.1f))),
        new("garage-honks", Effect, () => Mix(Horn(0.12f), Horn(0.16f).At(0.2f), Voice(0.2f, 900, 1250, 700).Times(0.6f).At(0.45f))),
        new("garage-hiccups", Effect,
            () => Mix(Bang(120).Times(0.6f), Voice(0.16f, 190, 480, 500).At(0.1f), Whoosh(0.6f, 500, 250).Times(0.5f).At(0.15f))),

        new("mat-bounces", Effect, () => Boing(0.6f, 130, 200)),
        new("mat-throws", Effect, () => Mix(Boing(0.7f, 110, 330), Whistle(t => 500 + 900 * t, 0.4f).Times(0.25f).At(0.05f))),
        new("ground-hit", Effect, () => Mix(Tone(0.16f, t => 95 * (1 + Exp(-t * 40))).Times(Decay(0.04f)),
            Noise(0.12f).Band(1100, 0.8f).Times(Decay(0.025f)).Times(0.5f))),
        new("hit-ball", Effect, () => Tone(0.25f, t => 210 + 190 * Exp(-t * 28)).Times(Decay(0.06f))),
        new("hit-duck", Effect, () => Mix(Voice(0.11f, 700, 1050, 1100), Voice(0.15f, 980, 620, 900).At(0.13f))),
        new("hit-cube", Effect, () => Mix(Knock(520), Knock(610).Times(0.4f).At(0.07f))),
        new("hit-bear", Effect,
            () => Mix(Noise(0.15f).Band(500, 0.8f).Times(Decay(0.04f)).Times(0.5f), Voice(0.4f, 260, 170, 620).At(0.03f))),
        new("hit-drum", Effect, () => Mix(Drum(1), Drum(0.6f).At(0.12f), Drum(0.8f).At(0.2f))),
        new("hit-car", Effect, () => Mix(Horn(0.12f), Horn(0.2f).At(0.17f))),

        new("pipe-rustles", Effect, () => Mix(Knock(190), Repeat(4, i => Munch(i + 5).Times(0.3f).At(0.05f + 0.05f * i))).Room(0.4f)),
        new("pipe-launches", Effect, () => Mix(Boing(0.7f, 90, 520), Pop(200).At(0.2f)).Room(0.3f)),
        new("pipe-swallows", Effect, () =>
            Mix(Pop(170), Tone(0.8f, t => 420 * Exp(-t * 2.2f) + 25 * Sin(Tau * 9 * t)).Times(Swell(0.8f)).At(0.06f), Pop(110).At(0.85f))
                .Room(0.4f)),
        new("rabbit-peeks", Effect, () => Voice(0.35f, 620, 820, 480).Room(0.25f)),
        new("rabbit-waves", Effect, () => Mix(Voice(0.22f, 700, 900, 850), Voice(0.5f, 900, 640, 700).At(0.28f)).Room(0.2f)),
        new("rabbit-jumps", Effect, () => Voice(0.75f, 560, 1250, 900).Room(0.2f)),
        new("robot-peeks", Effect, () => Bleeps(440, 660).Room(0.2f)),
        new("robot-waves", Effect, () => Bleeps(523, 659, 784, 523).Room(0.2f)),
        new("robot-jumps", Effect, () => Bleeps(392, 523, 659, 784, 1047).Room(0.2f)),
        new("dragon-peeks", Effect, () => Voice(0.5f, 170, 230, 420).Room(0.25f)),
        new("dragon-waves", Effect, () => Mix(Voice(0.35f, 230, 300, 750), Voice(0.55f, 300, 190, 650).At(0.4f)).Room(0.2f)),
        new("dragon-jumps", Effect, () => Throat(0.9f, Line((0, 190), (0.4f, 430), (0.9f, 230)), Line((0, 400), (0.3f, 950), (0.9f, 500)),
            Always(1500), 2500, 0.1f, 0.15f).Shape((0, 0), (0.05f, 1), (0.7f, 0.7f), (0.9f, 0)).Room(0.25f)),

        new("parcel-comes", Effect,
            () => Mix(Pop(420), Bell(Hz("G5"), 0.8f).Times(0.5f).At(0.08f), Bell(Hz("C6"), 0.9f).Times(0.5f).At(0.18f))),
        new("parcel-rattles", Effect, () => Repeat(5, i => Knock(700 + 120 * (i % 2)).Times(0.7f).At(0.08f * i))),
        new("parcel-slides", new SoundKind(-24, "3", IsLoop: true),
            () => Tune(240, 8, "marimba .5 C5 E5 G5 E5 D5 F5 A5 F5").LoopInRoom(0.2f)),
        new("pipe-spits", Effect, () => Mix(Boing(0.4f, 220, 130),
            Repeat(3, i => Bell(Hz(i == 0 ? "C6" : i == 1 ? "E6" : "G6"), 0.8f).Times(0.4f).At(0.12f + 0.08f * i)))),

        new("leaves", Background, () => Repeat(34, i => Noise(0.08f, i + 1).Band(1700 + 2300 * Chance(i), 1.5f).Times(Decay(0.018f))
            .Times(0.4f + 0.6f * Chance(i + 50)).At(0.018f * (i + 2 * Chance(i + 100)))).Low(5000)),
        new("bear-hello", Effect, () => Mix(Voice(0.25f, 300, 360, 700), Voice(0.45f, 360, 250, 500).At(0.3f)).Room(0.1f)),
        new("bear-sneezes", Effect, () => Mix(Voice(0.3f, 280, 430, 600).Times(0.5f), Voice(0.25f, 330, 520, 700).Times(0.6f).At(0.38f),
            Noise(0.3f).Band(Line((0, 3200), (0.3f, 1000)), 1).Low(4500).Shape((0, 0), (0.03f, 1), (0.3f, 0)).At(0.75f),
            Voice(0.3f, 480, 240, 600).At(0.8f)).Room(0.1f)),
        new("balloon-pops-1", Effect, () => BalloonPop("C5")), new("balloon-pops-2", Effect, () => BalloonPop("E5")),
        new("balloon-pops-3", Effect, () => BalloonPop("G5")),
        new("balloon-grows", Effect, () => Repeat(3, i => Noise(0.32f, i + 1).Band(Line((0, 700 + 150 * i), (0.32f, 1600 + 250 * i)), 1.5f)
            .Times(Swell(0.32f)).At(0.4f * i))),
        new("sun", Effect, () => Mix(Whistle(t => 900 * Exp(-t), 0.85f), Whistle(t => 330 + 700 * t, 0.8f).At(1.6f)).Room(0.2f)),
        new("door-opens", Effect, () => Creak(0.35f, 95, 180)),
        new("door-shuts", Effect, () => Mix(Creak(0.2f, 180, 110).Times(0.5f), Bang(150).At(0.2f))),
        new("tenant", Effect, () =>
            Mix(Voice(0.14f, 820, 1000, 500), Voice(0.14f, 820, 1000, 500).At(0.2f), Voice(0.35f, 1150, 760, 650).At(0.42f)).Room(0.15f)),
        new("boot-hops", Effect, () => Mix(Boing(0.25f, 150, 260).Times(0.6f), Bang(95).At(0.33f))),

        new("sparrows", Background, () => Mix(
            Repeat(26, i => Peep(0.07f + 0.05f * Chance(i), 2600 + 900 * Chance(i + 40), 3000 + 700 * Chance(i + 80))
                .Times(0.3f + 0.5f * Chance(i + 9)).At(0.4f * i + 0.35f * Chance(i + 120))),
            Noise(11).Band(500, 0.6f).Times(t => 0.04f * (1 - Cos(Tau * t / 5.5f)))).Room(0.35f)),
        new("crickets", Background,
            () => Repeat(11, i => Repeat(4, k => Tone(0.035f, Always(3300 + 70 * k)).Times(Swell(0.035f)).At(0.05f * k))
                .Times(0.4f + 0.5f * Chance(i)).At(0.94f * i)).Room(0.35f)));

    /// <summary>A toy band on its way round the trampoline.</summary>
    public static readonly RecipeBook Tunes = new("src/Rooms/Playground/music",
        new Recipe("toy-parade", SoundKind.Music, () => Tune(112, 64, """
            marimba .32 G4 C5 E5 C5 | D5 F5 E5:2 | G5 E5 C5 E5 | D5:3 - | G4 C5 E5 C5 | F5 A5 G5:2 | E5 G5 D5 B4 | C5:3 - | A5 - F5 -
                | G5 E5 C5:2 | F5 - D5 - | E5 C5 G4:2 | A4 C5 F5 A5 | G5 E5 C5:2 | D5 F5 E5 D5 | C5:3 -
            pluck   .3  C3 G3 C3 G3 | G2 D3 C3 G3 | C3 G3 A2 E3 | G2 D3 G2 B2 | C3 G3 C3 G3 | F2 C3 G2 D3 | C3 G3 G2 D3 | C3 G2 C3 -
                | F2 C3 F2 C3 | C3 G3 C3 G3 | G2 D3 G2 D3 | C3 G3 C3 G3 | F2 C3 F2 C3 | C3 G3 A2 E3 | G2 D3 G2 B2 | C3 G2 C3 -
            whistle .08 -:32 | C6:2 A5:2 | G5:4 | A5:2 F5:2 | G5:4 | C6:2 A5:2 | G5:4 | F5:2 G5:2 | E5:4
            """).LoopInRoom(0.25f)));

    /// <summary>
    /// The pitch climbs by 900 over the 0.1 s whatever the start, so Pop(300) ends at 1200 and a
    /// low pop bends far more in proportion than a high one.
    /// </summary>
    static float[] Pop(float pitch) => Tone(0.1f, t => pitch + 9000 * t).Times(Decay(0.026f));

    /// <summary>
    /// Slides in a straight line from one pitch to the other, with a wobble of 14 turns a second on
    /// top. The wobble starts at a quarter of from and dies away: for 170 to 420 in 0.5 s it swings
    /// by up to about 42 at first and by less than 4 at the end. The decay follows the length, here
    /// 0.14 s, so long and short springs fade alike. Seconds is a divisor and must be above zero.
    /// </summary>
    static float[] Boing(float seconds, float from, float to) =>
        Tone(seconds, t => from + (to - from) * t / seconds + 0.25f * from * Exp(-t * 5) * Sin(Tau * 14 * t)).Times(Decay(seconds * 0.28f));

    /// <summary>
    /// The tone starts at twice the given pitch and drops fast: Bang(130) begins at 260, is near
    /// 195 after 0.02 s and settles at 130. The noise burst is shorter than the tone, so it colours
    /// just the impact.
    /// </summary>
    static float[] Bang(float pitch) =>
        Mix(Tone(0.22f, t => pitch * (1 + Exp(-t * 35))).Times(Decay(0.05f)), Noise(0.08f).Band(900, 1).Times(Decay(0.018f)));

    /// <summary>
    /// The noise is centred at three times the pitch, so the tap moves with the note: Knock(240)
    /// puts it at 720. A fixed centre would make high and low knocks share the same tap.
    /// </summary>
    static float[] Knock(float pitch) => Mix(Marimba(pitch, 0.25f).Times(0.8f), Noise(0.05f).Band(pitch * 3, 1).Times(Decay(0.01f)));

    /// <summary>
    /// The seed picks both the noise and its band, so callers hand out different numbers to get
    /// different bites: the box uses 1 to 3, the pipe 5 to 8.
    /// </summary>
    static float[] Munch(int seed) => Noise(0.14f, seed).Band(900 + 500 * Chance(seed), 1).Times(Swell(0.14f));

    /// <summary>
    /// The skin starts at 310 and relaxes to 190. Strength is applied after the mix, so a softer
    /// hit keeps the same balance of tone and noise; hit-drum plays 1, 0.6 and 0.8.
    /// </summary>
    static float[] Drum(float strength) => Mix(Tone(0.2f, t => 190 + 120 * Exp(-t * 40)).Times(Decay(0.05f)),
        Noise(0.14f).Band(2600, 0.7f).Times(Decay(0.03f)).Times(0.6f)).Times(strength);

    /// <summary>
    /// The loudness rises in 0.01 s and is let go over the last 0.03 s, so Horn(0.12f) holds from
    /// 0.01 to 0.09. The length must stay above 0.04 s or the shape's points would fall out of
    /// order.
    /// </summary>
    static float[] Horn(float seconds) => Throat(seconds, Always(440), Always(650), Always(1700), 3000, 0.02f)
        .Shape((0, 0), (0.01f, 1), (seconds - 0.03f, 0.9f), (seconds, 0)).Full();

    /// <param name="open">How far the mouth opens: from 400 for oo to 900 for ah.</param>
    static float[] Voice(float seconds, float from, float to, float open) => Throat(seconds, Line((0, from), (seconds, to)),
        Line((0, open * 0.7f), (seconds * 0.4f, open), (seconds, open * 0.75f)),
        Always(1200 + open), 3100, 0.05f).Shape((0, 0), (0.03f, 1), (seconds * 0.7f, 0.75f), (seconds, 0)).Full();

    /// <summary>
    /// Gives each pitch one steady bleep of 0.12 s on a 0.14 s grid, which leaves a gap of 0.02 s.
    /// Five pitches therefore end at 0.68 s. The length is written into the shape as well, so
    /// change both together.
    /// </summary>
    static float[] Bleeps(params float[] pitches) =>
        Repeat(pitches.Length, i => Throat(0.12f, Always(pitches[i]), Always(500), Always(1900), 3000, 0.01f)
            .Shape((0, 0), (0.01f, 1), (0.1f, 0.8f), (0.12f, 0)).Full().At(0.14f * i));

    /// <summary>
    /// One length drives the tone, its sweep and its swell, so the target pitch is reached just as
    /// the peep fades out. The sparrows pass a different length for each bird call.
    /// </summary>
    static float[] Peep(float seconds, float from, float to) => Tone(seconds, Line((0, from), (seconds, to))).Times(Swell(seconds));

    /// <summary>
    /// The note changes just the bell, which enters at 0.06 s while the burst is still sounding;
    /// the tone under it falls from 300 to about 90. The three balloons use C5, E5 and G5, so
    /// popping them in turn spells a chord.
    /// </summary>
    static float[] BalloonPop(string note) => Mix(Noise(0.12f).Band(1500, 0.6f).Times(Decay(0.02f)),
        Tone(0.1f, t => 300 * Exp(-t * 12)).Times(Decay(0.03f)), Bell(Hz(note), 0.7f).Times(0.35f).At(0.06f));

    /// <summary>
    /// The pitch moves while the two resonances stay put at 700 and 1500, so the door keeps its
    /// size as it swings. It rises from 95 to 180 on opening and falls from 180 to 110 on shutting,
    /// where the bang at 0.2 s meets the end of the creak.
    /// </summary>
    static float[] Creak(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(700), Always(1500), 2500, 0.02f, 0.25f).Times(Swell(seconds)).Full();
}
