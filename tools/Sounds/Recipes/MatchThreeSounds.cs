/*
 * Builds the effects and the music of a matching game as two recipe books. There are no private
 * helpers: each recipe combines the shared ingredients directly, and Repeat turns an index into
 * pitch, loudness and start time wherever a sound has several similar parts. Animals are made with
 * Throat or Whistle, wares with rising tones and marimba. The market tune is written as notes and
 * looped with a room around it.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Recipes here share no state or builder, so a sound can be retuned without a change to its
/// neighbours.
/// </summary>
static class MatchThreeSounds
{
    /// <summary>
    /// Shuffle rounds chance down to a step from 0 to 11 and raises 2 to a sixth of it, so its 14
    /// notes lie on whole tones above C4 and do not clash; the division must stay in floats, or
    /// nearly all steps would collapse. Land bounces three times, at 330, 300 and 270 with
    /// strengths 1, 0.7 and 0.4. Mouse adds half a second from the third peep on, giving two pairs:
    /// 0, 0.14, 0.78 and 0.92. Squeak settles at 523, which is the C5 the marimba plays under it.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/MatchThree/sounds",
        // A ware leaves its cell.
        new("pick", Effect, () => Mix(Tone(0.09f, t => 380 + 3600 * t).Times(Decay(0.03f)), Pluck(Hz("G4"), 0.3f).Times(0.5f).At(0.02f))),
        new("swap", Effect, () => Mix(
            Tone(0.2f, Line((0, 260), (0.1f, 520), (0.2f, 380))).Times(Swell(0.2f)),
            Noise(0.2f, 3).Band(Line((0, 700), (0.2f, 1700)), 1).Times(Swell(0.2f)).Times(0.4f))),
        new("match", Background,
            () => Mix(Tone(0.1f, t => 300 + 4200 * t).Times(Decay(0.035f)), Marimba(Hz("C5"), 0.5f).Times(0.7f).At(0.04f))),
        new("land", new SoundKind(-30, "3", IsShort: true), () => Repeat(3, i => Mix(
            Struck(330 - 30 * i, 0.12f, (1, 1, 0.025f), (2.7f, 0.3f, 0.01f)),
            Tone(0.1f, t => 120 + 80 * Exp(-t * 60)).Times(Decay(0.03f))).Times(1 - 0.3f * i).At(0.045f * i))),
        new("wrong", Effect, () => Mix(Marimba(Hz("E4"), 0.25f).Times(0.7f), Marimba(Hz("C4"), 0.35f).At(0.13f)).Low(1500)),
        new("shuffle", Effect, () => Mix(
            Repeat(14, i => Marimba(Hz("C4") * Pow(2, MathF.Floor(Chance(i) * 12) / 6), 0.2f).Times(0.35f).At(0.055f * i)),
            Noise(0.9f, 5).Band(Line((0, 400), (0.5f, 1500), (0.9f, 600)), 1).Times(Swell(0.9f)).Times(0.5f)).Room(0.1f)),
        new("flags", Effect, () =>
            Repeat(6, i => Bell(Hz(new[] { "G5", "D6", "B5", "E6", "D6", "G6" }[i]), 0.6f).Times(0.6f - 0.07f * i).At(0.09f * i))
                .Room(0.15f)),
        new("drip", Effect, () =>
            Repeat(5, i => Tone(0.09f, t => 420 + 90 * i + 5200 * t).Times(Decay(0.03f)).At(0.13f * i + 0.04f * Chance(i)))),
        new("frog", Effect, () => Repeat(3, i => Throat(0.26f, Line((0, 150 - 12 * i), (0.26f, 110)),
            Line((0, 350), (0.1f, 720), (0.26f, 380)), Always(1150), 2500, 0.05f, 0.06f)
            .Times(Swell(0.26f)).At(0.3f * i)).Room(0.1f)),
        new("mouse", Effect, () => Repeat(4,
            i => Whistle(Line((0, 1900 + 150 * i), (0.09f, 2500)), 0.09f).Times(Swell(0.09f)).At(0.14f * i + (i > 1 ? 0.5f : 0)))),
        new("squeak", Background, () => Mix(
            Throat(0.24f, Line((0, 480), (0.04f, 523), (0.24f, 523)), Line((0, 400), (0.08f, 850), (0.24f, 600)), Always(2300), 3900, 0.03f)
                .Shape((0, 0), (0.02f, 1), (0.14f, 0.7f), (0.24f, 0)),
            Marimba(Hz("C5"), 0.4f).Times(0.4f)).Room(0.08f)),
        // The church tower knows how late it is, and then somebody gets up.
        new("bell", Background, () => Mix(Bell(Hz("G4"), 0.9f), Bell(Hz("D5"), 0.6f).Times(0.3f)).Room(0.1f)),
        new("owl", Effect, () => Mix(Whistle(Line((0, 400), (0.1f, 440), (0.3f, 415)), 0.3f).Times(Swell(0.3f)),
            Whistle(Line((0, 400), (0.15f, 440), (0.8f, 392)), 0.8f).Times(Swell(0.8f)).At(0.42f)).Room(0.25f)),
        // Deep, rolling, and proud of itself.
        new("burp", Effect, () => Throat(0.75f, t => 74 + 26 * Sin(PI * t / 0.75f) + 9 * Sin(Tau * 11 * t),
            Line((0, 380), (0.25f, 760), (0.75f, 430)),
            Line((0, 900), (0.3f, 1250), (0.75f, 800)), 2300, 0.14f,
            0.1f).Low(1800).Shape((0, 0), (0.05f, 1), (0.5f, 0.8f), (0.75f, 0)).Room(0.1f)));

    /// <summary>
    /// The three voices each fill 64 beats, 16 bars of four, about 34 seconds at 112 a minute. The
    /// plucked chords fall on the second and fourth beat, between the notes of the bass, so moving
    /// one rest shifts the whole accompaniment.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Games/MatchThree/music",
        new Recipe("market-day", SoundKind.Music, () => Tune(112, 64, """
            marimba .4  G4 B4 D5 B4 | C5 E5 D5:2 | A4 C5 E5 C5 | B4:3 - | G4 B4 D5 G5 | E5 C5 A4:2 | D5 C5 A4 F#4 | G4:3 - | E5:2 C5 E5
                | D5:2 B4:2 | C5 B4 A4 C5 | B4:3 - | E5 G5 E5 C5 | D5 B4 G4:2 | A4 B4 C5 F#4 | G4:3 -
            bass .5     G2:2 D3:2 | C3:2 G2:2 | A2:2 E3:2 | G2:2 D3:2 | G2:2 D3:2 | C3:2 E3:2 | D3:2 A2:2 | G2:2 D3:2 | C3:2 G2:2
                | G2:2 D3:2 | A2:2 D3:2 | G2:2 D3:2 | C3:2 E3:2 | G2:2 D3:2 | D3:2 A2:2 | G2:2 D3:2
            pluck .18   - B3+D4 - B3+D4 | - C4+E4 - B3+D4 | - C4+E4 - C4+E4 | - B3+D4 - B3+D4 | - B3+D4 - B3+D4 | - C4+E4 - C4+E4
                | - C4+F#4 - C4+F#4 | - B3+D4 - B3+D4 | - C4+E4 - C4+E4 | - B3+D4 - B3+D4 | - C4+E4 - C4+F#4 | - B3+D4 - B3+D4
                | - C4+E4 - C4+E4 | - B3+D4 - B3+D4 | - C4+F#4 - C4+F#4 | - B3+D4 - B3+D4
            """).LoopInRoom(0.2f)));
}
