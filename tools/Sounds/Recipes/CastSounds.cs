/*
 * Gives every speaker every cry by crossing two tables, seven speakers and nine cries, into 63
 * recipes named like "nuli-joy". A cry is written once, in shares of a speaker's pitch, throat and
 * time, and Voice turns those shares into hertz and seconds for Throat. Finish then adds what is
 * peculiar to the speaker and a little room. A new row in either table therefore brings a whole
 * set of new sounds.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>What each of the cast utters without words. What they say in words is in "voices.txt" beside the sounds.</summary>
static class CastSounds
{
    /// <param name="Pitch">In Hz, when calm.</param>
    /// <param name="Throat">1 is a child's; above 1 it is smaller and all vowels are brighter.</param>
    /// <param name="Time">How long everything takes.</param>
    record Speaker(string Name, float Pitch, float Throat, float Time, float Breath = 0.06f, float Rough = 0.01f,
        Func<float[], float[]>? Through = null);

    /// <summary>
    /// Through works on a finished cry. For "tirra" it mixes in a copy that swings 27 times a
    /// second, so loudness moves between half and one and a half; "rassel" is chopped 70 times a
    /// second and doubled 7 ms later.
    /// </summary>
    static readonly Speaker[] speakers =
    [
        new("nuli", 330, 1, 1),
        new("tirra", 470, 1.12f, 0.9f, Through: sound => Mix(sound, sound.Times(t => 0.5f * Sin(Tau * 27 * t)))),
        new("pytt", 620, 1.35f, 0.72f, Rough: 0.03f),
        new("dovre", 92, 0.62f, 1.45f, 0.1f, 0.05f),
        new("eldur", 240, 0.92f, 1.05f, 0.05f, 0.09f),
        new("rassel", 210, 0.85f, 1, 0.01f, 0,
            sound => Mix(sound.Times(t => Sin(Tau * 70 * t) > 0 ? 1 : 0.25f), sound.At(0.007f).Times(0.8f))),
        new("silke", 400, 1.08f, 1.25f, 0.3f, 0.01f, sound => sound.High(250).Room(0.5f, 1.4f)),
    ];

    /// <summary>
    /// Voice multiplies its length by who.Time itself, but At and Noise do not, so here they must
    /// be given it by hand. For "dovre" a syllable of joy lasts 0.19 s and the next begins after
    /// 0.22 s; with the bare 0.155 s they would run into one another.
    /// </summary>
    static readonly (string Feeling, Func<Speaker, float[]> Cry)[] cries =
    [
        ("joy", who => Repeat(6, i => Voice(who, 0.13f, 1.5f - 0.09f * i, 1.2f - 0.09f * i, 820, 1500).At(0.155f * i * who.Time))),
        ("fondness", who => Voice(who, 0.85f, [(0, 1), (0.35f, 1.35f), (1, 0.95f)], [(0, 280), (1, 300)], [(0, 950), (1, 1100)])),
        ("surprise", who => Voice(who, 0.42f, [(0, 1), (0.3f, 1.9f), (1, 1.6f)], [(0, 380), (0.4f, 640), (1, 520)], [(0, 800), (1, 950)])),
        ("sadness", who => Voice(who, 1, [(0, 1.25f), (0.25f, 1.3f), (1, 0.72f)], [(0, 450), (1, 340)], [(0, 900), (1, 720)])),
        ("disgust", who => Voice(who, 0.62f, [(0, 1.1f), (0.2f, 1.25f), (1, 0.62f)], [(0, 240), (0.14f, 260), (0.26f, 800), (1, 620)],
            [(0, 900), (0.26f, 1850), (1, 1700)])),
        ("silliness", who => Repeat(7, i => Voice(who, 0.12f, i % 2 == 0 ? 1 : 1.5f, i % 2 == 0 ? 1.3f : 1.1f, i % 2 == 0 ? 280 : 620, 850)
            .At(0.125f * i * who.Time))),
        ("appetite", who => Voice(who, 0.55f, [(0, 0.95f), (1, 1.3f)], [(0, 320), (0.3f, 900), (1, 950)], [(0, 1100), (1, 1450)])),
        ("chewing", who => Repeat(4, i => Mix(
            Voice(who, 0.24f, [(0, 0.9f), (0.5f, 1.15f), (1, 0.85f)], [(0, 260), (0.5f, 720), (1, 260)],
                [(0, 1000), (0.5f, 1500), (1, 1000)]),
            Noise(0.05f, i + 1).Band(1700, 1).Times(Decay(0.012f)).Times(0.5f)).At(0.33f * i * who.Time))),
        ("sleep", who => Mix(
            Noise(0.9f * who.Time).Band(Line((0, 500), (0.9f * who.Time, 1100)), 3)
                .Shape((0, 0), (0.08f, 0.6f), (0.5f * who.Time, 1.2f), (0.9f * who.Time, 0)),
            Voice(who, 1, [(0, 0.75f), (1, 0.55f)], [(0, 280), (1, 330)], [(0, 800), (1, 700)]).Times(0.5f).At(1.1f * who.Time))),
    ];

    /// <summary>
    /// Must stay below speakers and cries: static fields are filled from top to bottom, and this
    /// one reads both at once, though the cries themselves wait for their lambda.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Shell/Characters/sounds",
        [.. from who in speakers from cry in cries
            select new Recipe($"{who.Name}-{cry.Feeling}", Effect, () => Finish(who, cry.Cry(who)))]);

    /// <summary>One short syllable that falls.</summary>
    static float[] Voice(Speaker who, float seconds, float from, float to, float open, float front) =>
        Voice(who, seconds, [(0, from), (1, to)], [(0, open * 0.7f), (0.3f, open), (1, open * 0.8f)], [(0, front), (1, front)]);

    /// <summary>Times are shares of its length, pitches shares of the speaker's own.</summary>
    static float[] Voice(Speaker who, float seconds, (float, float)[] pitch, (float, float)[] open, (float, float)[] front)
    {
        float length = seconds * who.Time;
        // Shares become seconds and hertz here: the point (0.25, 1.3) in the sadness of "dovre"
        // turns into 0.36 s and about 120 Hz.
        Curve Over((float Time, float Value)[] points, float factor) =>
            Line([.. points.Select(point => (point.Time * length, point.Value * factor))]);
        // The attack is 0.03 s, but a fifth of the length for sounds under 0.15 s, so that it
        // stays well before the point at 65 percent. A silly syllable from "pytt" lasts 0.086 s
        // and rises in 0.017 s.
        return Throat(length, Over(pitch, who.Pitch), Over(open, who.Throat), Over(front, who.Throat), 3000 * who.Throat,
            who.Breath, who.Rough)
            .Shape((0, 0), (Min(0.03f, length * 0.2f), 1), (length * 0.65f, 0.8f), (length, 0));
    }

    /// <summary>
    /// Through comes before the room, so a flutter or rattle shapes the voice and not its echo. A
    /// speaker without it keeps the sound as it is.
    /// </summary>
    static float[] Finish(Speaker who, float[] sound) => (who.Through?.Invoke(sound) ?? sound).Room(0.1f);
}
