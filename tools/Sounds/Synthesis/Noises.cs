using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>What things and animals of every room sound like.</summary>
static class Noises
{
    /// <summary>A knock on wood.</summary>
    public static float[] Wood(float pitch) => Struck(pitch, 0.14f, (1, 0.8f, 0.022f), (2.3f, 0.3f, 0.01f), (4.1f, 0.12f, 0.005f));

    public static float[] Whoosh(float seconds, float from, float to) =>
        Noise(seconds, (int)from).Band(Line((0, from), (seconds, to)), 1.2f).Low(4000).Times(Swell(seconds));

    /// <summary>Something heavy that is set down.</summary>
    public static float[] Thump(float pitch) => Tone(0.22f, t => pitch * (1 + Exp(-t * 35))).Times(Decay(0.055f));

    /// <summary>A syllable without a word. Its vowel is that of <see cref="Throat"/>.</summary>
    public static float[] Voice(float seconds, float from, float to, float open, float front) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(open), Always(front), 2600, 0.05f)
            .Shape((0, 0), (0.05f, 1), (seconds * 0.7f, 0.8f), (seconds, 0)).Full();
}
