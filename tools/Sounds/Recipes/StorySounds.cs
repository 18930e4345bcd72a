using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>What is heard in told stories only, and so needs no file of its own.</summary>
static class StorySounds
{
    public static readonly Recipe[] All =
    [
        new("moon-tune", SoundKind.Music, () => Tune(76, 48, """
            pluck   .5  C4 G4 E4 | C4 G4 E4 | A3 E4 C4 | A3 E4 C4 | F3 C4 A3 | F3 C4 A3 | G3 D4 B3 | G3 D4 F4 | C4 G4 E4 | C4 G4 E4
                | A3 E4 C4 | A3 E4 C4 | F3 C4 A3 | G3 D4 B3 | C4 G4 E4 | C4:3
            bell    .22 E5:2 G5 | E5:3 | C5:2 E5 | A4:3 | A4:2 C5 | F5:2 E5 | D5:3 | -:3 | E5:2 G5 | C6:2 B5 | A5:2 G5 | E5:3 | F5:2 A5
                | D5:2 B4 | C5:3 | -:3
            bass    .8  C3:3 | -:3 | A2:3 | -:3 | F2:3 | -:3 | G2:3 | -:3 | C3:3 | -:3 | A2:3 | -:3 | F2:3 | G2:3 | C3:3 | -:3
            """).LoopInRoom(0.25f)),

        new("pling", Effect, () => Mix(Bell(Hz("E6"), 0.8f), Bell(Hz("B6"), 1).Times(0.7f).At(0.1f)).Room(0.2f)),
        new("glitter", Background,
            () => Repeat(9, i => Bell(Hz(((string[])["C6", "E6", "G6", "C7", "B6", "G6", "E7", "D7", "G7"])[i]), 0.9f)
                .Times(0.5f - 0.03f * i).At(0.11f * i)).Room(0.3f)),
        new("branch", Effect, () => Mix(
            Repeat(5, i => Noise(0.05f, i + 1).Band(700 + 260 * i, 4).Times(Decay(0.012f)).At(0.07f * i + 0.05f * Chance(i))),
            Noise(1, 8).Band(3200, 0.8f).Times(t => 0.3f * Swell(1)(t) * (0.6f + 0.4f * Sin(Tau * 6 * t))).At(0.3f)).Room(0.1f)),
        new("moon-sniff", Effect, () => Repeat(2, i => Mix(
            Noise(0.28f, i + 4).Band(Line((0, 1500), (0.28f, 2800)), 2).Times(Swell(0.28f)).Times(0.5f),
            Cry(0.5f, 520, 400, 430, 1000).Times(0.7f).At(0.32f)).At(0.95f * i)).Room(0.25f)),
        new("moon-slurp", Effect, () => Mix(
            Noise(0.7f, 2).Band(t => 900 + 1800 * t + 300 * Sin(Tau * 29 * t), 3).Times(Swell(0.7f)),
            Tone(0.13f, t => 150 + 2300 * t).Times(Swell(0.13f)).At(0.85f), Cry(0.5f, 480, 400, 600, 1100).At(1.1f)).Room(0.15f)),
        new("moon-snore", Background, () => Repeat(3, i => Mix(
            Noise(0.9f, 3).Band(Line((0, 400), (0.9f, 900)), 3).Times(Swell(0.9f)), Whistle(Line((0, 900), (0.8f, 500)), 0.8f).Times(0.25f)
                .Times(Swell(0.8f)).At(1), Bell(Hz("G6"), 0.8f).Times(0.12f).At(1.75f)).At(2.2f * i)).Room(0.25f)),
        new("breath", Background, () => Repeat(2, i => Mix(
            Noise(1, 5).Band(Line((0, 300), (1, 600)), 1).Times(Swell(1)),
            Noise(1.2f, 6).Band(Line((0, 500), (1.2f, 250)), 1).Times(Swell(1.2f)).At(1.1f)).At(2.5f * i))),
        new("rise", Background, () => Mix(Whistle(t => 330 * Pow(2, t / 3), 5).Times(0.25f).Times(Swell(5)),
            Repeat(15, i => Bell(Hz("C5") * Pow(2, i / 7f), 0.6f).Times(0.3f).At(0.3f * i))).Room(0.3f)),

        new("dragon-song", Effect, () => Repeat(6, i =>
        {
            float pitch = Hz(((string[])["C4", "E4", "G4", "G4", "A4", "C4"])[i]), length = i == 5 ? 1.1f : 0.4f;
            return Throat(length, t => pitch * (1 + 0.05f * Sin(Tau * 6.5f * t) + 0.05f * Chance(i)), Always(i % 2 == 0 ? 820 : 450),
                Always(i % 2 == 0 ? 1300 : 850), 2800, 0.05f, 0.12f)
                .Shape((0, 0), (0.03f, 1), (length * 0.8f, 0.9f), (length, 0)).At(0.44f * i);
        }).Room(0.2f)),
        new("clatter", Effect,
            () => Repeat(9, i => Struck(500 + 900 * Chance(i), 0.25f, (1, 0.6f, 0.04f), (2.7f, 0.4f, 0.02f), (5.1f, 0.2f, 0.01f))
                .Times(0.5f + 0.5f * Chance(i + 9)).At(0.16f * i)).Room(0.12f)),
        new("stomp", Effect, () => Repeat(7, i => Step(150 + 25 * (i % 2), 0.06f).At(0.27f * i)).Room(0.08f)),
        new("dunk", Effect, () => Repeat(4, i => Step(58, 0.14f).At(0.72f * i)).Room(0.15f)),
        new("flop", Effect, () =>
            Mix(Step(48, 0.25f), Noise(0.9f, 3).Band(Line((0, 900), (0.9f, 200)), 0.8f).Times(Decay(0.25f)).Times(0.6f))),
        new("sheep-1", Effect, () => Baa(0.75f, 330)),
        new("sheep-2", Effect, () => Baa(0.75f, 260)),
        new("sheep-3", Effect, () => Mix(Baa(0.6f, 420), Baa(0.9f, 210).Times(0.8f).At(0.4f), Baa(0.6f, 500).Times(0.7f).At(0.9f))),
        new("giggles", Effect, () => Repeat(14, i => Cry(0.1f, 520 + 300 * Chance(i), 420 + 250 * Chance(i), 800, 1500)
            .Times(0.5f + 0.5f * Chance(i + 20)).At(0.09f * i)).Room(0.1f)),

        new("yawn-dovre", Effect, () => Yawn(2.6f, 95, 0.65f)),
        new("yawn-pytt", Effect, () => Yawn(1, 620, 1.35f)),
        new("yawn-rassel", Effect, () => Mix(Yawn(1.5f, 210, 0.85f).Times(t => Sin(Tau * 60 * t) > 0 ? 1 : 0.3f),
            Noise(0.8f, 2).High(3000).Times(Swell(0.8f)).Times(0.3f).At(1.3f))),
        new("yawn-eldur", Effect, () => Yawn(1.7f, 250, 0.92f)),
        new("yawn-moon", Effect,
            () => Mix(Yawn(2.6f, 400, 1), Bell(Hz("C6"), 1.5f).Times(0.12f).At(1), Bell(Hz("G5"), 1.8f).Times(0.12f).At(1.6f)).Room(0.4f)),
        new("yawn-nuli", Effect, () => Yawn(2, 330, 1)),
    ];

    static float[] Step(float pitch, float decay) => Mix(
        Tone(0.4f, t => pitch * (1 + Exp(-t * 50))).Times(Decay(decay)), Noise(0.08f).Low(1400).Times(Decay(0.02f)).Times(0.5f));

    static float[] Cry(float seconds, float from, float to, float open, float front) =>
        Throat(seconds, Line((0, from), (seconds * 0.3f, from * 1.1f), (seconds, to)), Always(open), Always(front), 3000, 0.08f)
            .Shape((0, 0), (seconds * 0.15f, 1), (seconds * 0.7f, 0.7f), (seconds, 0));

    static float[] Baa(float seconds, float pitch) => Throat(seconds, t => pitch * (1 - 0.12f * t) * (1 + 0.05f * Sin(Tau * 8.5f * t)),
        Line((0, 350), (0.08f, 780), (seconds, 700)), Always(1650), 2700, 0.06f, 0.06f)
        .Times(t => 0.65f + 0.35f * Sin(Tau * 8.5f * t)).Shape((0, 0), (0.05f, 1), (seconds * 0.8f, 0.8f), (seconds, 0)).Room(0.08f);

    /// <summary>Air goes in, the mouth opens wide, and it all sinks down again.</summary>
    static float[] Yawn(float seconds, float pitch, float throat) => Mix(
        Noise(seconds * 0.35f, 7).Band(Line((0, 500 * throat), (seconds * 0.35f, 1300 * throat)), 1.5f)
            .Times(Swell(seconds * 0.35f)).Times(0.35f),
        Throat(seconds * 0.8f, Line((0, pitch * 1.05f), (seconds * 0.2f, pitch * 1.45f), (seconds * 0.8f, pitch * 0.6f)),
                Line((0, 350 * throat), (seconds * 0.25f, 920 * throat), (seconds * 0.6f, 700 * throat), (seconds * 0.8f, 330 * throat)),
                Line((0, 1100 * throat), (seconds * 0.25f, 1350 * throat), (seconds * 0.8f, 800 * throat)), 3000 * throat, 0.16f)
            .Shape((0, 0), (seconds * 0.1f, 0.8f), (seconds * 0.3f, 1), (seconds * 0.6f, 0.6f), (seconds * 0.8f, 0))
            .At(seconds * 0.25f)).Room(0.15f);
}
