/*
 * Holds one book of brief picture sounds, nearly all written out in place as a name, a kind and a
 * function that builds the samples. Impacts come from struck or thumped ingredients, creatures
 * from Throat and Voice, and liquids from rows of short rising tones. The three giggles differ
 * from one another in length and pitch alone, so they come from one factory method that returns a
 * finished recipe instead of samples.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>What happens in the letters' pictures while their rhymes are said: short, and softer than the voice.</summary>
static class LettersRewardSounds
{
    /// <summary>
    /// Pitch curves are functions of the time in seconds, so their end values depend on the length
    /// given beside them. Top sinks from 330 to 242 over 2.2 seconds while swaying by 9 six times a
    /// second; boing adds a wobble of about 11 cycles a second that dies away. Splash sends five
    /// bubbles after its noise, the first at 0.12 seconds from 420, the last at 0.4 from 860. Quack
    /// repeats a 0.15 second call every 0.19, which leaves a short gap between the two.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/Letters/rewards/sounds",
    [
        new("thud", Background, () => Mix(Thump(95), Wood(210).Times(0.6f))),
        new("boing", Background, () => Tone(0.45f, t => 210 + 130 * t + 60 * Exp(-5 * t) * Sin(70 * t)).Times(Decay(0.14f))),
        new("pop", Background, () => Tone(0.12f, t => 280 + 4500 * t * t + 900 * t).Times(Decay(0.04f))),
        new("whoosh", Background, () => Whoosh(0.4f, 600, 2200)),
        new("knock", Background, () => Wood(330)),
        new("tick", Background, () => Wood(900)),
        new("snip", Background, () => Mix(Struck(2100, 0.12f, (1, 0.4f, 0.015f), (1.7f, 0.3f, 0.01f)),
            Struck(1500, 0.1f, (1, 0.5f, 0.012f)).At(0.07f)).Low(5500)),
        new("clink", Background, () => Mix(Bell(Hz("E6"), 0.35f).Times(0.6f), Wood(900).Times(0.4f))),
        new("bell", Background, () => Mix(Bell(Hz("C7"), 0.5f), Bell(Hz("C7"), 0.5f).Times(0.8f).At(0.14f)).Low(7000)),
        new("jingle", Background, () => SleighBells(0.5f, 3)),
        new("cuckoo", Background, () => Mix(Whistle(Hz("E5"), 0.2f), Whistle(Hz("C5"), 0.3f).At(0.26f))),
        new("accordion", Background, () => Mix(Accordion(Hz("C4"), 0.22f), Accordion(Hz("E4"), 0.22f), Accordion(Hz("G4"), 0.22f))),
        new("top", Background, () => Tone(2.2f, t => 330 - 40 * t + 9 * Sin(Tau * 6 * t)).Times(Swell(2.2f))),
        new("gulp", Background, () =>
            Mix(Voice(0.2f, 240, 120, 420, 800), Tone(0.1f, t => 180 + 2400 * t).Times(Decay(0.04f)).At(0.18f))),
        new("slurp", Background, () => Mix(Noise(0.35f, 3).Band(Line((0, 500), (0.35f, 2900)), 2).Times(Swell(0.35f)),
            Tone(0.08f, t => 500 + 5000 * t).Times(Decay(0.03f)).At(0.36f))),
        new("splat", Background, () =>
            Mix(Noise(0.25f, 6).Band(Line((0, 2200), (0.25f, 400)), 0.8f).Times(Decay(0.07f)), Thump(90).Times(0.7f))),
        new("splash", Background, () => Mix(
            Noise(0.5f, 5).Band(Line((0, 700), (0.08f, 2100), (0.5f, 900)), 0.8f).Low(4000).Times(Decay(0.14f)),
            Repeat(5, i => Tone(0.07f, t => 420 + 110 * i + 4500 * t).Times(Decay(0.03f)).Times(0.4f).At(0.12f + 0.07f * i)))),
        new("pour", Background, () =>
            Repeat(9, i => Tone(0.07f, t => 380 + 35 * i + 2600 * t).Times(Decay(0.025f)).At(0.045f * i))),
        new("hiccup", Background, () => Mix(Voice(0.07f, 380, 640, 500, 1500), Voice(0.06f, 700, 320, 400, 1200).At(0.08f))),
        new("sneeze", Background, () => Mix(
            Throat(0.22f, Line((0, 420), (0.22f, 190)), Line((0, 900), (0.22f, 420)), Line((0, 1600), (0.22f, 900)), 2600, 0.25f)
                .Times(Decay(0.09f)).Full(), Noise(0.4f, 4).Band(Line((0, 3000), (0.4f, 900)), 1).Times(Decay(0.11f)))),
        new("snore", Background, () => Throat(0.8f, Line((0, 82), (0.8f, 64)), Always(420), Always(1000), 2100, 0.3f, 0.3f)
            .Times(Swell(0.8f)).Low(2200)),
        new("woof", Background, () =>
            Throat(0.17f, Line((0, 280), (0.05f, 420), (0.17f, 240)), Line((0, 500), (0.06f, 1000), (0.17f, 500)), Always(1500), 2700,
                0.15f, 0.6f).Shape((0, 0), (0.02f, 1), (0.17f, 0))),
        new("quack", Background, () => Repeat(2, i =>
            Throat(0.15f, Line((0, 330), (0.15f, 250)), Always(950), Always(1800), 3000, 0.1f, 0.7f).Times(Swell(0.15f)).At(0.19f * i))),
        Giggle(1, 1), Giggle(2, 1.2f), Giggle(3, 0.84f),
    ]);

    /// <summary>
    /// The number names the recipe and also sets how many syllables it has, 4 + number, so a new
    /// number changes the length too. Syllables last 0.11 seconds and start 0.13 apart, which keeps
    /// them separate. Each one falls in pitch, yet starts 30 higher than the one before, scaled by
    /// the pitch factor: in Giggle(3, 0.84f) the seventh glides from about 538 to 445.
    /// </summary>
    static Recipe Giggle(int number, float pitch) => new($"giggle-{number}", Effect, () => Repeat(4 + number, i =>
        Throat(0.11f, Line((0, pitch * (460 + 30 * i)), (0.11f, pitch * (350 + 30 * i))), Always(800), Always(1800), 3000, 0.08f)
            .Times(Swell(0.11f)).At(0.13f * i)).Room(0.08f));
}
