/*
 * Makes the sounds of the app's shell: loading, the menu, the curtains, the splash and the
 * parents' gate. There is one public RecipeBook field per folder, and RecipeBook.All gathers them
 * by reflection. The recipes are lambdas that run only when Make is called, and they share the
 * private helpers below. Knock, Rush and Toot each serve three of the books, so tuning one of them
 * changes sounds on several screens. Names such as toot and knock occur twice, which works because
 * each copy belongs to a different folder.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>The loading screens, the back button and the splash.</summary>
static class ShellSounds
{
    /// <summary>
    /// In sheep-lands the falling tone lasts 0.4 seconds, and the thud and its noise both start at
    /// 0.4, with the bleat at 0.62; a change to the fall has to move all three. In anybody-there-2
    /// a Baa of 0.55 seconds is repeated at 0.8, leaving a pause of a quarter of a second.
    /// </summary>
    public static readonly RecipeBook Boot = new("src/Shell/Boot/sounds",
        new("patter", Background,
            () => Mix(Steps(7, 0.085f), Rush(0.7f, 500, 1500).Times(0.5f), Peep(0.16f, 900, 1300).Times(0.3f).At(0.42f))),
        new("patter-away", Background,
            () => Mix(Steps(7, 0.075f), Rush(0.65f, 900, 2200).Times(0.6f), Peep(0.4f, 1500, 700).Times(0.35f).At(0.25f))),

        new("sheep-lands", Effect, () => Mix(
            Tone(0.4f, Line((0, 620), (0.4f, 210))).Times(Swell(0.4f)).Times(0.3f),
            Tone(0.28f, t => 75 * (1 + Exp(-t * 30))).Times(Decay(0.07f)).At(0.4f),
            Noise(0.2f).Low(900).Times(Decay(0.05f)).Times(0.6f).At(0.4f),
            Baa().At(0.62f)).Room(0.1f)),
        new("sheep-hops", Background, () => Mix(
            Throat(0.5f, Line((0, 130), (0.12f, 120), (0.5f, 420)), t => 520 + 260 * Sin(Tau * 11 * t), t => 1300 + 500 * Sin(Tau * 11 * t),
                2600, 0, 0).Times(Decay(0.2f)),
            Rush(0.5f, 500, 1900).Times(0.4f))),

        // Somebody looks round the corner: is anybody there?
        new("anybody-there-1", Effect, () => Mix(Knock(420), Knock(420).At(0.16f), Knock(470).At(0.45f),
            Toot("G4", 0.16f).Times(0.7f).At(0.9f), Toot("C5", 0.3f).Times(0.7f).At(1.12f)).Room(0.2f)),
        new("anybody-there-2", Effect, () => Mix(Baa(), Baa().Times(0.6f).At(0.8f)).Room(0.2f)),

        new("knock", Effect, () => Mix(Knock(420), Knock(450).At(0.14f), Hinge().Times(0.35f).At(0.24f)).Room(0.1f)),
        new("come-in", Effect, () =>
            Mix(Marimba(Hz("E5"), 0.5f), Marimba(Hz("A5"), 0.7f).At(0.11f), Bell(Hz("E6"), 0.8f).Times(0.25f).At(0.11f)).Room(0.15f)));

    /// <summary>
    /// The sign of the last argument to Puffs tells arriving from leaving: positive stretches the
    /// gaps as the train slows, negative closes them as it gathers speed.
    /// </summary>
    public static readonly RecipeBook Menu = new("src/Shell/Menu/sounds",
        new("train-comes", Effect,
            () => Mix(TrainWhistle(0.18f), TrainWhistle(0.45f).At(0.26f), Puffs(7, 0.2f, 0.008f).Times(0.8f).At(0.15f)).Room(0.15f)),
        new("train-leaves", Effect, () => Mix(TrainWhistle(0.22f).Times(0.5f), Puffs(7, 0.14f, -0.008f)).Room(0.12f)),
        new("toot", Effect, () => Mix(TrainWhistle(0.14f), TrainWhistle(0.3f).At(0.2f)).Room(0.12f)),
        new("all-aboard", Effect,
            () => Mix(Bell(Hz("A5"), 0.9f), Bell(Hz("D6"), 1.1f).At(0.13f), Marimba(Hz("D5"), 0.5f).At(0.13f)).Room(0.15f)));

    /// <summary>Heavy cloth, and the rings that carry it.</summary>
    public static readonly RecipeBook Curtains = new("src/Shell/Curtains/sounds",
        new Recipe("velvet", Effect, () => Mix(Rush(1.2f, 600, 2200), Rush(0.9f, 1400, 700).Times(0.5f).At(0.3f),
            Repeat(12, i => Knock(1500 + 200 * (i % 4)).Times(0.12f).At(0.1f + 0.075f * i))).Room(0.25f)));

    /// <summary>
    /// In morning the third toot ends at 0.92, the marimbas run from 0.98 to 1.34, the pop comes at
    /// 1.5 and the closing chord is strummed from 1.72 in steps of 0.015. These moments follow the
    /// picture, so shifting one alone breaks the match. The casts to string[] are needed because a
    /// bare collection expression has no type to index. Each list must have as many notes as its
    /// Repeat has turns, or making the sound throws.
    /// </summary>
    public static readonly RecipeBook Splash = new("src/Shell/Splash/sounds",
        new("toot", Effect, () => Toot("C5", 0.32f).Room(0.12f)),
        // Its beats are those of the picture, from the first toot on.
        new("morning", Effect, () => Mix(
            Toot("G4", 0.15f), Toot("G4", 0.15f).At(0.2f), Toot("C5", 0.52f).At(0.4f),
            Repeat(4, i => Marimba(Hz(((string[])["E5", "G5", "A5", "C6"])[i]), 0.5f).Times(0.8f).At(0.98f + 0.12f * i)),
            Tone(0.12f, t => 190 + 3600 * t).Times(Decay(0.04f)).Times(0.7f).At(1.5f),
            Repeat(4, i => Mix(Pluck(Hz(((string[])["C4", "G4", "E5", "C6"])[i]), 1.2f, 0.5f, i + 1),
                Bell(Hz(((string[])["C5", "G5", "E6", "C6"])[i]), 1.2f).Times(0.3f))
                .Times(0.8f).At(1.72f + 0.015f * i))).Room(0.18f)));

    /// <summary>A blackboard, and a snail in office.</summary>
    public static readonly RecipeBook ParentsGate = new("src/Shell/ParentsGate/sounds",
        new("come", Effect, () =>
            Mix(Rush(0.3f, 500, 1500).Times(0.5f), Knock(180).At(0.3f), Knock(230).Times(0.6f).At(0.42f)).Room(0.12f)),
        new("go", Background, () => Mix(Hinge().Times(0.4f), Rush(0.35f, 1500, 500).Times(0.6f).At(0.05f))),
        new("chalk", Effect, () => Mix(Knock(900).Times(0.6f), Noise(0.09f, 5).Band(3800, 2).Times(Swell(0.09f)).Times(0.5f).At(0.03f))),
        new("wipe", Effect, () => Repeat(3,
            i => Mix(Noise(0.13f, i + 1).Band(i % 2 == 0 ? 1500 : 1900, 1), Peep(0.13f, 900, i % 2 == 0 ? 1250 : 700).Times(0.2f))
            .Times(Swell(0.13f)).At(0.14f * i))),
        new("knock", Effect, () => Mix(Knock(250), Knock(270).At(0.13f)).Room(0.1f)),
        new("wrong", Effect, () => Mix(
            Throat(0.28f, Line((0, 330), (0.28f, 170)), Line((0, 700), (0.28f, 380)), Always(1200), 2500, 0.02f).Times(Swell(0.28f)),
            Knock(330).At(0.3f), Knock(380).Times(0.6f).At(0.42f), Knock(420).Times(0.35f).At(0.5f)).Room(0.1f)),
        new("right", Effect, () =>
            Mix(Toot("C5", 0.13f), Toot("G5", 0.3f).At(0.16f), Marimba(Hz("C6"), 0.6f).Times(0.5f).At(0.16f)).Room(0.15f)));

    /// <summary>Three pipes at once.</summary>
    static float[] TrainWhistle(float seconds) =>
        Mix(Whistle(Hz("F5"), seconds), Whistle(Hz("A5"), seconds).Times(0.8f), Whistle(Hz("D6"), seconds).Times(0.6f)).Times(0.5f);

    /// <summary>
    /// Puff i starts at i * (apart + i * slower), so the gap after it is apart + (2i + 1) * slower.
    /// For the arriving train that grows from 0.208 to 0.288; for the leaving one it shrinks from
    /// 0.132 to 0.052. With the leaving values, an eleventh puff would start before the tenth.
    /// </summary>
    static float[] Puffs(int count, float apart, float slower) => Repeat(count, i =>
        Noise(0.15f, i + 1).Band(i % 2 == 0 ? 700 : 950, 1).Times(Decay(0.035f)).At(i * (apart + i * slower)));

    /// <summary>
    /// Left and right foot alternate between 210 and 250, each starting an octave higher and
    /// dropping within a few hundredths of a second. The first step waits 0.01 seconds, so Steps(7,
    /// 0.085f) places its last at 0.52.
    /// </summary>
    static float[] Steps(int count, float apart) => Repeat(count, i => Mix(
        Tone(0.07f, t => (i % 2 == 0 ? 210 : 250) * (1 + Exp(-t * 60))).Times(Decay(0.018f)),
        Noise(0.04f, i + 1).Band(1100, 1).Times(Decay(0.008f)).Times(0.5f))
        .At(0.01f + apart * i));

    /// <summary>
    /// The order of from and to gives the direction: the gate's come sweeps 500 to 1500 and its go
    /// sweeps back from 1500 to 500.
    /// </summary>
    static float[] Rush(float seconds, float from, float to) =>
        Noise(seconds, 3).Band(Line((0, from), (seconds, to)), 1).Low(3200).Times(Swell(seconds));

    /// <summary>
    /// The glide and the swell share one length, so the tone reaches its final pitch just as it
    /// fades out. Callers scale it to between 0.2 and 0.35 so that it stays beneath the other
    /// layers.
    /// </summary>
    static float[] Peep(float seconds, float from, float to) => Tone(seconds, Line((0, from), (seconds, to))).Times(Swell(seconds));

    /// <summary>
    /// Pitch and loudness tremble with the same 9 beats a second and in step, so the bleat is
    /// loudest where it is highest; changing one rate alone would pull them apart. The loudness
    /// factor stays between 0.4 and 1, and the pitch sinks by 33 over the 0.55 seconds.
    /// </summary>
    static float[] Baa() => Throat(0.55f, t => 330 + 26 * Sin(Tau * 9 * t) - 60 * t, Line((0, 420), (0.08f, 800), (0.55f, 650)),
        Always(1750), 3000, 0.06f, 0.05f)
        .Times(t => 0.7f + 0.3f * Sin(Tau * 9 * t)).Shape((0, 0), (0.04f, 1), (0.4f, 0.8f), (0.55f, 0));

    /// <summary>
    /// The noise band follows the pitch at one and a half times its value, 630 for Knock(420), so
    /// the click keeps its relation to the body from the 180 of the gate to the 2100 of the curtain
    /// rings.
    /// </summary>
    static float[] Knock(float pitch) => Mix(
        Struck(pitch, 0.14f, (1, 0.8f, 0.024f), (2.3f, 0.3f, 0.01f), (4.1f, 0.12f, 0.005f)),
        Noise(0.03f).Band(pitch * 1.5f, 1).Times(Decay(0.004f)).Times(0.4f));

    /// <summary>
    /// The pitch doubles from 75 to 150, and the level peaks late, at 0.2 of 0.3 seconds, so the
    /// creak grows towards its end. The 0.3 in each curve and in the Shape must change together.
    /// </summary>
    static float[] Hinge() => Throat(0.3f, Line((0, 75), (0.3f, 150)), Always(640), Always(1350), 2300, 0.02f, 0.25f)
        .Shape((0, 0), (0.05f, 0.8f), (0.2f, 1), (0.3f, 0));

    /// <summary>A small trunk, blown like a trumpet: it slides up to its note.</summary>
    static float[] Toot(string note, float seconds) => Throat(seconds,
            t => Hz(note) * (1 - 0.16f * Exp(-t * 40) + 0.012f * Sin(Tau * 6 * t) * Min(1, t * 4)),
            Line((0, 450), (0.05f, 900), (seconds, 700)), Always(1600), 2800, 0.02f)
        .Shape((0, 0), (0.02f, 1), (seconds * 0.75f, 0.85f), (seconds, 0));
}
