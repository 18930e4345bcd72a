namespace Pao.Tools.Sounds;

/// <summary>All is answered by a valley.</summary>
static class TalkBackSounds
{
    public static readonly RecipeBook Book = new("src/Games/TalkBack/sounds",
        new("alphorn", Effect,
            () => Repeat(7, i => Horn(((string[])["C3", "G3", "C4", "E4", "D4", "C4", "G3"])[i], i == 6 ? 1.1f : 0.42f).At(0.38f * i))
                .Room(0.35f)),
        new("pop", Effect, () =>
            Mix(Tone(0.12f, t => 260 + 3200 * t).Times(Decay(0.05f)), Voice(0.25f, 420, 620, 480, 1000).At(0.1f)).Room(0.2f)),
        new("jump", Effect, () => Mix(Tone(0.25f, t => 500 - 1200 * t).Times(Decay(0.12f)),
            Tone(0.3f, t => 220 + 2200 * t).Times(Decay(0.12f)).At(0.4f),
            Voice(0.4f, 500, 820, 700, 1300).At(0.45f)).Room(0.25f)),
        new("nose", Effect, () => Mix(Horn("F3", 0.22f), Horn("A3", 0.3f).At(0.24f), Horn("A3", 0.2f).Times(0.25f).At(0.7f)).Room(0.15f)),
        new("kiss", Effect, () => Smack(1).Room(0.1f)),
        new("kiss-back", Effect, () => Repeat(3, i => Smack(i + 2).Times(MathF.Pow(0.45f, i)).At(0.24f * i)).Room(0.25f)),
        new("giggle-1", Effect, () => Giggle(5, 560, 18)),
        new("giggle-2", Effect, () => Giggle(6, 700, -25)),
        new("giggle-3", Effect, () => Mix(Giggle(3, 620, 40), Voice(0.3f, 900, 500, 400, 1800).At(0.5f))),
        new("hair", Effect, () => Mix(Repeat(5, i => Wood(1500 + 200 * i).Times(0.5f).At(0.05f * i)),
            Tone(0.14f, t => 380 + 2600 * t).Times(Decay(0.06f)).At(0.26f))),
        new("hum", Effect, () =>
            Repeat(8, i => Hum(((string[])["C5", "D5", "E5", "C5", "E5", "F5", "G5", "G5"])[i], i == 7 ? 0.7f : 0.34f).At(0.36f * i))
                .Room(0.3f)),
        new("la", Effect, () => Voice(0.8f, Hz("C4"), Hz("C4"), 800, 1250)),
        new("yodel-1", Effect, () => Yodel("C3", "A3")),
        new("yodel-2", Effect, () => Yodel("G3", "E4")),
        // As long as the song: twenty beats.
        new("drums", Effect, () => Repeat(20, i => Mix(i % 2 == 0 ? Thump(95) : Mix(Wood(620), Wood(810).Times(0.5f).At(0.21f)).Times(0.5f),
            Noise(0.06f, i + 1).Band(4000, 1).Times(Decay(0.02f)).Times(0.25f).At(0.21f)).At(0.42f * i))));

    static float[] Horn(string note, float seconds) => Throat(seconds, Always(Hz(note)), Always(420), Always(900), 1900, 0.02f)
        .Times(Swell(seconds)).Full();

    static float[] Hum(string note, float seconds) => Voice(seconds, Hz(note), Hz(note), 330, 900).Low(1800);

    static float[] Smack(int seed) => Mix(Noise(0.09f, seed).Band(Line((0, 1400), (0.09f, 3000)), 2).Times(Swell(0.09f)).Times(0.6f),
        Tone(0.06f, t => 500 + 9000 * t).Times(Decay(0.02f)).At(0.08f));

    static float[] Giggle(int times, float pitch, float step) =>
        Repeat(times, i => Voice(0.1f, pitch + step * i, pitch * 0.8f + step * i, 650, 1700).Times(1 - 0.08f * i).At(0.13f * i)).Room(0.2f);

    static float[] Yodel(string low, string high) =>
        Mix(Voice(0.4f, Hz(low), Hz(low), 600, 1000), Voice(0.7f, Hz(high), Hz(high), 350, 900).At(0.42f)).Room(0.5f);
}
