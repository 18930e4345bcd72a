/*
 * Holds recipes for effects, three long ambient layers and a lullaby, each a function that
 * computes its samples only when called. Book combines shared generators with the helpers below
 * it, most of which pair a pitch path with a loudness shape so that a call only has to give length
 * and pitches. Results are plain sample arrays, so a recipe can scale, delay and mix them freely
 * before adding the room. Times are in seconds and pitches in hertz.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Voice here hides any statically imported helper of that name. Rustle hands its starting pitch to
/// Noise as the seed, so two rustles with the same start draw on the same noise, as the seven in
/// flutter do.
/// </summary>
static class BedroomSounds
{
    /// <summary>
    /// The layers sea, space and jungle loop after 12 s, so their slow waves must fit a whole
    /// number of times: periods of 3, 4 and 6 s do, 5 s would jump at the seam. The tune in space
    /// matches, with 12 beats at 60 a minute. In moon-song each note is given as both start and end
    /// pitch to hold it level; notes come every 0.48 s, so the fifth, longer one starts at 1.92 s,
    /// just when the second bell sounds. In dice, the bells wait for the second knock at 0.95 s.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Rooms/Bedroom/sounds",
        new("dice", Effect, () => Mix(Whoosh(0.4f, 600, 1700).Times(0.5f), Wood(240).At(0.55f), Wood(300).Times(0.7f).At(0.95f),
            Bell(Hz("E6"), 0.6f).Times(0.4f).At(1), Bell(Hz("A6"), 0.7f).Times(0.4f).At(1.08f))),
        new("page-turn", Effect, () => Mix(Rustle(0.34f, 1500, 3600), Rustle(0.12f, 2600, 1400).Times(0.6f).At(0.3f)).Low(5000)),
        new("book-toss", Effect,
            () => Mix(Rustle(0.5f, 600, 2600), Tone(0.45f, Line((0, 260), (0.45f, 760))).Times(Swell(0.45f)).Times(0.35f))),
        new("book-caught", Effect, () => Clap(150)),
        new("book-shut", Effect, () => Mix(Clap(90), Rustle(0.2f, 900, 500).Times(0.4f).At(0.03f)).Room(0.15f)),
        new("curtain", Effect, () => Mix(
            Rustle(0.55f, 800, 2400).Times(0.8f),
            Repeat(9, i => Struck(1700 + 700 * Chance(i), 0.08f, (1, 1, 0.014f)).Times(0.14f).At(0.05f * i + 0.03f * Chance(i + 20))))),

        new("boy-giggle", Effect,
            () => Repeat(4, i => Voice(0.12f, 520 - 25 * i, 480 - 30 * i, 600, 2100).Times(1 - 0.12f * i).At(0.15f * i)).Room(0.1f)),
        new("boy-yawn", Effect, () => Throat(1.3f, Line((0, 300), (0.5f, 430), (1.3f, 210)), Line((0, 350), (0.5f, 950), (1.3f, 380)),
            Line((0, 900), (0.5f, 1400), (1.3f, 800)), 2900, 0.12f)
            .Shape((0, 0), (0.2f, 0.6f), (0.6f, 1), (1.3f, 0)).Room(0.1f)),
        new("boy-snore", Effect, () => Mix(
            Throat(0.85f, t => 62 + 16 * t, Always(420), Line((0, 900), (0.85f, 1300)), 2300, 0.35f, 0.3f)
                .Shape((0, 0), (0.3f, 0.7f), (0.75f, 1), (0.85f, 0)).Full(),
            Whistle(Line((0, 900), (0.5f, 620)), 0.5f).Times(0.3f).At(0.98f))),

        new("rabbit-squeaks", Effect, () => Mix(Squeak(0.13f, 900, 1350), Squeak(0.2f, 1300, 800).At(0.17f))),
        new("croc-snap", Effect,
            () => Mix(Struck(310, 0.14f, (1, 0.8f, 0.025f), (2.4f, 0.4f, 0.012f), (4.2f, 0.2f, 0.006f)), Clap(190).Times(0.5f))),

        new("castle-unfolds", Effect, () => Mix(
            Repeat(6, i => Pluck(Hz(((string[])["C4", "E4", "G4", "C5", "E5", "G5"])[i]), 0.9f, 0.5f, i + 1).At(0.09f * i)),
            Rustle(0.7f, 900, 3000).Times(0.25f),
            Repeat(3, i => Bell(Hz(((string[])["C6", "E6", "G6"])[i]), 1).Times(0.2f).At(0.55f + 0.08f * i))).Room(0.22f)),
        new("dragon-snore", Background, () => Mix(
            Throat(0.9f, Always(70), Always(300), Line((0, 600), (0.9f, 900)), 1500, 0.2f, 0.25f).Times(Swell(0.9f)).Full(),
            Tone(0.7f, Line((0, 420), (0.7f, 250))).Times(Swell(0.7f)).Times(0.25f).At(1))),
        new("dragon-fire", Effect, () => Mix(
            Voice(0.35f, 200, 330, 450, 1300).Times(0.8f), Noise(1.1f).Band(Line((0, 300), (0.2f, 1300), (1.1f, 500)), 0.8f).Low(2600)
                .Shape((0, 0), (0.08f, 1), (0.6f, 0.7f), (1.1f, 0)).Times(1.5f).At(0.32f),
            Repeat(12, i => Struck(700 + 900 * Chance(i), 0.05f, (1, 1, 0.008f)).Times(0.3f).At(0.4f + 0.08f * i * Chance(i + 9))))),

        new("mouse-pops-up", Background,
            () => Mix(Tone(0.09f, t => 380 + 9000 * t).Times(Decay(0.026f)), Squeak(0.14f, 1500, 2100).Times(0.7f).At(0.12f))),
        new("mouse-giggles", Background,
            () => Repeat(6, i => Squeak(0.08f, 1900 - 90 * i, 1600 - 90 * i).Times(1 - 0.1f * i).At(0.11f * i))),
        new("fiu", Effect, () => Slide(0.9f, 1500, 480)),
        new("fiu-backwards", Effect, () => Slide(0.9f, 480, 1500)),

        new("flutter", Effect, () => Repeat(7, i => Rustle(0.1f, 1100, 2300).Times(1 - 0.08f * i).At(0.12f * i)).Low(4000)),
        new("lamp-hello", Effect, () =>
            Mix(Voice(0.2f, 420, 400, 300, 900), Voice(0.34f, 430, 640, 320, 1000).At(0.26f), Bell(Hz("E6"), 0.9f).Times(0.06f).At(0.3f))
                .Room(0.12f)),
        new("moon-song", Effect, () => Mix(
            Repeat(5, i => Voice(i == 4 ? 0.8f : 0.42f, Hz(((string[])["G4", "E4", "G4", "E4", "C4"])[i]),
                Hz(((string[])["G4", "E4", "G4", "E4", "C4"])[i]), 380, 850).At(0.48f * i)),
            Bell(Hz("C6"), 1.2f).Times(0.12f), Bell(Hz("G5"), 1.2f).Times(0.12f).At(1.92f)).Room(0.3f)),
        new("twinkle", Effect, () => Repeat(8, i => Bell(Hz(((string[])["G5", "C6", "E6", "G6"])[i % 4]), 0.8f).Times(0.5f).At(0.11f * i))
            .Low(6000).Room(0.25f)),
        new("worm-slips", Effect, () => Tone(0.2f, Line((0, 700), (0.2f, 190))).Times(Decay(0.09f))),
        new("worm-hello", Effect, () => Mix(Tone(0.08f, t => 280 + 9000 * t).Times(Decay(0.026f)),
            Voice(0.16f, 640, 800, 380, 2300).Times(0.8f).At(0.12f), Voice(0.22f, 800, 600, 380, 2300).Times(0.8f).At(0.3f))),
        new("tongue", Effect, () =>
            Throat(0.5f, Line((0, 240), (0.5f, 200)), t => 500 + 250 * Sin(Tau * 13 * t), Always(1200), 2500, 0.1f).Times(Decay(0.2f))),
        new("pillow", Effect, () => Mix(Noise(0.25f).Low(700).Times(Decay(0.06f)), Rustle(0.3f, 900, 500).Times(0.25f))),
        new("owl", Effect, () => Mix(Voice(0.22f, 370, 400, 340, 760), Voice(0.55f, 410, 340, 340, 760).At(0.36f)).Room(0.3f)),
        new("drawer-1", Effect, () => Drawer("G4")), new("drawer-2", Effect, () => Drawer("E4")),
        new("drawer-3", Effect, () => Drawer("C4")),
        new("giraffe-grows", Effect, () => Slide(0.8f, 260, 900).Room(0.1f)),
        new("giraffe-shrinks", Effect, () => Slide(0.5f, 900, 260).Room(0.1f)),
        new("slipper-1", Effect, () => Smack(210)), new("slipper-2", Effect, () => Smack(290)),

        // What the books on the shelf are about.
        new("ship", Effect, () => Mix(Horn(0.35f), Horn(0.8f).At(0.45f)).Room(0.3f)),
        new("rooster", Effect,
            () => Mix(Crow(0.14f, 480, 620), Crow(0.14f, 560, 640).At(0.17f), Crow(0.62f, 900, 520).At(0.36f)).Room(0.12f)),
        new("frog", Effect, () => Mix(Croak(0.22f), Croak(0.34f).At(0.32f)).Room(0.1f)),
        new("ghost", Effect, () =>
            Throat(1.3f, t => 360 + 140 * Sin(PI * t / 1.3f) + 12 * Sin(Tau * 6 * t), Always(340), Always(780), 2200, 0.06f)
                .Times(Swell(1.3f)).Room(0.4f)),

        // What is heard from the stories outside the window.
        new("sea", Layer, () => Mix(
            Noise(12).Band(t => 330 + 120 * Sin(Tau * t / 6), 1).Times(t => 0.5f + 0.3f * Sin(Tau * t / 4)),
            Song(2.6f, 190, 330).Times(0.5f).At(1.5f), Song(2.2f, 300, 170).Times(0.4f).At(5),
            Repeat(14, i => Tone(0.09f, t => (300 + 500 * Chance(i)) * (1 + t * 11)).Times(Decay(0.03f)).Times(0.35f)
                .At(7 + 0.2f * i * Chance(i + 40)))).LoopInRoom(0.5f)),
        new("space", Layer, () => Mix(Tune(60, 12, """
            bell .3 C5:2 G5 D6:2 - A5:2 E6 G5:2 -
            bell .2 -:3 E6 -:3 C6 -:3 D6
            """), Tone(12, t => 130 + Sin(Tau * t / 3)).Times(t => 0.05f + 0.04f * Sin(Tau * t / 6))).LoopInRoom(0.5f)),
        new("jungle", Layer, () => Mix(
            Repeat(4, i => Squeak(0.12f, 1500 + 120 * i, 2200).Times(0.4f).At(0.8f + 0.2f * i)), Song(0.5f, 420, 620).Times(0.35f).At(3),
            Song(0.6f, 620, 400).Times(0.35f).At(3.6f),
            Repeat(18, i => Tone(0.04f, Always(3100 + 90 * (i % 3))).Times(Swell(0.04f)).Times(0.16f).At(5 + 0.07f * i)),
            Croak(0.3f).Times(0.3f).At(7.4f), Squeak(0.3f, 2300, 1300).Times(0.35f).At(9),
            Noise(12).Band(2600, 1).Times(t => 0.05f + 0.02f * Sin(Tau * t / 4))).LoopInRoom(0.4f)));

    /// <summary>
    /// Sixteen bars of three beats, 48 in all, last about 37.9 s at 76 a minute. The marimba has
    /// its full phrases, A4 B4 D5 and G4 C5 E5, in bars 8 and 16, where the bell rests. Its long
    /// rests span several bars, such as -:9 for three, so when a note moves, the part must still
    /// add up to 48 or the answers land on top of the tune.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Rooms/Bedroom/music",
        new Recipe("lullaby", SoundKind.Music, () => Tune(76, 48, """
            bell    .22 E5:2 G5 | D5:3 | C5:2 E5 | G4:3 | A4:2 C5 | E5:2 D5 | D5:3 | -:3 | E5:2 G5 | A5:2 G5 | E5:2 C5 | D5:3 | F5:2 E5
                | D5:2 B4 | C5:3 | -:3
            pluck   .35 C3 G3 E4 | G3 D4 B3 | A3 E4 C4 | E3 B3 G3 | F3 C4 A3 | C3 G3 E4 | G3 D4 B3 | G3 D4 F4 | C3 G3 E4 | F3 C4 A3
                | A3 E4 C4 | G3 D4 B3 | D3 A3 F4 | G3 D4 B3 | C3 G3 E4 | C3 G3 E4
            marimba .14 -:6 | -:2 E5 | -:3 | -:2 C5 | -:6 | A4 B4 D5 | -:3 | -:9 | -:2 A4 | -:6 | G4 C5 E5
            """).LoopInRoom(0.35f)));

    /// <summary>Paper that moves through the air.</summary>
    static float[] Rustle(float seconds, float from, float to) => Noise(seconds, (int)from).Band(Line((0, from), (seconds, to)), 1)
        .Times(Swell(seconds));

    /// <summary>
    /// A falling tone gives the body and a short noise burst the slap. The tone starts at twice the
    /// pitch and settles within about 0.1 s, so Clap(90) begins at 180 Hz. A lower pitch makes a
    /// heavier object: book-shut uses 90, book-caught 150.
    /// </summary>
    static float[] Clap(float pitch) => Mix(
        Tone(0.2f, t => pitch * (1 + Exp(-t * 35))).Times(Decay(0.045f)), Noise(0.08f).Band(1100, 0.8f).Times(Decay(0.015f)).Times(0.8f));

    /// <summary>
    /// The pitch glides while both resonances stay fixed; for a mouth that moves, as in boy-yawn,
    /// call Throat with lines instead. The points of the shape must stay in order, so seconds has
    /// to be more than about 0.043; the shortest call, 0.12 s, is well above. BathroomSounds has
    /// its own Voice with other closing values for Throat, so a change here does not reach it.
    /// </summary>
    static float[] Voice(float seconds, float from, float to, float open, float front) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(open), Always(front), 3000, 0.07f)
            .Shape((0, 0), (0.03f, 1), (seconds * 0.7f, 0.8f), (seconds, 0)).Full();

    /// <summary>
    /// A pure tone on a straight glide, up or down. Callers shape the character: mouse-giggles
    /// lowers both ends by 90 Hz each time, from 1900 down to 1600 at first and from 1450 down to
    /// 1150 at the sixth.
    /// </summary>
    static float[] Squeak(float seconds, float from, float to) => Tone(seconds, Line((0, from), (seconds, to))).Times(Swell(seconds));

    /// <summary>
    /// The pitch moves by equal ratios, not equal steps, so the slide sounds even to the ear. From
    /// 1500 to 480 Hz it passes about 849 halfway, where a straight line would be at 990. Both
    /// pitches must be above zero, since from is a divisor and the ratio is raised to a power.
    /// </summary>
    static float[] Slide(float seconds, float from, float to) => Whistle(t => from * Pow(to / from, t / seconds), seconds);

    /// <summary>
    /// The note tells the drawers apart: G4, E4 and C4 step down a C major chord from the first to
    /// the third. The sliding noise beneath is the same for all three.
    /// </summary>
    static float[] Drawer(string note) => Mix(Marimba(Hz(note), 0.7f), Noise(0.12f).Band(500, 1.5f).Times(Swell(0.12f)).Times(0.3f));

    /// <summary>
    /// Unlike Clap, the tone rises: over 0.14 s it reaches 1.7 times its start, so Smack(210) ends
    /// near 357 Hz. That upward flick keeps it light.
    /// </summary>
    static float[] Smack(float pitch) => Mix(
        Noise(0.12f).Band(900, 1).Times(Decay(0.025f)), Tone(0.14f, t => pitch * (1 + 5 * t)).Times(Decay(0.05f)).Times(0.8f));

    /// <summary>
    /// The two pitches, 98 and 147 Hz, stand 2 to 3, a fifth apart. They are mixed before shaping
    /// so that they swell and stop as one. The release is a fixed 0.1 s, not a share of the length,
    /// so seconds must be more than 0.16 to keep the points in order; the short blast of 0.35 s
    /// starts to fade at 0.25.
    /// </summary>
    static float[] Horn(float seconds) => Mix(Throat(seconds, Always(98), Always(260), Always(520), 1100, 0.03f),
        Throat(seconds, Always(147), Always(300), Always(600), 1300, 0.03f).Times(0.7f))
        .Shape((0, 0), (0.06f, 1), (seconds - 0.1f, 0.9f), (seconds, 0)).Full();

    /// <summary>
    /// The first resonance opens from 700 to 950 over the call, whichever way the pitch goes.
    /// Loudness holds until 80 percent of the length, later than in Voice, which gives a more
    /// abrupt end.
    /// </summary>
    static float[] Crow(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Line((0, 700), (seconds, 950)), Always(1900), 3200, 0.1f, 0.12f)
            .Shape((0, 0), (0.03f, 1), (seconds * 0.8f, 0.8f), (seconds, 0)).Full();

    /// <summary>
    /// The pitch rises by 60 Hz per second rather than to a fixed end, so longer croaks end higher:
    /// 0.22 s reaches about 88 Hz and 0.34 s about 95. In frog, the second one thus sounds like a
    /// question.
    /// </summary>
    static float[] Croak(float seconds) => Throat(seconds, t => 75 + 60 * t, Always(620), Always(1250), 2400, 0.05f, 0.1f)
        .Shape((0, 0), (0.03f, 1), (seconds * 0.8f, 0.8f), (seconds, 0)).Full();

    /// <summary>Somebody large, far away.</summary>
    static float[] Song(float seconds, float from, float to) =>
        Tone(seconds, t => from + (to - from) * Pow(Sin(PI * t / seconds / 2), 2) + 5 * Sin(Tau * 4 * t)).Times(Swell(seconds));
}
