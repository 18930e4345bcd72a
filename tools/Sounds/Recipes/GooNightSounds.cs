/*
 * Synthesises the effects and one background hum for the folder src/Goos/DarkForest/sounds, using
 * soft marimba, bells, voices and noise. Each recipe is a lambda that returns its mixed samples
 * and depends on no other recipe.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class GooNightSounds
{
    /// <summary>
    /// In morning the marimba and bell arrays run in parallel, each bell an octave above its
    /// marimba note, so both need eight entries in the same order. The last pair starts at 2.38 s,
    /// before the 2.6 s whoosh ends. The hum adds a quick wobble of 30 to a slow drift of 60 around
    /// 520, so its pitch stays between 430 and 610.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Goos/DarkForest/sounds",
        new Recipe("flower", Effect, () => Mix(Marimba(Music.Hz("C5"), 0.9f), Bell(Music.Hz("C6"), 1).Times(0.25f))),
        new Recipe("bush", Effect, () => Repeat(4, i => Noise(0.07f, i + 5).High(2200).Times(Swell(0.07f)).At(0.05f * i))),
        new Recipe("hare", Effect, () => Throat(0.8f, Line((0, 380), (0.3f, 560), (0.8f, 260)), Line((0, 350), (0.3f, 900), (0.8f, 380)),
            Line((0, 1100), (0.8f, 900)), 3000, 0.15f).Shape((0, 0), (0.15f, 1), (0.5f, 0.7f), (0.8f, 0))),
        new Recipe("bear", Effect, () => Mix(Throat(1.2f, Line((0, 95), (0.4f, 150), (1.2f, 80)), Line((0, 300), (0.4f, 650), (1.2f, 320)),
            Line((0, 800), (1.2f, 700)), 2200, 0.12f).Shape((0, 0), (0.2f, 1), (0.8f, 0.7f), (1.2f, 0)),
            Repeat(4, i => Bell(Music.Hz(new[] { "C5", "E5", "G5", "C6" }[i]), 1).Times(0.35f).At(0.14f * i)))),
        new Recipe("morning", Effect, () => Mix(Whoosh(2.6f, 200, 1800).Times(0.4f),
            Repeat(8, i => Mix(Marimba(Music.Hz(new[] { "C4", "E4", "G4", "C5", "E5", "G5", "C6", "E6" }[i]), 1.2f),
                Bell(Music.Hz(new[] { "C5", "E5", "G5", "C6", "E6", "G6", "C7", "E7" }[i]), 1).Times(0.2f)).Times(0.6f).At(0.34f * i)))),
        new Recipe("hum", Background, () => Tone(1.4f, t => 520 + 30 * Sin(Tau * 6 * t) + 60 * Sin(Tau * 0.8f * t)).Times(Swell(1.4f))));
}
