namespace Pao.Tools.Sounds;

/// <summary>An attic full of sleepers, each with their own way to snore. Nothing here is louder than a whisper wants it.</summary>
static class TorchSounds
{
    public static readonly RecipeBook Book = new("src/Games/Torch/sounds",
        new("giggle", Background,
            () => Repeat(3, i => Voice(0.09f, 620 - 30 * i, 520 - 30 * i, 480, 2100).Times(1 - 0.2f * i).At(0.12f * i))),
        Found(1, 520, 900), Found(2, 600, 420), Found(3, 460, 760),
        new("yawn", Background, () => Throat(1.5f, Line((0, 210), (0.5f, 300), (1.5f, 130)), Line((0, 350), (0.6f, 900), (1.5f, 380)),
            Line((0, 900), (0.6f, 1250), (1.5f, 800)), 2500, 0.12f)
            .Times(Swell(1.5f)).Full().At(0.5f)),
        new("thread", Effect, () => Mix(Pluck(Hz("F4"), 0.5f, 0.6f), Pluck(Hz("C5"), 0.5f, 0.6f).At(0.08f))),

        new("click", Background, () => Mix(Wood(900).Times(0.6f), Wood(1300).Times(0.4f).At(0.03f))),
        new("springs", Effect, () => Repeat(4, i => Bell(150 + 45 * i, 0.6f).Times(0.6f - 0.1f * i).At(0.07f * i))),

        new("snore", Background, () => Snore(1.7f, 72, 420)),
        new("whistle", Background, () =>
            Mix(Whistle(Line((0, 900), (0.7f, 1250), (1.5f, 620)), 1.5f), Noise(1.5f, 6).Band(1100, 2).Times(0.4f)).Times(Swell(1.5f))),
        new("bells", Effect, () => Repeat(4, i => Bell(Hz(((string[])["C6", "A5", "F5", "C5"])[i]), 1.4f).Times(0.6f).At(0.22f * i))),
        new("clock", Effect, () =>
            Mix(Bell(Hz("F4"), 1.8f), Bell(Hz("C4"), 1.8f).Times(0.8f).At(0.5f), Voice(1, 190, 120, 700, 1000).Times(0.5f).At(0.4f))),
        new("bear", Effect, () => Mix(Snore(1.3f, 62, 380), Voice(0.7f, 150, 95, 420, 850).Times(0.8f).At(1.2f))),
        Sheep(1, "F4"), Sheep(2, "A4"), Sheep(3, "C5"),
        new("moose", Effect, () => Mix(Snore(0.45f, 85, 500), Tone(0.1f, t => 900 - 6000 * t).Times(Decay(0.03f)).Times(1.2f).At(0.45f),
            Voice(0.9f, 130, 80, 500, 900).At(0.65f))),
        new("coat", Effect, () => Mix(Noise(0.5f, 8).Band(1400, 0.8f).Times(Swell(0.5f)).Times(0.7f),
            Voice(0.3f, 210, 250, 330, 850).At(0.25f), Voice(0.5f, 240, 170, 330, 850).At(0.6f))),
        new("chair", Effect, () =>
            Mix(Repeat(3, i => Bell(170 + 60 * i, 0.5f).Times(0.5f).At(0.06f * i)), Voice(1.1f, 120, 170, 800, 1150).At(0.2f))),
        new("gramophone", Effect, () => Repeat(5, i => Accordion(Hz(((string[])["C5", "A4", "F4", "G4", "F4"])[i]) * (1 - 0.035f * i), 0.5f)
            .Band(1100, 0.8f).At(0.42f * i))),
        new("lady", Effect, () => Mix(Snore(0.8f, 130, 600).Times(0.6f),
            Repeat(3, i => Voice(0.13f, 260, 200, 350, 800).Times(0.8f - 0.2f * i).At(0.9f + 0.2f * i)))),
        new("cello", Effect, () => Mix(Violin(Hz("F2"), 1.8f), Violin(Hz("C3"), 1.2f).Times(0.7f).At(0.6f))),

        new("choir", Effect with { IsShort = false }, Choir));

    /// <summary>A music box that somebody wound up too little.</summary>
    public static readonly RecipeBook Tunes = new("src/Games/Torch/music", new Recipe("attic-night", SoundKind.Music, () => Tune(66, 48, """
        bell    .22 F5:2 C5 | A5:2 C5 | Bb5:2 D5 | A5:3 | G5:2 C5 | Bb5:2 G5 | A5:2 F5 | C5:3 | F5:2 C5 | A5:2 C6 | D6:2 Bb5 | A5:3
            | G5:2 Bb5 | A5 G5 E5 | F5:3 | -:3
        pluck   .35 F3 A3 C4 | F3 A3 C4 | Bb2 F3 D4 | F3 A3 C4 | C3 G3 Bb3 | C3 G3 Bb3 | F3 A3 C4 | F3 A3 C4 | F3 A3 C4 | F3 A3 C4
            | Bb2 F3 D4 | F3 A3 C4 | C3 G3 Bb3 | C3 G3 Bb3 | F3 A3 C4 | F3 C4 -
        """)));

    static Recipe Found(int number, float from, float to) => new($"found-{number}", Effect, () => Mix(
        Voice(0.2f, from, to, 500, 1300),
        Repeat(3, i => Voice(0.1f, to + 40 - 40 * i, to - 40 * i, 480, 2000).Times(0.7f).At(0.28f + 0.12f * i))));

    static Recipe Sheep(int number, string note) => new($"sheep-{number}", Effect, () =>
        Throat(0.7f, t => Hz(note) * (1 + 0.05f * MathF.Sin(55 * t)), Always(750), Always(1800), 2800, 0.08f)
            .Shape((0, 0), (0.05f, 1), (0.5f, 0.8f), (0.7f, 0)).Full());

    /// <summary>In through the nose.</summary>
    static float[] Snore(float seconds, float pitch, float nose) =>
        Throat(seconds, Line((0, pitch * 0.8f), (seconds, pitch * 1.15f)), Always(nose), Always(nose * 2.3f), 2200, 0.25f, 0.5f).Low(1600)
            .Times(Swell(seconds)).Full();

    /// <summary>They aren't tired at all. In the third line not all of them are left, and then there is only breath.</summary>
    static float[] Choir()
    {
        Song song = Song.FindAll().Single(song => song.Name == "not-tired");
        float[] Late(string singer, float gain, float late, float until) =>
            MolesSounds.OneOf(song, singer).Shape((0, gain), (until, gain), (until + 0.7f, 0)).At(late);
        return Mix(
            Late("pytt", 1, 0, 20), Late("nuli", 0.7f, 0.02f, 10), Late("barn", 0.7f, 0.03f, 8.6f),
            Tune(song.BeatsPerMinute, 24, """
                bell  .2 F5 - C5 - | A5 - F5 - | G5 - C5 - | Bb5 - G5 - | A5:2 G5:2 | F5:2 E5:2
                pluck .4 F3 C4 A3 C4 | F3 C4 A3 C4 | C3 G3 Bb3 G3 | C3 G3 Bb3 G3 | F3:2 C4:2 | Bb2:2 C3:2
                """).Full().Times(0.5f),
            Snore(1.6f, 78, 430).Times(0.6f).At(13.2f)).Room(0.25f);
    }
}
