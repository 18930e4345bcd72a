namespace Pao.Tools.Sounds;

static class TrickyCupsSounds
{
    public static readonly RecipeBook Book = new("src/Games/TrickyCups/sounds",
        // A cup slides over the table while the drum holds its breath.
        new("roll", Effect, () => Mix(
            Repeat(34, i => Snare(i, 0.03f).Times(0.35f + 0.016f * i).At(0.042f * i)), Snare(50, 0.07f).Times(1.3f).At(1.5f),
            Whoosh(0.8f, 500, 1100).Times(0.4f)).Room(0.1f)),
        new("cup", Effect, () =>
            Mix(Tone(0.1f, t => 340 + 3000 * t).Times(Decay(0.04f)), Wood(520).Times(0.7f).At(0.3f), Wood(430).Times(0.5f).At(0.38f))),
        new("found", Effect, () => Mix(Tone(0.1f, t => 340 + 3000 * t).Times(Decay(0.04f)),
            Notes("G4 C5 E5 G5", 0.09f, pitch => Marimba(pitch, 0.7f)), Bell(Hz("C6"), 1).Times(0.4f).At(0.36f)).Room(0.15f)),
        // Over before the cup comes down again.
        new("empty", Effect, () => Mix(Tone(0.1f, t => 340 + 3000 * t).Times(Decay(0.04f)), Voice(0.14f, 250, 230, 450, 900).At(0.07f),
            Voice(0.25f, 210, 160, 420, 820).At(0.23f))),
        new("octopus", Effect, () => Repeat(4, i => Voice(0.13f, 300 + 40 * (i % 2), 240, 480, 950).Times(1 - 0.15f * i).At(0.17f * i))),
        new("lick", Effect, () => Repeat(2, i => Mix(Noise(0.16f, i + 3).Band(Line((0, 900), (0.16f, 2300)), 2).Times(Swell(0.16f)),
            Tone(0.05f, t => 500 + 6000 * t).Times(Decay(0.02f)).At(0.15f)).At(0.3f * i))),
        new("sip", Effect, () => Mix(Noise(0.7f, 5).Band(Line((0, 900), (0.7f, 2600)), 3)
            .Times(t => Swell(0.7f)(t) * (0.6f + 0.4f * MathF.Sin(190 * t))), Voice(0.4f, 190, 230, 600, 1000).Times(0.8f).At(0.85f))),
        new("rim-shot", Effect, () => Mix(Snare(1, 0.06f), Snare(2, 0.08f).At(0.16f), Wood(700).At(0.16f)).Room(0.1f)),
        new("hat", Effect, () => Mix(Tone(0.14f, t => 260 + 2200 * t).Times(Decay(0.06f)), Thump(120).Times(0.6f).At(0.28f))),
        new("hat-off", Effect, () => Mix(Snare(7, 0.08f), Tone(0.3f, t => 240 + 1900 * t).Times(Decay(0.12f)),
            Repeat(3, i => Tone(0.12f, t => 420 - 700 * t).Times(Decay(0.05f)).Times(1 - 0.25f * i).At(0.7f + 0.24f * i)))));

    /// <summary>On tiptoe.</summary>
    public static readonly RecipeBook Tunes =
        new("src/Games/TrickyCups/music", new Recipe("tiptoe", SoundKind.Music, () => Tune(104, 32, """
        bass    .8  D3 - A2 - | D3 - A2 - | G2 - D3 - | A2 - C#3 - | D3 - A2 - | D3 - A2 - | G2 - A2 - | D3 A2 D3 -
        pluck   .4  - D4+F4 - D4+F4 | - D4+F4 - D4+F4 | - D4+G4 - D4+G4 | - C#4+G4 - C#4+G4 | - D4+F4 - D4+F4 | - D4+F4 - D4+F4
            | - D4+G4 - C#4+G4 | - D4+F4 D4+F4 -
        marimba .3  A4:.5 G#4:.5 A4 - D5 | - F5:.5 E5:.5 D5 - | A#4:.5 A4:.5 A#4 - D5 | - C#5 A4 - | A4:.5 G#4:.5 A4 - D5
            | - F5:.5 G5:.5 A5 - | G5:.5 F5:.5 E5 C#5 A4 | D5 - D4 -
        """)));

    static float[] Snare(int seed, float decay) => Noise(4 * decay, seed + 1).Band(2300, 0.7f).Times(Decay(decay));

    static float[] Notes(string notes, float apart, Func<float, float[]> play) =>
        Mix([.. notes.Split(' ').Select((note, i) => play(Hz(note)).At(apart * i))]);
}
