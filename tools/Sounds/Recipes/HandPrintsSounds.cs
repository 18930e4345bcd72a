/*
 * Describes the sounds and the tune of one game as recipes: a name, a kind and a lambda that
 * computes the samples. Book and Tunes pair these recipes with a folder path, and the lambdas
 * build on shared synth calls plus the local Peep and Drum. No state is kept between sounds, and
 * rendering is left to whoever calls the lambdas.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>A cave: everything comes back once more.</summary>
static class HandPrintsSounds
{
    /// <summary>
    /// Must stay above Book: static fields initialise in text order, and the spread in Book calls
    /// Select on this array at once.
    /// </summary>
    static readonly (string Color, string Note)[] mice =
        [("yellow", "C6"), ("pink", "D6"), ("blue", "E6"), ("green", "G6"), ("white", "A6")];

    /// <summary>
    /// Each mouse's second peep starts at 1.25 times its note, a major third up. The first sounds
    /// from 0.12 to 0.24 s, so the second at 0.26 follows without overlap.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/HandPrints/sounds",
    [
        new("slap", Effect, () => Mix(Noise(0.12f).Band(800, 0.8f).Times(Decay(0.024f)), Drum(150).Times(0.8f)).Room(0.4f)),
        .. mice.Select(mouse => new Recipe($"dip-{mouse.Color}", Effect, () => Mix(
                Tone(0.13f, t => 280 + 2200 * t).Times(Decay(0.035f)), Peep(Hz(mouse.Note), 0.12f).At(0.12f),
                Peep(Hz(mouse.Note) * 1.25f, 0.2f).At(0.26f)).Room(0.35f))),
        new("mammoth", Effect,
            () => Throat(1.2f, Line((0, 240), (0.25f, 430), (0.9f, 400), (1.2f, 300)), Always(800), Always(1700), 2600, 0.12f, 0.25f)
            .Shape((0, 0), (0.08f, 1), (0.9f, 0.9f), (1.2f, 0)).Full().Room(0.45f)),
        new("big-mouth", Effect, () => Mix(Drum(80).At(0.4f), Drum(70).At(0.9f),
            Throat(0.5f, Line((0, 150), (0.2f, 210), (0.5f, 120)), Always(450), Always(900), 2200, 0.08f, 0.1f).Times(Swell(0.5f)).Full()
                .Times(0.8f)).Room(0.4f)),
        new("long-neck", Effect,
            () => Tone(0.9f, t => 300 + 420 * Sin(PI * t / 0.9f) + 12 * Sin(Tau * 7 * t)).Times(Swell(0.9f)).Room(0.4f)),
    ]);

    /// <summary>
    /// Every voice adds up to the 64 beats given to Tune: 16 bars of 4, where C4:3 lasts three
    /// beats.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Games/HandPrints/music",
        new Recipe("cave-drums", SoundKind.Music, () => Tune(92, 64, """
            marimba .34 A3 - A3 C4 | D4 - C4 A3 | G3 - G3 A3 | C4:3 - | A3 - A3 C4 | D4 E4 D4 C4 | A3 G3 A3:2 | A3:3 - | E4 - D4 C4
                | D4 - C4 A3 | G3 A3 C4:2 | D4:3 - | E4 G4 E4 D4 | C4 - A3 G3 | A3 C4 G3:2 | A3:3 -
            pluck   .3  A2 E3 A2 E3 | D3 A3 D3 A3 | G2 D3 G2 D3 | C3 G3 C3 G3 | A2 E3 A2 E3 | D3 A3 D3 A3 | G2 D3 G2 D3 | A2 E3 A2 E3
                | A2 E3 A2 E3 | D3 A3 D3 A3 | G2 D3 C3 G3 | D3 A3 D3 A3 | C3 G3 C3 G3 | A2 E3 G2 D3 | G2 D3 G2 D3 | A2 E3 A2 E3
            shaker  .16 G4 - G4:0.5 G4:0.5 - | G4 - G4 - | G4 - G4:0.5 G4:0.5 - | G4 - G4 - | G4 - G4:0.5 G4:0.5 - | G4 - G4 -
                | G4 - G4:0.5 G4:0.5 - | G4 - G4 - | G4 - G4:0.5 G4:0.5 - | G4 - G4 - | G4 - G4:0.5 G4:0.5 - | G4 - G4 -
                | G4 - G4:0.5 G4:0.5 - | G4 - G4 - | G4 - G4:0.5 G4:0.5 - | G4 - G4 -
            """).LoopInRoom(0.5f)));

    /// <summary>
    /// Glides up by 20 percent, so C6 goes from about 1047 to 1256 Hz.
    /// </summary>
    static float[] Peep(float pitch, float seconds) => Tone(seconds, Line((0, pitch), (seconds, pitch * 1.2f)))
        .Times(Swell(seconds)).Times(0.5f);

    /// <summary>
    /// The pitch starts at 1.8 times its resting value and drops fast: Drum(150) begins at 270 Hz
    /// and is near 156 after 0.1 s.
    /// </summary>
    static float[] Drum(float pitch) => Tone(0.3f, t => pitch * (1 + 0.8f * Exp(-t * 30))).Times(Decay(0.07f));
}
