/*
 * Synthesises the juice bar's effects, a rhythm for the blender and the samba it plays along with.
 * Book and Tunes name separate output folders, and their recipes are lambdas that compute nothing
 * until they are run. The samba takes its tempo from BeatsPerMinute, while the blender rhythm has
 * its times written out in seconds, so a new tempo means working those out again by hand.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class JuiceBarSounds
{
    /// <summary>Of the music and of all that plays along with it.</summary>
    const float BeatsPerMinute = 120;

    /// <summary>
    /// One note for each of the six guests in the burps recipe, which walks through it twice by
    /// index: first one after another, then all at once. It must hold at least as many notes as
    /// those repeats ask for, or the recipe throws when run.
    /// </summary>
    static readonly string[] chord = ["C3", "G3", "C4", "E4", "G3", "E3"];

    /// <summary>
    /// In blender-beat a beat at 120 per minute lasts 0.5 seconds, so four beats fill 2 and sixteen
    /// steps are 0.125 apart. Steps 2, 6, 10 and 14 are the louder, longer hits between the beats.
    /// The last hit ends at 1.975, so a silent layer of 2 seconds keeps the bar whole, and the fade
    /// from 1.96 brings its end to zero. The plucked notes and their start times are paired by
    /// index. In blooper, i / 2 is a whole-number division: the first two calls last 0.4 seconds
    /// and stop partway down their slide, and only the third lasts 0.7 and finishes it.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/JuiceBar/sounds",
        // Closing time: the ratchet, the cloth, and a yawn.
        new("blind", Effect, () => Mix(Repeat(9, i => Wood(500 - 25 * i).Times(0.5f).At(0.05f * i)), Whoosh(0.5f, 1500, 500),
            Voice(0.9f, 330, 180, 700, 1100).Times(0.5f).At(0.55f)).Room(0.12f)),
        new("take", Effect, () => Mix(Pop(420), Wood(640).Times(0.4f).At(0.05f))),
        new("hop", Effect, () => Tone(0.18f, Line((0, 300), (0.08f, 620), (0.18f, 420))).Times(Swell(0.18f))),
        new("decorated", Effect,
            () => Mix(Pop(700), Bell(Hz("E6"), 0.5f).Times(0.4f).At(0.06f), Bell(Hz("A6"), 0.5f).Times(0.4f).At(0.14f))),
        new("fruit-in", Effect, () => Mix(Tone(0.2f, Line((0, 620), (0.2f, 190))).Times(Decay(0.08f)), Pop(240).At(0.2f),
            Voice(0.16f, 150, 120, 400, 900).Times(0.7f).At(0.26f))),
        new("full", Effect, () => Repeat(2, i => Voice(0.26f, 170 - 20 * i, 130, 350, 800).At(0.3f * i))),
        new("toot", Effect, () => Throat(0.7f, Line((0, 330), (0.15f, 523), (0.5f, 587), (0.7f, 440)),
            Line((0, 500), (0.2f, 900), (0.7f, 600)), Always(1700), 2900, 0.04f, 0.04f)
            .Shape((0, 0), (0.05f, 1), (0.5f, 0.8f), (0.7f, 0)).Room(0.12f)),
        new("lever", Effect, () =>
            Mix(Repeat(5, i => Wood(380 + 70 * i).Times(0.6f).At(0.05f * i)), Bell(Hz("A5"), 0.6f).Times(0.5f).At(0.3f))),
        // A motor with fruit between its knives.
        new("squeeze", Background, () => Mix(
            Tone(0.95f, t => 92 + 14 * Sin(Tau * 4 * t)).Times(0.7f),
            Noise(0.95f, 9).Band(Line((0, 500), (0.5f, 1100), (0.95f, 600)), 1.5f).Times(t => 0.6f + 0.4f * Sin(Tau * 16 * t)))
            .Low(1800).Shape((0, 0), (0.08f, 1), (0.85f, 1), (0.95f, 0))),
        // One bar, exactly.
        new("blender-beat", SoundKind.Music, () => Mix(Make(2, Always(0)),
            Repeat(16, i => Noise(0.1f, i + 2).Band(i % 4 == 2 ? 1900 : 3300, 1).Times(Decay(i % 4 == 2 ? 0.05f : 0.02f))
                .Times(i % 4 == 2 ? 1.2f : 0.6f).At(0.125f * i)),
            Repeat(4, i => Thump(i % 2 == 0 ? 78 : 98).At(0.5f * i)),
            Repeat(6, i => Pluck(Hz(new[] { "A2", "A3", "G3", "A2", "C4", "A3" }[i]), 0.2f).Times(0.5f)
                .At(new[] { 0, 0.375f, 0.5f, 1, 1.375f, 1.625f }[i]))).Shape((0, 1), (1.96f, 1), (2, 0))),
        new("pour", Effect, () => Repeat(12, i => Tone(0.1f, t => 330 + 38 * i + 2600 * t).Times(Decay(0.035f))
            .Times(0.8f + 0.2f * Chance(i)).At(0.07f * i + 0.02f * Chance(i + 5)))),
        new("guest", Effect, () => Mix(Bell(Hz("E6"), 0.8f), Bell(Hz("C6"), 1).At(0.16f)).Room(0.12f)),
        new("served", Effect, () => Mix(Marimba(Hz("C5"), 0.4f), Marimba(Hz("E5"), 0.4f).At(0.09f), Marimba(Hz("G5"), 0.4f).At(0.18f),
            Marimba(Hz("C6"), 0.6f).At(0.27f)).Room(0.1f)),
        new("slurp", Effect, () => Mix(Noise(1.1f, 5).Band(Line((0, 700), (1.1f, 2500)), 3)
            .Times(t => Swell(1.1f)(t) * (0.6f + 0.4f * Sin(170 * t))), Voice(0.4f, 260, 330, 650, 1100).Times(0.8f).At(1.2f))),
        new("wrong", Effect, () => Mix(Noise(0.25f, 5).Band(1300, 3).Times(Swell(0.25f)).Times(0.6f),
            Voice(0.2f, 300, 330, 500, 1500).At(0.25f), Voice(0.5f, 330, 190, 700, 1100).At(0.46f)).Room(0.08f)),
        new("giggle", Effect, () => Repeat(4, i => Voice(0.11f, 390 + 30 * (i % 2), 340, 550, 1600).Times(1 - 0.15f * i).At(0.14f * i))),
        new("gulp", Effect, () => Mix(Tone(0.22f, Line((0, 420), (0.12f, 130), (0.22f, 260))).Times(Swell(0.22f)), Pop(180).At(0.24f),
            Burp("C3", 0.3f, 3).Times(0.5f).At(0.5f))),
        new("snap", Effect, () => Mix(Wood(900), Wood(560).At(0.04f), Wood(820).Times(0.6f).At(0.2f))),
        new("horn", Effect, () => Repeat(2, i => Accordion(Hz("G3"), 0.35f + 0.3f * i).At(0.45f * i)).Low(1400)),
        new("drops", Effect, () => Repeat(5, i => Tone(0.09f, t => 520 + 110 * i + 4200 * t).Times(Decay(0.03f)).At(0.12f * i))),
        new("count", Effect, () => Mix(Pop(500), Marimba(Hz("A4"), 0.25f).Times(0.6f))),
        new("blooper", Effect,
            () => Repeat(3, i => Throat(0.4f + 0.3f * (i / 2), Line((0, 300 - 40 * i), (0.7f, 210 - 40 * i)), Always(420), Always(900))
                .Times(Swell(0.4f + 0.3f * (i / 2))).At(0.42f * i))),
        // Six guests from the left, and then all of them.
        new("burps", Effect, () => Mix(
            Repeat(6, i => Burp(chord[i], 0.24f, i).At(0.26f * i)),
            Repeat(6, i => Burp(chord[i], 1.1f, i + 10).Times(0.6f).At(1.75f))).Room(0.12f)));

    /// <summary>
    /// Sixteen bars of four beats make the 64 beats given to Tune, 32 seconds at this tempo. A note
    /// without a length counts one beat, a dash is a rest, and a plus joins notes struck together.
    /// When editing, keep each bar's lengths adding up to 4 in every voice: in the melody's first
    /// bar 0.5 + 1 + 0.5 + 0.5 + 1.5 does. Otherwise that voice drifts against the others from
    /// there on.
    /// </summary>
    public static readonly RecipeBook Tunes =
        new("src/Games/JuiceBar/music", new Recipe("juice-samba", SoundKind.Music, () => Tune(BeatsPerMinute, 64, """
        bass      .6  A2:1.5 E3:.5 A2 E3 | A2:1.5 E3:.5 A2 E3 | D3:1.5 A2:.5 D3 A2 | E3:1.5 B2:.5 E3 B2 | A2:1.5 E3:.5 A2 E3
            | A2:1.5 E3:.5 A2 E3 | D3:1.5 A2:.5 E3 B2 | A2:1.5 E3:.5 A2 - | F2:1.5 C3:.5 F2 C3 | C3:1.5 G2:.5 C3 G2 | D3:1.5 A2:.5 D3 A2
            | E3:1.5 B2:.5 E3 B2 | F2:1.5 C3:.5 F2 C3 | C3:1.5 G2:.5 C3 G2 | D3:1.5 A2:.5 E3 B2 | A2:1.5 E3:.5 A2 -
        pluck     .28 - C4+E4:.5 C4+E4:1 C4+E4:1.5 | - C4+E4:.5 C4+E4:1 C4+E4:1.5 | - D4+F4:.5 D4+F4:1 D4+F4:1.5
            | - D4+G#4:.5 D4+G#4:1 D4+G#4:1.5 | - C4+E4:.5 C4+E4:1 C4+E4:1.5 | - C4+E4:.5 C4+E4:1 C4+E4:1.5 | - D4+F4:.5 D4+F4:1 D4+G#4:1.5
            | - C4+E4:.5 C4+E4:1 C4+E4:1.5 | - C4+F4:.5 C4+F4:1 C4+F4:1.5 | - C4+E4:.5 C4+E4:1 C4+E4:1.5 | - D4+F4:.5 D4+F4:1 D4+F4:1.5
            | - D4+G#4:.5 D4+G#4:1 D4+G#4:1.5 | - C4+F4:.5 C4+F4:1 C4+F4:1.5 | - C4+E4:.5 C4+E4:1 C4+E4:1.5 | - D4+F4:.5 D4+F4:1 D4+G#4:1.5
            | - C4+E4:.5 C4+E4:1 C4+E4:1.5
        marimba   .4  E5:.5 - A4:.5 C5:.5 E5:1.5 | D5:.5 C5:.5 - A4:1.5 -:.5 | F5:.5 - D5:.5 A4:.5 F5:1.5 | E5:.5 D5:.5 B4:2 -
            | E5:.5 - A4:.5 C5:.5 E5:1.5 | G5:.5 E5:.5 - C5:1.5 -:.5 | D5:.5 F5:.5 A5 G#5:.5 E5:1.5 | A5:3 - | A5:.5 - F5:.5 C5:.5 A5:1.5
            | G5:.5 E5:.5 - C5:1.5 -:.5 | F5:.5 - D5:.5 A4:.5 F5:1.5 | E5:.5 G#5:.5 B5:2 - | A5:.5 - F5:.5 C5:.5 A5:1.5
            | G5:.5 E5:.5 - C5:1.5 -:.5 | D5:.5 F5:.5 E5 B4:.5 G#4:1.5 | A4:3 -
        """)));

    /// <summary>
    /// The pitch climbs by 340 over the 0.1 seconds whatever it starts from: 420 ends at 760, and
    /// 180 at 520. Low pops therefore bend much further by ear than high ones.
    /// </summary>
    static float[] Pop(float pitch) => Tone(0.1f, t => pitch + 3400 * t).Times(Decay(0.035f));

    /// <summary>
    /// The mouth is widest at 30 percent of the length and the fade starts at 75 percent, so short
    /// and long burps keep one outline: 0.072 and 0.18 seconds for a burp of 0.24. The seed shifts
    /// the phase of the 1.2 percent wobble and also goes to Throat, so guests who share a note, or
    /// sing it again in the final chorus, don't sound alike.
    /// </summary>
    static float[] Burp(string note, float seconds, int seed) => Throat(seconds, t => Hz(note) * (1 + 0.012f * Sin(Tau * 9 * t + seed)),
        Line((0, 380), (seconds * 0.3f, 760), (seconds, 480)), Line((0, 900), (seconds * 0.3f, 1250), (seconds, 850)), 2500,
        0.1f, 0.07f, seed + 1)
        .Low(2400).Shape((0, 0), (0.04f, 1), (seconds * 0.75f, 0.8f), (seconds, 0));
}
