/*
 * Crosses a table of four characters with a table of things to say, and makes one recipe for each
 * character, line and variant that fit together. When a recipe runs, the line's Say builds the
 * sound for that character, the character's Through colours the whole of it, and Room comes last.
 * Most spoken lines go through Tune, Laugh or Syllable down to Voice, which turns shares of length
 * and pitch into seconds and Hz. The small noises, such as Squish and Pop, take no character, so
 * Through alone tells the goos apart there.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>The voices of the four goos. A file is called who-set-number; the game picks any number of a set.</summary>
static class GooSounds
{
    /// <param name="Pitch">In Hz, when calm.</param>
    /// <param name="Throat">Above 1 it is small and bright.</param>
    /// <param name="Time">How long everything takes.</param>
    record Goo(string Name, float Pitch, float Throat, float Time, float Breath, float Rough, Func<float[], float[]> Through);

    /// <param name="Only">Whose it is alone.</param>
    record Line(string Set, int Count, Func<Goo, int, float[]> Say, string? Only = null);

    /// <summary>
    /// Through gets the finished line, squishes and thumps included, not just the voice. For bouncy
    /// the spring is made as long as the sound itself, by dividing the sample count by the rate.
    /// For gooey the loudness wavers between 0.44 and 1, which is 0.72 plus or minus 0.28. For
    /// sticky the sound is moved 0.03 s back so that the smack is heard first. This array must stay
    /// above Book, whose initializer reads it.
    /// </summary>
    static readonly Goo[] goos =
    [
        new("bouncy", 400, 1.15f, 0.85f, 0.03f, 0.01f, sound => Mix(sound, Spring(sound.Length / (float)Synth.Rate).Times(0.16f))),
        new("gooey", 250, 0.95f, 1.25f, 0.08f, 0.02f, sound => sound.Times(t => 0.72f + 0.28f * Sin(Tau * (17 + 4 * Sin(9 * t)) * t))),
        new("sticky", 510, 1.25f, 0.95f, 0.06f, 0.01f, sound => Mix(Smack(3).Times(0.35f), sound.At(0.03f))),
        new("sturdy", 125, 0.72f, 1.1f, 0.07f, 0.07f, sound => Mix(sound, sound.Low(300).Times(0.7f))),
    ];

    /// <summary>
    /// Say gets i from 0 to Count - 1, and the formulas simply go on if Count is raised, so check
    /// their far end. For touch, i = 3 ends the pitch at 1.25 + 0.45 = 1.7 times the goo's own and
    /// opens the mouth to 700 - 270 = 430. Only must match a Name in goos letter for letter, or the
    /// line yields no recipe and no error. Like goos, this must stay above Book.
    /// </summary>
    static readonly Line[] lines =
    [
        new("touch", 4, (who, i) => Mix(Squish(i).Times(0.5f), Syllable(who, 0.2f, 1, 1.25f + 0.15f * i, 700 - 90 * i, 1300 + 250 * i))),
        new("goalwait", 2, (who, i) => Tune(who, i == 0 ? [1, 1.26f, 1.5f] : [1.5f, 1.26f, 1.5f], 0.17f)),
        new("disgust", 1, (who, _) =>
            Voice(who, 0.5f, [(0, 1.1f), (0.2f, 1.3f), (1, 0.6f)], [(0, 250), (0.25f, 800), (1, 600)], [(0, 900), (1, 1800)])),
        new("wall", 3, (who, i) => Mix(Thump(90 + 20 * i).Times(0.6f), Syllable(who, 0.14f, 1.2f - 0.1f * i, 0.85f, 620, 1000 + 150 * i))),
        new("boulder", 1, (who, _) =>
            Voice(who, 0.7f, [(0, 0.8f), (0.6f, 1.1f), (1, 0.7f)], [(0, 300), (0.6f, 550), (1, 400)], [(0, 800), (1, 950)]), "sturdy"),
        new("crystal", 1, (who, _) => Mix(Tune(who, [1, 1.5f, 2], 0.12f), Bell(1568, 0.9f).Times(0.2f).At(0.25f))),
        new("narrow", 2, (who, i) =>
            Voice(who, 0.65f, [(0, 1.2f), (0.5f, 1.6f + 0.2f * i), (1, 1.4f)], [(0, 260), (1, 330)], [(0, 1900), (1, 2300)])),
        new("stun", 1, (who, _) => Repeat(4, i => Syllable(who, 0.24f, 1.5f - 0.2f * i, 1.1f - 0.16f * i, 600, 1000).At(0.19f * i))),
        new("start", 1, (who, _) => Tune(who, [1, 1.5f], 0.2f)),
        new("fireout", 1, (who, _) => Mix(Hiss(0.7f), Syllable(who, 0.4f, 1.3f, 0.7f, 450, 850).At(0.2f)), "sticky"),
        new("web", 1, (who, _) => Voice(who, 0.55f, [(0, 1.3f), (0.2f, 1.9f), (1, 1.7f)], [(0, 400), (1, 700)], [(0, 1400), (1, 1900)])),
        new("goo", 3, (who, i) => Mix(Squish(i + 7), Syllable(who, 0.17f, 1 + 0.2f * i, 1.4f, 500 + 100 * i, 900 + 400 * i).At(0.04f))),
        new("button", 2, (who, i) => Tune(who, i == 0 ? [1.2f, 1.6f] : [1, 1, 1.5f], 0.11f)),
        new("putout", 1, (who, _) => Mix(Hiss(0.5f), Tune(who, [0.9f, 1.2f], 0.22f).At(0.25f)), "gooey"),
        new("ignite", 1, (who, _) => Mix(Whoosh(0.4f, 300, 1500), Syllable(who, 0.5f, 1, 1.9f, 800, 1500).At(0.1f)), "sticky"),
        new("broken", 1, (who, _) => Tune(who, [1, 1.26f, 1.5f, 2], 0.13f)),
        new("clear", 2, (who, i) => Tune(who, i == 0 ? [1, 1.26f, 1.5f, 2, 1.5f, 2] : [1.5f, 1.5f, 2, 1.26f, 2], 0.15f)),
        new("hop", 2, (_, i) => Mix(Squish(i + 3).Times(0.7f), Pop(i + 2).Times(0.5f).At(0.05f))),
        new("stunned", 1, (_, _) => Mix(Spring(0.6f), Thump(120).Times(0.8f))),
        new("giggle", 3, (who, i) => Laugh(who, 3 + i % 2, 1.3f + 0.12f * i, 350 + 80 * i)),
        new("laugh", 3, (who, i) => Laugh(who, 6 + i, 1.5f + 0.1f * i, 800)),
        new("surprise", 2, (who, i) => Mix(Pop(i), Syllable(who, 0.15f, 1.1f, 2.1f + 0.2f * i, 420, 850).At(0.05f))),
        new("hello", 2, (who, i) => Tune(who, i == 0 ? [1.5f, 1.19f] : [1.19f, 1.5f], 0.18f)),
        new("yawn", 1, (who, _) =>
            Voice(who, 1.5f, [(0, 0.9f), (0.4f, 1.4f), (1, 0.6f)], [(0, 350), (0.4f, 950), (1, 400)], [(0, 1000), (0.4f, 1300), (1, 800)])),
        new("snore", 1, (who, _) => Mix(
            Noise(1).Band(Line((0, 350 * who.Throat), (1, 800 * who.Throat)), 3).Shape((0, 0), (0.2f, 0.5f), (0.8f, 1), (1, 0)),
            Syllable(who, 0.8f, 0.62f, 0.5f, 300, 700).Times(0.35f).At(1.2f)).Times(0.5f)),
    ];

    /// <summary>
    /// The query runs while the class is initialized, and static fields are set from top to bottom,
    /// so goos or lines placed below this would still be null. The lambdas run later, each with its
    /// own who, line and i. Numbers in names start at 1: touch with Count 4 gives bouncy-touch-1 to
    /// bouncy-touch-4. Snore alone is marked Background.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Goos/Characters/sounds",
        [
            .. from who in goos
               from line in lines
               where line.Only is null || line.Only == who.Name
               from i in Enumerable.Range(0, line.Count)
               select new Recipe($"{who.Name}-{line.Set}-{i + 1}", line.Set == "snore" ? Background : Effect,
                   () => who.Through(line.Say(who, i)).Room(0.08f)),
        ]);

    /// <summary>Sung without words, on shares of its own pitch.</summary>
    static float[] Tune(Goo who, float[] pitches, float beat) => Repeat(pitches.Length, i =>
        Syllable(who, beat * (i == pitches.Length - 1 ? 2 : 1.1f), pitches[i] * 0.96f, pitches[i], 450 + 150 * (i % 2),
            1000 + 300 * (i % 3)).At(i * beat * who.Time));

    /// <summary>
    /// Each ha lasts 0.12 and starts 0.135 after the one before, both stretched by who.Time, so a
    /// short gap remains. Syllable stretches its own length, but At needs the factor here. Pitch
    /// sinks by 0.04 of from each time; at i = 7 it runs from 0.72 to 0.52 of it. From i = 20 the
    /// end pitch would no longer be above zero.
    /// </summary>
    static float[] Laugh(Goo who, int times, float from, float open) => Repeat(times, i =>
        Syllable(who, 0.12f, from * (1 - 0.04f * i), from * (0.8f - 0.04f * i), open, 1500).At(0.135f * i * who.Time));

    /// <summary>
    /// Pitch glides straight from one share to the other, while the mouth starts at 0.65 of open,
    /// is widest at 35% of the length and closes to 0.75.
    /// </summary>
    static float[] Syllable(Goo who, float seconds, float from, float to, float open, float front) =>
        Voice(who, seconds, [(0, from), (1, to)], [(0, open * 0.65f), (0.35f, open), (1, open * 0.75f)], [(0, front), (1, front * 0.95f)]);

    /// <summary>Times are shares of its length, pitches shares of its own.</summary>
    static float[] Voice(Goo who, float seconds, (float, float)[] pitch, (float, float)[] open, (float, float)[] front)
    {
        // The caller's seconds are for a goo with Time 1; a yawn of 1.5 takes gooey 1.875 s.
        float length = seconds * who.Time;
        // Turns shares into real units. In gooey's yawn the pitch point (0.4, 1.4) becomes 0.75 s
        // and 1.4 * 250 = 350 Hz.
        Curve Over((float Time, float Value)[] points, float factor) =>
            Synth.Line([.. points.Select(p => (p.Time * length, p.Value * factor))]);
        // Pitch follows who.Pitch, but the mouth curves follow who.Throat, so a small goo can be
        // bright without being higher. The rise takes 0.025 s, or a fifth of the length when that
        // is shorter: a laugh by bouncy lasts 0.102 s and rises in 0.0204.
        return Throat(length, Over(pitch, who.Pitch), Over(open, who.Throat), Over(front, who.Throat), 2900 * who.Throat,
            who.Breath, who.Rough)
            .Shape((0, 0), (Min(0.025f, length * 0.2f), 1), (length * 0.65f, 0.8f), (length, 0)).Full();
    }

    /// <summary>Wet dough between fingers.</summary>
    static float[] Squish(int seed) => Mix(
        Noise(0.13f, seed + 1).Band(Synth.Line((0, 500 + 60 * seed), (0.06f, 1500), (0.13f, 600)), 4).Times(Swell(0.13f)).Times(2),
        Tone(0.12f, t => 170 + 1500 * t).Times(Swell(0.12f)).Times(0.6f));

    /// <summary>
    /// Here seed sets the pitch, not a noise: each step adds 60 Hz, and the tone climbs by 468 Hz
    /// in its 0.09 s. Pop(3) goes from 440 to 908.
    /// </summary>
    static float[] Pop(int seed) => Tone(0.09f, t => 260 + 60 * seed + 5200 * t).Times(Decay(0.025f));

    /// <summary>
    /// The decay is far shorter than the 0.05 s of noise, which leaves a click rather than a hiss.
    /// </summary>
    static float[] Smack(int seed) => Noise(0.05f, seed).Band(1900, 3).Times(Decay(0.009f));

    /// <summary>
    /// Full loudness is reached after 1/60 s, which softens the start. Exp then brings it to about
    /// 0.03 at 0.5 s, so a much shorter hiss would be cut off while still loud.
    /// </summary>
    static float[] Hiss(float seconds) => Noise(seconds, 5).High(2500).Times(t => Min(1, t * 60) * Exp(-t * 7)).Times(0.5f);

    /// <summary>
    /// The pitch swings 13 times a second around 190 Hz, at first by up to 60, and settles as
    /// Exp(-5 * t) shrinks. Loudness rises within 1/90 s and is down to about 0.03 after 0.6 s.
    /// </summary>
    static float[] Spring(float seconds) => Tone(seconds, t => 190 + 60 * Sin(Tau * 13 * t) * Exp(-5 * t))
        .Times(t => Min(1, t * 90) * Exp(-6 * t));
}
