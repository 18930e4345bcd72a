namespace Pao.Tools.Sounds;

static class SpringToySounds
{
    public static readonly RecipeBook Book = new("src/Games/SpringToy/sounds",
        // The tone stands still, so that it can be tuned; only its vowel wobbles.
        new("boing", Effect, () => Mix(
            Throat(1.3f, Always(Hz("C3")), t => 500 + 260 * MathF.Sin(38 * t) * MathF.Exp(-1.6f * t),
                t => 1500 + 900 * MathF.Sin(38 * t) * MathF.Exp(-1.6f * t), 2900, 0).Full().Times(Decay(0.4f)),
            Pluck(Hz("C3"), 1.2f, 0.7f).Times(0.6f)).Shape((0, 1), (1.1f, 1), (1.3f, 0))),
        new("creak", Effect, () => Repeat(7, i => Wood(500 + 45 * i).Times(0.4f + 0.08f * i).At(0.035f * i))),
        new("clash", Effect, () => Mix(
            Noise(1.1f, 4).High(3000).Low(9000).Times(Decay(0.25f)).Times(0.5f), Bell(Hz("G5"), 1.1f).Times(0.5f),
            Bell(Hz("C6"), 1).Times(0.3f)).Shape((0, 1), (1, 1), (1.1f, 0))),
        Bird(1, "C5", "E5"), Bird(2, "E5", "G5"), Bird(3, "G5", "C6"));

    /// <summary>Made of five notes, so that every boing fits.</summary>
    public static readonly RecipeBook Tunes = new("src/Games/SpringToy/music", new Recipe("hammock", SoundKind.Music, () => Tune(96, 48, """
        bass    .7 C3:2 G2 | C3:2 G2 | A2:2 E3 | A2:2 E3 | C3:2 G2 | C3:2 G2 | G2:2 D3 | G2:2 D3 | A2:2 E3 | A2:2 E3 | C3:2 G2 | C3:2 E3
            | G2:2 D3 | G2:2 D3 | C3:2 G2 | C3:3
        pluck   .4 - E4+G4 E4+G4 | - E4+G4 - | - C4+E4 C4+E4 | - C4+E4 - | - E4+G4 E4+G4 | - E4+G4 - | - D4+G4 D4+G4 | - D4+G4 -
            | - C4+E4 C4+E4 | - C4+E4 - | - E4+G4 E4+G4 | - E4+G4 - | - D4+G4 D4+G4 | - D4+G4 - | - E4+G4 E4+G4 | - E4+G4 -
        whistle .12 G5:2 E5 | D5 C5:2 | A4 C5 E5 | D5:3 | E5:2 G5 | A5 G5:2 | D5 E5 D5 | D5:3 | A5:2 G5 | E5 D5:2 | E5 G5 E5 | C5:3
            | D5:2 E5 | G5 D5:2 | C5:3 | -:3
        """)));

    static Recipe Bird(int number, string first, string second) =>
        new($"bird-{number}", Effect, () => Mix(Whistle(Hz(first), 0.16f), Whistle(Hz(second), 0.34f).At(0.17f)));
}
