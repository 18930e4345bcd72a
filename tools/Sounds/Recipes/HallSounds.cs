/*
 * Supplies the hall's effects, its looping weather and its one tune. Book lists the recipes, Tunes
 * holds the 64-beat music, and the private methods below are the instruments they share. Notes
 * turns a string of note names into pairs of name and pitch, from which the piano and boot recipes
 * are made. The phone recipes pass an animal voice through Call, which rings first and lets the
 * voice in at 0.62 s. Sounds meant to repeat end in LoopInRoom, the weather ones by way of Rain or
 * directly.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// The private helpers here, such as Wood, Thump and Whoosh, win over statically imported methods
/// of the same name and suit, so changing one alters the hall's sounds and no others.
/// </summary>
static class HallSounds
{
    /// <summary>
    /// In a Layer the end must meet the start. The waves in weather-flake and weather-leaf have
    /// periods of 2, 3 or 6 s, so a whole number fits into 6 s, and six beats at 60 a minute last
    /// just as long; change the length and the periods together. Mill slows down because of the
    /// squared term: its first gap is 0.072 s and its last 0.312. Rainbow's Repeat count must fit
    /// its eight note names. Boot recipes are numbered by position, so reordering their notes
    /// changes which pitch boot-1 gets.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Rooms/Hall/sounds",
    [
        new("pop", Effect, () => Tone(0.09f, t => 280 + 9000 * t).Times(Decay(0.026f))),

        // Sun, cloud, rainbow, wind, and an umbrella with wings.
        new("sun-yawn", Effect, () => Throat(1.7f, Line((0, 190), (0.6f, 290), (1.7f, 130)), Line((0, 330), (0.6f, 900), (1.7f, 350)),
            Line((0, 800), (0.6f, 1300), (1.7f, 750)), 2400, 0.1f)
            .Shape((0, 0), (0.25f, 0.7f), (0.8f, 1), (1.7f, 0)).Room(0.25f)),
        new("cloud-wring", Effect, () => Repeat(4, i =>
            Throat(0.26f, Line((0, 330 + 40 * i), (0.26f, 620 + 50 * i)), Always(600), Line((0, 900), (0.26f, 2100)), 3100, 0.12f, 0.1f)
                .Times(Swell(0.26f)).At(0.3f * i))),
        new("shower", Effect, () => Mix(
            Noise(1.7f).Band(2600, 0.7f).Times(0.35f),
            Repeat(60, i => Drop(700 + 1500 * Chance(i)).Times(0.3f + 0.6f * Chance(i + 80)).At(0.026f * (i + Chance(i + 160))))).Low(5000)
                .Shape((0, 0), (0.2f, 1), (1.2f, 0.9f), (1.7f, 0))),
        new("umbrella-open", Effect, () => Mix(Thump(120, 0.22f), Whoosh(0.2f, 500, 1700).Times(0.9f), Wood(900).Times(0.4f).At(0.12f))),
        new("umbrella-close", Effect, () => Mix(Whoosh(0.3f, 1700, 600).Times(0.8f), Wood(700).Times(0.6f).At(0.26f))),
        new("duck", Effect, () => Mix(Quack(0.13f), Quack(0.13f).At(0.2f), Quack(0.2f).At(0.44f))),
        new("bat-flap", Effect, () => Repeat(3, i => Whoosh(0.14f, 300, 900).Times(1 - 0.2f * i).At(0.2f * i))),
        new("bat-squeak", Effect, () => Mix(Squeak(0.1f, 1900, 2500), Squeak(0.16f, 2500, 1700).At(0.14f))),
        new("rainbow", Effect, () => Mix(
            Repeat(8, i => Pluck(Hz(((string[])["C4", "E4", "G4", "C5", "E5", "G5", "C6", "E6"])[i]), 1.4f, 0.5f, i + 1).At(0.075f * i)),
            Bell(Hz("G6"), 1).Times(0.15f).At(0.65f)).Room(0.3f)),
        new("scarf-zip", Effect, () => Tone(0.3f, Line((0, 1100), (0.3f, 260))).Times(Swell(0.3f))),
        new("gust", Effect, () => Mix(
            Noise(2.2f).Band(Line((0, 400), (0.5f, 1300), (1.1f, 700), (2.2f, 350)), 2.5f),
            Whistle(Line((0, 520), (0.6f, 1150), (1.3f, 760), (2.2f, 480)), 2.2f).Times(0.3f))
                .Shape((0, 0), (0.4f, 1), (1.2f, 0.8f), (2.2f, 0))),
        new("hatbox-shut", Effect, () => Thump(190, 0.12f)),

        new("slot", Effect, () => Mix(Tin(760).Times(0.7f), Tin(980).Times(0.4f).At(0.07f))),
        new("letter-tongue", Effect, () =>
            Throat(0.6f, Line((0, 260), (0.6f, 200)), t => 500 + 240 * Sin(Tau * 12 * t), Always(1200), 2500, 0.12f).Times(Decay(0.25f))),
        new("letter-flap", Effect, () => Repeat(7, i => Whoosh(0.12f, 1300, 2700).Times(1 - 0.12f * i).At(0.3f * i))),
        new("knock", Effect, () => Repeat(3, i => Wood(i == 2 ? 420 : 380).Times(0.8f + 0.1f * i).At(0.15f * i)).Room(0.15f)),
        new("giggle", Effect, () =>
            Repeat(5, i => Throat(0.1f, Line((0, 620 - 30 * i), (0.1f, 520 - 30 * i)), Always(480), Always(2300), 3600, 0.1f)
                .Times(Swell(0.1f)).Times(1 - 0.12f * i).At(0.13f * i)).Room(0.2f)),
        new("mill", Effect, () =>
            Repeat(12, i => Wood(330 + 30 * (i % 3)).Times(0.9f - 0.05f * i).At(0.06f * i + 0.012f * i * i)).Room(0.2f)),

        // Weather in the cupboard, and outside.
        new("cupboard-open", Effect, () => Mix(Creak(0.6f, 70, 150), Thump(90, 0.2f).Times(0.6f).At(0.5f)).Room(0.15f)),
        new("cupboard-close", Effect, () => Mix(Creak(0.35f, 150, 80).Times(0.7f), Thump(80, 0.25f).At(0.4f)).Room(0.15f)),
        new("weather-star", Layer, () => Tune(120, 12, """
            bell .5 C6 G6 E6 - | A5 E6 - C6 | G5 D6 B5 -
            bell .3 - C7 - G6:2 - E7 - A6:2 D7 -
            """).LoopInRoom(0.4f)),
        new("weather-flake", Layer, () => Mix(
            Noise(6).Band(t => 900 + 300 * Sin(Tau * t / 3), 2).Times(t => 0.3f + 0.2f * Sin(Tau * t / 6)),
            Tune(60, 6, "bell .35 E6 - B5 - G6 -")).LoopInRoom(0.4f)),
        new("weather-drop", Layer, () => Rain(6, 1)),
        new("weather-leaf", Layer, () => Mix(
            Noise(6).Band(t => 560 + 260 * Sin(Tau * t / 3), 1.6f).Times(t => 0.6f + 0.35f * Sin(Tau * t / 2)),
            Repeat(50, i => Noise(0.05f, i + 1).Band(1600 + 1500 * Chance(i), 2).Times(Decay(0.012f)).Times(0.7f)
                .At(5.9f * Chance(i + 60)))).LoopInRoom(0.1f)),
        new("rain-outside", Layer, () => Rain(8, 7)),
        new("thunder", Background, () => Mix(
            Noise(2.6f).Low(160).Low(160).Times(t => (0.6f + 0.4f * Sin(Tau * 3.1f * t)) * Exp(-t)).Times(6),
            Tone(1.4f, t => 62 - 14 * t).Times(Swell(1.4f)).Times(0.6f)).Shape((0, 0), (0.15f, 1), (2, 0.5f), (2.6f, 0))),

        // A day that flies.
        new("hatch-open", Effect, () => Mix(Wood(720), Creak(0.25f, 160, 260).Times(0.5f).At(0.03f))),
        new("hatch-close", Effect, () => Mix(Wood(520).Times(0.8f), Wood(600).At(0.09f))),
        new("weekday-jump", Effect, () => Mix(
            Throat(0.7f, Line((0, 170), (0.12f, 330), (0.7f, 290)), t => 560 + 320 * Sin(Tau * 9 * t), t => 1300 + 600 * Sin(Tau * 9 * t),
                2600, 0, 0).Times(Decay(0.22f)),
            Repeat(4, i => Whoosh(0.1f, 900, 2000).Times(0.3f).At(0.25f + 0.13f * i)))),

        // Who answers the phone.
        new("phone-cow", Effect, () => Call(Throat(1.5f, Line((0, 150), (0.5f, 205), (1.5f, 135)),
            Line((0, 260), (0.35f, 620), (1.5f, 480)), Line((0, 700), (0.4f, 1050), (1.5f, 850)), 2200, 0.05f, 0.06f)
            .Shape((0, 0), (0.15f, 0.7f), (0.9f, 1), (1.5f, 0)))),
        new("phone-frog", Effect,
            () => Call(Repeat(3, i => Throat(i == 2 ? 0.5f : 0.26f, t => 72 + 70 * t, Always(640), Always(1300), 2400, 0.05f, 0.12f)
                .Times(Swell(i == 2 ? 0.5f : 0.26f)).At(0.38f * i)))),
        new("phone-sheep", Effect, () =>
            Call(Throat(1.2f, t => 290 - 40 * t + 22 * Sin(Tau * 8.5f * t), Line((0, 400), (0.12f, 760)), Always(1750), 2900, 0.1f, 0.05f)
            .Times(t => 0.7f + 0.3f * Sin(Tau * 8.5f * t)).Shape((0, 0), (0.08f, 1), (0.9f, 0.8f), (1.2f, 0)))),
        new("phone-pig", Effect, () => Call(Repeat(4, i => Throat(0.2f, t => 96 + 50 * Sin(PI * t / 0.2f), Always(480),
            Line((0, 1100), (0.2f, 1700)), 2500, 0.5f, 0.5f, i + 1).Times(Swell(0.2f)).At(0.3f * i)))),

        .. Notes("piano", "C4 Cis4 D4 Dis4 E4 F4 Fis4 G4 Gis4 A4 Ais4 B4 C5")
            .Select(note => new Recipe(note.Name, Effect, () => Piano(note.Pitch))),
        .. Notes("boot", "C4 D4 E4 G4 A4").Select((note, i) => new Recipe($"boot-{i + 1}", Effect, () => Rubber(note.Pitch))),
    ]);

    /// <summary>In C, so that the stairs sound well with it.</summary>
    public static readonly RecipeBook Tunes = new("src/Rooms/Hall/music",
        new Recipe("after-the-rain", SoundKind.Music, () => Tune(104, 64, """
            marimba .45 E5 G5:.5 E5:.5 C5 G4 | A4 C5 E5:2 | F5 E5:.5 D5:.5 C5 A4 | D5:3 - | E5 G5:.5 E5:.5 C5 G4 | A4 C5 E5 G5
                | F5 D5 B4 D5 | C5:3 - | A5 G5:.5 F5:.5 A5:2 | G5 E5 C5:2 | F5 E5:.5 D5:.5 F5:2 | E5 D5 B4:2 | E5 G5:.5 E5:.5 C5 G4
                | A4 C5 E5:2 | F5 D5 B4 D5 | C5:2 G4 -
            pluck   .28 - E4+G4 - E4+G4 | - E4+A4 - E4+A4 | - F4+A4 - F4+A4 | - D4+G4 - F4+G4 | - E4+G4 - E4+G4 | - E4+A4 - E4+A4
                | - F4+A4 - F4+G4 | - E4+G4 - E4+G4 | - F4+A4 - F4+A4 | - E4+G4 - E4+G4 | - F4+A4 - F4+A4 | - D4+G4 - F4+G4
                | - E4+G4 - E4+G4 | - E4+A4 - E4+A4 | - F4+A4 - F4+G4 | - E4+G4 - E4+G4
            bass    .65 C3:2 G2:2 | A2:2 E2:2 | F2:2 C3:2 | G2:2 D3:2 | C3:2 G2:2 | A2:2 E2:2 | F2:2 G2:2 | C3:2 G2:2 | F2:2 C3:2
                | C3:2 G2:2 | D3:2 A2:2 | G2:2 B2:2 | C3:2 G2:2 | A2:2 E2:2 | F2:2 G2:2 | C3:2 G2:2
            bell    .07 -:12 | - B6 G6 D6 | -:12 | - E6 G6 C7 | -:12 | - D6 G6 B6 | -:12 | - G6 E6 C6
            """).LoopInRoom(0.25f)));

    /// <summary>
    /// Sharps are spelled with "is" so that names stay plain letters: Cis4 gives the name
    /// piano-cis4, while the pitch is looked up as C#4. Flats have no such spelling here. Keep
    /// single spaces between notes, since Split would make an empty note out of a double one.
    /// </summary>
    static IEnumerable<(string Name, float Pitch)> Notes(string instrument, string notes) =>
        notes.Split(' ').Select(note => ($"{instrument}-{note.ToLowerInvariant()}", Hz(note.Replace("is", "#"))));

    /// <summary>A felt hammer on three strings.</summary>
    static float[] Piano(float pitch) => Mix(
        Struck(pitch, 1.6f, (1, 0.6f, 0.5f), (2.001f, 0.35f, 0.34f), (3.004f, 0.18f, 0.24f), (4.009f, 0.1f, 0.16f), (5.016f, 0.06f, 0.1f),
            (1.002f, 0.3f, 0.6f)),
        Noise(0.05f).Low(900).Times(Decay(0.01f)).Times(0.5f)).Room(0.15f);

    /// <summary>Somebody steps on a boot that has a voice.</summary>
    static float[] Rubber(float pitch) => Mix(
        Throat(0.42f, Line((0, pitch * 0.94f), (0.05f, pitch), (0.42f, pitch)), Line((0, 380), (0.1f, 900), (0.42f, 420)),
            Line((0, 800), (0.1f, 1700), (0.42f, 900)), 2900, 0.05f)
            .Shape((0, 0), (0.03f, 1), (0.28f, 0.7f), (0.42f, 0)).Full(),
        Thump(110, 0.1f).Times(0.35f));

    /// <summary>The bell, then a voice as it comes out of a receiver.</summary>
    static float[] Call(float[] voice) => Mix(
        Repeat(9, i => Tin(i % 2 == 0 ? 1320 : 1580).Times(0.22f).At(0.05f * i)), voice.High(180).Full().Times(0.9f).At(0.62f)).Room(0.1f);

    /// <summary>
    /// The drop count is the length times 26, cut to a whole number: 156 for 6 s and 208 for 8.
    /// Pitch, loudness and time read Chance at offsets 0, 300 and 600, so that they do not follow
    /// each other; beyond about 290 drops those ranges begin to overlap. Starts are spread over
    /// seconds - 0.1, which leaves room for a drop of 0.06 s before the loop closes, as long as
    /// Chance stays between 0 and 1.
    /// </summary>
    static float[] Rain(float seconds, int seed) => Mix(
        Noise(seconds, seed).Band(2300, 0.6f).Times(0.3f),
        Repeat((int)(seconds * 26), i => Drop(600 + 1700 * Chance(i + seed)).Times(0.2f + 0.6f * Chance(i + 300))
            .At((seconds - 0.1f) * Chance(i + 600 + seed)))).Low(4500).LoopInRoom(0.15f);

    /// <summary>
    /// The pitch rises with time, to 1.54 times its start after 0.06 s, so a drop at 600 ends at
    /// 924. The upward slide is what makes it sound wet.
    /// </summary>
    static float[] Drop(float pitch) => Tone(0.06f, t => pitch * (1 + 9 * t)).Times(Decay(0.012f));

    /// <summary>
    /// The mouth opens while the pitch falls from 350 to 270. The rise takes a fixed 0.02 s, so
    /// seconds must be longer than that.
    /// </summary>
    static float[] Quack(float seconds) =>
        Throat(seconds, Line((0, 350), (seconds, 270)), Line((0, 600), (seconds, 950)), Always(1600), 2900, 0.1f, 0.1f)
            .Shape((0, 0), (0.02f, 1), (seconds, 0));

    /// <summary>
    /// The starting frequency also seeds the noise, so calls with the same from use the same seed;
    /// the flaps of letter-flap differ only in loudness and time. Low comes after Band to take off
    /// what hiss the wide band lets through.
    /// </summary>
    static float[] Whoosh(float seconds, float from, float to) => Noise(seconds, (int)from).Band(Line((0, from), (seconds, to)), 1)
        .Low(4500).Times(Swell(seconds));

    /// <summary>
    /// The slide is a straight line in Hz, upwards or downwards: bat-squeak goes from 1900 up to
    /// 2500 and then down to 1700.
    /// </summary>
    static float[] Squeak(float seconds, float from, float to) => Tone(seconds, Line((0, from), (seconds, to))).Times(Swell(seconds));

    /// <summary>
    /// Each triple gives a partial as a multiple of the pitch, its strength and its decay.
    /// Wood(400) sounds at 400, 920 and 1640; these are not whole multiples, and the upper ones die
    /// sooner, which gives a dry knock instead of a note.
    /// </summary>
    static float[] Wood(float pitch) => Struck(pitch, 0.14f, (1, 0.8f, 0.022f), (2.3f, 0.3f, 0.01f), (4.1f, 0.12f, 0.005f));

    /// <summary>
    /// Built like Wood, but with decays several times longer and closer to each other, so the
    /// uneven partials ring on as metal does.
    /// </summary>
    static float[] Tin(float pitch) => Struck(pitch, 0.35f, (1, 0.6f, 0.07f), (1.59f, 0.3f, 0.05f), (2.7f, 0.2f, 0.03f));

    /// <summary>
    /// The pitch starts at twice its value and drops fast: Thump(90, 0.2f) begins at 180 and is
    /// within about 3% of 90 after 0.1 s. The tone's decay follows seconds, but the noise at the
    /// start keeps its 0.06 s, so very short thumps are mostly click.
    /// </summary>
    static float[] Thump(float pitch, float seconds) => Mix(
        Tone(seconds, t => pitch * (1 + Exp(-t * 35))).Times(Decay(seconds / 4)), Noise(0.06f).Low(700).Times(Decay(0.015f)));

    /// <summary>
    /// Loudness grows until 0.8 of the length and then stops quickly. As the first rise is fixed at
    /// 0.04 s, seconds must be above 0.05 to keep the points in order. The cupboard opens with a
    /// rising creak, 70 to 150, and closes with a falling one.
    /// </summary>
    static float[] Creak(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(640), Always(1350), 2300, 0.02f, 0.25f)
        .Shape((0, 0), (0.04f, 0.8f), (seconds * 0.8f, 1), (seconds, 0)).Full();
}
