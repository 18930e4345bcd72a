/*
 * Synthesises the effects for src/Goos/Meadow/sounds and one piece of music for
 * src/Goos/Meadow/songs. The effects table joins fixed recipes with one flower recipe per entry of
 * a note list, and the tune is written as text for three instruments. Each instrument's part adds
 * up to 32, the number passed beside it, counting a bare note as one, so an edit must keep the
 * three in step.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class GooMeadowSounds
{
    /// <summary>
    /// Must stay above Book: static fields are initialised in textual order, and Book reads this
    /// list at once, so below it the list would still be null. The order sets the names, C5 being
    /// flower-1 and A5 flower-5.
    /// </summary>
    static readonly string[] notes = ["C5", "D5", "E5", "G5", "A5"];

    public static readonly RecipeBook Book = new("src/Goos/Meadow/sounds",
        [
            new Recipe("boing", Effect,
                () => Mix(Tone(0.7f, t => 150 + 130 * t + 70 * Sin(Tau * 11 * t) * Exp(-5 * t)).Times(Decay(0.22f)), Thump(90))),
            new Recipe("gate", Effect, () => Mix(
                Tone(0.5f, t => 260 + 240 * t + 30 * Sin(Tau * 21 * t)).Times(Swell(0.5f)).Times(0.5f), Wood(340).At(0.5f),
                Wood(260).At(0.62f))),
            new Recipe("hill", Effect, () => Throat(1.3f, Line((0, 70), (0.5f, 105), (1.3f, 52)), Line((0, 300), (0.5f, 800), (1.3f, 320)),
                Line((0, 700), (0.5f, 1050), (1.3f, 650)), 1900, 0.12f,
                0.06f).Shape((0, 0), (0.2f, 1), (0.9f, 0.8f), (1.3f, 0)).Room(0.3f, 1.2f)),
            new Recipe("flutter", Effect, () => Repeat(9, i => Noise(0.09f, i + 1).Band(Line((0, 1300), (0.09f, 2600)), 1)
                .Times(Swell(0.09f)).Times(1 - 0.09f * i).At(0.08f * i)).Low(4500)),
            .. notes.Select((note, i) =>
                new Recipe($"flower-{i + 1}", Effect, () => Mix(Bell(Music.Hz(note), 1.4f), Marimba(Music.Hz(note), 0.5f).Times(0.5f)))),
        ]);

    /// <summary>The bath song, half asleep: it begins and never quite ends.</summary>
    public static readonly RecipeBook Tune = new("src/Goos/Meadow/songs",
        new Recipe("meadow", SoundKind.Music, () => Music.Tune(84, 32, """
            pluck .45    C4 G4 E4 G4 | F4 A4 C5 A4 | E4 G4 C5 G4 | D4 G4 B4 G4 | C4 G4 E4 G4 | F4 A4 D5 A4 | E4 B4 G4 B4 | C4 G4 E4:2
            whistle .22  E5:2 G5:1.5 E5:0.5 | F5:1.5 E5:0.5 D5:2 | C5:1 E5:1 G5:2 | D5:4 | E5:2 G5:1.5 A5:0.5 | C6:1.5 A5:0.5 F5:2
                | G5:1 E5:1 D5:2 | C5:3 -:1
            bass .5      C2:4 | F2:4 | C2:4 | G2:4 | C2:4 | D2:4 | G2:4 | C2:4
            """)));
}
