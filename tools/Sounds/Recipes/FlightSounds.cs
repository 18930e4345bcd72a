/*
 * Defines the effects and one lullaby of a game as two recipe books, each made of a folder path
 * and named recipes. A recipe carries a lambda, so listing a sound is separate from computing its
 * samples; the lambda layers short generated sounds, gives them envelopes and shifts them to their
 * start in seconds. Numbered and per-character recipes are spread into the list from ranges and
 * from Who, and Snore serves both recipes of a character. The lullaby is text for Tune, whose
 * second argument, 48, equals the sixteen bars of three beats in each part.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class FlightSounds
{
    /// <summary>
    /// Intervals are powers of two over twelve semitones: begin steps down from G5 by 0, 3, 6 and 9
    /// semitones, and catch climbs from C5 by 0, 4 and 8. The 12f matters, since with whole numbers
    /// -i * 3 / 12 would be 0 for all four notes.
    /// </summary>
    public static readonly RecipeBook Flight = new("src/Games/Flight/sounds",
    [
        .. Enumerable.Range(1, 2).Select(i => new Recipe($"flap-{i}", Effect, () => Repeat(2, n =>
            Noise(0.13f, i + 3 * n).Band(Line((0, 500 + 80 * i), (0.13f, 260)), 0.9f).Times(Swell(0.13f)).At(0.15f * n)))),
        // A chirp that ends upside down.
        .. Enumerable.Range(1, 3).Select(i => new Recipe($"hit-{i}", Effect, () => Mix(
            Thump(110 + 20 * i), Tone(0.35f, t => 190 + 30 * i + 60 * Sin(Tau * 12 * t) * Exp(-t * 6)).Times(Decay(0.12f)).Times(0.6f),
            Whistle(Line((0, 2400), (0.12f, 3100 + 150 * i), (0.55f, 900)), 0.55f).Times(Swell(0.55f)).Times(0.6f).At(0.12f)))),
        new("snow", Effect, () =>
            Mix(Noise(0.24f, 3).Band(Line((0, 1700), (0.24f, 600)), 0.8f).Times(Decay(0.09f)), Thump(90).Times(0.5f))),
        new("light", Effect, () => Mix(Bell(Hz("C5"), 1.2f), Marimba(Hz("C5"), 0.6f).Times(0.4f))),
        new("begin", Effect, () => Repeat(4, i => Bell(Hz("G5") * Pow(2, -i * 3 / 12f), 1.4f).Times(0.5f).At(0.28f * i)).Room(0.3f)),
        new("again", Effect, () => Mix(Whoosh(0.9f, 300, 1500).Times(0.6f), Repeat(3,
            i => Whistle(Line((0, 1900 + 200 * i), (0.1f, 2500 + 200 * i)), 0.1f).Times(Swell(0.1f)).Times(0.5f).At(0.2f + 0.14f * i)))),
        new("throw", Effect, () =>
            Mix(Whoosh(0.5f, 400, 1900), Whistle(Line((0, 1500), (0.5f, 2500)), 0.5f).Times(Swell(0.5f)).Times(0.3f))),
        new("catch", Effect, () => Mix(Noise(0.2f, 6).Band(2400, 0.8f).Times(Decay(0.05f)),
            Repeat(3, i => Marimba(Hz("C5") * Pow(2, i * 4 / 12f), 0.5f).Times(0.6f).At(0.08f * i)))),
        .. Who.SelectMany(who => (Recipe[])
        [
            new($"mumble-{who.Name}", Effect, () => Snore(who.Pitch)),
            new($"woken-{who.Name}", Effect, () =>
                Mix(Snore(who.Pitch).Times(0.2f), Throat(0.5f, Line((0, who.Pitch), (0.12f, who.Pitch * 2.2f), (0.5f, who.Pitch * 1.3f)),
                Line((0, 400), (0.1f, 900), (0.5f, 400)), Always(1500), 3000, 0.1f).Full().Times(Swell(0.5f)))),
        ]),
    ]);

    /// <summary>A musical box that somebody forgot to close.</summary>
    public static readonly RecipeBook Tunes = new("src/Games/Flight/music", new Recipe("good-night", SoundKind.Music, () => Tune(84, 48, """
        bass  .5  C3:3 | G2:3 | A2:3 | E3:3 | F2:3 | C3:3 | D3:3 | G2:3 | C3:3 | G2:3 | A2:3 | E3:3 | F2:3 | G2:3 | C3:3 | C3:3
        pluck .3  - E4 G4 | - D4 G4 | - C4 E4 | - B3 E4 | - A3 C4 | - E4 G4 | - F4 A4 | - D4 F4 | - E4 G4 | - D4 G4 | - C4 E4 | - B3 E4
            | - A3 C4 | - D4 F4 | - E4 G4 | - E4 G4
        bell  .3  G5:2 E5 | D5:3 | C5:2 D5 | E5:3 | A5:2 F5 | E5:2 C5 | D5:2 E5 | D5:3 | G5:2 E5 | D5:2 G5 | C6:2 B5 | G5:3 | A5:2 F5
            | D5:2 B4 | C5:3 | -:3
        """)));

    /// <summary>
    /// A name ends up in two recipe names, such as mumble-bear and woken-bear, so names here must
    /// differ. As a property it is evaluated when Flight reads it, so it may stand below that
    /// field.
    /// </summary>
    static (string Name, float Pitch)[] Who => [("bear", 85), ("snowman", 150), ("sheep", 230), ("snorer", 110), ("bed", 180)];

    /// <summary>
    /// The growl climbs to the full pitch in 0.7 s, and a falling whistle follows after a gap of
    /// 0.1 s. For 85 the growl goes from 68 to 85 and the whistle from 1070 to 585, ending at 1.4
    /// s.
    /// </summary>
    static float[] Snore(float pitch) => Mix(
        Throat(0.7f, Line((0, pitch * 0.8f), (0.7f, pitch)), Always(380), Always(1100), 2600, 0.35f, 0.8f).Full()
            .Times(Swell(0.7f)).Times(0.8f),
        Whistle(Line((0, 900 + 2 * pitch), (0.6f, 500 + pitch)), 0.6f).Times(Swell(0.6f)).Times(0.35f).At(0.8f));
}
