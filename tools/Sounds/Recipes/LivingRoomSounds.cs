/*
 * Builds the effects of a living room, a polka played as if from an old record, and the crackle of
 * a fire. Most effects combine shared ingredients with the small private builders at the end of
 * the class, which return samples that a recipe can delay, weaken and mix again. Two methods work
 * on the samples directly: one synthesises the fire, the other ages a finished tune before it is
 * looped. Randomness comes from seeds and indexes written into the recipes, so a different number
 * gives a different variant.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// The private helpers here win over imported ones of the same name, because C# looks inside the
/// class first. Whoosh therefore takes a length alone in this class, and Hoo and Squeak are voiced
/// differently from the helpers of those names in MeadowSounds.
/// </summary>
static class LivingRoomSounds
{
    /// <summary>
    /// Where Repeat picks from an array of notes, its count has to match the array, or the index
    /// runs past the end. Juice-bubbling gives each of 40 blobs its own slot of 0.05 seconds and
    /// shifts it by chance inside that slot; the offsets 50 and 100 draw separate values for
    /// loudness and time, so these do not follow the pitch. The polka is 64 beats at 120 a minute,
    /// 32 seconds, and goes through OldRecord before LoopInRoom, so the room is laid over the dust
    /// as well.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Rooms/LivingRoom/sounds",
        new("pop", Effect, () => Tone(0.09f, t => 280 + 9000 * t).Times(Decay(0.026f))),

        new("juice-slurp", Effect, () => Mix(
            Repeat(3, i => Mix(Noise(0.36f, i + 1).Band(t => 700 + 2200 * t + 250 * Sin(Tau * 31 * t), 3)
                .Times(t => 0.6f + 0.4f * Sin(Tau * 31 * t)).Shape((0, 0), (0.03f, 0.8f), (0.25f, 1), (0.36f, 0)), Gulp(150).At(0.34f))
                .At(0.5f * i)),
            Noise(0.5f, 9).Band(t => 1400 + 700 * Sin(Tau * 24 * t), 4).Times(t => Max(0, Sin(Tau * 24 * t)))
                .Shape((0, 0), (0.05f, 1), (0.4f, 0.8f), (0.5f, 0)).At(1.6f)).Low(4500)),
        new("juice-hiccup", Effect, () => Mix(
            Throat(0.13f, Line((0, 420), (0.13f, 980)), Line((0, 400), (0.13f, 900)), Always(2000), 3300, 0.04f)
                .Shape((0, 0), (0.02f, 1), (0.1f, 0.8f), (0.13f, 0)),
            Throat(0.75f, Line((0, 430), (0.2f, 500), (0.75f, 300)), Line((0, 500), (0.2f, 950), (0.75f, 800)), Always(1400), 3000, 0.14f)
                .Shape((0, 0), (0.1f, 0.8f), (0.75f, 0)).At(0.42f)).Room(0.12f)),
        new("juice-bubbling", Effect,
            () => Repeat(40, i => Blob(170 + 420 * Chance(i), 0.1f).Times(0.5f + 0.5f * Chance(i + 50)).At(0.05f * (i + Chance(i + 100))))),
        new("carrot-plop", Effect, () => Mix(Blob(230, 0.2f),
            Noise(0.25f).Band(Line((0, 2200), (0.25f, 900)), 1).Times(Decay(0.05f)).Times(0.4f), Blob(420, 0.1f).Times(0.5f).At(0.16f))),
        // A bubble is gone soon, and its sound with it.
        new("bubble-1", Background, () => Blob(620, 0.11f)),
        new("bubble-2", Background, () => Blob(760, 0.1f)),
        new("bubble-3", Background, () => Blob(930, 0.09f)),

        new("tv-ohoh", Effect, () => Mix(Robot(0.22f, 520, 500), Robot(0.42f, 390, 350).At(0.3f)).Room(0.1f)),
        new("tv-happy", Effect, () => Mix(
            Repeat(5, i =>
                Robot(0.11f, Hz(((string[])["C5", "E5", "G5", "E5", "C6"])[i]), Hz(((string[])["C5", "E5", "G5", "E5", "C6"])[i]) * 1.04f)
                    .At(0.13f * i)),
            Bell(Hz("C7"), 0.7f).Times(0.15f).At(0.55f)).Room(0.1f)),
        new("lace-untie", Effect, () => Mix(
            Noise(0.26f).Band(Line((0, 900), (0.26f, 3000)), 2).Low(4000).Times(Swell(0.26f)),
            Tone(0.16f, t => 620 - 1900 * t).Times(Decay(0.05f)).Times(0.6f).At(0.3f))),
        new("lace-tie", Effect, () => Mix(
            Noise(0.14f).Band(Line((0, 2400), (0.14f, 1300)), 2).Low(4000).Times(Swell(0.14f)),
            Noise(0.14f, 2).Band(Line((0, 2700), (0.14f, 1500)), 2).Low(4000).Times(Swell(0.14f)).At(0.2f),
            Pluck(Hz("G4"), 0.3f, 0.5f).At(0.42f), Pluck(Hz("D5"), 0.4f, 0.5f, 2).At(0.5f))),

        new("sofa-burp", Effect, () => Throat(0.5f, t => 92 + 14 * Sin(Tau * 13 * t) - 40 * t, Line((0, 380), (0.15f, 720), (0.5f, 420)),
            Line((0, 900), (0.5f, 1150)), 2200, 0.06f, 0.3f)
            .Shape((0, 0), (0.03f, 1), (0.35f, 0.8f), (0.5f, 0)).Room(0.1f)),
        new("sofa-gulp", Effect, () => Mix(Gulp(130), Knock(190).Times(0.7f).At(0.14f))),
        new("sofa-chew", Effect, () => Repeat(4, i => Mix(
            Noise(0.12f, i + 1).Band(500 + 130 * (i % 2), 1.5f).Times(Swell(0.12f)),
            Throat(0.12f, Always(105), Always(330), Always(800), 1800, 0.05f).Times(Swell(0.12f)).Times(0.5f)).At(0.24f * i))),
        new("duck-squeak", Effect, () => Mix(Squeak(0.16f, 900, 1350), Squeak(0.26f, 1250, 780).At(0.2f))),
        new("trumpet", Effect,
            () => Repeat(4, i => Toot(((string[])["C5", "C5", "E5", "G5"])[i], i == 3 ? 0.5f : 0.13f).At(0.16f * i)).Room(0.2f)),

        new("stove-open", Effect,
            () => Mix(Latch(620), Throat(0.5f, Line((0, 70), (0.5f, 150)), Always(620), Always(1300), 2300, 0.02f, 0.25f)
                .Shape((0, 0), (0.05f, 0.5f), (0.4f, 0.6f), (0.5f, 0)).At(0.08f)).Room(0.15f)),
        new("stove-close", Effect, () => Mix(Knock(120), Latch(520).At(0.05f)).Room(0.15f)),
        new("dragon-yawn", Effect, () => Mix(
            Throat(1.1f, Line((0, 520), (0.35f, 760), (1.1f, 380)), Line((0, 350), (0.4f, 950), (1.1f, 450)),
                Line((0, 2300), (0.5f, 1500), (1.1f, 900)), 3600, 0.1f).Shape((0, 0), (0.2f, 0.9f), (0.7f, 0.8f), (1.1f, 0)),
            Whoosh(0.6f).Times(0.4f).At(0.5f)).Room(0.15f)),
        new("dragon-sneeze", Effect, () => Mix(
            Throat(0.38f, Line((0, 480), (0.38f, 820)), Always(700), Always(1700), 3600, 0.15f)
                .Shape((0, 0), (0.25f, 0.5f), (0.34f, 0.7f), (0.38f, 0)),
            Achoo(620).At(0.48f), Whoosh(0.9f).At(0.5f)).Room(0.15f)),

        new("lamp-click", Effect, () => Mix(Knock(1300).Times(0.5f), Knock(900).At(0.06f))),
        new("lamp-hoo", Effect, () => Mix(Hoo(0.25f, 330, 390), Hoo(0.4f, 390, 300).At(0.32f)).Room(0.2f)),
        new("raspberry", Effect, () => Mix(
            Throat(0.95f, t => 78 + 26 * Sin(Tau * 3.2f * t), t => 480 + 130 * Sin(Tau * 3.2f * t), Always(1250), 2600, 0.25f, 0.35f),
            Noise(0.95f).Band(900, 1).Times(t => 0.5f * Max(0, Sin(Tau * 52 * t)))).Shape((0, 0), (0.03f, 1), (0.75f, 0.9f), (0.95f, 0))),
        new("house-bell", Effect, () => Mix(Bell(Hz("E5"), 1), Bell(Hz("C5"), 1.3f).At(0.32f)).Room(0.2f)),

        new("scurry", Effect, () => Repeat(12, i => Mix(
            Tone(0.05f, t => (i % 2 == 0 ? 240 : 290) * (1 + Exp(-t * 60))).Times(Decay(0.014f)),
            Noise(0.05f, i + 1).Band(1400, 1).Times(Decay(0.012f)).Times(0.6f)).At(0.07f * i))),
        new("dust-sneeze", Effect, () => Achoo(980).Room(0.1f)),
        new("hamster-whee", Effect,
            () => Throat(0.7f, Line((0, 700), (0.15f, 1150), (0.45f, 1250), (0.7f, 800)), Always(420), Always(2600), 3900, 0.05f)
            .Shape((0, 0), (0.06f, 1), (0.5f, 0.8f), (0.7f, 0)).Room(0.1f)),
        new("skate-wheels", Background, () => Mix(
            Noise(1).Band(520, 1).Times(t => 0.7f + 0.3f * Sin(Tau * 14 * t)),
            Noise(1, 2).Band(1500, 4).Times(t => 0.25f * Max(0, Sin(Tau * 7 * t)))).Shape((0, 0), (0.04f, 1), (0.96f, 1), (1, 0))),

        new("book-open", Effect, () => Mix(Page(0.4f, 700, 2600), Page(0.3f, 900, 3000).At(0.16f), Knock(210).Times(0.5f).At(0.36f),
            Bell(Hz("G6"), 0.9f).Times(0.16f).At(0.42f), Bell(Hz("D7"), 1).Times(0.12f).At(0.54f)).Room(0.15f)),
        new("book-shut", Effect,
            () => Mix(Page(0.25f, 2400, 700), Knock(150).At(0.2f), Noise(0.12f).Low(900).Times(Decay(0.03f)).At(0.2f)).Room(0.1f)),
        new("castle-up", Effect, () => Mix(
            Repeat(6, i => Mix(Page(0.12f, 900 + 200 * i, 2200 + 200 * i),
                Pluck(Hz(((string[])["C5", "E5", "G5", "C6", "E6", "G6"])[i]), 0.5f, 0.5f, i + 1).Times(0.5f)).At(0.09f * i)),
            Toot("C5", 0.12f).Times(0.5f).At(0.62f), Toot("G5", 0.4f).Times(0.5f).At(0.76f)).Room(0.2f)),
        new("castle-down", Effect, () => Repeat(5, i =>
            Mix(Page(0.12f, 2200 - 250 * i, 900), Pluck(Hz(((string[])["G6", "E6", "C6", "G5", "C5"])[i]), 0.4f, 0.4f, i + 1).Times(0.5f))
                .At(0.07f * i)).Room(0.15f)),
        new("cloud-up", Effect, () => Mix(Whoosh(0.7f), Hoo(0.6f, 300, 250).Times(0.6f).At(0.35f))),
        new("cloud-down", Effect, () => Whoosh(0.5f)),

        new("shoe-polka", SoundKind.Music, () => OldRecord(Tune(120, 64, """
            whistle .45 G4:.5 B4:.5 D5 B4:.5 D5:.5 G5 | F#5:.5 E5:.5 D5 B4 D5 | E5:.5 G5:.5 E5 C5 E5 | D5:2 A4 D5
                | G4:.5 B4:.5 D5 B4:.5 D5:.5 G5 | B5 G5 E5:2 | C5:.5 E5:.5 A5 F#5:.5 E5:.5 D5 | G5:2 - G4 | C5:.5 C5:.5 E5 G5 E5
                | D5:.5 D5:.5 G5 B5 G5 | A5 F#5 D5:.5 E5:.5 F#5 | G5:.5 F#5:.5 E5:.5 D5:.5 B4 - | C5:.5 C5:.5 E5 G5 E5
                | D5:.5 D5:.5 G5 B5 G5 | C6 A5 F#5 D5 | G5 D5 G5 -
            marimba .35 -:4 | -:2 G4 B4 | -:4 | F#4:.5 A4:.5 D5:.5 A4:.5 F#4 - | -:4 | -:2 B4:.5 G4:.5 E4 | -:4 | B4:.5 D5:.5 G5 D5 -
                | E4 G4 C5 G4 | D4 G4 B4 G4 | F#4 A4 D5 A4 | -:2 D5:.5 B4:.5 G4 | E4 G4 C5 G4 | D4 G4 B4 G4 | E4 A4 C5 A4 | B4 - B4 -
            pluck   .4  - B3+D4 - B3+D4 | - B3+D4 - B3+D4 | - C4+E4 - C4+E4 | - A3+D4 - A3+D4 | - B3+D4 - B3+D4 | - B3+E4 - B3+E4
                | - C4+E4 - A3+D4 | - B3+D4 - B3+D4 | - C4+E4 - C4+E4 | - B3+D4 - B3+D4 | - A3+D4 - A3+D4 | - B3+D4 - B3+D4
                | - C4+E4 - C4+E4 | - B3+D4 - B3+D4 | - C4+E4 - A3+D4 | - B3+D4 B3+D4 -
            bass    .9  G2 - D3 - | G2 - D3 - | C3 - G2 - | D3 - A2 - | G2 - D3 - | E3 - B2 - | A2 - D3 - | G2 - D3 - | C3 - G2 -
                | G2 - D3 - | D3 - A2 - | G2 - D3 - | C3 - G2 - | G2 - D3 - | A2 - D3 - | G2 - G2 -
            drum    .5  C3 - C3 - | C3 - C3 - | C3 - C3 - | C3 - C3 C3 | C3 - C3 - | C3 - C3 - | C3 - C3 - | C3 - C3 C3 | C3 - C3 -
                | C3 - C3 - | C3 - C3 - | C3 - C3 C3 | C3 - C3 - | C3 - C3 - | C3 - C3 - | C3 - C3 -
            shaker  .2  - C5 - C5 | - C5 - C5 | - C5 - C5 | - C5 - C5 | - C5 - C5 | - C5 - C5 | - C5 - C5 | - C5 - C5 | - C5 - C5
                | - C5 - C5 | - C5 - C5 | - C5 - C5 | - C5 - C5 | - C5 - C5 | - C5 - C5 | - C5 - C5
            """)).LoopInRoom(0.12f)));

    /// <summary>
    /// The argument is whole seconds; it sets the number of cracks along with the length.
    /// </summary>
    public static readonly RecipeBook Evening = new("src/Rooms/LivingRoom/music", new Recipe("embers", SoundKind.Music, () => Embers(14)));

    /// <summary>A fire that crackles behind a stove's door.</summary>
    static float[] Embers(int seconds)
    {
        // Rate is samples per second, so 14 seconds give 14 * Rate places, which the breath fills
        // first and the cracks are then added to.
        var fire = new float[seconds * Rate];
        // Keeping what lies below 220 leaves a low rumble. It must be at least as long as fire,
        // since the loop below reads it at the same indexes.
        float[] breath = Noise(seconds, 5).Low(220);
        // Its end fades into its beginning.
        for (int i = 0; i < fire.Length; i++) fire[i] = 0.5f
            * (breath[i] * Sin(PI / 2 * i / fire.Length) + breath[(i + fire.Length / 2) % fire.Length] * Cos(PI / 2 * i / fire.Length));
        // Nine cracks for each second, 126 in a fire of 14. The crack number seeds the noise and
        // the three chances, with 500 and 1000 added so that tone colour, place and size are drawn
        // apart.
        for (int crack = 0; crack < seconds * 9; crack++)
        {
            // Cubing makes small cracks common and big ones rare: a chance of 0.5 gives a size of
            // 0.125, and 0.9 gives about 0.73.
            float size = Pow(Chance(crack), 3);
            // A bigger crack also rings longer: the fade grows from 0.003 towards 0.011 with the
            // size.
            float[] sound = Noise(0.05f, crack + 1).Band(700 + 1900 * Chance(crack + 500), 2).Times(Decay(0.003f + 0.008f * size));
            // Can fall anywhere in the fire, even so near the end that the crack does not fit; the
            // next loop deals with that.
            int start = (int)(Chance(crack + 1000) * fire.Length);
            // The remainder carries a crack past the end round to the beginning. One that starts
            // 10 samples before the end puts its eleventh sample at index 0. Adding instead of
            // assigning lets cracks overlap each other and the breath. Even the smallest keeps a
            // loudness of 0.08.
            for (int i = 0; i < sound.Length; i++) fire[(start + i) % fire.Length] += sound[i] * (0.08f + 0.5f * size);
        }
        // Nothing limits the sum here, so overlapping cracks may add up to high peaks.
        return fire;
    }

    /// <summary>Through a horn, with a little dust in the groove.</summary>
    static float[] OldRecord(float[] tune)
    {
        // The tune is laid end to end with itself so that the filters meet its beginning with its
        // own ending already behind them.
        float[] heard = [.. tune, .. tune];
        // Cutting below 220 and above 5200 leaves the narrow sound of a horn. Only the second copy
        // is kept, because there the filters have settled; the first would begin from silence and
        // not match the end when the tune loops.
        heard = heard.High(220).Low(5200)[tune.Length..];
        // The division comes first and drops the fraction, so this makes five ticks for each whole
        // second: 160 for a tune of 32.9 seconds. They are added after the filters, which
        // therefore do not dull them.
        for (int tick = 0; tick < tune.Length / Rate * 5; tick++)
        {
            // Holding back 300 samples leaves room for the 200 of a tick, so the loop below needs
            // no wrapping. A tune shorter than one second gets no ticks and does not come here.
            int start = (int)(Chance(tick + 70) * (tune.Length - 300));
            for (int i = 0; i < 200; i++) heard[start + i] += 0.05f * Chance(tick) * Exp(-i / 25f) * Sin(i * 0.5f);
        }
        // As long as the tune that came in, so the beat still fits when it is looped.
        return heard;
    }

    /// <summary>
    /// Rises by exactly one octave whatever the length, since t / seconds runs from 0 to 1:
    /// Blob(620, 0.11f) goes from 620 to 1240. The fade is a quarter of the length and so scales
    /// with it.
    /// </summary>
    static float[] Blob(float pitch, float seconds) => Tone(seconds, t => pitch * (1 + t / seconds)).Times(Decay(seconds / 4));

    /// <summary>
    /// Paper is noise whose band moves from one pitch to the other; upwards opens, downwards shuts.
    /// The seed is fixed, so two pages differ by their length and band alone.
    /// </summary>
    static float[] Page(float seconds, float from, float to) => Noise(seconds, 2).Band(Line((0, from), (seconds, to)), 1.2f).Low(4500)
        .Times(Swell(seconds));

    /// <summary>
    /// A rising tone with a bubble on its tail. Gulp(150) climbs from 150 to about 449, and the
    /// bubble enters halfway at 450, so the two seem to be one movement. Together they last 0.14
    /// seconds.
    /// </summary>
    static float[] Gulp(float pitch) =>
        Mix(Tone(0.13f, t => pitch + 2300 * t).Times(Swell(0.13f)), Blob(pitch * 3, 0.07f).Times(0.5f).At(0.07f));

    /// <summary>
    /// The overtones at 2.3 and 4.1 times the pitch are no whole multiples, which sounds like wood
    /// more than like a note. Higher ones are weaker and shorter, and a tiny burst of noise gives
    /// the contact.
    /// </summary>
    static float[] Knock(float pitch) => Mix(
        Struck(pitch, 0.16f, (1, 0.8f, 0.028f), (2.3f, 0.3f, 0.012f), (4.1f, 0.1f, 0.005f)),
        Noise(0.03f).Band(pitch * 2, 1).Times(Decay(0.005f)).Times(0.4f));

    /// <summary>
    /// Metal where Knock is wood: the overtones are stronger beside the ground tone and ring
    /// longer, and there is no noise at the start.
    /// </summary>
    static float[] Latch(float pitch) =>
        Struck(pitch, 0.3f, (1, 0.5f, 0.05f), (1.59f, 0.4f, 0.04f), (2.92f, 0.25f, 0.03f), (4.1f, 0.1f, 0.02f));

    /// <summary>
    /// The two curves at 1150 and 2300 stand still, so the pitch glides while the colour of the
    /// voice stays.
    /// </summary>
    static float[] Squeak(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(1150), Always(2300), 3500, 0.06f).Times(Swell(seconds));

    /// <summary>
    /// Low, fixed curves make the round, dark vowel. The third point of the shape lies at 0.7 of
    /// the length and has to come after 0.05, so this needs more than about 0.07 seconds.
    /// </summary>
    static float[] Hoo(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(360), Always(800), 2300, 0.05f)
            .Shape((0, 0), (0.05f, 1), (seconds * 0.7f, 0.7f), (seconds, 0));

    /// <summary>
    /// A voice with a plain tone at a quarter strength on the same glide, which takes the life out
    /// of it. The shape is applied after mixing, so both start and stop together.
    /// </summary>
    static float[] Robot(float seconds, float from, float to) => Mix(
            Throat(seconds, Line((0, from), (seconds, to)), Always(520), Always(1100), 2700, 0.01f),
            Tone(seconds, Line((0, from), (seconds, to))).Times(0.25f))
        .Shape((0, 0), (0.02f, 1), (seconds * 0.8f, 0.8f), (seconds, 0));

    /// <summary>
    /// The hiss comes first and the voice joins after 0.05 seconds, falling from 1.3 to 0.6 times
    /// the pitch: Achoo(620) goes from 806 to 372. The whole lasts 0.35 seconds, and any breath
    /// drawn beforehand is up to the recipe.
    /// </summary>
    static float[] Achoo(float pitch) => Mix(
        Noise(0.16f).Band(2600, 1).Low(4200).Times(Decay(0.05f)).Times(0.6f),
        Throat(0.3f, Line((0, pitch * 1.3f), (0.3f, pitch * 0.6f)), Always(450), Line((0, 2300), (0.3f, 900)), 3600, 0.15f)
            .Shape((0, 0), (0.02f, 1), (0.3f, 0)).At(0.05f));

    /// <summary>
    /// The band climbs from 300 to 900 in the first 0.3 of the length and sinks to 250 for the
    /// rest, so a longer gust also rises more slowly.
    /// </summary>
    static float[] Whoosh(float seconds) => Noise(seconds, 4).Band(Line((0, 300), (seconds * 0.3f, 900), (seconds, 250)), 0.8f).Low(2500)
        .Shape((0, 0), (0.06f, 1), (seconds, 0));

    /// <summary>
    /// Begins a tenth below the note and slides up to it, as lips do on a horn; after 0.05 seconds
    /// about one hundredth is missing. The second point of the curve is fixed at 0.04 seconds, so
    /// the length must be greater; the shortest used here is 0.12.
    /// </summary>
    static float[] Toot(string note, float seconds) =>
        Throat(seconds, t => Hz(note) * (1 - 0.1f * Exp(-t * 45)), Line((0, 500), (0.04f, 950), (seconds, 800)), Always(1700), 2900, 0.01f)
        .Shape((0, 0), (0.02f, 1), (seconds * 0.8f, 0.85f), (seconds, 0));
}
