/*
 * Synthesises the sounds of a journey as arrays of samples and lists them in Book under their
 * output folder. Each entry pairs a name and a kind with a lambda, so building the book computes
 * no audio; that happens when a recipe is run. Recipes layer pieces with Mix and set their starts
 * with At, in seconds.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class JourneySounds
{
    /// <summary>
    /// The six giggles begin on one of three pitches and end on one of two, so no start and end
    /// pair comes twice.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Goos/Journey/sounds",
        new("giggle", Effect, () => Repeat(6,
            i => Throat(0.13f, Line((0, 420 + 50 * (i % 3)), (0.13f, 560 + 60 * (i % 2))), Always(620), Always(1900), 3100, 0.05f)
            .Shape((0, 0), (0.02f, 1), (0.13f, 0)).Times(1 - 0.1f * i).At(0.14f * i)).Room(0.2f)),
        new("snore", Effect, () => Mix(
            Throat(0.9f, Line((0, 90), (0.7f, 120), (0.9f, 110)), Always(380), Line((0, 700), (0.9f, 1100)), 2000, 0.2f, 0.5f)
                .Times(t => 0.6f + 0.4f * Sin(Tau * 23 * t))
                .Shape((0, 0), (0.3f, 0.8f), (0.8f, 1), (0.9f, 0)),
            Whistle(Line((0, 900), (0.6f, 430)), 0.6f).Times(0.35f).At(1)).Room(0.15f)),
        new("yawn", Effect, () => Throat(1.3f, Line((0, 230), (0.4f, 390), (1.3f, 170)), Line((0, 320), (0.5f, 850), (1.3f, 340)),
            Line((0, 800), (0.5f, 1350), (1.3f, 850)), 2600, 0.06f).Shape((0, 0), (0.3f, 0.9f), (0.8f, 0.8f), (1.3f, 0)).Room(0.2f)),
        new("plop", Effect, () => Mix(Bubble(420, 0.12f), Marimba(Hz("C5"), 0.4f).Times(0.5f))),
        new("wake", Effect, () => Mix(
            Repeat(4, i => Marimba(Hz(((string[])["C5", "E5", "G5", "C6"])[i]), 0.5f).At(0.09f * i)),
            Throat(0.3f, Line((0, 380), (0.3f, 620)), Always(600), Always(1800), 3000, 0.04f).Shape((0, 0), (0.05f, 0.8f), (0.3f, 0))
                .At(0.4f)).Room(0.25f)),
        new("choose-level", Effect, () => Repeat(3, i => Pluck(Hz(((string[])["G4", "C5", "E5"])[i]), 0.8f).At(0.1f * i)).Room(0.2f)),
        new("bushes-close", Effect, () => Leaves(30, 0.6f)),
        new("bushes-open", Effect, () => Leaves(24, 0.6f).Times(Swell(0.75f))),
        new("honk", Effect, () => Mix(Horn(0.16f, 330), Horn(0.26f, 415).At(0.2f))),
        new("page", Effect, () => Mix(Noise(0.5f).Band(Line((0, 900), (0.3f, 2600), (0.5f, 1400)), 0.8f)
            .Shape((0, 0), (0.25f, 1), (0.5f, 0)).Times(0.6f),
            Noise(0.08f).Low(900).Times(Decay(0.02f)).At(0.42f))));

    /// <summary>
    /// Grains start evenly: 30 in 0.6 seconds are 0.02 apart. The last still sounds for 0.06, a
    /// little past the given length. Multiplying by seconds first keeps the division in floats.
    /// </summary>
    static float[] Leaves(int count, float seconds) => Repeat(count,
        i => Noise(0.06f, i + 1).Band(1300 + 1900 * Chance(i), 2).Times(Decay(0.014f))
        .Times(0.4f + 0.6f * Chance(i + 50)).At(seconds * i / count)).Room(0.1f);

    /// <summary>
    /// The pitch doubles over the length, so 420 ends at 840.
    /// </summary>
    static float[] Bubble(float pitch, float seconds) => Tone(seconds, t => pitch * (1 + t / seconds)).Times(Decay(seconds / 4));

    /// <summary>
    /// Needs more than 0.04 seconds, or the shape's points fall out of order.
    /// </summary>
    static float[] Horn(float seconds, float pitch) => Throat(seconds, Always(pitch), Always(650), Always(1700), 3000, 0.02f)
        .Shape((0, 0), (0.01f, 1), (seconds - 0.03f, 0.9f), (seconds, 0));
}
