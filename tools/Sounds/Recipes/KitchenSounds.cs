/*
 * Synthesises the kitchen's effects, its background noises and a looping waltz. Book and Tunes
 * pair names with lambdas, so audio is computed only when a recipe is run. The helpers below the
 * books each build one small event, such as a creak or a clink, and the recipes scale these with
 * Times, place them in seconds with At and layer them with Mix. Where Chance sets several
 * properties of one grain, its index is shifted by 50 or 100 so that pitch, loudness and timing
 * don't move together.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class KitchenSounds
{
    /// <summary>
    /// The pot lid settles like a dropped coin: strokes start at 0, 0.161, 0.280 and 0.369 seconds,
    /// each gap 0.74 of the one before, so none can start later than 0.62. The knobs do the
    /// reverse, their gaps growing from about 0.05 to 0.12. The kettle's second whistle is the
    /// first with each pitch times 1.2, so change both curves together. The rustle's sine weight
    /// rises from 0.31 to 1 at grain 16 and sinks again to 0.23, which makes one sweep out of 34
    /// grains.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Rooms/Kitchen/sounds",
        new("pipe-rumbles", Effect, () => Mix(Noise(0.95f, 3).Low(240).Times(Swell(0.95f)),
            Repeat(6, i => Thump(70 + 9 * (i % 3), 0.2f).Times(0.6f).At(0.14f * i)))),
        new("pipe-coughs", Effect, () => Repeat(2, i => Mix(Noise(0.22f, i + 2).Band(900, 0.7f).Times(Decay(0.06f)),
            Throat(0.2f, Line((0, 190), (0.2f, 130)), Always(600), Always(1100), 2500, 0.4f, 0.6f).Times(Swell(0.2f))).At(0.3f * i))),
        new("pop", Effect, () => Tone(0.09f, t => 280 + 9000 * t).Times(Decay(0.026f))),

        new("cat-meow", Effect, () => Throat(1.05f,
                pitch: Line((0, 430), (0.3f, 610), (0.65f, 540), (1.05f, 360)),
                open: Line((0, 330), (0.4f, 950), (1.05f, 400)),
                front: Line((0, 2300), (0.4f, 1600), (1.05f, 850)), size: 3500, breath: 0.07f, rough: 0.01f)
            .Shape((0, 0), (0.14f, 0.5f), (0.4f, 1), (0.75f, 0.6f), (1.05f, 0)).Room(0.12f)),
        new("cat-purr", Background, () => Mix(Purr(0.75f, 25, 1), Purr(0.65f, 22, 0.7f).At(0.8f))),

        new("goose-honk", Effect, () => Mix(Honk(0.24f, 330), Honk(0.34f, 300).At(0.29f)).Room(0.15f)),
        new("goose-splash", Effect, () => Mix(
            Noise(0.5f).Band(Line((0, 700), (0.08f, 2200), (0.5f, 900)), 0.8f).Low(4000)
                .Shape((0, 0), (0.03f, 1), (0.18f, 0.35f), (0.5f, 0)),
            Repeat(9, i => Bubble(420 + 600 * Chance(i), 0.07f).Times(0.5f).At(0.1f + 0.055f * i)))),

        new("clock-tick", Background, () => Wood(1150, 0.8f)),
        new("clock-tock", Background, () => Wood(860, 0.8f)),
        new("clock-cuckoo", Effect, () => Mix(Pipe("G5", 0.24f), Pipe("E5", 0.42f).At(0.34f)).Room(0.25f)),

        new("kettle-whistle", Effect, () => Mix(
            Whistle(Line((0, 700), (0.5f, 1480), (1.1f, 1560), (1.5f, 900)), 1.5f),
            Whistle(Line((0, 840), (0.5f, 1776), (1.1f, 1872), (1.5f, 1080)), 1.5f).Times(0.35f),
            Noise(1.5f, 5).Band(2600, 1).Times(0.25f)).Shape((0, 0), (0.45f, 0.8f), (1.1f, 1), (1.5f, 0))),

        new("pot-lid", Effect,
            () => Repeat(7, i => Lid(i % 2 == 0 ? 560 : 610).Times(Pow(0.72f, i)).At(0.62f * (1 - Pow(0.74f, i)))).Room(0.12f)),
        new("pot-bubbling", Background, () =>
            Repeat(22, i => Bubble(190 + 400 * Chance(i), 0.11f).Times(0.5f + 0.5f * Chance(i + 50)).At(0.068f * (i + Chance(i + 100))))),

        new("oven-open", Effect, () => Mix(
            Creak(0.55f, Line((0, 58), (0.3f, 95), (0.55f, 130))), Thump(95, 0.15f).Times(0.5f).At(0.52f),
            Lid(400).Times(0.12f).At(0.53f)).Room(0.12f)),
        new("oven-close", Effect, () => Mix(
            Creak(0.3f, Line((0, 125), (0.3f, 75))).Times(0.7f), Thump(85, 0.22f).At(0.3f), Lid(330).Times(0.3f).At(0.3f)).Room(0.12f)),
        new("bread-giggle", Effect, () => Mix(
            Repeat(5, i => Giggle(560 + 60 * Sin(i * 1.3f) - 18 * i).Times(1 - 0.09f * i).At(0.145f * i)),
            Throat(0.24f, Line((0, 470), (0.24f, 700)), Always(380), Always(2300), 3700, 0.1f).Shape((0, 0), (0.05f, 0.7f), (0.24f, 0))
                .At(0.76f)).Room(0.1f)),

        new("fridge-open", Effect, () => Mix(
            Tone(0.1f, Line((0, 130), (0.1f, 330))).Times(Decay(0.035f)), Noise(0.16f).Band(900, 1).Times(Decay(0.04f)).Times(0.7f),
            Bottle(1320).Times(0.16f).At(0.17f), Bottle(1570).Times(0.11f).At(0.25f))),
        new("fridge-close", Effect, () => Mix(
            Thump(105, 0.2f), Noise(0.08f).Band(600, 1).Times(Decay(0.02f)), Bottle(1570).Times(0.14f).At(0.04f),
            Bottle(1320).Times(0.1f).At(0.1f))),
        new("fridge-hum", Background, () => Mix(
            Throat(1.2f, t => 98 + 3 * Sin(Tau * 5 * t), Always(290), Line((0, 600), (1.2f, 900)), 1900, 0.01f)
                .Shape((0, 0), (0.15f, 0.8f), (1, 1), (1.2f, 0)).Full(),
            Tone(0.09f, t => 240 + 7000 * t).Times(Decay(0.03f)).Times(1.2f).At(1.18f))),

        new("toaster-pop", Effect, () => Mix(
            Wood(620, 1), Tone(0.4f, t => 250 + 330 * t + 60 * Exp(-t * 6) * Sin(Tau * 17 * t)).Times(Decay(0.11f)).Times(0.7f).At(0.03f),
            Lid(900).Times(0.14f).At(0.02f))),
        new("toaster-ding", Effect, () => Bell(Hz("E6"), 1.3f).Room(0.15f)),
        new("lamp-click", Effect, () => Mix(Wood(1500, 0.5f), Wood(980, 1).At(0.07f))),

        new("cup-1", Effect, () => Cup("C6")),
        new("cup-2", Effect, () => Cup("D6")),
        new("cup-3", Effect, () => Cup("E6")),
        new("cup-4", Effect, () => Cup("G6")),

        new("cookie-lid", Effect, () => Mix(Noise(0.14f).Band(Line((0, 1800), (0.14f, 3000)), 3).Times(Swell(0.14f)).Times(0.4f),
            Bottle(1180).At(0.12f), Bottle(1250).Times(0.4f).At(0.2f))),
        new("cookie-crunch", Effect, () => Repeat(3, i => Bite(i + 1).Times(1 - 0.2f * i).At(0.23f * i))),

        new("snail-squeak", Effect, () => Mix(
            Squeak(Line((0, 620), (0.06f, 980), (0.17f, 900)), 0.17f), Squeak(Line((0, 800), (0.2f, 520)), 0.2f).Times(0.6f).At(0.2f))),
        new("snail-wheels", Background, () => Mix(
            Noise(1.1f).Band(420, 1.2f).Times(t => 0.7f + 0.3f * Sin(Tau * 11 * t)).Times(Swell(1.1f)),
            Repeat(10, i => Wood(i % 2 == 0 ? 760 : 640, 0.35f).At(0.1f * i + 0.05f)))),

        new("mouse-knock", Effect,
            () => Repeat(3, i => Wood(i == 2 ? 430 : 390, 1).Times(0.8f + 0.1f * i).At(0.15f * i)).Room(0.15f, 0.6f)),
        new("mouse-squeak", Effect, () => Mix(
            Peep(Line((0, 1350), (0.05f, 1900), (0.12f, 1600)), 0.12f),
            Peep(Line((0, 1500), (0.07f, 2150), (0.18f, 1450)), 0.18f).At(0.17f)).Room(0.1f, 0.6f)),

        new("cake-tadaa", Effect, () => Mix(
            Chord(0.3f, "G4", "C5", "E5"), Chord(1.4f, "C5", "E5", "G5", "C6").Times(1.1f).At(0.19f),
            Sparkle(7).Times(0.3f).At(0.38f)).Room(0.25f)),
        new("candle-sparkle", Effect, () => Sparkle(9).Room(0.25f)),

        new("fruit-boing", Effect, () => Throat(0.75f, Line((0, 150), (0.1f, 215), (0.75f, 185)),
            t => 560 + 320 * Sin(Tau * 8.5f * t), t => 1300 + 600 * Sin(Tau * 8.5f * t), 2600, 0, 0).Times(Decay(0.24f))),
        new("vegetable-rustle", Effect, () => Repeat(34, i => Noise(0.06f, i + 1).Band(1200 + 1900 * Chance(i), 2).Times(Decay(0.014f))
            .Times((0.4f + 0.6f * Chance(i + 50)) * Sin(PI * (i + 4) / 40)).At(0.016f * (i + 2 * Chance(i + 100)))).Low(4500)),
        new("tap-water", Effect, () => Mix(
            Noise(1.5f).Band(1500, 0.7f).Times(0.5f), Noise(1.5f, 2).Band(t => 650 + 120 * Sin(Tau * 6 * t), 2).Times(0.7f),
            Repeat(24, i => Bubble(480 + 700 * Chance(i), 0.05f).Times(0.5f).At(0.058f * (i + Chance(i + 50))))).Low(3000)
                .Shape((0, 0), (0.12f, 1), (1.1f, 0.9f), (1.5f, 0))),
        new("curtain-swish", Effect, () => Mix(
            Noise(0.42f).Band(Line((0, 900), (0.2f, 2600), (0.42f, 1300)), 1.1f).Low(3500).Times(Swell(0.42f)),
            Repeat(5, i => Struck(1900 + 500 * Chance(i), 0.06f, (1, 1, 0.012f)).Times(0.08f).At(0.06f * i + 0.05f)))),

        new("cupboard-opens", Effect, () => Mix(Wood(520, 0.8f), Creak(0.3f, Line((0, 90), (0.3f, 150))).Times(0.6f).At(0.05f)).Room(0.1f)),
        new("cupboard-shuts", Effect, () => Mix(Thump(120, 0.16f), Wood(430, 0.9f).At(0.01f)).Room(0.1f)),
        new("toes", Effect, () =>
            Repeat(6, i => Squeak(Line((0, 500 + 110 * (i % 2)), (0.12f, 760 + 110 * (i % 2))), 0.12f).Times(1 - 0.1f * i).At(0.2f * i))),
        new("knobs", Effect, () => Repeat(15, i => Wood(900 + 40 * i, 0.7f).At(0.085f * i * (0.6f + 0.03f * i)))),
        new("lodger-hello", Effect, () => Mix(
            Hoo(0.3f, 190, 290), Hoo(0.42f, 260, 170).At(0.36f)).Room(0.15f)),

        new("birds", Background, () => Mix(
            Repeat(4, i => Peep(Line((0, 2300), (0.06f, 2900), (0.14f, 2500)), 0.14f).At(0.19f * i)),
            Repeat(3, i => Peep(Line((0, 1900), (0.1f, 1500), (0.22f, 2100)), 0.22f).Times(0.7f).At(4.1f + 0.3f * i)),
            Repeat(6, i => Peep(Line((0, 2700), (0.05f, 2350), (0.08f, 2600)), 0.08f).Times(0.5f).At(7.2f + 0.11f * i))).Room(0.35f)),
        new("crickets", Background, () => Mix(
            Repeat(11, i => Chirp().Times(0.5f + 0.5f * Chance(i)).At(0.97f * i)),
            Hoo(0.35f, 300, 320).Times(0.9f).At(3.2f), Hoo(0.6f, 330, 290).Times(0.9f).At(3.75f)).Room(0.3f)));

    /// <summary>
    /// Sixteen bars of three beats make the 48 beats given to Tune, about 26.7 seconds at 108 per
    /// minute. Each voice must add up to 48 or it parts from the others. The bell's rests of 9 span
    /// three bars at once, so its bar lines are fewer but its total is the same. The last bar moves
    /// the bass to C3 under Bb3 and E4, which leads back to the opening F when the tune repeats.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Rooms/Kitchen/music",
        new Recipe("waltz", SoundKind.Music, () => Tune(108, 48, """
            marimba .5  A4 C5 F5 | E5:2 C5 | D5 F5 D5 | C5:3 | A4 D5 F5 | D5:2 Bb4 | G4 C5 E5 | D5:2 G4 | A4 C5 F5 | G5:2 E5 | F5 D5 F5
                | C5:3 | Bb4 D5 G5 | E5:2 D5 | C5 A4 C5 | F5:2 -
            pluck   .3  - A3+C4 A3+C4 | - A3+C4 A3+C4 | - Bb3+D4 Bb3+D4 | - A3+C4 A3+C4 | - A3+D4 A3+D4 | - Bb3+D4 Bb3+D4 | - G3+E4 G3+E4
                | - G3+E4 Bb3+E4 | - A3+C4 A3+C4 | - C4+E4 C4+E4 | - Bb3+D4 Bb3+D4 | - A3+C4 A3+C4 | - Bb3+D4 Bb3+D4 | - Bb3+E4 Bb3+E4
                | - A3+C4 A3+C4 | - A3+C4 Bb3+E4
            bass    .7  F2:3 | F2:3 | Bb2:3 | F2:3 | D2:3 | G2:3 | C3:3 | C3:3 | F2:3 | A2:3 | Bb2:3 | F2:3 | G2:3 | C3:3 | F2:3 | F2:2 C3
            bell    .1  -:9 | - F5 A5 | -:9 | - G5 C6 | -:9 | - F5 A5 | -:9 | -:2 C6
            """).LoopInRoom(0.2f)));

    /// <summary>
    /// The same pulse rate serves as the pitch of the throat and as the throb of the noise, so both
    /// beat together. Squaring the raised sine narrows each throb: halfway up, 0.5 becomes 0.25.
    /// Gain comes last and scales both layers alike.
    /// </summary>
    static float[] Purr(float seconds, float pulses, float gain) =>
        Mix(Throat(seconds, Always(pulses), Always(230), Always(560), 1100, 0.15f, 0.3f).Full(),
            Noise(seconds).Band(450, 1).Times(t => 0.4f * Pow(0.5f + 0.5f * Sin(Tau * pulses * t), 2)))
            .Low(1500).Times(Swell(seconds)).Times(gain);

    /// <summary>
    /// The pitch leaps before it settles: 330 starts at 280.5, reaches 429 after 0.05 seconds and
    /// glides back to 330. The length must be well over 0.07 seconds to keep the curve points in
    /// order.
    /// </summary>
    static float[] Honk(float seconds, float pitch) => Throat(seconds,
            Line((0, pitch * 0.85f), (0.05f, pitch * 1.3f), (seconds, pitch)), Line((0, 550), (0.07f, 950), (seconds, 700)),
            Always(1500), 2500, 0.06f, 0.05f)
        .Shape((0, 0), (0.025f, 1), (seconds * 0.7f, 0.8f), (seconds, 0));

    /// <summary>Somebody with a round mouth.</summary>
    static float[] Hoo(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(340), Always(760), 2300, 0.05f)
            .Shape((0, 0), (0.05f, 1), (seconds * 0.7f, 0.7f), (seconds, 0));

    /// <summary>
    /// Four pips of 0.035 seconds start 0.05 apart, so short silences separate them and the chirp
    /// is over after 0.185.
    /// </summary>
    static float[] Chirp() => Repeat(4, i => Tone(0.035f, Always(3300 + 60 * i)).Times(Swell(0.035f)).At(0.05f * i));

    /// <summary>
    /// Rises by an octave over its length, 190 to 380 for instance, and the decay is tied to that
    /// length, so longer bubbles also ring longer.
    /// </summary>
    static float[] Bubble(float pitch, float seconds) => Tone(seconds, t => pitch * (1 + t / seconds)).Times(Decay(seconds / 4));

    /// <summary>
    /// The overtones at 2.3 and 4.1 times the pitch are weaker and shorter than the body, which
    /// leaves a dry knock. The noise click follows the pitch at 1.5 times, 1725 for a tick of 1150,
    /// and gain scales knock and click together.
    /// </summary>
    static float[] Wood(float pitch, float gain) => Mix(
        Struck(pitch, 0.14f, (1, 0.8f, 0.022f), (2.3f, 0.3f, 0.01f), (4.1f, 0.12f, 0.005f)),
        Noise(0.03f).Band(pitch * 1.5f, 1).Times(Decay(0.004f)).Times(0.4f)).Times(gain);

    /// <summary>
    /// A brief puff of noise an octave above the note marks the start of the blow, and the whistle
    /// carries on after it.
    /// </summary>
    static float[] Pipe(string note, float seconds) => Mix(
        Whistle(Hz(note), seconds), Noise(0.05f).Band(Hz(note) * 2, 2).Times(Decay(0.015f)).Times(0.5f));

    /// <summary>
    /// The overtones are not whole multiples of the pitch, so it clangs instead of singing a clear
    /// note. The higher ones are quieter and die sooner. Strokes may ring for 0.45 seconds, so
    /// close ones overlap.
    /// </summary>
    static float[] Lid(float pitch) => Struck(pitch, 0.45f,
        (1, 0.5f, 0.11f), (1.59f, 0.4f, 0.09f), (2.14f, 0.3f, 0.07f), (2.92f, 0.22f, 0.05f), (4.1f, 0.12f, 0.03f), (5.6f, 0.07f, 0.02f));

    /// <summary>
    /// The curve's times should span the given length, since the two are passed separately. Full
    /// comes last here, so callers set the loudness afterwards, as oven-close does with 0.7.
    /// </summary>
    static float[] Creak(float seconds, Curve pitch) => Throat(seconds, pitch, Always(640), Always(1350), 2300, 0.02f, 0.25f)
        .Shape((0, 0), (0.04f, 0.8f), (seconds * 0.8f, 1), (seconds, 0)).Full();

    /// <summary>
    /// Starts at twice the pitch and drops almost at once: 95 begins at 190 and is near 98 after
    /// 0.1 seconds. The length stretches only the tone; the knock of noise stays at 0.06.
    /// </summary>
    static float[] Thump(float pitch, float seconds) => Mix(
        Tone(seconds, t => pitch * (1 + Exp(-t * 35))).Times(Decay(seconds / 4)), Noise(0.06f).Low(700).Times(Decay(0.015f)));

    /// <summary>
    /// The whole part of the pitch seeds the breath noise, so the five giggles of the bread, seeded
    /// 560, 599, 554, 464 and 435, each get their own. The voice enters 0.03 seconds in, while the
    /// breath still sounds, and ends at 0.13, before the next giggle at 0.145.
    /// </summary>
    static float[] Giggle(float pitch) => Mix(
        Noise(0.05f, (int)pitch).Band(1900, 2).Times(Swell(0.05f)).Times(0.12f),
        Throat(0.1f, Line((0, pitch * 1.12f), (0.1f, pitch * 0.9f)), Always(420), Always(2350), 3700, 0.09f)
            .Shape((0, 0), (0.02f, 1), (0.06f, 0.7f), (0.1f, 0)).At(0.03f));

    /// <summary>
    /// The fridge recipes strike 1320 and 1570 on opening and the same two in reverse on closing,
    /// so they are heard as the same bottles. Change those pitches in both.
    /// </summary>
    static float[] Bottle(float pitch) => Struck(pitch, 0.5f, (1, 0.7f, 0.12f), (2.4f, 0.3f, 0.07f), (4.3f, 0.12f, 0.03f));

    /// <summary>
    /// The room is added here, so the cup recipes need none of their own.
    /// </summary>
    static float[] Cup(string note) => Struck(Hz(note), 0.6f, (1, 0.8f, 0.15f), (2.71f, 0.22f, 0.05f), (5.2f, 0.1f, 0.02f)).Room(0.12f);

    /// <summary>Many tiny cracks, close together at first.</summary>
    static float[] Bite(int seed) => Repeat(16,
        i => Noise(0.02f, seed * 100 + i).Band(900 + 2300 * Chance(seed * 100 + i), 1.5f).Times(Decay(0.004f))
        .Times(1 - i / 20f).At(0.0004f * i * i + 0.003f * i)).Low(5000);

    /// <summary>
    /// The length is given twice, here and as the last time in the curve, and the two should agree
    /// or the slide is cut short or ends early.
    /// </summary>
    static float[] Squeak(Curve pitch, float seconds) => Throat(seconds, pitch, Always(1150), Always(2200), 3300, 0.05f)
        .Times(Swell(seconds));

    /// <summary>
    /// The faint second tone calls the same curve and doubles its result, so it stays an octave
    /// above through the whole glide: 2150 comes with 4300.
    /// </summary>
    static float[] Peep(Curve pitch, float seconds) =>
        Mix(Tone(seconds, pitch), Tone(seconds, t => 2 * pitch(t)).Times(0.15f)).Times(Swell(seconds));

    /// <summary>
    /// Three instruments play each note, so four notes give twelve layers, flattened into one array
    /// for Mix. Each plucked string gets a different last argument, counted from 1.
    /// </summary>
    static float[] Chord(float seconds, params string[] notes) =>
        Mix([.. notes.SelectMany((note, i) =>
            new[] { Pluck(Hz(note), seconds, 0.6f, i + 1), Marimba(Hz(note), seconds).Times(0.7f), Bell(Hz(note), seconds).Times(0.3f) })]);

    /// <summary>
    /// The bells start 0.075 seconds apart but last 0.7, so they ring into one another. Each is
    /// 0.05 louder than the one before, from 0.5 to 0.9 when there are nine.
    /// </summary>
    static float[] Sparkle(int bells)
    {
        // Nine notes are the limit for the bells parameter, as a tenth would index past the end
        // and throw. The callers ask for seven and nine, and fewer bells simply stop earlier in
        // the climb.
        string[] notes = ["C6", "G6", "E6", "A6", "G6", "C7", "A6", "D7", "E7"];
        return Repeat(bells, i => Bell(Hz(notes[i]), 0.7f).Times(0.5f + 0.05f * i).At(0.075f * i)).Low(7000);
    }
}
