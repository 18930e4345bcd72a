/*
 * Makes the sandbox room's sounds, and one tune for it, from synthesised notes, noise and voices.
 * Each recipe holds a lambda that calls the private helpers at the bottom, places their results in
 * time with At and mixes them into one array; nothing is computed until Make is called. Effects
 * and music sit in two books because a RecipeBook has a single folder. Both are public static
 * fields, which is how RecipeBook.All finds them.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Voice here takes four arguments and derives its upper resonance from the opening, so its calls
/// can't be copied to a class whose Voice takes five.
/// </summary>
static class SandboxSounds
{
    /// <summary>
    /// Offsets given to At count from the start of the whole sound, so a longer first part means
    /// moving those after it: in elephant-falls the cry lasts 0.4, the thud comes at 0.45 and the
    /// bells from 0.65. In sand-crumbles the 26 grains ask Chance for 0 to 25 for pitch and 40 to
    /// 65 for timing, so the two don't share inputs until there are more than 40 grains. The f in i
    /// / 30f keeps the division from rounding to zero; the last grain still has a sixth of the
    /// level.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Rooms/Sandbox/sounds",
        new("squirrel-wee", Effect, () => Voice(0.75f, 620, 1300, 550).Room(0.2f)),
        new("squirrel-laughs", Effect, () => Repeat(4, i => Voice(0.1f, 950 - 60 * i, 760 - 50 * i, 800).At(0.13f * i)).Room(0.15f)),
        new("mud-splash", Effect, () => Mix(Tone(0.35f, t => 160 * Exp(-t * 4)).Times(Decay(0.1f)),
            Noise(0.5f).Band(Line((0, 350), (0.1f, 1100), (0.5f, 400)), 0.8f).Low(2400).Shape((0, 0), (0.03f, 1), (0.2f, 0.4f), (0.5f, 0)),
            Repeat(4, i => Drop(240 + 160 * Chance(i)).Times(0.6f).At(0.3f + 0.08f * i)))),
        new("shower", Background, () => Mix(Creak(0.3f, 300, 420).Times(0.4f),
            Noise(2.3f).Band(2600, 0.5f).Shape((0, 0), (0.3f, 1), (1.9f, 1), (2.3f, 0)).Times(0.5f),
            Repeat(20, i => Drop(700 + 900 * Chance(i)).Times(0.25f).At(0.3f + 0.09f * i)))),

        new("form-1", Effect, () => Form("C5")), new("form-2", Effect, () => Form("E5")), new("form-3", Effect, () => Form("G5")),
        new("form-4", Effect, () => Form("A5")),
        new("sand-falls-out", Effect, () => Mix(Tone(0.13f, t => 170 * (1 + Exp(-t * 40))).Times(Decay(0.035f)),
            Noise(0.2f).Band(2600, 0.8f).Times(Decay(0.04f)).Times(0.6f))),
        new("sand-crumbles", Effect, () => Repeat(26, i => Noise(0.06f, i + 1).Band(1500 + 2200 * Chance(i), 1.2f).Times(Decay(0.014f))
            .Times(1 - i / 30f).At(0.022f * (i + Chance(i + 40)))).Low(5000)),

        new("horse-neighs", Effect,
            () => Throat(0.8f, t => 620 - 260 * t + 60 * Sin(Tau * 11 * t), Always(800), Always(1900), 3000, 0.1f, 0.1f)
                .Shape((0, 0), (0.04f, 1), (0.5f, 0.8f), (0.8f, 0)).Full().Room(0.15f)),
        new("horse-boings", Effect, () => Tone(1, t => 150 + 90 * Exp(-t * 2.5f) * Sin(Tau * 8 * t)).Times(Decay(0.3f))),
        new("rushes", Background,
            () => Repeat(24, i => Noise(0.09f, i + 1).Band(1900 + 2000 * Chance(i), 1.5f).Times(Swell(0.09f)).At(0.02f * i)).Low(5000)),
        new("duck", Effect, () => Repeat(3, i => Throat(0.17f, Line((0, 300), (0.17f, 240)), Always(780), Always(1500), 2600, 0.06f, 0.25f)
            .Shape((0, 0), (0.02f, 1), (0.12f, 0.7f), (0.17f, 0)).Full().At(0.24f * i)).Room(0.15f)),

        new("rope-whoosh", Background, () => Noise(0.45f).Band(Line((0, 500), (0.22f, 1500), (0.45f, 500)), 1.4f).Times(Swell(0.45f))),
        new("rope-ticks", Effect, () => Mix(Marimba(Hz("C4"), 0.3f), Noise(0.07f).Band(1900, 0.8f).Times(Decay(0.015f)))),
        new("elephant-jumps", Effect,
            () => Mix(Tone(0.4f, t => 180 + 420 * t).Times(Decay(0.12f)), Marimba(Hz("G4"), 0.5f).Times(0.6f).At(0.05f))),
        new("elephant-falls", Effect, () => Mix(Voice(0.4f, 330, 190, 700),
            Tone(0.35f, t => 80 * (1 + Exp(-t * 25))).Times(Decay(0.08f)).At(0.45f),
            Repeat(3, i => Bell(Hz(i == 1 ? "E6" : "C6"), 0.5f).Times(0.25f).At(0.65f + 0.12f * i))).Room(0.15f)),

        new("sun", Effect, () =>
            Mix(Whistle(t => 800 * Exp(-t), 0.9f), Drop(400).At(0.95f), Whistle(t => 330 + 700 * t, 0.8f).At(1.6f)).Room(0.2f)),
        new("surf", Background, () => Mix(Waves(),
            Repeat(3, i => Throat(0.35f, Line((0, 900), (0.12f, 1150), (0.35f, 780)), Always(900), Always(1900), 3000, 0.05f, 0.1f)
                .Times(Swell(0.35f)).Full().Times(0.2f).At(3 + 0.45f * i))).Room(0.3f)),
        new("surf-at-night", Background, () => Waves().Low(900)));

    /// <summary>A ukulele, a shell to blow and nothing to do.</summary>
    public static readonly RecipeBook Tunes = new("src/Rooms/Sandbox/music",
        new Recipe("hammock", SoundKind.Music, () => Tune(88, 48, """
            pluck   .36 C4+E4+G4 - E4+G4 C4+E4 | C4+E4+G4 - E4+G4 C4+E4 | F4+A4+C5 - A4+C5 F4+A4 | C4+E4+G4 - E4+G4 C4+E4
                | G4+B4+D5 - B4+D5 G4+B4 | F4+A4+C5 - A4+C5 F4+A4 | C4+E4+G4 - E4+G4 C4+E4 | G4+B4+D5 - G4+B4:2 | A4+C5+E5 - C5+E5 A4+C5
                | F4+A4+C5 - A4+C5 F4+A4 | G4+B4+D5 - B4+D5 G4+B4 | C4+E4+G4 - E4+G4:2
            bass    .5  C3:2 G2:2 | C3:2 G2:2 | F2:2 C3:2 | C3:2 G2:2 | G2:2 D3:2 | F2:2 C3:2 | C3:2 G2:2 | G2:4 | A2:2 E3:2 | F2:2 C3:2
                | G2:2 D3:2 | C3:4
            whistle .1  E5:3 G5 | C6:2 G5:2 | A5:3 C6 | G5:4 | D5:3 G5 | F5:2 A5:2 | G5:4 | -:4 | C6:3 A5 | F5:2 A5:2 | G5:2 D5:2 | C5:4
            """).LoopInRoom(0.3f)));

    /// <summary>
    /// The opening curve starts at 70% of open, is full at 40% of the length and closes to 75%:
    /// Voice(0.4f, 330, 190, 700) goes 490, 700 at 0.16, then 525, under a fixed 1900. The Shape
    /// points only stay in order while seconds * 0.7 exceeds 0.03, so keep calls longer than about
    /// 0.043 seconds; the shortest here is 0.1.
    /// </summary>
    static float[] Voice(float seconds, float from, float to, float open) => Throat(seconds, Line((0, from), (seconds, to)),
        Line((0, open * 0.7f), (seconds * 0.4f, open), (seconds, open * 0.75f)),
        Always(1200 + open), 3200, 0.05f).Shape((0, 0), (0.03f, 1), (seconds * 0.7f, 0.75f), (seconds, 0)).Full();

    /// <summary>
    /// Rises by an octave over its length, so Drop(400) ends at 800. The divisor has to equal the
    /// tone's length, or the rise stops short of the octave or overshoots it.
    /// </summary>
    static float[] Drop(float pitch) => Tone(0.11f, t => pitch * (1 + t / 0.11f)).Times(Decay(0.028f));

    /// <summary>
    /// The four form recipes differ only in their note, so a change to the short noise at the front
    /// is heard in all of them.
    /// </summary>
    static float[] Form(string note) => Mix(Marimba(Hz(note), 0.5f), Noise(0.06f).Band(1200, 1).Times(Decay(0.012f)));

    /// <summary>
    /// Swell spans the whole length, so unlike Voice it has no fixed attack that a short call could
    /// overrun. The shower plays it for 0.3 seconds, just until the water noise reaches full level
    /// and the drops begin.
    /// </summary>
    static float[] Creak(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(700), Always(1500), 2500, 0.02f, 0.25f).Times(Swell(seconds)).Full();

    /// <summary>Begins and ends between two waves.</summary>
    static float[] Waves() => Noise(10).Band(t => 500 + 900 * Pow(Sin(PI * t / 5), 2), 0.5f)
        .Times(t => 0.05f + 0.6f * Pow(Sin(PI * t / 5), 4));
}
